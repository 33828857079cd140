import { View } from "react-native"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { Menu } from "@/ui/menus/menu"
import { visibleEntries } from "@/ui/menus/menuItems"
import type { useItemMenu } from "../useItemMenu"

interface ItemMenuButtonProps {
  name: string
  menu: ReturnType<typeof useItemMenu>
  testID: string
}

/** The menu button of an item's row. It is hidden when the menu is empty, which can happen offline. */
export function ItemMenuButton({ name, menu, testID }: ItemMenuButtonProps) {
  if (visibleEntries(menu.items).length === 0) return <View className="w-4" />
  return (
    <Menu type="dropdown" className="px-4" {...menu}>
      <Button testID={testID} aria-label={name} variant="plain" size="icon">
        <Icon name="ellipsis" />
      </Button>
    </Menu>
  )
}
