import { showError } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { isConnectionError } from "@/core/worker/connectionError"
import { type DriveItemsQueryParams, driveItemsQueryRefetch } from "./queries/driveItems"

/**
 * Shows why an action failed and refetches its list. Often another device has changed or removed the item, so the list is
 * outdated.
 */
export function showActionError(error: unknown, list: DriveItemsQueryParams): void {
  showError(error)
  if (useNetInfoStore.getState().hasInternet && !isConnectionError(error)) void driveItemsQueryRefetch(list)
}
