/*
 * Draws at most one panel for a chat: a running edit takes precedence over a chosen reply, and
 * with neither the bar is empty. It keeps no state of its own, so closing the panel changes the
 * shared edit or reply state and the bar follows.
 */
import { t, translateMemoized } from "@/core/text/i18n"
import { contactName } from "@/core/utils/texts"
import type { ChatMembers } from "../chatRecords"
import { useEditedUUID } from "../draft"
import { hasSuggestions, useChatsStore, withEntry } from "../useChatsStore"
import { Panel } from "./panel"
import { cancelEdit } from "./targets"

/** The bar above the composer that shows that a message is being edited, or whom the next message replies to. */
export function ComposerReplyBar({ chat: { uuid } }: { chat: ChatMembers }) {
  // All three hooks must stay above the early returns, because React needs the same hook order on
  // each render.
  const isEditing = useEditedUUID(uuid) !== undefined
  const answered = useChatsStore(state => state.replyToMessage[uuid])
  const isBelowSuggestions = useChatsStore(state => hasSuggestions(state, uuid))
  const className = isBelowSuggestions ? "rounded-t-none" : undefined

  if (isEditing) {
    const title = translateMemoized("chats.messages.menu.edit")
    return <Panel title={title} className={className} onClose={() => cancelEdit(uuid)} />
  }
  if (!answered) return null
  const name = contactName(answered.senderEmail, answered.senderNickName)
  return (
    <Panel
      title={t("chats.input.suggestions.replyTo.replyingTo", { name })}
      className={className}
      onClose={() => useChatsStore.getState().setReplyToMessage(withEntry(uuid, null))}
    />
  )
}
