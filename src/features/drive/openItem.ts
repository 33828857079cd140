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
import { currentItemOf } from "./currentVersion"
import type { PreviewItem } from "./previewItem"
import { type DriveItemsQueryParams, driveItemsQueryRead } from "./queries/driveItems"
import { useDriveStore } from "./useDriveStore"
import { type GalleryItem, useGalleryStore } from "./useGalleryStore"

/** Where a folder opens: in the drive tab, or within one of the home tab's lists. */
export type FolderPlace = "drive" | "favorites" | "links" | "sharedIn" | "sharedOut" | "offline"

/** The listing type with which the folders of each place are fetched. */
const LISTINGS: Record<FolderPlace, DriveListing> = {
  drive: "drive",
  favorites: "drive",
  links: "drive",
  sharedIn: "sharedIn",
  sharedOut: "sharedOut",
  offline: "offline"
}

const isOnline = (): boolean => useNetInfoStore.getState().hasInternet

const showOfflineError = (): void => alerts.error(translateMemoized("errors.youAreOffline"))

/** Closes the search if it has text. An empty one closes with its screen, and waiting for it would delay navigation. */
const closeSearch = async (): Promise<void> => {
  if (useDriveStore.getState().searchTerm !== "") await hideSearchBarWithDelay(true)
}

/** Opens a folder. While offline, this only works if its listing is cached. */
export async function openFolder(folder: DriveItem, place: FolderPlace): Promise<void> {
  const { uuid } = folder
  const receiverId = place === "sharedOut" ? (folder.receiverId ?? 0) : 0
  if (!isOnline() && !(await driveItemsQueryRead({ parent: uuid, of: LISTINGS[place], receiverId })))
    return showOfflineError()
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
  /** The path of the offline copy. If there is one, it is opened even while online. */
  copy?: string
  queryParams: DriveItemsQueryParams
  /** Returns the items that the gallery pages through, in order. */
  neighbours: () => readonly DriveItem[]
}

export async function openFile({ item: listed, copy, queryParams, neighbours }: OpenedFile): Promise<void> {
  if (copy !== undefined) return viewer.open(copy, listed.mime, listed.name)
  if (!isOnline()) return showOfflineError()

  const item = await currentItemOf(listed, queryParams)
  if (item.type !== "file") return
  const type = getPreviewType(item.name)
  const editor = EDITORS[type]
  // An empty file has nothing to preview, but an empty text file can still be edited.
  if (item.size === 0 && editor !== "/textEditor") return
  if (MEDIA.includes(type)) {
    const items = neighbours().flatMap(neighbour =>
      toGalleryItem(neighbour.uuid === listed.uuid ? item : neighbour, queryParams)
    )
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

/** Opens a folder, or opens a file's parent folder and scrolls to the file. */
export async function openSearchResult(item: DriveItem): Promise<void> {
  if (item.type === "directory") return openFolder(item, "drive")
  await withLoader(false, async () => {
    const { uuid, metadataDecrypted } = await nodeWorker.proxy("getDirectory", { uuid: item.parent })
    cache.directoryUUIDToName.set(item.parent, metadataDecrypted.name)
    await closeSearch()
    router.push({ pathname: "/drive/[uuid]", params: { uuid, scrollToUUID: item.uuid } })
  }).catch(showError)
}
