/*
 * Shows the settings list in three states: filled with rows, loading, and with a footer. The rows
 * are plain data, with strings between them as gaps, and they mix links, switches, a menu and rows
 * that are only pressed. The switch and the menu keep their values in the component, which
 * rebuilds the items on each render so that the list shows the new value.
 */
import { useState } from "react"
import { View } from "react-native"
import { Button } from "../../controls/button"
import { Toggle } from "../../controls/toggle"
import { Icon } from "../../icon"
import { IconTile } from "../../iconTile"
import { type SettingsGap, type SettingsItem, SettingsList } from "../../lists/settingsList"
import { Menu } from "../../menus/menu"
import { createDropdownItem } from "../../menus/menuItems"
import { Text } from "../../text"
import { States } from "../samples"

/**
 * Each title is also used as the action key of its menu entry, so the titles must differ from one
 * another.
 */
const DELAYS = ["Immediately", "1 minute", "5 minutes", "1 hour"]

function Rows() {
  // Passed to the switch as its value, so the switch depends on this state to change.
  const [on, setOn] = useState(true)
  // Starts as one of DELAYS. The menu returns the title of the pressed entry, so choosing "1 hour"
  // stores that text and the button shows it without a lookup.
  const [delay, setDelay] = useState("5 minutes")
  // A string such as "gap-0" parts two groups, and each gap has its own name. The long address
  // appears both as subtitle and as text on the right, to test a row whose two texts compete for
  // the width. The company row has empty strings for both, which is a different case from leaving
  // them out.
  const items: (SettingsItem | SettingsGap)[] = [
    {
      id: "account",
      title: "anna.schmidt@example.com",
      subTitle: "1.5 GiB used of 10 GiB (15.00%)",
      leftView: <IconTile name="account-outline" color="rgb(103, 80, 164)" />,
      href: "/controls"
    },
    "gap-0",
    { id: "security", title: "Security", leftView: <IconTile name="lock-outline" />, href: "/controls" },
    {
      id: "provider",
      title: "Documents provider",
      subTitle: "Enable the Android Files integration to access your files outside of the app.",
      leftView: <IconTile name="folder-open" />,
      rightView: <Toggle value={on} onValueChange={setOn} />
    },
    "gap-1",
    {
      id: "email",
      title: "Email address",
      subTitle: "anna.schmidt@example.com",
      rightText: "anna.schmidt@example.com",
      // Does nothing, but gives the row a press handler, which the row for versioned files goes
      // without.
      onPress: () => {}
    },
    {
      id: "long",
      title: "Email address",
      subTitle: "an.unusually.long.address.of.somebody@mail.example.com",
      rightText: "an.unusually.long.address.of.somebody@mail.example.com",
      onPress: () => {}
    },
    { id: "nickname", title: "Nickname", subTitle: "אננה", rightText: "אננה", onPress: () => {} },
    { id: "company", title: "Company name", subTitle: "", rightText: "", onPress: () => {} },
    {
      id: "delay",
      title: "Lock app after",
      rightView: (
        <Menu
          type="dropdown"
          items={DELAYS.map(title => createDropdownItem({ actionKey: title, title }))}
          onItemPress={({ title }) => setDelay(title)}
        >
          <Button variant="plain" size="small">
            <Text>{delay}</Text>
            <Icon name="pencil" size={20} />
          </Button>
        </Menu>
      )
    },
    "gap-2",
    { id: "delete", title: "Delete versioned files", subTitle: "12 MiB", rightText: "12 MiB", destructive: true },
    { id: "logout", title: "Logout", destructive: true, onPress: () => {} }
  ]
  // Items are passed in the order they are shown; moving a gap string changes which rows form a
  // group.
  return <SettingsList title="Settings" items={items} />
}

/**
 * No items are given, so this is the first load, before there is anything to list.
 */
const Loading = () => <SettingsList title="Settings" loading items={[]} />

/**
 * Leaves out the title, unlike the other two states. The switch is fixed at off and has no
 * handler. The white block in the footer takes up height without real content, so the space below
 * the rows can be judged.
 */
const Footer = () => (
  <SettingsList
    items={[{ id: "0", title: "Two Factor Authentication", rightView: <Toggle value={false} /> }]}
    listFooter={<View className="h-40 self-center rounded-2xl bg-white p-8" />}
  />
)

/**
 * The keys name the states; the components are passed uncalled, so each can keep hooks of its own,
 * as Rows does.
 */
const Page = () => <States states={{ rows: Rows, loading: Loading, footer: Footer }} />
export default Page
