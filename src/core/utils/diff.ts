import { diffIndices } from "node-diff3"

/** The items `from` to `to` of the first list were replaced by the items `newFrom` to `newTo` of the second. */
export interface Hunk {
  from: number
  to: number
  newFrom: number
  newTo: number
}

/** The largest number of equal pairs between two lists that are compared item by item. This takes a few milliseconds. */
const MAX_EQUAL_PAIRS = 1e6
/**
 * The largest number of removed and added items between two long lists that have no unique parts in common. Beyond it, one
 * counts as replaced by the other. Only texts made of the same few words over and over get there.
 */
const MAX_EDITS = 2000

/** Returns the differences between two lists of strings, in order. */
export function diff(before: readonly string[], after: readonly string[]): Hunk[] {
  const hunks: Hunk[] = []
  compare(before, after, 0, 0, hunks)
  return hunks
}

function compare(before: readonly string[], after: readonly string[], from: number, newFrom: number, hunks: Hunk[]) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before[before.length - 1 - end] === after[after.length - 1 - end]) end++

  const [removed, added] = [before.slice(start, before.length - end), after.slice(start, after.length - end)]
  const [first, newFirst] = [from + start, newFrom + start]
  const add = (at: number, length: number, newAt: number, newLength: number) =>
    hunks.push({
      from: first + at,
      to: first + at + length,
      newFrom: newFirst + newAt,
      newTo: newFirst + newAt + newLength
    })
  if (removed.length === 0 && added.length === 0) return
  if (removed.length === 0 || added.length === 0) return void add(0, removed.length, 0, added.length)
  if (countEqualPairs(removed, added) <= MAX_EQUAL_PAIRS) {
    for (const { buffer1, buffer2 } of diffIndices(removed, added)) add(...buffer1, ...buffer2)
    return
  }
  const anchors = findAnchors(removed, added)
  if (anchors.length > 0) {
    let [position, newPosition] = [0, 0]
    for (const [at, newAt] of [...anchors, [removed.length, added.length] as const]) {
      compare(
        removed.slice(position, at),
        added.slice(newPosition, newAt),
        first + position,
        newFirst + newPosition,
        hunks
      )
      ;[position, newPosition] = [at + 1, newAt + 1]
    }
    return
  }
  const equal = findEqualItems(removed, added) ?? []
  let [position, newPosition] = [0, 0]
  for (const [at, newAt] of [...equal, [removed.length, added.length] as const]) {
    if (at > position || newAt > newPosition) add(position, at - position, newPosition, newAt - newPosition)
    ;[position, newPosition] = [at + 1, newAt + 1]
  }
}

type Pair = readonly [at: number, newAt: number]

/** Finds items that occur once in both lists, alone or together with the next ones, and that are in the same order. */
function findAnchors(before: readonly string[], after: readonly string[]): Pair[] {
  for (const length of [1, 2, 4, 8]) {
    const places = uniqueParts(after, length)
    const pairs = [...uniqueParts(before, length)].flatMap(([part, at]): Pair[] => {
      const newAt = places.get(part)
      return newAt === undefined ? [] : [[at, newAt]]
    })
    if (pairs.length > 0) return longestInOrder(pairs)
  }
  return []
}

function uniqueParts(items: readonly string[], length: number): Map<string, number> {
  const places = new Map<string, number>()
  for (let at = 0; at + length <= items.length; at++) {
    const part = length === 1 ? items[at]! : items.slice(at, at + length).join("\0")
    places.set(part, places.has(part) ? -1 : at)
  }
  for (const [part, at] of places) if (at === -1) places.delete(part)
  return places
}

/** Returns the longest series of pairs whose second places increase, too. */
function longestInOrder(pairs: Pair[]): Pair[] {
  // The last pair of the best series of each length, and each pair's predecessor in its series.
  const ends: number[] = []
  const previous: number[] = []
  pairs.forEach(([, newAt], index) => {
    let [low, high] = [0, ends.length]
    while (low < high) {
      const middle = (low + high) >> 1
      if (pairs[ends[middle]!]![1] < newAt) low = middle + 1
      else high = middle
    }
    previous.push(ends[low - 1] ?? -1)
    ends[low] = index
  })
  const series: Pair[] = []
  for (let index = ends.at(-1) ?? -1; index >= 0; index = previous[index]!) series.push(pairs[index]!)
  return series.reverse()
}

/** Finds the equal items between two lists with few differences, by Myers' algorithm. */
function findEqualItems(before: readonly string[], after: readonly string[]): Pair[] | undefined {
  // How far each number of edits gets, by the difference between the two places.
  const reached: Int32Array[] = []
  for (let edits = 0; edits <= MAX_EDITS; edits++) {
    const last = reached.at(-1)
    const ends = new Int32Array(2 * edits + 1)
    reached.push(ends)
    for (let diagonal = -edits; diagonal <= edits; diagonal += 2) {
      let at = startOf(last, edits, diagonal)
      while (at < before.length && at - diagonal < after.length && before[at] === after[at - diagonal]) at++
      ends[diagonal + edits] = at
      if (at >= before.length && at - diagonal >= after.length) return traceBack(reached, before.length, after.length)
    }
  }
  return undefined
}

/** Returns where a diagonal starts after one more removed or added item. */
function startOf(last: Int32Array | undefined, edits: number, diagonal: number): number {
  if (!last) return 0
  const [afterRemoval, afterAddition] = [last[diagonal + edits - 2], last[diagonal + edits]]
  if (diagonal === -edits) return afterAddition!
  if (diagonal === edits) return afterRemoval! + 1
  return Math.max(afterRemoval! + 1, afterAddition!)
}

function traceBack(reached: Int32Array[], length: number, newLength: number): Pair[] {
  const pairs: Pair[] = []
  let [at, diagonal] = [length, length - newLength]
  for (let edits = reached.length - 1; edits >= 0; edits--) {
    const last = reached[edits - 1]
    const start = startOf(last, edits, diagonal)
    while (at > start) pairs.push([--at, at - diagonal])
    if (!last) break
    const wasRemoved =
      diagonal === edits || (diagonal !== -edits && last[diagonal + edits - 2]! + 1 > last[diagonal + edits]!)
    if (wasRemoved) at--
    diagonal += wasRemoved ? -1 : 1
  }
  return pairs.reverse()
}

/** Splits a text into words and single signs, so that two texts can be compared by word. */
export const splitWords = (text: string): string[] => text.match(/[\p{L}\p{M}\p{N}_]+|[^\p{L}\p{M}\p{N}_]/gu) ?? []

function countEqualPairs(a: string[], b: string[]): number {
  const counts = new Map<string, number>()
  for (const item of a) counts.set(item, (counts.get(item) ?? 0) + 1)
  return b.reduce((pairs, item) => pairs + (counts.get(item) ?? 0), 0)
}
