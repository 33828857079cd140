import { convertTimestampToMs } from "@/core/utils/times"
import { type Asset, media, type MediaKind } from "@/device/media"
import type { CameraUploadState } from "../cameraUploadState"

/** A photo or video of a chosen album. */
export interface CameraUploadItem {
  asset: Asset
  albumTitle: string
  /**
   * The creation time in milliseconds, or 0 if it is unknown. Android knows none for downloaded and received pictures,
   * whose modification time is used instead.
   */
  creation: number
  lastModified: number
}

/**
 * Lists each asset of the chosen albums once. The order is the same in every pass, because it decides which asset gets
 * which name and album folder. An album that cannot be read is left out, and `isComplete` is then false.
 */
export async function fetchLocalItems(
  { albums, onlyDeltasAfterEnabled, enabledTimestamp }: CameraUploadState,
  kinds: MediaKind[]
): Promise<{ items: CameraUploadItem[]; isComplete: boolean }> {
  const cutOff = onlyDeltasAfterEnabled && enabledTimestamp > 0 ? enabledTimestamp : -Infinity
  const listings = await Promise.all(
    albums.map(async ({ id, title }) => ({ title, assets: await listAlbum(id, kinds).catch(() => null) }))
  )
  const items = new Map<string, CameraUploadItem>()
  for (const { title, assets } of listings) {
    for (const asset of assets?.sort(byCreationThenId) ?? []) {
      const lastModified = toMilliseconds(asset.modificationTime)
      const creation = toMilliseconds(asset.creationTime) || lastModified
      if (creation < cutOff || items.has(asset.id)) continue
      items.set(asset.id, { asset, albumTitle: title, creation, lastModified })
    }
  }
  return { items: [...items.values()], isComplete: listings.every(({ assets }) => assets !== null) }
}

/**
 * Converts an asset's time to milliseconds. Negative times belong to pictures from before 1970 and are not treated as
 * seconds.
 */
export const toMilliseconds = (time: number): number =>
  time > 0 ? convertTimestampToMs(Math.floor(time)) : Math.floor(time) || 0

async function listAlbum(album: string, kinds: MediaKind[]): Promise<Asset[]> {
  const pages: Asset[][] = []
  try {
    let after: string | undefined
    do {
      const page = await media.assets(album, kinds, after)
      pages.push(page.assets)
      after = page.next
    } while (after !== undefined)
    return pages.flat()
  } catch (error) {
    // Treat a deleted album as empty, because some systems fail instead of listing it.
    if ((await media.albums()).some(({ id }) => id === album)) throw error
    return []
  }
}

const byCreationThenId = (a: Asset, b: Asset): number =>
  a.creationTime - b.creationTime || Number(a.id > b.id) - Number(a.id < b.id)
