import { createSHA512 } from "hash-wasm/dist/sha512.umd.min.js"
import type { CryptoPrimitives } from "../../sdk/crypto/primitives"

/**
 * WebCrypto cannot hash a file piece by piece, and SHA-512 in JavaScript is slower than all the rest of an upload.
 * `fallback` serves until the WebAssembly module is compiled, and in browsers that refuse it.
 */
export function wasmSha512(fallback: CryptoPrimitives["sha512"]): CryptoPrimitives["sha512"] {
  let compiled: Awaited<ReturnType<typeof createSHA512>> | undefined
  createSHA512().then(
    hasher => (compiled = hasher),
    () => {}
  )
  return () => {
    const hasher = compiled
    if (!hasher) return fallback()
    // Creating a hasher is asynchronous, so all hashes share one and each keeps its own state.
    let state = hasher.init().save()
    return {
      update: data => void (state = hasher.load(state).update(data).save()),
      digest: () => new Uint8Array(hasher.load(state).digest("binary"))
    }
  }
}
