import { Button } from "@/ui/button"
import { Icon } from "@/ui/icon"
import { Menu } from "@/ui/menu"
import type { useItemMenu } from "../useItemMenu"

/** The right end of an item's row. */
export const ItemMenuButton = ({
  name,
  menu,
  testID
}: {
  name: string
  menu: ReturnType<typeof useItemMenu>
  testID: string
}) => (
  <Menu type="dropdown" className="px-4" {...menu}>
    <Button testID={testID} aria-label={name} variant="plain" size="icon">
      <Icon name="ellipsis" />
    </Button>
  </Menu>
)
