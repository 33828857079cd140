import { Directory, File, FileMode, Paths } from "expo-file-system"
import { Platform } from "react-native"
import BlobUtil from "react-native-blob-util"
import { plainPath } from "./plainPath"
import { random } from "./random"

export interface Entry {
  name: string
  kind: "file" | "folder"
  /** The size in bytes, or 0 for a folder. */
  size: number
}

/**
 * The app's private file system. Paths are absolute and not URL-encoded. A file appears at its path only once it is
 * complete, and an existing file is unchanged until then. Writing, copying and moving create missing parent folders.
 */
export interface Files {
  /** The folder for persistent files. */
  readonly documents: string
  /** The folder for files that the system may delete while the app is closed. */
  readonly cache: string
  /**
   * The folders in which pickers and image tools create temporary copies. Callers delete those, but a killed app leaves
   * them behind.
   */
  readonly copies: readonly string[]
  ensureFolder(path: string): void
  /** Returns the URL that image, video and audio elements use to load a file. */
  url(path: string, mime: string): string
  /** Returns whether a file or folder exists. */
  exists(path: string): Promise<boolean>
  /** Returns the size of a file or the total size of a folder in bytes, or null if the path does not exist. */
  size(path: string): Promise<number | null>
  /** Returns an empty list for a missing folder. */
  list(path: string): Promise<Entry[]>
  /** Reads the bytes from `start` (inclusive) to `end` (exclusive), or the whole file if both are omitted. */
  read(path: string, start?: number, end?: number): Promise<Uint8Array<ArrayBuffer>>
  text(path: string): Promise<string>
  stream(path: string): ReadableStream<Uint8Array<ArrayBuffer>>
  /** Pass large content as an async iterable, so that it is never held in memory as a whole. */
  write(path: string, content: string | Uint8Array | AsyncIterable<Uint8Array>): Promise<void>
  /** Appends to a file, creating it if needed. */
  append(path: string, bytes: Uint8Array): Promise<void>
  copy(from: string, to: string): Promise<void>
  /** Moves a file or folder, replacing the target and everything in it. */
  move(from: string, to: string): Promise<void>
  /** Deletes a file, or a folder recursively. Does nothing if the path is missing. */
  remove(path: string): Promise<void>
  freeSpace(): Promise<number>
  /** Downloads a URL to a file. Rejects unless the response has a success status. */
  download(
    url: string,
    path: string,
    options?: { headers?: Record<string, string>; signal?: AbortSignal }
  ): Promise<void>
}

const COPY_BLOCK_BYTES = 1_048_576
/** Reading a size blocks the JavaScript thread, so a long listing pauses after this many entries. */
const LIST_BATCH_SIZE = 500

const documents = plainPath(Paths.document.uri)
const cache = plainPath(Paths.cache.uri)
const unfinished = new Directory(address(`${documents}/.unfinished`))
// Delete partial files left by a killed app. No write can be running yet.
if (unfinished.exists) unfinished.delete()

export const files: Files = {
  documents,
  cache,
  copies: ["DocumentPicker", "ImagePicker", "ImageManipulator", "MediaLibrary", "VideoThumbnails"].map(
    name => `${cache}/${name}`
  ),
  ensureFolder(path) {
    const folder = folderAt(path)
    if (folder.exists) return
    folder.create({ intermediates: true, idempotent: true })
    excludeFromBackups(path)
  },
  url: path => address(path),
  exists: async path => Paths.info(address(path)).exists,
  async size(path) {
    const { exists, isDirectory } = Paths.info(address(path))
    if (!exists) return null
    return isDirectory ? (folderAt(path).size ?? 0) : fileAt(path).size
  },
  async list(path) {
    const folder = folderAt(path)
    if (!folder.exists) return []
    const entries: Entry[] = []
    for (const entry of folder.list()) {
      const name = nameOf(plainPath(entry.uri))
      entries.push(entry instanceof File ? { name, kind: "file", size: entry.size } : { name, kind: "folder", size: 0 })
      if (entries.length % LIST_BATCH_SIZE === 0) await new Promise(resolve => setTimeout(resolve))
    }
    return entries
  },
  async read(path, start = 0, end) {
    if (start === 0 && end === undefined) return fileAt(path).bytes()
    const handle = fileAt(path).open(FileMode.ReadOnly)
    try {
      handle.offset = start
      return handle.readBytes(Math.max(0, Math.min(end ?? Infinity, handle.size ?? 0) - start))
    } finally {
      handle.close()
    }
  },
  text: path => fileAt(path).text(),
  stream(path) {
    const handle = fileAt(path).open(FileMode.ReadOnly)
    return new ReadableStream(
      {
        pull(reader) {
          const piece = handle.readBytes(COPY_BLOCK_BYTES)
          if (piece.length > 0) return reader.enqueue(piece)
          handle.close()
          reader.close()
        },
        cancel: () => handle.close()
      },
      { highWaterMark: 0 }
    )
  },
  write: (path, content) =>
    writeAtomically(path, async file => {
      file.create()
      if (typeof content === "string" || content instanceof Uint8Array) return file.write(content)
      const handle = file.open(FileMode.WriteOnly)
      try {
        for await (const piece of content) handle.writeBytes(piece)
      } finally {
        handle.close()
      }
    }),
  async append(path, bytes) {
    parentOf(path)
    const file = fileAt(path)
    if (!file.exists) file.create()
    file.write(bytes, { append: true })
  },
  copy: (from, to) => writeAtomically(to, file => fileAt(from).copy(file)),
  async move(from, to) {
    if (from === to) return
    parentOf(to)
    if (!Paths.info(address(from)).isDirectory) return fileAt(from).move(fileAt(to), { overwrite: true })
    await files.remove(to)
    await folderAt(from).move(folderAt(to))
  },
  async remove(path) {
    const { exists, isDirectory } = Paths.info(address(path))
    if (exists) (isDirectory ? folderAt(path) : fileAt(path)).delete()
  },
  freeSpace: async () => Paths.availableDiskSpace,
  download: (url, path, options) =>
    writeAtomically(path, async file => {
      await File.downloadFileAsync(url, file, options)
    })
}

/** Lets `fill` write a temporary file, then moves that file to `path`. */
async function writeAtomically(path: string, fill: (file: File) => Promise<void>): Promise<void> {
  unfinished.create({ intermediates: true, idempotent: true })
  const file = new File(unfinished, random.uuid())
  try {
    await fill(file)
    parentOf(path)
    await file.move(fileAt(path), { overwrite: true })
    // Only top-level files must be excluded from backups individually, because the folders are already excluded.
    if (path === `${documents}/${nameOf(path)}`) excludeFromBackups(path)
  } catch (error) {
    if (file.exists) file.delete()
    throw error
  }
}

/** Keeps decrypted data out of iOS backups. On Android the whole app is excluded. */
function excludeFromBackups(path: string): void {
  if (Platform.OS === "ios") void BlobUtil.ios.excludeFromBackupKey(path).catch(() => {})
}

const parentOf = (path: string): void => files.ensureFolder(path.slice(0, path.lastIndexOf("/")))

const fileAt = (path: string): File => new File(address(path))

const folderAt = (path: string): Directory => new Directory(address(path))

const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1)

function address(path: string): string {
  return `file://${path.split("/").map(encodeURIComponent).join("/")}`
}
