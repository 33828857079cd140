/*
 * Builds the header menu from the selection, the shown notes and the tags. A condition that fails
 * puts `false` in the place of its entry. Bulk actions go through `onSelection`, which reads the
 * selection when the entry is pressed, clears it and hands the notes to the service.
 */
import { type TextKey, translateMemoized as text } from "@/core/text/i18n"
import type { IconName } from "@/ui/icon"
import type { NoteRecord, NoteTag } from "@/worker/records"
import { choice, menuOf, typeSubMenu } from "../menuChoices"
import { notesBulkService as service } from "../notesBulkService"
import { deselectAll, useNotesStore } from "../useNotesStore"

type BulkAction = (selection: { notes: NoteRecord[] }) => Promise<void>

/** The menu of the list's header: selecting the shown notes, and what can be done with the selected ones. */
export function bulkMenu({ selected, shown, tags }: { selected: NoteRecord[]; shown: NoteRecord[]; tags: NoteTag[] }) {
  // Compares counts: with 3 of 5 shown notes selected the entry is offered, with 5 of 5 it is not.
  const selectAll =
    selected.length < shown.length &&
    choice("selectAll", text("notes.header.dropdown.items.selectAll"), "check-circle-outline", () =>
      useNotesStore.getState().setSelectedNotes(shown)
    )
  // Stop here without a selection. `every` is true for an empty array, so the conditions below
  // would offer to restore and delete nothing.
  if (selected.length === 0) return menuOf([selectAll])

  // One pinned note is enough to offer unpinning, and all selected notes then get the same value:
  // with 1 of 3 pinned, the action passes `pinned: false` for all three. Favorites work the same
  // way.
  const pinned = selected.some(note => note.pinned)
  const favorite = selected.some(note => note.favorite)
  // A single note of another person hides duplicate, archive, restore, delete and trash, and
  // offers leaving instead.
  const owned = selected.every(note => note.isOwner)
  // In a mix of one archived and one ordinary note, neither archive nor restore is offered, but
  // trash is.
  const anyArchivedOrTrashed = selected.some(note => note.archive || note.trash)
  const allArchived = selected.every(note => note.archive)
  const allTrashed = selected.every(note => note.trash)

  return menuOf([
    selectAll,
    choice("deselectAll", text("notes.header.dropdown.items.deselectAll"), "check-circle-outline", deselectAll),
    typeSubMenu(type => onSelection(selection => service.changeNoteTypes({ ...selection, type }))),
    bulkChoice(pinned ? "notes.menu.unpin" : "notes.menu.pin", "pin-outline", selection =>
      service.toggleNotesPinned({ ...selection, pinned: !pinned })
    ),
    bulkChoice(favorite ? "notes.menu.unfavorite" : "notes.menu.favorite", "heart-outline", selection =>
      service.toggleNotesFavorite({ ...selection, favorite: !favorite })
    ),
    tags.length > 0 && {
      title: text("notes.menu.tags"),
      items: tags.map(tag =>
        choice(`tag_${tag.uuid}`, tag.name, "tag-outline", () =>
          onSelection(selection => service.tagNotes({ ...selection, tag }))
        )
      )
    },
    owned && bulkChoice("notes.menu.duplicate", "plus-box-outline", service.duplicateNotes),
    owned && !anyArchivedOrTrashed && bulkChoice("notes.menu.archive", "archive-outline", service.archiveNotes),
    owned && (allArchived || allTrashed) && bulkChoice("notes.menu.restore", "repeat", service.restoreNotes),
    owned && allTrashed && destructive("notes.menu.delete", "trash-can-outline", service.deleteNotes),
    owned && !allTrashed && !allArchived && destructive("notes.menu.trash", "trash-can-outline", service.trashNotes),
    !owned && destructive("notes.menu.leave", "delete-off-outline", leaveOthersNotes)
  ])
}

/** Keeps the user's own notes in the selection: without their owner, nobody could delete them or open them again. */
const leaveOthersNotes: BulkAction = ({ notes }) =>
  service.leaveNotes({ notes: notes.filter(({ isOwner }) => !isOwner) })

const bulkChoice = (key: TextKey, icon: IconName, action: BulkAction) =>
  choice(key, text(key), icon, () => onSelection(action))

const destructive = (key: TextKey, icon: IconName, action: BulkAction) => ({
  ...bulkChoice(key, icon, action),
  destructive: true
})

/** Runs a bulk action on the selected notes. The selection is cleared first, even if the action is then cancelled. */
function onSelection(action: BulkAction): Promise<void> {
  // Take the notes before the selection is cleared, as the store no longer has them afterwards.
  const notes = useNotesStore.getState().selectedNotes
  deselectAll()
  return action({ notes })
}
