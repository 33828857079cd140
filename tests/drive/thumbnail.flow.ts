/*
 * Checks that the list shows a picture's thumbnail again after its stored file was overwritten,
 * and also while the platform drops requests. The second test uploads nothing: it relies on the
 * picture and the thumbnail that the first one leaves in the shared browser.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

/** Returns whether the row's thumbnail has loaded. */
const isShown = () =>
  flow.page
    .getByTestId("drive.list.listItem.photo.png")
    .locator("img")
    .evaluateAll(images => images.some(image => (image as HTMLImageElement).naturalWidth > 0))

test("a thumbnail whose file is corrupt is regenerated", async () => {
  const { page, device } = flow
  const photo = new Blob([await readFile("assets/splash.png")])
  const { baseFolderUUID: parent } = device.config
  await device.cloud().uploadLocalFileStream({ source: photo.stream(), parent, name: "photo.png" })
  await page.reload()
  await expect.poll(isShown).toBe(true)

  await page.evaluate(async () => {
    const root = await navigator.storage.getDirectory()
    const documents = await root.getDirectoryHandle("documents")
    const folder = await documents.getDirectoryHandle("orvexv3_thumbnails_v3")
    for await (const name of folder.keys()) {
      const file = await (await folder.getFileHandle(name)).createWritable()
      // Without `keepExistingData` the writer starts from an empty file, and `close` puts the new
      // content in place, so each thumbnail ends up as these seven characters alone.
      await file.write("damaged")
      await file.close()
    }
  })
  await page.reload()
  // Text cannot be decoded as an image, so `naturalWidth` stays 0 until the thumbnail has been
  // made anew.
  await expect.poll(isShown).toBe(true)
})

test("thumbnails show while the platform is unreachable", async () => {
  // Wait for the query cache, which is persisted after a delay of one second.
  await flow.page.waitForTimeout(1500)
  await flow.control("POST", "faults", { path: "*", times: 0, do: { drop: true } })
  await flow.page.reload()
  await expect.poll(isShown).toBe(true)
})
