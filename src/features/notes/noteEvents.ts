import * as v from "valibot"
import { type EventHandler, on } from "@/core/socket/eventHandler"
import type { NoteParticipant, NoteRecord } from "@/worker/records"
import { notesQueryGet, notesQueryRefetch, notesQueryUpdate } from "./queries/notes"

type Member = NoteParticipant & { note: string }

export const NOTE_EVENTS: Record<string, EventHandler> = {
  // What they say is sealed.
  noteNew: () => notesQueryRefetch(),
  noteTitleEdited: () => notesQueryRefetch(),
  noteContentEdited: () => notesQueryRefetch(),

  noteArchived: on({ note: v.string() }, ({ note }) => edit(note, () => ({ archive: true }))),
  noteRestored: on({ note: v.string() }, ({ note }) => edit(note, () => ({ archive: false, trash: false }))),
  noteDeleted: on({ note: v.string() }, ({ note }) => editNotes(notes => notes.filter(({ uuid }) => uuid !== note))),
  noteParticipantNew: on<Member>({ note: v.string(), userId: v.number() }, member =>
    editParticipants(member.note, participants => [...without(member.userId, participants), member])
  ),
  noteParticipantPermissions: on(
    { note: v.string(), userId: v.number(), permissionsWrite: v.boolean() },
    ({ note, userId, permissionsWrite }) =>
      editParticipants(note, participants =>
        participants.map(each => (each.userId === userId ? { ...each, permissionsWrite } : each))
      )
  ),
  noteParticipantRemoved: on({ note: v.string(), userId: v.number() }, ({ note, userId }) =>
    editParticipants(note, participants => without(userId, participants))
  )
}

/** A list that was never fetched stays so: an empty one would say that there are no notes. */
function editNotes(updater: (notes: NoteRecord[]) => NoteRecord[]): void {
  if (notesQueryGet()) notesQueryUpdate({ updater })
}

const edit = (uuid: string, change: (note: NoteRecord) => Partial<NoteRecord>): void =>
  editNotes(notes => notes.map(note => (note.uuid === uuid ? { ...note, ...change(note) } : note)))

const editParticipants = (uuid: string, change: (participants: NoteParticipant[]) => NoteParticipant[]): void =>
  edit(uuid, ({ participants }) => ({ participants: change(participants) }))

const without = (userId: number, participants: NoteParticipant[]): NoteParticipant[] =>
  participants.filter(each => each.userId !== userId)
