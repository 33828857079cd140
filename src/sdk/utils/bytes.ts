/*
 * Joins byte arrays into one new array: either two at once, or a stream's pieces, which are
 * gathered first and copied together once, with texts turned into bytes.
 */
import { concatBytes } from "@noble/hashes/utils.js"
import { utf8 } from "../crypto/bytes"
import type { Bytes } from "../crypto/primitives"

export const Uint8ArrayConcat = (first: Uint8Array, second: Uint8Array): Bytes => concatBytes(first, second)

/** Reads a stream of bytes or texts to its end. */
export async function nodeStreamToBuffer(stream: AsyncIterable<Uint8Array | string>): Promise<Bytes> {
  const pieces: Uint8Array[] = []
  for await (const piece of stream) pieces.push(typeof piece === "string" ? utf8(piece) : piece)
  return concatBytes(...pieces)
}
