/*
 * Shows the current start tab and stores a new choice directly in the key-value storage under
 * START_TAB_KEY. The screen keeps no state of its own and reads the tab through useStartTab.
 */
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { START_TAB_KEY, type Tab, TABS, useStartTab } from "@/core/storage/useStartTab"
import { translateMemoized } from "@/core/text/i18n"
import { SettingsList } from "@/ui/lists/settingsList"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { ChoiceMenu } from "./choiceMenu"

const titleOf = (tab: Tab): string => translateMemoized(`settings.appearance.items.startOn_${tab}`)

/**
 * The key is the tab's own name, so the chosen key can be stored without conversion.
 */
const dropdownItems = TABS.map(tab => createDropdownItem({ actionKey: tab, title: titleOf(tab) }))

/** Lets the user choose the tab that the app opens on. */
export function Appearance() {
  const startTab = useStartTab()
  return (
    <SettingsList
      title={translateMemoized("settings.appearance.title")}
      items={[
        {
          id: "startOn",
          title: translateMemoized("settings.appearance.items.startOn"),
          subTitle: titleOf(startTab),
          rightView: <ChoiceMenu items={dropdownItems} onChoose={tab => mmkvInstance.set(START_TAB_KEY, tab)} />
        }
      ]}
    />
  )
}
