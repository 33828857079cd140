import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { Menu } from "@/ui/menus/menu"
import type { MenuItem } from "@/ui/menus/menuItems"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"

interface ChoiceMenuProps {
  items: MenuItem[]
  /** The current choice, shown before the pencil icon. Omit it if the row already shows it. */
  value?: string
  onChoose: (actionKey: string) => void
}

/** The pencil button at the right of a settings row, which opens a dropdown menu of choices. */
export function ChoiceMenu({ items, value, onChoose }: ChoiceMenuProps) {
  const { colors } = useColorScheme()
  return (
    <Menu type="dropdown" items={items} onItemPress={({ actionKey }) => onChoose(actionKey)}>
      {value === undefined ? (
        <Button variant="plain" size="icon">
          <Icon name="pencil" size={20} color={colors.primary} />
        </Button>
      ) : (
        <Button variant="plain" size="small" className="-my-2.5 -ml-4">
          <Text>{value}</Text>
          <Icon name="pencil" size={20} />
        </Button>
      )}
    </Menu>
  )
}
