import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"

interface DriveState {
  searchTerm: string
  selectedItems: DriveItem[]
  setSearchTerm: (update: Update<string>) => void
  setSelectedItems: (update: Update<DriveItem[]>) => void
}

/** What all drive lists and their headers share. */
export const useDriveStore = createAccountStore<DriveState>(set => ({
  searchTerm: "",
  selectedItems: [],
  setSearchTerm: update => set(({ searchTerm }) => ({ searchTerm: applyUpdate(update, searchTerm) })),
  setSelectedItems: update => set(({ selectedItems }) => ({ selectedItems: applyUpdate(update, selectedItems) }))
}))
