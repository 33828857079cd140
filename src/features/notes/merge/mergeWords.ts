import { Additions } from "./additions"
import type { Word } from "./block"
import { compare, type Comparison } from "./compare"
import { MIN_OVERLAP } from "./likeness"
import { mergeFormats } from "./lines"
import { pick } from "./pick"

/** Of a longer text, only the last words are searched for what another one continues. */
const MAX_OVERLAP = 1000

/** The text of the word that starts a new line. It never occurs in texts. */
export const BREAK = "\0"

/**
 * Merges two versions of a text word by word. If both sides replaced the same words, it returns undefined, or keeps what
 * both wrote.
 */
export function mergeWords(base: Word[], own: Word[], theirs: Word[], keepsBoth: true): Word[]
export function mergeWords(base: Word[], own: Word[], theirs: Word[], keepsBoth?: boolean): Word[] | undefined
export function mergeWords(former: Word[], own: Word[], theirs: Word[], keepsBoth = false): Word[] | undefined {
  const sides = [compareWords(former, own), compareWords(former, theirs)] as const
  const base = withoutWordsInProgress(former, ...sides)
  // Comparing long texts takes a while.
  const isSame = base.length === former.length && base.every((word, index) => word === former[index])
  const [ownSide, theirSide] = isSame ? sides : [compareWords(base, own), compareWords(base, theirs)]
  const merged: Word[] = []
  const additions = new Additions(joinAdded)
  const isMovedCopy = findMovedCopies(base, ownSide, theirSide)
  const addAdditions = () => {
    // The cursor stands behind a space that was just typed, so this stays in front of what the other side added.
    if (additions.own.every(isBlank) && !additions.theirs.every(isBlank)) {
      merged.push(...additions.own)
      additions.own = []
    }
    for (const word of additions.take()) if (!isMovedCopy(word)) merged.push(word)
  }
  additions.add(ownSide.added[0], theirSide.added[0])
  for (const [index, word] of base.entries()) {
    let [ownWord, theirWord] = [ownSide.versions[index], theirSide.versions[index]]
    // Lines that one side joined stay apart if the other side has added a line between them.
    if (word.line && !ownWord && addsLine(theirSide, index)) ownWord = word
    if (word.line && !theirWord && addsLine(ownSide, index)) theirWord = word
    // The space behind the last word belongs to the words that one side has added in front of it.
    if (isBlank(word) && ownWord && !theirWord && ownSide.added[index]!.length > 0) additions.add([ownWord], [])
    if (isBlank(word) && theirWord && !ownWord && theirSide.added[index]!.length > 0) additions.add([], [theirWord])
    if (ownWord && theirWord) {
      addAdditions()
      merged.push(mergeWord(word, ownWord, theirWord))
    } else if (!keepsBoth && word.text !== "" && !ownWord && !theirWord && !isShared(additions.own, additions.theirs)) {
      return undefined
    }
    additions.add(ownSide.added[index + 1], theirSide.added[index + 1])
  }
  addAdditions()
  return withoutNewIndents(merged, [base, own, theirs])
}

const addsLine = ({ added }: Comparison<Word>, index: number): boolean =>
  [added[index]!, added[index + 1]!].some(words => words.some(({ line }) => line))

/** A word from the middle of a line can be the first one now. The space in front of it must not become an indentation. */
function withoutNewIndents(merged: Word[], texts: Word[][]): Word[] {
  const isFirst = (_: Word, index: number, words: Word[]) => index === 0 || words[index - 1]!.line !== undefined
  const indents = new Set(texts.flatMap(words => words.filter(isFirst).map(({ space }) => space)))
  return merged.map((word, index) =>
    isFirst(word, index, merged) && !indents.has(word.space) ? { ...word, space: "" } : word
  )
}

/**
 * A word that one side has moved counts as removed and added. If the other side has removed or moved it as well, it would
 * return or be doubled, so one copy fewer of it is added. Returns a function that tells for each added word, in their
 * order, whether it has to be left out.
 */
function findMovedCopies(base: Word[], own: Comparison<Word>, theirs: Comparison<Word>): (word: Word) => boolean {
  const left = new Map<string, number>()
  for (const { added } of [own, theirs]) {
    for (const { text } of added.flat()) left.set(text, (left.get(text) ?? 0) + 1)
  }
  for (const [index, { text }] of base.entries()) {
    const isGone = !own.versions[index] && !theirs.versions[index]
    if (isGone && /[\p{L}\p{N}]/u.test(text)) left.set(text, (left.get(text) ?? 0) - 1)
  }
  return ({ text }) => {
    const count = left.get(text)!
    left.set(text, count - 1)
    return count <= 0
  }
}

function mergeWord(base: Word, own: Word, theirs: Word): Word {
  if (base.line && own.line && theirs.line) return { ...own, line: mergeFormats(base.line, own.line, theirs.line) }
  const space = pick(base.space, own.space, theirs.space)
  const marks = pick(base.marks, own.marks, theirs.marks)
  const continues = pick(base.continues, own.continues, theirs.continues)
  return { ...own, space, marks, continues }
}

const compareWords = (base: Word[], words: Word[]): Comparison<Word> =>
  compare(
    base,
    words,
    ({ text }) => text,
    () => 0
  )

/** Tells whether this is white space at the end of a text. */
const isBlank = ({ text }: Word): boolean => text === ""

/**
 * A text can have been saved while its last word was being typed. If somebody has completed that word since, the next one can
 * begin in the same way, and would be taken for it. Words that both sides have completed are therefore replaced, and those
 * that one has completed and the other removed are left out.
 */
function withoutWordsInProgress(base: Word[], own: Comparison<Word>, theirs: Comparison<Word>): Word[] {
  return base.flatMap((word, index) => {
    if (!/[\p{L}\p{N}]/u.test(word.text)) return word
    const [mine, yours] = [own, theirs].map(({ versions, added }) => {
      const next = index === 0 || versions[index - 1] ? added[index]![0]?.text : undefined
      return next !== word.text && next?.startsWith(word.text) ? next : undefined
    })
    if (mine !== undefined && mine === yours) return { ...word, text: mine }
    const isLeftOut = (mine !== undefined && !theirs.versions[index]) || (yours !== undefined && !own.versions[index])
    return isLeftOut ? [] : word
  })
}

/** Joins what both sides added at the same place. Words that one side's text contains as well stay once. */
function joinAdded(first: Word[], second: Word[]): Word[] {
  if (contains(second, first)) return second
  if (contains(first, second)) return first
  return continueEarlier(first, second) ?? continueEarlier(second, first) ?? [...first, ...second]
}

/**
 * Joins two texts of which one contains the first words of the other, as somebody has brought them back while they were being
 * continued. Of these words, the last one may be incomplete. Returns undefined if there are none.
 */
function continueEarlier(text: Word[], later: Word[]): Word[] | undefined {
  const words = text.filter(word => !isBlank(word))
  for (let start = Math.max(0, words.length - MAX_OVERLAP); start < words.length; start++) {
    let end = start
    while (end < words.length && words[end]!.text === later[end - start]?.text) end++
    const isLong = end - start > 1 && textOf(words.slice(start, end)).length >= MIN_OVERLAP + 2
    if (!isLong) continue
    const next = later[end - start]
    if (end < words.length && next?.text.startsWith(words[end]!.text)) words[end++] = next
    if (end < words.length && start > 0) continue
    // The other text is the earlier one.
    if (next === later.at(-1) && next && words[end]?.text.startsWith(next.text)) return undefined
    const common = compareWords(words, later).versions.filter(word => word !== undefined)
    return mergeWords(common, words, later, true)
  }
  return undefined
}

const isShared = (own: Word[], theirs: Word[]): boolean => contains(own, theirs) || contains(theirs, own)

function contains(words: Word[], part: Word[]): boolean {
  const text = textOf(part)
  return (
    part.every(word => word.text === "") ||
    (text.length >= MIN_OVERLAP + 2 && textOf(words).includes(text)) ||
    textOf(words) === text
  )
}

/** Separators at both ends keep a part from being found within a longer word. White space at the end does not count. */
const textOf = (words: Word[]): string => `\0${words.flatMap(({ text }) => (text === "" ? [] : text)).join("\0")}\0`
