/*
 * Draws the quote above a reply in a single row. The quoted sender is looked up among the chat's
 * participants, and that record supplies both the avatar and the name that is put before the
 * quoted text.
 */
import { Pressable } from "react-native"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { Avatar } from "@/ui/avatar"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { avatarSource, participantName } from "../chatRecords"
import { ReplacedMessageContentInline } from "../content/replacedMessageContentInline"
import type { MessageTarget } from "./messageActions"

/**
 * Defined outside the component, so each render passes the same style object.
 */
const AVATAR = { width: 14, height: 14 }

/** The line above a reply that quotes the answered message. It is omitted if that message's sender has left. */
export function ReplyTo({ chat, message: { replyTo } }: MessageTarget) {
  // This hook stands before the early return because React needs the same hooks to run on every
  // render.
  const { colors } = useColorScheme()
  const sender = chat.participants.find(({ userId }) => userId === replyTo.senderId)
  // A quote with undecryptable text is left out as well. Past this line `sender` is defined, which
  // the avatar and the name rely on.
  if (!sender || isUndecryptable(replyTo.message, replyTo.uuid)) return null
  return (
    <Pressable
      testID="chat.message.replyTo"
      onPress={() => {}}
      tabIndex={-1}
      className="min-h-4.5 flex-row items-center gap-1 pl-6"
    >
      <Icon name="return-up-forward-outline" color={colors.grey3} />
      <Avatar source={avatarSource(sender.avatar)} style={AVATAR} />
      <ReplacedMessageContentInline
        chat={chat}
        text={replyTo.message}
        prepend={`@${participantName(sender)}: `}
        textClassName="text-xs text-muted-foreground"
      />
    </Pressable>
  )
}
