import { parseNumbersFromString } from "@/core/utils/texts"
import type { DriveItem } from "@/worker/records"

/** The sort field of each order. Descending orders still list folders before files. */
const ORDERS = {
  nameAsc: "name",
  nameDesc: "name",
  sizeAsc: "size",
  sizeDesc: "size",
  dateAsc: "timestamp",
  dateDesc: "timestamp",
  typeAsc: "name",
  typeDesc: "name",
  lastModifiedAsc: "lastModified",
  lastModifiedDesc: "lastModified",
  uploadDateAsc: "timestamp",
  uploadDateDesc: "timestamp",
  creationAsc: "creation",
  creationDesc: "creation"
} as const

export type OrderByType = keyof typeof ORDERS

export const isOrderByType = (text: string | undefined): text is OrderByType =>
  text !== undefined && Object.hasOwn(ORDERS, text)

/** Sorts drive items. The sort keys of names are cached, so that sorting a large list again is fast. */
export class ItemSorter {
  /** A cache of sort keys is cleared completely when it reaches this size. */
  static readonly MAX_CACHE_SIZE = 65535

  private readonly nameKeys = new Map<string, string>()
  private readonly uuidNumbers = new Map<string, number>()

  /** Returns a sorted copy. The sort is stable: items that compare equal keep their order. */
  sortItems(items: readonly DriveItem[], type?: string): DriveItem[] {
    const order = isOrderByType(type) ? type : "nameAsc"
    const direction = order.endsWith("Asc") ? 1 : -1
    const keyOf = this.keys[ORDERS[order]]
    const isByTime = !["name", "size"].includes(ORDERS[order])
    return items
      .map(item => ({ item, rank: item.type === "directory" ? 0 : 1, key: keyOf(item) }))
      .sort((a, b) => {
        if (a.rank !== b.rank) return a.rank - b.rank
        if (a.key !== b.key) return a.key < b.key ? -direction : direction
        return isByTime ? direction * (this.tieBreakerOf(a.item) - this.tieBreakerOf(b.item)) : 0
      })
      .map(({ item }) => item)
  }

  clearCaches(): void {
    this.nameKeys.clear()
    this.uuidNumbers.clear()
  }

  private readonly keys = {
    name: item => getOrCompute(this.nameKeys, item.name, naturalKey),
    size: ({ size }) => size,
    timestamp: ({ timestamp }) => timestamp,
    lastModified: ({ lastModified }) => lastModified,
    creation: item => (item.type === "file" && item.creation) || item.lastModified || item.timestamp
  } satisfies Record<(typeof ORDERS)[OrderByType], (item: DriveItem) => string | number>

  /** Derives a number from the UUID, as a deterministic tie-breaker for items with the same timestamp. */
  private tieBreakerOf = ({ uuid }: DriveItem): number => getOrCompute(this.uuidNumbers, uuid, parseNumbersFromString)
}

export const itemSorter = new ItemSorter()
export default itemSorter

/** Returns a sorted copy of the items. A missing or unknown order sorts by name. */
export const orderItemsByType = ({ items, type }: { items: readonly DriveItem[]; type?: string }): DriveItem[] =>
  itemSorter.sortItems(items, type)

/**
 * Returns a key for case-insensitive natural sorting, so that "Photo 9" comes before "Photo 10". Each run of digits is
 * replaced by a NUL character, the length of the number and the number itself.
 */
const naturalKey = (name: string): string =>
  name.toLowerCase().replace(/0*([0-9]+)/g, (_, digits: string) => `\0${String.fromCharCode(digits.length)}${digits}`)

function getOrCompute<Value>(cache: Map<string, Value>, text: string, compute: (text: string) => Value): Value {
  const known = cache.get(text)
  if (known !== undefined) return known
  const value = compute(text)
  if (cache.size >= ItemSorter.MAX_CACHE_SIZE) cache.clear()
  cache.set(text, value)
  return value
}
