import type { DriveItem } from "@/worker/records"
import type { DriveItemsQueryParams } from "../queries/driveItems"

export interface FeedbackOptions {
  disableLoader?: boolean
  disableAlert?: boolean
}

export interface ItemAction extends Pick<FeedbackOptions, "disableLoader"> {
  item: DriveItem
  /** The list that the action was started from. */
  queryParams?: DriveItemsQueryParams
  /** The former version of the item, if the list shows that one. Its row is updated too. */
  listed?: DriveItem
}

export interface ConfirmedAction extends ItemAction {
  disableAlertPrompt?: boolean
}

export interface PreviewedAction extends ConfirmedAction {
  /** Set when the action starts in the gallery, which then closes after the item is removed. */
  fromPreview?: boolean
}
