import { Additions } from "./additions"
import { type Block, type BlockFormat, keyOf, type Word } from "./block"
import { compare } from "./compare"
import { readJoinedWords } from "./joinedWords"
import { overlap } from "./likeness"
import { groupLines, type LineGroup } from "./lineGroups"
import { isText, keyOfLine, type Line, mergeFormats, readLines, writeLines } from "./lines"
import { BREAK, mergeWords } from "./mergeWords"
import { pick } from "./pick"
import { type Trace, trace } from "./trace"

/**
 * Merges two versions of a text that were both derived from `base`. Everything that either side added stays. What one side
 * removed goes, unless the other side added words to it.
 */
export function mergeBlocks(base: Block[], own: Block[], theirs: Block[], format: BlockFormat): Block[] {
  return writeLines(mergeLines(readLines(base), readLines(own), readLines(theirs), format))
}

function mergeLines(base: Line[], own: Line[], theirs: Line[], plainFormat: BlockFormat): Line[] {
  const format = readJoinedWords(base, plainFormat)
  const sides = [trace(base, own, format), trace(base, theirs, format)] as const
  const groups = groupLines(base, ...sides)
  const merged: Line[][] = []
  // The keys of moved lines. A line that somebody has added there is never the same one, even if it looks like it.
  const moved = new Map<Line, string>()
  const additions = new Additions<Line>((first, second) => joinAdded(first, second, format, moved))
  const mergeGroup = (group: LineGroup) => mergeLineGroup(group, additions, format)
  const mergeMoved = (group: LineGroup) => {
    const lines = mergeGroup(group)
    for (const line of lines) moved.set(line, `\0${moved.size}`)
    return lines
  }
  const withoutRemovedWords = findMovedParts(base, format)
  for (let index = 0; index <= base.length; index++) {
    const [ownAdded, theirAdded] = groups.added[index]!.map((items, side) =>
      items.flatMap(item =>
        "base" in item ? mergeMoved(item) : withoutRemovedWords(item, sides[side]!, sides[1 - side]!)
      )
    )
    additions.add(ownAdded, theirAdded)
    const group = groups.inPlace[index]
    const left = group ? mergeGroup(group) : []
    if (left.length > 0) merged.push(additions.take(), left)
  }
  return [...merged, additions.take()].flat()
}

/**
 * An added line can be a part of a former one that one side has moved away. Returns a function that leaves out the words
 * that the other side has removed from it.
 */
function findMovedParts(base: Line[], format: BlockFormat) {
  let counts: Map<string, number> | undefined
  return (line: Line, { missing }: Trace, { removed }: Trace): Line[] => {
    const { block } = line
    const words = missing.size > 0 && removed.size > 0 && isText(line) ? contentWords(block, format) : []
    if (!words.every(word => missing.has(word)) || !words.some(word => removed.has(word))) return [line]
    // Of a word that occurs repeatedly, the other side can have removed another copy.
    const former = (counts ??= countWords(base, format))
    const isLeft = (word: string) => !removed.has(word) || former.get(word) !== 1
    if (!words.some(isLeft)) return []
    const left = format.readWords(block.content as string).filter(({ text }) => isLeft(text))
    return [{ ...line, block: { ...block, content: format.writeWords(left) } }]
  }
}

/** Merges lines that both sides have from the same former ones. */
function mergeLineGroup({ base, own, theirs }: LineGroup, additions: Additions<Line>, format: BlockFormat): Line[] {
  if (own.length === 0 || theirs.length === 0) {
    const [left, replacement] = own.length === 0 ? [theirs, additions.own] : [own, additions.theirs]
    const lines = keepNewWords(base, left, format)
    // What a removed line was replaced by can already contain the words that the other side added to it.
    return lines.length > 0 ? keepNewWords([...base, ...replacement], lines, format) : []
  }
  const [before, mine, yours] = [base[0]!, own[0]!, theirs[0]!]
  if (base.length === 1 && own.length === 1 && theirs.length === 1) {
    const content = mergeContent(before.block.content, mine.block.content, yours.block.content, format)
    // Both sides replaced the same words, so both versions stay.
    if (content === undefined) return joinAdded(theirs, own, format)
    const line = mergeFormats(before, mine, yours)
    return [{ ...line, block: { ...line.block, content } }]
  }
  const words = [base, own, theirs].map(lines => wordsOf(lines, format)) as [Word[], Word[], Word[]]
  return splitLines(mergeWords(...words, true), mine, format)
}

function mergeContent(
  base: Block["content"],
  own: Block["content"],
  theirs: Block["content"],
  format: BlockFormat
): Block["content"] | undefined {
  if (typeof base !== "string" && typeof own !== "string" && typeof theirs !== "string") {
    // Cells of a table are told apart by their position, because many of them are empty.
    const isRow = base[0]?.kind === "cell" && own.length === base.length && theirs.length === base.length
    if (!isRow) return mergeBlocks(base, own, theirs, format)
    return base.map((cell, index) => {
      const [mine, yours] = [own[index]!, theirs[index]!]
      const content = mergeContent(cell.content, mine.content, yours.content, format) ?? yours.content
      return { kind: cell.kind, format: pick(cell.format, mine.format, yours.format), content }
    })
  }
  if (typeof base !== "string" || typeof own !== "string" || typeof theirs !== "string") return undefined
  if (own === base || theirs === base || own === theirs) return pick(base, own, theirs)
  const words = mergeWords(format.readWords(base), format.readWords(own), format.readWords(theirs))
  return words && format.writeWords(words)
}

/** Returns the lines that have new words, pictures or cells. Ticks, formats and punctuation do not count. */
function keepNewWords(base: Line[], lines: Line[], format: BlockFormat): Line[] {
  const former = countWords(base, format)
  const isNew = (word: string) => {
    const left = former.get(word) ?? 0
    former.set(word, left - 1)
    return left <= 0
  }
  return lines.filter(({ block }) => contentWords(block, format).filter(isNew).length > 0)
}

function countWords(lines: Line[], format: BlockFormat): Map<string, number> {
  const counts = new Map<string, number>()
  for (const word of lines.flatMap(({ block }) => contentWords(block, format))) {
    counts.set(word, (counts.get(word) ?? 0) + 1)
  }
  return counts
}

const contentWords = ({ content }: Block, format: BlockFormat): string[] =>
  typeof content === "string"
    ? format
        .readWords(content)
        .map(({ text }) => text)
        .filter(text => /[\p{L}\p{N}]/u.test(text))
    : content.flatMap(block => contentWords(block, format))

/** Returns the words of several lines, with a break in front of each line. */
const wordsOf = (lines: Line[], format: BlockFormat): Word[] =>
  lines.flatMap(line => [
    { space: "", text: BREAK, marks: "", continues: "", line },
    ...format.readWords(line.block.content as string)
  ])

function splitLines(words: Word[], first: Line, format: BlockFormat): Line[] {
  const lines: { line: Line; words: Word[] }[] = []
  for (const word of words) {
    if (word.line || lines.length === 0) lines.push({ line: word.line ?? first, words: [] })
    if (!word.line) lines.at(-1)!.words.push(word)
  }
  return lines.map(({ line, words }) => ({ ...line, block: { ...line.block, content: format.writeWords(words) } }))
}

/** Joins what both sides added at the same place. A line that both have, or that one of them continued, stays once. */
function joinAdded(first: Line[], second: Line[], format: BlockFormat, moved = new Map<Line, string>()): Line[] {
  // Lines within the previous line's item must stay there.
  if (second[0]!.shared > first[0]!.shared) return joinAdded(second, first, format, moved)
  const { versions, added } = compare(
    second,
    first,
    line => moved.get(line) ?? keyOfLine(line),
    (a, b) => (moved.has(a) || moved.has(b) ? 0 : overlap(a.block, b.block, format.mayBeShared))
  )
  return [...added[0]!, ...second.flatMap((line, index) => [joinVersions(versions[index], line), ...added[index + 1]!])]
}

function joinVersions(first: Line | undefined, second: Line): Line {
  if (!first) return second
  return keyOf(first.block).length > keyOf(second.block).length ? first : second
}
