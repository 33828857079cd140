import type { Page } from "playwright-core"
import { countRequests } from "../control"
import type { Flow } from "../flow"
import type { OrvexSDK } from "@/sdk"

/** Uploads from another device and returns the file's uuid. */
export async function uploadFile(
  device: OrvexSDK,
  name: string,
  content: Uint8Array | Iterable<Uint8Array>,
  parent = device.config.baseFolderUUID
): Promise<string> {
  const parts = (content instanceof Uint8Array ? [content] : content)[Symbol.iterator]()
  const source = new ReadableStream<Uint8Array>({
    pull(stream) {
      const part = parts.next()
      if (part.done) stream.close()
      else stream.enqueue(part.value)
    }
  })
  return (await device.cloud().uploadLocalFileStream({ source, parent, name })).uuid
}

/** How many chunks the platform has been asked for so far. */
export async function chunkRequests({ control }: Flow): Promise<number> {
  return countRequests(control, "file/download/chunk")
}

/** Waits until no chunk has been asked for during two seconds, and returns the count. */
export async function settledChunkRequests(flow: Flow): Promise<number> {
  for (let before = -1; ; await flow.page.waitForTimeout(2000)) {
    const count = await chunkRequests(flow)
    if (count === before) return count
    before = count
  }
}

/** Simulates the user switching to another app (false) or returning (true). */
export const setAppVisible = (page: Page, visible: boolean): Promise<void> =>
  page.evaluate(
    state => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value: state })
      document.dispatchEvent(new Event("visibilitychange"))
    },
    visible ? "visible" : "hidden"
  )

/** Taps a slider at a share of its length. */
export async function tapSlider(page: Page, share: number): Promise<void> {
  const slider = page.getByRole("slider").last()
  const box = (await slider.boundingBox())!
  await slider.click({ position: { x: 8 + (box.width - 16) * share, y: box.height / 2 } })
}

/** Ends the worker as a crash would. The app starts a new one within a few seconds. */
export async function killWorker(page: Page): Promise<void> {
  for (const worker of page.workers()) {
    await worker.evaluate(() => void (self.name.startsWith("orvex-worker") && setTimeout(() => self.close())))
  }
}
