import { randomUUID } from "node:crypto"
import { afterAll, bench } from "vitest"
import { wav } from "./audioFiles"
import { dragTrack, openPlayer } from "./openPlayer"

// npx vitest bench --run --config vitest.flows.config.ts tests/player

const LIMIT = 1.5

const flow = await openPlayer()
const { page, context } = flow
afterAll(() => flow.close())

const [track] = await flow.storeTracks({ "any.wav": wav() })
for (const count of [50, 2000]) {
  const tracks = Array.from({ length: count }, (_, index) => ({ ...track!, uuid: randomUUID(), name: `${index}.wav` }))
  await flow.storePlaylist(`${count} tracks`, tracks)
}
const session = await context.newCDPSession(page)
await session.send("Performance.enable")

bench(
  "dragging a track among 2,000 and among 50",
  async () => {
    const [few, many] = [await medianDragFrame("50 tracks"), await medianDragFrame("2000 tracks")]
    const times = `${many.toFixed(1)} ms with 2,000 tracks, ${few.toFixed(1)} ms with 50`
    process.stdout.write(`Median frame while dragging: ${times}. Ratio ${(many / few).toFixed(2)}, limit ${LIMIT}.\n`)
  },
  { time: 0, iterations: 1, warmupTime: 0, warmupIterations: 0 }
)

/** Returns the page's work per frame in milliseconds, while the finger passes one row with each frame. */
async function medianDragFrame(playlist: string): Promise<number> {
  await flow.openPlaylists(playlist)
  const frames: number[] = []
  await dragTrack(page, "3.wav", 200, async touch => {
    for (let frame = 0; frame < 100; frame++) {
      const before = await totalWork()
      const y = 200 + 60 * Math.abs(5 - ((frame + 5) % 10))
      await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x: 200, y }] })
      await page.evaluate(() => new Promise(requestAnimationFrame))
      frames.push((await totalWork()) - before)
    }
  })
  return frames.sort((a, b) => a - b)[frames.length / 2]!
}

async function totalWork(): Promise<number> {
  const { metrics } = await session.send("Performance.getMetrics")
  return 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0)
}
