import { showError } from "@/core/prompts/alerts"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { useAccountQuery } from "@/features/account/queries/account"
import { COLORS } from "@/ui/colors"
import { IconTile } from "@/ui/iconTile"
import { SettingsList } from "@/ui/lists/settingsList"

/** Until the real index comes: without it nobody could sign out. */
export function SettingsIndex() {
  // The screens behind it only read what this one has loaded, also when the app was opened at this address.
  useAccountQuery()
  return (
    <SettingsList
      title={translateMemoized("settings.index.title")}
      items={[
        {
          id: "security",
          title: translateMemoized("settings.index.items.security"),
          leftView: <IconTile name="shield-outline" />,
          href: "/settings/security"
        },
        "gap-1",
        {
          id: "logout",
          title: translateMemoized("settings.account.items.logout"),
          leftView: <IconTile name="logout" color={COLORS.light.destructive} />,
          destructive: true,
          onPress: () => void authService.logout().catch(showError)
        }
      ]}
    />
  )
}
