import { alerts } from "@/core/prompts/alerts"
import { askForPassword } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { getSDK } from "@/core/sdk/sdk"
import { authService } from "@/core/services/authService"
import { warnOfUnsavedData } from "@/core/storage/unsavedData"
import { translateMemoized } from "@/core/text/i18n"
import { ratePasswordStrength } from "@/core/utils/ratePasswordStrength"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { WorkerParams } from "@/worker/functions"

/** Prompts for the current and new password and changes it. Input is not trimmed, and an empty answer cancels. */
export async function changePassword(): Promise<void> {
  const confirmed = await confirm({
    title: translateMemoized("settings.security.prompts.changePassword1.title"),
    // The password change signs out, and revokes the key that saving needs.
    message: await withLoader(false, () =>
      warnOfUnsavedData(translateMemoized("settings.security.prompts.changePassword1.message"), true)
    )
  })
  if (!confirmed) return
  const currentPassword = await promptForPassword("currentPassword")
  if (!currentPassword) return
  const newPassword = await promptForPassword("newPassword")
  if (!newPassword) return
  const confirmation = await promptForPassword("confirmNewPassword")
  if (!confirmation) return

  if (newPassword !== confirmation) {
    return alerts.error(translateMemoized("settings.security.errors.passwordsDoNotMatch"))
  }
  if (ratePasswordStrength(newPassword).strength === "weak") {
    return alerts.error(translateMemoized("settings.security.errors.weak"))
  }
  await withLoader(false, async () => {
    await sendChange({ currentPassword, newPassword })
    // The API key changes with the password, so sign out. That also shows the welcome screen.
    await authService.logout({ disableAlertPrompt: true, disableLoader: true, willReturn: true })
  })
}

const promptForPassword = (password: "currentPassword" | "newPassword" | "confirmNewPassword"): Promise<string> =>
  askForPassword({
    title: `settings.security.prompts.${password}.title`,
    placeholder: `settings.security.prompts.${password}.placeholder`
  })

/**
 * Fails only if the password has not changed. The platform may have accepted the new one although its response was
 * lost or the worker was killed. Every password has a salt of its own, which shows what really happened. If the platform
 * refused, a new salt means that another device has changed the password.
 */
async function sendChange(passwords: WorkerParams<"changePassword">): Promise<void> {
  // Use the app's own SDK, because the worker may be killed.
  const sdk = await getSDK()
  const { email } = await sdk.user().account()
  const fetchSalt = async () => (await sdk.api(3).auth().info({ email })).salt
  const formerSalt = await fetchSalt()
  try {
    await nodeWorker.proxy("changePassword", passwords)
  } catch (error) {
    if (error instanceof Error && error.name === "APIError") throw error
    const salt = await fetchSalt().catch(() => {
      throw isConnectionError(error) ? new Error(translateMemoized("settings.security.errors.unknownOutcome")) : error
    })
    if (salt === formerSalt) throw error
  }
}
