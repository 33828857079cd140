import { afterAll, test } from "vitest"
import { busyTimeMeter } from "../busyTime"
import { APP_FOLDER, openSecondBrowser } from "../flow"
import { median, report, reportRatio } from "../measure"
import { elsewhere, register, signIn } from "../people"
import { filledFolder } from "../sdk/filledFolder"
import { startPlatformProcess } from "../serverProcess"
import { stopRecordingRequests } from "../stopRecordingRequests"

// Compares a folder of 10,000 files with one of 100 in the built app.

const ROUNDS = 3
/** Long enough for a changed list to be written to disk, which counts as part of the work. */
const AFTERMATH_MS = 1600

stopRecordingRequests()
const platform = await startPlatformProcess(APP_FOLDER)
const flow = await openSecondBrowser(platform)
const { page } = flow
afterAll(() => Promise.all([flow.close(), platform.close()]))

const user = await register(flow)
const device = await elsewhere(flow, user)
await device.user().didExportMasterKeys()
for (const size of [100, 10_000]) await filledFolder(device, size, index => `Report ${index}.txt`)

interface Cost {
  /** From the touch or key to the frame that shows the result. */
  shown: number
  busy: number
  /** Browsers report only tasks of 50 ms or more, so this is 0 if there was none. */
  longestTask: number
}

type Round = Awaited<ReturnType<typeof measureFolder>>

test("opening, renaming and scrolling", async () => {
  const large: Round[] = []
  const small: Round[] = []
  for (let round = 0; round < ROUNDS; round++) {
    // Each host name has a storage and a worker of its own, so nothing is cached from the last round.
    await page.goto(flow.address.replace("127.0.0.1", `round${round}.localhost`))
    await signIn(flow, user)
    await page.getByRole("tab", { name: "Drive" }).tap()
    await page.waitForTimeout(AFTERMATH_MS)
    for (const size of round % 2 ? [10_000, 100] : [100, 10_000]) {
      const rounds = size === 100 ? small : large
      rounds.push(await measureFolder(size, `Report ${round + 1}`))
    }
  }

  const ratio = (what: string, figure: (round: Round) => number, limit: number) =>
    reportRatio(`${what} a folder of 10,000 files, against 100`, large.map(figure), small.map(figure), limit)
  ratio("The first opening of", ({ firstOpening }) => firstOpening.shown, 7)
  ratio("A later opening of", ({ laterOpening }) => laterOpening.shown, 2)
  ratio("The work of renaming a file in", ({ renaming }) => renaming.busy, 2)
  ratio("Scrolling", ({ scrolling }) => scrolling, 1.2)
  const longest = large.map(({ firstOpening, renaming }) => Math.max(firstOpening.longestTask, renaming.longestTask))
  report("The longest task of that first opening and renaming, in ms", median(longest), 100)
})

/** Starts and ends in the root of the drive. */
async function measureFolder(size: number, fileToRename: string) {
  const busyTime = await busyTimeMeter(page)

  async function costOf(action: () => Promise<void>, resultingRow: string): Promise<Cost> {
    const watcher = await page.evaluateHandle(watchFor, `drive.list.listItem.${resultingRow}`)
    const busy = await busyTime(async () => {
      await action()
      await watcher.evaluate(({ shown }) => shown)
      await page.waitForTimeout(AFTERMATH_MS)
    })
    return { busy, ...(await watcher.evaluate(({ finish }) => finish())) }
  }

  async function open(): Promise<Cost> {
    const folder = page.getByTestId(`drive.list.listItem.${size}`).filter({ visible: true })
    await folder.tap({ trial: true })
    return costOf(() => folder.tap(), "Report 0.txt")
  }

  async function close(): Promise<void> {
    await page.goBack()
    await page.getByTestId("drive.list.listItem.Report 0.txt").waitFor({ state: "detached" })
  }

  const firstOpening = await open()
  await close()
  const laterOpening = await open()
  const scrolling = await busyTime(() => page.evaluate(scroll))

  await page.getByTestId(`drive.list.listItem.rightView.dropdown.${fileToRename}.txt`).tap()
  await page.getByText("Rename", { exact: true }).tap()
  await page.getByRole("alertdialog").locator("input").fill(`${fileToRename}a`)
  // The dialog's opening animation must not count as work of the renaming.
  await page.waitForTimeout(500)
  const renaming = await costOf(() => page.keyboard.press("Enter"), `${fileToRename}a.txt`)
  await close()
  return { firstOpening, laterOpening, scrolling, renaming }
}

/** Runs in the page, so that the times do not include the test library's own delays. */
function watchFor(testID: string) {
  let touchedAt = NaN
  for (const type of ["pointerup", "keydown"]) addEventListener(type, event => (touchedAt = event.timeStamp), true)

  let longestTask = 0
  const tasks = new PerformanceObserver(list => {
    longestTask = Math.max(longestTask, ...list.getEntries().map(({ duration }) => duration))
  })
  tasks.observe({ type: "longtask" })

  const shown = new Promise<number>(resolve => {
    const changes = new MutationObserver(() => {
      if (!document.querySelector(`[data-testid="${testID}"]`)) return
      changes.disconnect()
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - touchedAt)))
    })
    changes.observe(document, { subtree: true, childList: true, attributeFilter: ["data-testid"] })
  })
  const finish = async () => {
    tasks.disconnect()
    return { shown: await shown, longestTask }
  }
  return { shown, finish }
}

/** Scrolls down and back up by one and a half rows per frame. */
async function scroll(): Promise<void> {
  const list = [...document.querySelectorAll("*")].find(element => element.scrollHeight > element.clientHeight + 4000)
  if (!list) throw new Error("There is no list to scroll.")
  for (let frame = 0; frame < 100; frame++) {
    list.scrollTop += frame < 50 ? 90 : -90
    await new Promise(requestAnimationFrame)
  }
}
