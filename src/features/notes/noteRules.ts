import type { NoteRecord } from "@/worker/records"

export const canWrite = ({ isOwner, participants }: NoteRecord, userId: number): boolean =>
  isOwner || participants.some(each => each.userId === userId && each.permissionsWrite)

/** Other clients can store titles with line breaks, which would break rows and headers. */
export const singleLine = (title: string): string => title.replace(/\s*[\r\n]+\s*/g, " ")
