/*
 * Supplies the engine's stream server with file content. A chunk is downloaded, then decrypted
 * with the file's key and its own index, and the semaphore is handed to the cache to limit
 * concurrent downloads.
 */
import { cacheChunks } from "@/device/worker/chunkCache"
import type { LoadChunk } from "@/device/worker/streamServer"
import { MAX_CONCURRENT_DOWNLOADS } from "@/sdk/constants"
import type { OrvexSDK } from "@/sdk/orvexSDK"
import { Semaphore } from "@/sdk/semaphore"

/** Returns a loader of decrypted file chunks for the stream server. It stops working when `changed` aborts. */
export function openChunks(sdk: OrvexSDK, changed: AbortSignal): LoadChunk {
  const load = cacheChunks(async ({ uuid, bucket, region, key, version }, chunk, abortSignal) => {
    const { api, crypto } = sdk.getWorker()
    const data = await api.v3.file.download.chunk.buffer.fetch({ uuid, bucket, region, chunk, abortSignal })
    return crypto.decrypt.data({ data, key, index: chunk, version })
  }, new Semaphore(MAX_CONCURRENT_DOWNLOADS))

  return async (file, index, signal) => {
    // After an account change this rejects before the cache is asked.
    changed.throwIfAborted()
    // Either the request's own signal or the account change cancels a load.
    return load(file, index, AbortSignal.any([signal, changed]))
  }
}
