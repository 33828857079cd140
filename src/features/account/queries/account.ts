import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The signed-in user: address, names, avatar, storage and settings. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useAccountQuery,
  update: accountQueryUpdate,
  refetch: accountQueryRefetch,
  get: accountQueryGet
} = createQueryModule({
  name: "useAccountQuery",
  fetch: () => nodeWorker.proxy("fetchAccount")
})
