/*
 * Sends messages through one channel, then replays the bytes to new ones in pieces of several
 * sizes.
 */
import { expect, test } from "vitest"
import { lineChannel } from "./lineChannel"

test("messages arrive intact however their bytes are split", () => {
  // The emoji takes four bytes, which small pieces split, and JSON escapes the newline that would
  // otherwise end the line.
  const messages = ["Grüße 😀\n", { id: 1 }, null]
  const sent: number[] = []
  const post = lineChannel({ write: bytes => sent.push(...bytes), on: () => {} }, () => {})
  messages.forEach(post)

  for (const size of [1, 2, 7, sent.length]) {
    const received: unknown[] = []
    let arrive = (_bytes: Uint8Array) => {}
    lineChannel({ write: () => {}, on: (_event, listener) => (arrive = listener) }, message => received.push(message))
    // Reuse one buffer for all pieces, as a runtime may do.
    const buffer = new Uint8Array(size)
    for (let at = 0; at < sent.length; at += size) {
      const piece = sent.slice(at, at + size)
      buffer.set(piece)
      // The last piece can be shorter, with old bytes left behind it.
      arrive(buffer.subarray(0, piece.length))
    }
    expect(received).toEqual(messages)
  }
})
