import { createQueryModule } from "@/core/query/createQueryModule"
import { authService } from "@/core/services/authService"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { translateMemoized } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatConversation } from "@/worker/records"
import { getChatName } from "../chatRecords"
import { DRAFT_KEY_PREFIX, EDIT_KEY_PREFIX } from "../draft"
import { OUTBOX_KEY_PREFIX } from "../outbox"
import { discardTexts } from "../service/lostChats"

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

/** Deletes the texts of a chat that was deleted, or that the user is no longer a member of. */
export function loseChat(conversation: string): void {
  const chat = chatsQueryGet()?.find(({ uuid }) => uuid === conversation)
  const name = chat ? getChatName(chat, authService.getSDKConfig().userId) : translateMemoized("chats.chat")
  void discardTexts(conversation, name)
}

/** Also deletes the drafts and unsent messages of chats that were deleted or left elsewhere. */
async function fetchChats(): Promise<ChatConversation[]> {
  // Read the stored keys before the request, because its response may lack a chat that is created meanwhile.
  const keys = mmkvInstance.getAllKeys()
  const chats = await nodeWorker.proxy("fetchChats")
  const listed = new Set(chats.map(({ uuid }) => uuid))
  const prefixes = [DRAFT_KEY_PREFIX, EDIT_KEY_PREFIX, OUTBOX_KEY_PREFIX]
  const withTexts = keys.flatMap(key =>
    prefixes.filter(prefix => key.startsWith(prefix)).map(({ length }) => key.slice(length))
  )
  for (const uuid of new Set(withTexts)) if (!listed.has(uuid)) loseChat(uuid)
  return chats
}
