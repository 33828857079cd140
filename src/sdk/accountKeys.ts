import type { AuthVersion, SDKConfig } from "./config"
import { CannotOpenError } from "./crypto/cannotOpenError"
import { publicKeyOf } from "./crypto/keyPairs"
import { isHexKey, readMasterKeys } from "./crypto/keys"
import type { OrvexSDK } from "./orvexSDK"

interface Keys {
  /** The API key of the account being signed in. The configuration may still hold a different one. */
  apiKey: string
  /** The current password's key comes first. New data is encrypted with the first key, so no other may take its place. */
  masterKeys: string[]
}

type KeyPair = Pick<SDKConfig, "publicKey" | "privateKey">

/** The platform returns a short text in place of a key when none is stored. */
const MAX_PLACEHOLDER_KEY_LENGTH = 16
const isStored = (key: string | undefined): key is string =>
  key !== undefined && key.length > MAX_PLACEHOLDER_KEY_LENGTH

/**
 * Builds the account's keys from the password-derived key and the encrypted keys on the platform. Throws on any
 * mismatch, because a wrong key would make all later data unreadable.
 */
export function updateKeys(
  sdk: OrvexSDK,
  { apiKey, masterKeys, authVersion }: Keys & { authVersion: AuthVersion }
): Promise<Pick<SDKConfig, "masterKeys"> & KeyPair> {
  return sdk._locks.auth.hold(async () => {
    const stored = await sdk.api(3).user().keyPair().info({ apiKey })
    // The first sign-in creates the key pair last. An account that has one must have all its other keys too.
    const isNew = !isStored(stored.publicKey) && !isStored(stored.privateKey)
    const complete =
      authVersion === 3
        ? [await dataKey(sdk, { apiKey, masterKeys, isNew })]
        : await completeMasterKeys(sdk, { apiKey, masterKeys, isNew })
    const keys = { apiKey, masterKeys: complete }
    return { masterKeys: complete, ...(isNew ? await createKeyPair(sdk, keys) : await openKeyPair(sdk, keys, stored)) }
  })
}

/**
 * Returns the data key of an auth version 3 account. It is one random key for all data, which the platform stores
 * encrypted with the password's key.
 */
async function dataKey(sdk: OrvexSDK, { apiKey, masterKeys, isNew }: Keys & { isNew: boolean }): Promise<string> {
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
  if (!isNew) throw new Error(MISSING_KEYS)
  const created = await utils.generateRandomHexString(32)
  await sdk
    .api(3)
    .user()
    .setDEK({ apiKey, encryptedDEK: await encrypt.metadata({ metadata: created, key }) })
  return created
}

const MISSING_KEYS = "The server did not return the keys of this account. Please try again later."

/**
 * Returns the given master keys of an auth version 1 or 2 account, followed by all others that the platform has. Each
 * password that the account ever had yields one key, and old data still needs the old keys. Going on without them would
 * lose them for good, because the next password change stores the list again.
 */
export async function completeMasterKeys(
  sdk: OrvexSDK,
  { apiKey, masterKeys, isNew = false }: Keys & { isNew?: boolean }
): Promise<string[]> {
  const [key] = masterKeys
  if (!isStored(key)) throw new Error("Invalid current master key.")
  // The platform stores this list only if it has none yet.
  const encryptedMasterKeys = await sdk.getWorker().crypto.encrypt.metadata({ metadata: masterKeys.join("|"), key })
  const { keys } = await sdk.api(3).user().masterKeys({ apiKey, encryptedMasterKeys })
  if (!isStored(keys)) {
    if (isNew) return masterKeys
    throw new Error(MISSING_KEYS)
  }
  const stored = readMasterKeys(await open(sdk, keys, masterKeys))
  if (!stored) throw new Error("The keys that the server returned could not be decrypted. Please try again later.")
  return [...new Set([...masterKeys, ...stored])]
}

async function createKeyPair(sdk: OrvexSDK, { apiKey, masterKeys }: Keys): Promise<KeyPair> {
  const created = await sdk.getWorker().crypto.utils.generateKeyPair()
  await sdk
    .api(3)
    .user()
    .keyPair()
    .set({ apiKey, ...(await seal(sdk, created, masterKeys)) })
  return created
}

/** Also encrypts the private key with the current password's key, in case that was cut off after a password change. */
async function openKeyPair(sdk: OrvexSDK, { apiKey, masterKeys }: Keys, stored: KeyPair): Promise<KeyPair> {
  const privateKey = await open(sdk, stored.privateKey, masterKeys)
  if (privateKey === null || !isHexKey(privateKey)) throw new Error("Could not decrypt private key.")
  // Verify the public key, because with a foreign one the client would encrypt its own chat and note keys for a
  // stranger.
  if (publicKeyOf(privateKey) !== stored.publicKey) throw new Error("The account's public key is not its own.")
  const pair = { publicKey: stored.publicKey, privateKey }
  await sdk
    .api(3)
    .user()
    .keyPair()
    .update({ apiKey, ...(await seal(sdk, pair, masterKeys)) })
  return pair
}

async function seal(sdk: OrvexSDK, { publicKey, privateKey }: KeyPair, [key]: string[]) {
  const { encrypt } = sdk.getWorker().crypto
  return { publicKey, encryptedPrivateKey: await encrypt.metadata({ metadata: privateKey, key }) }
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
