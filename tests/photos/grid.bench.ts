/*
 * Measures how much camera upload slows down scrolling in the photo grid. The setup fills a drive
 * folder with 2,000 photos and offers 2,000 more on the phone; the test then takes frame times
 * without and with upload at two offsets and reports each pair as a ratio. The idle run comes
 * first, because uploads add photos to the shared folder.
 */
import { randomBytes } from "node:crypto"
import sharp from "sharp"
import { afterAll, test } from "vitest"
import { reportRatio, sample } from "../measure"
import { filledFolder } from "../sdk/filledFolder"
import { stopRecordingRequests } from "../stopRecordingRequests"
import { fillPhone, FIRST_SHOT, openPhotos, switchOn } from "./openPhotos"

stopRecordingRequests()
const flow = await openPhotos()
const { page } = flow
afterAll(() => flow.close())

const metadataOf = (index: number) => ({ size: 1, creation: FIRST_SHOT - index * 1000 })
const folder = await filledFolder(flow.device, 2000, index => `${index}.jpg`, metadataOf)
const raw = { width: 2000, height: 1500, channels: 3 } as const
/**
 * Random pixels compress badly, so the JPEG made from these 9,000,000 bytes stays large and costs
 * real work to upload.
 */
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
  // All copies share one blob URL, which avoids repeating the long base64 text 2,000 times.
  const url = URL.createObjectURL(new Blob([bytes]))
  album.assets = Array.from({ length: 2000 }, (_, i) => ({ ...asset, id: String(i), filename: `new${i}.jpg`, url }))
})

/** Scroll offsets. At the top, the uploaded photos and their thumbnails come into view. */
const PLACES = { "at the top": 0, "far down": 20_000 }

test("scrolling during camera upload", async () => {
  const idle = await frames({ enabled: false })
  const uploading = await frames({ enabled: true })
  for (const [index, place] of Object.keys(PLACES).entries()) {
    const what = `A frame of the photo grid ${place} during camera upload, against none`
    reportRatio(what, uploading[index] ?? [], idle[index] ?? [], 1.5)
  }
})

/** Returns the frame times for each of the places. */
async function frames({ enabled }: { enabled: boolean }): Promise<number[][]> {
  await switchOn(flow, folder, ["Camera"], { enabled })
  await page
    .getByTestId(/^photos\.photo\./)
    .first()
    .waitFor()
  // The pattern rejects "0 of 2000", so measuring starts only once a first photo is saved.
  if (enabled) await page.getByText(/^[1-9]\d* of \d+ items synced/).waitFor()
  const times: number[][] = []
  // The function is sent to the page as source text, so it may use only its argument and the
  // page's globals.
  for (const offset of Object.values(PLACES)) times.push(await sample(() => page.evaluate(medianFrame, offset), 3))
  return times
}

/** Scrolls down from an offset and up again, and returns the median time between two frames in milliseconds. */
async function medianFrame(offset: number): Promise<number> {
  const list = [...document.querySelectorAll("*")].find(element => element.scrollHeight > element.clientHeight + 4000)
  if (!list) throw new Error("There is no grid to scroll.")
  list.scrollTop = offset
  const times: number[] = []
  for (let frame = 0; frame < 100; frame++) {
    const start = performance.now()
    // Fifty steps of 40 pixels lead 2,000 pixels down and fifty lead back, so each sample covers
    // the same stretch.
    list.scrollTop += frame < 50 ? 40 : -40
    await new Promise(requestAnimationFrame)
    times.push(performance.now() - start)
  }
  return times.sort((a, b) => a - b)[50] ?? 0
}
