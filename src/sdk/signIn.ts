import { updateKeys } from "./accountKeys"
import { NO_TWO_FACTOR_CODE } from "./api/account"
import { ConnectionError } from "./api/connectionError"
import type { AuthVersion } from "./config"
import { REGISTER_AUTH_VERSION } from "./constants"
import type { OrvexSDK } from "./orvexSDK"

export interface Credentials {
  email?: string
  password?: string
  twoFactorCode?: string
}

export interface Registration {
  email: string
  password: string
  refId?: string
  affId?: string
}

/** Replaces the password and two-factor code in the configuration after a login. */
const REDACTED = "redacted"

/**
 * Signs the user in and stores the account's keys in the configuration. The password never leaves the device. A failure
 * can leave the instance partly configured, so retry on a new one.
 */
export async function login(sdk: OrvexSDK, credentials: Credentials): Promise<void> {
  const configured = (value: string) => (value === REDACTED ? "" : value)
  const email = credentials.email || sdk.config.email
  const password = credentials.password || configured(sdk.config.password)
  const twoFactorCode = credentials.twoFactorCode || configured(sdk.config.twoFactorCode) || NO_TWO_FACTOR_CODE
  if (!email || !password) throw new Error("Empty email, password or twoFactorCode")

  const { authVersion, salt } = await sdk.api(3).auth().info({ email })
  if (!isAuthVersion(authVersion)) throw new Error("Invalid authVersion.")
  const { utils } = sdk.getWorker().crypto
  const { derivedPassword, derivedMasterKeys } = await utils.generatePasswordAndMasterKeyBasedOnAuthVersion({
    rawPassword: password,
    authVersion,
    salt
  })
  const { apiKey } = await sdk.api(3).login({ email, password: derivedPassword, twoFactorCode, authVersion })

  const account = { email, password: REDACTED, twoFactorCode: REDACTED, apiKey, authVersion }
  // Switch to the new API key first, because the lock's requests need it.
  sdk.init({ ...sdk.config, ...account })
  await sdk._locks.auth.hold(async () => {
    const [{ id }, { uuid }, keys] = await Promise.all([
      sdk.api(3).user().info({ apiKey }),
      sdk.api(3).user().baseFolder({ apiKey }),
      updateKeys(sdk, { apiKey, authVersion, masterKeys: [derivedMasterKeys] })
    ])
    sdk.init({ ...sdk.config, ...account, ...keys, baseFolderUUID: uuid, userId: id })
  })
}

export async function register(sdk: OrvexSDK, { email, password, refId, affId }: Registration): Promise<void> {
  const { utils } = sdk.getWorker().crypto
  const salt = await utils.generateRandomHexString(REGISTER_AUTH_VERSION === 3 ? 256 : 128)
  const { derivedPassword, derivedMasterKeys } = await utils.generatePasswordAndMasterKeyBasedOnAuthVersion({
    rawPassword: password,
    authVersion: REGISTER_AUTH_VERSION,
    salt
  })
  if (!salt || !derivedPassword || !derivedMasterKeys) {
    throw new Error("Failed to generate salt or derived password")
  }
  try {
    await sdk.api(3).register({
      email,
      password: derivedPassword,
      salt,
      authVersion: REGISTER_AUTH_VERSION,
      ...(isReference(refId) && { refId }),
      ...(isReference(affId) && { affId })
    })
  } catch (error) {
    // If only the response was lost, the account exists. Its random salt shows that it is this one.
    const isRegistered = async () => (await sdk.api(3).auth().info({ email })).salt === salt
    if (!(error instanceof ConnectionError) || !(await isRegistered().catch(() => false))) throw error
  }
}

const isAuthVersion = (version: number): version is AuthVersion => [1, 2, 3].includes(version)

const isReference = (id?: string): boolean => id !== undefined && id.length > 0 && id.length < 128
