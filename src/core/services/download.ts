import { files } from "@/device/files"
import { random } from "@/device/random"
import type { DriveFile } from "@/worker/records"
import { getSDK, isAuthed } from "../sdk/sdk"
import { paths } from "../storage/paths"
import { extensionOf } from "../utils/fileNames"
import { nodeWorker } from "../worker/nodeWorker"
import { hideTransfer } from "../worker/useTransfersStore"

type Content = Pick<DriveFile, "uuid" | "bucket" | "region" | "chunks" | "version" | "key" | "size">

interface Target {
  /** Defaults to a temporary file or folder, which the caller must delete. */
  destination?: string
  /** Keeps the transfer out of the user's list. */
  dontEmitProgress?: boolean
}

export interface DownloadFileParams extends Content, Target {
  /** The id of the transfer in the transfer list. */
  id: string
  name: string
}

interface BackgroundOptions {
  /** Aborting rejects the download and leaves no file. */
  abortSignal?: AbortSignal
  /** How often a chunk request is repeated without a connection, one second apart. */
  maxRetries?: number
}

export interface DownloadDirectoryParams extends Target {
  id?: string
  uuid: string
  /** "shared" if another user has shared the folder. */
  type?: "normal" | "shared"
  size: number
  name: string
  /**
   * Called with the paths of the files that could not be downloaded, if there are any, and the number of files in the
   * folder. Ignored in the background.
   */
  onMissing?: (paths: string[], total: number) => void
}

/** The number of files that a background folder download fetches in parallel. */
const PARALLEL_FILES = 8

/**
 * Downloads files and folders and returns their local paths. The foreground functions use the worker and appear in the
 * transfer list; the background functions do neither. The destination is replaced only once the download is complete,
 * and a failed download leaves no partial files.
 */
export const download = {
  isAuthed,

  file: {
    async foreground(params: DownloadFileParams): Promise<string> {
      requireAccount()
      const { id, uuid, bucket, region, chunks, version, key, size, name, dontEmitProgress } = params
      const destination = fileTarget(params)
      if (dontEmitProgress) hideTransfer(id)
      const content = { uuid, bucket, region, chunks, version, key, size }
      await nodeWorker.proxy("downloadFile", { id, ...content, name, destination, dontEmitProgress })
      const written = await files.size(destination)
      if (written === null) throw new Error("File download failed, file does not exist after download.")
      if (written !== size) throw wrongSize()
      return destination
    },

    async background(params: DownloadFileParams & BackgroundOptions): Promise<string> {
      requireAccount()
      const destination = fileTarget(params)
      await save(params, destination)
      return destination
    },

    /** Returns the decrypted content as a stream. */
    async stream(params: Content): Promise<ReadableStream<Uint8Array>> {
      requireAccount()
      return (await getSDK()).cloud().downloadFileToReadableStream(params)
    }
  },

  directory: {
    async foreground(params: DownloadDirectoryParams): Promise<string> {
      requireAccount()
      const { id = random.uuid(), uuid, type, size, name, dontEmitProgress, onMissing } = params
      const destination = folderTarget(params)
      if (dontEmitProgress) hideTransfer(id)
      const folder = { id, uuid, type, destination, size, name }
      const { missing, total } = await nodeWorker.proxy("downloadDirectory", folder)
      if (missing.length > 0) onMissing?.(missing, total)
      return destination
    },

    async background(params: DownloadDirectoryParams): Promise<string> {
      requireAccount()
      const destination = folderTarget(params)
      const tree = await (await getSDK()).cloud().getDirectoryTree({ uuid: params.uuid, type: "normal" })
      const left = Object.entries(tree)
        .flatMap(([path, item]) => (item.type === "file" ? { path, item, depth: path.split("/").length } : []))
        .sort((a, b) => a.depth - b.depth)
      // A folder that contains no files is not created.
      if (left.length === 0) {
        await files.remove(destination)
        return destination
      }
      const unfinished = `${paths.temporaryDownloads()}/${random.uuid()}`
      const saves = Array.from({ length: PARALLEL_FILES }, async () => {
        for (let next = left.shift(); next; next = left.shift()) await save(next.item, unfinished + next.path)
      })
      try {
        await Promise.all(saves)
        await files.move(unfinished, destination)
      } finally {
        // Wait for the running downloads first, or they would recreate the folder.
        left.length = 0
        await Promise.allSettled(saves)
        await files.remove(unfinished)
      }
      return destination
    }
  }
}
export default download

function requireAccount(): void {
  if (!isAuthed()) throw new Error("You must be authenticated to download files.")
}

const fileTarget = ({ destination, name }: DownloadFileParams): string =>
  destination ?? `${paths.temporaryDownloads()}/${random.uuid()}${extensionOf(name)}`

const folderTarget = ({ destination }: DownloadDirectoryParams): string =>
  destination ?? `${paths.temporaryDownloads()}/${random.uuid()}`

const save = async (content: Content & BackgroundOptions, path: string): Promise<void> =>
  files.write(path, wholeContent((await getSDK()).cloud().downloadFileToReadableStream(content), content))

/**
 * Yields the stream's content and throws if it is incomplete. An aborted stream ends without an error, so a partial
 * file would otherwise be moved into place.
 */
async function* wholeContent(
  stream: ReadableStream<Uint8Array>,
  { size, abortSignal }: Content & BackgroundOptions
): AsyncGenerator<Uint8Array> {
  const reader = stream.getReader()
  let length = 0
  try {
    for (;;) {
      const { done, value } = await reader.read()
      if (done) break
      length += value.length
      yield value
    }
  } finally {
    await reader.cancel().catch(() => {})
  }
  if (abortSignal?.aborted) throw new Error("Aborted")
  if (length !== size) throw wrongSize()
}

const wrongSize = (): Error => new Error("File download failed, file size does not match expected size.")
