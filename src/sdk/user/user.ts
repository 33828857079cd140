import { completeMasterKeys } from "../accountKeys"
import type { AccountRecord, PersonalRecord, ProfileRecord, SettingsRecord } from "../api/account"
import { APIError } from "../api/apiError"
import type { OpenedEvent } from "../crypto/accountEvent"
import { toBase64 } from "../crypto/base64"
import { utf8 } from "../crypto/bytes"
import { CannotOpenError } from "../crypto/cannotOpenError"
import { InputError } from "../inputError"
import type { OrvexSDK } from "../orvexSDK"
import { sleep } from "../utils/sleep"
import { uuidv4 } from "../utils/uuid"

/** Tells the platform to clear a field of the personal data. */
const NONE = "__NONE__"
/** Length of a new salt, in bytes. */
const SALT_BYTES = 256
/** The default limit on attempts to acquire a lock: about one day at one attempt per second. */
const MAX_TRIES = 86400

interface PasswordChange {
  currentPassword: string
  newPassword: string
}

interface ResourceLock {
  resource: string
  lockUUID: string
}

/** The signed-in account: its data and settings, password, two-factor codes, event log and locks. */
export class User {
  constructor(private readonly sdk: OrvexSDK) {}

  info(): Promise<{ id: number }> {
    return this.api().info()
  }

  async baseFolder(): Promise<string> {
    return (await this.api().baseFolder()).uuid
  }

  async publicKey({ email }: { email: string }): Promise<string> {
    return (await this.api().publicKey({ email })).publicKey
  }

  settings(): Promise<SettingsRecord> {
    return this.api().settings()
  }

  /**
   * Also updates the configured email address, which may have been changed on another device. If the platform leaves it
   * out, the known one stays, because passwords are checked with it.
   */
  async account(): Promise<AccountRecord> {
    const { config } = this.sdk
    const account = await this.api().account()
    config.email = account.email || config.email
    return { ...account, email: config.email }
  }

  gdpr(): Promise<unknown> {
    return this.api().gdpr()
  }

  uploadAvatar({ buffer }: { buffer: Uint8Array }): Promise<void> {
    return this.sdk._locks.intensive.hold(async () => {
      const base64 = toBase64(buffer)
      const hash = await this.crypto().utils.bufferToHash({ buffer: utf8(base64), algorithm: "sha512" })
      await this.api().avatar({ base64, hash })
    })
  }

  /** Changes the account's email address. The configuration gets the new one with the next `account` call. */
  changeEmail({ email, password }: { email: string; password: string }): Promise<void> {
    return this.sdk._locks.auth.hold(async () => {
      const { authVersion, salt } = await this.authInfo()
      const { derivedPassword } = await this.derive(password, authVersion, salt)
      await this.api().settingsEmail().change({ email, password: derivedPassword, authVersion })
    })
  }

  /** Clears every field that is absent or empty. */
  async updatePersonalInformation(information: Partial<PersonalRecord>): Promise<void> {
    const field = (name: keyof PersonalRecord) => information[name] || NONE
    await this.api()
      .personal()
      .change({
        city: field("city"),
        companyName: field("companyName"),
        country: field("country"),
        firstName: field("firstName"),
        lastName: field("lastName"),
        postalCode: field("postalCode"),
        street: field("street"),
        streetNumber: field("streetNumber"),
        vatId: field("vatId")
      })
  }

  delete({ twoFactorCode }: { twoFactorCode?: string }): Promise<void> {
    return this.api().delete({ twoFactorCode })
  }

  deleteAllVersionedFiles(): Promise<void> {
    return this.sdk._locks.intensive.hold(() => this.api().deleteVersions())
  }

  deleteEverything(): Promise<void> {
    return this.sdk._locks.intensive.hold(() => this.api().deleteAll())
  }

  didExportMasterKeys(): Promise<void> {
    return this.api().didExportMasterKeys()
  }

  /** Returns false if the platform rejects the API key. Other errors are rethrown. */
  async checkAPIKeyValidity(): Promise<boolean> {
    try {
      await this.api().account()
      return true
    } catch (error) {
      if (error instanceof APIError && error.rejectsKey) return false
      const message = error instanceof Error ? error.message.toLowerCase() : ""
      if (message.includes("api") && message.includes("key")) return false
      throw error
    }
  }

  /** Returns the recovery keys, which the user has to keep. */
  enableTwoFactorAuthentication({ twoFactorCode }: { twoFactorCode: string }): Promise<string> {
    return this.sdk._locks.auth.hold(async () => {
      const { recoveryKeys } = await this.api().twoFactorAuthentication().enable({ code: twoFactorCode })
      return recoveryKeys
    })
  }

  disableTwoFactorAuthentication({ twoFactorCode }: { twoFactorCode: string }): Promise<void> {
    return this.sdk._locks.auth.hold(() => this.api().twoFactorAuthentication().disable({ code: twoFactorCode }))
  }

  /** The newest entries before `timestamp`, which is in seconds. */
  async events({ timestamp, filter = "all" }: { timestamp?: number; filter?: string } = {}): Promise<OpenedEvent[]> {
    const lastTimestamp = timestamp || Math.floor(Date.now() / 1000) + 60
    const events = await this.api().events({ filter, lastTimestamp })
    return Promise.all(events.map(event => this.crypto().decrypt.event({ event })))
  }

  async event({ uuid }: { uuid: string }): Promise<OpenedEvent> {
    return this.crypto().decrypt.event({ event: await this.api().event({ uuid }) })
  }

  requestAffiliatePayout({ method, address }: { method: string; address: string }): Promise<void> {
    return this.sdk._locks.intensive.hold(() => this.api().affiliate().payout({ method, address }))
  }

  versioning({ enabled }: { enabled: boolean }): Promise<void> {
    return this.api().versioning({ enable: enabled })
  }

  loginAlerts({ enabled }: { enabled: boolean }): Promise<void> {
    return this.api().loginAlerts({ enable: enabled })
  }

  updateNickname({ nickname }: { nickname: string }): Promise<void> {
    return this.api().nickname({ nickname })
  }

  appearOffline({ enabled }: { enabled: boolean }): Promise<void> {
    return this.api().appearOffline({ appearOffline: enabled })
  }

  profile({ id }: { id: number }): Promise<ProfileRecord> {
    return this.api().profile({ id })
  }

  updateDesktopLastActive({ timestamp }: { timestamp: number }): Promise<void> {
    return this.api().lastActive().desktop({ timestamp })
  }

  /**
   * Returns the new API key. Old API keys are revoked. Only an `APIError` means for certain that the password has not
   * changed: after a connection error, for example, it may have changed anyway.
   */
  async changePassword({ currentPassword, newPassword }: PasswordChange): Promise<string> {
    const { config } = this.sdk
    const { email, masterKeys, privateKey, publicKey } = config
    if (!email || masterKeys.length === 0 || !privateKey || !publicKey) throw new Error("Invalid SDK config.")
    const [{ authVersion, salt: currentSalt }, salt] = await Promise.all([
      this.authInfo(),
      this.crypto().utils.generateRandomHexString(SALT_BYTES)
    ])
    if (![1, 2, 3].includes(authVersion)) throw new Error("Invalid auth version.")
    const [current, next] = await Promise.all([
      this.derive(currentPassword, authVersion, currentSalt),
      this.derive(newPassword, authVersion, salt)
    ])
    const newKey = next.derivedMasterKeys
    const keys =
      authVersion === 3
        ? [await this.openDEK(current.derivedMasterKeys)]
        : [newKey, ...(await completeMasterKeys(this.sdk, config)).filter(key => key !== newKey)]
    const [key, ...formerKeys] = keys
    const [sealedKeys, encryptedPrivateKey] = await Promise.all([
      // The platform's list has the current key last.
      this.crypto().encrypt.metadata({ metadata: [...formerKeys, key].join("|"), key: newKey }),
      this.crypto().encrypt.metadata({ metadata: privateKey, key })
    ])

    const { newAPIKey } = await this.api().settingsPassword().change({
      password: next.derivedPassword,
      currentPassword: current.derivedPassword,
      authVersion,
      salt,
      masterKeys: sealedKeys
    })
    config.masterKeys = keys
    config.apiKey = newAPIKey
    // The password has changed already, and the next sign-in repeats this step.
    await this.api()
      .keyPair()
      .update({ apiKey: newAPIKey, publicKey, encryptedPrivateKey })
      .catch(() => {})
    return newAPIKey
  }

  /** Polls until the platform grants the lock or `maxTries` is reached. */
  async acquireResourceLock({
    resource,
    lockUUID,
    maxTries = MAX_TRIES,
    tryTimeout = 1000
  }: ResourceLock & { maxTries?: number; tryTimeout?: number }): Promise<void> {
    for (let tries = 0; tries < maxTries; tries++) {
      const { acquired } = await this.api().lock({ uuid: lockUUID, type: "acquire", resource })
      if (acquired) return
      await sleep(tryTimeout)
    }
    throw new Error(`Could not acquire lock for resource ${resource}. Max tries of ${maxTries} reached.`)
  }

  async releaseResourceLock({ resource, lockUUID }: ResourceLock): Promise<void> {
    const { released } = await this.api().lock({ uuid: lockUUID, type: "release", resource })
    if (!released) throw new Error(`Could not release lock for resource ${resource} with lockUUID ${lockUUID}.`)
  }

  async refreshResourceLock({ resource, lockUUID }: ResourceLock): Promise<void> {
    const { refreshed } = await this.api().lock({ uuid: lockUUID, type: "refresh", resource })
    if (!refreshed) throw new Error(`Could not refresh lock for resource ${resource} with lockUUID ${lockUUID}.`)
  }

  async resourceLockStatus({ resource }: { resource: string }): Promise<"held" | "free" | undefined> {
    return (await this.api().lock({ uuid: await uuidv4(), type: "status", resource })).status
  }

  private api() {
    return this.sdk.api(3).user()
  }

  /** Returns the crypto functions of the next worker. They are not cached, because workers are assigned round-robin. */
  private crypto() {
    return this.sdk.getWorker().crypto
  }

  /** Fetches the account first, because the platform may return a different salt for a former email address. */
  private async authInfo() {
    const { email } = await this.account()
    return this.sdk.api(3).auth().info({ email })
  }

  private derive(rawPassword: string, authVersion: number, salt: string) {
    return this.crypto().utils.generatePasswordAndMasterKeyBasedOnAuthVersion({ rawPassword, authVersion, salt })
  }

  /**
   * Decrypts and verifies the data encryption key. It must never change, or all existing data would become unreadable.
   */
  private async openDEK(key: string): Promise<string> {
    const { dek } = await this.api().getDEK()
    if (!dek) throw new Error("DEK not found.")
    const opened = await this.crypto()
      .decrypt.metadata({ metadata: dek, key })
      .catch((error: unknown) => {
        throw error instanceof CannotOpenError ? new InputError("wrong_password", "Wrong password.") : error
      })
    if (opened !== this.sdk.config.masterKeys[0]) throw new Error("The stored data key is not the one of this account.")
    return opened
  }
}
