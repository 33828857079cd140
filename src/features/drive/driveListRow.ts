import { joinLeftToRight } from "@/core/text/direction"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import type { DriveItem } from "@/worker/records"

/** One row of a list of drive items. It is a class, because 10,000 objects with a getter of their own are slow to create. */
export class DriveListRow {
  /** The UUID of the item. */
  readonly id: string
  readonly title: string

  constructor(readonly item: DriveItem) {
    this.id = item.uuid
    this.title = item.name
  }

  /** The subtitle is computed on access, because a list with thousands of rows only renders a few. */
  get subTitle(): string {
    const date = simpleDate(this.item.lastModified)
    return this.item.type === "directory" ? date : joinSubtitle(date, formatBytes(this.item.size))
  }
}

export const joinSubtitle = (...values: string[]): string => joinLeftToRight(values, "  -  ")

const rows = new WeakMap<DriveItem, DriveListRow>()

/** Returns the row for an item. Rows are cached per item, so sorting and filtering do not re-render unchanged rows. */
export function toDriveListRow(item: DriveItem): DriveListRow {
  const known = rows.get(item)
  if (known) return known
  const row = new DriveListRow(item)
  rows.set(item, row)
  return row
}
