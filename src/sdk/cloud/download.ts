import { MAX_DOWNLOAD_THREADS, MAX_DOWNLOAD_WRITERS } from "../constants"
import type { Bytes } from "../crypto/primitives"
import { host } from "../host"
import type { OrvexSDK } from "../orvexSDK"
import { Semaphore } from "../semaphore"
import { filesOfHost, removePath } from "../utils/files"
import { normalizePath } from "../utils/paths"
import { uuidv4 } from "../utils/uuid"
import type { Cloud } from "./cloud"
import { type Content, fetchPiece, type Range, type Retries, sectionOf } from "./content"
import { Counter } from "./counter"
import { requireEnvironment } from "./environment"
import { Task } from "./task"
import { runTransfer, type TransferOptions } from "./transfer"

type DownloadOptions = Content & Range & Retries & TransferOptions

/** How many chunks are prefetched beyond the first one before anything is read. */
const INITIAL_READ_AHEAD = 4

/**
 * Streams a file's content, or a range of it. Aborting closes the stream without an error, so the caller must not treat
 * the data as complete. Any other failure errors the stream.
 */
export function downloadFileToReadableStream(
  { sdk, _semaphores }: Cloud,
  options: DownloadOptions
): ReadableStream<Bytes> {
  requireKey(options)
  const section = sectionOf(options)
  if (!section) return new ReadableStream({ start: controller => controller.close() })

  const task = new Task(options)
  const fetches = new Semaphore(MAX_DOWNLOAD_THREADS)
  const asked = new Counter()
  const read = new Counter()
  let cancelled = false

  const source: UnderlyingDefaultSource<Bytes> = {
    start(controller) {
      const deliver = () =>
        task.inParallel(Array(section.count).keys(), MAX_DOWNLOAD_WRITERS, async index => {
          // The read-ahead grows as more is read, because many readers only need the start of a file.
          await task.wait(read.reached(Math.ceil((index - INITIAL_READ_AHEAD) / 2)))
          const { bytes } = await task.hold(fetches, () => fetchPiece(sdk, task, options, section, index))
          await task.wait(read.reached(index))
          await task.wait(asked.reached(index + 1))
          await task.checkpoint()
          controller.enqueue(bytes)
          options.onProgress?.(bytes.length, options.onProgressId)
          read.advance()
        })
      const close = () => {
        if (!cancelled) controller.close()
      }
      void runTransfer(_semaphores.downloadStream, options, deliver, task).then(close, error => {
        if (!task.stopped) return controller.error(error)
        close()
        options.onFinished?.()
      })
    },
    pull: () => asked.advance(),
    cancel() {
      cancelled = true
      task.stop()
    }
  }
  // With no internal queue, a chunk counts as delivered only when the reader asks for it.
  return new ReadableStream(source, { highWaterMark: 0 })
}

/** Returns the file's path. An existing file is replaced only once the download is complete. */
export async function downloadFileToLocal(
  { sdk, _semaphores }: Cloud,
  { to, ...options }: DownloadOptions & { to?: string }
): Promise<string> {
  requireKey(options)
  requireEnvironment("node", "downloadFileToLocal")
  const section = sectionOf(options)
  const path = await localTarget(sdk, to)
  await runTransfer(_semaphores.downloadToLocal, options, async task => {
    const file = await filesOfHost().create(path)
    try {
      if (section) {
        await task.inParallel(Array(section.count).keys(), MAX_DOWNLOAD_THREADS, async index => {
          const { bytes, offset } = await fetchPiece(sdk, task, options, section, index)
          await task.checkpoint()
          await file.write(bytes, offset)
          options.onProgress?.(bytes.length, options.onProgressId)
        })
      }
      task.commit()
      if ((await filesOfHost().stat(path))?.kind === "folder") await removePath(path)
      await file.finish()
    } catch (error) {
      await file.discard()
      throw error
    }
  })
  return path
}

/** Returns the normalised download path, which defaults to a random name in the temporary folder. */
export const localTarget = async (sdk: OrvexSDK, to?: string): Promise<string> =>
  normalizePath(to || `${sdk.config.tmpPath || host().tmpPath}/orvex-sdk/${await uuidv4()}`)

function requireKey({ key }: { key: string }): void {
  if (key === "") throw new Error("Invalid key.")
}
