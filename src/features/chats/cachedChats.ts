import { isSamePerson } from "@/core/utils/isSamePerson"
import type { ChatConversation, ChatMessage } from "@/worker/records"
import {
  type CachedMessage,
  chatMessagesQueryGet,
  chatMessagesQueryRead,
  chatMessagesQueryUpdate
} from "./queries/chatMessages"
import { chatsQueryGet, chatsQueryUpdate } from "./queries/chats"
import {
  changeCount,
  latestVersionOf,
  recordAddition,
  recordDeletion,
  recordEdit,
  withChangesSince
} from "./queries/messageChanges"

// Changes to the cached chats and messages, shared by the user's own actions and by socket events.

export const isChatCached = (uuid: string): boolean => chatsQueryGet()?.some(chat => chat.uuid === uuid) ?? false

export const removeCachedChat = (uuid: string): void => editChats(chats => chats.filter(chat => chat.uuid !== uuid))

export const editCachedChat = (uuid: string, change: (chat: ChatConversation) => Partial<ChatConversation>): void =>
  editChats(chats => chats.map(chat => (chat.uuid === uuid ? { ...chat, ...change(chat) } : chat)))

export const removeCachedParticipant = (uuid: string, userId: number): void =>
  editCachedChat(uuid, ({ participants }) => ({ participants: participants.filter(each => each.userId !== userId) }))

/** Adds a participant to a cached chat, replacing an existing entry for the same user. */
export const addCachedParticipant = (uuid: string, participant: ChatConversation["participants"][number]): void =>
  editCachedChat(uuid, ({ participants }) => ({
    participants: [...participants.filter(each => !isSamePerson(each, participant)), participant]
  }))

/**
 * Adds a message to the cache, replacing one with the same UUID that was not fetched. Returns the message with the edits
 * that were received before it, or undefined if it has been deleted.
 */
export function addCachedMessage(received: CachedMessage): ChatMessage | undefined {
  const message = latestVersionOf(received)
  if (!message) return
  const { conversation, uuid } = message
  recordAddition(uuid)
  chatMessagesQueryUpdate({
    params: { conversation },
    updater: messages =>
      messages.some(known => known.uuid === uuid && known.isFetched)
        ? messages
        : [...messages.filter(known => known.uuid !== uuid), message]
  })
  return message
}

/**
 * Edits a message, wherever it is shown or quoted. Without an `editedTimestamp`, the edit counts as the latest one. Returns
 * false if a later edit is known already.
 */
export function editCachedMessage(conversation: string, uuid: string, fields: Partial<ChatMessage>): boolean {
  const start = changeCount()
  if (!recordEdit(uuid, fields)) return false
  void applyChangesSince(start, conversation)
  return true
}

export function removeCachedMessage(conversation: string, uuid: string): void {
  const start = changeCount()
  recordDeletion(uuid)
  void applyChangesSince(start, conversation)
}

/**
 * Updates the cached chat list. It does nothing before the first fetch, because an empty list would look as if there
 * were no chats.
 */
function editChats(updater: (chats: ChatConversation[]) => ChatConversation[]): void {
  if (chatsQueryGet()) chatsQueryUpdate({ updater })
}

/** Changes only messages that are cached, because an empty list would look like an empty chat. */
async function applyChangesSince(start: number, conversation: string): Promise<void> {
  const params = { conversation }
  if (chatMessagesQueryGet(params) ?? (await chatMessagesQueryRead(params))) {
    chatMessagesQueryUpdate({ params, updater: messages => withChangesSince(start, messages) })
  }
}
