import { afterAll, bench, describe } from "vitest"
import { openDrive } from "../drive/openDrive"
import { filledFolder } from "../sdk/filledFolder"
import { drag } from "../ui/drag"
import { chunkRequests, settledChunkRequests, uploadFile } from "./helpers"
import { MiB, samplePicture, sampleVideoParts } from "./sampleMedia"

// npx vitest bench --run --config vitest.flows.config.ts tests/gallery
// How the gallery's cost depends on the number of pictures and on the length of a video. The counts are printed.

const flow = await openDrive()
const { address, page, device } = flow
afterAll(() => flow.close())

const report = (line: string) => process.stdout.write(`${line}\n`)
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

for (const seconds of [100, 1000]) {
  const folder = await newFolder(`${seconds} seconds`)
  await uploadFile(device, "film.webm", sampleVideoParts(seconds, MiB / 4), folder)
  await showFolder(folder, "film.webm")
  // A second visit starts a new worker, which has none of the chunks that the thumbnail needed.
  const before = await showFolder(folder, "film.webm")
  await row("film.webm").tap()
  await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 0)
  report(`A video of ${seconds / 4} chunks plays after ${(await chunkRequests(flow)) - before} chunk requests.`)
  await closeGallery()
}

{
  const folder = await newFolder("large pictures")
  const picture = await samplePicture(400, 300, 7.5 * MiB)
  for (let index = 0; index <= 50; index++) await uploadFile(device, `${index}.png`, picture, folder)
  await showFolder(folder, "0.png")
  // Slow enough that each picture is still loading when the next one comes into view.
  await flow.control("POST", "faults", { path: "file/download/chunk", times: 0, do: { delay: 1500 } })
  await row("0.png").tap()
  for (let swipe = 0; swipe < 50; swipe++) await drag(page, { from: [340, 400], to: [40, 400] })
  await page.getByTestId("gallery.image").getByAltText("50.png").waitFor({ state: "attached" })
  const before = await chunkRequests(flow)
  const pages = await page.getByTestId("gallery.page").count()
  const previews = await page.getByTestId("gallery.image").count()
  const further = (await settledChunkRequests(flow)) - before
  report(`After 50 swipes: ${pages} pages, ${previews} preview, ${further} further chunk requests (a picture has 8).`)
  await flow.control("DELETE", "faults")
  await closeGallery()
}

const nameOf = (index: number) => `Picture ${index}.jpg`

describe("opening the last picture of a folder: at most 1.5 times as long", async () => {
  let elapsed = 0
  for (const count of [100, 10_000]) {
    const folder = await filledFolder(device, count - 1, nameOf)
    const uuid = await uploadFile(device, nameOf(count), await samplePicture(400, 300), folder)
    bench(
      `of ${count} pictures`,
      async () => {
        elapsed += await row(nameOf(count)).evaluate(timeOpening)
        await closeGallery()
      },
      {
        time: 0,
        iterations: 15,
        warmupTime: 0,
        warmupIterations: 2,
        now: () => elapsed,
        async setup() {
          await page.goto(`${address}/drive/${folder}?scrollToUUID=${uuid}`)
          await row(nameOf(count)).waitFor()
          await page.waitForLoadState("networkidle")
        }
      }
    )
  }
})

/** Milliseconds from the press on a row until its picture has loaded in the gallery. */
async function timeOpening(pressed: HTMLElement): Promise<number> {
  const start = performance.now()
  pressed.click()
  const picture = () => document.querySelector<HTMLImageElement>("[data-testid='gallery.image'] img")
  while (!picture()?.naturalWidth) await new Promise(resolve => setTimeout(resolve))
  return performance.now() - start
}
