import { UPLOAD_CHUNK_SIZE } from "../constants"
import type { Bytes } from "../crypto/primitives"
import { filesOfHost } from "../utils/files"
import { normalizePath } from "../utils/paths"

/** Returns fewer than `length` bytes only at the end of the file. */
export async function readLocalFileChunk({
  path,
  offset,
  length
}: {
  path: string
  offset: number
  length: number
}): Promise<Bytes> {
  const file = await filesOfHost().open(normalizePath(path))
  try {
    return await file.read(offset, length)
  } finally {
    await file.close()
  }
}

export async function readWebFileChunk({
  file,
  index,
  length
}: {
  file: Blob
  index: number
  length: number
}): Promise<Bytes> {
  return new Uint8Array(await file.slice(index * length, (index + 1) * length).arrayBuffer())
}

/** Returns the first chunk index (inclusive) and the last (exclusive) of a byte range. `end` is inclusive. */
export function calculateChunkIndices({
  start,
  end,
  chunks
}: {
  start: number
  end: number
  chunks: number
}): [number, number] {
  const last = Math.min(Math.floor(end / UPLOAD_CHUNK_SIZE) + 1, chunks)
  const first = Math.floor(start / UPLOAD_CHUNK_SIZE)
  return [Math.min(Math.max(first, 0), last), last]
}
