import * as Library from "expo-media-library/legacy"
import { Platform } from "react-native"
import { files } from "./files"
import { plainPath } from "./plainPath"

export type MediaPermission = "granted" | "denied" | "undetermined"
export type MediaKind = "photo" | "video"

/**
 * Why media access is needed. The two are distinguished because a browser can save a picture without library access.
 */
export type MediaPurpose = "read" | "save"

export interface Album {
  id: string
  title: string
  assetCount: number
}

/** A photo or video of the device. */
export interface Asset {
  id: string
  filename: string
  /** The creation and modification times are in milliseconds. */
  creationTime: number
  modificationTime: number
}

export interface AssetFile {
  path: string
  /** True if the file was made for this call: the caller then moves or removes it. An original must only be read. */
  isCopy: boolean
}

/** The photos and videos of the device. */
export interface MediaLibrary {
  /**
   * Returns the current permission without prompting the user. Access to selected photos only is enough for saving, but
   * counts as denied for reading, since the systems then refuse to list albums.
   */
  permission(kinds: MediaKind[], purpose: MediaPurpose): Promise<MediaPermission>
  /** Prompts for the permission if the system still allows that. */
  requestPermission(kinds: MediaKind[], purpose: MediaPurpose): Promise<MediaPermission>
  /** Returns all albums, including the system's smart albums. */
  albums(): Promise<Album[]>
  /**
   * Returns one page of an album's assets. `next` is absent on the last page. For an unknown album, iOS returns the whole
   * library and Android nothing.
   */
  assets(album: string, kinds: MediaKind[], after?: string): Promise<{ assets: Asset[]; next?: string }>
  /** Returns the asset's original, downloading it first if it is in a network library, or null if there is none. */
  file(asset: string): Promise<AssetFile | null>
  /** Adds a copy of a photo or video. */
  save(path: string): Promise<void>
}

const PAGE = 256

export const media: MediaLibrary = {
  permission: async (kinds, purpose) => permissionFor(purpose, await Library.getPermissionsAsync(false, kinds)),
  requestPermission: async (kinds, purpose) =>
    permissionFor(purpose, await Library.requestPermissionsAsync(false, kinds)),
  albums: () => Library.getAlbumsAsync({ includeSmartAlbums: true }),
  async assets(album, kinds, after) {
    const page = await Library.getAssetsAsync({ album, mediaType: kinds, after, first: PAGE })
    return { assets: page.assets, next: page.hasNextPage ? page.endCursor : undefined }
  },
  async file(asset) {
    const info = await Library.getAssetInfoAsync(asset, { shouldDownloadFromNetwork: true })
    // iOS also writes the video of a Live Photo to a temporary file, which would fill the phone during a long backup.
    if (info.pairedVideoAsset) await files.remove(plainPath(info.pairedVideoAsset.uri)).catch(() => {})
    const path = pathOf(info.localUri ?? info.uri)
    // iOS exports slow-motion videos to the app's cache folder.
    return path === null ? null : { path, isCopy: path.startsWith(`${files.cache}/`) }
  },
  save: path => Library.saveToLibraryAsync(files.url(path, ""))
}

const permissionFor = (purpose: MediaPurpose, { status, accessPrivileges }: Library.PermissionResponse) =>
  purpose === "read" && accessPrivileges === "limited" ? "denied" : status

/** Returns the path of an asset's file, or null if the address leads into the media library. */
function pathOf(address: string): string | null {
  // Android puts the path behind the scheme without encoding it, so names may contain "%" and "#".
  if (Platform.OS === "android") return address.startsWith("file://") ? address.slice("file://".length) : null
  // Exported videos have a plain path. Remove the URL's fragment, in which iOS appends the asset's editing state.
  return /^(file:|\/)/.test(address) ? plainPath(address.replace(/#.*$/, "")) : null
}
