import { gcm } from "@noble/ciphers/aes.js"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { fromBase64, toBase64 } from "@/sdk/crypto/base64"
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"

// In a browser, route parameters end up in the URL, the history and possibly server logs. They can contain file keys,
// so they are encrypted. The key is deleted at sign-out, which makes old history entries unreadable.
const KEY = "routeRecordKey"
const NONCE_LENGTH = 12

/** Encrypts an object as a route parameter that only this browser can read, until sign-out. */
export function packRecord(record: object): string {
  const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH))
  const sealed = gcm(storedKey() ?? newKey(), nonce).encrypt(utf8(JSON.stringify(record)))
  const text = toBase64(new Uint8Array([...nonce, ...sealed]))
  return text.replaceAll("+", "-").replaceAll("/", "_").replace(/=+$/, "")
}

/** Decrypts a parameter made by `packRecord`. Returns null if it is missing, malformed or from before a sign-out. */
export function unpackRecord<T extends object>(parameter: string | undefined): T | null {
  const text = (parameter ?? "").replaceAll("-", "+").replaceAll("_", "/")
  const bytes = fromBase64(text.padEnd(Math.ceil(text.length / 4) * 4, "="))
  const key = storedKey()
  if (!bytes || !key) return null
  try {
    const plain = gcm(key, bytes.subarray(0, NONCE_LENGTH)).decrypt(bytes.subarray(NONCE_LENGTH))
    return JSON.parse(fromUtf8(plain)) as T
  } catch {
    return null
  }
}

function storedKey(): Uint8Array | null {
  const key = fromBase64(mmkvInstance.getString(KEY) ?? "")
  return key?.length === 32 ? key : null
}

function newKey(): Uint8Array {
  const key = crypto.getRandomValues(new Uint8Array(32))
  mmkvInstance.set(KEY, toBase64(key))
  return key
}
