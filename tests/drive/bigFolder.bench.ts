import { afterAll, bench, describe } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { openDrive } from "./openDrive"

// Compares a folder of 10,000 files with one of 100 in the built app.

const flow = await openDrive()
const { address, page, context, device } = flow
afterAll(() => flow.close())

const folders = {
  "100 files": await filledFolder(device, 100, nameOf),
  "10,000 files": await filledFolder(device, 10_000, nameOf)
}
const sizes = Object.keys(folders) as (keyof typeof folders)[]
const few = { time: 0, iterations: 7, warmupTime: 0, warmupIterations: 1 }

async function open(size: keyof typeof folders): Promise<void> {
  await page.goto(`${address}/drive/${folders[size]}`)
  await page.getByTestId(`drive.list.listItem.${nameOf(0)}`).waitFor()
}

// Open both folders once, so that their listings are cached.
for (const size of sizes) {
  await open(size)
  await page.waitForTimeout(3000)
}

describe("opening it from the drive's root: at most twice the time", () => {
  for (const size of sizes) {
    let elapsed = 0
    const openByTap = async () => {
      await page.goto(`${address}/drive/${device.config.baseFolderUUID}`)
      const row = page.getByTestId(`drive.list.listItem.${size.replace(/\D/g, "")}`)
      await row.tap({ trial: true })
      const start = performance.now()
      await row.tap()
      await page.waitForFunction(
        id => document.querySelector(`[data-testid="${id}"]`),
        `drive.list.listItem.${nameOf(0)}`
      )
      elapsed += performance.now() - start
    }
    // The clock stands still during the reload, which would hide the difference.
    bench(size, openByTap, { ...few, now: () => elapsed })
  }
})

describe("scrolling through 80 rows: at most 1.2 times the work", async () => {
  const session = await context.newCDPSession(page)
  await session.send("Performance.enable")
  let worked = 0
  for (const size of sizes) {
    bench(
      size,
      async () => {
        await page.evaluate(scroll)
        worked = await busyTime()
      },
      {
        ...few,
        // Measure busy time instead of elapsed time, which the frame rate would dominate.
        now: () => worked,
        async setup() {
          await open(size)
          await page.waitForLoadState("networkidle")
          worked = await busyTime()
        }
      }
    )
  }

  /** Returns the total milliseconds that the page has spent running tasks. */
  async function busyTime(): Promise<number> {
    const { metrics } = await session.send("Performance.getMetrics")
    return 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0)
  }
})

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
