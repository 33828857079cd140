import { files } from "@/device/files"
import { Semaphore } from "@/sdk/semaphore"
import type { SDKConfig } from "@/worker/records"
import { ANONYMOUS_SDK_CONFIG, AUTHED_STORAGE_KEY, SDK_CONFIG_STORAGE_KEY } from "../constants"
import { alerts, showError } from "../prompts/alerts"
import { confirm } from "../prompts/confirm"
import { withLoader } from "../prompts/fullScreenLoadingModal"
import { inputPrompt } from "../prompts/inputPrompt"
import { openQueries } from "../query/closeQueries"
import { reinitSDK, setSDKEmail } from "../sdk/sdk"
import { returnShots, undeliveredFiles } from "../storage/cameraShots"
import { mmkvInstance } from "../storage/mmkvInstance"
import { paths } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { warnOfUnsavedData } from "../storage/unsavedData"
import { t, type TextKey, translateMemoized, waitForInitialization } from "../text/i18n"
import { sanitizeFileName } from "../utils/fileNames"
import { nodeWorker } from "../worker/nodeWorker"
import { assets } from "./assets"
import { exportTextFile } from "./exportTextFile"
import { fileProvider } from "./fileProvider"
import { offerSignOutOnRejectedKey } from "./rejectedKey"
import { forgetUnfinishedSignOut, isSignOutUnfinished, signOut } from "./signOut"
import { thumbnails } from "./thumbnails"

type SetupResult = { isAuthed: false } | { isAuthed: true; sdkConfig: SDKConfig }

/** The placeholder that is sent when there is no two-factor code. */
const NO_CODE = "ZZZZZZ"
const MASTER_KEY_MARKER = "_VALID_ORVEX_MASTERKEY_"

interface FeedbackOptions {
  disableLoader?: boolean
  disableAlert?: boolean
}

/**
 * Manages the session. The login flag decides which screens are shown, and the stored configuration is used by the SDKs
 * of both the app and the worker.
 */
export class AuthService {
  private readonly setupMutex = new Semaphore(1)
  private leftoversRemoved = false

  /**
   * Initializes the SDKs and local storage at every start and after a sign-in, without any network request. With
   * `background` the worker is not started.
   */
  async setup({
    background = false,
    isAuthed = this.getIsAuthed(),
    sdkConfig
  }: { background?: boolean; isAuthed?: boolean; sdkConfig?: SDKConfig } = {}): Promise<SetupResult> {
    await this.setupMutex.acquire()
    try {
      await this.removeLeftovers()
      if (isSignOutUnfinished()) {
        if (!background) await nodeWorker.start().then(() => optional(signOut()))
        // After completing an earlier sign-out the user is signed out, unless a new sign-in passed its
        // configuration.
        if (!sdkConfig) isAuthed = false
      }
      if (!background) {
        await nodeWorker.start()
        // The app must start even if thumbnails or assets fail to load.
        await Promise.all([waitForInitialization(), ...[thumbnails.warmupCache(), assets.initialize()].map(optional)])
      }
      if (!isAuthed) {
        await fileProvider.disable()
        return { isAuthed: false }
      }
      const account = sdkConfig ?? this.getSDKConfig()
      await this.useAccount(account, background)
      if (!background) void optional(sqlite.offlineFiles.verify())
      return { isAuthed: true, sdkConfig: account }
    } finally {
      this.setupMutex.release()
    }
  }

  setIsAuthed(isAuthed: boolean): void {
    mmkvInstance.set(AUTHED_STORAGE_KEY, isAuthed)
  }

  getIsAuthed(): boolean {
    return mmkvInstance.getBoolean(AUTHED_STORAGE_KEY) ?? false
  }

  setSDKConfig(config: SDKConfig): void {
    mmkvInstance.set(SDK_CONFIG_STORAGE_KEY, JSON.stringify(config))
  }

  /**
   * Returns the stored configuration, or the anonymous one if it is missing or unreadable. The platform rejects
   * that one, and the app then offers to sign out.
   */
  getSDKConfig(): SDKConfig {
    try {
      const config: unknown = JSON.parse(mmkvInstance.getString(SDK_CONFIG_STORAGE_KEY) ?? "")
      return typeof config === "object" && config !== null ? (config as SDKConfig) : ANONYMOUS_SDK_CONFIG
    } catch {
      return ANONYMOUS_SDK_CONFIG
    }
  }

  /**
   * Stores the account's current email address, which another device may have changed. Passwords are checked with it,
   * and somebody else can register a former one.
   */
  updateEmail(email: string): void {
    const config = this.getSDKConfig()
    if (!this.getIsAuthed() || config.email === email) return
    this.setSDKConfig({ ...config, email })
    setSDKEmail(email)
  }

  /** Signs in, asking for a two-factor code if needed. Shows errors itself and returns whether it succeeded. */
  async login(params: {
    email: string
    password: string
    twoFactorCode?: string
    disableLoader?: boolean
  }): Promise<boolean> {
    const { email, password, twoFactorCode = NO_CODE, disableLoader } = params
    try {
      await withLoader(disableLoader, async () => {
        const sdkConfig = await nodeWorker.proxy("login", { email, password, twoFactorCode })
        await this.signIn(sdkConfig)
      })
      return true
    } catch (error) {
      if (!(error instanceof Error)) return false
      if (!/please enter your two factor authentication code/i.test(error.message)) {
        showError(error)
        return false
      }
    }
    const code = await promptForText("lock-outline", "auth.prompts.2fa.title", "auth.prompts.2fa.placeholder")
    return code !== null && this.login({ ...params, twoFactorCode: code })
  }

  async register({
    disableLoader,
    disableAlert,
    ...params
  }: { email: string; password: string } & FeedbackOptions): Promise<void> {
    await withLoader(disableLoader, () => nodeWorker.proxy("register", params))
    if (!disableAlert) alerts.normal(translateMemoized("auth.registrationSuccessful"))
  }

  resendConfirmation = (options: { email?: string } & FeedbackOptions = {}): Promise<void> =>
    this.sendMail("resendConfirmation", options)

  forgotPassword = (options: { email?: string } & FeedbackOptions = {}): Promise<void> =>
    this.sendMail("forgotPassword", options)

  /**
   * Signs out after a confirmation, and deletes all of the account's data from the device. The question names what could
   * not be saved. `isKeyRejected` means that the app itself proposes this, and the question then says why. With
   * `willReturn`, photos from the camera that have not arrived are kept for the user's next sign-in.
   */
  async logout({
    disableAlertPrompt,
    disableLoader,
    isKeyRejected = false,
    willReturn = isKeyRejected
  }: { disableAlertPrompt?: boolean; disableLoader?: boolean; isKeyRejected?: boolean; willReturn?: boolean } = {}) {
    if (!disableAlertPrompt) {
      const reason = translateMemoized(`settings.account.prompts.logout.${isKeyRejected ? "revoked" : "message"}`)
      const message = await withLoader(disableLoader, () => warnOfUnsavedData(reason, willReturn))
      if (!(await confirm({ title: translateMemoized("settings.account.prompts.logout.title"), message }))) return
    }
    await withLoader(disableLoader, () => signOut(willReturn ? this.getSDKConfig().userId : undefined))
  }

  /**
   * Returns the path of the exported file, or null after showing an error. The file is deleted once it has been shared.
   */
  async exportMasterKeys({
    disableLoader,
    disableSharing
  }: { disableLoader?: boolean; disableSharing?: boolean } = {}) {
    try {
      const { email, masterKeys, userId } = this.getSDKConfig()
      return await exportTextFile({
        name: `${sanitizeFileName(email)}.masterKeys.txt`,
        mime: "text/plain",
        getText: () => masterKeys.map(key => `${MASTER_KEY_MARKER}${key}@${userId}${MASTER_KEY_MARKER}`).join("|"),
        disableLoader,
        disableSharing
      })
    } catch (error) {
      showError(error)
      return null
    }
  }

  /** Signs in with a configuration. The login flag is set last, because it makes the signed-in screens mount. */
  private async signIn(sdkConfig: SDKConfig): Promise<void> {
    try {
      await this.setup({ isAuthed: true, sdkConfig })
      openQueries()
      forgetUnfinishedSignOut()
      this.setSDKConfig(sdkConfig)
      returnShots(sdkConfig.userId)
      this.setIsAuthed(true)
    } catch (error) {
      await optional(this.useAccount(ANONYMOUS_SDK_CONFIG, false))
      throw error
    }
  }

  private async useAccount(sdkConfig: SDKConfig, background: boolean): Promise<void> {
    const tmpPath = files.cache
    reinitSDK({ ...sdkConfig, connectToSocket: false, metadataCache: true, tmpPath })
    if (!background) await nodeWorker.proxy("reinitSDK", { sdkConfig, tmpPath })
  }

  private async sendMail(
    mail: "resendConfirmation" | "forgotPassword",
    { email, disableLoader, disableAlert }: { email?: string } & FeedbackOptions
  ): Promise<void> {
    const address =
      email ?? (await promptForText("email-outline", `auth.prompts.${mail}.title`, `auth.prompts.${mail}.placeholder`))
    if (address === null) return
    await withLoader(disableLoader, () => nodeWorker.proxy(mail, { email: address }))
    if (!disableAlert) alerts.normal(t(`auth.prompts.${mail}.success`, { email: address }))
  }

  private async removeLeftovers(): Promise<void> {
    if (this.leftoversRemoved) return
    this.leftoversRemoved = true
    // What the camera had taken when the app ended behind it is delivered once the screens are mounted.
    await optional(undeliveredFiles().then(kept => paths.removeLeftovers(kept)))
  }
}

export const authService = new AuthService()
export default authService

offerSignOutOnRejectedKey(authService)

/** Prompts for a text. Returns null if the user cancels or enters nothing. */
async function promptForText(icon: "lock-outline" | "email-outline", title: TextKey, placeholder: TextKey) {
  const answer = await inputPrompt({
    title: translateMemoized(title),
    materialIcon: { name: icon },
    prompt: {
      type: icon === "lock-outline" ? "secure-text" : "plain-text",
      keyboardType: icon === "lock-outline" ? "default" : "email-address",
      defaultValue: "",
      placeholder: translateMemoized(placeholder)
    }
  })
  return answer.cancelled ? null : answer.text.trim() || null
}

/** Ignores the failure of a step that the app can do without. */
const optional = (work: Promise<unknown>): Promise<unknown> => work.catch(() => {})
