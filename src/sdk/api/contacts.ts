/*
 * Builds the endpoint classes for the user's contacts, contact requests and blocked people. Lists
 * pass through `shownList`, which drops an entry without a usable uuid and returns the others.
 * Changes send a uuid or an email address and resolve to nothing, so a caller has to fetch the
 * list again to see their effect.
 */
import * as v from "valibot"
import { identifier, maybe, optionalTime, read, record, shownList } from "./answer"
import { person } from "./chats"
import { fields, get, item, payload, post } from "./endpoint"

/** A contact request. Its uuid identifies the request, not the person. */
export type ContactRequestRecord = v.InferOutput<typeof request>
export type ContactRecord = v.InferOutput<typeof contact>

const request = record({ ...person, uuid: identifier })
const contact = record({
  ...person,
  uuid: identifier,
  userId: maybe(v.number()),
  /** When the contact was last active, or 0 if they have chosen to appear offline. */
  lastActive: optionalTime
})

const contacts = read(shownList(contact))
const email = fields<{ email: string }>("email")
const requests = read(shownList(request))

export const ContactsAll = get("/v3/contacts", contacts)
export const ContactsRequestsIn = get("/v3/contacts/requests/in", requests)
/**
 * The count is cast and not checked, so callers receive `unknown` and must narrow it themselves.
 */
export const ContactsRequestsInCount = get("/v3/contacts/requests/in/count", payload<unknown>)
export const ContactsRequestsOut = get("/v3/contacts/requests/out", requests)
export const ContactsRequestsSend = post("/v3/contacts/requests/send", email)
export const ContactsRequestsAccept = post("/v3/contacts/requests/accept", item)
export const ContactsRequestsDeny = post("/v3/contacts/requests/deny", item)
export const ContactsRequestsOutDelete = post("/v3/contacts/requests/out/delete", item)
export const ContactsDelete = post("/v3/contacts/delete", item)
/**
 * Blocked people are read like requests, so their type has neither `userId` nor `lastActive`.
 */
export const ContactsBlocked = get("/v3/contacts/blocked", requests)
export const ContactsBlockedAdd = post("/v3/contacts/blocked/add", email)
export const ContactsBlockedDelete = post("/v3/contacts/blocked/delete", item)
