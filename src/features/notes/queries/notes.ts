import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** Every note that the user can see, archived and trashed ones too. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useNotesQuery,
  update: notesQueryUpdate,
  patch: notesQueryPatch,
  refetch: notesQueryRefetch,
  get: notesQueryGet
} = createQueryModule({
  name: "useNotesQuery",
  fetch: () => nodeWorker.proxy("fetchNotes"),
  empty: []
})
