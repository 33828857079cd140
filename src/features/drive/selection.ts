import type { DriveItem } from "@/worker/records"
import { useDriveStore } from "./useDriveStore"

const deselectAll = () => useDriveStore.getState().setSelectedItems([])

/** A callback for `useFocusEffect` that clears the selection when the screen gains or loses focus. */
export const clearSelectionOnFocusChange = () => {
  deselectAll()
  return deselectAll
}

/**
 * Takes over the current records of the selected items, and deselects those that have left the list. Another device may
 * have renamed or removed them, and a bulk action must not use outdated ones.
 */
export function refreshSelection(listed: readonly DriveItem[]): void {
  const { selectedItems, setSelectedItems } = useDriveStore.getState()
  if (selectedItems.length === 0) return
  const current = new Map(listed.map(item => [item.uuid, item]))
  setSelectedItems(selectedItems.flatMap(({ uuid }) => current.get(uuid) ?? []))
}
