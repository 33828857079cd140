import { useDriveStore } from "./useDriveStore"

const deselectAll = () => useDriveStore.getState().setSelectedItems([])

/** A callback for `useFocusEffect` that clears the selection when the screen gains or loses focus. */
export const clearSelectionOnFocusChange = () => {
  deselectAll()
  return deselectAll
}
