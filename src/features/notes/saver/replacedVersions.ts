import type { NoteHistoryEntry, NoteText } from "@/worker/records"
import { addsWords, hasChanges } from "../merge/hasChanges"
import { isSameText } from "./noteText"
import type { Save } from "./storedDrafts"

/**
 * The text is sent to the platform once the user has stopped typing for this long. Nobody can therefore remove words on
 * purpose sooner than this after they were saved.
 */
export const SAVE_DELAY_MS = 2500

/** The longest time that a request can take. It limits how long a save without a response was under way. */
const MAX_REQUEST_MS = 30_000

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
  { text, base, startedAt, answeredAt = startedAt + MAX_REQUEST_MS }: Save,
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
    if (version.editorId === userId) continue
    const former = baseOf(versions, index)
    // What somebody has brought back already can have been removed again on purpose.
    const isBack = versions.slice(saved + 1).some(later => hasChanges(later, former, version))
    if (!isBack) replaced.unshift({ text: version, base: former })
  }
  return replaced
}

/**
 * Returns the text from which a version was written. That is not always the previous one, because the version can itself
 * have replaced others without having read them. Their words must not count as removed by it.
 */
function baseOf(versions: NoteHistoryEntry[], index: number): NoteText {
  const version = versions[index]!
  const empty = { ...version, content: "" }
  for (let earlier = index - 1; earlier >= 0; earlier--) {
    const candidate = versions[earlier]!
    const isCertain =
      candidate.editorId === version.editorId || candidate.editedTimestamp < version.editedTimestamp - SAVE_DELAY_MS
    if (isCertain) return candidate
    // A version can lack removed words because it never had them, so only added ones show that it was written later.
    const former = baseOf(versions, earlier)
    if (addsWords(former, candidate) && hasChanges(version, former, candidate)) return candidate
  }
  return empty
}
