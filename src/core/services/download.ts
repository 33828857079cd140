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
  /** Without it a temporary file or folder, which the caller deletes. */
  destination?: string
  /** Keeps the transfer out of the user's list. */
  dontEmitProgress?: boolean
}

export interface DownloadFileParams extends Content, Target {
  /** The transfer is listed under it. */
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
  size: number
  name: string
}

/** Files of a folder that are loaded at once without the worker. */
const PARALLEL_FILES = 8

/**
 * Brings files and folders of the drive to the device and answers their paths. In the foreground the worker does it, and
 * the user sees the transfer; the background forms do without both. Whatever lay at the destination stays until all of
 * the new content is there, and a failure leaves nothing else.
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

    /** The decrypted bytes themselves. */
    stream(params: Content): ReadableStream<Uint8Array> {
      requireAccount()
      return getSDK().cloud().downloadFileToReadableStream(params)
    }
  },

  directory: {
    async foreground(params: DownloadDirectoryParams): Promise<string> {
      requireAccount()
      const { id = random.uuid(), uuid, size, name, dontEmitProgress } = params
      const destination = folderTarget(params)
      if (dontEmitProgress) hideTransfer(id)
      await nodeWorker.proxy("downloadDirectory", { id, uuid, destination, size, name })
      return destination
    },

    async background(params: DownloadDirectoryParams): Promise<string> {
      requireAccount()
      const destination = folderTarget(params)
      const tree = await getSDK().cloud().getDirectoryTree({ uuid: params.uuid, type: "normal" })
      const left = Object.entries(tree)
        .flatMap(([path, item]) => (item.type === "file" ? { path, item, depth: path.split("/").length } : []))
        .sort((a, b) => a.depth - b.depth)
      // Folders without files are not made.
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
        // What is still coming in would make the folder anew.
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

const save = (content: Content & BackgroundOptions, path: string): Promise<void> =>
  files.write(path, wholeContent(getSDK().cloud().downloadFileToReadableStream(content), content))

/** A stream that is stopped ends like a whole one. Failing here keeps the file from taking its place. */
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
