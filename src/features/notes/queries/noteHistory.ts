import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The stored versions of a note, in no particular order. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useNoteHistoryQuery,
  refetch: noteHistoryQueryRefetch
} = createQueryModule({
  name: "useNoteHistoryQuery",
  hasParams: true,
  fetch: ({ uuid }: { uuid: string }) => nodeWorker.proxy("fetchNoteHistory", { uuid }),
  // The history is not persisted: it holds the full text of every version, and its screen only opens while online.
  persist: false
})
