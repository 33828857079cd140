import { alerts, showError } from "@/core/prompts/alerts"
import { askForCode } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { usePromptsLocked } from "@/core/prompts/prompt"
import { authService } from "@/core/services/authService"
import { exportTextFile } from "@/core/services/exportTextFile"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { translateMemoized } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { clipboard } from "@/device/clipboard"
import { accountQueryGet, fetchData as fetchAccount } from "@/features/account/queries/account"
import { changeAccount } from "../changeAccount"

/** Set while two-factor authentication may be on without the user having the recovery keys. */
export const KEYS_MISSING_KEY = "twoFactorRecoveryKeysMissing"

const keysArrived = (): void => mmkvInstance.delete(KEYS_MISSING_KEY)

/** The address that authenticator apps read from the QR code. */
export const keyURI = (email: string, key: string): string =>
  `otpauth://totp/Orvex:${encodeURIComponent(email)}?secret=${encodeURIComponent(key)}&issuer=Orvex&digits=6&period=30&algorithm=SHA1`

export async function setTwoFactorEnabled(enabled: boolean): Promise<void> {
  const twoFactorCode = await askForCode({
    title: "settings.twoFactorAuth.prompts.enable.title",
    placeholder: "settings.twoFactorAuth.prompts.enable.placeholder"
  })
  if (!twoFactorCode) return
  await changeAccount(async () => {
    if (!enabled) return nodeWorker.proxy("disableTwoFactorAuthentication", { twoFactorCode })
    await exportRecoveryKeys(await enable(twoFactorCode))
  })
}

/**
 * Returns the recovery keys. If only the response was lost, two-factor authentication is on although nobody has the
 * keys, and a user who then lost the authenticator would be locked out.
 */
async function enable(twoFactorCode: string): Promise<string> {
  // Stored before the request, so that the screen still knows it if the app is killed now.
  mmkvInstance.set(KEYS_MISSING_KEY, true)
  try {
    return await nodeWorker.proxy("enableTwoFactorAuthentication", { twoFactorCode })
  } catch (error) {
    if (!isConnectionError(error)) keysArrived()
    const account = isConnectionError(error) ? await fetchAccount().catch(() => null) : null
    throw account?.settings.twoFactorEnabled
      ? new Error(translateMemoized("settings.twoFactorAuth.recoveryKeysMissing"))
      : error
  }
}

/** Returns whether the key is on the clipboard, and shows the outcome either way. */
export async function copyKey(key: string): Promise<boolean> {
  try {
    await clipboard.setText(key)
    alerts.normal(translateMemoized("settings.twoFactorAuth.copied"))
    return true
  } catch (error) {
    showError(error)
    return false
  }
}

/** The platform returns the recovery keys only once, so they are shown on screen when the file cannot be shared. */
async function exportRecoveryKeys(keys: string): Promise<void> {
  const email = accountQueryGet()?.account.email ?? ""
  try {
    await exportTextFile({
      name: `${sanitizeFileName(`Two_Factor_Recovery_Keys_${email}_${Date.now()}`)}.txt`,
      mime: "text/plain",
      getText: () => keys
    })
    keysArrived()
  } catch (error) {
    showError(error)
    // The dialog is not awaited, so that the account is refetched and the loader closes while it is open.
    void showRecoveryKeys(keys).then(keysArrived)
  }
}

/** Reopens the dialog when copying fails, or when the app lock closed it, for example while the user took notes. */
async function showRecoveryKeys(keys: string): Promise<void> {
  while (authService.getIsAuthed()) {
    if (await confirm({ title: translateMemoized("settings.twoFactorAuth.items.2fa"), message: keys })) {
      if (await copyKey(keys)) return
    } else if (usePromptsLocked.getState()) {
      await appUnlocked()
    } else {
      return
    }
  }
}

const appUnlocked = (): Promise<void> =>
  new Promise(resolve => {
    const unsubscribe = usePromptsLocked.subscribe(isLocked => {
      if (isLocked) return
      unsubscribe()
      resolve()
    })
  })
