import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { SettingsList } from "@/ui/lists/settingsList"
import { Text } from "@/ui/text"
import { accountActions } from "./account/accountActions"

/** Replaces the settings while the account is neither cached nor can be fetched, so that the user can still sign out. */
export function SettingsWithoutAccount() {
  const online = useHasInternet()
  return (
    <SettingsList
      title={translateMemoized("settings.index.title")}
      items={[
        {
          id: "logout",
          title: translateMemoized("settings.account.items.logout"),
          destructive: true,
          onPress: () => void accountActions.signOut().catch(showError)
        }
      ]}
      listFooter={
        <Text variant="subhead" className="text-center text-muted-foreground">
          {translateMemoized(online ? "listEmpty.error" : "errors.youAreOffline")}
        </Text>
      }
    />
  )
}
