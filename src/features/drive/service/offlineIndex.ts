import { sqlite } from "@/core/storage/sqlite"
import { files } from "@/device/files"
import type { DriveItem } from "@/worker/records"
import { offlineCopyPath } from "../offlineCopy"
import { fileOfflineStatusQueryUpdate } from "../queries/fileOfflineStatus"

/** Updates a file in the offline index, and renames its copy if the extension has changed. */
export async function changeOfflineItem({ uuid }: DriveItem, change: (item: DriveItem) => DriveItem): Promise<void> {
  const stored = await sqlite.offlineFiles.get(uuid)
  if (!stored) return
  const item = change(stored)
  const path = offlineCopyPath(item)
  if (path !== offlineCopyPath(stored)) await files.move(offlineCopyPath(stored), path)
  await sqlite.offlineFiles.add(item)
  fileOfflineStatusQueryUpdate({ params: { uuid }, updater: { exists: true, path } })
}

export async function dropOfflineCopy({ uuid }: DriveItem): Promise<void> {
  const stored = await sqlite.offlineFiles.get(uuid)
  if (!stored) return
  await files.remove(offlineCopyPath(stored))
  await sqlite.offlineFiles.remove(stored)
  fileOfflineStatusQueryUpdate({ params: { uuid }, updater: { exists: false } })
}
