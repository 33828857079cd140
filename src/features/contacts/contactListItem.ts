import { contactName } from "@/core/utils/texts"
import type { ContactRecord, ContactRequestRecord } from "@/worker/records"

/** One row of a list of people. */
export type ContactListItem = { id: string; title: string; subTitle: string } & (
  | { type: "contact" | "blocked"; contact: ContactRecord }
  | { type: "incomingRequest" | "outgoingRequest"; request: ContactRequestRecord }
)

export const toContactRow = (contact: ContactRecord, type: "contact" | "blocked"): ContactListItem => ({
  ...textsOf(contact),
  type,
  contact
})

export const toRequestRow = (
  request: ContactRequestRecord,
  type: "incomingRequest" | "outgoingRequest"
): ContactListItem => ({ ...textsOf(request), type, request })

const textsOf = ({ uuid, email, nickName }: ContactRequestRecord) => ({
  id: uuid,
  title: contactName(email, nickName),
  subTitle: email
})
