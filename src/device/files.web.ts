import { fetchableURL } from "./fetchableURL"
import type { Entry, Files } from "./files"
import {
  entryAt,
  fileAt,
  type Handle,
  isMissing,
  listFolder,
  localUrl,
  moveFile,
  moveFolder,
  place,
  remove,
  UNFINISHED
} from "./web/opfs"

/** The number of file sizes that are read in parallel. Requesting thousands at once would freeze the page. */
const LIST_BATCH_SIZE = 100

export const files: Files = {
  documents: "/documents",
  cache: "/cache",
  copies: ["/cache"],
  // Folders need not be created in advance: writing a file creates them, and a missing folder is listed as empty.
  ensureFolder: () => {},
  url: localUrl,
  exists: async path => (await entryAt(path)) !== null,
  async size(path) {
    const entry = await entryAt(path)
    if (!entry) return null
    if (entry.kind === "file") return (await entry.getFile()).size
    const sizes = await Promise.all((await listFolder(path)).map(({ name }) => files.size(`${path}/${name}`)))
    return sizes.reduce<number>((sum, size) => sum + (size ?? 0), 0)
  },
  async list(path) {
    const handles = await listFolder(path)
    const entries: Entry[] = []
    for (let start = 0; start < handles.length; start += LIST_BATCH_SIZE) {
      const batch = await Promise.all(handles.slice(start, start + LIST_BATCH_SIZE).map(toEntry))
      entries.push(...batch.filter(entry => entry !== null))
    }
    return entries
  },
  read: async (path, start = 0, end) => new Uint8Array(await (await fileAt(path)).slice(start, end).arrayBuffer()),
  text: async path => (await fileAt(path)).text(),
  stream: path => {
    const { readable, writable } = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>()
    void fileAt(path)
      .then(file => file.stream().pipeTo(writable))
      .catch((error: unknown) => writable.abort(error))
    return readable
  },
  write: (path, content) =>
    writeAtomically(path, async writer => {
      if (typeof content === "string") await writer.write(content)
      else if (content instanceof Uint8Array) await writer.write(plainBytes(content))
      else for await (const piece of content) await writer.write(plainBytes(piece))
    }),
  async append(path, bytes) {
    const { folder, name } = await place(path, true)
    const file = await folder.getFileHandle(name, { create: true })
    const writer = await file.createWritable({ keepExistingData: true })
    await writer.seek((await file.getFile()).size)
    await writer.write(plainBytes(bytes))
    await writer.close()
  },
  copy: async (from, to) => writeBlob(to, await fileAt(from)),
  async move(from, to) {
    if (from === to) return
    if ((await entryAt(from))?.kind !== "directory") return moveFile(from, to)
    await remove(to)
    await moveFolder(from, to)
  },
  remove,
  async freeSpace() {
    const { quota = 0, usage = 0 } = await navigator.storage.estimate()
    return quota - usage
  },
  download: (url, path, { headers, signal } = {}) =>
    writeAtomically(path, async writer => {
      const { ok, status, body } = await fetch(fetchableURL(url), { headers, signal })
      if (!ok) throw new Error(`The server answered with status ${status}.`)
      await body?.pipeTo(writer, { preventClose: true })
    })
}

/** Deletes partial files left by a closed tab or a killed worker. Call it once, before anything is written. */
export async function openFiles(): Promise<void> {
  // Ask the browser not to evict the app's data when space is low. The app starts whatever it decides.
  void navigator.storage.persist()
  const names = new Set((await listFolder(UNFINISHED)).map(({ name }) => name))
  await removeUnfinished(names)
  // Retry for a while, because after a reload the browser releases the previous worker's open files late.
  void (async () => {
    for (let tries = 0; names.size > 0 && tries < 20; tries++) {
      await new Promise(resolve => setTimeout(resolve, 500))
      await removeUnfinished(names)
    }
  })()
}

/** Tries to delete the given files and removes the deleted ones from `names`. Other files in the folder are in use. */
async function removeUnfinished(names: Set<string>): Promise<void> {
  for (const name of names) await remove(`${UNFINISHED}/${name}`).catch(() => {})
  const left = new Set((await listFolder(UNFINISHED)).map(({ name }) => name))
  for (const name of names) if (!left.has(name)) names.delete(name)
}

export const writeBlob = (path: string, content: Blob): Promise<void> =>
  writeAtomically(path, writer => writer.write(content))

/** Returns null for a file that has been deleted since its folder was listed. */
async function toEntry(handle: Handle): Promise<Entry | null> {
  if (handle.kind !== "file") return { name: handle.name, kind: "folder", size: 0 }
  try {
    return { name: handle.name, kind: "file", size: (await handle.getFile()).size }
  } catch (error) {
    if (isMissing(error)) return null
    throw error
  }
}

/** Lets `fill` write a temporary file, then moves that file to `path`. */
async function writeAtomically(
  path: string,
  fill: (writer: FileSystemWritableFileStream) => Promise<void>
): Promise<void> {
  const unfinished = `${UNFINISHED}/${crypto.randomUUID()}`
  const { folder, name } = await place(unfinished, true)
  const file = await folder.getFileHandle(name, { create: true })
  try {
    const writer = await file.createWritable()
    try {
      await fill(writer)
      await writer.close()
    } catch (error) {
      await writer.abort().catch(() => {})
      throw error
    }
    await moveFile(unfinished, path)
  } catch (error) {
    await remove(unfinished)
    throw error
  }
}

/** Copies bytes that are backed by a SharedArrayBuffer, which file writers do not accept. */
const plainBytes = (bytes: Uint8Array): Uint8Array<ArrayBuffer> =>
  bytes.buffer instanceof ArrayBuffer ? (bytes as Uint8Array<ArrayBuffer>) : new Uint8Array(bytes)
