/*
 * Lays out one open note, with a header that holds an unsaved mark and a menu button, and the
 * note's content below it. The screen owns the switch for the markdown preview: it hands the value
 * to the content view, and both value and setter to the menu, so an entry chosen there changes
 * what the content shows. The menu button watches the content query and the draft of the same note
 * to choose between a spinner and the menu icon.
 */
import { useState } from "react"
import { View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { singleLine } from "@/core/text/direction"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import type { NoteRecord } from "@/worker/records"
import { NoteMenu } from "../noteMenu"
import { useNoteContentQuery } from "../queries/noteContent"
import { useDraftState } from "../saver/noteSaver"
import { UnsavedMark } from "../saver/unsavedMark"
import { withRouteNote } from "../withRouteNote"
import { NoteContentView } from "./noteContentView"

/** The screen that shows and edits one note. */
export const NoteScreen = withRouteNote(function Note({ note }) {
  const { colors } = useColorScheme()
  // Offline, only a markdown note keeps its menu button, because the preview toggle is the one
  // entry inside a note that needs no connection.
  const online = useHasInternet()
  const [markdownPreview, setMarkdownPreview] = useState(false)
  return (
    <>
      <LargeTitleHeader
        title={singleLine(note.title)}
        materialPreset="inline"
        backgroundColor={colors.card}
        rightView={() => (
          <View className="flex-row items-center">
            <UnsavedMark uuid={note.uuid} />
            {online || note.type === "md" ? (
              <MenuButton note={note} markdownPreview={markdownPreview} setMarkdownPreview={setMarkdownPreview} />
            ) : null}
          </View>
        )}
      />
      <NoteContentView note={note} isPreview={false} markdownPreview={markdownPreview} />
    </>
  )
})

interface MenuButtonProps {
  note: NoteRecord
  markdownPreview: boolean
  setMarkdownPreview: (on: boolean) => void
}

/** Shows a spinner while the note is being fetched or saved. A menu that is already open stays open meanwhile. */
function MenuButton(props: MenuButtonProps) {
  const { uuid, title } = props.note
  const { colors } = useColorScheme()
  const online = useHasInternet()
  // Disabled, so that the button only observes the fetch state and does not start a fetch of its
  // own.
  const { isFetching } = useNoteContentQuery({ uuid }, { enabled: false })
  // The connection is part of the condition, so that a draft typed offline does not leave the
  // button disabled and the preview toggle out of reach.
  const syncing = (useDraftState(uuid).status === "typed" || isFetching) && online
  return (
    <NoteMenu {...props} insideNote>
      <Button
        testID="notes.note.menu"
        variant="plain"
        size="icon"
        className="disabled:opacity-100"
        aria-label={title}
        aria-busy={syncing}
        disabled={syncing}
      >
        {syncing ? (
          <ActivityIndicator aria-hidden color={colors.foreground} />
        ) : (
          <Icon name="ellipsis" color={colors.primary} />
        )}
      </Button>
    </NoteMenu>
  )
}
