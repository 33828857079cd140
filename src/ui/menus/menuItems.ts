import type { IconName } from "../icon"

export interface MenuItem {
  /** Identifies the action for the press handler. */
  actionKey: string
  title: string
  subTitle?: string
  destructive?: boolean
  state?: { checked: boolean }
  icon?: { namingScheme?: "material"; name: IconName; color?: string }
  keepOpenOnPress?: boolean
}

/** A submenu. With an empty title its entries are shown inline, and without entries it is hidden. */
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

/** Context menus and dropdown menus take the same entries. */
export { createContextItem as createDropdownItem, createContextSubMenu as createDropdownSubMenu }

export const isSubMenu = (entry: MenuEntry): entry is MenuSubMenu => "items" in entry

/** Returns the rows of one menu level. Submenus without a title are flattened into it as separate groups. */
export function visibleEntries(entries: MenuEntry[]): { entry: MenuEntry; startsGroup: boolean }[] {
  return entries.flatMap(entry => {
    if (!isSubMenu(entry)) return { entry, startsGroup: false }
    const inside = visibleEntries(entry.items)
    if (inside.length === 0) return []
    if (entry.title !== "") return { entry, startsGroup: false }
    return inside.map((row, index) => ({ ...row, startsGroup: row.startsGroup || index === 0 }))
  })
}
