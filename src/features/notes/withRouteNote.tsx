import { type ComponentType, useCallback } from "react"
import { router, useFocusEffect, useLocalSearchParams } from "expo-router"
import type { NoteRecord } from "@/worker/records"
import { useNotesQuery } from "./queries/notes"

/** Makes a route screen that gets the note of its `uuid` parameter from the cached list, or else returns to the list. */
export function withRouteNote(Screen: ComponentType<{ note: NoteRecord }>): ComponentType {
  return function RouteNote() {
    const { uuid } = useLocalSearchParams()
    // The query's status is ignored, because a failed refetch of the list must not close the note.
    const note = useNotesQuery({ enabled: false }).data?.find(each => each.uuid === uuid)
    return note ? <Screen key={note.uuid} note={note} /> : <BackToList />
  }
}

/** Navigates back to the note list. A redirect would mount the list a second time on top of itself. */
function BackToList() {
  useFocusEffect(useCallback(() => router.dismissTo("/notes"), []))
  return null
}
