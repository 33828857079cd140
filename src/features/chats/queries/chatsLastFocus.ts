/*
 * Holds one cached list of last-focus marks for all chats, fetched through the worker; read marks
 * are merged into it without a refetch.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** When the user last looked at each conversation. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatsLastFocusQuery,
  update: chatsLastFocusQueryUpdate,
  refetch: chatsLastFocusQueryRefetch,
  get: chatsLastFocusQueryGet
} = createQueryModule({
  name: "useChatsLastFocusQuery",
  fetch: () => nodeWorker.proxy("fetchChatsLastFocus"),
  empty: []
})
