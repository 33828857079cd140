/*
 * Shows dropdown and long-press menus built from one list of entries that covers icons, checks,
 * submenus, long titles and an empty group. A press on an entry arrives in a single handler as an
 * action key, which is shown on the page and may change the sorting. That state flows back into
 * the entries on the next render, so checks and titles follow the choice. A second, very long menu
 * tests how many entries can be shown.
 */
import { useState } from "react"
import { View } from "react-native"
import { alertPrompt } from "@/core/prompts/alertPrompt"
import { alerts } from "@/core/prompts/alerts"
import { Button } from "../../controls/button"
import { Touchable } from "../../controls/touchable"
import { Icon } from "../../icon"
import { Menu } from "../../menus/menu"
import { createContextItem as item, createContextSubMenu as group, type MenuEntry } from "../../menus/menuItems"
import { Text } from "../../text"
import { Sample, Samples } from "../samples"

const SORTS = ["Name", "Size", "Upload date", "Last modified", "Type"]
/**
 * Keys count from 0 and titles from 1: the first is "0" with "Country 1", the last "196" with
 * "Country 197". The list is constant, so it is built once for the module.
 */
const COUNTRIES = Array.from({ length: 197 }, (_, index) =>
  item({ actionKey: `${index}`, title: `Country ${index + 1}` })
)

export default function Menus() {
  const [sort, setSort] = useState("Name")
  const [ascending, setAscending] = useState(true)
  // The key of the last entry pressed, or "row" after a press on the first row itself.
  const [last, setLast] = useState("none")

  // Rebuilt on each render, since the subtitle, the checks and the titles of the two directions
  // depend on the state above. The sort keys carry the prefix "sort:", which the handler relies
  // on. Those entries also ask to keep the menu open, so the new check can be seen in place.
  // "Nothing inside" is a submenu without entries.
  const entries: MenuEntry[] = [
    item({ actionKey: "transfers", title: "Transfers", icon: { name: "wifi" } }),
    group({ title: "Download", iOSItemSize: "large" }, [
      item({ actionKey: "download", title: "Download", icon: { name: "file-download-outline" } }),
      item({ actionKey: "offline", title: "Make available offline", state: { checked: true } })
    ]),
    group({ title: "Nothing inside" }, []),
    group({ title: "Sort By", subTitle: sort, iOSType: "dropdown" }, [
      ...SORTS.map(title =>
        item({ actionKey: `sort:${title}`, title, keepOpenOnPress: true, state: { checked: title === sort } })
      ),
      group({ title: "", iOSType: "inline" }, [
        item({ actionKey: "ascending", title: `${sort} upwards`, state: { checked: ascending } }),
        item({ actionKey: "descending", title: `${sort} downwards`, state: { checked: !ascending } })
      ])
    ]),
    item({
      actionKey: "long",
      title: "A title that is much too long for one line of a narrow menu",
      icon: { name: "link" }
    }),
    item({ actionKey: "hebrew", title: "שינוי שם הקובץ", icon: { name: "pencil" } }),
    item({ actionKey: "trash", title: "Trash", destructive: true, icon: { name: "trash-can-outline" } })
  ]
  // Serves each menu on this page, so the keys of the entries and of the countries must not clash.
  const onItemPress = ({ actionKey }: { actionKey: string }) => {
    setLast(actionKey)
    // Cuts off the five characters of the prefix: "sort:Upload date" becomes "Upload date", which
    // has to equal a title in SORTS for its check to appear.
    if (actionKey.startsWith("sort:")) setSort(actionKey.slice(5))
    // Both "ascending" and "descending" end this way and no other key here does, so one test
    // catches the two and the comparison then picks the direction.
    if (actionKey.endsWith("cending")) setAscending(actionKey === "ascending")
    // The answer is not used; nothing is removed here whichever button is pressed.
    if (actionKey === "trash") void alertPrompt({ title: "Trash item", message: "It can be restored from the trash." })
  }
  const more = (
    <Button variant="plain" size="icon" aria-label="More">
      <Icon name="ellipsis" />
    </Button>
  )
  // The rows compare a plain press with a long press: the first records "row", the one with the
  // empty group shows a toast. The button for the countries lies outside Samples, pinned to the
  // bottom right corner, so its menu opens from the edge of the page.
  return (
    <View className="flex-1">
      <Samples>
        <View className="flex-row items-center justify-between">
          <Text testID="last">{last}</Text>
          <Menu type="dropdown" items={entries} onItemPress={onItemPress}>
            {more}
          </Menu>
        </View>
        <Sample title="Long press">
          <Menu type="context" items={entries} onItemPress={onItemPress}>
            <Touchable
              role="button"
              className="min-h-14 justify-center rounded-2xl bg-card px-4"
              onPress={() => setLast("row")}
            >
              <Text>A row with a menu</Text>
            </Touchable>
          </Menu>
          <Menu
            type="context"
            items={entries}
            onItemPress={onItemPress}
            renderPreview={() => (
              <View className="h-80 w-[358px] items-center justify-center">
                <Text>The note as it looks</Text>
              </View>
            )}
          >
            <Touchable role="button" className="min-h-14 justify-center rounded-2xl bg-card px-4">
              <Text>A row with a preview</Text>
            </Touchable>
          </Menu>
          <Menu type="context" items={[group({ title: "Empty" }, [])]} onItemPress={onItemPress}>
            <Touchable
              role="button"
              className="min-h-14 justify-center rounded-2xl bg-card px-4"
              onPress={() => alerts.normal("Pressed")}
            >
              <Text>A row without a menu</Text>
            </Touchable>
          </Menu>
        </Sample>
      </Samples>
      <View className="absolute right-4 bottom-4">
        <Menu type="dropdown" items={COUNTRIES} onItemPress={onItemPress}>
          <Button variant="tonal" size="small">
            <Text>197 countries</Text>
          </Button>
        </Menu>
      </View>
    </View>
  )
}
