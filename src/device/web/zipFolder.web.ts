import { joinBytes } from "../joinBytes"
import { listFolder, place } from "./opfs"

const UNIX = 3
/** A regular file that its owner may read and write, and everybody else may read. */
const FILE_MODE = 0o100644 * 2 ** 16
/** Small pieces are joined up to this size, because each write to the disk takes a while, whatever its length. */
const MIN_PIECE_BYTES = 1024 ** 2

/**
 * Yields an archive in which the folder has the given name. Each file is deleted once it is in the archive, so that both
 * together need little more space than the folder. The content is not compressed, because pictures and videos already
 * are.
 */
export async function* zipFolder(path: string, name: string): AsyncGenerator<Uint8Array> {
  // Not imported above, because the bundler puts a package that two lazy modules import into the first script.
  const { Zip, ZipPassThrough } = await import("fflate")
  const ready: Uint8Array[] = []
  let readyBytes = 0
  const archive = new Zip((error, piece) => {
    if (error) throw error
    ready.push(piece)
    readyBytes += piece.length
  })
  const takeReady = () => {
    const piece = joinBytes(ready.splice(0), readyBytes)
    readyBytes = 0
    return piece
  }
  let removal = Promise.resolve()
  for await (const { file, at, remove } of filesBelow(path)) {
    const entry = new ZipPassThrough(name + at.slice(path.length))
    // Without a system, readers take names outside of ASCII for those of an old encoding.
    archive.add(Object.assign(entry, { os: UNIX, attrs: FILE_MODE }))
    for await (const piece of file.stream()) {
      entry.push(piece)
      if (readyBytes >= MIN_PIECE_BYTES) yield takeReady()
    }
    entry.push(new Uint8Array(), true)
    await removal
    // The next file is read meanwhile. The caller deletes whatever is left of the folder.
    removal = remove().catch(() => {})
  }
  archive.end()
  yield takeReady()
  await removal
}

interface FileBelow {
  file: File
  at: string
  remove: () => Promise<void>
}

async function* filesBelow(path: string): AsyncGenerator<FileBelow> {
  const { folder } = await place(`${path}/-`)
  for (const entry of await listFolder(path)) {
    const at = `${path}/${entry.name}`
    if (entry.kind === "directory") yield* filesBelow(at)
    else yield { file: await entry.getFile(), at, remove: () => folder.removeEntry(entry.name) }
  }
}
