import type { NoteRecord } from "@/worker/records"

export const canWrite = ({ isOwner, participants, hasUnknownType }: NoteRecord, userId: number): boolean =>
  !hasUnknownType && (isOwner || participants.some(each => each.userId === userId && each.permissionsWrite))

/** Replaces the line breaks in a title. Other clients can store them, and they would break rows and headers. */
export const singleLine = (title: string): string => title.replace(/\s*[\r\n]+\s*/g, " ")
