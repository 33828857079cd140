/*
 * Collects a stream into one array and cancels it however the reading ends.
 */
import { joinBytes } from "@/device/joinBytes"

/** Reads a stream into memory, stopping after `maxLength` bytes. */
export async function readStreamToBuffer(
  stream: ReadableStream<Uint8Array>,
  maxLength = Infinity
): Promise<Uint8Array<ArrayBuffer>> {
  const pieces: Uint8Array[] = []
  let length = 0
  const reader = stream.getReader()
  try {
    while (length < maxLength) {
      const { done, value } = await reader.read()
      if (done) break
      const piece = value.subarray(0, maxLength - length)
      pieces.push(piece)
      length += piece.length
    }
  } finally {
    // The lock must go first: cancelling a locked stream rejects, and the catch would hide that
    // the stream was left open.
    reader.releaseLock()
    await stream.cancel().catch(() => {})
  }
  return joinBytes(pieces, length)
}
