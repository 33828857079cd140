import type { Page } from "playwright-core"

/**
 * Returns a function that measures how many milliseconds the page spends running tasks during some work. This suits
 * scrolling and dragging, whose elapsed time depends on the frame rate alone.
 */
export async function busyTimeMeter(page: Page): Promise<(work: () => Promise<unknown>) => Promise<number>> {
  const session = await page.context().newCDPSession(page)
  await session.send("Performance.enable")
  async function total(): Promise<number> {
    const { metrics } = await session.send("Performance.getMetrics")
    return 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? NaN)
  }
  return async work => {
    const before = await total()
    await work()
    return (await total()) - before
  }
}
