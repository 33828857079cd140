/*
 * Uploads forty files into an open folder and watches whether the rows already on screen keep
 * their places until the upload is over. One test measures this as a user would feel it, by aiming
 * at a button and touching a moment later, and the other compares the order of the names. Both
 * slow down the completion of uploads through `control`, so that there is time to observe.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

/** The time between looking at a button and touching it. */
const REACTION_MS = 300

/** Aims at the menu buttons of the files in turn until the notice shows, and returns how many touches would miss. */
async function aimUntil(notice: string, files: string[]): Promise<{ touches: number; missed: number }> {
  const { page } = flow
  for (let [touches, missed] = [0, 0]; ; touches++) {
    const testID = `drive.list.listItem.rightView.dropdown.${files[touches % files.length]}`
    // A button that is not found within the second yields null. Nothing is hit then, and the touch
    // counts as missed.
    const box = await page
      .getByTestId(testID)
      .boundingBox({ timeout: 1000 })
      .catch(() => null)
    await page.waitForTimeout(REACTION_MS)
    // The hit and the notice are read in one step, so no row can move in between.
    const { hit, isDone } = await page.evaluate(
      ({ box, notice }) => {
        const target = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2)
        return {
          hit: target?.closest("[data-testid]")?.getAttribute("data-testid"),
          isDone: document.body.textContent.includes(notice)
        }
      },
      { box, notice }
    )
    // Comes before the count, because the list may rearrange itself once the notice shows, and
    // such a touch is no miss.
    if (isDone) return { touches, missed }
    if (hit !== testID) missed++
  }
}

async function upload(names: string[]): Promise<void> {
  const { page } = flow
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").filter({ visible: true }).tap()
  await page.getByText("Upload files").tap()
  await (await chooser).setFiles(names.map(name => ({ name, mimeType: "", buffer: Buffer.from(name) })))
}

// The new names sort before, between and after those in the folder.
const NEW_NAMES = Array.from({ length: 40 }, (_, index) => `${"adgk"[index % 4]}${index}.txt`)

test("the rows on screen stay in place while files arrive, and a list at its top then shows them", async () => {
  const { page, device, control, names, address } = flow
  // Two names per letter, from `b0.txt` and `b1.txt` to `j10.txt` and `j11.txt`, which leaves gaps
  // for new names starting with a, d, g and k.
  const present = Array.from({ length: 12 }, (_, index) => `${"bcefhj"[Math.floor(index / 2)]}${index}.txt`)
  const folder = await filledFolder(device, present.length, index => present[index]!)
  await page.goto(`${address}/drive/${folder}`)
  await expect.poll(names).toEqual(present)

  await control("POST", "faults", { path: "upload/done", times: 0, do: { delay: 1000 } })
  await upload(NEW_NAMES)
  const { touches, missed } = await aimUntil("40 items uploaded", present.slice(0, 8))
  // Guards the next check: an upload that finished at once would have no misses either.
  expect(touches).toBeGreaterThan(5)
  expect(missed).toBe(0)
  await expect.poll(async () => (await names())[0]).toBe("a0.txt")
})

test("files that arrive in a short list show below its rows during the upload, and in their order afterwards", async () => {
  const { page, device, control, names, address } = flow
  const folder = await filledFolder(device, 2, index => `m${index}.txt`)
  await page.goto(`${address}/drive/${folder}`)
  await expect.poll(names).toEqual(["m0.txt", "m1.txt"])

  await control("POST", "faults", { path: "upload/done", times: 0, do: { delay: 1000 } })
  await upload(NEW_NAMES)
  await expect.poll(async () => (await names()).length).toBeGreaterThan(2)
  // In sorted order `a0.txt` would come before `m0.txt`, so these two stay first only if arrivals
  // are held below them.
  expect((await names()).slice(0, 2)).toEqual(["m0.txt", "m1.txt"])
  // Lifts the delay so that the remaining files finish quickly and the list takes its final order.
  await control("DELETE", "faults")
  await expect.poll(async () => (await names())[0]).toBe("a0.txt")
})
