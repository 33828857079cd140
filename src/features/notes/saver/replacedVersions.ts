import type { NoteHistoryEntry, NoteText } from "@/worker/records"
import { isSameText } from "./noteText"
import type { Save } from "./storedDrafts"

/** A version of somebody else that a save replaced without having read it, and the one from which it was written. */
export interface ReplacedVersion {
  text: NoteText
  base: NoteText
}

/**
 * Finds out from a note's history what a save replaced. Two accounts cannot lock each other out, so somebody else's version
 * can arrive between reading a note and writing it. Returns undefined if the save itself never arrived.
 */
export function findReplacedVersions(
  history: NoteHistoryEntry[],
  { text, base, startedAt, answeredAt = Date.now() }: Save,
  userId: number
): ReplacedVersion[] | undefined {
  const versions = [...history].sort((a, b) => a.id - b.id)
  const saved = versions.findLastIndex(version => version.editorId === userId && isSameText(version, text))
  const save = versions[saved]
  if (!save) return undefined
  // Earlier versions than this were read, or removed on purpose by restoring an even earlier one. Only the platform's times
  // are compared with each other, because the device's clock can be wrong.
  const readAfter = save.editedTimestamp - (answeredAt - startedAt)
  const replaced: ReplacedVersion[] = []
  for (let index = saved - 1; index >= 0; index--) {
    const version = versions[index]!
    if (isSameText(version, base) || version.editedTimestamp < readAfter) break
    if (version.editorId !== userId)
      replaced.unshift({ text: version, base: versions[index - 1] ?? { ...version, content: "" } })
  }
  return replaced
}
