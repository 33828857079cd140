import { files } from "./files"
import type { MediaLibrary } from "./media"
import { folderLibrary } from "./web/folderLibrary.web"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report, standInPhone } from "./web/standIn.web"

const PAGE = 256

export type ReadableLibrary = Omit<MediaLibrary, "save">

/** A browser has no photos of its own. Its library is a folder that the user grants, unless a test has filled one. */
export const media: MediaLibrary = {
  permission: (kinds, purpose) => library().permission(kinds, purpose),
  requestPermission: (kinds, purpose) => library().requestPermission(kinds, purpose),
  albums: () => library().albums(),
  assets: (album, kinds, after) => library().assets(album, kinds, after),
  file: asset => library().file(asset),
  async save(path) {
    const name = path.slice(path.lastIndexOf("/") + 1)
    await saveAs(await fileAt(path), name)
    report({ what: "saved", name })
  }
}

/**
 * Chosen anew on each call, so media set after this module has loaded still takes effect.
 */
const library = (): ReadableLibrary => (standInPhone().media ? standInLibrary : folderLibrary)

const permission = () => standInPhone().media?.permission ?? "granted"
const albums = () => standInPhone().media?.albums ?? []

const standInLibrary: ReadableLibrary = {
  permission: async () => permission(),
  async requestPermission() {
    const { media } = standInPhone()
    if (media?.permission === "undetermined") media.permission = "granted"
    return permission()
  },
  albums: async () => albums().map(({ id, title, assets }) => ({ id, title, assetCount: assets.length })),
  async assets(album, kinds, after) {
    const all =
      albums()
        .find(({ id }) => id === album)
        ?.assets.filter(({ kind }) => kinds.includes(kind)) ?? []
    // An absent or unknown `after` gives -1 + 1 = 0, the first page. With 600 assets the pages
    // start at 0, 256 and 512, and the last has no `next` because 768 exceeds 600.
    const start = all.findIndex(({ id }) => id === after) + 1
    const assets = all.slice(start, start + PAGE)
    return { assets, next: start + PAGE < all.length ? assets.at(-1)?.id : undefined }
  },
  async file(asset) {
    const stored = albums()
      .flatMap(({ assets }) => assets)
      .find(({ id }) => id === asset)
    if (!stored) return null
    // A random name keeps repeated requests for one asset from sharing a path.
    const path = `${files.cache}/${crypto.randomUUID()}`
    await files.download(stored.url, path)
    return { path, isCopy: true }
  }
}
