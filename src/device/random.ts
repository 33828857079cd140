/*
 * Takes secure randomness from the native crypto package and copies the bytes into a plain
 * `Uint8Array`.
 */
import { randomBytes, randomUUID } from "react-native-quick-crypto"

/** Cryptographically secure random values. */
export interface Random {
  bytes(length: number): Uint8Array<ArrayBuffer>
  uuid(): string
}

export const random: Random = {
  bytes: length => new Uint8Array(randomBytes(length)),
  uuid: () => randomUUID()
}
