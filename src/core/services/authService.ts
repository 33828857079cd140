import { files } from "@/device/files"
import { Semaphore } from "@/sdk/semaphore"
import type { SDKConfig } from "@/worker/records"
import { ANONYMOUS_SDK_CONFIG, AUTHED_STORAGE_KEY, SDK_CONFIG_STORAGE_KEY } from "../constants"
import { alerts, showError } from "../prompts/alerts"
import { confirm } from "../prompts/confirm"
import { withLoader } from "../prompts/fullScreenLoadingModal"
import { inputPrompt } from "../prompts/inputPrompt"
import { openQueries } from "../query/closeQueries"
import { reinitSDK } from "../sdk/sdk"
import { mmkvInstance } from "../storage/mmkvInstance"
import { paths } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { t, type TextKey, translateMemoized, waitForInitialization } from "../text/i18n"
import { sanitizeFileName } from "../utils/fileNames"
import { nodeWorker } from "../worker/nodeWorker"
import { assets } from "./assets"
import { exportTextFile } from "./exportTextFile"
import { fileProvider } from "./fileProvider"
import { askOnRefusedKey } from "./refusedKey"
import { isSignOutUnfinished, signOut } from "./signOut"
import { thumbnails } from "./thumbnails"

export type SetupResult = { isAuthed: false } | { isAuthed: true; sdkConfig: SDKConfig }

/** Stands for "no code". */
const NO_CODE = "ZZZZZZ"
const KEY_MARK = "_VALID_ORVEX_MASTERKEY_"

interface Quiet {
  disableLoader?: boolean
  disableAlert?: boolean
}

/** Who is signed in. The login flag decides what the user sees; the stored configuration is what both SDKs run for. */
export class AuthService {
  private readonly setupMutex = new Semaphore(1)
  private leftoversRemoved = false

  /** At every start, and for the account of a sign-in. The background task has no worker. Asks the network for nothing. */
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
        // A sign-in brings its own configuration.
        if (!sdkConfig) isAuthed = false
      }
      if (!background) {
        await nodeWorker.start()
        // An app without pictures is better than none.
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

  /** The placeholder when there is none, or an unreadable one: the platform then refuses it, and the app asks to sign out. */
  getSDKConfig(): SDKConfig {
    try {
      const config: unknown = JSON.parse(mmkvInstance.getString(SDK_CONFIG_STORAGE_KEY) ?? "")
      return typeof config === "object" && config !== null ? (config as SDKConfig) : ANONYMOUS_SDK_CONFIG
    } catch {
      return ANONYMOUS_SDK_CONFIG
    }
  }

  /** Whether somebody is signed in afterwards. Tells every failure itself. */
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
        alerts.error(error.message)
        return false
      }
    }
    const code = await askFor("lock-outline", "auth.prompts.2fa.title", "auth.prompts.2fa.placeholder")
    return code !== null && this.login({ ...params, twoFactorCode: code })
  }

  async register({
    disableLoader,
    disableAlert,
    ...params
  }: { email: string; password: string } & Quiet): Promise<void> {
    await withLoader(disableLoader, () => nodeWorker.proxy("register", params))
    if (!disableAlert) alerts.normal(translateMemoized("auth.registrationSuccessful"))
  }

  resendConfirmation = (options: { email?: string } & Quiet = {}): Promise<void> =>
    this.sendMail("resendConfirmation", options)

  forgotPassword = (options: { email?: string } & Quiet = {}): Promise<void> => this.sendMail("forgotPassword", options)

  /** Deletes all that the device holds of the account. */
  async logout({ disableAlertPrompt, disableLoader }: { disableAlertPrompt?: boolean; disableLoader?: boolean } = {}) {
    const prompt = {
      title: translateMemoized("settings.account.prompts.logout.title"),
      message: translateMemoized("settings.account.prompts.logout.message")
    }
    if (await confirm(prompt, { disableAlertPrompt })) await withLoader(disableLoader, signOut)
  }

  /** Answers the file's path, or null after a failure that it has told. A shared file is gone afterwards. */
  async exportMasterKeys({
    disableLoader,
    disableSharing
  }: { disableLoader?: boolean; disableSharing?: boolean } = {}) {
    try {
      const { email, masterKeys, userId } = this.getSDKConfig()
      return await exportTextFile({
        name: `${sanitizeFileName(email)}.masterKeys.txt`,
        mime: "text/plain",
        getText: () => masterKeys.map(key => `${KEY_MARK}${key}@${userId}${KEY_MARK}`).join("|"),
        disableLoader,
        disableSharing
      })
    } catch (error) {
      showError(error)
      return null
    }
  }

  /** The flag comes last: it brings up the signed-in screens. */
  private async signIn(sdkConfig: SDKConfig): Promise<void> {
    try {
      await this.setup({ isAuthed: true, sdkConfig })
      openQueries()
      this.setSDKConfig(sdkConfig)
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
    { email, disableLoader, disableAlert }: { email?: string } & Quiet
  ): Promise<void> {
    const address =
      email ?? (await askFor("email-outline", `auth.prompts.${mail}.title`, `auth.prompts.${mail}.placeholder`))
    if (address === null) return
    await withLoader(disableLoader, () => nodeWorker.proxy(mail, { email: address }))
    if (!disableAlert) alerts.normal(t(`auth.prompts.${mail}.success`, { email: address }))
  }

  private async removeLeftovers(): Promise<void> {
    if (this.leftoversRemoved) return
    this.leftoversRemoved = true
    await optional(paths.removeLeftovers())
  }
}

export const authService = new AuthService()
export default authService

askOnRefusedKey(authService)

/** null when the user cancels or enters nothing. */
async function askFor(icon: "lock-outline" | "email-outline", title: TextKey, placeholder: TextKey) {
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

/** For what the app can do without. */
const optional = (work: Promise<unknown>): Promise<unknown> => work.catch(() => {})
