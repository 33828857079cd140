/*
 * Changes single notes in the cached list without a fetch. The participant helpers build on
 * `patchNote`, which puts a changed copy in the note's place and passes the other notes on as they
 * are, so a UUID that is not in the list changes no note.
 */
import { isSamePerson } from "@/core/utils/isSamePerson"
import type { NoteParticipant, NoteRecord } from "@/worker/records"
import { notesQueryPatch } from "./queries/notes"

/** Changes fields of one note in the cached list. */
export const patchNote = (uuid: string, change: (note: NoteRecord) => Partial<NoteRecord>): void =>
  notesQueryPatch({ updater: notes => notes.map(note => (note.uuid === uuid ? { ...note, ...change(note) } : note)) })

/** Appends participants, replacing earlier entries of the same users. */
export const putParticipants = (uuid: string, added: NoteParticipant[]): void =>
  patchNote(uuid, ({ participants }) => ({
    participants: [...participants.filter(known => !added.some(each => isSamePerson(each, known))), ...added]
  }))

export const dropParticipant = (uuid: string, userId: number): void =>
  patchNote(uuid, ({ participants }) => ({ participants: participants.filter(each => each.userId !== userId) }))

/**
 * A user who is not among the participants is not added, so the permission of an unknown
 * participant is dropped.
 */
export const patchWritePermission = (uuid: string, userId: number, permissionsWrite: boolean): void =>
  patchNote(uuid, ({ participants }) => ({
    participants: participants.map(each => (each.userId === userId ? { ...each, permissionsWrite } : each))
  }))
