/*
 * Draws the participants that onComposerTextChange has stored for the chat, next to the code they
 * were matched with. Pressing a row passes the participant's email address to completeText, which
 * rewrites the end of the text and resets the suggestions, as the close button also does.
 */
import { memo } from "react"
import { View } from "react-native"
import { t } from "@/core/text/i18n"
import { Avatar } from "@/ui/avatar"
import { useKeyboardVisible } from "@/ui/keyboard"
import { Text } from "@/ui/text"
import type { ChatParticipant } from "@/worker/records"
import { avatarSource, type ChatMembers, participantName } from "../chatRecords"
import { hasMentionSuggestions, useChatsStore } from "../useChatsStore"
import { completeText } from "./composerText"
import { Panel, PanelRow } from "./panel"

/**
 * Kept outside the row so that each render passes the same object to the avatar.
 */
const AVATAR = { width: 20, height: 20 }

/** Offers the participants who match the mention at the end of the draft. */
export function MentionSuggestions({ chat: { uuid } }: { chat: ChatMembers }) {
  const keyboardVisible = useKeyboardVisible()
  const users = useChatsStore(state =>
    hasMentionSuggestions(state, uuid) ? state.mentionSuggestions[uuid] : undefined
  )
  const query = useChatsStore(state => state.mentionText[uuid] ?? "")
  if (!keyboardVisible || !users) return null
  return (
    <Panel
      title={t("chats.input.suggestions.mention.matching", { query })}
      onClose={() => useChatsStore.getState().resetSuggestions(uuid)}
    >
      {users.map(user => (
        <MentionSuggestionRow key={user.userId ?? user.email} user={user} chatUUID={uuid} />
      ))}
    </Panel>
  )
}

/**
 * Filtering keeps the participant objects, so a row that still matches after another letter gets
 * the same props and memo skips it.
 */
const MentionSuggestionRow = memo(function MentionSuggestionRow({
  user,
  chatUUID
}: {
  user: ChatParticipant
  chatUUID: string
}) {
  // The email address is inserted although the name is shown first, because the message grammar
  // recognises a mention by its address and mentionLabel looks the name up from it.
  return (
    <PanelRow onPress={() => completeText(chatUUID, "@", `@${user.email}`)}>
      <Avatar source={avatarSource(user.avatar)} style={AVATAR} />
      <View className="min-w-0 flex-1 items-start">
        <Text variant="subhead" numberOfLines={1} ellipsizeMode="middle" className="max-w-full">
          {participantName(user)}
        </Text>
      </View>
      <View className="min-w-0 flex-1 items-end">
        <Text variant="footnote" numberOfLines={1} ellipsizeMode="middle" className="max-w-full text-muted-foreground">
          {user.email}
        </Text>
      </View>
    </PanelRow>
  )
})
