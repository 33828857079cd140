/*
 * Defines the query that loads the note tags through the worker, along with the functions that
 * read, change and refetch its data.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useNotesTagsQuery,
  update: notesTagsQueryUpdate,
  patch: notesTagsQueryPatch,
  refetch: notesTagsQueryRefetch,
  get: notesTagsQueryGet
} = createQueryModule({
  name: "useNotesTagsQuery",
  fetch: () => nodeWorker.proxy("fetchNotesTags"),
  empty: []
})
