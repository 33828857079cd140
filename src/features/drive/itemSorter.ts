import { parseNumbersFromString } from "@/core/utils/texts"
import type { DriveItem } from "@/worker/records"

/** "Desc" turns the order round, but never puts files before folders. */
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

/** Orders drive items. What it makes of their names is kept, so that ordering a large list again is quick. */
export class ItemSorter {
  /** A fuller cache is emptied as a whole. */
  static readonly MAX_CACHE_SIZE = 65535

  private readonly nameKeys = new Map<string, string>()
  private readonly uuidNumbers = new Map<string, number>()

  /** Items that compare equal keep their order. */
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
        return isByTime ? direction * (this.numberOf(a.item) - this.numberOf(b.item)) : 0
      })
      .map(({ item }) => item)
  }

  clearCaches(): void {
    this.nameKeys.clear()
    this.uuidNumbers.clear()
  }

  private readonly keys = {
    name: item => remember(this.nameKeys, item.name, naturalKey),
    size: ({ size }) => size,
    timestamp: ({ timestamp }) => timestamp,
    lastModified: ({ lastModified }) => lastModified,
    creation: item => (item.type === "file" && item.creation) || item.lastModified || item.timestamp
  } satisfies Record<(typeof ORDERS)[OrderByType], (item: DriveItem) => string | number>

  /** A fixed order for items of the same time. */
  private numberOf = ({ uuid }: DriveItem): number => remember(this.uuidNumbers, uuid, parseNumbersFromString)
}

export const itemSorter = new ItemSorter()
export default itemSorter

/** Without a known order by name. The given list stays as it is. */
export const orderItemsByType = ({ items, type }: { items: readonly DriveItem[]; type?: string }): DriveItem[] =>
  itemSorter.sortItems(items, type)

/**
 * Compared as plain texts, these keys bring "Photo 9" before "Photo 10" and take no notice of capitals. A run of digits
 * becomes a mark below all letters, the length of the number and the number.
 */
const naturalKey = (name: string): string =>
  name.toLowerCase().replace(/0*([0-9]+)/g, (_, digits: string) => `\0${String.fromCharCode(digits.length)}${digits}`)

function remember<Value>(cache: Map<string, Value>, text: string, compute: (text: string) => Value): Value {
  const known = cache.get(text)
  if (known !== undefined) return known
  const value = compute(text)
  if (cache.size >= ItemSorter.MAX_CACHE_SIZE) cache.clear()
  cache.set(text, value)
  return value
}
