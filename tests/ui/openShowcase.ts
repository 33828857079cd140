import type { Locator, Page } from "playwright-core"
import { type Flow, openApp, type Options } from "../flow"

/** Opens the UI kit's test page, which `npm test` builds along with the app. */
export const openShowcase = (options: Options = {}): Promise<Flow> =>
  openApp({ appFolder: ".cache/showcase", ...options })

/** Long-presses an element. If `result` is given, the finger stays down until it appears. */
export async function longPress(page: Page, target: Locator, result?: Locator): Promise<void> {
  const box = await target.boundingBox()
  if (!box) throw new Error("There is nothing to press.")
  const touch = await page.context().newCDPSession(page)
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }]
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints })
  await page.waitForTimeout(700)
  await result?.waitFor()
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] })
  await touch.detach()
  await page.waitForTimeout(150) // Pause briefly, because a real user would not touch the screen again any sooner.
}
