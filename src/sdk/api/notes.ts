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
import { participant, type ParticipantRecord, participants } from "./chats"
import { fields, get, type Item, item, post } from "./endpoint"

// Title, preview and content are encrypted with the note's key. Each participant has an encrypted copy of that key.

const NOTE_TYPES = ["text", "md", "code", "rich", "checklist"] as const

export type NoteType = (typeof NOTE_TYPES)[number]

interface Typed {
  type: NoteType
  /**
   * Set if a newer app has written the note in a format of its own. It is then shown as text, and is read-only because
   * saving that text would destroy the format.
   */
  hasUnknownType?: boolean
}

export interface NoteTagRecord {
  uuid: string
  /** The tag's name, encrypted with the master key. */
  name: string
  favorite: boolean
  editedTimestamp: number
  createdTimestamp: number
}

export interface SealedNoteRecord extends Typed {
  uuid: string
  ownerId?: number
  isOwner: boolean
  /** The note key, encrypted with the owner's master key. */
  metadata: string
  title: string
  preview: string
  tags: NoteTagRecord[]
  participants: (ParticipantRecord & { isOwner: boolean; permissionsWrite: boolean })[]
  favorite: boolean
  pinned: boolean
  archive: boolean
  trash: boolean
  createdTimestamp: number
  editedTimestamp: number
}

export interface NoteContentRecord extends Typed {
  /** The note's encrypted content, which is empty before the first edit. */
  content: string
  editedTimestamp: number
  editorId: number
  preview: string
}

export interface NoteHistoryRecord extends NoteContentRecord {
  id: number
}

const noteType = v.picklist(NOTE_TYPES)
const typed = { type: noteType, hasUnknownType: maybe(v.boolean()) }

const withKnownType = <T extends Typed>(schema: v.GenericSchema<unknown, T>): v.GenericSchema<unknown, T> =>
  v.pipe(
    v.looseObject({ type: v.optional(v.unknown()) }),
    v.transform((note): unknown =>
      v.is(noteType, note.type) ? note : { ...note, type: "text", hasUnknownType: true }
    ),
    schema
  )

const tags = shownList(
  record<NoteTagRecord>({
    uuid: identifier,
    name: optionalText,
    favorite: optionalFlag,
    editedTimestamp: optionalTime,
    createdTimestamp: optionalTime
  })
)

const note = record<SealedNoteRecord>({
  uuid: identifier,
  ...typed,
  ownerId: maybe(v.number()),
  isOwner: optionalFlag,
  metadata: optionalText,
  title: optionalText,
  preview: optionalText,
  tags: v.fallback(tags, []),
  participants: participants(
    record<SealedNoteRecord["participants"][number]>({
      ...participant,
      isOwner: optionalFlag,
      permissionsWrite: optionalFlag
    })
  ),
  favorite: optionalFlag,
  pinned: optionalFlag,
  archive: optionalFlag,
  trash: optionalFlag,
  createdTimestamp: optionalTime,
  editedTimestamp: optionalTime
})

// The content has no default, because an empty editor would overwrite it.
const content = {
  content: v.string(),
  ...typed,
  editedTimestamp: optionalTime,
  editorId: optionalNumber,
  preview: optionalText
}

type Content = Item & { type: NoteType; preview: string; content: string }
type Participant = Item & { userId: number }

const favorite = fields<Item & { favorite: boolean }>("uuid", "favorite")
const tagged = fields<Item & { tag: string }>("uuid", "tag")

export const NotesAll = get("/v3/notes", read(identifiedList(withKnownType(note))))
export const NotesContent = post("/v3/notes/content", item, read(withKnownType(record<NoteContentRecord>(content))))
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

export const NotesHistory = post(
  "/v3/notes/history",
  item,
  read(shownList(withKnownType(record<NoteHistoryRecord>({ ...content, id: v.number() }))))
)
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

export const NotesTags = get("/v3/notes/tags", read(tags))
export const NotesTagsCreate = post(
  "/v3/notes/tags/create",
  fields<{ name: string }>("name"),
  read(record<Item>({ uuid: identifier }))
)
export const NotesTagsRename = post("/v3/notes/tags/rename", fields<Item & { name: string }>("uuid", "name"))
export const NotesTagsDelete = post("/v3/notes/tags/delete", item)
export const NotesTagsFavorite = post("/v3/notes/tags/favorite", favorite)
export const NotesTag = post("/v3/notes/tag", tagged)
export const NotesUntag = post("/v3/notes/untag", tagged)
