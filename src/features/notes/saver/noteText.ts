/*
 * Two texts are the same only if both type and content match exactly.
 */
import type { NoteText } from "@/worker/records"

export const isSameText = (a: NoteText, b: NoteText): boolean => a.type === b.type && a.content === b.content
