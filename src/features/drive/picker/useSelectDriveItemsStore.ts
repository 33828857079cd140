import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"
import type { PickedFolder } from "./usePickedFolder"

interface SelectDriveItemsState {
  /** The one in view. */
  folder: PickedFolder | null
  /** In the order in which they were selected. */
  selectedItems: DriveItem[]
  setSelectedItems: (update: Update<DriveItem[]>) => void
}

/** What the picker's folders and its toolbar share. */
export const useSelectDriveItemsStore = createAccountStore<SelectDriveItemsState>(set => ({
  folder: null,
  selectedItems: [],
  setSelectedItems: update => set(({ selectedItems }) => ({ selectedItems: applyUpdate(update, selectedItems) }))
}))
