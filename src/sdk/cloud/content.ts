import { UPLOAD_CHUNK_SIZE } from "../constants"
import type { Bytes } from "../crypto/primitives"
import type { OrvexSDK } from "../orvexSDK"
import { calculateChunkIndices } from "./chunks"
import type { Task } from "./task"

/** The storage location and decryption key of a file's content. */
export interface Content {
  uuid: string
  bucket: string
  region: string
  version: number
  key: string
  size: number
  chunks: number
}

/** A byte range. `end` is inclusive. */
export interface Range {
  start?: number
  end?: number
}

/** The part of a file that is wanted, and the chunks that hold it. */
interface Section {
  start: number
  end: number
  first: number
  count: number
}

export interface Retries {
  /** How often a chunk request is repeated without a connection, one second apart. Defaults to two minutes' worth. */
  maxRetries?: number
}

/** The stored content does not fit the file's record, so a retry cannot help. */
export class DamagedContentError extends Error {}

interface Piece {
  bytes: Bytes
  /** Byte offset within the section. */
  offset: number
}

/** Returns null for an empty file or an out-of-bounds range. */
export function sectionOf({ size, chunks, start = 0, end = size - 1 }: Content & Range): Section | null {
  if (!(start >= 0 && start <= end && end < size)) return null
  if (size > chunks * UPLOAD_CHUNK_SIZE)
    throw new DamagedContentError("This file has fewer chunks than its size needs.")
  const [first, last] = calculateChunkIndices({ start, end, chunks })
  return { start, end, first, count: last - first }
}

/** Downloads and decrypts one chunk, trimmed to the section. `index` counts from the section's first chunk. */
export async function fetchPiece(
  sdk: OrvexSDK,
  task: Task,
  { uuid, bucket, region, key, version, size, maxRetries }: Content & Retries,
  { start, end, first }: Section,
  index: number
): Promise<Piece> {
  await task.checkpoint()
  const chunk = first + index
  const chunkStart = chunk * UPLOAD_CHUNK_SIZE
  const { fetch } = sdk.getWorker().api.v3.file.download.chunk.buffer
  const data = await task.send(abortSignal => fetch({ uuid, bucket, region, chunk, abortSignal, maxRetries }))
  await task.checkpoint()
  const bytes = await sdk.getWorker().crypto.decrypt.data({ data, key, index: chunk, version })
  // Reject a chunk of the wrong length, because it would shift all the data after it.
  if (bytes.length !== Math.min(UPLOAD_CHUNK_SIZE, size - chunkStart)) {
    throw new DamagedContentError("This file's content does not have the length that its record names.")
  }
  const from = Math.max(start - chunkStart, 0)
  return { bytes: bytes.subarray(from, end + 1 - chunkStart), offset: chunkStart + from - start }
}
