import { showError } from "@/core/prompts/alerts"
import type { SocketEventPayload } from "@/core/socket/socket"
import { CHAT_EVENTS } from "@/features/chats/chatEvents"
import { CONTACT_EVENTS } from "@/features/contacts/contactEvents"
import { NOTE_EVENTS } from "@/features/notes/noteEvents"

const HANDLERS = new Map(Object.entries({ ...NOTE_EVENTS, ...CHAT_EVENTS, ...CONTACT_EVENTS }))

/**
 * Applies a socket event to the cached notes, chats and contacts. Errors are shown, not thrown. `focusedChat` is the open chat.
 */
export async function socketEventListener({ type, data }: SocketEventPayload, focusedChat?: string): Promise<void> {
  try {
    await HANDLERS.get(type)?.(data, focusedChat)
  } catch (error) {
    showError(error)
  }
}
