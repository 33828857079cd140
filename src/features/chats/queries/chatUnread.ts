import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** Unread messages of all chats together. */
export const {
  useData: useChatUnreadQuery,
  update: chatUnreadQueryUpdate,
  refetch: chatUnreadQueryRefetch,
  get: chatUnreadQueryGet
} = createQueryModule({
  name: "useChatUnreadQuery",
  fetch: () => nodeWorker.proxy("chatUnread"),
  empty: 0
})
