import { convertNoteContent } from "@/sdk/notes/markup/convert"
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
    for (let theirs = index; theirs > read; theirs = findBase(versions, theirs)) continued.add(theirs)
    // Its author may only have read an earlier version than this device.
    const known = [read]
    while (!isCertainlyRead(versions[known.at(-1)!], version)) known.push(findBase(versions, known.at(-1)!))
    const texts = known.map(each => versions[each] ?? { ...version, content: "" })
    const former = texts[findOrigin(texts, version)]!
    // What somebody has brought back already can have been removed again on purpose.
    const isBack = versions.slice(saved + 1).some(later => hasChanges(later, former, version))
    if (!isBack) replaced.unshift({ text: version, base: former })
  }
  return replaced
}

/**
 * Tells whether nobody else has read a save yet, because they wrote right after it and all of them without its changes. Returns
 * undefined if the history does not contain what others wrote later.
 */
export function isUnread(history: NoteHistoryEntry[], { text, base }: Save, userId: number): boolean | undefined {
  const versions = [...history].sort((a, b) => a.id - b.id)
  const saved = versions.findLastIndex(version => version.editorId === userId && isSameText(version, text))
  const others = versions.slice(saved + 1).filter(({ editorId }) => editorId !== userId)
  const time = versions[saved]?.editedTimestamp
  if (time === undefined || !others[0]) return undefined
  if (others[0].editedTimestamp > time + SAVE_DELAY_MS) return false
  return others.every(version => findOrigin([text, base], version) === 1)
}

/** Tells whether the author of a version has certainly read an earlier one, or one that followed it. */
const isCertainlyRead = (earlier: NoteHistoryEntry | undefined, version: NoteHistoryEntry): boolean =>
  !earlier || earlier.editorId === version.editorId || earlier.editedTimestamp < version.editedTimestamp - SAVE_DELAY_MS

/** Finds the version from which another one was written. That is not always the previous one, as with a crossing save. */
function findBase(versions: NoteHistoryEntry[], index: number): number {
  const version = versions[index]!
  const candidates: NoteHistoryEntry[] = []
  for (let earlier = index - 1; earlier >= 0; earlier--) {
    const candidate = versions[earlier]!
    candidates.push(candidate)
    if (isCertainlyRead(candidate, version)) break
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
  const words = countWords(text)
  let [origin, fewestMissing] = [0, Infinity]
  let latest: Words = new Map()
  for (const [index, candidate] of candidates.entries()) {
    const known = countWords(candidate)
    const missing = countAll(subtract(known, words))
    if (missing > fewestMissing || (index > 0 && hasAddedLines(text, candidate, candidates[origin]!))) continue
    if (missing === fewestMissing) {
      // Words that only the later text has, and that are still there, prove that it was read.
      const [added, addedLater] = [subtract(words, known), subtract(words, latest)]
      if (countAll(added) >= countAll(addedLater) || countAll(subtract(added, addedLater)) > 0) continue
    }
    origin = index
    fewestMissing = missing
    latest = known
  }
  return origin
}

/**
 * Tells whether a text has all lines that a version has added to an earlier one. Its author has then read that version, even if
 * words are missing: a removed line can have words in common with an added one.
 */
function hasAddedLines(text: NoteText, earlier: NoteText, version: NoteText): boolean {
  const [lines, former] = [linesOf(text), linesOf(earlier)]
  const added = [...linesOf(version)].filter(line => !former.has(line))
  return added.length > 0 && added.every(line => lines.has(line))
}

/** Returns the lines that are not empty, without their formats. */
const linesOf = ({ content, type }: NoteText): Set<string> =>
  new Set(
    convertNoteContent({ content, from: type, to: "text" })
      .split("\n")
      .map(line => line.trim())
      .filter(line => line !== "")
  )

type Words = ReturnType<typeof countWords>

/** Returns the words that other ones lack, with their number. */
function subtract(words: Words, others: Words): Words {
  const left: Words = new Map()
  for (const [word, count] of words) {
    const extra = count - (others.get(word) ?? 0)
    if (extra > 0) left.set(word, extra)
  }
  return left
}

const countAll = (words: Words): number => [...words.values()].reduce((sum, count) => sum + count, 0)
