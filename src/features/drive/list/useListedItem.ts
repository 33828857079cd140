import { isSelected, toggled } from "@/core/utils/selection"
import type { DriveItem } from "@/worker/records"
import { canUploadTo, type DriveItemsQueryParams } from "../queries/driveItems"
import { useFileOfflineStatusQuery } from "../queries/fileOfflineStatus"
import { useDriveStore } from "../useDriveStore"

/** Returns the selection, offline and favourite state of a listed item. */
export function useListedItem({ item, queryParams }: { item: DriveItem; queryParams: DriveItemsQueryParams }) {
  const selecting = useDriveStore(({ selectedItems }) => selectedItems.length > 0)
  const selected = useDriveStore(({ selectedItems }) => isSelected(selectedItems, item))
  const { data: offlineStatus } = useFileOfflineStatusQuery(item)
  return {
    selecting,
    selected,
    toggle: () => useDriveStore.getState().setSelectedItems(items => toggled(items, item)),
    /** The path of the offline copy, if there is one. */
    copy: offlineStatus?.exists ? offlineStatus.path : undefined,
    favorite: item.favorited === true && canUploadTo(queryParams)
  }
}

export type ListedItemState = ReturnType<typeof useListedItem>
