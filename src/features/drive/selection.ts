import type { DriveItem } from "@/worker/records"
import { useDriveStore } from "./useDriveStore"

export const isSelected = (items: readonly DriveItem[], { uuid }: DriveItem): boolean =>
  items.some(item => item.uuid === uuid)

/** The selection with the item, or without it if it was in there. */
export const toggled = (items: DriveItem[], item: DriveItem): DriveItem[] =>
  isSelected(items, item) ? items.filter(({ uuid }) => uuid !== item.uuid) : [...items, item]

const deselectAll = () => useDriveStore.getState().setSelectedItems([])

/** For `useFocusEffect`: nothing stays selected when a screen comes into view or goes. */
export const deselectAroundFocus = () => {
  deselectAll()
  return deselectAll
}
