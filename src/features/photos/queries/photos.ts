import { nodeWorker } from "@/core/worker/nodeWorker"
import { refreshDirectorySizes } from "@/features/drive/queries/directorySize"
import {
  driveItemsQueryGet,
  type DriveItemsQueryParams,
  driveItemsQueryPatch,
  driveItemsQueryUpdate,
  setPhotosFolderCheck
} from "@/features/drive/queries/driveItems"
import { without } from "@/features/drive/service/listPatches"
import { setPhotoRemoval } from "@/features/drive/service/removal"
import type { CloudFile } from "@/sdk/cloud/records"
import type { DriveFile } from "@/worker/records"
import { getCameraUploadState } from "../cameraUploadState"
import { takePhotoAway } from "../upload/trashedPhotos"

setPhotosFolderCheck(
  async uuid =>
    getCameraUploadState().remote?.uuid === uuid && (await nodeWorker.proxy("directoryUUIDToPath", { uuid })) !== ""
)

setPhotoRemoval((photo, request) => {
  const { remote } = getCameraUploadState()
  return takePhotoAway(photo, request, (remote && driveItemsQueryGet(photosListing(remote.uuid))) ?? [])
})

/** Returns the query parameters of the listing of all files below the camera upload folder. */
export const photosListing = (folder: string): DriveItemsQueryParams => ({
  parent: folder,
  of: "photos",
  receiverId: 0
})

export function addToPhotos(folder: string, file: DriveFile): void {
  driveItemsQueryPatch({ params: photosListing(folder), updater: items => [...without(items, file), file] })
  refreshDirectorySizes()
}

/**
 * Caches the folder's complete content if nothing is cached yet. Every upload restarts a running fetch of the listing,
 * so a first fetch that takes longer than an upload would not end before the pass does.
 */
export function fillUncachedPhotos(folder: string, files: CloudFile[]): void {
  const params = photosListing(folder)
  if (driveItemsQueryGet(params) !== undefined) return
  driveItemsQueryUpdate({ params, updater: files.map(file => ({ ...file, isShared: false, selected: false })) })
}
