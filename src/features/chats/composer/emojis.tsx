/*
 * Draws the emoji rows that onComposerTextChange has stored for the chat, so no matching happens
 * here. Pressing a row passes the full code to completeText, which rewrites the end of the text
 * and resets the suggestions.
 */
import { memo } from "react"
import { t } from "@/core/text/i18n"
import { useKeyboardVisible } from "@/ui/keyboard"
import { Text } from "@/ui/text"
import type { ChatMembers } from "../chatRecords"
import type { CustomEmoji } from "../emojis/customEmojis"
import { EmojiImage } from "../emojis/emojiImage"
import { hasEmojiSuggestions, useChatsStore } from "../useChatsStore"
import { completeText } from "./composerText"
import { Panel, PanelRow } from "./panel"

/** Offers the emojis that match the code at the end of the draft. */
export function Emojis({ chat: { uuid } }: { chat: ChatMembers }) {
  const keyboardVisible = useKeyboardVisible()
  // The selector hands out the stored array itself. Filtering or mapping inside it would give a
  // new array on each call, which the store would take for a change.
  const emojis = useChatsStore(state => (hasEmojiSuggestions(state, uuid) ? state.emojisSuggestions[uuid] : undefined))
  const query = useChatsStore(state => state.emojisText[uuid] ?? "")
  if (!keyboardVisible || !emojis) return null
  return (
    <Panel
      title={t("chats.input.suggestions.emojis.matching", { query })}
      onClose={() => useChatsStore.getState().resetSuggestions(uuid)}
    >
      {emojis.map(emoji => (
        <Emoji key={emoji.id} emoji={emoji} chatUUID={uuid} />
      ))}
    </Panel>
  )
}

const Emoji = memo(function Emoji({ emoji, chatUUID }: { emoji: CustomEmoji; chatUUID: string }) {
  // With the id "tada", the text "hi :ta" becomes "hi :tada: ", because completeText replaces
  // everything from the last colon on.
  const code = `:${emoji.id}:`
  return (
    <PanelRow onPress={() => completeText(chatUUID, ":", code)}>
      <EmojiImage emoji={emoji} size={20} />
      <Text variant="subhead" numberOfLines={1} ellipsizeMode="middle" className="min-w-0 shrink">
        {code}
      </Text>
    </PanelRow>
  )
})
