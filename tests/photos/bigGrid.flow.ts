/*
 * Checks that a grid of 10,000 drive photos mounts few cells and stays still while five new
 * pictures arrive from the phone. The setup fills the folder and switches camera upload on with
 * the uploads held back; the first test releases them while it watches one cell far down. Both
 * tests share one flow and run in order, as the second reloads with directory requests dropped and
 * so needs what the app has cached by then.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { fillPhone, FIRST_SHOT, openPhotos, type PhotosFlow, picture, shownPhotos, switchOn } from "./openPhotos"

const COUNT = 10_000
/** The most cells that may be mounted: one screenful plus those just outside it. */
const MAX_CELLS = 70

let flow: PhotosFlow

const cell = (name: string | number) => flow.page.getByTestId(`photos.photo.${name}.jpg`)
const grid = () => flow.page.getByTestId("photos.grid").locator("[style*='overflow']").first()
const scrollTo = (top: number) => grid().evaluate((list, y) => (list.scrollTop = y), top)

beforeAll(async () => {
  flow = await openPhotos()
  // Photo 0 is taken one second before FIRST_SHOT and photo 9,999 is the oldest. The phone's
  // pictures start at FIRST_SHOT, so they all belong above the existing ones.
  const metadataOf = (index: number) => ({ size: 1, creation: FIRST_SHOT - (index + 1) * 1000 })
  const folder = await filledFolder(flow.device, COUNT, index => `${index}.jpg`, metadataOf)
  const pictures = await Promise.all(
    [0, 1, 2, 3, 4].map(async index => [`new${index}.jpg`, await picture(index)] as const)
  )
  await fillPhone(flow, { Camera: Object.fromEntries(pictures) })
  // Hold back the camera uploads until the first test releases them.
  await flow.context.addInitScript(() => {
    const { fetch } = globalThis
    const released = new Promise(resolve => addEventListener("release", resolve))
    globalThis.fetch = async (url, options) => {
      if (typeof url === "string" && url.startsWith("data:image/jpeg")) await released
      return fetch(url, options)
    }
  })
  await switchOn(flow, folder, ["Camera"])
  await cell(0).waitFor()
})
afterAll(() => flow.close())

test("new photos neither move nor redraw those that the user is looking at", async () => {
  const { page } = flow
  await page.getByText("0 of 5 items synced").waitFor()
  await scrollTo(98 * 500)
  await cell(2008).waitFor()
  const before = await cell(2008).boundingBox()
  // The handle keeps the array and the element in the page, so the later check reads the same live
  // objects. A cell that was replaced instead of changed would leave the array empty, which is why
  // isConnected is checked too.
  const changes = await cell(2008).evaluateHandle(element => {
    const seen: string[] = []
    const observer = new MutationObserver(records => seen.push(...records.map(({ type }) => type)))
    observer.observe(element, { subtree: true, childList: true, attributes: true })
    return { seen, element }
  })
  const heightOfGrid = () => grid().evaluate(list => list.scrollHeight)
  const height = await heightOfGrid()

  await page.evaluate(() => dispatchEvent(new Event("release")))
  await page.getByText("Synced", { exact: true }).waitFor()
  // Wait for the growth first, because the cell's box would trivially equal the old one before the
  // new photos are laid out.
  await expect.poll(heightOfGrid).toBe(height + 98)
  await expect.poll(() => cell(2008).boundingBox()).toEqual(before)
  expect(await changes.evaluate(({ seen, element }) => [seen, element.isConnected])).toEqual([[], true])

  // Thumbnails must have been requested only for the top of the grid and for the current position.
  const { requests } = await flow.control<{ requests: { body: { uuid: string } }[] }>(
    "GET",
    "requests?path=file/download/chunk"
  )
  expect(new Set(requests.map(({ body }) => body.uuid)).size).toBeLessThan(2 * MAX_CELLS)

  await scrollTo(0)
  await expect.poll(async () => (await shownPhotos(flow)).slice(0, 2)).toEqual(["new4.jpg", "new3.jpg"])
})

test("10,000 cached photos show without the platform, and the grid survives a fling and a rotation", async () => {
  const { page } = flow
  await flow.control("POST", "faults", { path: "dir*", times: 0, do: { drop: true } })
  await page.reload()
  await cell(0).waitFor()
  expect((await shownPhotos(flow)).length).toBeLessThan(MAX_CELLS)

  // The browser clamps the offset to the end of the list, where the oldest photo is.
  await scrollTo(1e7)
  await cell(COUNT - 1).waitFor()
  expect((await shownPhotos(flow)).length).toBeLessThan(MAX_CELLS)

  await page.setViewportSize({ width: 600, height: 390 })
  await page.getByRole("tab", { name: "Drive" }).tap()
  await page.getByRole("tab", { name: "Photos" }).tap()
  // Gives undefined while no cell is at that point, so the poll goes on. A width above 140 means
  // that at most four cells fit into 600 pixels.
  const widthOfMiddleCell = () =>
    page.evaluate(() => document.elementFromPoint(230, 200)?.closest("[data-testid^='photos.photo.']")?.clientWidth)
  await expect.poll(widthOfMiddleCell).toBeGreaterThan(140)
})
