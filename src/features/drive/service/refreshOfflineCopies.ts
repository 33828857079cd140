import { useNetInfoStore } from "@/core/query/netInfo"
import { sqlite } from "@/core/storage/sqlite"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveFile, DriveItem } from "@/worker/records"
import { currentVersionOf } from "../currentVersion"
import { keepOffline } from "./deviceCopies"
import { changeEntry, forgetOfflineCopy, patchLists, rootLists } from "./listPatches"
import { changeOfflineItem } from "./offlineIndex"

/** Replaces outdated offline copies now and whenever the device comes back online. Returns a function that stops this. */
export function keepOfflineCopiesCurrent(): () => void {
  void refreshOfflineCopies()
  return useNetInfoStore.subscribe((now, before) => {
    if (now.hasInternet && !before.hasInternet) void refreshOfflineCopies()
  })
}

/**
 * Downloads the current version of each offline file that was saved again since, by default in all folders. The former
 * copy stays until the new one is complete. Other files get their current name and folder. Never rejects, because a failed
 * file is tried again later.
 */
export async function refreshOfflineCopies(parent?: string): Promise<void> {
  for (const copy of await sqlite.offlineFiles.list().catch(() => [])) {
    if (copy.type !== "file" || (parent !== undefined && copy.parent !== parent)) continue
    try {
      await refresh(copy)
    } catch (error) {
      if (isConnectionError(error)) return
    }
  }
}

async function refresh(copy: DriveFile): Promise<void> {
  const current = await currentVersionOf(copy)
  if (current?.uuid === copy.uuid) return refreshLocation(copy)
  if (!current || current.size === 0) return
  const { contains } = sqlite.offlineFiles
  if (!(await contains(current.uuid))) {
    if (!(await keepOffline(current))) return
    // If the user removed the former copy meanwhile, the new one is not wanted either.
    if (!(await contains(copy.uuid))) return forgetOfflineCopy(current)
  }
  await forgetOfflineCopy(copy)
}

/** Another device may have renamed or moved the file. */
async function refreshLocation(copy: DriveFile): Promise<void> {
  const { name, parent } = await nodeWorker.proxy("fetchFileLocation", { uuid: copy.uuid })
  if ((name === copy.name && parent === copy.parent) || isUndecryptable(name, copy.uuid)) return
  const change = (item: DriveItem): DriveItem => ({ ...item, name, parent })
  await changeOfflineItem(copy, change)
  patchLists(rootLists("offline"), items => changeEntry(items, copy, change))
}
