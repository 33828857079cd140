import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The total number of unread messages in all chats. */
export const {
  BASE_QUERY_KEY,
  useData: useChatUnreadQuery,
  update: chatUnreadQueryUpdate,
  refetch: chatUnreadQueryRefetch,
  get: chatUnreadQueryGet
} = createQueryModule({
  name: "useChatUnreadQuery",
  fetch: () => nodeWorker.proxy("chatUnread"),
  empty: 0
})
