/*
 * Joins the notes query with the search term and the chosen chip into one array, which feeds both
 * the header and the list, so that "select all" covers just what the user sees. Pulling down
 * refetches notes and tags together. Selection and filter live in shared stores outside this
 * component, so it also cleans them up: the selection when focus changes, the filter when its tag
 * no longer exists.
 */
import { useEffect, useMemo } from "react"
import { useFocusEffect } from "expo-router"
import { t, translateMemoized } from "@/core/text/i18n"
import { isUUID } from "@/core/utils/texts"
import { Container } from "@/ui/container"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { RecyclingList } from "@/ui/lists/recyclingList"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import type { NoteRecord } from "@/worker/records"
import { deselectTag, useSearchTerm, useSelectedTag } from "../listFilter"
import { useNotesQuery } from "../queries/notes"
import { useNotesTagsQuery } from "../queries/notesTags"
import { sortAndFilterNotes } from "../sortAndFilterNotes"
import { NoteTagsBar } from "../tags/noteTagsBar"
import { deselectAll } from "../useNotesStore"
import { NoteListItem } from "./noteListItem"
import { NotesHeader } from "./notesHeader"

/**
 * Only an estimate, since a row's height varies with its preview and tags.
 */
const ESTIMATED_ROW_HEIGHT = 88
/** Bottom padding that lets the last row scroll clear of the player bar. */
const SPACE_BELOW = { paddingBottom: 100 }

/** The notes tab: every note that matches the search and the chosen chip. */
export function NotesScreen() {
  const notes = useNotesQuery()
  const tags = useNotesTagsQuery()
  const searchTerm = useSearchTerm()
  const selectedTag = useSelectedTag()
  // Memoized so that the list keeps the same array until the notes, the search term or the chip
  // change.
  const shown = useMemo(
    () => sortAndFilterNotes({ notes: notes.data ?? [], searchTerm, selectedTag }),
    [notes.data, searchTerm, selectedTag]
  )
  const refreshControl = useRefreshControl(() => Promise.all([notes.refetch(), tags.refetch()]))
  // Pass a function from module level: `useFocusEffect` runs again whenever its callback changes,
  // so an inline one would clear the selection on each render.
  useFocusEffect(clearSelectionOnFocusChange)

  // Reset the filter if its tag has been deleted, for example on another device.
  const tagIsGone = isUUID(selectedTag) && tags.data?.every(({ uuid }) => uuid !== selectedTag)
  // While the tags are still loading, `tagIsGone` is undefined and the filter stays. With an empty
  // tag list loaded, `every` is true and the filter is reset. Values that are not UUIDs are left
  // alone.
  useEffect(() => {
    if (tagIsGone) deselectTag(selectedTag)
  }, [tagIsGone, selectedTag])

  return (
    <>
      <NotesHeader shown={shown} />
      <Container>
        <RecyclingList<NoteRecord>
          data={shown}
          keyExtractor={keyOf}
          renderItem={renderNote}
          estimatedItemSize={ESTIMATED_ROW_HEIGHT}
          contentContainerStyle={SPACE_BELOW}
          keyboardShouldPersistTaps="handled"
          refreshControl={refreshControl}
          ListHeaderComponent={NoteTagsBar}
          ListFooterComponent={
            shown.length > 0 ? <ListFooter text={t("notes.list.footer", { count: shown.length })} /> : undefined
          }
          ListEmptyComponent={
            <ListEmpty
              queryStatus={notes.data ? "success" : notes.status}
              itemCount={shown.length}
              searchTermLength={searchTerm.length}
              texts={{
                error: translateMemoized("notes.list.error"),
                empty: translateMemoized("notes.list.empty"),
                emptySearch: translateMemoized("notes.list.emptySearch")
              }}
              icons={{
                error: { name: "wifi-alert" },
                empty: { name: "book-open-outline" },
                emptySearch: { name: "magnify" }
              }}
            />
          }
        />
      </Container>
    </>
  )
}

const keyOf = (note: NoteRecord): string => note.uuid

const renderNote = ({ item }: { item: NoteRecord }) => <NoteListItem note={item} />

/**
 * Clears the selection on gaining focus and returns the same action as the cleanup, which runs
 * when the screen loses focus or unmounts.
 */
function clearSelectionOnFocusChange(): () => void {
  deselectAll()
  return deselectAll
}
