import { MAX_CONCURRENT_DOWNLOADS } from "../constants"
import { filesOfHost, removePath } from "../utils/files"
import type { Cloud } from "./cloud"
import { downloadFileToLocal, localTarget } from "./download"
import { requireEnvironment } from "./environment"
import { isUnreadable } from "./records"
import { runTransfer, type TransferOptions } from "./transfer"
import { itemsBelow, type TreeParams } from "./tree"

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
      const taken = new Set(directories.map(({ path }) => path))
      await task.inParallel(files, MAX_CONCURRENT_DOWNLOADS, async ({ path, item }) => {
        if (isUnreadable(item) || item.key === "") return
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
