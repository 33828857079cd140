import { Directory, File, FileMode, Paths } from "expo-file-system"
import { Platform } from "react-native"
import BlobUtil from "react-native-blob-util"
import { plainPath } from "./plainPath"
import { random } from "./random"

export interface Entry {
  name: string
  kind: "file" | "folder"
  /** Bytes of a file, 0 for a folder. */
  size: number
}

/**
 * The app's own files. Paths are plain, absolute and unencoded. A file appears at its path only when it is whole: until
 * then a former one stays as it was. Missing parent folders are made by whatever writes, copies or moves.
 */
export interface Files {
  /** Folder of what the app keeps. */
  readonly documents: string
  /** Folder of what the system may delete while the app is closed. */
  readonly cache: string
  /** Folders in which pickers and picture tools make their copies. Whoever asked for one deletes it, unless the app is killed. */
  readonly copies: readonly string[]
  ensureFolder(path: string): void
  /** The address under which image, video and audio elements show a file. */
  url(path: string, mime: string): string
  /** Of a file or a folder. */
  exists(path: string): Promise<boolean>
  /** Bytes of a file, or of all files in a folder; null when there is neither. */
  size(path: string): Promise<number | null>
  /** A missing folder is an empty one. */
  list(path: string): Promise<Entry[]>
  /** The bytes from `start` up to, not including, `end`; without them the whole file. */
  read(path: string, start?: number, end?: number): Promise<Uint8Array<ArrayBuffer>>
  text(path: string): Promise<string>
  stream(path: string): ReadableStream<Uint8Array<ArrayBuffer>>
  /** Large content comes piece by piece and is never held as a whole. */
  write(path: string, content: string | Uint8Array | AsyncIterable<Uint8Array>): Promise<void>
  /** To the end of a file, or a new one. */
  append(path: string, bytes: Uint8Array): Promise<void>
  copy(from: string, to: string): Promise<void>
  /** Replaces the target, a folder with all that is in it. */
  move(from: string, to: string): Promise<void>
  /** A file, or a folder with all that is in it. A missing one is no error. */
  remove(path: string): Promise<void>
  freeSpace(): Promise<number>
  /** Any status but success is a failure. */
  download(
    url: string,
    path: string,
    options?: { headers?: Record<string, string>; signal?: AbortSignal }
  ): Promise<void>
}

const PIECE = 1_048_576
/** Reading a size blocks the JavaScript thread, so a long listing pauses after this many entries. */
const LIST_BATCH_SIZE = 500

const documents = plainPath(Paths.document.uri)
const cache = plainPath(Paths.cache.uri)
const unfinished = new Directory(address(`${documents}/.unfinished`))
// What a killed app left half written. Nothing is being written yet.
if (unfinished.exists) unfinished.delete()

export const files: Files = {
  documents,
  cache,
  copies: ["DocumentPicker", "ImagePicker", "ImageManipulator", "VideoThumbnails"].map(name => `${cache}/${name}`),
  ensureFolder(path) {
    const folder = folderAt(path)
    if (folder.exists) return
    folder.create({ intermediates: true, idempotent: true })
    leaveOutOfBackups(path)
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
          const piece = handle.readBytes(PIECE)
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
    whole(path, async file => {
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
  copy: (from, to) => whole(to, file => fileAt(from).copy(file)),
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
    whole(path, async file => {
      await File.downloadFileAsync(url, file, options)
    })
}

/** Lets `fill` make a file elsewhere and puts it in its place. */
async function whole(path: string, fill: (file: File) => Promise<void>): Promise<void> {
  unfinished.create({ intermediates: true, idempotent: true })
  const file = new File(unfinished, random.uuid())
  try {
    await fill(file)
    parentOf(path)
    await file.move(fileAt(path), { overwrite: true })
    // Other files lie in folders that are left out already.
    if (path === `${documents}/${nameOf(path)}`) leaveOutOfBackups(path)
  } catch (error) {
    if (file.exists) file.delete()
    throw error
  }
}

/** What the app keeps was decrypted for this device alone. Android leaves out the whole app. */
function leaveOutOfBackups(path: string): void {
  if (Platform.OS === "ios") void BlobUtil.ios.excludeFromBackupKey(path).catch(() => {})
}

const parentOf = (path: string): void => files.ensureFolder(path.slice(0, path.lastIndexOf("/")))

const fileAt = (path: string): File => new File(address(path))

const folderAt = (path: string): Directory => new Directory(address(path))

const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1)

function address(path: string): string {
  return `file://${path.split("/").map(encodeURIComponent).join("/")}`
}
