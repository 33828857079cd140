import { diff } from "@/core/utils/diff"
import { NEARLY_EQUAL } from "./likeness"

/** Above this many comparisons, changed items are only paired if their number is the same. */
const MAX_COMPARISONS = 10_000

/**
 * Finds for each item of `before` its counterpart in `after`, or -1. Equal items come first. Between them, those are paired
 * whose `likeness` is greatest, and none whose likeness is 0. Counterparts are in the same order as the items.
 */
export function align<Item>(
  before: readonly Item[],
  after: readonly Item[],
  keyOf: (item: Item) => string,
  likeness: (before: Item, after: Item) => number
): number[] {
  const counterparts: number[] = []
  let unchanged = 0
  const addUnchangedUpTo = (index: number) => {
    while (counterparts.length < index) counterparts.push(unchanged++)
  }
  for (const hunk of diff(before.map(keyOf), after.map(keyOf))) {
    const { to, newTo } = hunk
    let { from, newFrom } = hunk
    addUnchangedUpTo(from)
    // Comparing each line of a long text with all others would take long.
    while (from < to && newFrom < newTo && likeness(before[from]!, after[newFrom]!) >= NEARLY_EQUAL) {
      counterparts.push(newFrom++)
      from++
    }
    for (const index of pairUp(before.slice(from, to), after.slice(newFrom, newTo), likeness)) {
      counterparts.push(index === -1 ? -1 : newFrom + index)
    }
    unchanged = newTo
  }
  addUnchangedUpTo(before.length)
  return counterparts
}

function pairUp<Item>(before: Item[], after: Item[], likeness: (before: Item, after: Item) => number): number[] {
  if (before.length * after.length > MAX_COMPARISONS) {
    return before.map((item, index) =>
      before.length === after.length && likeness(item, after[index]!) > 0 ? index : -1
    )
  }
  // best[i][j] is the greatest total likeness of the items from `i` and `j` on.
  const best = Array.from({ length: before.length + 1 }, () => new Float64Array(after.length + 1))
  const likenesses = before.map(item => after.map(other => likeness(item, other)))
  const totalIfPaired = (i: number, j: number) => {
    const value = likenesses[i]![j]!
    return value > 0 ? value + best[i + 1]![j + 1]! : 0
  }
  for (let i = before.length - 1; i >= 0; i--) {
    for (let j = after.length - 1; j >= 0; j--) {
      best[i]![j] = Math.max(totalIfPaired(i, j), best[i + 1]![j]!, best[i]![j + 1]!)
    }
  }
  let j = 0
  return before.map((_, i) => {
    for (; j < after.length && best[i]![j]! > 0; j++) {
      if (totalIfPaired(i, j) === best[i]![j]) return j++
      if (best[i + 1]![j] === best[i]![j]) return -1
    }
    return -1
  })
}
