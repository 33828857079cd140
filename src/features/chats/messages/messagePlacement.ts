import { isTimestampSameDay } from "@/core/utils/times"
import type { ChatMessage } from "@/worker/records"
import type { ChatMembers } from "../chatRecords"
import { MENTION_REGEX } from "../content/grammar"
import { isTimestampSameMinute } from "../isTimestampSameMinute"

/** How a row looks among its neighbours. Rows get these flags instead of the neighbours, so they rarely re-render. */
export interface MessagePlacement {
  /** The row omits the avatar, name and time. */
  joinsPrevious: boolean
  joinsNext: boolean
  startsDay: boolean
  startsUnread: boolean
}

/** Returns the UUID of the first message from somebody else after the read mark. `messages` must be sorted oldest first. */
export const firstUnreadOf = (
  messages: readonly ChatMessage[],
  { lastFocus, userId }: { lastFocus: number | null; userId: number }
): string | undefined =>
  lastFocus
    ? messages.find(({ senderId, sentTimestamp }) => senderId !== userId && sentTimestamp > lastFocus)?.uuid
    : undefined

/** Returns the layout flags of the message at `index`. `messages` must be sorted oldest first. */
export function placementOf(
  messages: readonly ChatMessage[],
  index: number,
  firstUnread: string | undefined
): MessagePlacement {
  const message = messages[index]!
  const previous = messages[index - 1]
  const joins = (neighbour: ChatMessage | undefined) =>
    neighbour?.senderId === message.senderId &&
    !message.replyTo?.uuid &&
    isTimestampSameMinute(neighbour.sentTimestamp, message.sentTimestamp)

  return {
    joinsPrevious: joins(previous),
    joinsNext: joins(messages[index + 1]),
    startsDay: previous !== undefined && !isTimestampSameDay(previous.sentTimestamp, message.sentTimestamp),
    startsUnread: message.uuid === firstUnread
  }
}

/** A reply to one of the user's messages counts as a mention too. */
export function mentionsUser(message: ChatMessage, { participants }: ChatMembers, userId: number): boolean {
  if (message.replyTo?.senderId === userId) return true
  const user = participants.find(participant => participant.userId === userId)
  if (!user) return false
  return message.message.match(MENTION_REGEX)?.some(match => ["everyone", user.email].includes(match.slice(1))) ?? false
}
