/*
 * Shows the count from the chat's unread query as a badge, or nothing if there is nothing to
 * report.
 */
import { memo } from "react"
import { View } from "react-native"
import { Text } from "@/ui/text"
import type { ChatConversation } from "@/worker/records"
import { useChatUnreadCountQuery } from "../queries/chatUnreadCount"

/** The badge with a chat's number of unread messages. Muted chats have none. */
export const Unread = memo(function Unread({ chat }: { chat: ChatConversation }) {
  // Until the query has data the count is 0, so no badge appears while it loads.
  const { data: count = 0 } = useChatUnreadCountQuery({ conversation: chat.uuid })
  if (count === 0 || chat.muted) return null
  // Minimum height and width are equal, so a single digit sits in a circle and a longer number
  // widens it to a pill.
  return (
    <View
      testID="chats.item.unread"
      className="min-h-5 min-w-[1.25rem] items-center justify-center rounded-full bg-primary px-1"
    >
      <Text variant="caption1" className="font-semibold text-primary-foreground tabular-nums">
        {count}
      </Text>
    </View>
  )
})
