/*
 * Shows the title, search bar and buttons above the notes list. While notes are selected, their
 * number replaces the title. What is typed into the search bar goes to the shared list filter and
 * returns here as a changed `shown`, which the menu needs for selecting all. The buttons for
 * creating notes and for bulk actions are there only while the device is online.
 */
import { View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { t, translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { Icon } from "@/ui/icon"
import { Menu } from "@/ui/menus/menu"
import { useColorScheme } from "@/ui/useColorScheme"
import type { NoteRecord } from "@/worker/records"
import { setSearchTerm } from "../listFilter"
import { choice, menuOf } from "../menuChoices"
import { notesService } from "../notesService"
import { useSortedTags } from "../tags/useSortedTags"
import { useNotesStore } from "../useNotesStore"
import { bulkMenu } from "./bulkMenu"

/**
 * `type` is what the service receives, while `label` forms the text key and the choice's id. They
 * differ for Markdown: the id is `createNote_markdown`, but the note is created with type `md`.
 * `as const` keeps the literal strings, which the typed text keys are built from.
 */
const NEW_NOTES = [
  { type: "text", label: "text", icon: "note-text-outline" },
  { type: "checklist", label: "checklist", icon: "format-list-checks" },
  { type: "md", label: "markdown", icon: "file-document-outline" },
  { type: "code", label: "code", icon: "code-parentheses" },
  { type: "rich", label: "rich", icon: "image-text" }
] as const

/** The header of the list. `shown` are the notes that the search and the filter leave. */
export function NotesHeader({ shown }: { shown: NoteRecord[] }) {
  const online = useHasInternet()
  // Selects just the number, so replacing one selected note by another does not re-render the
  // header.
  const count = useNotesStore(({ selectedNotes }) => selectedNotes.length)
  return (
    <LargeTitleHeader
      title={count > 0 ? t("notes.header.selected", { count }) : translateMemoized("notes.header.title")}
      materialTitleClassName={count > 0 ? "text-primary" : undefined}
      materialPreset="inline"
      backVisible={false}
      searchBar={{
        onChangeText: setSearchTerm,
        materialBlurOnSubmit: false,
        contentTransparent: true,
        // Repeat the menu in the search bar, because that covers the header and search results can be selected too.
        materialRightView: () => (online ? <HeaderDropdown shown={shown} /> : null)
      }}
      rightView={() =>
        online ? (
          <View className="flex-row items-center gap-5">
            <CreateButton />
            <HeaderDropdown shown={shown} />
          </View>
        ) : null
      }
    />
  )
}

function CreateButton() {
  const { colors } = useColorScheme()
  const choices = NEW_NOTES.map(({ type, label, icon }) =>
    choice(`createNote_${label}`, translateMemoized(`notes.header.dropdown.types.${label}`), icon, () =>
      notesService.createNote({ type })
    )
  )
  return (
    <Menu type="dropdown" {...menuOf(choices)}>
      <Button variant="plain" size="icon" aria-label={translateMemoized("notes.prompts.createNote.title")}>
        <Icon name="plus" color={colors.primary} />
      </Button>
    </Menu>
  )
}

function HeaderDropdown({ shown }: { shown: NoteRecord[] }) {
  const { colors } = useColorScheme()
  const selected = useNotesStore(state => state.selectedNotes)
  // Built again whenever the selection changes. With nothing selected and nothing shown, there is
  // not even a "select all" entry, and the button is disabled.
  const menu = bulkMenu({ selected, shown, tags: useSortedTags() })
  return (
    <Menu type="dropdown" {...menu}>
      <Button
        testID="notes.header.menu"
        variant="plain"
        size="icon"
        aria-label={translateMemoized("notes.header.title")}
        disabled={menu.items.length === 0}
      >
        <Icon name="ellipsis" color={colors.primary} />
      </Button>
    </Menu>
  )
}
