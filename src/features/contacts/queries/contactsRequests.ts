/*
 * Caches the incoming and outgoing requests as one query, so a refetch renews both.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The pending contact requests, both incoming and outgoing. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useContactsRequestsQuery,
  update: contactsRequestsQueryUpdate,
  patch: contactsRequestsQueryPatch,
  refetch: contactsRequestsQueryRefetch,
  get: contactsRequestsQueryGet
} = createQueryModule({
  name: "useContactsRequestsQuery",
  fetch: async () => {
    // Fetches both lists at the same time. If either call fails, the whole fetch fails, and no
    // result with just one list is returned.
    const [incoming, outgoing] = await Promise.all([
      nodeWorker.proxy("fetchIncomingContactRequests"),
      nodeWorker.proxy("fetchOutgoingContactRequests")
    ])
    return { incoming, outgoing }
  },
  empty: { incoming: [], outgoing: [] }
})
