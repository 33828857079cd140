import { readdir, readFile } from "node:fs/promises"
import { afterAll, test } from "vitest"
import { report, reportRatio } from "../measure"
import { openItems } from "./openItems"

const KEY_PRESSES = 31
const KEY_INTERVAL_MS = 100
const LINE = "The quick brown fox jumps over the lazy dog, again and again...\n"

const flow = await openItems()
afterAll(() => flow.close())

test("typing", async () => {
  const small = await keyPresses(10 * 1024)
  reportRatio("A key press in 10 MiB of text, against 10 KiB", await keyPresses(10 * 1024 * 1024), small, 3)
})

test("the app's scripts", async () =>
  report("App scripts that contain an editor page's code", await scriptsWithPageCode(), 0))

/** Returns the milliseconds from each press until the frame that shows its letter. */
async function keyPresses(bytes: number): Promise<number[]> {
  const name = `${bytes}.txt`
  await flow.store(name, LINE.repeat(bytes / LINE.length))
  await flow.showList()
  await flow.row(name).tap()
  const editor = flow.page.frameLocator("iframe").locator(".cm-content")
  await editor.press("Control+End")
  // Measured inside the page, because the test's own round trips take far longer than a key press.
  const measured = await editor.evaluateHandle(element => {
    const times: number[] = []
    let pressedAt = 0
    element.addEventListener("keydown", () => (pressedAt = performance.now()), true)
    element.addEventListener("input", () => {
      const start = pressedAt
      requestAnimationFrame(() => setTimeout(() => times.push(performance.now() - start)))
    })
    return times
  })
  await flow.page.keyboard.type("x".repeat(KEY_PRESSES), { delay: KEY_INTERVAL_MS })
  return measured.jsonValue()
}

/** How many of the app's own scripts contain code of the text or DOCX page. */
async function scriptsWithPageCode(): Promise<number> {
  const folder = new URL("../../dist/", import.meta.url)
  const names = (await readdir(folder, { recursive: true })).filter(name => name.endsWith(".js"))
  const scripts = await Promise.all(names.map(name => readFile(new URL(name, folder), "utf8")))
  return scripts.filter(script => /cm-scroller|renderAltChunks/.test(script)).length
}
