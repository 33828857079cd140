/*
 * Shows the security settings as a fixed list of rows, of which two run an action on the spot and
 * two open a further screen. The account decides only whether the list shows as loading; no row
 * takes a value from it. Both actions start from a row's press handler and report a failure
 * through `showError`. The export of the master keys has a confirmation in front of it here, while
 * the password change is handed over directly.
 */
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { confirmAccountPrompt } from "@/features/account/confirmAccountPrompt"
import { exportMasterKeys } from "@/features/account/exportMasterKeys"
import { IconTile } from "@/ui/iconTile"
import { type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { changePassword } from "./changePassword"
import { useCachedAccount } from "./useCachedAccount"

export function Security() {
  // Only `loading` is taken, so a failed refetch of the account does not bring the loader back
  // over rows that need no account data.
  const { loading } = useCachedAccount()
  return <SettingsList title={translateMemoized("settings.security.title")} loading={loading} items={items()} />
}

/**
 * A function and not a constant, so that the titles are looked up at each render instead of once
 * when the module loads.
 */
const items = (): SettingsItem[] => [
  {
    id: "0",
    title: translateMemoized("settings.security.items.changePassword"),
    leftView: <IconTile name="lock-outline" />,
    // Nobody awaits the promise, so the `catch` has to be here: without it a rejection would go
    // unhandled and the user would see no message.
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
    // This one `catch` covers both the confirmation and the export, because `confirmExport` lets
    // errors from either pass through.
    onPress: () => void confirmExport().catch(showError)
  }
]

async function confirmExport(): Promise<void> {
  // The export starts only after the prompt has resolved to a truthy value. Any other answer ends
  // the function quietly, with no error to show.
  if (await confirmAccountPrompt("exportMasterKeys2")) await exportMasterKeys()
}
