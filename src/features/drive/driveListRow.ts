import { joinLeftToRight } from "@/core/text/direction"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import type { DriveItem } from "@/worker/records"

/** One row of a list of drive items. */
export interface DriveListRow {
  /** The item's uuid. */
  id: string
  title: string
  /** Written when it is read: a list of thousands shows a handful. */
  readonly subTitle: string
  item: DriveItem
}

export const joinSubtitle = (...values: string[]): string => joinLeftToRight(values, "  -  ")

/** Date and size of most items fit beside the menu then. */
export const SUBTITLE_SIZE = "text-[0.8125rem]/5"

const rows = new WeakMap<DriveItem, DriveListRow>()

/** The same row for the same item, however often a list is ordered and filtered: what did not change is not drawn anew. */
export function toDriveListRow(item: DriveItem): DriveListRow {
  const known = rows.get(item)
  if (known) return known
  const row: DriveListRow = {
    id: item.uuid,
    title: item.name,
    get subTitle() {
      const date = simpleDate(item.lastModified)
      return item.type === "directory" ? date : joinSubtitle(date, formatBytes(item.size))
    },
    item
  }
  rows.set(item, row)
  return row
}
