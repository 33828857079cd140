import { showError } from "@/core/prompts/alerts"
import { CHAT_EVENTS } from "./chatEvents"
import { NOTE_EVENTS } from "./noteEvents"
import type { SocketEventPayload } from "./socket"

const HANDLERS = new Map(Object.entries({ ...NOTE_EVENTS, ...CHAT_EVENTS }))

/** Shows at once what happens to notes and chats elsewhere. Never fails. `focusedChat` is the one on the screen. */
export async function socketEventListener({ type, data }: SocketEventPayload, focusedChat?: string): Promise<void> {
  try {
    await HANDLERS.get(type)?.(data, focusedChat)
  } catch (error) {
    showError(error)
  }
}
