/*
 * Turns worker records into rows of one common shape, keeping the record beside its texts under
 * `contact` or `request`.
 */
import { CONTACTS_ONLINE_TIMEOUT } from "@/core/constants"
import { contactName } from "@/core/utils/texts"
import { convertTimestampToMs } from "@/core/utils/times"
import type { ContactRecord, ContactRequestRecord } from "@/worker/records"

/** One row in a list of contacts, blocked users or contact requests. */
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

/**
 * Without `lastActive` the time falls back to 0, which is long past, so the contact counts as
 * offline.
 */
export const isOnline = ({ lastActive = 0 }: ContactRecord): boolean =>
  convertTimestampToMs(lastActive) > Date.now() - CONTACTS_ONLINE_TIMEOUT

/**
 * Contacts are passed in as well. The menu actions rely on `id` being the record's UUID and
 * `subTitle` its email.
 */
const textsOf = ({ uuid, email, nickName }: ContactRequestRecord) => ({
  id: uuid,
  title: contactName(email, nickName),
  subTitle: email
})
