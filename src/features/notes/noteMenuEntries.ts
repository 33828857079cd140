/*
 * Decides which entries the menu of a note offers and what each of them does. The connection, the
 * ownership and a readable title are combined into a few flags, and each entry is guarded by the
 * flags it needs, together with the place of the menu or the state of the note. Choosing an entry
 * calls `notesService`, opens a route, or changes the selection or the preview.
 */
import { router } from "expo-router"
import { translateMemoized as text } from "@/core/text/i18n"
import { isUndecryptable } from "@/core/utils/undecryptable"
import type { NoteRecord, NoteTag } from "@/worker/records"
import { choice, menuOf, typeSubMenu } from "./menuChoices"
import { hasTag, notesService } from "./notesService"
import { toggleSelected } from "./useNotesStore"

/** Where the menu is shown: on a row of the list, or in the header of the open note. */
export type MenuPlace =
  | { insideNote: false; selected: boolean }
  | { insideNote: true; markdownPreview: boolean; setMarkdownPreview: (on: boolean) => void }

/** Builds the menu entries for one note. */
export function noteMenu(note: NoteRecord, place: MenuPlace, { online, tags }: { online: boolean; tags: NoteTag[] }) {
  const { uuid, pinned, favorite, archive, trash } = note
  // The delete and leave actions need this to know whether they have to close the note's screen.
  // In the guards below, testing `place.insideNote` also narrows the union, so that `selected` and
  // `setMarkdownPreview` are read only where they exist.
  const { insideNote } = place
  // A note with an undecryptable title keeps at most one entry: trash or delete for its owner,
  // leave for anyone else.
  const readable = !isUndecryptable(note.title, uuid)
  // Enough for the entries that a participant who does not own the note may use too, which are
  // pin, favorite, tags and export.
  const usable = online && readable
  // Kept apart from `manageable`, because an owner can trash or delete a note without being able
  // to read it.
  const owned = online && note.isOwner
  const manageable = owned && readable
  const destructive = { destructive: true }

  // A guard that fails leaves a falsy value in the list instead of an entry. The flags of the note
  // lead the owner through a fixed order: an active note offers archive and trash, an archived one
  // only restore, and a trashed one restore and delete. A note is therefore never deleted from
  // this menu before it has been in the trash.
  return menuOf([
    readable &&
      !place.insideNote &&
      choice("select", text(place.selected ? "notes.menu.deselect" : "notes.menu.select"), "check-circle-outline", () =>
        toggleSelected(note)
      ),
    readable &&
      place.insideNote &&
      note.type === "md" &&
      choice(
        "preview",
        text("notes.menu.preview"),
        "eye-outline",
        () => place.setMarkdownPreview(!place.markdownPreview),
        { checked: place.markdownPreview }
      ),
    manageable &&
      choice("history", text("notes.menu.history"), "clock-outline", () =>
        router.push({ pathname: "/noteHistory", params: { uuid } })
      ),
    manageable &&
      choice("participants", text("notes.menu.participants"), "account-multiple-outline", () =>
        router.push({ pathname: "/noteParticipants", params: { uuid } })
      ),
    manageable &&
      !note.hasUnknownType &&
      typeSubMenu(newType => notesService.changeNoteType({ note, newType }), note.type),
    usable &&
      choice(
        pinned ? "unpin" : "pin",
        text("notes.menu.pinned"),
        "pin-outline",
        () => notesService.toggleNotePinned({ note, pinned: !pinned }),
        { checked: pinned }
      ),
    usable &&
      choice(
        favorite ? "unfavorite" : "favorite",
        text("notes.menu.favorited"),
        "heart-outline",
        () => notesService.toggleNoteFavorite({ note, favorite: !favorite }),
        { checked: favorite }
      ),
    usable && tags.length > 0 && { title: text("notes.menu.tags"), items: tags.map(tag => tagChoice(note, tag)) },
    manageable && choice("rename", text("notes.menu.rename"), "pencil", () => notesService.renameNote({ note })),
    manageable &&
      !note.hasUnknownType &&
      choice("duplicate", text("notes.menu.duplicate"), "plus-box-outline", () => notesService.duplicateNote({ note })),
    usable && choice("export", text("notes.menu.export"), "send-outline", () => notesService.exportNote({ note })),
    manageable &&
      (archive || trash
        ? choice("restore", text("notes.menu.restore"), "repeat", () => notesService.restoreNote({ note }))
        : choice("archive", text("notes.menu.archive"), "archive-outline", () => notesService.archiveNote({ note }))),
    owned &&
      trash &&
      choice(
        "delete",
        text("notes.menu.delete"),
        "trash-can-outline",
        () => notesService.deleteNote({ note, insideNote }),
        destructive
      ),
    owned &&
      !trash &&
      !archive &&
      choice(
        "trash",
        text("notes.menu.trash"),
        "trash-can-outline",
        () => notesService.trashNote({ note }),
        destructive
      ),
    online &&
      !note.isOwner &&
      choice(
        "leave",
        text("notes.menu.leave"),
        "delete-off-outline",
        () => notesService.leaveNote({ note, insideNote }),
        destructive
      )
  ])
}

function tagChoice(note: NoteRecord, tag: NoteTag) {
  const checked = hasTag(note, tag)
  // Both are arrow functions that do not use `this`, so either can be picked here and called on
  // its own.
  const toggle = checked ? notesService.untagNote : notesService.tagNote
  return choice(`tag_${tag.uuid}`, tag.name, "tag-outline", () => toggle({ note, tag }), { checked })
}
