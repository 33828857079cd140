import { createQueryModule } from "@/core/query/createQueryModule"
import { queryClient } from "@/core/query/queryClient"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { NoteContent } from "@/worker/records"

const EMPTY: NoteContent = { content: "", type: "text", editedTimestamp: 0, editorId: 0, preview: "" }

/** The text of one note, together with the type whose format it is in. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useNoteContentQuery,
  update: noteContentQueryUpdate,
  refetch: noteContentQueryRefetch,
  get: noteContentQueryGet,
  read: noteContentQueryRead
} = createQueryModule({
  name: "useNoteContentQuery",
  hasParams: true,
  fetch: ({ uuid }: { uuid: string }) => nodeWorker.proxy("fetchNoteContent", { uuid }),
  empty: EMPTY
})

/** Fetches the content in the background if a screen shows it. Unlike a refetch, this retries without a notice. */
export const noteContentQueryInvalidate = ({ uuid }: { uuid: string }): void =>
  void queryClient.invalidateQueries({ queryKey: [BASE_QUERY_KEY, { uuid }], exact: true })
