import { MAX_CONCURRENT_DOWNLOADS } from "../constants"
import { filesOfHost, removePath } from "../utils/files"
import type { Cloud } from "./cloud"
import { downloadFileToLocal, localTarget } from "./download"
import { requireEnvironment } from "./environment"
import { isUnreadable } from "./records"
import { runTransfer, type TransferOptions } from "./transfer"
import { itemsBelow, type TreeParams } from "./tree"

export type DirectoryDownloadOptions = Omit<TreeParams, "skipCache"> & TransferOptions & { to?: string }

/**
 * Answers the local folder's path. It appears when all files are there; until then a former one stays as it was. Folders
 * without files are not made, and files that do not open are left out.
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
      const { directories, files } = await task.wait(task.insist(() => itemsBelow(sdk, rest)))
      const taken = new Set(directories.map(({ path }) => path))
      await task.inParallel(files, MAX_CONCURRENT_DOWNLOADS, async ({ path, item }) => {
        if (isUnreadable(item) || item.key === "") return
        // A file may have the name of a folder beside it, which no disk allows.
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
