/*
 * Asks the user to pick contacts by sending a request over the event bus and waiting for the
 * response. Both travel as the same event, and the ID from `askPicker` pairs them.
 */
import { eventBus } from "@/core/eventBus"
import { askPicker, type PickerMessage } from "@/core/prompts/askPicker"
import type { ContactRecord } from "@/worker/records"

/**
 * Types the event's messages for everyone who emits or subscribes.
 */
declare module "@/core/eventBus" {
  interface AppEvents {
    selectContacts: PickerMessage<SelectContactsRequest, SelectContactsResponse>
  }
}

export interface SelectContactsRequest {
  id: string
  type?: "all" | "blocked"
  max?: number
}

export type SelectContactsResponse = { id: string } & (
  { cancelled: true } | { cancelled: false; contacts: ContactRecord[] }
)

export const selectContacts = (request: Omit<SelectContactsRequest, "id">): Promise<SelectContactsResponse> =>
  askPicker(
    listener => eventBus.subscribe("selectContacts", listener),
    id => eventBus.emit("selectContacts", { type: "request", data: { ...request, id } })
  )
