import { alerts, showError } from "@/core/prompts/alerts"
import { askForPassword } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { ratePasswordStrength } from "@/core/utils/ratePasswordStrength"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { confirmAccountPrompt } from "@/features/account/confirmAccountPrompt"
import { exportMasterKeys } from "@/features/account/exportMasterKeys"
import { IconTile } from "@/ui/iconTile"
import { type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { useCachedAccount } from "./useCachedAccount"

export function Security() {
  const { loading } = useCachedAccount()
  return <SettingsList title={translateMemoized("settings.security.title")} loading={loading} items={items()} />
}

const items = (): SettingsItem[] => [
  {
    id: "0",
    title: translateMemoized("settings.security.items.changePassword"),
    leftView: <IconTile name="lock-outline" />,
    onPress: () => void changePassword().catch(showError)
  },
  {
    id: "1",
    title: translateMemoized("settings.security.items.2fa"),
    leftView: <IconTile name="shield-outline" />,
    href: "/settings/security/twoFactor"
  },
  {
    id: "2",
    title: translateMemoized("settings.security.items.biometricAuth"),
    leftView: <IconTile name="lock-open-alert-outline" />,
    href: "/settings/security/biometric"
  },
  {
    id: "3",
    title: translateMemoized("settings.security.items.exportMasterKeys"),
    leftView: <IconTile name="key-outline" />,
    onPress: () => void confirmExport().catch(showError)
  }
]

/** Prompts for the current and new password and changes it. Input is not trimmed, and an empty answer cancels. */
async function changePassword(): Promise<void> {
  const confirmed = await confirm({
    title: translateMemoized("settings.security.prompts.changePassword1.title"),
    message: translateMemoized("settings.security.prompts.changePassword1.message")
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
    await nodeWorker.proxy("changePassword", { currentPassword, newPassword })
    // The API key changes with the password, so sign out. That also shows the welcome screen.
    await authService.logout({ disableAlertPrompt: true, disableLoader: true })
  })
}

const promptForPassword = (password: "currentPassword" | "newPassword" | "confirmNewPassword"): Promise<string> =>
  askForPassword({
    title: `settings.security.prompts.${password}.title`,
    placeholder: `settings.security.prompts.${password}.placeholder`
  })

async function confirmExport(): Promise<void> {
  if (await confirmAccountPrompt("exportMasterKeys2")) await exportMasterKeys()
}
