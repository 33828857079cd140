/*
 * Derives a key from the note and the current user, looks up its icon and color in a fixed table,
 * and puts the key into the test id as well. Ownership is checked first, so another person's note
 * never shows its type or whether it is trashed.
 */
import { View } from "react-native"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Icon, type IconName } from "@/ui/icon"
import type { NoteRecord } from "@/worker/records"
import { canWrite } from "../noteRules"

/**
 * `satisfies` checks the entries but keeps the exact keys, so a note type without an entry here
 * fails to compile in `iconKeyOf`.
 */
const ICON_PROPS = {
  text: { name: "text", color: "#3b82f6" },
  md: { name: "language-markdown", color: "#6366f1" },
  code: { name: "code-tags", color: "#ef4444" },
  rich: { name: "file-document-outline", color: "#06b6d4" },
  checklist: { name: "checkbox-outline", color: "#a855f7" },
  trash: { name: "trash-can-outline", color: "#ef4444" },
  archive: { name: "archive-outline", color: "#eab308" },
  canEdit: { name: "account-outline" },
  canView: { name: "eye-outline" }
} satisfies Record<string, { name: IconName; color?: string }>

/** Shows the type or state of the user's own notes, and the user's permission for those of other people. */
export function NoteIcon({ note, iconSize }: { note: NoteRecord; iconSize: number }) {
  const [{ userId }] = useSDKConfig()
  const key = iconKeyOf(note, userId)
  return (
    <View testID={`notes.icon.${key}`}>
      <Icon {...ICON_PROPS[key]} size={iconSize} />
    </View>
  )
}

function iconKeyOf(note: NoteRecord, userId: number): keyof typeof ICON_PROPS {
  if (!note.isOwner) return canWrite(note, userId) ? "canEdit" : "canView"
  // Trash wins over archive, and both over the type.
  return note.trash ? "trash" : note.archive ? "archive" : note.type
}
