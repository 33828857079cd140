import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatsQuery,
  update: chatsQueryUpdate,
  refetch: chatsQueryRefetch,
  get: chatsQueryGet
} = createQueryModule({
  name: "useChatsQuery",
  fetch: () => nodeWorker.proxy("fetchChats"),
  empty: []
})
