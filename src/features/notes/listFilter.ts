import { mmkvInstance, useStoredString } from "@/core/storage/mmkvInstance"

const SEARCH_TERM_KEY = "notesSearchTerm"
const SELECTED_TAG_KEY = "notesSelectedTag"

export const useSearchTerm = (): string => useStoredString(SEARCH_TERM_KEY)[0] ?? ""

export const setSearchTerm = (term: string): void => mmkvInstance.set(SEARCH_TERM_KEY, term)

/** Returns the note list's current filter: the UUID of a tag, or the key of a built-in filter. */
export const useSelectedTag = (): string => useStoredString(SELECTED_TAG_KEY)[0] ?? "all"

export const setSelectedTag = (id: string): void => mmkvInstance.set(SELECTED_TAG_KEY, id)

/** Shows all notes again if the list is filtered by this tag. */
export function deselectTag(id: string): void {
  if (mmkvInstance.getString(SELECTED_TAG_KEY) === id) setSelectedTag("all")
}

export function resetListFilter(): void {
  mmkvInstance.delete(SEARCH_TERM_KEY)
  mmkvInstance.delete(SELECTED_TAG_KEY)
}
