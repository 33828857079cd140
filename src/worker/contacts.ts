/*
 * Answers the app's requests about contacts, contact requests and blocked people, forwarding each
 * to the contacts part of the engine's current SDK. Errors are not caught here; the engine sends
 * them to the app as failed responses.
 */
import type { Contacts, Handlers } from "./functions"

export const contacts: Handlers<Contacts> = {
  // Any type other than "blocked" returns the full contact list.
  fetchContacts: ({ sdk }, { type }) => (type === "blocked" ? sdk.contacts().blocked() : sdk.contacts().all()),
  fetchIncomingContactRequests: ({ sdk }) => sdk.contacts().incomingRequests(),
  fetchOutgoingContactRequests: ({ sdk }) => sdk.contacts().outgoingRequests(),
  sendContactRequest: ({ sdk }, person) => sdk.contacts().sendRequest(person),
  blockContact: ({ sdk }, person) => sdk.contacts().block(person),
  acceptContactRequest: ({ sdk }, request) => sdk.contacts().acceptRequest(request),
  denyContactRequest: ({ sdk }, request) => sdk.contacts().denyRequest(request),
  deleteOutgoingContactRequest: ({ sdk }, request) => sdk.contacts().deleteOutgoingRequest(request),
  removeContact: ({ sdk }, contact) => sdk.contacts().remove(contact),
  unblockContact: ({ sdk }, blocked) => sdk.contacts().unblock(blocked)
}
