/*
 * Checks what sheets, action sheets and text prompts report to their caller, and when they hold
 * the focus. The showcase writes the reports to a log, which is cleared by loading the page anew
 * before each test. Matching the whole log rather than its end also reveals a report that came
 * twice.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest"
import type { Flow } from "../flow"
import { openShowcase } from "./openShowcase"

let flow: Flow
beforeAll(async () => (flow = await openShowcase({ path: "/overlays" })))
afterAll(() => flow.close())
beforeEach(() => flow.page.goto(`${flow.address}/overlays`))

const button = (name: string) => flow.page.getByRole("button", { name, exact: true })
const logged = (text: string) => flow.page.getByTestId("log").getByText(text, { exact: true }).waitFor()
/** Taps a point that is outside the content of every overlay. */
const pressOutside = () => flow.page.touchscreen.tap(195, 40)

test("a sheet reports once that it has closed, however it was closed, and can be reopened", async () => {
  const { page } = flow
  const closings = [() => button("Close").tap(), pressOutside, () => page.keyboard.press("Escape")]
  for (const [index, close] of closings.entries()) {
    await button("Sheet").tap()
    // In the second round, index 1, the log reads "0 -1 0" after opening and "0 -1 0 -1" after
    // closing.
    await logged("0 -1 ".repeat(index) + "0")
    await page.waitForTimeout(400)
    await close()
    await logged("0 -1 ".repeat(index + 1).trim())
  }
})

test("an action sheet responds once, with its cancel entry if it is dismissed", async () => {
  await button("Action sheet").tap()
  await flow.page.getByRole("menuitem", { name: "Create directory" }).tap()
  await logged("3")
  await button("Action sheet").tap()
  await flow.page.getByRole("menu").waitFor()
  await pressOutside()
  // The 3 is left from the first sheet, and dismissing the second adds 5, the cancel entry.
  await logged("3 5")
})

test("a text prompt opens with its field focused and returns what was typed", async () => {
  const { page } = flow
  await button("Text").tap()
  const field = page.getByRole("alertdialog").getByRole("textbox")
  await page.waitForFunction(() => document.activeElement?.tagName === "INPUT")
  expect(await field.inputValue()).toBe("holiday.txt")
  // Nothing is cleared first, so the old name must be selected for the typed text to replace it.
  await page.keyboard.type(" two  words ")
  await page.keyboard.press("Enter")
  await page.getByRole("alertdialog").waitFor({ state: "detached" })
  // The raw content is compared because text locators collapse spaces, which would hide a lost
  // one.
  expect(await page.getByTestId("log").textContent()).toBe(" two  words ")

  await button("Text").tap()
  await page.getByRole("alertdialog").waitFor()
  await pressOutside()
  await page.getByTestId("log").getByText("cancelled").waitFor()
})

test("a field that is used as soon as its prompt appears keeps the focus", async () => {
  // Not awaited yet, because the watching must begin before the tap that opens the prompt.
  const blurred = flow.page.evaluate(
    () =>
      new Promise<boolean>(resolve => {
        const useField = () => {
          const field = document.querySelector<HTMLElement>("[role=alertdialog] input")
          field?.focus()
          // Tries again in every frame until the field exists and has really taken the focus.
          if (!field || document.activeElement !== field) return requestAnimationFrame(useField)
          field.addEventListener("blur", () => resolve(true))
          // Whichever comes first decides: a blur within 300 ms gives true, and the timer's later
          // call then has no effect.
          setTimeout(() => resolve(false), 300)
        }
        useField()
      })
  )
  await button("Text").tap()
  expect(await blurred).toBe(false)
})
