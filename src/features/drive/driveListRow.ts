import { joinLeftToRight } from "@/core/text/direction"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import type { DriveItem } from "@/worker/records"

/** One row of a list of drive items. */
export interface DriveListRow {
  /** The UUID of the item. */
  id: string
  title: string
  /** The subtitle is computed on access, because a list with thousands of rows only renders a few. */
  readonly subTitle: string
  item: DriveItem
}

export const joinSubtitle = (...values: string[]): string => joinLeftToRight(values, "  -  ")

const rows = new WeakMap<DriveItem, DriveListRow>()

/** Returns the row for an item. Rows are cached per item, so sorting and filtering do not re-render unchanged rows. */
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
