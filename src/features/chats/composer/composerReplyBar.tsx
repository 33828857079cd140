import { t } from "@/core/text/i18n"
import { contactName } from "@/core/utils/texts"
import { useKeyboardVisible } from "@/ui/keyboard"
import type { ChatMembers } from "../chatRecords"
import { hasSuggestions, useChatsStore, withEntry } from "../useChatsStore"
import { Panel } from "./panel"

/** The bar above the composer that shows whom the next message replies to. */
export function ComposerReplyBar({ chat: { uuid } }: { chat: ChatMembers }) {
  const keyboardVisible = useKeyboardVisible()
  const message = useChatsStore(state => state.replyToMessage[uuid])
  const isBelowSuggestions = useChatsStore(state => hasSuggestions(state, uuid))
  if (!keyboardVisible || !message) return null
  const name = contactName(message.senderEmail, message.senderNickName)
  return (
    <Panel
      title={t("chats.input.suggestions.replyTo.replyingTo", { name })}
      className={isBelowSuggestions ? "rounded-t-none" : undefined}
      onClose={() => useChatsStore.getState().setReplyToMessage(withEntry(uuid, null))}
    />
  )
}
