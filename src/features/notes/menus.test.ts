/*
 * Checks which entries the menu of one note and the menu of a selection offer, and what pressing
 * one of them does. Two tables fill partial notes up to full ones, build a menu and compare its
 * titles, joined into one string, so a missing entry and a changed order both fail. The last test
 * goes through `onItemPress` instead and looks at the notes that reach the service, whose method
 * is replaced by a spy.
 */
import { expect, test, vi } from "vitest"
import { cases } from "../../../tests/cases"
import type { MenuItem } from "@/ui/menus/menuItems"
import type { NoteRecord, NoteTag } from "@/worker/records"
import { bulkMenu } from "./list/bulkMenu"
import { type MenuPlace, noteMenu } from "./noteMenuEntries"
import { notesBulkService } from "./notesBulkService"
import { useNotesStore } from "./useNotesStore"

const uuid = "0b0e6a52-6f3c-4d0a-9f57-1d2f4c5a7e91"
const noteWith = (fields: Partial<NoteRecord>) =>
  ({
    uuid,
    title: "Note",
    type: "text",
    isOwner: true,
    archive: false,
    trash: false,
    tags: [],
    ...fields
  }) as NoteRecord
const titles = ({ items }: { items: { title: string }[] }) => items.map(({ title }) => title).join(", ")

const IN_LIST: MenuPlace = { insideNote: false, selected: false }
const IN_NOTE: MenuPlace = { insideNote: true, markdownPreview: false, setMarkdownPreview() {} }
/**
 * The row with the uuid `another` has this title too and is still offered Select, so the marker
 * counts only if it names the note's own uuid.
 */
const UNREADABLE = ` Cannot_Decrypt_Title_${uuid} `
const OWNER = "History, Participants, Type, Pinned, Favorited, Rename, Duplicate, Export"

/**
 * Whatever is not one of these three fields goes into the note. A row that leaves them out means
 * the list, a working connection and no tags.
 */
interface Situation extends Partial<NoteRecord> {
  place?: MenuPlace
  online?: boolean
  allTags?: NoteTag[]
}

cases(
  "a note's menu offers what its state, the user's role and the connection allow",
  ({ place = IN_LIST, online = true, allTags = [], ...fields }: Situation) =>
    titles(noteMenu(noteWith(fields), place, { online, tags: allTags })),
  [
    [{}, `Select, ${OWNER}, Archive, Trash`],
    [{ archive: true, place: IN_NOTE }, `${OWNER}, Restore`],
    [{ trash: true, place: IN_NOTE }, `${OWNER}, Restore, Delete`],
    [
      { isOwner: false, allTags: [{ uuid, name: "Work" } as NoteTag] },
      "Select, Pinned, Favorited, Tags, Export, Leave"
    ],
    [{ online: false, type: "md" }, "Select"],
    [{ online: false, type: "md", place: IN_NOTE }, "Preview"],
    [{ online: false, place: IN_NOTE }, ""],
    [{ title: UNREADABLE }, "Trash"],
    [{ title: UNREADABLE, trash: true }, "Delete"],
    [{ title: UNREADABLE, archive: true }, ""],
    [{ title: UNREADABLE, isOwner: false }, "Leave"],
    [{ title: UNREADABLE, uuid: "another", online: false }, "Select"]
  ]
)

// Two notes count as shown, so Select all is expected while one is selected and gone with two.
cases(
  "the bulk menu offers what applies to the whole selection",
  (selection: Partial<NoteRecord>[]) =>
    titles(bulkMenu({ selected: selection.map(noteWith), shown: [{}, {}].map(noteWith), tags: [] })),
  [
    [[], "Select all"],
    [[{}], "Select all, Deselect all, Type, Pin, Favorite, Duplicate, Archive, Trash"],
    [[{ pinned: true }, { favorite: true, isOwner: false }], "Deselect all, Type, Unpin, Unfavorite, Leave"],
    [[{ archive: true }, { trash: true }], "Deselect all, Type, Pin, Favorite, Duplicate, Trash"],
    [[{ archive: true }, { archive: true }], "Deselect all, Type, Pin, Favorite, Duplicate, Restore"],
    [[{ trash: true }, { trash: true }], "Deselect all, Type, Pin, Favorite, Duplicate, Restore, Delete"]
  ]
)

test("leaving a mixed selection spares the user's own notes", () => {
  const leaveNotes = vi.spyOn(notesBulkService, "leaveNotes").mockResolvedValue()
  const selected = [noteWith({}), noteWith({ isOwner: false })]
  useNotesStore.getState().setSelectedNotes(selected)
  const { items, onItemPress } = bulkMenu({ selected, shown: selected, tags: [] })
  // Leave must stay the last entry, as in the mixed row above. Nothing is awaited, so the press
  // has to reach the service synchronously.
  onItemPress(items.at(-1) as MenuItem)
  expect(leaveNotes).toHaveBeenCalledWith({ notes: [selected[1]] })
})
