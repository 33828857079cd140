/*
 * Builds a small drive with a folder, a damaged file and an empty one, downloads everything
 * through the menu, and compares the dialog, the archive and the single file with what was stored.
 * The damage is done on the platform after the upload, so the file is listed normally and fails
 * only when it is downloaded. At the end, no temporary copies may remain in the page's storage.
 */
import { readFile } from "node:fs/promises"
import { unzipSync } from "fflate"
import type { Download } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { storedFilePaths } from "../storedFilePaths"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

test("a selection is downloaded without its empty file, its folder as an archive that lacks only the damaged file", async () => {
  const { address, page, device, control, names } = flow
  const base = device.config.baseFolderUUID
  // A file contains its own name unless a text is given. The empty string counts as given, which
  // makes the empty file.
  const store = (name: string, parent: string, text = name) =>
    device.cloud().uploadLocalFileStream({ source: new Blob([text]).stream(), name, parent })
  // The second folder needs the identifier of the first, so the two cannot be created at once.
  const trip = await device.cloud().createDirectory({ name: "Trip", parent: base })
  const day = await device.cloud().createDirectory({ name: "Köln", parent: trip })
  const [damaged] = await Promise.all([
    store("damaged.txt", trip),
    store("Dom.txt", day),
    store("letter.txt", base),
    store("empty.txt", base, "")
  ])
  await control("POST", "chunks", { uuid: damaged.uuid, index: 0, flip: 20 })
  await page.goto(`${address}/drive/${base}`)
  await expect.poll(names).toEqual(["Trip", "empty.txt", "letter.txt"])

  const tapMenu = (name: string) => page.getByRole("menu").getByText(name, { exact: true }).last().tap()
  const openMenu = () => page.getByTestId("drive.header.rightView.dropdown").filter({ visible: true }).tap()
  const downloads: Download[] = []
  // Registered before the menu is used, so that no download is missed.
  page.on("download", download => downloads.push(download))
  await openMenu()
  await tapMenu("Select all")
  await openMenu()
  await tapMenu("Download")
  await tapMenu("Download")

  const dialog = page.getByRole("alertdialog")
  // The two files are those inside the folder, "damaged.txt" and "Dom.txt".
  await dialog.getByText("1 of 2 files could not be downloaded:").waitFor()
  expect(await dialog.textContent()).toContain("damaged.txt")
  await dialog.getByRole("button", { name: "OK" }).tap()
  // `path` waits until the download has finished, so the file is complete when it is read.
  const arrived = async (name: string) =>
    readFile(await downloads.find(download => download.suggestedFilename() === name)!.path())
  expect(downloads.map(download => download.suggestedFilename()).sort()).toEqual(["Trip.zip", "letter.txt"])
  // Paths in the archive begin with the selected folder, and the damaged file must not leave even
  // an empty entry.
  expect(Object.keys(unzipSync(await arrived("Trip.zip")))).toEqual(["Trip/Köln/Dom.txt"])
  expect(String(await arrived("letter.txt"))).toBe("letter.txt")
  // Polled, since the clean-up may still be running when the downloads have arrived.
  await expect
    .poll(async () => (await storedFilePaths(page)).filter(path => /temporary|^\/cache/.test(path)))
    .toEqual([])
})
