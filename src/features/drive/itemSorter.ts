import { parseNumbersFromString } from "@/core/utils/texts"
import type { DriveItem } from "@/worker/records"

type Comparison = (a: DriveItem, b: DriveItem, ascending: boolean) => number

/** A run of digits by its value, or the text between two of them. */
type NamePart = number | string

const ORDERS = {
  nameAsc: ["compareName", true],
  nameDesc: ["compareName", false],
  sizeAsc: ["compareSize", true],
  sizeDesc: ["compareSize", false],
  dateAsc: ["compareDate", true],
  dateDesc: ["compareDate", false],
  typeAsc: ["compareName", true],
  typeDesc: ["compareName", false],
  lastModifiedAsc: ["compareLastModified", true],
  lastModifiedDesc: ["compareLastModified", false],
  uploadDateAsc: ["compareDate", true],
  uploadDateDesc: ["compareDate", false],
  creationAsc: ["compareCreation", true],
  creationDesc: ["compareCreation", false]
} as const

export type OrderByType = keyof typeof ORDERS

export const isOrderByType = (text: string | undefined): text is OrderByType =>
  text !== undefined && Object.hasOwn(ORDERS, text)

/** Orders drive items, folders first in any direction. What it reads out of names and uuids is kept for the next sort. */
export class ItemSorter {
  /** A fuller cache is emptied as a whole. */
  static readonly MAX_CACHE_SIZE = 65535

  private static instance: ItemSorter | undefined

  static getInstance = (): ItemSorter => (ItemSorter.instance ??= new ItemSorter())

  private readonly uuidCache = new Map<string, number>()
  private readonly lowerCache = new Map<string, string>()
  private readonly numericPartsCache = new Map<string, NamePart[]>()

  readonly compareName = this.comparison((a, b) =>
    this.compareStringsNumeric(this.getLowerName(a.name), this.getLowerName(b.name))
  )
  readonly compareSize = this.comparison((a, b) => a.size - b.size)
  readonly compareDate = this.timeComparison(({ timestamp }) => timestamp)
  readonly compareLastModified = this.timeComparison(({ lastModified }) => lastModified)
  readonly compareCreation = this.timeComparison(
    item => (item.type === "file" && item.creation) || item.lastModified || item.timestamp
  )

  sortItems(items: readonly DriveItem[], type?: string): DriveItem[] {
    const [name, ascending] = ORDERS[isOrderByType(type) ? type : "nameAsc"]
    const compare = this[name]
    return [...items].sort((a, b) => compare(a, b, ascending))
  }

  /** Numbers within texts count by their value: "file2" comes before "file10". */
  compareStringsNumeric(a: string, b: string): number {
    const partsOfA = this.getNumericParts(a)
    const partsOfB = this.getNumericParts(b)
    for (let i = 0; i < partsOfA.length && i < partsOfB.length; i++) {
      const partOfA = partsOfA[i]!
      const partOfB = partsOfB[i]!
      if (partOfA === partOfB) continue
      if (typeof partOfA === "number") return typeof partOfB === "number" ? partOfA - partOfB : -1
      return typeof partOfB === "number" || partOfA > partOfB ? 1 : -1
    }
    return partsOfA.length - partsOfB.length
  }

  compareTypes = (a: DriveItem["type"], b: DriveItem["type"]): number => (a === b ? 0 : a === "directory" ? -1 : 1)

  getUuidNumber = (uuid: string): number => remember(this.uuidCache, uuid, parseNumbersFromString)
  getLowerName = (name: string): string => remember(this.lowerCache, name, text => text.toLowerCase())
  getNumericParts = (text: string): NamePart[] => remember(this.numericPartsCache, text, splitNumbers)

  clearCaches(): void {
    for (const cache of [this.uuidCache, this.lowerCache, this.numericPartsCache]) cache.clear()
  }

  getCacheStats = () => ({
    uuidCacheSize: this.uuidCache.size,
    lowerCacheSize: this.lowerCache.size,
    numericPartsCacheSize: this.numericPartsCache.size
  })

  private comparison(compare: (a: DriveItem, b: DriveItem) => number): Comparison {
    return (a, b, ascending) => this.compareTypes(a.type, b.type) || (ascending ? compare(a, b) : compare(b, a))
  }

  /** Items of the same time keep one fixed order. */
  private timeComparison(timeOf: (item: DriveItem) => number): Comparison {
    return this.comparison((a, b) => timeOf(a) - timeOf(b) || this.getUuidNumber(a.uuid) - this.getUuidNumber(b.uuid))
  }
}

export const itemSorter = ItemSorter.getInstance()

/** Without a known order by name. The given list stays as it is. */
export const orderItemsByType = ({ items, type }: { items: readonly DriveItem[]; type?: string }): DriveItem[] =>
  itemSorter.sortItems(items, type)

function remember<Value>(cache: Map<string, Value>, text: string, compute: (text: string) => Value): Value {
  const known = cache.get(text)
  if (known !== undefined) return known
  const value = compute(text)
  cache.set(text, value)
  if (cache.size > ItemSorter.MAX_CACHE_SIZE) cache.clear()
  return value
}

const splitNumbers = (text: string): NamePart[] =>
  (text.match(/[0-9]+|[^0-9]+/g) ?? []).map(part => (part >= "0" && part < ":" ? Number(part) : part))
