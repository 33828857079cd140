/*
 * Turns one plain chunk into an encrypted buffer and uploads it on behalf of a task, using the
 * worker for both.
 */
import type { ChunkPlace, ChunkUpload } from "../api/apiClient"
import type { Bytes } from "../crypto/primitives"
import type { OrvexSDK } from "../orvexSDK"
import type { Task } from "./task"

/** Encrypts and uploads one chunk. Returns its bucket and region. */
export async function sendChunk(
  sdk: OrvexSDK,
  task: Task,
  { data, key, index, ...chunk }: Omit<ChunkUpload, "buffer" | "abortSignal"> & { data: Bytes; key: string }
): Promise<ChunkPlace> {
  const buffer = await sdk.getWorker().crypto.encrypt.data({ data, key, index })
  // Placed between encryption and upload, so that nothing is sent if the checkpoint rejects.
  await task.checkpoint()
  const { chunk: target } = sdk.getWorker().api.v3.file.upload
  return task.send(abortSignal => target.buffer.fetch({ ...chunk, index, buffer, abortSignal }))
}
