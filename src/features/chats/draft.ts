import { mmkvInstance, useStoredString } from "@/core/storage/mmkvInstance"

// The composer's text is kept per chat in the key-value store, so it survives leaving the chat and restarting the app.

export const DRAFT_KEY_PREFIX = "chatInputValue:"

const keyOf = (chatUUID: string): string => DRAFT_KEY_PREFIX + chatUUID

export const useDraft = (chatUUID: string): string => useStoredString(keyOf(chatUUID))[0] ?? ""

export const getDraft = (chatUUID: string): string => mmkvInstance.getString(keyOf(chatUUID)) ?? ""

export function setDraft(chatUUID: string, text: string): void {
  if (text) mmkvInstance.set(keyOf(chatUUID), text)
  else mmkvInstance.delete(keyOf(chatUUID))
}
