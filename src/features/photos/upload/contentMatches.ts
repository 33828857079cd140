import { bytesToHex } from "@noble/hashes/utils.js"
import { runtime } from "@/core/sdk/runtime"
import { files } from "@/device/files"
import type { RemoteFile } from "./deltas"
import { throwIfAborted } from "./untilAborted"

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
  const hash = sameSize.some(file => file.hash) ? await sha512Of(path, signal) : undefined
  return sameSize.find(file => !file.hash || file.hash === hash)
}

export async function sha512Of(path: string, signal: AbortSignal): Promise<string> {
  const size = (await files.size(path)) ?? 0
  const hash = runtime.crypto.sha512()
  for (let start = 0; start < size; start += HASH_PIECE_BYTES) {
    throwIfAborted(signal)
    hash.update(await files.read(path, start, start + HASH_PIECE_BYTES))
    // Yield after each piece. Phones read files synchronously, so a long video would otherwise block frames and timers.
    await new Promise(resolve => setTimeout(resolve))
  }
  return bytesToHex(hash.digest())
}
