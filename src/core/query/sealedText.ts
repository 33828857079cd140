import { hkdf } from "@noble/hashes/hkdf.js"
import { hmac } from "@noble/hashes/hmac.js"
import { sha256 } from "@noble/hashes/sha2.js"
import { bytesToHex } from "@noble/hashes/utils.js"
import { kv } from "@/device/kv"
import { fromBase64, toBase64 } from "@/sdk/crypto/base64"
import { utf8 } from "@/sdk/crypto/bytes"
import type { Bytes } from "@/sdk/crypto/primitives"
import { SymmetricSealer } from "@/sdk/crypto/symmetricSealer"
import { runtime } from "../sdk/runtime"

// Data on disk is encrypted with the key of the key-value store.
const sealer = new SymmetricSealer(runtime.crypto)
/** Derived on first use, because in a browser this file loads before the store is open. */
let nameKey: Uint8Array | undefined

export const seal = (text: string): Promise<string> => sealer.sealText(text, kv.keyText)

/** Decrypts a text. Returns null if that fails. */
export const open = (sealed: string): Promise<string | null> => sealer.openText(sealed, kv.keyText)

/**
 * For large values. Phones store them as blobs, because Base64 is slow there. The browser's SQLite cannot read blobs back,
 * but browsers have a fast Base64 of their own.
 */
export async function sealBytes(bytes: Bytes): Promise<Bytes | string> {
  const sealed = await sealer.sealChunk(bytes, kv.keyText, 0)
  return runtime.environment === "browser" ? toBase64(sealed) : sealed
}

export async function openBytes(stored: Bytes | string): Promise<Bytes | null> {
  const sealed = typeof stored === "string" ? fromBase64(stored) : stored
  return sealed && sealer.openChunk(sealed, kv.keyText, 0)
}

/** Returns a keyed hash of a text, for use as a row key that does not reveal the text. */
export function nameOf(text: string): string {
  nameKey ??= hkdf(sha256, utf8(kv.keyText), undefined, utf8("orvex row 1"), 32)
  return bytesToHex(hmac(sha256, nameKey, utf8(text)))
}
