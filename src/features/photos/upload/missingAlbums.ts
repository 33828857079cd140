import { mmkvInstance, useStoredRecord } from "@/core/storage/mmkvInstance"
import type { Album } from "@/device/media"
import { type CameraUploadState, getCameraUploadState, useCameraUpload } from "../cameraUploadState"

const STORAGE_KEY = "cameraUploadAlbums"

interface Listing {
  /** The ids of the albums that the device had when it was last asked. */
  listed: string[]
  /** The ids of the chosen albums that are missing. */
  missing: string[]
  /** The size of each chosen album. */
  counts?: Record<string, number>
  /** The ids of the chosen albums that have lost pictures since a new album appeared, and have not grown since. */
  shrunk?: string[]
}

interface Result {
  /** The chosen albums that the device seems to list under another id now. */
  missing: CameraUploadState["albums"]
  /** Pictures have just left a chosen album for a new one, which may go on. */
  areMoving: boolean
}

/**
 * Compares the device's present albums with the chosen ones. Android derives an album's id from its folder's path and does
 * not list empty albums, so an album that vanishes was either emptied or renamed. It counts as renamed if a new album has
 * appeared since the last listing, and then stays missing until it is back or no longer chosen. A listing can also fall
 * into the middle of a renaming, when only some of the pictures are in the new album.
 */
export function findMissingAlbums(albums: Album[]): Result {
  const before = mmkvInstance.getRecord<Listing>(STORAGE_KEY) ?? { listed: [], missing: [] }
  const { listed, missing, counts = {}, shrunk = [] } = before
  const sizes = new Map(albums.map(({ id, assetCount }) => [id, assetCount]))
  const hasNewAlbum = albums.some(({ id }) => !listed.includes(id))
  const chosen = getCameraUploadState().albums
  const found = chosen.filter(
    ({ id }) => !sizes.has(id) && (missing.includes(id) || shrunk.includes(id) || (hasNewAlbum && listed.includes(id)))
  )
  const present = chosen.flatMap(({ id }) => {
    const size = sizes.get(id)
    return size === undefined ? [] : { id, size, growth: size - (counts[id] ?? size) }
  })
  const shrinking = present.filter(({ id, growth }) => growth < 0 && (hasNewAlbum || shrunk.includes(id)))
  const update: Listing = {
    listed: [...sizes.keys()],
    missing: found.map(({ id }) => id),
    counts: Object.fromEntries(present.map(({ id, size }) => [id, size])),
    shrunk: present
      .filter(album => shrinking.includes(album) || (shrunk.includes(album.id) && album.growth <= 0))
      .map(({ id }) => id)
  }
  mmkvInstance.set(STORAGE_KEY, JSON.stringify(update))
  return { missing: found, areMoving: shrinking.length > 0 }
}

/** Returns the chosen albums that were missing when the device was last asked, by a pass or by the list of albums. */
export function useMissingAlbums(): CameraUploadState["albums"] {
  const [{ albums }] = useCameraUpload()
  const [listing] = useStoredRecord<Listing>(STORAGE_KEY)
  return albums.filter(({ id }) => listing?.missing.includes(id))
}
