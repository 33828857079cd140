/*
 * Backs `Random` with Web Crypto, which refuses more than 65,536 bytes at once.
 */
import type { Random } from "./random"

export const random: Random = {
  bytes: length => crypto.getRandomValues(new Uint8Array(length)),
  uuid: () => crypto.randomUUID()
}
