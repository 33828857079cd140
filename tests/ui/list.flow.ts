/*
 * Checks how much of a list renders, how its rows adapt to the text size, and how it reacts to
 * dragging. The page counts row renderings in a global, and `drawn` reads and clears that count,
 * so a test calls it once to discard earlier renderings and again after the action it measures.
 * All tests share one page.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import type { Flow } from "../flow"
import { drag } from "./drag"
import { openShowcase } from "./openShowcase"

let flow: Flow
beforeAll(async () => (flow = await openShowcase({ path: "/list" })))
afterAll(() => flow.close())

/** Returns how many rows have rendered since the previous call. */
const drawn = () =>
  flow.page.evaluate(() => {
    const { draws } = globalThis as unknown as { draws: { count: number } }
    const { count } = draws
    draws.count = 0
    return count
  })

test("only the changed row of a long list re-renders, and only visible rows are mounted", async () => {
  const { page, address } = flow
  const mounted: number[] = []
  for (const state of ["hundred", "ten-thousand"]) {
    await page.goto(`${address}/list?state=${state}`)
    await page.getByText("12 song.mp3").waitFor()
    await page.waitForTimeout(500)
    mounted.push(await page.getByText(/12\/24\/2026$/).count())
    await drawn()
    await page.getByRole("button", { name: "Rename" }).tap()
    await page.getByText("Renamed.txt").waitFor()
    // Exactly one rendering means that the renamed row was drawn and its neighbours were not.
    expect(await drawn()).toBe(1)
    await page.getByText("5 photo.jpg").tap()
    await page.waitForTimeout(300)
    expect(await drawn()).toBe(1)
  }
  // A list a hundred times as long must mount the same number of rows.
  expect(mounted[1]).toBe(mounted[0])
  expect(mounted[0]).toBeLessThan(30)
})

test("rows of a fixed height make room when the browser's text size changes", async () => {
  const { page, context, address } = flow
  await page.goto(`${address}/list?state=hundred`)
  // A missing row gives NaN, which equals no distance, so the poll goes on.
  const topOf = async (text: string) => (await page.getByText(text, { exact: true }).boundingBox())?.y ?? NaN
  const distance = async () => (await topOf("5 photo.jpg")) - (await topOf("1 Holiday"))
  // Rows 1 and 5 are four rows apart: 4 * 56 = 224 pixels.
  await expect.poll(distance).toBe(4 * 56)

  const browser = await context.newCDPSession(page)
  await browser.send("Page.setFontSizes", { fontSizes: { standard: 32 } })
  await expect.poll(distance).toBe(4 * 96)
  // The page is shared, so the larger text would otherwise carry over into the next test.
  await browser.send("Page.setFontSizes", { fontSizes: { standard: 16 } })
})

test("dragging scrolls the list, and pulls to refresh at its top without pressing a row", async () => {
  const { page, address } = flow
  await page.goto(`${address}/list?state=ten-thousand`)
  const first = page.getByText("1 Holiday", { exact: true })
  await first.waitFor()
  await drawn()
  await drag(page, { from: [200, 300], to: [200, 520] })
  await page.getByRole("progressbar").filter({ visible: true }).waitFor()
  await page.waitForTimeout(1500)
  // A pressed row would have rendered again, so zero shows that the drag touched none.
  expect(await drawn()).toBe(0)

  await drag(page, { from: [20, 700], to: [20, 100] })
  await expect.poll(() => first.isVisible()).toBe(false)
})
