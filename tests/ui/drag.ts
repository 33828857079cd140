/*
 * Simulates a one-finger drag with raw touch events, sent over a DevTools session that lasts only
 * for the call.
 */
import type { Page } from "playwright-core"

type Point = [x: number, y: number]

/** Drags a finger in a straight line over about a third of a second. */
export async function drag(page: Page, { from, to }: { from: Point; to: Point }): Promise<void> {
  const touch = await page.context().newCDPSession(page)
  // Halfway from x = 5 to x = 300, a share of 0.5 gives 152.5.
  const at = (share: number) => [{ x: from[0] + (to[0] - from[0]) * share, y: from[1] + (to[1] - from[1]) * share }]
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(0) })
  for (let step = 1; step <= 20; step++) {
    // The last share is 1, so the finger reaches `to` before it lifts.
    await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: at(step / 20) })
    await page.waitForTimeout(16)
  }
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] })
  await touch.detach()
}
