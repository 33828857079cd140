import mime from "mime"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { download } from "@/core/services/download"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { t } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { downloads } from "@/device/downloads"
import { files } from "@/device/files"
import { media } from "@/device/media"
import { random } from "@/device/random"
import { share } from "@/device/share"
import type { DriveDirectory, DriveFile, DriveItem } from "@/worker/records"
import { offlineCopyPath } from "../offlineCopy"
import { type FileOfflineStatus, fileOfflineStatusQueryUpdate } from "../queries/fileOfflineStatus"
import { forgetOfflineCopy, patchLists, rootLists, without } from "./listPatches"
import type { ItemAction } from "./options"
import { unlessStopped } from "./stopped"

type Action = Pick<ItemAction, "item" | "disableLoader">

/** Left free on the device. */
const RESERVED_SPACE = 1_048_576
/** The loader fades before the share sheet comes. */
const LOADER_FADE = 300
const DOWNLOADS = "Orvex"
const UNKNOWN_TYPE = "application/octet-stream"

const hasContent = (item: DriveItem): item is DriveFile => item.type === "file" && item.size > 0

/** Looks at the disk too, which the status of the rows does not. */
export async function itemExistsOffline(item: DriveItem): Promise<FileOfflineStatus> {
  if (!hasContent(item) || !(await sqlite.offlineFiles.contains(item.uuid))) return { exists: false }
  const path = offlineCopyPath(item)
  return (await files.exists(path)) ? { exists: true, path } : { exists: false }
}

/** Hands a copy to another app. */
export async function exportItem({ item, disableLoader }: Action): Promise<void> {
  if (!hasContent(item)) return
  if (!(await share.available())) throw new Error(t("errors.sharingNotAvailable"))
  await requireSpace(item.size)

  await unlessStopped(() =>
    // A folder of its own: other apps see the file's name, and two files may have the same.
    withTemporary(paths.exports(), async folder => {
      const path = `${folder}/${sanitizeFileName(item.name)}`
      await withLoader(disableLoader, () => copyTo(item, path, { dontEmitProgress: true }))
      await new Promise(resolve => setTimeout(resolve, LOADER_FADE))
      await share.file(path, item.mime, item.name)
    })
  )
}

/** Into the device's public downloads. */
export async function downloadItem({ item, disableLoader }: Action): Promise<void> {
  if (item.size <= 0) return
  await unlessStopped(() =>
    withTemporary(paths.temporaryDownloads(), path =>
      item.type === "directory"
        ? downloadFolder(item, path, disableLoader)
        : withLoader(disableLoader, async () => {
            await requireSpace(item.size)
            await downloadTo(item, path)
            await downloads.save(path, { folder: DOWNLOADS, name: sanitizeFileName(item.name), mime: item.mime })
          })
    )
  )
}

async function downloadFolder(
  { uuid, name }: DriveDirectory,
  destination: string,
  disableLoader: boolean | undefined
): Promise<void> {
  const size = await withLoader(disableLoader, async () => {
    const tree = await nodeWorker.proxy("getDirectoryTree", { uuid, type: "normal" })
    const size = Object.values(tree).reduce((sum, entry) => sum + entry.size, 0)
    await requireSpace(size)
    return size
  })
  await download.directory.foreground({ id: random.uuid(), uuid, destination, size, name })
  await saveFolder(destination, `${DOWNLOADS}/${sanitizeFileName(name)}`)
}

async function saveFolder(path: string, folder: string): Promise<void> {
  for (const { name, kind } of await files.list(path)) {
    if (kind === "folder") await saveFolder(`${path}/${name}`, `${folder}/${name}`)
    else await downloads.save(`${path}/${name}`, { folder, name, mime: mime.getType(name) ?? UNKNOWN_TYPE })
  }
}

/** Keeps a copy for times without a connection, or drops it; without `offline` the opposite of what is. */
export async function toggleItemOffline({
  item,
  offline,
  disableLoader
}: Action & { offline?: boolean }): Promise<void> {
  if (!hasContent(item)) return

  await withLoader(disableLoader, async () => {
    const { exists } = await itemExistsOffline(item)
    if (!(offline ?? !exists)) {
      await forgetOfflineCopy(item)
    } else if (!exists) {
      await requireSpace(item.size)
      await unlessStopped(() => keepOffline(item))
    }
  })
}

async function keepOffline(item: DriveFile): Promise<void> {
  const path = offlineCopyPath(item)
  await downloadTo(item, path)
  await sqlite.offlineFiles.add(item)
  fileOfflineStatusQueryUpdate({ params: item, updater: { exists: true, path } })
  patchLists(rootLists("offline"), items => [...without(items, item), item])
}

/** Into the device's photos. */
export async function saveItemToGallery({ item, disableLoader }: Action): Promise<void> {
  if (!hasContent(item)) return
  await withLoader(disableLoader, async () => {
    if (!(await mayUsePhotos())) return
    await requireSpace(item.size)
    await unlessStopped(() =>
      withTemporary(paths.temporaryDownloads(), async folder => {
        const path = `${folder}/${sanitizeFileName(item.name)}`
        await copyTo(item, path)
        await media.save(path)
      })
    )
  })
}

/** Fails where the system no longer asks the user. */
async function mayUsePhotos(): Promise<boolean> {
  const known = await media.permission(["photo", "video"], "save")
  if (known === "granted" || (await media.requestPermission(["photo", "video"], "save")) === "granted") return true
  if (known === "denied") throw new Error(t("photos.settings.index.errors.noPermissions"))
  return false
}

/** From the offline copy, if there is one. */
async function copyTo(item: DriveFile, path: string, options?: { dontEmitProgress: boolean }): Promise<void> {
  const copy = await itemExistsOffline(item)
  if (copy.exists) await files.copy(copy.path, path)
  else await downloadTo(item, path, options)
}

async function downloadTo(item: DriveFile, destination: string, options?: { dontEmitProgress: boolean }) {
  await download.file.foreground({ ...item, id: random.uuid(), destination, ...options })
}

async function requireSpace(bytes: number): Promise<void> {
  if ((await files.freeSpace()) <= bytes + RESERVED_SPACE) throw new Error(t("errors.notEnoughDiskSpace"))
}

/** Lends a path of its own and removes whatever lies there afterwards. */
async function withTemporary(folder: string, work: (path: string) => Promise<void>): Promise<void> {
  const path = `${folder}/${random.uuid()}`
  try {
    await work(path)
  } finally {
    await files.remove(path)
  }
}
