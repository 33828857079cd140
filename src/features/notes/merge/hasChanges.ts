import type { NoteText } from "@/worker/records"
import { isSameText } from "../saver/noteText"
import { mergeNotes } from "./mergeNotes"

/**
 * Tells whether a text has everything that a version changed in its base. The words alone decide this if they differ, because
 * somebody can have moved or continued a line that was just added.
 */
export function hasChanges(text: NoteText, base: NoteText, version: NoteText): boolean {
  if (isSameText(mergeNotes(base, version, text), text)) return true
  const [before, after, now] = [base, version, text].map(countWords) as [Counts, Counts, Counts]
  const changed = [...new Set([...before.keys(), ...after.keys()])].filter(word => before.get(word) !== after.get(word))
  return (
    changed.length > 0 &&
    changed.every(word => {
      const [former = 0, wanted = 0, count = 0] = [before.get(word), after.get(word), now.get(word)]
      return wanted > former ? count >= wanted : count <= wanted
    })
  )
}

type Counts = Map<string, number>

/** Counts how often each word occurs in a note. */
export function countWords({ content, type }: NoteText): Counts {
  const text = type === "rich" || type === "checklist" ? content.replace(/<[^>]*>/g, " ") : content
  const counts: Counts = new Map()
  for (const word of text.match(/[\p{L}\p{N}]+/gu) ?? []) counts.set(word, (counts.get(word) ?? 0) + 1)
  return counts
}
