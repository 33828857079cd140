/*
 * Drives the file list of one newly registered user through the app's screens, while `device`
 * changes the same drive from outside or checks the outcome there. The tests share one flow and
 * must run in order, because each starts from the drive contents and the screen that the earlier
 * ones left. For instance, the trash test ends inside the trash, so the next one begins by going
 * back, and the `own.txt` it uploads is looked up again in the grid test. Lists are mostly polled,
 * since the rows change some time after the tap that caused it.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { drag } from "../ui/drag"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => {
  flow = await openDrive()
  const { device, page } = flow
  const { baseFolderUUID: parent } = device.config
  // The uploads run one after another in this order, which makes `a.txt` the newest. The recents
  // check below relies on that.
  for (const [name, size] of Object.entries({ "Photo 10.txt": 3000, "Photo 9.txt": 20, "a.txt": 500_000 })) {
    await device.cloud().uploadLocalFileStream({ source: new Blob(["x".repeat(size)]).stream(), parent, name })
  }
  for (const name of ["Holiday", "Zebras"]) await device.cloud().createDirectory({ parent, name })
  await page.reload()
})
afterAll(() => flow.close())

/**
 * The filter skips matches that are in the document but not shown, and `last()` settles on one
 * when several visible elements carry the same text. The exact match keeps a short label such as
 * "Size" from matching longer texts.
 */
const tap = (text: string) => flow.page.getByText(text, { exact: true }).filter({ visible: true }).last().tap()
const tapTab = (name: string) => flow.page.getByRole("tab", { name }).tap()
const openHeaderMenu = () =>
  flow.page.getByTestId("drive.header.rightView.dropdown").filter({ visible: true }).last().tap()
const openItemMenu = (name: string) =>
  flow.page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).filter({ visible: true }).tap()

test("folders come first in every order, and the chosen order survives a restart", async () => {
  const { page, names } = flow
  // Numbers within names compare by value and case is ignored: 9 comes before 10, and "a" before
  // "Photo". A plain character comparison would put "Photo 10.txt" first and "a.txt" last.
  await expect.poll(names).toEqual(["Holiday", "Zebras", "a.txt", "Photo 9.txt", "Photo 10.txt"])
  await openHeaderMenu()
  await tap("Sort By")
  await tap("Size")
  await tap("Largest First")
  await page.keyboard.press("Escape")
  // All folders sort as size 0, so their order is undefined.
  const folders = expect.stringMatching(/Holiday|Zebras/) as string
  const bySize = [folders, folders, "a.txt", "Photo 10.txt", "Photo 9.txt"]
  // Checked before the reload as well, so that a failure tells whether the order was not applied
  // or not kept.
  await expect.poll(names).toEqual(bySize)
  await page.reload()
  await expect.poll(names).toEqual(bySize)

  await tapTab("Home")
  await page.getByTestId("home.section.recents").tap()
  // Recents lists the newest upload first, regardless of the chosen sort order.
  await expect.poll(names).toEqual(["a.txt", "Photo 9.txt", "Photo 10.txt"])
  await page.goBack()
})

test("a favourite shows in its folder, on the home screen and in the full list until it is unfavourited", async () => {
  const { page, names } = flow
  // A locator is resolved anew at each use, so this one serves both for the heart appearing and
  // for it disappearing at the end.
  const heart = page.getByTestId("drive.list.listItem.a.txt").getByTestId("favorite")
  await tapTab("Drive")
  await openItemMenu("a.txt")
  await tap("Favorite")
  await heart.waitFor()

  await tapTab("Home")
  await page.getByTestId("home.section.favorites").tap()
  await expect.poll(names).toEqual(["a.txt"])
  await openItemMenu("a.txt")
  // The same menu entry switches the mark off again. The row then has to leave the open favourites
  // list without a reload.
  await tap("Favorite")
  await page.getByText("No items found").filter({ visible: true }).waitFor()
  await page.goBack()
  await page.getByText("No favorites yet").waitFor()
  await tapTab("Drive")
  await heart.waitFor({ state: "detached" })
})

test("a folder is trashed, restored and permanently deleted", async () => {
  const { page, names, control, device } = flow
  // Serves as the reference for the whole test, including the order of the rows, so a restored
  // folder must return to its old place.
  const all = await names()
  const { baseFolderUUID: uuid } = device.config
  // The uuid has to be fetched while the folder is still listed. It identifies the folder at the
  // end, after its row is gone.
  const zebras = (await device.cloud().listDirectory({ uuid })).find(({ name }) => name === "Zebras")?.uuid
  const others = all.filter(name => name !== "Zebras")
  // `answer` is the button to press in the confirmation: "Cancel" must leave the list as it was,
  // "OK" must remove the row.
  const trash = async (answer: string) => {
    await openItemMenu("Zebras")
    await tap("Trash")
    await tap(answer)
  }
  await trash("Cancel")
  expect(await names()).toEqual(all)
  await trash("OK")
  await expect.poll(names).toEqual(others)

  const openTrash = async () => {
    await openHeaderMenu()
    await tap("Trash")
    await expect.poll(names).toEqual(["Zebras"])
  }
  await openTrash()
  // A tap on a trashed folder must not open it, so the address still has to be that of the trash.
  await page.getByTestId("drive.list.listItem.Zebras").tap()
  expect(page.url()).toContain("/drive/trash")
  await openItemMenu("Zebras")
  await tap("Restore")
  await expect.poll(names).toEqual([])
  await page.goBack()
  await expect.poll(names).toEqual(all)

  await trash("OK")
  await openTrash()
  await openItemMenu("Zebras")
  await tap("Delete permanently")
  await tap("OK")
  await expect.poll(names).toEqual([])
  // An empty list proves only what the app displays. The items fetched through `control` must lack
  // the folder too.
  expect(await control("GET", "data/items")).not.toContainEqual(expect.objectContaining({ uuid: zebras }))
})

test("a folder's size updates after an upload and a pull to refresh, and Back first cancels an open prompt", async () => {
  const { page, device, names } = flow
  const row = page.getByTestId("drive.list.listItem.Holiday").filter({ visible: true })
  // Leaves the trash, where the previous test ended.
  await page.goBack()
  await expect.poll(() => row.textContent()).toContain("0 Bytes")
  await row.tap()
  await page.getByText("No items found").filter({ visible: true }).waitFor()
  // The wait starts before the taps that open the chooser, because an event that fires before
  // anyone listens is missed. It is awaited only once the chooser is needed.
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").filter({ visible: true }).last().tap()
  await tap("Upload files")
  await (await chooser).setFiles({ name: "own.txt", mimeType: "", buffer: Buffer.alloc(700) })

  const inside = page.url()
  await openItemMenu("own.txt")
  await tap("Trash")
  await page.getByRole("alertdialog").waitFor()
  // With the prompt open, the first Back may close just the prompt: the address stays that of the
  // folder and the file is still listed. The second Back then leaves the folder.
  await page.goBack()
  await page.getByRole("alertdialog").waitFor({ state: "detached" })
  expect([page.url(), await names()]).toEqual([inside, ["own.txt"]])
  await page.goBack()
  await expect.poll(() => row.textContent()).toContain("700 Bytes")
  // Wait until the folder's screen has slid out, or the pull below would refresh that one.
  await page.getByTestId("drive.list.listItem.own.txt").waitFor({ state: "detached" })

  // The name is already taken, and the call yields the existing folder: its row is expected to
  // grow from 700 to 700 + 50 = 750 bytes.
  const parent = await device.cloud().createDirectory({ parent: device.config.baseFolderUUID, name: "Holiday" })
  await device.cloud().uploadLocalFileStream({ source: new Blob(["x".repeat(50)]).stream(), parent, name: "other.txt" })
  await drag(page, { from: [200, 300], to: [200, 650] })
  await expect.poll(() => row.textContent()).toContain("750 Bytes")
})

test("each folder remembers its list or grid view, and the grid gains a column in landscape", async () => {
  const { page } = flow
  await tapTab("Drive")
  await openHeaderMenu()
  await tap("View as Grid")
  // Counts the cells whose top edge is level with that of the first one. Tops of 100, 100, 100 and
  // 220 give 3 columns, and an empty list gives 0.
  const columns = async () => {
    const cells = page.getByTestId(/^drive\.list\.listItem\./).filter({ visible: true })
    const tops = await cells.evaluateAll(elements => elements.map(element => element.getBoundingClientRect().top))
    return tops.filter(top => top === tops[0]).length
  }
  // Four items are left now that Zebras is deleted, so three columns wrap into a second row, while
  // four columns hold them all in one.
  await expect.poll(columns).toBe(3)
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(columns).toBe(4)
  await page.setViewportSize({ width: 390, height: 844 })

  await page.getByTestId("drive.list.listItem.Holiday").filter({ visible: true }).tap()
  await page.getByText("own.txt").filter({ visible: true }).waitFor()
  await openHeaderMenu()
  // The menu offers the grid here, which means that this folder still shows as a list although its
  // parent was switched.
  await page.getByText("View as Grid").waitFor()
})

test("a file that another device has restored is not deleted with the trash, which then shows its current content", async () => {
  const { page, address, device, names } = flow
  const { baseFolderUUID: parent } = device.config
  const source = new Blob(["only copy"]).stream()
  const file = await device.cloud().uploadLocalFileStream({ source, parent, name: "rescued.txt" })
  await device.cloud().trashFile(file)
  await page.goto(`${address}/home/trash`)
  await expect.poll(names).toEqual(["rescued.txt"])
  await openItemMenu("rescued.txt")
  await tap("Select")
  // Restored behind the app's back after the selection, so the app goes on to delete an item that
  // it still believes to be in the trash.
  await device.cloud().restoreFile(file)

  await openHeaderMenu()
  await tap("Delete permanently")
  await tap("OK")
  await page.getByText("This item has been restored in the meantime.").waitFor()
  await expect.poll(names).toEqual([])
  expect(await device.cloud().listDirectory({ uuid: parent })).toContainEqual(
    expect.objectContaining({ uuid: file.uuid })
  )
})

// The first value completes the test's title and also names the folder, so the two runs work in
// separate folders.
test.each([
  ["at once", 0],
  ["slowly", 2000]
])("after a rename by keyboard that the platform answers %s, the focus is on the renamed row", async (name, delay) => {
  const { page, device, names, address, control } = flow
  const parent = await device.cloud().createDirectory({ name, parent: device.config.baseFolderUUID })
  for (const name of ["draft.txt", "other.txt"]) {
    await device.cloud().uploadLocalFileStream({ source: new Blob([name]).stream(), parent, name })
  }
  await control("POST", "faults", { path: "file/rename", times: 1, do: { delay } })
  await page.goto(`${address}/drive/${parent}`)
  // The whole path is walked with the keyboard, since the test is about where the focus ends up
  // after the menu and the prompt have closed.
  await page.getByTestId("drive.list.listItem.rightView.dropdown.draft.txt").press("Enter")
  // The menu takes the focus when it has opened.
  await page.waitForFunction(() => document.activeElement?.closest("[role=menu]"))
  await page.getByRole("menuitem", { name: "Rename" }).press("Enter")
  const field = page.getByRole("alertdialog").locator("input")
  // Typed without an extension, yet the row is expected as `text.txt`, so the prompt has to keep
  // the extension by itself.
  await field.fill("text")
  await field.press("Enter")
  await expect.poll(names).toContain("text.txt")
  // Identifies the focused row by its label. It is polled because the focus may move later than
  // the name changes.
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute("aria-label"))
  await expect.poll(focused).toBe("text.txt")
})
