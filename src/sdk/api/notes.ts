import type { ParticipantRecord } from "./chats"
import { fields, get, type Item, item, payload, post } from "./endpoint"

// Title, preview and content are encrypted with the note's key. Each participant has an encrypted copy of that key.

export type NoteType = "text" | "md" | "code" | "rich" | "checklist"

export interface NoteTagRecord {
  uuid: string
  /** The tag's name, encrypted with the master key. */
  name: string
  favorite: boolean
  editedTimestamp: number
  createdTimestamp: number
}

export interface SealedNoteRecord {
  uuid: string
  type: NoteType
  ownerId: number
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

export interface NoteContentRecord {
  /** The note's encrypted content, which is empty before the first edit. */
  content: string
  type: NoteType
  editedTimestamp: number
  editorId: number
  preview: string
}

export interface NoteHistoryRecord extends NoteContentRecord {
  id: number
}

type Content = Item & { type: NoteType; preview: string; content: string }
type Participant = Item & { userId: number }

const favorite = fields<Item & { favorite: boolean }>("uuid", "favorite")
const tagged = fields<Item & { tag: string }>("uuid", "tag")

export const NotesAll = get("/v3/notes", payload<SealedNoteRecord[]>)
export const NotesContent = post("/v3/notes/content", item, payload<NoteContentRecord>)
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

export const NotesHistory = post("/v3/notes/history", item, payload<NoteHistoryRecord[]>)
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

export const NotesTags = get("/v3/notes/tags", payload<NoteTagRecord[]>)
export const NotesTagsCreate = post("/v3/notes/tags/create", fields<{ name: string }>("name"), payload<Item>)
export const NotesTagsRename = post("/v3/notes/tags/rename", fields<Item & { name: string }>("uuid", "name"))
export const NotesTagsDelete = post("/v3/notes/tags/delete", item)
export const NotesTagsFavorite = post("/v3/notes/tags/favorite", favorite)
export const NotesTag = post("/v3/notes/tag", tagged)
export const NotesUntag = post("/v3/notes/untag", tagged)
