import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized as text } from "@/core/text/i18n"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { Menu } from "@/ui/menus/menu"
import type { NoteTag } from "@/worker/records"
import { setSelectedTag, useSelectedTag } from "../listFilter"
import { choice, menuOf } from "../menuChoices"
import { Chip } from "./chip"
import { deleteTag, favoriteTag, renameTag } from "./tagActions"

interface TagProps {
  tag: NoteTag
  compact?: boolean
  /** If set, the chip ignores touches, so that the row around it receives them. */
  passive?: boolean
}

/** The chip of a tag. A press filters the list by it, and a long press opens its menu. */
export function Tag({ tag, compact, passive }: TagProps) {
  const online = useHasInternet()
  const selected = useSelectedTag() === tag.uuid
  const readable = !isUndecryptable(tag.name, tag.uuid)
  const look = { label: readable ? tag.name : "...", favorite: readable && tag.favorite, selected, compact }
  if (passive) return <Chip {...look} />
  return (
    <Menu type="context" {...menuOf(online ? tagChoices(tag, readable) : [])}>
      <Chip {...look} onPress={readable ? () => setSelectedTag(tag.uuid) : undefined} />
    </Menu>
  )
}

/** A tag whose name cannot be decrypted can only be deleted. */
const tagChoices = (tag: NoteTag, readable: boolean) => [
  readable &&
    choice(
      tag.favorite ? "unfavorite" : "favorite",
      text("notes.tags.menu.favorited"),
      "heart-outline",
      () => favoriteTag(tag, !tag.favorite),
      { checked: tag.favorite }
    ),
  readable && choice("rename", text("notes.tags.menu.rename"), "pencil", () => renameTag(tag)),
  choice("delete", text("notes.tags.menu.delete"), "trash-can-outline", () => deleteTag(tag), { destructive: true })
]
