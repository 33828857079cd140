import { refetchMissed } from "@/core/query/refetchMissed"
import { BASE_QUERY_KEY as MESSAGES } from "./chatMessages"
import { BASE_QUERY_KEY as CHATS } from "./chats"
import { BASE_QUERY_KEY as UNREAD } from "./chatUnread"
import { BASE_QUERY_KEY as UNREAD_COUNT } from "./chatUnreadCount"

/** Refetches the queries in use that a new message changes. */
export function refetchShownChats(): void {
  for (const name of [MESSAGES, CHATS, UNREAD, UNREAD_COUNT]) refetchMissed({ queryKey: [name] })
}
