/*
 * Checks the text page inside its iframe, from typing and undo to read-only mode and Markdown
 * links. The tests drive it through the global `textHost`, which mounts the page, changes its data
 * and records its reports and links. `open` gives each test a new page, and `lastEnding` shows
 * what the app has been told, which can lag behind what the editor shows.
 */
import type { FrameLocator, Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type DeviceFlow, openDevice } from "../device/openDevice"
import type { TextPageData } from "@/ui/textPage/textPageMessages"

let flow: DeviceFlow
let page: Page

beforeAll(async () => {
  flow = await openDevice("tests/ui/textPageHost.ts")
  page = await flow.open()
})
afterAll(() => flow.close())

async function open(data: Partial<TextPageData>): Promise<FrameLocator> {
  await page.evaluate(() => textHost.close())
  // Without waiting for the old frame to go, the locators below could find its editor instead of
  // the new one.
  await page.locator("iframe").waitFor({ state: "detached" })
  await page.evaluate(data => textHost.open(data), data)
  const frame = page.frameLocator("iframe")
  // Attached is enough, as the editor need not be visible while a preview is shown.
  await frame.locator(".cm-content").waitFor({ state: "attached" })
  return frame
}

async function typeAtEnd(frame: FrameLocator, text: string): Promise<void> {
  await frame.getByRole("textbox").press("Control+End")
  await page.keyboard.type(text)
}

/**
 * Twenty characters suffice to recognise an ending without copying a text of over a million.
 * Before the first report it gives undefined.
 */
const lastEnding = () => page.evaluate(() => textHost.reports.at(-1)?.text.slice(-20))
/**
 * Offers a new text based on the given revision, and resolves to whether the page accepted it.
 */
const replace = (text: string, revision: number) =>
  page.evaluate(question => textHost.handle.current?.ask(question), { text, revision })

/** A text so long that the page reports changes only after a pause in typing. */
const LONG_TEXT = "A line of text.\n".repeat(70_000)

test("new colours, a preview and a text from outside leave the cursor and the undo history alone", async () => {
  const frame = await open({ kind: "md", initialValue: "one" })
  await typeAtEnd(frame, " two")
  await expect.poll(lastEnding).toBe("one two")

  await page.evaluate(() => textHost.change({ darkMode: true, textColor: "white", markdownPreview: true }))
  await frame.locator("article", { hasText: "one two" }).waitFor()
  await page.evaluate(() => textHost.change({ markdownPreview: false }))
  const { revision } = await page.evaluate(() => textHost.reports.at(-1)!)
  expect(await replace("zero one two", revision)).toBe(true)

  // The text grew in front of the cursor, so the "!" lands at the end only if the cursor moved
  // along.
  await frame.getByRole("textbox").press("!")
  await expect.poll(lastEnding).toBe("zero one two!")
  // Undo removes the typed "!" and " two" but keeps "zero ", which came from outside.
  for (let presses = 0; presses < 5; presses++) await page.keyboard.press("Control+z")
  await expect.poll(lastEnding).toBe("zero one")
})

test("a text from outside does not overwrite typing that the app has not seen yet", async () => {
  await typeAtEnd(await open({ initialValue: LONG_TEXT }), "mine")
  // The typing has not been reported yet, so the app still offers its text for revision 0.
  expect(await replace("theirs", 0)).toBe(false)
  // There is no poll here: the pending report must have arrived by the time the refusal does.
  expect(await lastEnding()).toMatch(/mine$/)
})

test("the last letters arrive although the page is removed right after them", async () => {
  await typeAtEnd(await open({ initialValue: LONG_TEXT }), "last")
  await page.evaluate(() => textHost.close())
  await expect.poll(lastEnding).toMatch(/last$/)
})

test("a read-only page ignores typing until it is made editable", async () => {
  const frame = await open({ kind: "code", fileName: "a.js", initialValue: "const a", readOnly: true })
  // A coloured keyword appears only once the language data has reached the page.
  await frame.locator(".tok-keyword", { hasText: "const" }).click()
  await page.keyboard.type("no")
  await page.evaluate(() => textHost.change({ readOnly: false }))
  await frame.locator("[contenteditable=true]").waitFor()
  await typeAtEnd(frame, "b")
  // "const ab" contains the later "b" but no trace of the "no" typed while read-only.
  await expect.poll(lastEnding).toBe("const ab")
})

test("rendered Markdown runs nothing, loads nothing, and hands only web, mail and phone links to the app", async () => {
  const requests: string[] = []
  // Listens before the page opens, so that requests made by the first rendering are caught too.
  page.on("request", request => requests.push(request.url()))
  const source = [
    "| a | b |\n|---|---|\n| 1 | 2 |",
    "![a cat](https://pictures.example/cat.png) <img src=x onerror=alert(1)>",
    "[web](http://example.com/) [mail](mailto:a@example.com) [phone](tel:+123) [app](intent://example.com)"
  ]
  const frame = await open({ kind: "md", markdownPreview: true, initialValue: source.join("\n\n") })
  await frame.getByRole("cell", { name: "2" }).waitFor()
  // All four links are clicked, but the list below lacks the `intent:` one.
  for (const name of ["web", "mail", "phone", "app"]) await frame.getByRole("link", { name }).click()

  await expect
    .poll(() => page.evaluate(() => textHost.links))
    .toEqual(["http://example.com/", "mailto:a@example.com", "tel:+123"])
  expect(await frame.locator("article img").count()).toBe(0)
  expect(requests.filter(url => url.includes("example"))).toEqual([])
})
