import { createQueryModule } from "@/core/query/createQueryModule"
import { refetchMissed } from "@/core/query/refetchMissed"
import { clearOnSignOut } from "@/core/storage/accountData"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatConversation } from "@/worker/records"
import { chatsQueryGet, chatsQueryUpdate, fetchData as fetchChats } from "./chats"
import { BASE_QUERY_KEY as UNREAD_COUNT } from "./chatUnreadCount"

/** The total number of unread messages in all chats that are not muted. */
export const {
  BASE_QUERY_KEY,
  useData: useChatUnreadQuery,
  update: chatUnreadQueryUpdate,
  refetch: chatUnreadQueryRefetch,
  get: chatUnreadQueryGet
} = createQueryModule({
  name: "useChatUnreadQuery",
  fetch: () => fetchUnread(),
  empty: 0
})

async function fetchUnread(): Promise<number> {
  const total = await nodeWorker.proxy("chatUnread")
  const unread = total > 0 ? Math.max(0, total - (await countMuted(total))) : 0
  // No event announces that a chat was read on another device, so the badges of the chats are fetched again too.
  if (unread < (chatUnreadQueryGet() ?? 0)) refetchMissed({ queryKey: [UNREAD_COUNT] })
  return unread
}

/** The last count of unread messages in muted chats, and what it depended on. */
let muted = { state: "", count: 0 }
clearOnSignOut(() => (muted = { state: "", count: 0 }))

/** The platform's total includes muted chats, so they are counted one by one, but only after a change. */
async function countMuted(total: number): Promise<number> {
  const all = chatsQueryGet() ?? (await firstChats())
  const chats = all.filter(chat => chat.muted)
  const latest = all.reduce((time, { lastMessageTimestamp }) => Math.max(time, lastMessageTimestamp), 0)
  const state = [total, latest, ...chats.map(({ uuid }) => uuid)].join()
  if (state !== muted.state) {
    const counts = await Promise.all(
      chats.map(({ uuid }) => nodeWorker.proxy("chatUnreadCount", { conversation: uuid }))
    )
    muted = { state, count: counts.reduce((sum, count) => sum + count, 0) }
  }
  return muted.count
}

let firstFetch: Promise<ChatConversation[]> | undefined
clearOnSignOut(() => (firstFetch = undefined))

/**
 * After a sign-in, the count is needed before any screen has fetched the chats. Each new message asks for it again, so they
 * all wait for one fetch.
 */
function firstChats(): Promise<ChatConversation[]> {
  const running = (firstFetch ??= fetchFirstChats().finally(() => {
    if (firstFetch === running) firstFetch = undefined
  }))
  return running
}

async function fetchFirstChats(): Promise<ChatConversation[]> {
  const chats = await fetchChats()
  if (!chatsQueryGet()) chatsQueryUpdate({ updater: chats })
  return chats
}
