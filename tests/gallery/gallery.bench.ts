import { afterAll, test } from "vitest"
import { openDrive } from "../drive/openDrive"
import { report, reportRatio, sample } from "../measure"
import { filledFolder } from "../sdk/filledFolder"
import { drag } from "../ui/drag"
import { chunkRequests, settledChunkRequests, uploadFile } from "./helpers"
import { MiB, samplePicture, sampleVideoParts } from "./sampleMedia"

// How the gallery's cost depends on the number of pictures and on the length of a video.

const flow = await openDrive()
const { address, page, device } = flow
afterAll(() => flow.close())

const row = (name: string) => page.getByTestId(`drive.list.listItem.${name}`)
const newFolder = (name: string) => device.cloud().createDirectory({ name, parent: device.config.baseFolderUUID })

async function closeGallery(): Promise<void> {
  await page.keyboard.press("Escape")
  await page.getByTestId("gallery").waitFor({ state: "detached" })
}

/** Opens a folder and returns the count of chunk requests once its thumbnails have been made. */
async function showFolder(uuid: string, firstName: string): Promise<number> {
  await page.goto(`${address}/drive/${uuid}`)
  await row(firstName).waitFor()
  return settledChunkRequests(flow)
}

test("starting a video", async () => {
  const short = await chunksUntilPlaying(100)
  // The player requests chunks ahead, so the count varies a little from run to run.
  report("Chunks requested until a video of 250 chunks plays", await chunksUntilPlaying(1000), 2 * short)
})

async function chunksUntilPlaying(seconds: number): Promise<number> {
  const folder = await newFolder(`${seconds} seconds`)
  await uploadFile(device, "film.webm", sampleVideoParts(seconds, MiB / 4), folder)
  await showFolder(folder, "film.webm")
  // A second visit starts a new worker, which has none of the chunks that the thumbnail needed.
  const before = await showFolder(folder, "film.webm")
  await row("film.webm").tap()
  await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 0)
  const requests = (await chunkRequests(flow)) - before
  await closeGallery()
  return requests
}

test("swiping past pictures that are still loading", async () => {
  const folder = await newFolder("large pictures")
  const picture = await samplePicture(400, 300, 7.5 * MiB)
  for (let index = 0; index <= 50; index++) await uploadFile(device, `${index}.png`, picture, folder)
  await showFolder(folder, "0.png")
  // Delay the chunks, so that each picture is still loading when the next one comes into view.
  await flow.control("POST", "faults", { path: "file/download/chunk", times: 0, do: { delay: 1500 } })
  await row("0.png").tap()
  for (let swipe = 0; swipe < 50; swipe++) await drag(page, { from: [340, 400], to: [40, 400] })
  await page.getByTestId("gallery.image").getByAltText("50.png").waitFor({ state: "attached" })
  const before = await chunkRequests(flow)
  const pages = await page.getByTestId("gallery.page").count()
  const previews = await page.getByTestId("gallery.image").count()
  const further = (await settledChunkRequests(flow)) - before
  report("Pages mounted after 50 swipes", pages, 3)
  report("Previews mounted after 50 swipes", previews, 1)
  report("Chunks requested after 50 swipes, where a picture has 8", further, 8)
  await flow.control("DELETE", "faults")
  await closeGallery()
})

test("opening the last picture of a folder", async () =>
  reportRatio(
    "Opening the last of 10,000 pictures, against the last of 100",
    await openings(10_000),
    await openings(100),
    1.5
  ))

async function openings(count: number): Promise<number[]> {
  const nameOf = (index: number) => `Picture ${index}.jpg`
  const folder = await filledFolder(device, count - 1, nameOf)
  const uuid = await uploadFile(device, nameOf(count), await samplePicture(400, 300), folder)
  await page.goto(`${address}/drive/${folder}?scrollToUUID=${uuid}`)
  await row(nameOf(count)).waitFor()
  await page.waitForLoadState("networkidle")
  return sample(
    async () => {
      const time = await row(nameOf(count)).evaluate(timeOpening)
      await closeGallery()
      return time
    },
    15,
    2
  )
}

/** Milliseconds from the press on a row until its picture has loaded in the gallery. */
async function timeOpening(pressed: HTMLElement): Promise<number> {
  const start = performance.now()
  pressed.click()
  const picture = () => document.querySelector<HTMLImageElement>("[data-testid='gallery.image'] img")
  while (!picture()?.naturalWidth) await new Promise(resolve => setTimeout(resolve))
  return performance.now() - start
}
