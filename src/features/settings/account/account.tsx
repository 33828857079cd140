/*
 * Shows the account settings as one list, built from the cached account and settings on each
 * render. A row either opens a route through `href`, starts an account action by name through
 * `run`, or holds a toggle that passes its new value straight to a setter of `accountActions`. The
 * screen keeps no state of its own, so what it shows changes only when the cached data does.
 */
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { contactName } from "@/core/utils/texts"
import { Toggle } from "@/ui/controls/toggle"
import { SettingsList } from "@/ui/lists/settingsList"
import { AccountAvatar } from "../accountAvatar"
import { useCachedAccount } from "../useCachedAccount"
import { accountActions } from "./accountActions"

export function Account() {
  const { account, settings, loading } = useCachedAccount()
  // Serves as both the title of the avatar row and the value of the nickname row, so the latter
  // shows the result of `contactName` and not the bare `nickName`. Both arguments are undefined
  // while there is no account.
  const displayName = contactName(account?.email, account?.nickName)
  // The rows are built even while `account` or `settings` is missing: texts and toggle values are
  // then undefined, and the two storage sizes are formatted from 0. Ids and `gap-` strings are all
  // different within the list, so keep a new one distinct too.
  return (
    <SettingsList
      title={translateMemoized("settings.account.title")}
      loading={loading}
      items={[
        {
          id: "avatar",
          title: displayName,
          subTitle: translateMemoized("settings.account.items.changeAvatar"),
          leftView: <AccountAvatar url={account?.avatarURL} />,
          onPress: run("changeAvatar")
        },
        "gap-0",
        {
          id: "email",
          title: translateMemoized("settings.account.items.emailAddress"),
          rightText: account?.email,
          onPress: run("changeEmail")
        },
        {
          id: "personal",
          title: translateMemoized("settings.account.items.personalInformation"),
          href: "/settings/personal"
        },
        {
          id: "nickname",
          title: translateMemoized("settings.account.items.nickname"),
          rightText: displayName,
          onPress: run("changeNickname")
        },
        { id: "export", title: translateMemoized("settings.account.items.gdpr"), onPress: run("exportData") },
        { id: "more", title: translateMemoized("settings.account.items.more"), onPress: run("openWebApp") },
        "gap-1",
        {
          id: "versioning",
          title: translateMemoized("settings.account.items.fileVersioning"),
          subTitle: translateMemoized("settings.account.items.fileVersioningInfo"),
          rightView: <Toggle value={settings?.versioningEnabled} onValueChange={accountActions.setVersioning} />
        },
        {
          id: "loginAlerts",
          title: translateMemoized("settings.account.items.loginAlerts"),
          subTitle: translateMemoized("settings.account.items.loginAlertsInfo"),
          rightView: <Toggle value={settings?.loginAlertsEnabled} onValueChange={accountActions.setLoginAlerts} />
        },
        "gap-2",
        {
          id: "deleteVersioned",
          title: translateMemoized("settings.account.items.deleteVersionedFiles"),
          rightText: formatBytes(settings?.versionedStorage ?? 0),
          destructive: true,
          onPress: run("deleteVersionedFiles")
        },
        {
          id: "deleteEverything",
          title: translateMemoized("settings.account.items.deleteAllFilesAndDirectories"),
          rightText: formatBytes(account?.storage ?? 0),
          destructive: true,
          onPress: run("deleteEverything")
        },
        "gap-3",
        {
          id: "logout",
          testID: "settings.account.logout",
          title: translateMemoized("settings.account.items.logout"),
          destructive: true,
          onPress: run("signOut")
        },
        "gap-4",
        {
          id: "deleteAccount",
          title: translateMemoized("settings.account.items.requestAccountDeletion"),
          subTitle: translateMemoized("settings.account.items.requestAccountDeletionInfo"),
          destructive: true,
          onPress: run("requestDeletion")
        }
      ]}
    />
  )
}

/**
 * Builds a press handler: `run("signOut")` is evaluated during render, but the action starts only
 * when the row is pressed. The `Exclude` type drops the names that begin with `set`, such as
 * `setVersioning`, because those need a value and a press has none to give. An action must return
 * a promise, since `.catch` is called on its result.
 */
const run = (action: Exclude<keyof typeof accountActions, `set${string}`>) => () =>
  void accountActions[action]().catch(showError)
