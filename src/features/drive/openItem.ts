import { router } from "expo-router"
import { alerts, showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useNetInfoStore } from "@/core/query/netInfo"
import { cache } from "@/core/storage/cache"
import { translateMemoized } from "@/core/text/i18n"
import { hideSearchBarWithDelay } from "@/core/utils/hideSearchBarWithDelay"
import { getPreviewType, type PreviewType } from "@/core/utils/previewType"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { viewer } from "@/device/viewer"
import { packRecord } from "@/ui/routeRecord"
import type { DriveFile, DriveItem, DriveListing } from "@/worker/records"
import type { PreviewItem } from "./previewItem"
import { driveItemsQueryGet, type DriveItemsQueryParams } from "./queries/driveItems"
import { useDriveStore } from "./useDriveStore"
import { type GalleryItem, useGalleryStore } from "./useGalleryStore"

/** Where folders open: in the drive, or within the list of the home tab that they stand in. */
export type FolderPlace = "drive" | "favorites" | "links" | "sharedIn" | "sharedOut" | "offline"

/** How the folders of a place are asked for. */
const LISTINGS: Record<FolderPlace, DriveListing> = {
  drive: "drive",
  favorites: "drive",
  links: "drive",
  sharedIn: "sharedIn",
  sharedOut: "sharedOut",
  offline: "offline"
}

const isOnline = (): boolean => useNetInfoStore.getState().hasInternet

const sayOffline = (): void => alerts.error(translateMemoized("errors.youAreOffline"))

/** An empty search goes with its screen; to wait for that would hold up every step into a folder. */
const closeSearch = async (): Promise<void> => {
  if (useDriveStore.getState().searchTerm !== "") await hideSearchBarWithDelay(true)
}

/** Offline a folder opens only if it has been seen before. */
export async function openFolder(folder: DriveItem, place: FolderPlace): Promise<void> {
  const { uuid } = folder
  const receiverId = place === "sharedOut" ? (folder.receiverId ?? 0) : 0
  if (!isOnline() && !driveItemsQueryGet({ parent: uuid, of: LISTINGS[place], receiverId })) return sayOffline()
  await closeSearch()
  router.push({
    pathname: place === "drive" ? "/drive/[uuid]" : `/home/${place}/[uuid]`,
    params: place === "sharedOut" ? { uuid, receiverId } : { uuid }
  })
}

const MEDIA: readonly PreviewType[] = ["image", "video", "audio"]

const EDITORS: Partial<Record<PreviewType, "/textEditor" | "/pdfPreview" | "/docxPreview">> = {
  text: "/textEditor",
  code: "/textEditor",
  pdf: "/pdfPreview",
  docx: "/docxPreview"
}

interface OpenedFile {
  item: DriveFile
  /** The copy that is kept offline. It opens online too. */
  copy?: string
  queryParams: DriveItemsQueryParams
  /** What the gallery leafs through, in this order. */
  neighbours: () => readonly DriveItem[]
}

export async function openFile({ item, copy, queryParams, neighbours }: OpenedFile): Promise<void> {
  if (copy !== undefined) return viewer.open(copy, item.mime, item.name)
  if (!isOnline()) return sayOffline()

  const type = getPreviewType(item.name)
  const editor = EDITORS[type]
  // Only texts can be empty and still have something to show: a place to write.
  if (item.size === 0 && editor !== "/textEditor") return
  if (MEDIA.includes(type)) {
    const items = neighbours().flatMap(neighbour => toGalleryItem(neighbour, queryParams))
    useGalleryStore.getState().open({ items, initialUUIDOrURI: item.uuid })
  } else if (editor) {
    const readOnly = queryParams.of === "trash" || queryParams.of === "sharedIn"
    await closeSearch()
    router.push({
      pathname: editor,
      params: { item: packRecord({ type: "cloud", driveItem: item, readOnly } satisfies PreviewItem) }
    })
  }
}

function toGalleryItem(item: DriveItem, queryParams: DriveItemsQueryParams): GalleryItem[] {
  const previewType = getPreviewType(item.name)
  if (item.type !== "file" || !MEDIA.includes(previewType)) return []
  return [{ itemType: "cloudItem", previewType, data: { item, queryParams } }]
}

/** A folder opens, a file is shown in its folder. */
export async function openSearchResult(item: DriveItem): Promise<void> {
  if (item.type === "directory") return openFolder(item, "drive")
  await withLoader(false, async () => {
    const { uuid, metadataDecrypted } = await nodeWorker.proxy("getDirectory", { uuid: item.parent })
    cache.directoryUUIDToName.set(item.parent, metadataDecrypted.name)
    await closeSearch()
    router.push({ pathname: "/drive/[uuid]", params: { uuid, scrollToUUID: item.uuid } })
  }).catch(showError)
}
