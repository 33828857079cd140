import { APIError } from "../api/apiError"
import { MAX_CONCURRENT_DOWNLOADS } from "../constants"
import { CannotOpenError } from "../crypto/cannotOpenError"
import { filesOfHost, removePath } from "../utils/files"
import { freeName } from "../utils/freeName"
import { comparableName, localName } from "../utils/localName"
import type { Cloud } from "./cloud"
import { DamagedContentError } from "./content"
import { downloadFileToLocal, localTarget } from "./download"
import { requireEnvironment } from "./environment"
import { isUnreadable } from "./records"
import { runTransfer, type TransferOptions } from "./transfer"
import { itemsBelow, type TreeParams } from "./tree"

interface DirectoryDownloadOptions extends Omit<TreeParams, "skipCache">, TransferOptions {
  to?: string
  /**
   * Called with the path of each file that is unreadable, damaged or has been deleted meanwhile, and the number of files
   * in the folder. Without this callback, a damaged or deleted file fails the whole download.
   */
  onMissing?: (path: string, total: number) => void
}

/**
 * Returns the local folder's path. An existing folder is replaced only once the download is complete. Empty folders and
 * files with unreadable metadata are skipped. All names are valid on common file systems, and differ in more than case.
 */
export async function downloadDirectoryToLocal(cloud: Cloud, options: DirectoryDownloadOptions): Promise<string> {
  requireEnvironment("node", "downloadDirectoryToLocal")
  const { sdk, _semaphores } = cloud
  const { to, pauseSignal, onProgress, onProgressId, onMissing, ...rest } = options
  const path = await localTarget(sdk, to)
  await runTransfer(_semaphores.directoryDownloads, { ...rest, pauseSignal }, async task => {
    const unfinished = await localTarget(sdk)
    try {
      await filesOfHost().ensureFolder(unfinished)
      const { directories, files } = await task.wait(task.retryWhileOffline(() => itemsBelow(sdk, rest)))
      const localPath = localPaths(directories.map(({ path }) => path))
      const failures: unknown[] = []
      let arrived = 0
      const leaveOut = (path: string, error: unknown) => {
        failures.push(error)
        onMissing?.(path, files.length)
      }
      await task.inParallel(files, MAX_CONCURRENT_DOWNLOADS, async ({ path, item }) => {
        if (isUnreadable(item) || item.key === "") return leaveOut(path, new CannotOpenError())
        const to = unfinished + localPath(path)
        try {
          await task.send(abortSignal =>
            downloadFileToLocal(cloud, { ...item, to, abortSignal, pauseSignal, onProgress, onProgressId })
          )
          arrived++
        } catch (error) {
          if (!onMissing || !isLost(error)) throw error
          leaveOut(path, error)
        }
      })
      if (arrived === 0 && failures.length > 0) throw failures[0]
      task.commit()
      await filesOfHost().move(unfinished, path)
    } catch (error) {
      await removePath(unfinished)
      throw error
    }
  })
  return path
}

/** Returns whether an error concerns one file only, so that the other files of its folder can still be downloaded. */
const isLost = (error: unknown): boolean =>
  error instanceof DamagedContentError ||
  error instanceof CannotOpenError ||
  (error instanceof APIError && !error.rejectsKey)

/**
 * Returns a function that gives each file of the drive a local path of its own. In the drive, a file can have the same name
 * as a folder beside it, and names can differ in case only.
 */
function localPaths(directories: string[]): (drivePath: string) => string {
  const toLocal = (path: string) =>
    path
      .split("/")
      .map(name => name && localName(name))
      .join("/")
  const taken = new Set(directories.map(path => comparableName(toLocal(path))))
  return drivePath => {
    const path = toLocal(drivePath)
    const nameStart = path.lastIndexOf("/") + 1
    const folder = path.slice(0, nameStart)
    const name = freeName(path.slice(nameStart), { has: name => taken.has(comparableName(folder + name)) })
    taken.add(comparableName(folder + name))
    return folder + name
  }
}
