import { Zip, ZipPassThrough } from "fflate"
import { fileAt, listFolder, remove } from "./opfs"

const UNIX = 3
/** A regular file that its owner may read and write, and everybody else may read. */
const FILE_MODE = 0o100644 * 2 ** 16

/**
 * Yields an archive in which the folder has the given name. Each file is deleted once it is in the archive, so that both
 * together need little more space than the folder. The content is not compressed, because pictures and videos already
 * are.
 */
export async function* zipFolder(path: string, name: string): AsyncGenerator<Uint8Array> {
  const ready: Uint8Array[] = []
  const takeReady = () => ready.splice(0)
  const archive = new Zip((error, piece) => {
    if (error) throw error
    ready.push(piece)
  })
  for await (const { file, at } of filesBelow(path)) {
    const entry = new ZipPassThrough(name + at.slice(path.length))
    // Without a system, readers take names outside of ASCII for those of an old encoding.
    archive.add(Object.assign(entry, { os: UNIX, attrs: FILE_MODE }))
    for await (const piece of file.stream()) {
      entry.push(piece)
      yield* takeReady()
    }
    entry.push(new Uint8Array(), true)
    yield* takeReady()
    await remove(at)
  }
  archive.end()
  yield* takeReady()
}

async function* filesBelow(folder: string): AsyncGenerator<{ file: File; at: string }> {
  for (const { kind, name } of await listFolder(folder)) {
    const at = `${folder}/${name}`
    if (kind === "directory") yield* filesBelow(at)
    else yield { file: await fileAt(at), at }
  }
}
