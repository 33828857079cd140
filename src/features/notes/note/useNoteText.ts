import { useCallback, useEffect, useRef, useState } from "react"
import { useFocusEffect, useNavigation } from "expo-router"
import type { NoteRecord, NoteText } from "@/worker/records"
import { noteContentQueryGet, noteContentQueryInvalidate, useNoteContentQuery } from "../queries/noteContent"
import { isUnsaved } from "../saver/draft"
import { noteSaver, useDraftState } from "../saver/noteSaver"
import { isSameText } from "../saver/noteText"

/**
 * A text to load into an editor. Each new revision replaces the editor's content, even if the same text was loaded
 * before.
 */
export interface LoadedText extends NoteText {
  revision: number
  /**
   * Returns the content to show now. It includes what the user has typed since this text was loaded, which an editor must
   * not take back when it shows the text a moment later.
   */
  latest: () => string
}

/**
 * Connects an editor to the content query and the saver. `loaded` changes only when the editor has to show a text that
 * did not come from itself, so neither typing nor saving nor a refetch of the same text disturbs it.
 */
export function useNoteText({ uuid, editedTimestamp }: NoteRecord, mayWrite: boolean) {
  const navigation = useNavigation()
  const { data, status } = useNoteContentQuery({ uuid })
  const draft = useDraftState(uuid)

  // A rejected text stays in the editor in which it was typed. If a user without write access reopens the note, it
  // shows the platform's text.
  const [showsDraft, setShowsDraft] = useState(mayWrite)
  if (mayWrite && !showsDraft) setShowsDraft(true)
  const hasDraft = showsDraft && isUnsaved(draft.status)

  const [loaded, setLoaded] = useState<LoadedText | undefined>(() => {
    const text = newestText(uuid, showsDraft)
    return text && { ...text, revision: 0, latest: () => latestContent(uuid, showsDraft, text) }
  })
  const inEditor = useRef<NoteText | undefined>(loaded)

  useEffect(() => {
    const text = newestText(uuid, showsDraft)
    if (!text || (inEditor.current && isSameText(text, inEditor.current))) return
    inEditor.current = text
    const latest = () => latestContent(uuid, showsDraft, text)
    setLoaded(before => ({ ...text, revision: (before?.revision ?? 0) + 1, latest }))
  }, [uuid, data, draft, showsDraft])

  // Refetch the content when the note's edit time changes, which means that it was edited elsewhere. After a restore
  // the new time can be older than the previous one.
  const fetchedFor = useRef(editedTimestamp)
  useEffect(() => {
    if (hasDraft || fetchedFor.current === editedTimestamp) return
    fetchedFor.current = editedTimestamp
    noteContentQueryInvalidate({ uuid })
  }, [uuid, editedTimestamp, hasDraft])

  useFocusEffect(useCallback(() => () => noteSaver.flush(uuid), [uuid]))

  const onDidType = useCallback(
    (text: NoteText, previous: NoteText) => {
      if (isSameText(text, previous)) return
      inEditor.current = text
      noteSaver.change(uuid, text, previous)
      // The last key press can arrive after the screen has been left.
      if (!navigation.isFocused()) noteSaver.flush(uuid)
    },
    [uuid, navigation]
  )

  return { loaded, failed: status === "error", onDidType }
}

/** Falls back to the given text if the note's type has changed, because another editor is about to show the new one. */
function latestContent(uuid: string, withDraft: boolean, { content, type }: NoteText): string {
  const newest = newestText(uuid, withDraft)
  return newest?.type === type ? newest.content : content
}

function newestText(uuid: string, withDraft: boolean): NoteText | undefined {
  const text = (withDraft ? noteSaver.unsavedText(uuid) : undefined) ?? noteContentQueryGet({ uuid })
  return text && { content: text.content, type: text.type }
}
