import { getPreviewType } from "@/core/utils/previewType"
import { convertTimestampToMs } from "@/core/utils/times"
import { type Album, type Asset, media, type MediaKind } from "@/device/media"
import type { CameraUploadState } from "../cameraUploadState"
import { assetKey, type Section, sectionId } from "./assetMemory"
import { findMissingAlbums } from "./missingAlbums"

/** A photo or video of a chosen album. */
export interface CameraUploadItem {
  asset: Asset
  albumTitle: string
  /** Identifies the asset in the memory of saved assets. */
  key: string
  /** The id of the section that the asset belongs to. */
  section: string
  /**
   * The creation time in milliseconds, or 0 if it is unknown. Android knows none for downloaded and received pictures,
   * whose modification time is used instead.
   */
  creation: number
  lastModified: number
}

/**
 * Lists each asset of the chosen albums once. The order is the same in every pass, because it decides which asset gets
 * which name and album folder. An album that cannot be read or is missing is left out, and `isComplete` is then false.
 */
export async function fetchLocalItems(
  { albums, onlyDeltasAfterEnabled, enabledTimestamp }: CameraUploadState,
  kinds: MediaKind[],
  folder: string
): Promise<{ items: CameraUploadItem[]; sections: Section[]; isComplete: boolean }> {
  const cutOff = onlyDeltasAfterEnabled && enabledTimestamp > 0 ? enabledTimestamp : -Infinity
  const before = await media.albums()
  const listings = await Promise.all(
    albums.map(async ({ id, title }) => {
      const sections = { photo: sectionId(folder, id, "photo"), video: sectionId(folder, id, "video") }
      const toItem = (asset: Asset): CameraUploadItem => {
        const lastModified = toMilliseconds(asset.modificationTime)
        const creation = toMilliseconds(asset.creationTime) || lastModified
        const section = sections[getPreviewType(asset.filename) === "video" ? "video" : "photo"]
        return { asset, key: assetKey(asset.id, creation), albumTitle: title, section, creation, lastModified }
      }
      return { id, sections, listed: await listAlbum(before, id, kinds, toItem).catch(() => null) }
    })
  )
  // Drop what was listed for an album that has been deleted meanwhile, because iOS then returns the whole library.
  const after = await media.albums()
  const present = listings.filter(({ id }) => hasAlbum(after, id))
  const items = new Map<string, CameraUploadItem>()
  const sections: Section[] = []
  for (const album of present) {
    if (album.listed === null) continue
    sections.push(...kinds.map(kind => ({ id: album.sections[kind], from: cutOff })))
    for (const item of album.listed.sort(byCreationThenId)) {
      if (item.creation >= cutOff && !items.has(item.asset.id)) items.set(item.asset.id, item)
    }
  }
  const { missing, areMoving } = findMissingAlbums(after)
  const isComplete = present.every(({ listed }) => listed !== null) && missing.length === 0 && !areMoving
  return { items: [...items.values()], sections, isComplete }
}

/**
 * Converts an asset's time to milliseconds. Negative times belong to pictures from before 1970 and are not treated as
 * seconds.
 */
export const toMilliseconds = (time: number): number =>
  time > 0 ? convertTimestampToMs(Math.floor(time)) : Math.floor(time) || 0

async function listAlbum(
  albums: Album[],
  id: string,
  kinds: MediaKind[],
  toItem: (asset: Asset) => CameraUploadItem
): Promise<CameraUploadItem[]> {
  const items: CameraUploadItem[] = []
  // Never ask for a deleted album, because iOS would return the whole library.
  if (!hasAlbum(albums, id)) return items
  let after: string | undefined
  do {
    const page = await media.assets(id, kinds, after)
    // Hashing the ids of a whole library at once would block the app's thread, so it is done page by page.
    for (const asset of page.assets) items.push(toItem(asset))
    after = page.next
  } while (after !== undefined)
  return items
}

const hasAlbum = (albums: Album[], id: string): boolean => albums.some(album => album.id === id)

const byCreationThenId = ({ asset: a }: CameraUploadItem, { asset: b }: CameraUploadItem): number =>
  a.creationTime - b.creationTime || Number(a.id > b.id) - Number(a.id < b.id)
