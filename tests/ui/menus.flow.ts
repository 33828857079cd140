/*
 * Checks that menus fit the window, open by tap or long press, and run the right action. Each test
 * starts from a freshly loaded page, which clears the last action that `lastAction` reads. That
 * text is how a test tells an entry or row that was really pressed from a menu that was merely
 * closed.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest"
import type { Flow } from "../flow"
import { longPress, openShowcase } from "./openShowcase"

let flow: Flow
beforeAll(async () => (flow = await openShowcase({ path: "/menus" })))
afterAll(() => flow.close())
beforeEach(() => flow.page.goto(`${flow.address}/menus`))

const lastAction = () => flow.page.getByTestId("last").textContent()

test("a menu of 197 entries from the lower right corner stays inside the window and scrolls to its end", async () => {
  const { page } = flow
  await page.getByText("197 countries").tap()
  const menu = page.getByRole("menu")
  await page.waitForTimeout(300)
  // If the menu has no box, the -1 makes the next check fail instead of letting it pass.
  const box = (await menu.boundingBox()) ?? { x: -1, y: -1, width: 0, height: 0 }
  expect(Math.min(box.x, box.y)).toBeGreaterThanOrEqual(0)
  expect(box.x + box.width).toBeLessThanOrEqual(390)
  expect(box.y + box.height).toBeLessThanOrEqual(844)

  await page.getByRole("menuitem", { name: "Country 197", exact: true }).scrollIntoViewIfNeeded()
  await page.keyboard.press("Escape")
  await menu.waitFor({ state: "detached" })
  // Escape may close only the menu and must not leave the page as well.
  expect(page.url()).toContain("/menus")
  expect(await lastAction()).toBe("none")
})

test("a long press opens the menu of a row and does not press the row", async () => {
  const { page } = flow
  const row = page.getByText("A row with a menu")
  await longPress(page, row)
  await page.getByRole("menu").waitFor()
  await page.touchscreen.tap(380, 700)
  await page.getByRole("menu").waitFor({ state: "detached" })
  expect(await lastAction()).toBe("none")
  // The plain tap proves that the row does respond, without which the "none" above would mean
  // little.
  await row.tap()
  expect(await lastAction()).toBe("row")
})

test("entries that keep the menu open update it, and a chosen action can open a prompt", async () => {
  const { page } = flow
  // The locator matches only a ticked entry, so waiting for it waits for the tick itself.
  const checked = (name: string) => page.getByRole("menuitemcheckbox", { name, exact: true, checked: true })
  await page.getByRole("button", { name: "More" }).tap()
  expect(await page.getByText("Nothing inside").count()).toBe(0)
  await page.getByText("Sort By").tap()
  await checked("Name").waitFor()
  await page.getByRole("menuitemcheckbox", { name: "Size", exact: true }).tap()
  await checked("Size").waitFor()
  await checked("Size upwards").waitFor()

  await page.getByRole("menuitem", { name: "Sort By" }).tap()
  await page.getByRole("menuitem", { name: "Trash" }).tap()
  const dialog = page.getByRole("alertdialog", { name: "Trash item" })
  await dialog.waitFor()
  expect(await page.getByRole("menu").count()).toBe(0)
  for (let press = 0; press < 6; press++) {
    await page.keyboard.press("Tab")
    // The body is allowed because the focus can rest there between the last control and the first.
    // A control behind the prompt would give false.
    const isInside = () => document.activeElement?.matches("body, [role=alertdialog], [role=alertdialog] *")
    expect(await page.evaluate(isInside)).toBe(true)
  }
  await page.getByRole("button", { name: "Cancel" }).tap()
  await dialog.waitFor({ state: "detached" })
  // The action was recorded when its entry was chosen, so cancelling the prompt does not take it
  // back.
  expect(await lastAction()).toBe("trash")
})
