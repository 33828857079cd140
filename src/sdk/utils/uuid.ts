import { bytesToHex } from "@noble/hashes/utils.js"
import { host } from "../host"

/**
 * Returns a random version 4 UUID. It is built from random bytes, because pages served over plain HTTP have no
 * `crypto.randomUUID`.
 */
export async function uuidv4(): Promise<string> {
  const bytes = host().crypto.randomBytes(16)
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80
  return bytesToHex(bytes).replace(/(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-")
}
