import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** Requests that wait for an answer: from others, and the user's own. */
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
    const [incoming, outgoing] = await Promise.all([
      nodeWorker.proxy("fetchIncomingContactRequests"),
      nodeWorker.proxy("fetchOutgoingContactRequests")
    ])
    return { incoming, outgoing }
  },
  empty: { incoming: [], outgoing: [] }
})
