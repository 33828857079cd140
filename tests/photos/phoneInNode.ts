import { randomUUID } from "node:crypto"
import { vi } from "vitest"
import { readStream, signedIn } from "../sdk/accounts"
import { control, platform } from "../sdk/platform"
import { connectApp, signInApp } from "../services/connectApp"
import { queryClient } from "@/core/query/queryClient"
import { clearAccountData } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { files } from "@/device/files"
import { type Album, type Asset, media } from "@/device/media"
import { type CameraUploadState, EMPTY_STATE, setCameraUploadState } from "@/features/photos/cameraUploadState"

connectApp(platform.address)

export interface TestPhoto extends Partial<Asset> {
  filename: string
  album?: string
  /** The asset's content. It defaults to a text that is unique to the asset. */
  content?: string | Uint8Array
}

export const FIRST_SHOT = Date.UTC(2020, 0, 1)

export interface TestLibrary {
  /** The albums that the device lists. */
  albums: Album[]
  assets: (Asset & { album: string })[]
  /** What the system returns for an album that it does not know. iOS returns the whole library. */
  unknownAlbum: "everything" | "nothing"
  /** With access to selected photos only, the systems refuse to list albums. */
  isLimited: boolean
}

/** Makes the media library answer as phones do. Tests can change the returned object later. */
function fillLibrary(library: TestLibrary): TestLibrary {
  const refuseIfLimited = () => {
    if (library.isLimited) throw new Error("MEDIA_LIBRARY permission is required to do this operation.")
  }
  vi.spyOn(media, "permission").mockImplementation(async () => (library.isLimited ? "denied" : "granted"))
  vi.spyOn(media, "albums").mockImplementation(async () => {
    refuseIfLimited()
    return [...library.albums]
  })
  vi.spyOn(media, "assets").mockImplementation(async (id, kinds) => {
    refuseIfLimited()
    const assets = library.assets.filter(({ filename }) =>
      kinds.includes(filename.endsWith(".mp4") ? "video" : "photo")
    )
    const isKnown = library.albums.some(album => album.id === id)
    if (!isKnown) return { assets: library.unknownAlbum === "everything" ? assets : [] }
    return { assets: assets.filter(({ album }) => album === id) }
  })
  return library
}

/**
 * Sets up the app's services with the real worker and platform, a new account, and camera upload enabled for all given
 * albums.
 */
export async function phoneWith(photos: TestPhoto[], settings: Partial<CameraUploadState> = {}) {
  vi.restoreAllMocks()
  clearAccountData()
  queryClient.clear()
  mmkvInstance.clearAll()
  await control("DELETE", "faults")
  const sdk = await signedIn()
  await signInApp(sdk.config)
  const folder = await sdk.cloud().createDirectory({ name: "Backup", parent: sdk.config.baseFolderUUID })

  const folderOfAssets = `${files.documents}/${randomUUID()}`
  const assets = photos.map((photo, index) => {
    const time = FIRST_SHOT + index * 60_000
    const defaults = { id: `asset ${index}`, album: "Camera", content: `picture ${index}` }
    return { ...defaults, creationTime: time, modificationTime: time + 5000, ...photo }
  })
  for (const { id, content } of assets) await files.write(`${folderOfAssets}/${id}`, content)
  const albums = [...new Set(assets.map(({ album }) => album))].map(title => ({ id: title, title, assetCount: 0 }))
  setCameraUploadState({
    ...EMPTY_STATE,
    enabled: true,
    remote: { uuid: folder, path: "/Backup" },
    albums,
    ...settings
  })

  const fileOf = async (id: string) => ({ path: `${folderOfAssets}/${id}`, isCopy: false })

  const driveFiles = async () =>
    Object.entries(await sdk.cloud().getDirectoryTree({ uuid: folder })).flatMap(([path, item]) =>
      item.type === "file" ? { ...item, path } : []
    )
  return {
    /** The same account on another device. */
    sdk,
    folder,
    assets,
    library: fillLibrary({ albums: [...albums], assets, unknownAlbum: "everything", isLimited: false }),
    fileOf,
    open: vi.spyOn(media, "file").mockImplementation(fileOf),
    driveFiles,
    drivePaths: async () => (await driveFiles()).map(({ path }) => path).sort(),
    /** The text of each file on the drive, by path. */
    async driveContents() {
      const entries = (await driveFiles()).map(async file => {
        const bytes = await readStream(sdk.cloud().downloadFileToReadableStream(file))
        return [file.path, bytes.toString()] as const
      })
      return Object.fromEntries(await Promise.all(entries))
    }
  }
}
