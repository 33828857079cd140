import { afterAll, test } from "vitest"
import { compare, median } from "../measure"
import { openShowcase } from "./openShowcase"

// Checks that rendering a row costs no more in a long list than in a short one. Both scroll over the same distance.

const flow = await openShowcase()
const { address, page } = flow
afterAll(() => flow.close())

test("scrolling", () =>
  compare("A frame while scrolling a list of 10,000 rows, against 100", {
    limit: 1.2,
    measured: () => medianFrame("ten-thousand"),
    baseline: () => medianFrame("hundred"),
    rounds: 3,
    warmUps: 0
  }))

async function medianFrame(state: string): Promise<number> {
  await page.goto(`${address}/list?state=${state}`)
  await page.getByText("12 song.mp3").waitFor()
  await page.waitForTimeout(500)
  return median(await page.getByText("1 Holiday", { exact: true }).evaluate(scroll))
}

/** Scrolls by about one row per frame and returns the time that each frame's rendering takes. */
async function scroll(row: Element): Promise<number[]> {
  let list = row
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!
  const frames: number[] = []
  for (let frame = 0; frame < 150; frame++) {
    await new Promise(requestAnimationFrame)
    const start = performance.now()
    list.scrollTop += frame < 75 ? 60 : -60
    list.dispatchEvent(new Event("scroll"))
    await new Promise(done => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = done
      port2.postMessage(null)
    })
    frames.push(performance.now() - start)
  }
  return frames
}
