import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"
import type { PickedFolder } from "./usePickedFolder"

interface SelectDriveItemsState {
  /** The folder that is currently visible. */
  folder: PickedFolder | null
  /** The selected items, in the order in which they were selected. */
  selectedItems: DriveItem[]
  setSelectedItems: (update: Update<DriveItem[]>) => void
}

/** The state shared by the picker's folder screens and its toolbar. */
export const useSelectDriveItemsStore = createAccountStore<SelectDriveItemsState>(set => ({
  folder: null,
  selectedItems: [],
  setSelectedItems: update => set(({ selectedItems }) => ({ selectedItems: applyUpdate(update, selectedItems) }))
}))
