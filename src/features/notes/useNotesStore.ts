/*
 * Keeps the selection of notes in an account store, with helpers that change it from outside a
 * component through `getState`.
 */
import { createAccountStore } from "@/core/storage/accountData"
import { toggled } from "@/core/utils/selection"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { NoteRecord } from "@/worker/records"

interface NotesState {
  /** The selected notes, as they were at the time of selection. */
  selectedNotes: NoteRecord[]
  setSelectedNotes: (update: Update<NoteRecord[]>) => void
}

export const useNotesStore = createAccountStore<NotesState>(set => ({
  selectedNotes: [],
  // The update is applied to the selection at that moment, so toggles in quick succession build on
  // one another.
  setSelectedNotes: update => set(({ selectedNotes }) => ({ selectedNotes: applyUpdate(update, selectedNotes) }))
}))

export const toggleSelected = (note: NoteRecord): void =>
  useNotesStore.getState().setSelectedNotes(selected => toggled(selected, note))

export const deselectAll = (): void => useNotesStore.getState().setSelectedNotes([])
