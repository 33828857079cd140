/* global Event, MessageChannel, getComputedStyle, performance, requestAnimationFrame */
import { chromium } from "playwright-core"
import { findBrowser } from "../../scripts/browser.mjs"
import { startPlatform } from "../../scripts/localcloud.mjs"

// node tests/ui/list.bench.mjs: checks that rendering a row costs no more in a long list than in a short one.
// Both are scrolled over the same distance. The ratio of the median frame times should stay below 1.2.

const ROUNDS = 5
const PORT = 18_790

process.env.APP_FOLDER = ".cache/showcase"
process.env.ROUTES_FOLDER = "src/ui/showcase/routes"
const { APP_FOLDER, buildApp } = await import("../../scripts/build.mjs")
await buildApp()
await startPlatform({ port: PORT, app: APP_FOLDER, data: ".cache/bench" })

const browser = await chromium.launch({ executablePath: (await findBrowser()) ?? undefined })
const costs = { hundred: [], "ten-thousand": [] }
for (let round = 0; round < ROUNDS; round++) {
  for (const state of Object.keys(costs)) costs[state].push(...(await scroll(state)))
}
await browser.close()

const median = numbers => numbers.sort((a, b) => a - b)[numbers.length >> 1]
const [short, long] = [median(costs.hundred), median(costs["ten-thousand"])]
process.stdout.write(
  `${short.toFixed(2)} ms a frame with 100 rows, ${long.toFixed(2)} ms with 10,000: ${(long / short).toFixed(2)}\n`
)
process.exit()

/** Scrolls by about one row per frame and returns the durations of 300 frames. */
async function scroll(state) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })
  const page = await context.newPage()
  await page.goto(`http://127.0.0.1:${PORT}/list?state=${state}`)
  await page.getByText("12 song.mp3").waitFor()
  await page.waitForTimeout(500)
  const frames = await page.getByText("1 Holiday", { exact: true }).evaluate(async row => {
    let list = row
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement
    const frames = []
    for (let frame = 0; frame < 300; frame++) {
      await new Promise(requestAnimationFrame)
      const start = performance.now()
      list.scrollTop += frame % 150 < 75 ? 60 : -60
      list.dispatchEvent(new Event("scroll"))
      await new Promise(done => {
        const { port1, port2 } = new MessageChannel()
        port1.onmessage = done
        port2.postMessage(null)
      })
      frames.push(performance.now() - start)
    }
    return frames
  })
  await context.close()
  return frames
}
