import { diff, splitWords } from "@/core/utils/diff"

const BYTE_ORDER_MARK = "\uFEFF"

/** What the editor hides of a stored text and puts back when it reports it. */
export interface TextFormat {
  prefix: string
  lineEnd: string
}

/**
 * Splits off the byte order mark and turns uniform line ends into "\n". A text with mixed line ends keeps its carriage
 * returns as characters, so that lines which the user does not touch are stored exactly as they were.
 */
export function toEditorText(stored: string): { text: string; format: TextFormat } {
  const prefix = stored.startsWith(BYTE_ORDER_MARK) ? BYTE_ORDER_MARK : ""
  const body = stored.slice(prefix.length)
  const lineEnd = lineEndOf(body)
  return { text: lineEnd === "\n" ? body : body.replaceAll(lineEnd, "\n"), format: { prefix, lineEnd } }
}

export const toStoredText = (text: string, { prefix, lineEnd }: TextFormat): string =>
  prefix + (lineEnd === "\n" ? text : text.replaceAll("\n", lineEnd))

function lineEndOf(text: string): string {
  if (!text.includes("\r")) return "\n"
  if (!text.includes("\n")) return "\r"
  return /(^|[^\r])\n/.test(text) ? "\n" : "\r\n"
}

export interface Change {
  from: number
  to: number
  insert: string
}

/** Above this length, a difference counts as one change, so that even the longest texts are replaced at once. */
const MAX_COMPARED_LENGTH = 100_000

/**
 * Returns the words that must change to turn `before` into `after`, so that a cursor between them keeps its place. With
 * `hasSelection`, the same holds for the ends of a selection, which must not take in a new line below it.
 */
export function changesBetween(before: string, after: string, hasSelection = false): Change[] {
  const found = findChanges(before, after)
  if (hasSelection) return found
  const changes: Change[] = []
  for (const change of found) {
    const touchesLast = change.from === changes.at(-1)?.to
    changes.push(...(touchesLast ? [change] : keepCursorOut(change, before)))
  }
  return changes
}

/** Rewrites a change that adds a line, so that a cursor at the start of the next line does not end up in the new one. */
function keepCursorOut(change: Change, before: string): Change[] {
  const { from, to, insert } = change
  if (from < to || before[from - 1] !== "\n" || insert.trim() === "") return [change]
  // The new line begins with the line break in front of it instead of ending with the one behind it.
  const added = (line: string): Change => ({ from: from - 1, to: from - 1, insert: `\n${line}` })
  if (insert.endsWith("\n")) return [added(insert.slice(0, -1))]
  // Of two empty lines, the one with the cursor stays empty.
  const isFirstOfTwo = before[from] === "\n" && (before[from + 1] ?? "\n") === "\n"
  return isFirstOfTwo ? [added(insert), { from, to: from + 1, insert: "" }] : [change]
}

function findChanges(before: string, after: string): Change[] {
  if (before === after) return []
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before[before.length - 1 - end] === after[after.length - 1 - end]) end++
  // Widen the difference to whole words. Otherwise, the start of one word could be taken for that of another.
  while (start > 0 && isInWord(before, start - 1)) start--
  while (end > 0 && isInWord(before, before.length - end)) end--

  const [removed, added] = [before.slice(start, before.length - end), after.slice(start, after.length - end)]
  if (removed.length + added.length > MAX_COMPARED_LENGTH) {
    return [{ from: start, to: start + removed.length, insert: added }]
  }
  const [words, newWords] = [splitWords(removed), splitWords(added)]
  const positions = [start]
  for (const word of words) positions.push(positions.at(-1)! + word.length)
  const changes = diff(words, newWords).map(({ from, to, newFrom, newTo }) => ({
    from: positions[from]!,
    to: positions[to]!,
    insert: newWords.slice(newFrom, newTo).join("")
  }))
  return changes.map((change, index) => beginAtLineStart(before, change, changes[index - 1]?.to ?? 0))
}

/**
 * A new line can begin like the next one, and then seems to be added within that. Lets it begin in front of the next line, so
 * that a cursor there stays in its own line. `end` is where the previous change ends.
 */
function beginAtLineStart(before: string, change: Change, end: number): Change {
  const { from, to, insert } = change
  const line = insert.slice(insert.lastIndexOf("\n") + 1)
  const start = from - line.length
  const isWithinLine = before.startsWith(line, start) && (start === 0 || before[start - 1] === "\n")
  if (from !== to || start < end || !insert.includes("\n") || !isWithinLine) return change
  return { from: start, to: start, insert: line + insert.slice(0, insert.length - line.length) }
}

/** Returns where a cursor stands after the changes. A word that is added right behind it does not move it. */
export const moveCursor = (cursor: number, changes: Change[]): number =>
  changes.reduce(
    (moved, { from, to, insert }) =>
      from >= cursor ? moved : moved + (to <= cursor ? insert.length - (to - from) : from - cursor),
    cursor
  )

const isInWord = (text: string, index: number): boolean => /[\p{L}\p{M}\p{N}_]/u.test(text[index] ?? "")
