import { alertPrompt } from "@/core/prompts/alertPrompt"
import { alerts } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { usePromptsLocked } from "@/core/prompts/prompt"
import { download } from "@/core/services/download"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { t } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { withTransferIndicator } from "@/core/worker/useTransfersStore"
import { type DownloadPlace, downloads } from "@/device/downloads"
import { files } from "@/device/files"
import { media } from "@/device/media"
import { random } from "@/device/random"
import { share } from "@/device/share"
import { localName } from "@/sdk/utils/localName"
import type { DriveDirectory, DriveFile, DriveItem } from "@/worker/records"
import { offlineCopyPath } from "../offlineCopy"
import type { FileOfflineStatus } from "../queries/fileOfflineStatus"
import { forgetOfflineCopy, patchLists, rootLists, without } from "./listPatches"
import { addOfflineCopy } from "./offlineIndex"
import type { ItemAction } from "./options"
import { unlessAborted } from "./unlessAborted"

type Action = Pick<ItemAction, "item" | "disableLoader">

/** The number of bytes that must stay free on the device. */
const RESERVED_SPACE = 1_048_576
/** The time to let the loader fade out before the share sheet opens. */
const LOADER_FADE_MS = 300
const MAX_NAMES_SHOWN = 20

const hasContent = (item: DriveItem): item is DriveFile => item.type === "file" && item.size > 0

/** Returns whether a file has an offline copy. Unlike the cached status, this also checks that it exists on disk. */
export async function itemExistsOffline(item: DriveItem): Promise<FileOfflineStatus> {
  // The copy is named after the stored record, because another device may have renamed the file since.
  const stored = hasContent(item) ? await sqlite.offlineFiles.get(item.uuid) : null
  const path = stored && offlineCopyPath(stored)
  return path && (await files.exists(path)) ? { exists: true, path } : { exists: false }
}

/** Passes a copy of the file to another app through the share sheet. */
export async function exportItem({ item, disableLoader }: Action): Promise<void> {
  if (!hasContent(item)) return
  if (!(await share.available())) throw new Error(t("errors.sharingNotAvailable"))
  await requireSpace(item.size)

  await unlessAborted(() =>
    // Each export gets its own folder, because the file must keep its name and two files may have the same one.
    withTemporaryPath(paths.exports(), async folder => {
      const path = `${folder}/${sanitizeFileName(item.name)}`
      await withLoader(disableLoader, () => copyTo(item, path, { dontEmitProgress: true }))
      await new Promise(resolve => setTimeout(resolve, LOADER_FADE_MS))
      await share.file(path, item.mime, item.name)
    })
  )
}

/**
 * Downloads a file or folder to a place where other apps find it. Empty files are skipped. If several downloads share one
 * `place`, the user is asked for it only once.
 */
export async function downloadItem({
  item,
  queryParams,
  disableLoader,
  place: given
}: ItemAction & { place?: DownloadPlace }): Promise<void> {
  if (item.type === "file" && !hasContent(item)) return
  const place = given ?? (await downloads.choosePlace())
  if (!place) return
  await unlessAborted(() =>
    withTemporaryPath(paths.temporaryDownloads(), path =>
      item.type === "directory"
        ? downloadFolder(item, queryParams?.of === "sharedIn" ? "shared" : "normal", path, place, disableLoader)
        : withLoader(disableLoader, async () => {
            await requireSpace(item.size)
            await downloadTo(item, path)
            await place.saveFile(path, localName(item.name), item.mime)
          })
    )
  )
}

async function downloadFolder(
  { uuid, name }: DriveDirectory,
  type: "normal" | "shared",
  destination: string,
  place: DownloadPlace,
  disableLoader: boolean | undefined
): Promise<void> {
  const size = await withLoader(disableLoader, async () => {
    const entries = Object.values(await nodeWorker.proxy("getDirectoryTree", { uuid, type }))
    const size = entries.reduce((sum, entry) => sum + entry.size, 0)
    await requireSpace(size)
    return size
  })
  if (size === 0) return alerts.normal(`${name}: ${t("listEmpty.empty")}`)
  let report = () => {}
  const onMissing = (paths: string[], total: number) => (report = () => reportMissing(name, paths, total))
  await download.directory.foreground({ id: random.uuid(), uuid, type, destination, size, name, onMissing })
  // The transfer has ended, but a browser still has to pack a large folder.
  await withTransferIndicator(() => place.saveFolder(destination, localName(name)))
  report()
}

/** Names the files that are missing in a downloaded folder, until the user has read it. */
function reportMissing(title: string, missing: string[], total: number): void {
  const names = missing.slice(0, MAX_NAMES_SHOWN).map(path => path.slice(1))
  if (missing.length > names.length) names.push("…")
  const summary = t("errors.filesNotDownloaded", { missing: missing.length, total })
  const message = `${summary}\n\n${names.join("\n")}`
  // While the app is locked, a dialog would be dropped, but a notice waits.
  if (usePromptsLocked.getState()) alerts.error(`${title}: ${message}`)
  else void alertPrompt({ title, message })
}

/** Creates or removes a file's offline copy. If `offline` is omitted, the current state is toggled. */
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
      await unlessAborted(() => keepOffline(item))
    }
  })
}

/** Returns false if the file is already being downloaded, or was removed during the download. */
export async function keepOffline(item: DriveFile): Promise<boolean> {
  await requireSpace(item.size)
  const kept = await addOfflineCopy(item, path => downloadTo(item, path))
  if (kept) patchLists(rootLists("offline"), items => [...without(items, kept), kept])
  return kept !== null
}

/** Saves a file to the device's photo library. */
export async function saveItemToGallery({ item, disableLoader }: Action): Promise<void> {
  if (!hasContent(item)) return
  await withLoader(disableLoader, async () => {
    if (!(await requestPhotosPermission())) return
    await requireSpace(item.size)
    await unlessAborted(() =>
      withTemporaryPath(paths.temporaryDownloads(), async folder => {
        const path = `${folder}/${sanitizeFileName(item.name)}`
        await copyTo(item, path)
        await media.save(path)
      })
    )
  })
}

/** Requests permission to save photos. Throws if it was denied before, because the system then shows no prompt. */
async function requestPhotosPermission(): Promise<boolean> {
  const known = await media.permission(["photo", "video"], "save")
  if (known === "granted" || (await media.requestPermission(["photo", "video"], "save")) === "granted") return true
  if (known === "denied") throw new Error(t("photos.settings.index.errors.noPermissions"))
  return false
}

/** Writes the file to `path`, copying its offline copy if there is one and downloading it otherwise. */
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

/** Calls `work` with a unique temporary path and deletes that path afterwards. */
async function withTemporaryPath(folder: string, work: (path: string) => Promise<void>): Promise<void> {
  const path = `${folder}/${random.uuid()}`
  try {
    await work(path)
  } finally {
    await files.remove(path)
  }
}
