import { createQueryModule } from "@/core/query/createQueryModule"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatConversation } from "@/worker/records"
import { DRAFT_KEY_PREFIX, EDIT_KEY_PREFIX } from "../draft"
import { OUTBOX_KEY_PREFIX } from "../outbox"

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatsQuery,
  update: chatsQueryUpdate,
  refetch: chatsQueryRefetch,
  get: chatsQueryGet
} = createQueryModule({
  name: "useChatsQuery",
  fetch: () => fetchChats(),
  empty: []
})

/**
 * Tells whether a chat has been deleted or left. When the user returns to a screen that still shows it, that screen asks
 * for its data once more, which the platform would refuse.
 */
export const isChatGone = (conversation: string): boolean =>
  chatsQueryGet()?.every(({ uuid }) => uuid !== conversation) ?? false

export const isChatMuted = (conversation: string): boolean =>
  chatsQueryGet()?.find(({ uuid }) => uuid === conversation)?.muted ?? false

/** Also deletes the drafts and unsent messages of chats that were deleted or left elsewhere. */
async function fetchChats(): Promise<ChatConversation[]> {
  // Read the stored keys before the request, because its response may lack a chat that is created meanwhile.
  const keys = mmkvInstance.getAllKeys()
  const chats = await nodeWorker.proxy("fetchChats")
  const listed = new Set(chats.map(({ uuid }) => uuid))
  for (const prefix of [DRAFT_KEY_PREFIX, EDIT_KEY_PREFIX, OUTBOX_KEY_PREFIX]) {
    for (const key of keys)
      if (key.startsWith(prefix) && !listed.has(key.slice(prefix.length))) mmkvInstance.delete(key)
  }
  return chats
}
