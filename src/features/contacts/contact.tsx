/*
 * Renders one row of a contact list together with its actions. The menu from `useContactMenu` is
 * offered twice, as a context menu around the row and as a dropdown on the ellipsis button. When
 * `fromSelect` is given, a press goes through `toggleContact` to the shared selection store, and
 * the row reads its own checked state back from there.
 */
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { isSelected, toggled } from "@/core/utils/selection"
import { Avatar } from "@/ui/avatar"
import { Button } from "@/ui/controls/button"
import { Checkbox } from "@/ui/controls/checkbox"
import { Icon } from "@/ui/icon"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { Menu } from "@/ui/menus/menu"
import type { ContactRecord } from "@/worker/records"
import { type ContactListItem, isOnline } from "./contactListItem"
import { useContactMenu } from "./useContactMenu"
import { useSelectContactsStore } from "./useSelectContactsStore"

const AVATAR = { width: 36, height: 36 }

/** A row for a contact, a blocked user or a request. In the picker, a press selects it unless the limit is reached. */
export function Contact({ info, fromSelect }: { info: RowInfo<ContactListItem>; fromSelect?: { max: number } }) {
  const row = info.item
  const menu = useContactMenu(row)
  // Blocked rows carry a `contact` too, so the key that is present tells the two shapes apart, not
  // `type`.
  const person = "contact" in row ? row.contact : row.request
  // Selecting a boolean instead of the array gives this row an unchanged value when some other
  // contact is selected.
  const selected = useSelectContactsStore(({ selectedContacts }) => isSelected(selectedContacts, person))
  // Undefined outside the picker and for requests, which leaves the row without a press handler
  // and without a checkbox.
  const toggle = fromSelect && "contact" in row ? () => toggleContact(row.contact, fromSelect.max) : undefined
  return (
    <Menu type="context" {...menu}>
      <ListItem
        {...info}
        {...TWO_LINE_ROW}
        testID={`contacts.item.${row.subTitle}`}
        titleEllipsizeMode="middle"
        subTitleEllipsizeMode="middle"
        onPress={toggle}
        leftView={
          <View className="flex-row items-center gap-4 px-4">
            {toggle ? <Checkbox checked={selected} onPress={toggle} aria-label={row.title} /> : null}
            <View>
              <Avatar source={{ uri: person.avatar.startsWith("https") ? person.avatar : null }} style={AVATAR} />
              {row.type === "contact" ? <OnlineDot isOnline={isOnline(row.contact)} /> : null}
            </View>
          </View>
        }
        rightView={
          <Menu type="dropdown" className="px-4" {...menu}>
            <Button testID={`contacts.item.menu.${row.subTitle}`} aria-label={row.title} variant="plain" size="icon">
              <Icon name="ellipsis" />
            </Button>
          </Menu>
        }
      />
    </Menu>
  )
}

const OnlineDot = ({ isOnline }: { isOnline: boolean }) => (
  <View
    className={twMerge(
      "absolute -right-0.5 -bottom-0.5 h-3 w-3 rounded-full border-2 border-row",
      isOnline ? "bg-green-500" : "bg-red-500"
    )}
  />
)

/**
 * Deselecting works even at the limit, while selecting needs a free place. With `max` 1 and Ada
 * selected, a press on Bob returns the same array, so Ada has to be deselected first. The check is
 * made inside the updater, so that it counts the current selection and not that of the last
 * render.
 */
function toggleContact(contact: ContactRecord, max: number): void {
  useSelectContactsStore
    .getState()
    .setSelectedContacts(contacts =>
      isSelected(contacts, contact) || contacts.length < max ? toggled(contacts, contact) : contacts
    )
}
