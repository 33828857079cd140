/*
 * Holds the search term and the selected items in one store. Both setters pass the current value
 * to applyUpdate inside set, so an update can build on the latest state.
 */
import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"

interface DriveState {
  searchTerm: string
  selectedItems: DriveItem[]
  setSearchTerm: (update: Update<string>) => void
  setSelectedItems: (update: Update<DriveItem[]>) => void
}

/** The search and selection state shared by all drive lists and their headers. */
export const useDriveStore = createAccountStore<DriveState>(set => ({
  searchTerm: "",
  selectedItems: [],
  setSearchTerm: update => set(({ searchTerm }) => ({ searchTerm: applyUpdate(update, searchTerm) })),
  // The item menu passes a function here that toggles one item in the current selection.
  setSelectedItems: update => set(({ selectedItems }) => ({ selectedItems: applyUpdate(update, selectedItems) }))
}))
