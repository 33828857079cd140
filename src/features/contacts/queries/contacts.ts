import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The user's contacts, or the people whom the user has blocked. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useContactsQuery,
  update: contactsQueryUpdate,
  patch: contactsQueryPatch,
  refetch: contactsQueryRefetch,
  get: contactsQueryGet
} = createQueryModule({
  name: "useContactsQuery",
  hasParams: true,
  fetch: (params: { type: "all" | "blocked" }) => nodeWorker.proxy("fetchContacts", params),
  empty: []
})
