import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"

interface PhotosState {
  /** The selected items, in the order in which they were selected. */
  selectedItems: DriveItem[]
  setSelectedItems: (update: Update<DriveItem[]>) => void
}

/** The selection in the grid of photos. */
export const usePhotosStore = createAccountStore<PhotosState>(set => ({
  selectedItems: [],
  setSelectedItems: update => set(({ selectedItems }) => ({ selectedItems: applyUpdate(update, selectedItems) }))
}))
