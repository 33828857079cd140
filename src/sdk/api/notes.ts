import * as v from "valibot"
import {
  identifiedList,
  identifier,
  maybe,
  optionalFlag,
  optionalNumber,
  optionalText,
  optionalTime,
  read,
  record,
  shownList
} from "./answer"
import { participant, participants } from "./chats"
import { fields, get, type Item, item, post } from "./endpoint"

// Title, preview and content are encrypted with the note's key. Each participant has an encrypted copy of that key.

const NOTE_TYPES = ["text", "md", "code", "rich", "checklist"] as const

export type NoteType = (typeof NOTE_TYPES)[number]
export type NoteTagRecord = v.InferOutput<typeof tag>
export type SealedNoteRecord = v.InferOutput<typeof note>
export type NoteContentRecord = v.InferOutput<typeof content>
export type NoteHistoryRecord = v.InferOutput<typeof version>

const noteType = v.picklist(NOTE_TYPES)
const typed = {
  type: noteType,
  /**
   * Set if a newer app has written the note in a format of its own. It is then shown as text, and is read-only because
   * saving that text would destroy the format.
   */
  hasUnknownType: maybe(v.boolean())
}

const withKnownType = <T>(schema: v.GenericSchema<unknown, T>): v.GenericSchema<unknown, T> =>
  v.pipe(
    v.looseObject({ type: v.optional(v.unknown()) }),
    v.transform((note): unknown =>
      v.is(noteType, note.type) ? note : { ...note, type: "text", hasUnknownType: true }
    ),
    schema
  )

const tag = record({
  uuid: identifier,
  /** The tag's name, encrypted with the master key. */
  name: optionalText,
  favorite: optionalFlag,
  editedTimestamp: optionalTime,
  createdTimestamp: optionalTime
})

const note = record({
  uuid: identifier,
  ...typed,
  ownerId: maybe(v.number()),
  isOwner: optionalFlag,
  /** The note key, encrypted with the owner's master key. */
  metadata: optionalText,
  title: optionalText,
  preview: optionalText,
  tags: v.fallback(shownList(tag), []),
  participants: participants(record({ ...participant, isOwner: optionalFlag, permissionsWrite: optionalFlag })),
  favorite: optionalFlag,
  pinned: optionalFlag,
  archive: optionalFlag,
  trash: optionalFlag,
  createdTimestamp: optionalTime,
  editedTimestamp: optionalTime
})

const contentFields = {
  /**
   * The note's encrypted content, which is empty before the first edit. It has no default, because an empty editor would
   * overwrite it.
   */
  content: v.string(),
  ...typed,
  editedTimestamp: optionalTime,
  editorId: optionalNumber,
  preview: optionalText
}
const content = record(contentFields)
const version = record({ ...contentFields, id: v.number() })

type Content = Item & { type: NoteType; preview: string; content: string }
type Participant = Item & { userId: number }

const favorite = fields<Item & { favorite: boolean }>("uuid", "favorite")
const tagged = fields<Item & { tag: string }>("uuid", "tag")

export const NotesAll = get("/v3/notes", read(identifiedList(withKnownType(note))))
export const NotesContent = post("/v3/notes/content", item, read(withKnownType(content)))
export const NotesCreate = post(
  "/v3/notes/create",
  fields<Item & { title: string; metadata: string }>("uuid", "title", "metadata")
)
export const NotesContentEdit = post("/v3/notes/content/edit", fields<Content>("uuid", "preview", "content", "type"))
export const NoteTitleEdit = post("/v3/notes/title/edit", fields<Item & { title: string }>("uuid", "title"))
export const NotesTypeChange = post("/v3/notes/type/change", fields<Content>("uuid", "type", "preview", "content"))
export const NotesArchive = post("/v3/notes/archive", item)
export const NotesTrash = post("/v3/notes/trash", item)
export const NotesRestore = post("/v3/notes/restore", item)
export const NotesDelete = post("/v3/notes/delete", item)
export const NotesPinned = post("/v3/notes/pinned", fields<Item & { pinned: boolean }>("uuid", "pinned"))
export const NotesFavorite = post("/v3/notes/favorite", favorite)

export const NotesHistory = post("/v3/notes/history", item, read(shownList(withKnownType(version))))
export const NotesHistoryRestore = post("/v3/notes/history/restore", fields<Item & { id: number }>("uuid", "id"))

/** `contactUUID` is "owner" for the owner's own entry, without which the note stays unlisted. */
export const NotesParticipantsAdd = post(
  "/v3/notes/participants/add",
  fields<Item & { contactUUID: string; metadata: string; permissionsWrite: boolean }>(
    "uuid",
    "contactUUID",
    "metadata",
    "permissionsWrite"
  )
)
export const NotesParticipantsRemove = post("/v3/notes/participants/remove", fields<Participant>("uuid", "userId"))
export const NotesParticipantsPermissions = post(
  "/v3/notes/participants/permissions",
  fields<Participant & { permissionsWrite: boolean }>("uuid", "userId", "permissionsWrite")
)

export const NotesTags = get("/v3/notes/tags", read(shownList(tag)))
export const NotesTagsCreate = post(
  "/v3/notes/tags/create",
  fields<{ name: string }>("name"),
  read(record({ uuid: identifier }))
)
export const NotesTagsRename = post("/v3/notes/tags/rename", fields<Item & { name: string }>("uuid", "name"))
export const NotesTagsDelete = post("/v3/notes/tags/delete", item)
export const NotesTagsFavorite = post("/v3/notes/tags/favorite", favorite)
export const NotesTag = post("/v3/notes/tag", tagged)
export const NotesUntag = post("/v3/notes/untag", tagged)
