/*
 * Checks that a folder of 10,000 files stays usable from the browser's cache and renders only the
 * rows near the screen. The setup fills the folder, opens it and waits until the list is cached,
 * because every test begins by reloading the page. The tests then slow down or refuse the
 * platform's listings, or record its requests. They share the page and its settings, and the last
 * one relies on the sort order that the second one chose.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { drag } from "../ui/drag"
import { type DriveFlow, openDrive } from "./openDrive"

const COUNT = 10_000
/** The most rows that may be rendered: one screenful plus those just outside it. */
const MAX_RENDERED_ROWS = 30

let flow: DriveFlow

beforeAll(async () => {
  flow = await openDrive()
  const folder = await filledFolder(flow.device, COUNT, index => `Report ${index}.txt`)
  // Created before the navigation, so that a quick response is not missed.
  const stored = flow.page.waitForResponse(/dir\/content/)
  await flow.page.goto(`${flow.address}/drive/${folder}`)
  await stored
  await flow.page.getByText(`${COUNT} items`).waitFor({ state: "attached" })
  // Wait for the query cache, which is persisted after a delay of one second.
  await flow.page.waitForTimeout(3000)
})
afterAll(() => flow.close())

/**
 * Removes the earlier faults first, so that only the new effect applies to listings.
 */
const answerListings = async (effect: object) => {
  await flow.control("DELETE", "faults")
  await flow.control("POST", "faults", { path: "dir/content", times: 0, do: effect })
}
const row = (index: number) => flow.page.getByTestId(`drive.list.listItem.Report ${index}.txt`)
const openMenu = () => flow.page.getByTestId("drive.header.rightView.dropdown").filter({ visible: true }).tap()

test("10,000 cached files show before the platform responds, and stay when it returns an error", async () => {
  const { page, names } = flow
  await answerListings({ delay: 10_000 })
  await page.reload()
  await row(0).waitFor()
  expect((await names()).length).toBeLessThan(MAX_RENDERED_ROWS)

  await answerListings({ refuse: { code: "internal_error", message: "Come back later." } })
  await page.reload()
  // Once the error shows, the refetch has failed, so the names read next are those that outlast
  // it.
  await page.getByText("Come back later.").waitFor()
  await expect.poll(names).toContain("Report 0.txt")
  // Faults stay on the platform until they are deleted and would affect the next test too.
  await flow.control("DELETE", "faults")
})

test("10,000 files are scrolled, sorted and searched without the platform", async () => {
  const { page, names } = flow
  await page.reload()
  await row(0).waitFor()
  // The requests of the page's start have to be over before the first count, or they would be
  // taken for results of scrolling or searching.
  await page.waitForLoadState("networkidle")
  async function requests(): Promise<string[]> {
    const { requests } = await flow.control<{ requests: { path: string }[] }>("GET", "requests")
    // The tab bar asks for the number of unread messages at regular intervals.
    return requests.map(({ path }) => path).filter(path => !path.endsWith("chat/unread"))
  }
  const before = await requests()

  await page.evaluate(() => {
    for (const element of document.querySelectorAll("*")) {
      // The list is recognised by its height, which only thousands of rows can reach. The browser
      // limits the position to the greatest possible one, so this scrolls to the end.
      if (element.scrollHeight > 100_000) element.scrollTop = element.scrollHeight
    }
  })
  await row(COUNT - 1).waitFor()
  expect((await names()).length).toBeLessThan(MAX_RENDERED_ROWS)

  await openMenu()
  await page.getByText("Sort By").tap()
  await page.getByText("Z to A").tap()
  await page.keyboard.press("Escape")
  await expect.poll(async () => (await names()).slice(0, 2)).toEqual(["Report 9999.txt", "Report 9998.txt"])

  await page.getByLabel("Search...").filter({ visible: true }).tap()
  await page.getByPlaceholder("Search...").fill("77")
  await page.getByText("Report 77.txt").filter({ visible: true }).waitFor()
  // The log grows at its end, so whatever follows the earlier entries was requested since then.
  expect((await requests()).slice(before.length)).toEqual([])
})

test("refetching an unchanged list re-renders no row", async () => {
  const { page } = flow
  await page.reload()
  // The order "Z to A" from the previous test still applies after the reload, so 9999 is at the
  // top. In the other order this row would not be rendered.
  await row(9999).waitFor()
  await page.waitForLoadState("networkidle")
  // The delay leaves time to attach the observer below before the listing arrives.
  await answerListings({ delay: 1500 })
  const answer = page.waitForResponse(/dir\/content/)
  // Pulling the list down at its top triggers the refetch.
  await drag(page, { from: [200, 200], to: [200, 500] })
  // Start observing only now, after the pressed row has re-rendered.
  const changes = await page.evaluateHandle(() => {
    const seen: string[] = []
    const observer = new MutationObserver(records => seen.push(...records.map(({ type }) => type)))
    for (const element of document.querySelectorAll('[data-testid^="drive.list.listItem."]')) {
      observer.observe(element, { subtree: true, childList: true, attributes: true, characterData: true })
    }
    // The handle refers to the array in the page, which the observer keeps filling until it is
    // read at the end.
    return seen
  })
  await (await answer).finished()
  // The complete response still has to be processed, and a re-render that it causes must have time
  // to be recorded.
  await page.waitForTimeout(2000)
  expect(await changes.jsonValue()).toEqual([])
})
