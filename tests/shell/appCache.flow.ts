/*
 * Runs the app in a browser behind a small proxy and checks that its stored pages carry it through
 * server trouble and updates. The module variable `state` decides how the proxy answers, and the
 * tests set it without restoring it, so the file depends on its order: the update test begins
 * while the proxy is still silent. Setup must end with a stored page and saved queries, because
 * the reloads that follow get nothing from the server.
 */
import { once } from "node:events"
import { createServer, request } from "node:http"
import type { AddressInfo } from "node:net"
import { text } from "node:stream/consumers"
import { afterAll, beforeAll, expect, test, vi } from "vitest"
import { startLocalCloud } from "../../localcloud/start"
import { APP_FOLDER, type Flow, openSecondBrowser } from "../flow"
import { elsewhere, registerAndSignIn } from "../people"

const platform = await startLocalCloud({ appFolder: APP_FOLDER })
let state: "working" | "silent" | "failing" | "newer" | "newest" = "working"

/** Returns the text replacement that simulates a newer build of the file. */
function updateOf(url: string): [string, string] | undefined {
  if (state !== "newer" && state !== "newest") return undefined
  // The attribute marks the page itself, so that a test can tell which build the browser is
  // showing.
  if (url === "/") return ["<body>", `<body data-${state}>`]
  // A changed worker script is what makes the browser install an update. In state "newer" a
  // literal starting with "app- then starts with "app-newer-, so each build gets names of its own.
  return url === "/sw.js" ? ['"app-', `"app-${state}-`] : undefined
}

/** A proxy between the browser and the platform that can hang, fail or serve newer builds. */
const gateway = createServer((incoming, response) => {
  const { url = "", method, headers } = incoming
  // The request stays open without an answer until its connection is closed.
  if (state === "silent") return
  if (state === "failing") return void response.writeHead(502).end("Bad gateway")
  const change = updateOf(url)
  // The browser's headers are left out when the text will be edited: they could lead to a
  // compressed body, or to a 304 answer without one, and then there would be nothing to replace.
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
    // Looks for "/" in one cache at a time. A cache without that page gives undefined, which the
    // filter drops, so the result is the number of caches that hold a start page.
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
  // Requests that were never answered would otherwise hold their connections open.
  gateway.close().closeAllConnections()
  await platform.close()
})

test.each(["failing", "silent"] as const)("A reload shows the cached drive while the server is %s", async trouble => {
  state = trouble
  await flow.page.reload()
  await flow.page.getByText("Holidays").waitFor()
})

test("An open page keeps its own build while two newer ones are stored, and the next start runs the newest", async () => {
  const { page } = flow
  const update = () => page.evaluate(async () => void (await (await navigator.serviceWorker.ready).update()))
  const isInstalling = () =>
    page.evaluate(async () => {
      const { installing, waiting } = await navigator.serviceWorker.ready
      return Boolean(installing ?? waiting)
    })
  for (const [build, stored] of [
    ["newer", 2],
    ["newest", 3]
  ] as const) {
    state = build
    // Ends what still hangs from the silent state, so that the update check does not wait behind
    // it.
    gateway.closeAllConnections()
    await update()
    await expect.poll(keptPages, { timeout: 90_000 }).toBe(stored)
    // A worker that is merely waiting counts as well, so this passes only once the new worker has
    // moved on to activation.
    await expect.poll(isInstalling, { timeout: 90_000 }).toBe(false)
  }
  // Activation must not have removed a page that is still in use: the first build, "newer" and
  // "newest" make three.
  expect(await keptPages()).toBe(3)
  await page.reload()
  await page.locator("body[data-newest]").getByText("Holidays").waitFor()
  await expect.poll(keptPages).toBe(2)
})
