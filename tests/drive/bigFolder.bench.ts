import { afterAll, test } from "vitest"
import { busyTimeMeter } from "../busyTime"
import { compare, reportRatio, sample, timed } from "../measure"
import { filledFolder } from "../sdk/filledFolder"
import { openDrive } from "./openDrive"

// Compares a folder of 10,000 files with one of 100 in the built app.

const flow = await openDrive()
const { address, page, device } = flow
afterAll(() => flow.close())

const folders = { 100: await filledFolder(device, 100, nameOf), 10_000: await filledFolder(device, 10_000, nameOf) }
type Size = keyof typeof folders

// Open both folders once, so that their listings are cached.
for (const size of [100, 10_000] as const) {
  await open(size)
  await page.waitForTimeout(3000)
}

test("opening a cached folder", () =>
  compare("Opening a cached folder of 10,000 files, against 100", {
    limit: 2,
    measured: () => openByTap(10_000),
    baseline: () => openByTap(100)
  }))

test("scrolling", async () =>
  reportRatio("Scrolling a folder of 10,000 files, against 100", await scrolling(10_000), await scrolling(100), 1.2))

async function open(size: Size): Promise<void> {
  await page.goto(`${address}/drive/${folders[size]}`)
  await page.getByTestId(`drive.list.listItem.${nameOf(0)}`).waitFor()
}

/** Measures only the tap, because the time of the reload would hide the difference. */
async function openByTap(size: Size): Promise<number> {
  await page.goto(`${address}/drive/${device.config.baseFolderUUID}`)
  const row = page.getByTestId(`drive.list.listItem.${size}`)
  await row.tap({ trial: true })
  return timed(async () => {
    await row.tap()
    await page.waitForFunction(
      id => document.querySelector(`[data-testid="${id}"]`),
      `drive.list.listItem.${nameOf(0)}`
    )
  })()
}

async function scrolling(size: Size): Promise<number[]> {
  await open(size)
  await page.waitForLoadState("networkidle")
  const busyTime = await busyTimeMeter(page)
  return sample(() => busyTime(() => page.evaluate(scroll)), 3)
}

function nameOf(index: number): string {
  return `Report ${index}.txt`
}

/** Scrolls down and back up by one and a half rows per frame. */
async function scroll(): Promise<void> {
  const list = [...document.querySelectorAll("*")].find(element => element.scrollHeight > element.clientHeight + 4000)
  for (let frame = 0; frame < 100; frame++) {
    if (list) list.scrollTop += frame < 50 ? 90 : -90
    await new Promise(requestAnimationFrame)
  }
}
