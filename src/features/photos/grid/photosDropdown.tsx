/*
 * Renders the header's menu button and carries out the chosen entry. The entries are rebuilt from
 * the current selection on each render, and a press is dispatched by its action key: to a bulk
 * action of the drive, to another screen, or to a change of the selection in usePhotosStore.
 */
import { router } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { isBulkAction, startBulkAction } from "@/features/drive/header/useHeaderMenu"
import type { DriveItemsQueryParams } from "@/features/drive/queries/driveItems"
import { usePhotosStore } from "@/features/drive/usePhotosStore"
import { HeaderButton } from "@/ui/headers/headerButton"
import { Menu } from "@/ui/menus/menu"
import type { MenuItem } from "@/ui/menus/menuItems"
import type { DriveItem } from "@/worker/records"
import { photosMenuEntries } from "./photosMenuEntries"

export function PhotosDropdown({ photos, queryParams }: { photos: DriveItem[]; queryParams: DriveItemsQueryParams }) {
  const { selectedItems, setSelectedItems } = usePhotosStore()

  // Bulk actions get the store's state at the time of the press. "selectAll" stores the array
  // given as a prop, so it covers the photos passed in and nothing else.
  function onItemPress({ actionKey }: MenuItem) {
    if (isBulkAction(actionKey)) startBulkAction(actionKey, queryParams, usePhotosStore.getState())
    else if (actionKey === "transfers") router.push("/transfers")
    else if (actionKey === "settings") router.push("/photosSettings")
    else if (actionKey === "selectAll") setSelectedItems(photos)
    else if (actionKey === "deselectAll") setSelectedItems([])
  }

  return (
    <Menu
      type="dropdown"
      items={photosMenuEntries(selectedItems, photos.length, queryParams)}
      onItemPress={onItemPress}
    >
      <HeaderButton
        icon="ellipsis"
        testID="photos.header.rightView.dropdown"
        aria-label={translateMemoized("photos.title")}
        hitSlop={10}
      />
    </Menu>
  )
}
