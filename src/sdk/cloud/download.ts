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

export type DownloadOptions = Content & Range & Retries & TransferOptions

/** Chunks that are fetched before the first one is read. */
const HEAD_START = 4

/**
 * The file's content, or a range of it, in order. A stop closes the stream where it is, so whoever stops it must not take
 * what came for the whole; every other failure reaches the reader.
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
          // The further somebody reads, the more is fetched ahead: many look only at a file's beginning.
          await task.wait(read.reached(Math.ceil((index - HEAD_START) / 2)))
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
  // Nothing waits in the stream's own queue: what is not read yet counts as not delivered.
  return new ReadableStream(source, { highWaterMark: 0 })
}

/** Answers the file's path. Until the new file is whole, a former one stays as it was. */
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

/** Where a download goes: without a wish to a new name in the temporary folder. */
export const localTarget = async (sdk: OrvexSDK, to?: string): Promise<string> =>
  normalizePath(to || `${sdk.config.tmpPath || host().tmpPath}/orvex-sdk/${await uuidv4()}`)

function requireKey({ key }: { key: string }): void {
  if (key === "") throw new Error("Invalid key.")
}
