import { align } from "./align"

export interface Comparison<Item> {
  /** What each item of the base has become, unless it was removed. */
  versions: (Item | undefined)[]
  /** The items that were added in front of the base's first item, behind it, behind the second and so on. */
  added: Item[][]
}

/** Tells what became of each item of `base`. `likeness` rates which changed items can be versions of each other. */
export function compare<Item>(
  base: readonly Item[],
  items: readonly Item[],
  keyOf: (item: Item) => string,
  likeness: (before: Item, after: Item) => number
): Comparison<Item> {
  const counterparts = align(base, items, keyOf, likeness)
  // Most places of a long text share the same empty list.
  const added = new Array<Item[]>(base.length + 1).fill([])
  let place = 0
  let next = 0
  counterparts.forEach((index, position) => {
    if (index === -1) return
    if (next < index) added[place] = items.slice(next, index)
    place = position + 1
    next = index + 1
  })
  added[place] = items.slice(next)
  return { versions: counterparts.map(index => items[index]), added }
}
