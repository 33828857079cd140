import { mmkvInstance } from "@/core/storage/mmkvInstance"
import type { Album } from "@/device/media"
import { type CameraUploadState, getCameraUploadState } from "../cameraUploadState"

const STORAGE_KEY = "cameraUploadAlbums"

interface Listing {
  /** The ids of the albums that the device had when it was last asked. */
  listed: string[]
  /** The ids of the chosen albums that are missing. */
  missing: string[]
}

/**
 * Returns the chosen albums that the device seems to list under another id now, given its present albums. Android derives
 * an album's id from its folder's path and does not list empty albums, so an album that vanishes was either emptied or
 * renamed. It counts as renamed if a new album has appeared since the last listing, and then stays missing until it is
 * back or no longer chosen.
 */
export function findMissingAlbums(albums: Album[]): CameraUploadState["albums"] {
  const { listed, missing } = mmkvInstance.getRecord<Listing>(STORAGE_KEY) ?? { listed: [], missing: [] }
  const ids = albums.map(({ id }) => id)
  const hasNewAlbum = ids.some(id => !listed.includes(id))
  const found = getCameraUploadState().albums.filter(
    ({ id }) => !ids.includes(id) && (missing.includes(id) || (hasNewAlbum && listed.includes(id)))
  )
  const update: Listing = { listed: ids, missing: found.map(({ id }) => id) }
  mmkvInstance.set(STORAGE_KEY, JSON.stringify(update))
  return found
}
