import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { Semaphore } from "@/sdk/semaphore"
import type { ChatLastFocusValue } from "@/worker/records"
import { chatMessagesQueryGet } from "../queries/chatMessages"
import { chatsQueryGet, isChatMuted } from "../queries/chats"
import { chatsLastFocusQueryUpdate } from "../queries/chatsLastFocus"
import { chatUnreadQueryUpdate } from "../queries/chatUnread"
import { chatUnreadCountQueryGet, chatUnreadCountQueryUpdate } from "../queries/chatUnreadCount"

/**
 * Serialises updates of the last-focus times. The platform replaces the whole list, so two writers would overwrite each
 * other's entry.
 */
const lastFocusLock = new Semaphore()

/**
 * Returns the time up to which a chat has been read when its newest message has been seen. It is the platform's, because
 * answers would count as read if the device's clock were ahead. The user's own messages have the device's time at first.
 */
export function readUntil(conversation: string): number {
  const { userId } = authService.getSDKConfig()
  const chat = chatsQueryGet()?.find(({ uuid }) => uuid === conversation)
  return (chatMessagesQueryGet({ conversation }) ?? [])
    .filter(({ senderId }) => senderId !== userId)
    .reduce(
      (latest, { sentTimestamp }) => Math.max(latest, sentTimestamp),
      // A chat without messages is not marked with 0, which would mean that it has never been read.
      Math.max(chat?.lastMessageTimestamp ?? 0, 1)
    )
}

/** Returns the current time, or the time of the chat's newest message if the device's clock is behind the platform's. */
export function chatTime(conversation: string): number {
  const chat = chatsQueryGet()?.find(({ uuid }) => uuid === conversation)
  return (chatMessagesQueryGet({ conversation }) ?? []).reduce(
    (latest, { sentTimestamp }) => Math.max(latest, sentTimestamp),
    Math.max(Date.now(), chat?.lastMessageTimestamp ?? 0)
  )
}

/** Returns a time that puts a message after all others of the chat. */
export const endOfChat = (conversation: string): number => chatTime(conversation) + 1

/** Clears the chat's badge and its banner of new messages on this device. */
export function cacheReadMark(mark: ChatLastFocusValue): void {
  const params = { conversation: mark.uuid }
  const unread = chatUnreadCountQueryGet(params) ?? 0
  chatUnreadCountQueryUpdate({ params, updater: 0 })
  if (unread > 0 && !isChatMuted(mark.uuid)) chatUnreadQueryUpdate({ updater: total => Math.max(0, total - unread) })
  cacheLastFocus(mark)
}

export async function storeReadMark(mark: ChatLastFocusValue): Promise<void> {
  await Promise.all([nodeWorker.proxy("chatMarkAsRead", { conversation: mark.uuid }), storeLastFocus(mark)])
}

const storeLastFocus = (mark: ChatLastFocusValue): Promise<void> =>
  lastFocusLock.hold(async () => {
    const stored = await nodeWorker.proxy("fetchChatsLastFocus")
    await nodeWorker.proxy("updateChatsLastFocus", { values: withLaterMark(stored, mark) })
    // Cache the time again, because a refetch may have restored the old one in the meantime.
    cacheLastFocus(mark)
  })

const cacheLastFocus = (mark: ChatLastFocusValue): void =>
  chatsLastFocusQueryUpdate({ updater: marks => withLaterMark(marks, mark) })

const withLaterMark = (marks: ChatLastFocusValue[], mark: ChatLastFocusValue): ChatLastFocusValue[] =>
  marks.some(({ uuid }) => uuid === mark.uuid)
    ? marks.map(each => (each.uuid === mark.uuid && each.lastFocus < mark.lastFocus ? mark : each))
    : [...marks, mark]
