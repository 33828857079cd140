import { joinLeftToRight } from "@/core/text/direction"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import type { DriveItem } from "@/worker/records"

/** One row of a list of drive items. */
export interface DriveListRow {
  /** The UUID of the item. */
  id: string
  title: string
  subTitle: string
  item: DriveItem
}

export const joinSubtitle = (...values: string[]): string => joinLeftToRight(values, "  -  ")

/** Called by the rows that are on screen, because formatting thousands of dates in advance would delay the list. */
export function toDriveListRow(item: DriveItem): DriveListRow {
  const date = simpleDate(item.lastModified)
  const subTitle = item.type === "directory" ? date : joinSubtitle(date, formatBytes(item.size))
  return { id: item.uuid, title: item.name, subTitle, item }
}
