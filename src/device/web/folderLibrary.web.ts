import { files } from "../files"
import { writeBlob } from "../files.web"
import type { Album, Asset, MediaKind } from "../media"
import type { ReadableLibrary } from "../media.web"
import { grantedFolder } from "./grantedFolder.web"

const EXTENSIONS: Record<MediaKind, RegExp> = {
  photo: /\.(jpe?g|png|gif|bmp|webp|hei[cf]|avif|tiff?|dng)$/i,
  video: /\.(mp4|m4v|mov|webm|3gp|mkv|avi)$/i
}

/**
 * A media library made of a folder of the computer, which is only ever read. The folder and each folder below it is an
 * album. Ids are paths that begin with the name of the granted folder.
 */
export const folderLibrary: ReadableLibrary = {
  // Saving needs no permission, because it is an ordinary download. Nor do browsers that cannot grant a folder, whose
  // library is always empty.
  async permission(_kinds, purpose) {
    if (purpose === "save" || !grantedFolder.isSupported()) return "granted"
    return (await grantedFolder.get()) ? "granted" : "undetermined"
  },

  async requestPermission(_kinds, purpose) {
    if (purpose === "save" || !grantedFolder.isSupported()) return "granted"
    return (await grantedFolder.request()) ? "granted" : "undetermined"
  },

  async albums() {
    const root = await grantedFolder.get()
    return root ? albumsIn(root, [root.name]) : []
  },

  async assets(album, kinds) {
    const folder = await folderAt(album.split("/"))
    const assets: Asset[] = []
    for (const entry of folder ? await visibleEntries(folder) : []) {
      if (entry.kind !== "file" || !isOfKind(entry.name, kinds)) continue
      // A file that cannot be opened is listed all the same, so that it counts as not saved.
      const time = await entry.getFile().then(
        file => file.lastModified,
        () => 0
      )
      assets.push({ id: `${album}/${entry.name}`, filename: entry.name, creationTime: time, modificationTime: time })
    }
    return { assets }
  },

  async file(asset) {
    const names = asset.split("/")
    const folder = await folderAt(names.slice(0, -1))
    if (!folder) return null
    const original = await folder.getFileHandle(names.at(-1) ?? "")
    const path = `${files.cache}/${crypto.randomUUID()}`
    await writeBlob(path, await original.getFile())
    return { path, isCopy: true }
  }
}

async function albumsIn(folder: FileSystemDirectoryHandle, names: string[]): Promise<Album[]> {
  // One folder that cannot be read must not hide the others.
  const entries = await visibleEntries(folder).catch(() => [])
  const albums: Album[] = [
    {
      id: names.join("/"),
      title: names.slice(1).join("/") || folder.name,
      assetCount: entries.filter(({ kind, name }) => kind === "file" && isOfKind(name, ["photo", "video"])).length
    }
  ]
  for (const entry of entries) {
    if (entry.kind === "directory") albums.push(...(await albumsIn(entry, [...names, entry.name])))
  }
  return albums
}

/** Returns null if the folder no longer exists. */
async function folderAt([rootName, ...names]: string[]): Promise<FileSystemDirectoryHandle | null> {
  let folder = await grantedFolder.get()
  if (!folder) throw new Error("The browser has not granted access to a folder.")
  if (folder.name !== rootName) return null
  try {
    for (const name of names) folder = await folder.getDirectoryHandle(name)
    return folder
  } catch (error) {
    if (error instanceof DOMException && error.name === "NotFoundError") return null
    throw error
  }
}

async function visibleEntries(folder: FileSystemDirectoryHandle) {
  const entries: (FileSystemFileHandle | FileSystemDirectoryHandle)[] = []
  for await (const entry of folder.values()) if (!entry.name.startsWith(".")) entries.push(entry)
  return entries
}

const isOfKind = (name: string, kinds: MediaKind[]): boolean => kinds.some(kind => EXTENSIONS[kind].test(name))
