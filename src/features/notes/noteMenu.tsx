/*
 * Wraps a pressable child in the menu of a note and decides how that menu appears. The entries
 * come from `noteMenu`, which gets the connection state and the sorted tags from here, while the
 * place tells whether a preview of the content is possible.
 */
import type { ReactElement } from "react"
import { type PressableProps, View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { Menu } from "@/ui/menus/menu"
import { useDimensions } from "@/ui/useDimensions"
import type { NoteRecord } from "@/worker/records"
import { NoteContentView } from "./note/noteContentView"
import { type MenuPlace, noteMenu } from "./noteMenuEntries"
import { useSortedTags } from "./tags/useSortedTags"

const PREVIEW_MARGINS = 32
const PREVIEW_HEIGHT_SHARE = 0.4

type NoteMenuProps = MenuPlace & { note: NoteRecord; children: ReactElement<PressableProps> }

/** The menu of one note: a dropdown in the open note, and a context menu with a preview on a row of the list. */
export function NoteMenu({ note, children, ...place }: NoteMenuProps) {
  const online = useHasInternet()
  const tags = useSortedTags()
  const { window, isPortrait, isTablet } = useDimensions()
  // A window of 400 by 800 gives a preview of 368 by 320.
  const size = {
    width: Math.floor(window.width - PREVIEW_MARGINS),
    height: Math.floor(window.height * PREVIEW_HEIGHT_SHARE)
  }
  const renderPreview = () => (
    <View style={size}>
      <NoteContentView note={note} isPreview markdownPreview />
    </View>
  )
  // Without a connection, or on a phone in landscape, a row still gets its context menu, only
  // without the preview.
  return (
    <Menu
      type={place.insideNote ? "dropdown" : "context"}
      renderPreview={!place.insideNote && online && (isPortrait || isTablet) ? renderPreview : undefined}
      {...noteMenu(note, place, { online, tags })}
    >
      {children}
    </Menu>
  )
}
