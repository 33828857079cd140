import { isBuilt } from "@/core/notBuilt"
import { alerts, showError } from "@/core/prompts/alerts"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { useQueriesClosed } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { ratePasswordStrength } from "@/core/utils/ratePasswordStrength"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { confirmAccountPrompt } from "@/features/account/confirmAccountPrompt"
import { exportMasterKeys } from "@/features/account/exportMasterKeys"
import { useAccountQuery } from "@/features/account/queries/account"
import { IconTile } from "@/ui/iconTile"
import { type SettingsItem, SettingsList } from "@/ui/lists/settingsList"

export function Security() {
  const { data } = useAccountQuery({ enabled: false })
  // Under the loader of a sign-out the rows stay as they are.
  const isSigningOut = useQueriesClosed()
  const built = items().filter(({ href }) => typeof href !== "string" || isBuilt(href.slice(1)))
  return (
    <SettingsList title={translateMemoized("settings.security.title")} loading={!data && !isSigningOut} items={built} />
  )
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

/** Passwords are taken as they are typed. Whoever leaves one out changes nothing. */
async function changePassword(): Promise<void> {
  const confirmed = await confirm({
    title: translateMemoized("settings.security.prompts.changePassword1.title"),
    message: translateMemoized("settings.security.prompts.changePassword1.message")
  })
  if (!confirmed) return
  const currentPassword = await askFor("currentPassword")
  if (!currentPassword) return
  const newPassword = await askFor("newPassword")
  if (!newPassword) return
  const confirmation = await askFor("confirmNewPassword")
  if (!confirmation) return

  if (newPassword !== confirmation) {
    return alerts.error(translateMemoized("settings.security.errors.passwordsDoNotMatch"))
  }
  if (ratePasswordStrength(newPassword).strength === "weak") {
    return alerts.error(translateMemoized("settings.security.errors.weak"))
  }
  await withLoader(false, async () => {
    await nodeWorker.proxy("changePassword", { currentPassword, newPassword })
    // The key has changed with it. The login flag leads to the welcome screen.
    await authService.logout({ disableAlertPrompt: true, disableLoader: true })
  })
}

async function askFor(password: "currentPassword" | "newPassword" | "confirmNewPassword"): Promise<string> {
  const answer = await inputPrompt({
    title: translateMemoized(`settings.security.prompts.${password}.title`),
    materialIcon: { name: "lock-outline" },
    prompt: {
      type: "secure-text",
      keyboardType: "default",
      defaultValue: "",
      placeholder: translateMemoized(`settings.security.prompts.${password}.placeholder`)
    }
  })
  return answer.cancelled ? "" : answer.text
}

async function confirmExport(): Promise<void> {
  if (await confirmAccountPrompt("exportMasterKeys2")) await exportMasterKeys()
}
