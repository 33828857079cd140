import { showError } from "@/core/prompts/alerts"
import { askForCode } from "@/core/prompts/askForText"
import { exportTextFile } from "@/core/services/exportTextFile"
import { offerCopy } from "@/core/services/offerCopy"
import { translateMemoized } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { forgetMissingRecoveryKeys, markRecoveryKeysMissing } from "@/features/account/missingRecoveryKeys"
import { accountQueryGet, fetchData as fetchAccount } from "@/features/account/queries/account"
import { changeAccount } from "../changeAccount"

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
    if (enabled) return exportRecoveryKeys(await enable(twoFactorCode))
    await nodeWorker.proxy("disableTwoFactorAuthentication", { twoFactorCode })
    forgetMissingRecoveryKeys()
  })
}

/**
 * Returns the recovery keys. If only the response was lost or unreadable, two-factor authentication is on although nobody
 * has the keys, and a user who then lost the authenticator would be locked out.
 */
async function enable(twoFactorCode: string): Promise<string> {
  // Stored before the request, so that the screen still knows it if the app is killed now.
  markRecoveryKeysMissing()
  try {
    return await nodeWorker.proxy("enableTwoFactorAuthentication", { twoFactorCode })
  } catch (error) {
    const isRefused = error instanceof Error && error.name === "APIError"
    if (isRefused) forgetMissingRecoveryKeys()
    const account = isRefused ? null : await fetchAccount().catch(() => null)
    if (!account?.settings.twoFactorEnabled) throw error
    // An earlier fetch of the account may have ended meanwhile, and found two-factor authentication still off.
    markRecoveryKeysMissing()
    throw new Error(translateMemoized("settings.twoFactorAuth.recoveryKeysMissing"), { cause: error })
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
    forgetMissingRecoveryKeys()
  } catch (error) {
    showError(error)
    // The dialog is not awaited, so that the account is refetched and the loader closes while it is open.
    void offerCopy({ title: translateMemoized("settings.twoFactorAuth.items.2fa"), message: keys }, keys).then(
      forgetMissingRecoveryKeys
    )
  }
}
