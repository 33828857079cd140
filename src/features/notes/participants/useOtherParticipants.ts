/*
 * Derives the sorted list of a note's other participants, and the name by which they are sorted
 * and shown.
 */
import { useMemo } from "react"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { contactName } from "@/core/utils/texts"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import type { NoteParticipant, NoteRecord } from "@/worker/records"

/** The participants of a note without the signed-in user, by name. */
export function useOtherParticipants({ participants }: NoteRecord): NoteParticipant[] {
  const [{ userId }] = useSDKConfig()
  // `filter` returns a new array, so the in-place `sort` leaves the note's own `participants`
  // untouched.
  return useMemo(
    () => participants.filter(each => each.userId !== userId).sort((a, b) => fastLocaleCompare(nameOf(a), nameOf(b))),
    [participants, userId]
  )
}

export const nameOf = ({ email, nickName }: NoteParticipant): string => contactName(email, nickName)
