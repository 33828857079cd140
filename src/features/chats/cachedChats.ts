import { isSamePerson } from "@/core/utils/isSamePerson"
import type { ChatConversation, ChatMessage } from "@/worker/records"
import { chatMessagesQueryUpdate } from "./queries/chatMessages"
import { chatsQueryGet, chatsQueryUpdate } from "./queries/chats"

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

/** Adds a message to the cache, replacing an existing one with the same UUID. */
export const addCachedMessage = (message: ChatMessage): void =>
  editMessages(message.conversation, messages => [...messages.filter(({ uuid }) => uuid !== message.uuid), message])

export const editCachedMessage = (conversation: string, uuid: string, change: Partial<ChatMessage>): void =>
  editMessages(conversation, messages =>
    messages.map(message => (message.uuid === uuid ? { ...message, ...change } : message))
  )

export const removeCachedMessage = (conversation: string, uuid: string): void =>
  editMessages(conversation, messages => messages.filter(message => message.uuid !== uuid))

/**
 * Updates the cached chat list. It does nothing before the first fetch, because an empty list would look as if there
 * were no chats.
 */
function editChats(updater: (chats: ChatConversation[]) => ChatConversation[]): void {
  if (chatsQueryGet()) chatsQueryUpdate({ updater })
}

const editMessages = (conversation: string, updater: (messages: ChatMessage[]) => ChatMessage[]): void =>
  chatMessagesQueryUpdate({ params: { conversation }, updater })
