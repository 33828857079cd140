import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { isChatGone } from "./chats"

/** The newest messages of one conversation. The chat screen prepends older ones as it loads them. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatMessagesQuery,
  update: chatMessagesQueryUpdate,
  refetch: chatMessagesQueryRefetch,
  get: chatMessagesQueryGet,
  read: chatMessagesQueryRead
} = createQueryModule({
  name: "useChatMessagesQuery",
  hasParams: true,
  fetch: async (params: { conversation: string }) =>
    isChatGone(params.conversation) ? [] : nodeWorker.proxy("fetchChatMessages", params),
  empty: []
})
