import type { OrvexSDK } from "@/sdk"

const KEY = "Ab0Cd1Ef2Gh3Ij4Kl5Mn6Op7Qr8St9Uv"
const NAME = "Übung.txt"
const RECORD = JSON.stringify({ name: NAME })

type Sealed = Awaited<ReturnType<typeof seal>>

/** Encrypts one sample in each format that leaves a device, and returns them in a JSON-serializable form. */
export async function seal(sdk: OrvexSDK) {
  const { encrypt } = sdk.getWorker().crypto
  return {
    text: await encrypt.metadata({ metadata: RECORD }),
    shared: await encrypt.metadataPublic({ metadata: RECORD, publicKey: sdk.config.publicKey }),
    chunk: [...(await encrypt.data({ data: new TextEncoder().encode(NAME), key: KEY, index: 7 }))]
  }
}

/** Decrypts the three samples from `seal`. Each should yield the original name. */
export async function open(sdk: OrvexSDK, { text, shared, chunk }: Sealed): Promise<string[]> {
  const { decrypt } = sdk.getWorker().crypto
  const data = new Uint8Array(chunk)
  return [
    (await decrypt.folderMetadata({ metadata: text })).name,
    (await decrypt.folderMetadataPrivate({ metadata: shared })).name,
    new TextDecoder().decode(await decrypt.data({ data, key: KEY, index: 7, version: 2 }))
  ]
}

/** Returns the keys and ids that must be identical on every device of an account. */
export async function identity(sdk: OrvexSDK) {
  const { masterKeys, publicKey, privateKey, userId, baseFolderUUID } = sdk.config
  const hmacKey = await sdk.generateHMACKey()
  const hash = await sdk.getWorker().crypto.utils.hashFileName({ name: NAME, authVersion: 2, hmacKey })
  return { masterKeys, publicKey, privateKey, userId, baseFolderUUID, hash }
}

export const OPENED = [NAME, NAME, NAME]
