/*
 * Checks what the app shows first in different situations: without the platform, with an avatar,
 * after receiving files and when it cannot run at all. The tests share one account and page. The
 * last one breaks the page for good, so nothing can follow it.
 */
import sharp from "sharp"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { type Credentials, elsewhere, registerAndSignIn, sendLogin, signOut } from "../people"
import { restartWith } from "../restartWith"
import type {} from "@/device/web/standIn.web"

let flow: Flow
let ada: Credentials
beforeAll(async () => {
  flow = await openApp()
  ada = await registerAndSignIn(flow)
})
afterAll(() => flow.close())

test("The app opens signed in, with cached data, while the platform is unreachable", async () => {
  const { page, control } = flow
  const sdk = await elsewhere(flow, ada)
  // The directory is created on another device, so the page has to fetch it once before it can be
  // cached.
  await sdk.cloud().createDirectory({ name: "Holidays", parent: sdk.config.baseFolderUUID })
  await restartWith(flow, { initialRouteName: "drive" })
  await page.getByText("Holidays").waitFor()
  // Wait for the query cache, which is persisted after a delay of one second.
  await page.waitForTimeout(1500)

  // Drops every request until the fault is deleted, so the directory can only come from the cache.
  // Leaving it in place would break the tests below.
  await control("POST", "faults", { path: "*", times: 0, do: { drop: true } })
  await page.goto(flow.address)
  await page.getByText("Holidays").waitFor()
  await control("DELETE", "faults")
})

test("The avatar is loaded from the local platform's simulated content host", async () => {
  const sdk = await elsewhere(flow, ada)
  const picture = await sharp({ create: { width: 48, height: 48, channels: 3, background: "teal" } })
    .png()
    .toBuffer()
  await sdk.user().uploadAvatar({ buffer: picture })
  await flow.page.goto(`${flow.address}/home`)
  const avatar = flow.page.getByTestId("home.avatar").locator("img[src^='https://']")
  // The natural width is 0 until the picture has been decoded, so 48 proves that the uploaded
  // image really arrived.
  await expect.poll(() => avatar.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(48)
})

test("Files shared with the app are shown as soon as a user signs in", async () => {
  const { page } = flow
  await signOut(flow)
  // The files arrive while nobody is signed in, so the app has to keep them until the login that
  // follows.
  await page.evaluate(() => globalThis.phone?.receive?.([{ fileName: "notes.txt", content: "Hello" }]))
  await sendLogin(flow, ada)
  await page.waitForURL("**/shareIntent")
})

test("The first screen says why the app cannot start", async () => {
  const { page } = flow
  // Runs before the page's own scripts on each load, so the app finds the throwing class when it
  // creates its first worker.
  await page.addInitScript(() => {
    class NoWorker {
      constructor() {
        throw new Error("There is no memory left.")
      }
    }
    Object.assign(globalThis, { Worker: NoWorker })
  })
  await page.goto(flow.address)
  await page.getByTestId("splash").getByText("There is no memory left.").waitFor()
})
