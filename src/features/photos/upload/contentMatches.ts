import { bytesToHex } from "@noble/hashes/utils.js"
import { runtime } from "@/core/sdk/runtime"
import { sqlite } from "@/core/storage/sqlite"
import { files } from "@/device/files"
import { shortHash } from "./assetNames"
import type { RemoteFile } from "./deltas"
import type { CameraUploadItem } from "./localItems"
import { throwIfAborted } from "./untilAborted"

const KEY_PREFIX = "cameraUploadMatch:"
/** The number of bytes hashed at a time. Hashing blocks the app's thread, so each piece must take less than a frame. */
const HASH_PIECE_BYTES = 512 * 1024

/** Returns the candidate with the same size and SHA-512 as the local file. Without a stored hash, the size decides. */
export async function findSameContent(
  path: string,
  candidates: RemoteFile[],
  signal: AbortSignal
): Promise<RemoteFile | undefined> {
  const size = (await files.size(path)) ?? 0
  const sameSize = candidates.filter(file => file.size === size)
  const hash = sameSize.some(file => file.hash) ? await sha512Of(path, size, signal) : undefined
  return sameSize.find(file => !file.hash || file.hash === hash)
}

/** Stores that the asset and the file have the same content, so that they are compared only once. */
export const rememberMatch = (item: CameraUploadItem, file: RemoteFile): Promise<void> =>
  sqlite.kvAsync.set([{ key: keyOf(item, file), value: "" }])

/**
 * Returns a lookup of the stored content matches. If the database cannot be read, the files are simply compared again.
 */
export async function loadMatches(): Promise<(item: CameraUploadItem, file: RemoteFile) => boolean> {
  const rows = await sqlite.kvAsync.entries(KEY_PREFIX).catch(() => [])
  const keys = new Set(rows.map(({ key }) => key))
  return (item, file) => keys.size > 0 && keys.has(keyOf(item, file))
}

// Builds the storage key of a match. It includes the asset's time, because systems reuse ids. The id is hashed, because
// it can be a file path and this table is not encrypted.
const keyOf = ({ asset, creation }: CameraUploadItem, { uuid }: RemoteFile): string =>
  `${KEY_PREFIX}${uuid}:${shortHash(`${asset.id}:${creation}`)}`

async function sha512Of(path: string, size: number, signal: AbortSignal): Promise<string> {
  const hash = runtime.crypto.sha512()
  for (let start = 0; start < size; start += HASH_PIECE_BYTES) {
    throwIfAborted(signal)
    hash.update(await files.read(path, start, start + HASH_PIECE_BYTES))
    // Yield after each piece. Phones read files synchronously, so a long video would otherwise block frames and timers.
    await new Promise(resolve => setTimeout(resolve))
  }
  return bytesToHex(hash.digest())
}
