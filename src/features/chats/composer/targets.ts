import { eventBus } from "@/core/eventBus"
import type { ChatMessage } from "@/worker/records"
import { endEdit, getEdit, setEdit, useEditedUUID } from "../draft"
import { useChatsStore, withEntry } from "../useChatsStore"

declare module "@/core/eventBus" {
  interface AppEvents {
    /** The user has chosen a message to reply to or to edit. */
    chatTargetChosen: { conversation: string }
  }
}

/** Makes the draft a reply. This ends an edit. */
export function startReply(conversation: string, message: ChatMessage): void {
  cancelEdit(conversation)
  useChatsStore.getState().setReplyToMessage(withEntry(conversation, message))
  eventBus.emit("chatTargetChosen", { conversation })
}

/** Puts the message's text into the composer. The draft, and what it replies to, come back after the edit. */
export function startEdit(conversation: string, message: ChatMessage): void {
  useChatsStore.getState().resetSuggestions(conversation)
  // Choosing the message again must not discard what has been typed.
  if (getEdit(conversation)?.uuid !== message.uuid) setEdit(conversation, message)
  eventBus.emit("chatTargetChosen", { conversation })
}

/** Brings back the draft. The message keeps its text. */
export function cancelEdit(conversation: string): void {
  useChatsStore.getState().resetSuggestions(conversation)
  endEdit(conversation)
}

/** Cancels an edit whose text has been deleted. */
export function cancelEmptyEdit(conversation: string): void {
  if (getEdit(conversation)?.message.trim() === "") cancelEdit(conversation)
}

/** Returns the UUID of the message that is being edited, or else of the one that the draft replies to. */
export function useTargetUUID(conversation: string): string | undefined {
  const edited = useEditedUUID(conversation)
  const answered = useChatsStore(state => state.replyToMessage[conversation]?.uuid)
  return edited ?? answered
}
