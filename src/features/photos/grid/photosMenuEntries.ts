/*
 * Builds the entries whose action keys the photos dropdown handles, from the selection and the
 * number of photos.
 */
import { translateMemoized } from "@/core/text/i18n"
import { bulkEntries, entry, selectionEntries } from "@/features/drive/header/headerMenuEntries"
import type { DriveItemsQueryParams } from "@/features/drive/queries/driveItems"
import type { MenuEntry } from "@/ui/menus/menuItems"
import type { DriveItem } from "@/worker/records"

/** The header's menu, which is only shown online. The bulk actions are those of the drive. */
export function photosMenuEntries(
  selectedItems: readonly DriveItem[],
  photoCount: number,
  queryParams: DriveItemsQueryParams
): MenuEntry[] {
  // Bulk entries are added only while something is selected, so they never act on an empty
  // selection. The final filter removes entries that are false, which leaves a plain MenuEntry
  // array.
  return [
    entry("transfers", translateMemoized("drive.header.rightView.dropdown.transfers"), "wifi"),
    entry("settings", translateMemoized("photos.menu.settings"), "cog-outline"),
    ...selectionEntries(selectedItems.length, photoCount),
    ...(selectedItems.length > 0 ? bulkEntries({ queryParams, online: true, selectedItems }) : [])
  ].filter(shown => shown !== false)
}
