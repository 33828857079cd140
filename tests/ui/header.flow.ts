/*
 * Checks that the header's search takes the focus, filters the list and goes away again, either by
 * the back key or when a result opens. The tests share one page, and each loads the header in the
 * state it needs. Because the list updates after the input, they poll for rows to vanish or wait
 * for them to appear.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import type { Flow } from "../flow"
import { drag } from "./drag"
import { openShowcase } from "./openShowcase"

let flow: Flow
beforeAll(async () => (flow = await openShowcase({ path: "/header" })))
afterAll(() => flow.close())

/** Locates visible text, ignoring the inert content behind an open search. */
const shown = (text: string) =>
  flow.page.getByText(text, { exact: true }).filter({ visible: true }).and(flow.page.locator(":not([inert] *)"))
const search = () => flow.page.getByPlaceholder("Search...")

for (const state of ["large", "inline", "adaptive"]) {
  test(`a search over the ${state} header is focused at once, and the back key closes it`, async () => {
    const { page, address } = flow
    await page.goto(`${address}/header?state=${state}`)
    await page.getByRole("button", { name: "Search..." }).tap()
    await search().waitFor()
    // Typing goes to whatever has the focus, so this must hold before the keys are sent.
    await expect.poll(() => search().evaluate(field => field === document.activeElement)).toBe(true)
    await page.keyboard.type("li")
    // "li" occurs in Lisboa but not in Bern, so one row must go and the other stay.
    await expect.poll(() => shown("Bern").count()).toBe(0)
    await shown("Lisboa").waitFor()
    await page.keyboard.press("Escape")
    await search().waitFor({ state: "detached" })
    await shown("Bern").waitFor()
  })
}

test("opening a result hides the search, and a swipe from the edge returns to the full list", async () => {
  const { page, address } = flow
  await page.goto(`${address}/header?state=inline`)
  await page.getByRole("button", { name: "Search..." }).tap()
  await search().fill("wien")
  await expect.poll(() => shown("Bern").count()).toBe(0)
  await shown("Wien").tap()
  await page.getByRole("heading", { name: "Wien" }).waitFor()
  await expect.poll(() => search().count()).toBe(0)

  await page.waitForTimeout(500)
  // The swipe starts 5 pixels from the left edge, as the back gesture needs.
  await drag(page, { from: [5, 600], to: [300, 600] })
  await expect.poll(() => page.url()).toContain("state=inline")
  await shown("Bern").waitFor()
})
