import { files } from "@/device/files"
import { image } from "@/device/image"
import { random } from "@/device/random"
import { videoFrame } from "@/device/videoFrame"
import { Semaphore } from "@/sdk/semaphore"
import type { DriveFile, DriveItem } from "@/worker/records"
import { IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS, VIDEO_THUMBNAILS_SUPPORTED_EXTENSIONS } from "../constants"
import { useNetInfoStore } from "../query/netInfo"
import { clearOnSignOut } from "../storage/accountData"
import { cache } from "../storage/cache"
import { paths, uuidPath } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { extensionOf } from "../utils/fileNames"
import { isConnectionError } from "../worker/connectionError"
import { nodeWorker } from "../worker/nodeWorker"
import { download } from "./download"

/** The width of a thumbnail in pixels. */
export const THUMBNAILS_SIZE = 128
const QUALITY = 0.8
/** The position of a video's thumbnail in milliseconds. Many videos start with a black frame. */
const FRAME_TIME = 500
/** A file that fails more often than this is not retried until the next start. */
const MAX_ERRORS = 3
/** The number of thumbnails generated from remote files in parallel. Local files are not limited. */
const MAX_REMOTE = 3

const IMAGES: readonly string[] = IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS
export const THUMBNAILS_SUPPORTED_FORMATS: readonly string[] = [...VIDEO_THUMBNAILS_SUPPORTED_EXTENSIONS, ...IMAGES]

interface Request {
  item: DriveItem
  /** A local copy of the file's content, right after its upload. */
  originalFilePath?: string
  abortSignal?: AbortSignal
}

/** Generates thumbnails for images and videos and caches them on disk. */
export class Thumbnails {
  private readonly remote = new Semaphore(MAX_REMOTE)
  private readonly generationLocks = new Map<string, Semaphore>()
  /** The number of failed attempts by UUID. A success resets it. */
  private readonly errors = new Map<string, number>()
  /** How often a generated thumbnail could not be displayed, by UUID. */
  private readonly broken = new Map<string, number>()

  constructor() {
    clearOnSignOut(() => {
      this.errors.clear()
      this.broken.clear()
    })
  }

  canGenerate(name: string): boolean {
    return THUMBNAILS_SUPPORTED_FORMATS.includes(formatOf(name))
  }

  /** Loads the list of stored thumbnails into memory, where listings look them up. */
  async warmupCache(): Promise<void> {
    const rows = await sqlite.db.all<{ uuid: string }>("SELECT uuid FROM thumbnails")
    // Ignore the stored paths, because some systems move the app's folder during an update.
    for (const { uuid } of rows) cache.availableThumbnails.set(uuid, pathOf(uuid))
  }

  /** Returns the path of the item's thumbnail, generating it if needed. */
  async generate({ item, originalFilePath, abortSignal }: Request): Promise<string> {
    if (item.type !== "file") throw new Error("Item is not of type file.")
    if (!this.canGenerate(item.name)) {
      throw new Error(`Cannot generate a thumbnail for item format ${formatOf(item.name)}.`)
    }
    if (this.errorsOf(item) > MAX_ERRORS) throw new Error(`Max error count for ${item.name} reached.`)

    // Calls for the same file are serialized, so later ones reuse the result and hold no download slot while waiting.
    const mutex = this.generationLocks.get(item.uuid) ?? new Semaphore(1)
    this.generationLocks.set(item.uuid, mutex)
    return mutex.hold(async () => {
      const path = pathOf(item.uuid)
      if (!(await files.exists(path))) {
        const make = async () => {
          if (abortSignal?.aborted) throw new Error("Aborted")
          await this.make(item, path, originalFilePath)
        }
        await (originalFilePath === undefined ? this.remote.hold(make) : make())
      }
      const size = (await files.size(path)) ?? 0
      await sqlite.db.run(
        "INSERT OR REPLACE INTO thumbnails (uuid, path, size) VALUES (?, ?, ?)",
        item.uuid,
        path,
        size
      )
      cache.availableThumbnails.set(item.uuid, path)
      this.errors.delete(item.uuid)
      return path
    })
  }

  async delete(item: Pick<DriveItem, "uuid">): Promise<void> {
    if (!(await this.forget(item))) return
    this.errors.delete(item.uuid)
    this.broken.delete(item.uuid)
  }

  /** Deletes a thumbnail that could not be displayed, so that it is regenerated a limited number of times. */
  async discardBroken(item: Pick<DriveItem, "uuid">): Promise<void> {
    if (await this.forget(item)) increment(this.broken, item.uuid)
  }

  private async make(item: DriveFile, path: string, original: string | undefined): Promise<void> {
    try {
      const work = IMAGES.includes(formatOf(item.name)) ? fromImage(item, original) : fromVideo(item, original)
      await files.move(await work, path)
    } catch (error) {
      // A lost connection does not count towards the file's limit of failed attempts. Videos then fail with other errors.
      if (!isConnectionError(error) && useNetInfoStore.getState().hasInternet) increment(this.errors, item.uuid)
      throw error
    }
  }

  /** Deletes the thumbnail's file, row and cache entry. Returns whether the file existed. */
  private async forget({ uuid }: Pick<DriveItem, "uuid">): Promise<boolean> {
    const path = pathOf(uuid)
    cache.availableThumbnails.delete(uuid)
    const existed = await files.exists(path)
    await files.remove(path)
    await sqlite.db.run("DELETE FROM thumbnails WHERE uuid = ?", uuid)
    return existed
  }

  private errorsOf = ({ uuid }: DriveItem): number => (this.errors.get(uuid) ?? 0) + (this.broken.get(uuid) ?? 0)
}

export const thumbnails = new Thumbnails()
export default thumbnails

const increment = (counts: Map<string, number>, uuid: string): void =>
  void counts.set(uuid, (counts.get(uuid) ?? 0) + 1)

const pathOf = (uuid: string): string => uuidPath(paths.thumbnails(), uuid, ".png")

const formatOf = (name: string): string => extensionOf(name.trim().toLowerCase())

async function fromImage(item: DriveFile, original: string | undefined): Promise<string> {
  if (original !== undefined) {
    if (!(await files.size(original))) throw new Error(`Original file at ${original} does not exist.`)
    return scale(original)
  }
  const copy = `${paths.temporaryDownloads()}/${random.uuid()}${formatOf(item.name)}`
  try {
    await download.file.foreground({ ...item, id: random.uuid(), destination: copy, dontEmitProgress: true })
    return await scale(copy)
  } finally {
    await files.remove(copy)
  }
}

async function fromVideo(item: DriveFile, original: string | undefined): Promise<string> {
  const options = { time: FRAME_TIME, quality: QUALITY }
  const frame =
    original === undefined
      ? await remoteFrame(item, options)
      : await videoFrame.take(files.url(original, item.mime), options)
  try {
    return await scale(frame)
  } finally {
    await files.remove(frame)
  }
}

/** Extracts a frame through the stream server, without downloading the whole video. */
async function remoteFrame(item: DriveFile, options: { time: number; quality: number }): Promise<string> {
  const [answer, alive] = await Promise.all([nodeWorker.proxy("ping"), nodeWorker.httpServerAlive()])
  if (answer !== "pong") throw new Error("Node worker is not responding.")
  const source = nodeWorker.buildStreamSource(item)
  if (!alive || !source) throw new Error("HTTP server is not alive.")
  return videoFrame.take(source.address, { ...options, token: source.token })
}

const scale = (path: string): Promise<string> =>
  image.resize(path, { width: THUMBNAILS_SIZE, format: "png", quality: QUALITY })
