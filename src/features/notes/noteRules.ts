import type { NoteRecord } from "@/worker/records"

export const canWrite = ({ isOwner, participants, hasUnknownType }: NoteRecord, userId: number): boolean =>
  !hasUnknownType && (isOwner || participants.some(each => each.userId === userId && each.permissionsWrite))
