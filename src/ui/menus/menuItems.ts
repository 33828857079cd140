import type { IconName } from "../icon"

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

export const isSubMenu = (entry: MenuEntry): entry is MenuSubMenu => "items" in entry

/** The rows of one level. Groups without a title stand in place, set off from what comes before. */
export function visibleEntries(entries: MenuEntry[]): { entry: MenuEntry; startsGroup: boolean }[] {
  return entries.flatMap(entry => {
    if (!isSubMenu(entry)) return { entry, startsGroup: false }
    const inside = visibleEntries(entry.items)
    if (inside.length === 0) return []
    if (entry.title !== "") return { entry, startsGroup: false }
    return inside.map((row, index) => ({ ...row, startsGroup: row.startsGroup || index === 0 }))
  })
}
