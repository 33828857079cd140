import { once } from "node:events"
import { createServer, request } from "node:http"
import type { AddressInfo } from "node:net"
import { text } from "node:stream/consumers"
import { afterAll, beforeAll, expect, test, vi } from "vitest"
import { startLocalCloud } from "../../localcloud/start"
import { APP_FOLDER, type Flow, openSecondBrowser } from "../flow"
import { elsewhere, registerAndSignIn } from "../people"

const platform = await startLocalCloud({ appFolder: APP_FOLDER })
let state: "working" | "silent" | "failing" | "updated" = "working"

/** The text replacements, by path, that simulate a newer build. */
const UPDATE: Record<string, [string, string]> = {
  "/": ["<body>", "<body data-newer>"],
  "/sw.js": ['"app-', '"app-newer-']
}

/** A proxy between the browser and the platform that can hang, fail or serve a newer build. */
const gateway = createServer((incoming, response) => {
  const { url = "", method, headers } = incoming
  if (state === "silent") return
  if (state === "failing") return void response.writeHead(502).end("Bad gateway")
  const change = state === "updated" && UPDATE[url]
  const forwarded = request(platform.address + url, { method, headers: change ? {} : headers }, answer => {
    if (!change) return void answer.pipe(response.writeHead(answer.statusCode ?? 502, answer.headers))
    response.setHeader("Content-Type", answer.headers["content-type"] ?? "")
    void text(answer).then(content => response.end(content.replaceAll(...change)))
  })
  incoming.pipe(forwarded.on("error", () => response.destroy()))
})

let flow: Flow
const keptPages = () =>
  flow.page.evaluate(async () => {
    const pages = await Promise.all((await caches.keys()).map(cacheName => caches.match("/", { cacheName })))
    return pages.filter(Boolean).length
  })

beforeAll(async () => {
  await once(gateway.listen(0, "127.0.0.1"), "listening")
  flow = await openSecondBrowser({ address: `http://127.0.0.1:${(gateway.address() as AddressInfo).port}` })
  const sdk = await elsewhere(flow, await registerAndSignIn(flow))
  await sdk.cloud().createDirectory({ name: "Holidays", parent: sdk.config.baseFolderUUID })
  await flow.page.getByRole("tab", { name: "Drive" }).tap()
  await flow.page.getByText("Holidays").waitFor()
  // Wait for the query cache, which is persisted after a delay of one second.
  await flow.page.waitForTimeout(1500)
  await vi.waitUntil(keptPages, { timeout: 90_000, interval: 200 })
})
afterAll(async () => {
  await flow.close()
  gateway.close().closeAllConnections()
  await platform.close()
})

test.each(["failing", "silent"] as const)("A reload shows the cached drive while the server is %s", async trouble => {
  state = trouble
  await flow.page.reload()
  await flow.page.getByText("Holidays").waitFor()
})

test("A newer build is stored in the background and runs from the next start on", async () => {
  const { page } = flow
  state = "updated"
  gateway.closeAllConnections()
  await page.reload()
  // The previous build is kept too, because its running page could still need its scripts.
  await expect.poll(keptPages, { timeout: 90_000 }).toBe(2)
  const isInstalling = () =>
    page.evaluate(async () => {
      const { installing, waiting } = await navigator.serviceWorker.ready
      return Boolean(installing ?? waiting)
    })
  await expect.poll(isInstalling, { timeout: 90_000 }).toBe(false)
  await page.reload()
  await page.locator("body[data-newer]").getByText("Holidays").waitFor()
})
