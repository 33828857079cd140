import type { NoteRecord } from "@/worker/records"

export const canWrite = ({ isOwner, participants, hasUnknownType }: NoteRecord, userId: number): boolean =>
  !hasUnknownType && (isOwner || participants.some(each => each.userId === userId && each.permissionsWrite))

/** Tells whether other accounts can write the note. An unknown note counts as shared. */
export const isWrittenByOthers = (note: NoteRecord | undefined, userId: number): boolean =>
  note?.participants.some(each => each.userId !== userId && (each.isOwner || each.permissionsWrite)) ?? true
