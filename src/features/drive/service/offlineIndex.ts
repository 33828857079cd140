import { sqlite } from "@/core/storage/sqlite"
import { files } from "@/device/files"
import type { DriveItem } from "@/worker/records"
import { offlineCopyPath } from "../offlineCopy"
import { fileOfflineStatusQueryUpdate } from "../queries/fileOfflineStatus"

/**
 * The files whose copies are being downloaded, or null for one that the user removed meanwhile. They can be renamed or
 * trashed before they reach the index.
 */
const downloading = new Map<string, DriveItem | null>()

/**
 * Downloads a file's offline copy and adds it to the index. Returns the file as it is now, or null if it was removed or
 * is already being downloaded.
 */
export async function addOfflineCopy(
  item: DriveItem,
  download: (path: string) => Promise<void>
): Promise<DriveItem | null> {
  const { uuid } = item
  const path = offlineCopyPath(item)
  const isDownloading = downloading.has(uuid)
  downloading.set(uuid, item)
  if (isDownloading) return null
  try {
    await download(path)
    const current = downloading.get(uuid)
    if (!current) {
      await files.remove(path)
      return null
    }
    await index(current, path)
    return current
  } finally {
    downloading.delete(uuid)
  }
}

/** Updates a file in the offline index, and renames its copy if the extension has changed. */
export async function changeOfflineItem({ uuid }: DriveItem, change: (item: DriveItem) => DriveItem): Promise<void> {
  const unfinished = downloading.get(uuid)
  if (unfinished) downloading.set(uuid, change(unfinished))
  const stored = await sqlite.offlineFiles.get(uuid)
  if (stored) await index(change(stored), offlineCopyPath(stored))
}

export async function dropOfflineCopy({ uuid }: DriveItem): Promise<void> {
  if (downloading.has(uuid)) downloading.set(uuid, null)
  const stored = await sqlite.offlineFiles.get(uuid)
  if (!stored) return
  await files.remove(offlineCopyPath(stored))
  await sqlite.offlineFiles.remove(stored)
  fileOfflineStatusQueryUpdate({ params: { uuid }, updater: { exists: false } })
}

/** Returns all files that have an offline copy or are about to get one. */
export const offlineItems = async (): Promise<DriveItem[]> => [
  ...(await sqlite.offlineFiles.list()),
  ...[...downloading.values()].filter(item => item !== null)
]

/** Stores the item's record and moves its copy to the path that belongs to its name. */
async function index(item: DriveItem, copy: string): Promise<void> {
  const path = offlineCopyPath(item)
  if (path !== copy) await files.move(copy, path)
  await sqlite.offlineFiles.add(item)
  fileOfflineStatusQueryUpdate({ params: item, updater: { exists: true, path } })
}
