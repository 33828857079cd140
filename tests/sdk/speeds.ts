/*
 * Prepares four benchmark functions in two pairs: one pair opens small metadata records, the other
 * seals 1 MiB chunks. In each pair, one function goes through the SDK and the other calls the
 * caller's plain AES-GCM. The keys, the records to open and the chunk are made before the
 * functions are returned, so a run does not measure that preparation.
 */
import { createDecrypt } from "@/sdk/crypto/decrypt"
import { createEncrypt } from "@/sdk/crypto/encrypt"
import { generateKeyPair } from "@/sdk/crypto/keyPairs"
import { randomHex, randomText } from "@/sdk/crypto/keys"
import type { Bytes, CryptoPrimitives } from "@/sdk/crypto/primitives"
import { Sealer } from "@/sdk/crypto/sealer"

/** The runtime's native AES-GCM, with a fixed key and no associated data. */
interface OwnAesGcm {
  seal(nonce: Bytes, plain: Bytes): unknown
  open(nonce: Bytes, sealed: Bytes): unknown
}

/**
 * One run opens 10,000 records, or seals 32 chunks of 1 MiB, which is 32 MiB.
 */
const RECORDS = 10_000
const CHUNKS = 32

export type Speeds = Awaited<ReturnType<typeof speeds>>

/** Returns pairs of benchmarks that process the same bytes, once through the SDK and once with native AES-GCM alone. */
export async function speeds(run: CryptoPrimitives, own: OwnAesGcm) {
  const account = { masterKeys: [randomHex(run, 32)], ...generateKeyPair(run) }
  const sealer = new Sealer(run)
  const { encrypt, decrypt } = { encrypt: createEncrypt(sealer, account), decrypt: createDecrypt(sealer, account) }
  const key = randomText(run, 32)
  const metadata = JSON.stringify({
    name: "IMG_20240512_183044.jpeg",
    size: 4_812_733,
    mime: "image/jpeg",
    key,
    lastModified: 1715531444000,
    creation: 1715531444000,
    hash: randomHex(run, 64)
  })
  const sealed = await Promise.all(Array.from({ length: RECORDS }, () => encrypt.metadata({ metadata })))
  const nonce = run.randomBytes(12)
  const record = new TextEncoder().encode(metadata)
  // The native `seal` may return a promise or a plain value, and an `ArrayBuffer` or a view.
  // Awaiting and wrapping it here leaves one type for `open`.
  const sealedRecord = new Uint8Array((await own.seal(nonce, record)) as ArrayBuffer | Uint8Array)
  const chunk = new Uint8Array(1024 * 1024).fill(7)

  return {
    openRecords: async () => void (await Promise.all(sealed.map(metadata => decrypt.fileMetadata({ metadata })))),
    // Opens the same sealed record 10,000 times, while the SDK's side opens 10,000 separately
    // sealed ones of the same text.
    openRecordsAlone: async () =>
      void (await Promise.all(Array.from({ length: RECORDS }, () => own.open(nonce, sealedRecord)))),
    sealChunks: async () => {
      for (let index = 0; index < CHUNKS; index++) await encrypt.data({ data: chunk, key, index })
    },
    sealChunksAlone: async () => {
      for (let index = 0; index < CHUNKS; index++) await own.seal(run.randomBytes(12), chunk)
    }
  }
}
