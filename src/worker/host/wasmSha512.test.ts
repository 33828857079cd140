/*
 * Feeds the same random pieces to the WebAssembly hasher and to Node's own, switching between two
 * hashes after each piece to expose leaked state.
 */
import { createHash, randomBytes } from "node:crypto"
import { expect, test, vi } from "vitest"
import { purePrimitives } from "@/sdk/crypto/primitives-pure"
import { wasmSha512 } from "./wasmSha512"

test("two hashes that are updated alternately do not affect each other", async () => {
  const fallback = vi.fn(() => purePrimitives.sha512())
  const sha512 = wasmSha512(fallback)
  // Compilation finishes at an unknown moment, so this retries until a call no longer reaches the
  // fallback.
  await vi.waitFor(() => {
    fallback.mockClear()
    sha512()
    expect(fallback).not.toHaveBeenCalled()
  })
  const pairs = [0, 1].map(() => ({ ours: sha512(), reference: createHash("sha512") }))
  // 1 + 127 bytes fill exactly one 128-byte SHA-512 block.
  for (const length of [1, 127, 70_000, 0, 129]) {
    for (const { ours, reference } of pairs) {
      const piece = randomBytes(length)
      ours.update(piece)
      reference.update(piece)
    }
  }
  for (const { ours, reference } of pairs) expect(Buffer.from(ours.digest())).toEqual(reference.digest())
})
