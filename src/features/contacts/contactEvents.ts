/*
 * Refetches the contact requests when the socket reports that one was received.
 */
import type { EventHandler } from "@/core/socket/eventHandler"
import { contactsRequestsQueryRefetch } from "./queries/contactsRequests"

export const CONTACT_EVENTS: Record<string, EventHandler> = {
  contactRequestReceived: () => contactsRequestsQueryRefetch()
}
