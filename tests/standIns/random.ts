/*
 * Takes random bytes and UUIDs from Node's crypto module, so they differ between runs.
 */
import { randomUUID, webcrypto } from "node:crypto"
import type { Random } from "@/device/random"

export const random = {
  bytes: length => webcrypto.getRandomValues(new Uint8Array(length)),
  uuid: () => randomUUID()
} satisfies Random
