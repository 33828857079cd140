import type { AuthVersion, SDKConfig } from "./config"
import { CannotOpenError } from "./crypto/cannotOpenError"
import { publicKeyOf } from "./crypto/keyPairs"
import { isHexKey, readMasterKeys } from "./crypto/keys"
import type { OrvexSDK } from "./orvexSDK"

interface Keys {
  /** The API key of the account being signed in. The configuration may still hold a different one. */
  apiKey: string
  masterKeys: string[]
}

type KeyPair = Pick<SDKConfig, "publicKey" | "privateKey">

/** The platform returns a short text in place of a key when none is stored. */
const MAX_PLACEHOLDER_KEY_LENGTH = 16

/**
 * Builds the account's keys from the password-derived key and the encrypted keys on the platform. Throws on any
 * mismatch, because a wrong key would make all later data unreadable.
 */
export function updateKeys(
  sdk: OrvexSDK,
  { apiKey, masterKeys, authVersion }: Keys & { authVersion: AuthVersion }
): Promise<Pick<SDKConfig, "masterKeys"> & KeyPair> {
  return sdk._locks.auth.hold(async () => {
    const complete =
      authVersion === 3
        ? [await dataKey(sdk, { apiKey, masterKeys })]
        : await allMasterKeys(sdk, { apiKey, masterKeys })
    return { masterKeys: complete, ...(await updateKeyPair(sdk, { apiKey, masterKeys: complete })) }
  })
}

/**
 * Returns the data key of an auth version 3 account. It is one random key for all data, which the platform stores
 * encrypted with the password's key.
 */
async function dataKey(sdk: OrvexSDK, { apiKey, masterKeys }: Keys): Promise<string> {
  const [key, ...others] = masterKeys
  if (!key || others.length > 0) throw new Error("Invalid master keys array.")
  if (!isHexKey(key)) throw new Error("Invalid DEK encryption key.")
  const { encrypt, utils } = sdk.getWorker().crypto

  const { dek } = await sdk.api(3).user().getDEK({ apiKey })
  if (dek) {
    const opened = await open(sdk, dek, [key])
    if (opened === null || !isHexKey(opened)) throw new Error("Could not decrypt the data encryption key.")
    return opened
  }
  const created = await utils.generateRandomHexString(32)
  await sdk
    .api(3)
    .user()
    .setDEK({ apiKey, encryptedDEK: await encrypt.metadata({ metadata: created, key }) })
  return created
}

/**
 * Returns all master keys of an auth version 1 or 2 account. Each password that it ever had yields one key, and old
 * data still needs the old keys.
 */
async function allMasterKeys(sdk: OrvexSDK, { apiKey, masterKeys }: Keys): Promise<string[]> {
  const key = masterKeys.at(-1)
  if (!key || key.length < MAX_PLACEHOLDER_KEY_LENGTH) throw new Error("Invalid current master key.")
  const encryptedMasterKeys = await sdk.getWorker().crypto.encrypt.metadata({ metadata: masterKeys.join("|"), key })
  const { keys } = await sdk.api(3).user().masterKeys({ apiKey, encryptedMasterKeys })
  const stored = readMasterKeys(await open(sdk, keys, masterKeys)) ?? []
  return [...new Set([...masterKeys, ...stored])]
}

async function updateKeyPair(sdk: OrvexSDK, { apiKey, masterKeys }: Keys): Promise<KeyPair> {
  const keyPair = sdk.api(3).user().keyPair()
  const stored = await keyPair.info({ apiKey })
  if ([stored.publicKey, stored.privateKey].some(key => !key || key.length <= MAX_PLACEHOLDER_KEY_LENGTH)) {
    const created = await sdk.getWorker().crypto.utils.generateKeyPair()
    await keyPair.set({ apiKey, ...(await seal(sdk, created, masterKeys)) })
    return created
  }
  const privateKey = await open(sdk, stored.privateKey, masterKeys)
  if (privateKey === null || !isHexKey(privateKey)) throw new Error("Could not decrypt private key.")
  // Verify the public key, because with a foreign one the client would encrypt its own chat and note keys for a
  // stranger.
  if (publicKeyOf(privateKey) !== stored.publicKey) throw new Error("The account's public key is not its own.")
  const pair = { publicKey: stored.publicKey, privateKey }
  await keyPair.update({ apiKey, ...(await seal(sdk, pair, masterKeys)) })
  return pair
}

async function seal(sdk: OrvexSDK, { publicKey, privateKey }: KeyPair, masterKeys: string[]) {
  const { encrypt } = sdk.getWorker().crypto
  return { publicKey, encryptedPrivateKey: await encrypt.metadata({ metadata: privateKey, key: masterKeys.at(-1) }) }
}

/** Decrypts with the first key that works. Returns null if none does. */
async function open(sdk: OrvexSDK, sealed: string, keys: string[]): Promise<string | null> {
  for (const key of keys) {
    try {
      return await sdk.getWorker().crypto.decrypt.metadata({ metadata: sealed, key })
    } catch (error) {
      if (!(error instanceof CannotOpenError)) throw error
    }
  }
  return null
}
