import { useDriveStore } from "./useDriveStore"

const deselectAll = () => useDriveStore.getState().setSelectedItems([])

/** For `useFocusEffect`: nothing stays selected when a screen comes into view or goes. */
export const deselectAroundFocus = () => {
  deselectAll()
  return deselectAll
}
