import { randomBytes } from "node:crypto"
import sharp from "sharp"
import { afterAll, bench, describe } from "vitest"
import { filledFolder } from "../sdk/filledFolder"
import { fillPhone, FIRST_SHOT, openPhotos, switchOn } from "./openPhotos"

// npx vitest bench --run --config vitest.flows.config.ts tests/photos

const flow = await openPhotos()
const { page } = flow
afterAll(() => flow.close())

const metadataOf = (index: number) => ({ size: 1, creation: FIRST_SHOT - index * 1000 })
const folder = await filledFolder(flow.device, 2000, index => `${index}.jpg`, metadataOf)
const raw = { width: 2000, height: 1500, channels: 3 } as const
const photo = await sharp(randomBytes(raw.width * raw.height * raw.channels), { raw })
  .jpeg({ quality: 90 })
  .toBuffer()
await fillPhone(flow, { Camera: { "photo.jpg": photo } })
// The library repeats one photo so often that the pass outlasts the measurement.
await flow.context.addInitScript(() => {
  const album = globalThis.phone?.media?.albums[0]
  const asset = album?.assets[0]
  if (!album || !asset) return
  const bytes = Uint8Array.from(atob(asset.url.split(",")[1] ?? ""), letter => letter.charCodeAt(0))
  const url = URL.createObjectURL(new Blob([bytes]))
  album.assets = Array.from({ length: 2000 }, (_, i) => ({ ...asset, id: String(i), filename: `new${i}.jpg`, url }))
})

describe("the median frame of the scrolling grid: during a pass at most 1.5 times as long", () => {
  let elapsed = 0
  for (const enabled of [false, true]) {
    bench(
      enabled ? "during a pass" : "without a pass",
      async () => void (elapsed += await page.evaluate(medianFrame)),
      {
        time: 0,
        iterations: 5,
        warmupTime: 0,
        warmupIterations: 1,
        now: () => elapsed,
        async setup() {
          await switchOn(flow, folder, ["Camera"], { enabled })
          await page.getByTestId("photos.photo.0.jpg").waitFor()
          if (enabled) await page.getByText(/^[1-9]\d* of \d+ items synced/).waitFor()
        }
      }
    )
  }
})

/** Scrolls down and up again, and returns the median time between two frames in milliseconds. */
async function medianFrame(): Promise<number> {
  const list = [...document.querySelectorAll("*")].find(element => element.scrollHeight > element.clientHeight + 4000)
  // Both cases scroll through the same kind of cells, far below the new photos.
  if (list) list.scrollTop = 20_000
  const times: number[] = []
  for (let frame = 0; frame < 100; frame++) {
    const start = performance.now()
    if (list) list.scrollTop += frame < 50 ? 40 : -40
    await new Promise(requestAnimationFrame)
    times.push(performance.now() - start)
  }
  return times.sort((a, b) => a - b)[50] ?? 0
}
