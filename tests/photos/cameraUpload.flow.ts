/*
 * Takes one user through camera upload: setup, bulk actions, an unreadable photo, a renamed album
 * and the loss of the upload folder. The tests share one flow and must run in the given order,
 * because they build on the photos, settings and drive folder that earlier ones leave behind. They
 * act through taps and page scripts, then compare what the page shows with the files that the SDK
 * finds in the drive.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { storedFilePaths } from "../storedFilePaths"
import {
  filesBelow,
  fillPhone,
  FIRST_SHOT,
  openPhotos,
  type PhotosFlow,
  picture,
  shownPhotos,
  switchOn
} from "./openPhotos"

/**
 * Bulk actions get two minutes to show their result, instead of the default time of a poll.
 */
const SLOW = { timeout: 120_000 }

let flow: PhotosFlow

beforeAll(async () => void (flow = await openPhotos()))
afterAll(() => flow.close())

/**
 * The page may hold several such buttons at once, so hidden ones are dropped and the last in the
 * document is taken.
 */
const goBack = () => flow.page.getByRole("button", { name: "Back", exact: true }).filter({ visible: true }).last().tap()
const toggle = (name: string) => flow.page.getByRole("switch", { name, exact: true })
const cell = (name: string) => flow.page.getByTestId(`photos.photo.${name}`)

async function chooseInMenu(entry: string): Promise<void> {
  await flow.page.getByTestId("photos.header.rightView.dropdown").tap()
  await flow.page.getByText(entry, { exact: true }).filter({ visible: true }).last().tap()
}

test("a local folder is set up as the library, and its pictures are uploaded automatically", async () => {
  const { page, device, folder } = flow
  const pictures = await Promise.all([0, 1, 2].map(picture))
  // The browser's folder dialog cannot be automated, so it is replaced with one that returns a folder of the private
  // file system.
  await page.evaluate(
    async contents => {
      const root = await (await navigator.storage.getDirectory()).getDirectoryHandle("Pictures", { create: true })
      const trip = await root.getDirectoryHandle("Trip", { create: true })
      for (const [index, bytes] of contents.entries()) {
        // 0.jpg and 1.jpg go into Pictures and 2.jpg into Trip. Each folder later appears as an
        // album of its own, and its name starts the path in the drive.
        const file = await (index < 2 ? root : trip).getFileHandle(`${index}.jpg`, { create: true })
        // pipeTo closes the writable at the end, and only then does the file take on its content.
        await new Blob([new Uint8Array(bytes)]).stream().pipeTo(await file.createWritable())
        const { lastModified } = await file.getFile()
        // Let the clock pass the file's time by 20 ms, so that the next file gets a later one. The
        // order of the photos depends on these times.
        while (Date.now() < lastModified + 20) await new Promise(resolve => setTimeout(resolve))
      }
      // A file that is no picture must not turn up among the uploads.
      await root.getFileHandle("notes.txt", { create: true })
      Object.assign(globalThis, { showDirectoryPicker: async () => root })
    },
    pictures.map(bytes => [...bytes])
  )
  await page.getByRole("tab", { name: "Photos" }).tap()
  await page.getByText("No photos yet").waitFor()
  await page.getByTestId("photos.settings").tap()
  await page.getByText("Permissions error").tap()

  // Each attempt to enable meets the next missing setting: first there is no album, then no cloud
  // directory. Only the third tap finds both chosen.
  await toggle("Enabled").tap()
  await page.getByText("Please select at least one album").waitFor()
  await page.getByText("Albums", { exact: true }).tap()
  await page.getByText("2 items").waitFor()
  for (const album of ["Pictures", "Trip"]) await toggle(album).tap()
  await goBack()
  await toggle("Enabled").tap()
  await page.getByText("The selected cloud directory is invalid.").waitFor()
  await page.getByText("Cloud directory", { exact: true }).tap()
  await page.getByRole("checkbox", { name: "Backup" }).tap()
  await page.getByTestId("selectDriveItems.toolbar.submit").tap()
  await page.getByText("/Backup").waitFor()
  await toggle("Enabled").tap()
  await goBack()

  await page.getByText("Synced", { exact: true }).waitFor()
  await expect.poll(() => shownPhotos(flow)).toEqual(["2.jpg", "1.jpg", "0.jpg"])
  // The files come oldest first, so that the index of a saved file is also that of its picture,
  // while the grid shows the newest first.
  const saved = await filesBelow(device, folder)
  expect(saved.map(({ path }) => path)).toEqual(["/Pictures/0.jpg", "/Pictures/1.jpg", "/Trip/2.jpg"])
  for (const [index, file] of saved.entries()) {
    const content = await new Response(device.cloud().downloadFileToReadableStream(file)).arrayBuffer()
    expect(Buffer.from(content)).toEqual(pictures[index])
  }
  expect((await storedFilePaths(page)).filter(path => /^\/cache|temporaryUploads/.test(path))).toEqual([])

  // Access to the folder is remembered, and a picture that is deleted on the device stays in the drive.
  await page.evaluate(async () => {
    const root = await (await navigator.storage.getDirectory()).getDirectoryHandle("Pictures")
    await root.removeEntry("0.jpg")
  })
  // The reload also removes the replaced folder dialog, so the app has to get by with the access
  // it was given before.
  await page.reload()
  await page.getByText("Synced", { exact: true }).waitFor()
  await expect.poll(() => shownPhotos(flow)).toEqual(["2.jpg", "1.jpg", "0.jpg"])
})

test("bulk actions apply to all selected photos, and leaving the tab clears the selection", async () => {
  const { page, device, folder } = flow
  await chooseInMenu("Select all")
  // All three photos are selected, and this tap takes 1.jpg out again, which leaves two to become
  // favorites.
  await cell("1.jpg").tap()
  await page.getByText("2 selected").waitFor()
  await chooseInMenu("Favorite")
  await expect.poll(() => page.getByTestId("photos.badge.heart").count(), SLOW).toBe(2)

  // This selection is left behind on purpose. If it survived the change of tabs, the count below
  // would not be "1 selected".
  await chooseInMenu("Select all")
  await page.getByRole("tab", { name: "Drive" }).tap()
  await page.getByRole("tab", { name: "Photos" }).tap()
  await page.getByTestId("photos.status").waitFor({ state: "attached" })

  // Cancel comes first and must leave the photo alone, since the second round needs 0.jpg to be in
  // the grid still.
  for (const answer of ["Cancel", "OK"]) {
    await cell("0.jpg").click({ button: "right" })
    await page.getByText("Select", { exact: true }).tap()
    await page.getByText("1 selected").waitFor()
    await chooseInMenu("Trash")
    await page.getByRole("button", { name: answer }).tap()
  }
  await expect.poll(() => shownPhotos(flow), SLOW).toEqual(["2.jpg", "1.jpg"])
  expect((await filesBelow(device, folder)).map(({ name }) => name)).toEqual(["1.jpg", "2.jpg"])
})

test("a photo that cannot be read stays in the header's count until it is saved", async () => {
  const { page, context, device, folder } = flow
  await fillPhone(flow, { Camera: { "a.jpg": await picture(3), "b.jpg": await picture(4) } })
  await context.addInitScript(() => {
    // Only a.jpg, the first asset, loses its content. b.jpg can still be saved, hence "1 of 2".
    const asset = globalThis.phone?.media?.albums[0]?.assets[0]
    if (asset) asset.url = "data:"
  })
  await switchOn(flow, folder, ["Camera"], { background: true })
  await page.getByText("1 of 2 items synced").waitFor()
  // Let the running pass end before the photo is repaired. Otherwise that pass, and not the
  // background task, might save it.
  await page.getByTestId("photos.status").getByRole("progressbar").waitFor({ state: "detached" })

  // The background task must be defined as soon as the app has loaded.
  await page.evaluate(
    async url => {
      // The URL is repaired in the open page, because a reload would run the script above again.
      const asset = globalThis.phone?.media?.albums[0]?.assets[0]
      if (asset) asset.url = url
      await globalThis.phone?.runBackgroundTask?.()
    },
    `data:image/jpeg;base64,${(await picture(3)).toString("base64")}`
  )
  await page.getByText("Synced", { exact: true }).waitFor()
  // a.jpg has the earliest time in the folder and so comes first. The check also shows that the
  // drive keeps the time of the shot, not that of the late upload.
  expect((await filesBelow(device, folder))[0]).toMatchObject({ path: "/Camera/a.jpg", creation: FIRST_SHOT })
})

test("a chosen album that was renamed on the phone is named under the header until it is back", async () => {
  const { page } = flow
  const line = page.getByTestId("photos.refusal")
  const pictures = { "a.jpg": await picture(3) }
  // This replaces all albums of the phone. Album ids equal their titles here, so neither the id
  // nor the title of the chosen "Camera" is found any more.
  await fillPhone(flow, { Renamed: pictures })
  await page.reload()
  await line.getByText("Camera: Missing or renamed", { exact: true }).waitFor()
  await fillPhone(flow, { Camera: pictures })
  await page.reload()
  await page.getByText("Synced", { exact: true }).waitFor()
  // Check this only after "Synced" has appeared, as the line would also be absent while the page
  // is loading.
  expect(await line.count()).toBe(0)
})

test("once the folder is trashed, the header offers the settings, which show camera upload as off", async () => {
  const { page, device, folder } = flow
  // The folder is trashed through the SDK, outside the app's page, and the reload makes the app
  // look at the drive afresh.
  await device.cloud().trashDirectory({ uuid: folder })
  await page.reload()
  await page.getByText("No photos yet").waitFor()
  await page.getByTestId("photos.settings").tap()
  await page.getByText("Not set").waitFor()
  // Nobody has switched the upload off. With its folder gone it counts as off, and the next tap
  // shows that it cannot be enabled without a new one.
  expect(await toggle("Enabled").isChecked()).toBe(false)
  await toggle("Enabled").tap()
  await page.getByText("The selected cloud directory is invalid.").waitFor()
})
