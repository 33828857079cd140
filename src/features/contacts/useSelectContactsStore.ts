import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { ContactRecord } from "@/worker/records"

interface SelectContactsState {
  /** In the order in which they were selected. */
  selectedContacts: ContactRecord[]
  setSelectedContacts: (update: Update<ContactRecord[]>) => void
}

/** What the picker's rows and its buttons share. */
export const useSelectContactsStore = createAccountStore<SelectContactsState>(set => ({
  selectedContacts: [],
  setSelectedContacts: update =>
    set(({ selectedContacts }) => ({ selectedContacts: applyUpdate(update, selectedContacts) }))
}))
