import { MAX_CONCURRENT_DOWNLOADS } from "../constants"
import { utf8 } from "../crypto/bytes"
import { filesOfHost, removePath } from "../utils/files"
import type { Cloud } from "./cloud"
import { downloadFileToLocal, localTarget } from "./download"
import { requireEnvironment } from "./environment"
import { isUnreadable } from "./records"
import { runTransfer, type TransferOptions } from "./transfer"
import { itemsBelow, type TreeParams } from "./tree"

/** Most file systems allow 255 bytes. The rest is left for the "_" that makes a name unique. */
const MAX_NAME_BYTES = 240
const MAX_EXTENSION_LENGTH = 10

type DirectoryDownloadOptions = Omit<TreeParams, "skipCache"> & TransferOptions & { to?: string }

/**
 * Returns the local folder's path. An existing folder is replaced only once all files are downloaded. Empty folders and
 * files that cannot be decrypted are skipped.
 */
export async function downloadDirectoryToLocal(cloud: Cloud, options: DirectoryDownloadOptions): Promise<string> {
  requireEnvironment("node", "downloadDirectoryToLocal")
  const { sdk, _semaphores } = cloud
  const { to, pauseSignal, onProgress, onProgressId, ...rest } = options
  const path = await localTarget(sdk, to)
  await runTransfer(_semaphores.directoryDownloads, { ...rest, pauseSignal }, async task => {
    const unfinished = await localTarget(sdk)
    try {
      await filesOfHost().ensureFolder(unfinished)
      const { directories, files } = await task.wait(task.retryWhileOffline(() => itemsBelow(sdk, rest)))
      const taken = new Set(directories.map(({ path }) => shortenNames(path)))
      await task.inParallel(files, MAX_CONCURRENT_DOWNLOADS, async ({ path: drivePath, item }) => {
        if (isUnreadable(item) || item.key === "") return
        let path = shortenNames(drivePath)
        // Make the local path unique, because in the drive a file can have the same name as a sibling folder, but on
        // disk it cannot.
        while (taken.has(path)) path += "_"
        taken.add(path)
        const to = unfinished + path
        await task.send(abortSignal =>
          downloadFileToLocal(cloud, { ...item, to, abortSignal, pauseSignal, onProgress, onProgressId })
        )
      })
      task.commit()
      await filesOfHost().move(unfinished, path)
    } catch (error) {
      await removePath(unfinished)
      throw error
    }
  })
  return path
}

/** Shortens names that are too long for a local file system. The drive has no such limit. */
const shortenNames = (path: string): string => path.split("/").map(shortenName).join("/")

function shortenName(name: string): string {
  if (utf8(name).length <= MAX_NAME_BYTES) return name
  const dot = name.lastIndexOf(".")
  const extension = name.length - dot <= MAX_EXTENSION_LENGTH ? name.slice(dot) : ""
  const characters = [...name.slice(0, name.length - extension.length)].slice(0, MAX_NAME_BYTES)
  while (utf8(characters.join("") + extension).length > MAX_NAME_BYTES) characters.pop()
  return characters.join("") + extension
}
