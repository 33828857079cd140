/*
 * Counts the messages from other senders that are newer than the read mark and shows the number
 * over the top edge of the list. A press moves the mark that the caller passed in, so the next
 * render counts from there and the banner disappears at zero.
 */
import { showError } from "@/core/prompts/alerts"
import { t } from "@/core/text/i18n"
import { Touchable } from "@/ui/controls/touchable"
import { Text } from "@/ui/text"
import type { ChatMessage } from "@/worker/records"
import type { ChatMembers } from "../chatRecords"
import { chatsService } from "../chatsService"
import type { FoundReadMark } from "./useFoundReadMark"

/** The banner over the list that counts the messages since the last read mark. A press marks them as read. */
export function Top({
  chat,
  messages,
  readMark: { lastFocus, advance },
  userId
}: {
  chat: ChatMembers
  messages: ChatMessage[]
  readMark: FoundReadMark
  userId: number
}) {
  const markAsRead = () => {
    // Moves the mark on the screen without waiting for the request. If that fails, the error is
    // shown but the mark stays moved.
    advance()
    void chatsService.markChatAsRead({ chat }).catch(showError)
  }
  // Without a mark, all messages from others with a positive time count.
  const count = messages.filter(each => each.senderId !== userId && each.sentTimestamp > (lastFocus ?? 0)).length
  if (count === 0) return null
  return (
    <Touchable
      role="button"
      pressDelay={100}
      className="absolute inset-x-0 top-0 min-h-11 items-start justify-center bg-highlight px-4"
      onPress={markAsRead}
    >
      <Text variant="subhead" numberOfLines={1} className="max-w-full text-white tabular-nums">
        {t("chats.header.newMessages", { count })}
      </Text>
    </Touchable>
  )
}
