import { randomBytes } from "node:crypto"
import sharp from "sharp"
import { afterAll, test } from "vitest"
import { reportRatio, sample } from "../measure"
import { filledFolder } from "../sdk/filledFolder"
import { fillPhone, FIRST_SHOT, openPhotos, switchOn } from "./openPhotos"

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

test("scrolling during camera upload", async () => {
  const idle = await frames({ enabled: false })
  reportRatio(
    "A frame of the photo grid during camera upload, against none",
    await frames({ enabled: true }),
    idle,
    1.5
  )
})

async function frames({ enabled }: { enabled: boolean }): Promise<number[]> {
  await switchOn(flow, folder, ["Camera"], { enabled })
  await page.getByTestId("photos.photo.0.jpg").waitFor()
  if (enabled) await page.getByText(/^[1-9]\d* of \d+ items synced/).waitFor()
  return sample(() => page.evaluate(medianFrame), 3)
}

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
