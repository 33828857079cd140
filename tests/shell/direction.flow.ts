/*
 * Opens the app in Urdu and measures where words end up on the screen, because the order of
 * characters in the text says nothing about how they are displayed. Creating a directory gives a
 * notice that mixes both directions, and trashing it gives a purely Urdu question.
 */
import type { Locator } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { registerAndSignIn } from "../people"
import ur from "@/locales/ur"

let flow: Flow
beforeAll(async () => (flow = await openApp({ locale: "ur-PK" })))
afterAll(() => flow.close())

test("Urdu is laid out from right to left, and a name within it from left to right", async () => {
  const { page } = flow
  await registerAndSignIn(flow)
  expect(await page.locator("html").getAttribute("lang")).toBe("ur")

  await page.getByRole("tab", { name: ur.tabBar.drive }).tap()
  await page.getByTestId("drive.header.rightView.plus").filter({ visible: true }).tap()
  await page.getByText(ur.drive.header.rightView.actionSheet.create.directory).tap()
  const prompt = page.getByRole("alertdialog")
  await prompt.locator("input").fill("report (1)")
  await prompt.getByText(ur.inputPrompt.defaults.okText).tap()
  const notice = page.getByText(/report \(1\).* بنایا گیا/)
  // Read from the left, the end of the Urdu sentence comes first and the name that opens it comes
  // last. Within the name, "report" must still be to the left of "(1)".
  expect(await fromLeftToRight(notice, ["گیا", "بنایا", "report", "(1)"])).toBe(true)

  await page.getByTestId("drive.list.listItem.rightView.dropdown.report (1)").tap()
  await page.getByRole("menuitem", { name: ur.drive.list.item.menu.trash }).tap()
  // The second part contains the first, so its centre lies further right only if the full stop is
  // at the left end.
  expect(await fromLeftToRight(prompt.getByText(ur.drive.prompts.trashItem.message), ["۔", "ہیں۔"])).toBe(true)
})

/** Returns whether the parts of a text are displayed from left to right in the given order. */
const fromLeftToRight = (text: Locator, parts: string[]): Promise<boolean> =>
  text.evaluate((element, parts) => {
    const node = element.firstChild as Text
    const places = parts.map(part => {
      const range = document.createRange()
      // The whole text has to be in the first text node. A part that is missing gives -1, which
      // setStart rejects with an error instead of measuring a wrong place.
      range.setStart(node, node.data.lastIndexOf(part))
      range.setEnd(node, node.data.lastIndexOf(part) + part.length)
      const { left, right } = range.getBoundingClientRect()
      return (left + right) / 2
    })
    return places.every((place, index) => index === 0 || place > places[index - 1]!)
  }, parts)
