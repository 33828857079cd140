/*
 * Draws the top level of the settings from two queries, one for the account and one for the
 * documents provider's switch. The account picks one of three outcomes: the full list, the list in
 * its loading state, or the reduced screen that still offers signing out. Most rows are plain
 * links built by one helper, while the account row and the provider row are written out because
 * they carry live values. The provider's toggle shows the queried state and passes a change on to
 * `setDocumentsProviderEnabled`, so it keeps no state of its own here.
 */
import type { Href } from "expo-router"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { useAccountQuery } from "@/features/account/queries/account"
import { Toggle } from "@/ui/controls/toggle"
import type { IconName } from "@/ui/icon"
import { IconTile } from "@/ui/iconTile"
import { type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { AccountAvatar } from "./accountAvatar"
import { setDocumentsProviderEnabled } from "./protection/documentsProvider"
import { useFileProviderEnabledQuery } from "./queries/fileProviderEnabled"
import { SettingsWithoutAccount } from "./settingsWithoutAccount"
import { storageUsage } from "./storageUsage"
import { usePlaceholderStatus } from "./usePlaceholderStatus"

/** The root of the settings. It fetches the account; the screens behind it only read the cached copy. */
export function Settings() {
  const { data, status, failureCount } = useAccountQuery()
  const account = data?.account
  // True from the first failed attempt and not only once the query gives up: with `status` still
  // "pending" and `failureCount` at 1, the right side already holds. Offline, the left side turns
  // a pending status into "error" even when `failureCount` is 0. The hook has to stay on the left
  // of `||`, since on the right it would be skipped whenever the count is above 0, and React needs
  // the same hooks in the same order at each render.
  const hasFailed = usePlaceholderStatus(status) === "error" || failureCount > 0
  // Until the query has an answer the toggle is drawn as off.
  const { data: isProviderEnabled = false } = useFileProviderEnabledQuery()
  // Both conditions are needed. With a cached account a failed refetch keeps the full list, and
  // without an account the reduced screen waits for a failure, so a normal first load shows the
  // loading list instead. The return also has to stay below the hooks above, or their number would
  // change between renders.
  if (!account && hasFailed) return <SettingsWithoutAccount />
  // The rows are built even while `account` is undefined, hence the fallbacks: the title becomes
  // an empty string, and `storageUsage(undefined)` uses its defaults of 0, which gives a
  // percentage of "0.00". `loading` is true for exactly that time.
  return (
    <SettingsList
      title={translateMemoized("settings.index.title")}
      loading={!account}
      items={[
        {
          id: "account",
          testID: "settings.account",
          title: account?.email ?? "",
          subTitle: storageUsage(account),
          leftView: <AccountAvatar url={account?.avatarURL} />,
          href: "/settings/account"
        },
        "gap-0",
        link("security", "lock-outline", "/settings/security"),
        link("events", "format-list-bulleted", "/settings/events"),
        "gap-1",
        link("cameraUpload", "image-outline", "/photosSettings"),
        {
          id: "fileProvider",
          testID: "settings.fileProvider",
          title: translateMemoized("settings.index.items.documentsProvider"),
          subTitle: translateMemoized("settings.index.items.documentsProviderInfo"),
          leftView: <IconTile name="folder-open" />,
          rightView: (
            <View testID="home.settings.fileProvider.toggle">
              <Toggle
                value={isProviderEnabled}
                onValueChange={enabled => void setDocumentsProviderEnabled(enabled).catch(showError)}
              />
            </View>
          )
        },
        "gap-2",
        link("contacts", "account-multiple-outline", "/settings/contacts"),
        "gap-3",
        link("appearance", "wrench-outline", "/settings/appearance"),
        link("advanced", "cog-outline", "/settings/advanced")
      ]}
    />
  )
}

/**
 * Builds a row that only navigates. `screen` serves as the row's id, as the end of its test ID and
 * as the end of its title's key: "events" gives `settings.events` and
 * `settings.index.items.events`. A new name in the union therefore needs a text under that key in
 * the catalogues. The address is passed separately because it need not match the name, as with
 * "cameraUpload", which opens `/photosSettings`.
 */
const link = (
  screen: "security" | "events" | "cameraUpload" | "contacts" | "appearance" | "advanced",
  icon: IconName,
  href: Href
): SettingsItem => ({
  id: screen,
  testID: `settings.${screen}`,
  title: translateMemoized(`settings.index.items.${screen}`),
  leftView: <IconTile name={icon} />,
  href
})
