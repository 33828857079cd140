import { Additions } from "./additions"
import { type Block, type BlockFormat, keyOf, textOf, type Word } from "./block"
import { compare, type Comparison } from "./compare"
import { likeness, overlap } from "./likeness"
import { mergeWords } from "./mergeWords"
import { pick } from "./pick"

/** Marks the start of a new line among words. It never occurs in texts. */
const LINE_BREAK = "\0"

/**
 * Merges two versions of a text that were both derived from `base`. Everything that either side added stays. What one side
 * removed goes, unless the other side changed it.
 */
export function mergeBlocks(base: Block[], own: Block[], theirs: Block[], format: BlockFormat): Block[] {
  return mergeLists(base, own, theirs)

  function mergeLists(base: Block[], own: Block[], theirs: Block[]): Block[] {
    const ownSide = compare(base, own, keyOf, likeness)
    const theirSide = compare(base, theirs, keyOf, likeness)
    const merged: Block[][] = []
    const additions = new Additions(joinAdded)
    for (const [index, block] of base.entries()) {
      const split = mergeSplitLine(block, ownSide, theirSide, index)
      additions.add(ownSide.added[index], theirSide.added[index])
      const left = split ?? mergeBlock(block, ownSide.versions[index], theirSide.versions[index])
      if (left.length > 0) merged.push(additions.take(), left)
    }
    additions.add(ownSide.added[base.length], theirSide.added[base.length])
    return [...merged, additions.take()].flat()
  }

  /** Merges a line that one side has split into several while the other side was writing in it. */
  function mergeSplitLine(base: Block, own: Comparison<Block>, theirs: Comparison<Block>, index: number) {
    const [ownLine, theirLine] = [own.versions[index], theirs.versions[index]]
    const isChanged = [ownLine, theirLine].every(line => line && keyOf(line) !== keyOf(base))
    if (!isChanged || typeof base.content !== "string") return undefined
    const words = format.readWords(base.content)
    const [ownParts, theirParts] = [own, theirs].map(side => takeParts(side, index, words)) as [Block[], Block[]]
    if (ownParts.length === 1 && theirParts.length === 1) return undefined
    const merged = mergeWords(words, wordsOf(ownParts), wordsOf(theirParts))
    if (!merged) return [...theirParts, ...ownParts]
    const formats = [...(ownParts.length > 1 ? ownParts : theirParts)].map(part => part.format)
    return splitLines(merged).map((line, part): Block => {
      return { kind: base.kind, format: formats[part] ?? base.format, content: format.writeWords(line) }
    })
  }

  /** Takes the lines that contain words of one former line out of a side's additions. */
  function takeParts({ versions, added }: Comparison<Block>, index: number, words: Word[]): Block[] {
    const parts = [versions[index]!]
    const missing = new Set(words.map(({ text }) => text).filter(text => /[\p{L}\p{N}]/u.test(text)))
    const takeWords = (block: Block) => wordsOf([block]).filter(({ text }) => missing.delete(text)).length > 0
    takeWords(parts[0]!)
    const [before, after] = [added[index]!, added[index + 1]!]
    const isPart = (block: Block | undefined) => block?.kind === parts[0]!.kind && missing.size > 0 && takeWords(block)
    while (isPart(after[0])) parts.push(after.shift()!)
    while (isPart(before.at(-1))) parts.unshift(before.pop()!)
    return parts
  }

  /** Returns the words of several lines, with the line breaks in their white space. */
  function wordsOf(lines: Block[]): Word[] {
    return lines.flatMap((block, line) =>
      format
        .readWords(textOf(block))
        .map((word, index) => (line > 0 && index === 0 ? { ...word, space: LINE_BREAK + word.space } : word))
    )
  }

  function mergeBlock(base: Block, own: Block | undefined, theirs: Block | undefined): Block[] {
    if (!own || !theirs) {
      const left = own ?? theirs
      return left && keyOf(left) !== keyOf(base) ? [left] : []
    }
    const content = mergeContent(base.content, own.content, theirs.content)
    // Both sides replaced the same words, so both versions stay.
    if (content === undefined) return joinAdded([theirs], [own])
    return [{ kind: own.kind, format: pick(base.format, own.format, theirs.format), content }]
  }

  function mergeContent(base: Block["content"], own: Block["content"], theirs: Block["content"]) {
    if (typeof base !== "string" && typeof own !== "string" && typeof theirs !== "string") {
      // Cells of a table are told apart by their position, because many of them are empty.
      const isRow = base[0]?.kind === "cell" && own.length === base.length && theirs.length === base.length
      return isRow
        ? base.flatMap((cell, index) => mergeBlock(cell, own[index], theirs[index]))
        : mergeLists(base, own, theirs)
    }
    if (typeof base !== "string" || typeof own !== "string" || typeof theirs !== "string") return undefined
    if (own === base || theirs === base || own === theirs) return pick(base, own, theirs)
    const words = mergeWords(format.readWords(base), format.readWords(own), format.readWords(theirs))
    return words && format.writeWords(words)
  }
}

function splitLines(words: Word[]): Word[][] {
  const lines: Word[][] = [[]]
  for (const word of words) {
    if (word.space.includes(LINE_BREAK)) lines.push([])
    lines.at(-1)!.push({ ...word, space: word.space.replace(LINE_BREAK, "") })
  }
  return lines
}

/** Joins what both sides added at the same place. A block that both have, or that one of them continued, stays once. */
function joinAdded(first: Block[], second: Block[]): Block[] {
  const { versions, added } = compare(second, first, keyOf, overlap)
  return [
    ...added[0]!,
    ...second.flatMap((block, index) => [joinVersions(versions[index], block), ...added[index + 1]!])
  ]
}

function joinVersions(first: Block | undefined, second: Block): Block {
  if (!first) return second
  if (typeof first.content === "string" || typeof second.content === "string") {
    return first.content.length > second.content.length ? first : second
  }
  return { ...second, content: joinAdded(first.content, second.content) }
}
