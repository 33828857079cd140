/*
 * Caches the unread count of each conversation separately, keyed by its parameters, and asks the
 * worker for it.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { isChatGone } from "./chats"

/** The number of unread messages in one conversation. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatUnreadCountQuery,
  update: chatUnreadCountQueryUpdate,
  refetch: chatUnreadCountQueryRefetch,
  get: chatUnreadCountQueryGet
} = createQueryModule({
  name: "useChatUnreadCountQuery",
  hasParams: true,
  // A chat that is gone counts as 0 without a request to the worker.
  fetch: async (params: { conversation: string }) =>
    isChatGone(params.conversation) ? 0 : nodeWorker.proxy("chatUnreadCount", params),
  empty: 0
})
