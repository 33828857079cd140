/*
 * Shows the switch for the app lock and, while the lock is on, the options for its delay and for
 * using the PIN alone. Everything shown is read from the stored lock, and the controls write back
 * to it. Switching on goes through the PIN prompts, so a cancelled prompt stores nothing and the
 * switch still reads as off.
 */
import { showError } from "@/core/prompts/alerts"
import { t, translateMemoized } from "@/core/text/i18n"
import {
  type BiometricAuth,
  clearBiometricAuth,
  updateBiometricAuth,
  useBiometricAuth
} from "@/features/account/useBiometricAuth"
import { Toggle } from "@/ui/controls/toggle"
import { type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { ChoiceMenu } from "../choiceMenu"
import { useCachedAccount } from "../useCachedAccount"
import { enableAppLock } from "./enableAppLock"

/**
 * In seconds, with 0 for locking at once. A new lock starts with 300, shown as 5 minutes.
 */
const LOCK_AFTER_SECONDS = [0, 60, 300, 600, 900, 1800, 3600]

const lockAfterItems = LOCK_AFTER_SECONDS.map(seconds =>
  createDropdownItem({ actionKey: String(seconds), title: lockAfterLabel(seconds) })
)

/** The settings of the app lock. */
export function Biometric() {
  const { loading } = useCachedAccount()
  const lock = useBiometricAuth()
  return (
    <SettingsList
      title={translateMemoized("settings.biometric.title")}
      loading={loading}
      items={[
        {
          id: "enabled",
          title: translateMemoized("settings.biometric.items.biometricAuth"),
          rightView: (
            <Toggle
              value={lock?.enabled ?? false}
              onValueChange={enabled => (enabled ? enableAppLock().catch(showError) : clearBiometricAuth())}
            />
          )
        },
        ...(lock?.enabled ? lockOptions(lock) : [])
      ]}
    />
  )
}

/**
 * The menu hands back the chosen key as text, so "900" is turned into the number 900 before it is
 * stored.
 */
const lockOptions = ({ lockAfter, pinOnly }: BiometricAuth): SettingsItem[] => [
  {
    id: "lockAfter",
    title: translateMemoized("settings.biometric.items.lockAppAfter"),
    valueView: (
      <ChoiceMenu
        items={lockAfterItems}
        value={lockAfterLabel(lockAfter)}
        onChoose={seconds => updateBiometricAuth({ lockAfter: Number(seconds) })}
      />
    )
  },
  {
    id: "pinOnly",
    title: translateMemoized("settings.biometric.items.pinOnly"),
    rightView: <Toggle value={pinOnly} onValueChange={value => updateBiometricAuth({ pinOnly: value })} />
  }
]

/**
 * Has to stay a function declaration. The menu items above call it while the module loads, which a
 * const defined down here would not allow.
 */
function lockAfterLabel(seconds: number): string {
  // Minutes are rounded down, so 90 seconds would read as 1 minute.
  return seconds === 0
    ? translateMemoized("settings.biometric.lockAppAfter.immediately")
    : t("settings.biometric.lockAppAfter.minutes", { minutes: Math.floor(seconds / 60) })
}
