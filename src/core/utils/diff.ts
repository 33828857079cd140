import { diffIndices } from "node-diff3"

/** The items `from` to `to` of the first list were replaced by the items `newFrom` to `newTo` of the second. */
export interface Hunk {
  from: number
  to: number
  newFrom: number
  newTo: number
}

/**
 * The largest number of equal pairs between two lists that are compared. Only a text made of the same few words over and
 * over has more, and would freeze the app. It counts as replaced as a whole.
 */
const MAX_EQUAL_PAIRS = 1e9

/** Returns the differences between two lists of strings, in order. */
export function diff(before: readonly string[], after: readonly string[]): Hunk[] {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before[before.length - 1 - end] === after[after.length - 1 - end]) end++

  const [to, newTo] = [before.length - end, after.length - end]
  if (start === to && start === newTo) return []
  const [removed, added] = [before.slice(start, to), after.slice(start, newTo)]
  if (countEqualPairs(removed, added) > MAX_EQUAL_PAIRS) return [{ from: start, to, newFrom: start, newTo }]
  return diffIndices(removed, added).map(({ buffer1: [from, length], buffer2: [newFrom, newLength] }) => ({
    from: start + from,
    to: start + from + length,
    newFrom: start + newFrom,
    newTo: start + newFrom + newLength
  }))
}

/** Splits a text into words and single signs, so that two texts can be compared by word. */
export const splitWords = (text: string): string[] => text.match(/[\p{L}\p{M}\p{N}_]+|[^\p{L}\p{M}\p{N}_]/gu) ?? []

function countEqualPairs(a: string[], b: string[]): number {
  const counts = new Map<string, number>()
  for (const item of a) counts.set(item, (counts.get(item) ?? 0) + 1)
  return b.reduce((pairs, item) => pairs + (counts.get(item) ?? 0), 0)
}
