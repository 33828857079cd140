import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { ContactRecord } from "@/worker/records"

interface SelectContactsState {
  /** The selected contacts, in the order in which they were selected. */
  selectedContacts: ContactRecord[]
  setSelectedContacts: (update: Update<ContactRecord[]>) => void
}

/** The selection state shared by the contact picker's rows and buttons. */
export const useSelectContactsStore = createAccountStore<SelectContactsState>(set => ({
  selectedContacts: [],
  setSelectedContacts: update =>
    set(({ selectedContacts }) => ({ selectedContacts: applyUpdate(update, selectedContacts) }))
}))
