import { useMemo } from "react"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import type { NoteTag } from "@/worker/records"
import { useNotesTagsQuery } from "../queries/notesTags"

/** The user's tags from the cache, by name. The list screen does the fetching. */
export function useSortedTags(): NoteTag[] {
  const { data } = useNotesTagsQuery({ enabled: false })
  return useMemo(() => sortTags(data ?? []), [data])
}

export const sortTags = (tags: NoteTag[]): NoteTag[] => [...tags].sort((a, b) => fastLocaleCompare(a.name, b.name))
