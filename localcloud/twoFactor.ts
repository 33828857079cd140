import { createHmac, randomBytes } from "node:crypto"

const BASE32 = "ABCDEFGHIJKLMNOPQRSTUVWXYZ234567"
const STEP_MS = 30_000

/** Returns a random 160-bit secret in Base32, the format that authenticator apps expect. */
export const newTwoFactorKey = (): string => Array.from(randomBytes(32), byte => BASE32[byte % 32]).join("")

/** Checks a two-factor code. The previous and next codes are accepted too, to allow for clock drift and typing time. */
export const verifyTwoFactorCode = (key: string, code: string, now: number): boolean =>
  [-1, 0, 1].some(steps => twoFactorCode(key, now + steps * STEP_MS) === code)

export function twoFactorCode(key: string, time: number): string {
  const counter = Buffer.alloc(8)
  counter.writeBigUInt64BE(BigInt(Math.floor(time / STEP_MS)))
  const digest = createHmac("sha1", bytesOf(key)).update(counter).digest()
  const number = digest.readUInt32BE((digest.at(-1) ?? 0) & 15) & 0x7fffffff
  return String(number % 1_000_000).padStart(6, "0")
}

function bytesOf(key: string): Buffer {
  const bits = [...key].map(letter => BASE32.indexOf(letter).toString(2).padStart(5, "0")).join("")
  return Buffer.from((bits.match(/.{8}/g) ?? []).map(byte => parseInt(byte, 2)))
}
