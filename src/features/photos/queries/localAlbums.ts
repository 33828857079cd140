/*
 * Queries the device's albums and puts chosen ones that are no longer listed in front of them.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { type Album, media } from "@/device/media"
import { findMissingAlbums } from "../upload/missingAlbums"
import { fetchMediaPermission } from "./mediaPermission"

/** An album of the device, or a chosen one that the device no longer lists. */
export interface LocalAlbum extends Album {
  /**
   * Left unset for albums that the device lists, so readers must treat undefined as false.
   */
  isMissing?: boolean
}

export const { useData: useLocalAlbumsQuery } = createQueryModule({
  name: "useLocalAlbumsQuery",
  fetch: async (): Promise<LocalAlbum[]> => {
    // Without permission the result is empty, and the chosen albums are not reported as missing.
    if ((await fetchMediaPermission()) !== "granted") return []
    const albums = await media.albums()
    const { missing } = findMissingAlbums(albums)
    return [...missing.map(album => ({ ...album, assetCount: 0, isMissing: true })), ...albums]
  },
  staleTime: 5000,
  local: true,
  persist: false
})
