import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { type ContactListItem, isOnline, toContactRow, toRequestRow } from "@/features/contacts/contactListItem"
import type { ContactRecord, ContactRequestRecord } from "@/worker/records"
import type { ContactTab } from "./contactTabs"

/** A list is missing until its query has data. That leaves only the tabs of that list empty. */
interface People {
  contacts?: ContactRecord[]
  blocked?: ContactRecord[]
  requests?: Record<"incoming" | "outgoing", ContactRequestRecord[]>
}

/** Returns the rows of a tab, sorted by name. */
export const contactRows = (tab: ContactTab, people: People): ContactListItem[] =>
  unsortedRows(tab, people).sort((a, b) => fastLocaleCompare(a.title, b.title))

/** Returns a function that filters rows by name or address. The rows are lowercased once, not on every key press. */
export function createRowSearch(rows: ContactListItem[]): (text: string) => ContactListItem[] {
  // Name and address are joined with a line break, which a single-line search text cannot match across.
  const haystacks = rows.map(({ title, subTitle }) => `${title}\n${subTitle}`.toLowerCase())
  return text => {
    const term = text.toLowerCase()
    return term ? rows.filter((_, index) => haystacks[index]?.includes(term)) : rows
  }
}

function unsortedRows(tab: ContactTab, { contacts = [], blocked = [], requests }: People): ContactListItem[] {
  switch (tab) {
    case "all":
    case "online":
    case "offline":
      return contacts
        .filter(contact => tab === "all" || isOnline(contact) === (tab === "online"))
        .map(contact => toContactRow(contact, "contact"))
    case "requests":
      return requests?.incoming.map(request => toRequestRow(request, "incomingRequest")) ?? []
    case "pending":
      return requests?.outgoing.map(request => toRequestRow(request, "outgoingRequest")) ?? []
    case "blocked":
      return blocked.map(contact => toContactRow(contact, "blocked"))
  }
}
