import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import type { IconName } from "@/ui/icon"
import { isSubMenu, type MenuEntry, type MenuItem, type MenuSubMenu } from "@/ui/menus/menuItems"
import type { NoteType } from "@/worker/records"

/** A menu entry that carries its own action. */
interface Choice extends MenuItem {
  run: () => unknown
}

export const choice = (
  actionKey: string,
  title: string,
  icon: IconName,
  run: () => unknown,
  { checked, destructive }: { checked?: boolean; destructive?: boolean } = {}
): Choice => ({
  actionKey,
  title,
  icon: { name: icon },
  state: checked === undefined ? undefined : { checked },
  destructive,
  run
})

/** The props of a `Menu` that runs the pressed choice and shows its failure. Entries that are false are left out. */
export function menuOf(entries: (Choice | MenuSubMenu | false)[]) {
  const items = entries.filter(entry => entry !== false)
  return { items, onItemPress: (item: MenuItem) => void run(item).catch(showError) }
}

const TYPE_ICONS = [
  ["text", "note-text-outline"],
  ["rich", "file-document"],
  ["checklist", "format-list-checks"],
  ["md", "file-document"],
  ["code", "code-json"]
] as const satisfies [NoteType, IconName][]

/** The submenu that changes the type of a note, or of a selection, which has no `current` type. */
export const typeSubMenu = (change: (type: NoteType) => unknown, current?: NoteType): MenuSubMenu => ({
  title: translateMemoized("notes.menu.type"),
  items: TYPE_ICONS.map(([type, icon]) =>
    choice(`type_${type}`, translateMemoized(`notes.menu.types.${type}`), icon, () => change(type), {
      checked: current && type === current
    })
  )
})

const isChoice = (entry: MenuEntry): entry is Choice => !isSubMenu(entry) && "run" in entry

async function run(item: MenuItem): Promise<void> {
  if (isChoice(item)) await item.run()
}
