/*
 * Checks that offline files and thumbnails can be cleared in the advanced settings, and looks both
 * at the screen and at the files on the app's disk. The tests share one uploaded photo: the first
 * stores it offline and clears it, the second clears its thumbnail and expects a new one.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { storedFilePaths } from "../storedFilePaths"
import { openSettings, type SettingsFlow } from "./openSettings"

let flow: SettingsFlow

beforeAll(async () => {
  flow = await openSettings()
  await flow.upload("photo.png", await readFile("assets/splash.png"))
  await flow.page.reload()
})
afterAll(() => flow.close())

const filesIn = async (folder: string) => (await storedFilePaths(flow.page)).filter(path => path.includes(folder))

/**
 * Confirms the prompt and waits until the row reports 0 Bytes. It also waits for the loading cover
 * to go, which could otherwise catch the next tap.
 */
async function clear(title: string): Promise<void> {
  await flow.text(title).tap()
  await flow.answer(title)
  await flow.page.getByRole("button", { name: `${title} 0 Bytes` }).waitFor()
  await flow.idle()
}

async function backToDrive(): Promise<void> {
  await flow.leave()
  await flow.page.getByRole("tab", { name: "Drive" }).tap()
}

test("clearing the offline files removes their badges, also without a network, and Cancel keeps them", async () => {
  const { page, text, context } = flow
  const badge = page.getByTestId("drive.list.listItem.photo.png").getByTestId("offline")
  await page.getByTestId("drive.list.listItem.rightView.dropdown.photo.png").tap()
  await text("Download").tap()
  await text("Available offline").tap()
  await badge.waitFor()

  await flow.open("Advanced", "Clear offline files")
  await flow.answer("Clear offline files", { press: "Cancel" })
  expect(await filesIn("offlineAvailableFiles")).toHaveLength(1)
  // From here on, clearing can rely only on what is stored locally.
  await context.setOffline(true)
  await clear("Clear offline files")
  expect(await filesIn("offlineAvailableFiles")).toEqual([])
  await context.setOffline(false)
  await backToDrive()
  await badge.waitFor({ state: "detached" })
})

test("cleared thumbnails are generated again", async () => {
  // Wait for the first thumbnail. Without it, the check at the end could not tell a new thumbnail
  // from a late first one.
  await expect.poll(() => filesIn("thumbnails")).toHaveLength(1)
  await flow.open("Advanced")
  await clear("Clear thumbnails")
  await backToDrive()
  // The reload drops what the page holds in memory, so the drive has to ask for the thumbnail
  // again.
  await flow.page.reload()
  await expect.poll(() => filesIn("thumbnails")).toHaveLength(1)
})
