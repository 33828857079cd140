import type { Locator, Page } from "playwright-core"
import { type Flow, openApp, type Options } from "../flow"

/** The kit's test page, which `npm test` builds beside the app. */
export const openShowcase = (options: Options = {}): Promise<Flow> =>
  openApp({ appFolder: ".cache/showcase", ...options })

/** A finger that stays down long enough to mean something else than a tap, and until `result` has appeared. */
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
  await page.waitForTimeout(150) // no finger is back sooner
}
