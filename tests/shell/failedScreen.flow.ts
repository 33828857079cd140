/*
 * Breaks date formatting inside the page to make one screen throw, then checks that another tab
 * still works and that the broken one recovers on request. The file has to be uploaded and the
 * fault installed before the Drive tab is opened.
 */
import { afterAll, expect, test } from "vitest"
import { openApp } from "../flow"
import { elsewhere, registerAndSignIn } from "../people"

declare global {
  /** Makes every component throw that shows a date. */
  var datesFail: boolean
}

const flow = await openApp()
afterAll(() => flow.close())

test("a screen that fails while rendering leaves the others usable, and can be tried again", async () => {
  const { page } = flow
  const device = await elsewhere(flow, await registerAndSignIn(flow))
  const parent = device.config.baseFolderUUID
  await device.cloud().uploadLocalFileStream({ source: new Blob(["text"]).stream(), parent, name: "a.txt" })
  await page.evaluate(() => {
    // The method reads the flag on each call, so the fault can be lifted without a reload, which
    // would discard this replacement.
    Date.prototype.getFullYear = function () {
      if (globalThis.datesFail) throw new Error("No date.")
      return this.getUTCFullYear()
    }
    globalThis.datesFail = true
  })
  const tab = (name: string) => page.getByRole("tab", { name })
  const failure = page.getByText("This screen could not be displayed.")
  const file = page.getByTestId("drive.list.listItem.a.txt").filter({ visible: true })

  await tab("Drive").click()
  await failure.waitFor()
  await tab("Notes").click()
  await page.getByText("No notes yet").waitFor()
  await page.evaluate(() => (globalThis.datesFail = false))
  // Lifting the fault is not enough: the failed screen is expected to stay until "Try again" is
  // pressed.
  await tab("Drive").click()
  await page.getByRole("button", { name: "Try again" }).click()
  await file.waitFor()
  expect(await failure.count()).toBe(0)
})
