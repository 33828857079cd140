import type { IconName } from "./icon"

export interface MenuItem {
  /** Names the action for whoever handles the press. */
  actionKey: string
  title: string
  subTitle?: string
  destructive?: boolean
  state?: { checked: boolean }
  icon?: { namingScheme?: "material"; name: IconName; color?: string }
  keepOpenOnPress?: boolean
}

/** Opens a further level, or is shown in place if its title is empty. Without entries it is not shown at all. */
export interface MenuSubMenu {
  title: string
  subTitle?: string
  iOSItemSize?: "large"
  iOSType?: "dropdown" | "inline"
  items: MenuEntry[]
}

export type MenuEntry = MenuItem | MenuSubMenu

export const createContextItem = (item: MenuItem): MenuItem => item

export const createContextSubMenu = (menu: Omit<MenuSubMenu, "items">, items: MenuEntry[]): MenuSubMenu =>
  Object.assign(menu, { items })

/** Both kinds of menu take the same entries. */
export { createContextItem as createDropdownItem, createContextSubMenu as createDropdownSubMenu }
