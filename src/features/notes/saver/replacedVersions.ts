import type { NoteHistoryEntry, NoteText } from "@/worker/records"
import { countWords, hasChanges } from "../merge/hasChanges"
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
  let read = saved - 1
  while (read >= 0 && !isSameText(versions[read]!, base) && versions[read]!.editedTimestamp >= readAfter) read--
  const replaced: ReplacedVersion[] = []
  const continued = new Set<number>()
  for (let index = saved - 1; index > read; index--) {
    const version = versions[index]!
    if (version.editorId === userId || continued.has(index)) continue
    // Go back to the version from which both this one and the latest one that was read were written.
    let [theirs, known] = [index, read]
    while (theirs !== known) {
      if (theirs < known) known = findBase(versions, known)
      else {
        continued.add(theirs)
        theirs = findBase(versions, theirs)
      }
    }
    const former = versions[known] ?? { ...version, content: "" }
    // What somebody has brought back already can have been removed again on purpose.
    const isBack = versions.slice(saved + 1).some(later => hasChanges(later, former, version))
    if (!isBack) replaced.unshift({ text: version, base: former })
  }
  return replaced
}

/** Finds the version from which another one was written. That is not always the previous one, as with a crossing save. */
function findBase(versions: NoteHistoryEntry[], index: number): number {
  const version = versions[index]!
  const candidates: NoteHistoryEntry[] = []
  for (let earlier = index - 1; earlier >= 0; earlier--) {
    const candidate = versions[earlier]!
    candidates.push(candidate)
    // The author has certainly read this one, or one that followed it.
    const isCertain =
      candidate.editorId === version.editorId || candidate.editedTimestamp < version.editedTimestamp - SAVE_DELAY_MS
    if (isCertain) break
  }
  return index - 1 - findOrigin(candidates, version)
}

/**
 * Finds the text from which another one was written, among those that its author can have read. The latest one comes first.
 * Words that the author has not read are missing, and nobody can have removed them yet. So it is the text of which the fewest
 * words are missing, and then the one to which the fewest were added.
 */
export function findOrigin(candidates: NoteText[], text: NoteText): number {
  // Most versions of a note follow the previous one, and counting the words of a long history would take seconds.
  if (candidates.length === 1) return 0
  let origin = candidates.length
  let [fewestMissing, fewestAdded] = [Infinity, Infinity]
  candidates.forEach((candidate, index) => {
    const [missing, added] = [countExtraWords(candidate, text), countExtraWords(text, candidate)]
    if (missing > fewestMissing || (missing === fewestMissing && added >= fewestAdded)) return
    origin = index
    fewestMissing = missing
    fewestAdded = added
  })
  return origin
}

/** Counts the words of a text that another one lacks. */
function countExtraWords(text: NoteText, other: NoteText): number {
  const left = countWords(other)
  return [...countWords(text)].reduce((extra, [word, count]) => extra + Math.max(0, count - (left.get(word) ?? 0)), 0)
}
