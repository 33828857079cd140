/*
 * Searches the drive by name, once to follow a result into its folder and once to see how short a
 * term may be. Files are created through the second device and the page is then loaded anew before
 * searching. The tests share one user, so the files of the first are still there in the second.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

test("a search finds an item in another folder and navigates to it", async () => {
  const { page, device, names } = flow
  // The hundred reports sort before "Treasure map.txt", so the folder has to be scrolled for the
  // result to come into view. The position check at the end depends on that.
  const folder = await filledFolder(device, 100, index => `Report ${index}.txt`)
  const { baseFolderUUID: parent } = device.config
  for (const [name, into] of [
    ["Treasure map.txt", folder],
    ["Treasure.txt", parent]
  ] as const) {
    await device.cloud().uploadLocalFileStream({ source: new Blob([name]).stream(), parent: into, name })
  }
  await page.reload()
  await expect.poll(names).toContain("Treasure.txt")

  await page.getByLabel("Search...").filter({ visible: true }).tap()
  await page.getByPlaceholder("Search...").fill("treasure")
  await page.getByText("2 items").filter({ visible: true }).last().waitFor()
  await page.getByText("Treasure map.txt").tap()
  const found = page.getByTestId("drive.list.listItem.Treasure map.txt")
  await found.waitFor()
  expect(page.url()).toContain(folder)
  const { y, height } = (await found.boundingBox())!
  expect(y > 0 && y + height < 844).toBe(true)
})

test("a search in the whole drive needs only as many letters as a short word has in the language", async () => {
  const { page, device, address } = flow
  const parent = await device.cloud().createDirectory({ name: "Words", parent: device.config.baseFolderUUID })
  for (const name of ["照片.txt", "사진.txt", "Ox.txt"]) {
    await device.cloud().uploadLocalFileStream({ source: new Blob([name]).stream(), parent, name })
  }
  await page.goto(`${address}/drive`)
  await page.getByLabel("Search...").filter({ visible: true }).tap()
  // One Chinese character or two Korean syllables are enough, whereas the two Latin letters below
  // find nothing, although `Ox.txt` exists.
  for (const [term, name] of [
    ["照", "照片.txt"],
    ["사진", "사진.txt"]
  ] as const) {
    await page.getByPlaceholder("Search...").fill(term)
    await page.getByText(name).waitFor()
  }
  await page.getByPlaceholder("Search...").fill("Ox")
  await page.getByText("No items found", { exact: true }).waitFor()
})
