import { Additions } from "./additions"
import { type Block, type BlockFormat, keyOf } from "./block"
import { compare } from "./compare"
import { likeness, overlap } from "./likeness"
import { mergeWords } from "./mergeWords"
import { pick } from "./pick"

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
    additions.add(ownSide.added[0], theirSide.added[0])
    for (const [index, block] of base.entries()) {
      const left = mergeBlock(block, ownSide.versions[index], theirSide.versions[index])
      if (left.length > 0) merged.push(additions.take(), left)
      additions.add(ownSide.added[index + 1], theirSide.added[index + 1])
    }
    return [...merged, additions.take()].flat()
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
