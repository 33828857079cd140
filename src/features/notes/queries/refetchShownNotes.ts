import { refetchMissed } from "@/core/query/refetchMissed"
import { BASE_QUERY_KEY as CONTENT } from "./noteContent"
import { BASE_QUERY_KEY as NOTES } from "./notes"

/** Refetches the note list and the text of the open note, if they are in use. */
export function refetchShownNotes(): void {
  for (const name of [NOTES, CONTENT]) refetchMissed({ queryKey: [name] })
}
