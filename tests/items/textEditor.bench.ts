import { readdir, readFile } from "node:fs/promises"
import { afterAll, bench } from "vitest"
import { openItems } from "./openItems"

// npx vitest bench --run --config vitest.flows.config.ts tests/items/textEditor

const MAX_KEY_PRESS_RATIO = 3
const KEY_PRESSES = 61
const KEY_INTERVAL_MS = 100
const LINE = "The quick brown fox jumps over the lazy dog, again and again...\n"

const flow = await openItems()
afterAll(() => flow.close())

/** From the press until the frame that shows the letter, in milliseconds. */
async function medianKeyPress(bytes: number): Promise<number> {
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
  const times = await measured.jsonValue()
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? NaN
}

/** How many of the app's own scripts contain code of the text or DOCX page. */
async function scriptsWithPageCode(): Promise<number> {
  const folder = new URL("../../dist/", import.meta.url)
  const names = (await readdir(folder, { recursive: true })).filter(name => name.endsWith(".js"))
  const scripts = await Promise.all(names.map(name => readFile(new URL(name, folder), "utf8")))
  return scripts.filter(script => /cm-scroller|renderAltChunks/.test(script)).length
}

const small = await medianKeyPress(10 * 1024)
const large = await medianKeyPress(10 * 1024 * 1024)
process.stdout.write(
  `Median key press: ${small.toFixed(1)} ms in 10 KiB, ${large.toFixed(1)} ms in 10 MiB, ` +
    `ratio ${(large / small).toFixed(2)} (limit ${MAX_KEY_PRESS_RATIO})\n` +
    `App scripts that contain a page's code: ${await scriptsWithPageCode()} (limit 0)\n`
)

bench("a key press in 10 MiB of text", () => flow.page.keyboard.press("x"), { time: 0, iterations: 20 })
