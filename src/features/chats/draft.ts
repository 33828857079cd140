import { mmkvInstance, useStoredString, useStoredValue } from "@/core/storage/mmkvInstance"
import type { ChatMessage } from "@/worker/records"

// The composer's texts are kept per chat in the key-value store, so they survive leaving the chat and restarting the app.
// An edit is kept apart from the draft, which comes back after it.

export const DRAFT_KEY_PREFIX = "chatInputValue:"
export const EDIT_KEY_PREFIX = "chatEdit:"

const draftKeyOf = (chatUUID: string): string => DRAFT_KEY_PREFIX + chatUUID
const editKeyOf = (chatUUID: string): string => EDIT_KEY_PREFIX + chatUUID

export const useDraft = (chatUUID: string): string => useStoredString(draftKeyOf(chatUUID))[0] ?? ""

export const getDraft = (chatUUID: string): string => mmkvInstance.getString(draftKeyOf(chatUUID)) ?? ""

export function setDraft(chatUUID: string, text: string): void {
  if (text) mmkvInstance.set(draftKeyOf(chatUUID), text)
  else mmkvInstance.delete(draftKeyOf(chatUUID))
}

/** Returns the message that is being edited, with its new text so far. */
export const getEdit = (chatUUID: string): ChatMessage | undefined =>
  mmkvInstance.getRecord<ChatMessage>(editKeyOf(chatUUID))

export const setEdit = (chatUUID: string, message: ChatMessage): void =>
  mmkvInstance.set(editKeyOf(chatUUID), JSON.stringify(message))

export const endEdit = (chatUUID: string): void => mmkvInstance.delete(editKeyOf(chatUUID))

/** Returns the UUID of the message that is being edited. */
export const useEditedUUID = (chatUUID: string): string | undefined =>
  useStoredValue(editKeyOf(chatUUID), () => getEdit(chatUUID)?.uuid)

/** Returns the text in the composer: that of the edit, or else the draft. */
export function useComposerText(chatUUID: string): string {
  const edited = useStoredValue(editKeyOf(chatUUID), () => getEdit(chatUUID)?.message)
  const draft = useDraft(chatUUID)
  return edited ?? draft
}

export const getComposerText = (chatUUID: string): string => getEdit(chatUUID)?.message ?? getDraft(chatUUID)

export function setComposerText(chatUUID: string, text: string): void {
  const edit = getEdit(chatUUID)
  if (edit) setEdit(chatUUID, { ...edit, message: text })
  else setDraft(chatUUID, text)
}
