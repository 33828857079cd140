import * as v from "valibot"
import { authService } from "@/core/services/authService"
import { type EventHandler, on, optionalText, participantFields } from "@/core/socket/eventHandler"
import { clearOnSignOut } from "@/core/storage/accountData"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatConversation, ChatMessage, ChatParticipant } from "@/worker/records"
import {
  addCachedMessage,
  addCachedParticipant,
  editCachedChat,
  editCachedMessage,
  removeCachedChat,
  removeCachedMessage,
  removeCachedParticipant
} from "./cachedChats"
import { NO_REPLY } from "./chatRecords"
import { inOrder } from "./inOrder"
import { chatMessagesQueryGet } from "./queries/chatMessages"
import { chatsQueryGet, chatsQueryRefetch, isChatMuted, loseChat } from "./queries/chats"
import { chatUnreadQueryRefetch, chatUnreadQueryUpdate } from "./queries/chatUnread"
import { chatUnreadCountQueryRefetch, chatUnreadCountQueryUpdate } from "./queries/chatUnreadCount"
import { refetchShownChats } from "./queries/refetchShownChats"

type Member = ChatParticipant & { conversation: string }

/** A chat message whose texts are still encrypted. */
type SealedMessage = ChatMessage

const REPLY_FIELDS = {
  uuid: v.string(),
  senderId: v.fallback(v.number(), 0),
  senderEmail: optionalText,
  senderAvatar: v.fallback(v.nullable(v.string()), null),
  senderNickName: optionalText,
  message: v.string()
}

export const CHAT_EVENTS: Record<string, EventHandler> = {
  chatConversationsNew: () => chatsQueryRefetch(),
  // The new name in the event is encrypted, so the chat list is refetched instead.
  chatConversationNameEdited: () => chatsQueryRefetch(),

  chatConversationDeleted: on({ uuid: v.string() }, ({ uuid }) => {
    loseChat(uuid)
    removeCachedChat(uuid)
  }),
  chatConversationParticipantLeft: on({ uuid: v.string(), userId: v.number() }, ({ uuid, userId }) =>
    removeCachedParticipant(uuid, userId)
  ),
  chatConversationParticipantNew: on<Member>(
    { ...participantFields, conversation: v.string(), userId: v.number() },
    ({ conversation, ...participant }) => addCachedParticipant(conversation, participant)
  ),

  chatMessageNew: on<SealedMessage>(
    {
      conversation: v.string(),
      uuid: v.string(),
      message: v.string(),
      senderId: v.number(),
      senderEmail: optionalText,
      senderAvatar: optionalText,
      senderNickName: optionalText,
      sentTimestamp: v.number(),
      replyTo: v.fallback(v.looseObject(REPLY_FIELDS), { ...NO_REPLY })
    },
    (message, focusedChat) => {
      if (!isFirstDelivery(message)) return
      if (message.senderId !== authService.getSDKConfig().userId) countUnread(message.conversation, focusedChat)
      return inOrder(message.conversation, () => addMessage(message)).catch(refetchInstead)
    }
  ),
  chatMessageEdited: on(
    { conversation: v.string(), uuid: v.string(), message: v.string(), editedTimestamp: v.number() },
    ({ conversation, uuid, message, editedTimestamp }) =>
      inOrder(conversation, async () => {
        const text = await decryptText(conversation, message)
        if (!editCachedMessage(conversation, uuid, { message: text, editedTimestamp, edited: true })) return
        editCachedChat(conversation, ({ lastMessageUUID }) => (lastMessageUUID === uuid ? { lastMessage: text } : {}))
      }).catch(refetchInstead)
  ),
  chatMessageDelete: on<{ uuid: string; conversation?: string }>(
    { uuid: v.string(), conversation: v.optional(v.string()) },
    ({ uuid, conversation = chatEndingWith(uuid) }, focusedChat) => {
      const chat = conversation ?? focusedChat
      if (chat) return inOrder(chat, () => deleteMessage(chat, uuid, focusedChat))
    }
  ),
  // Only the open conversation is updated. Any other one is refetched when it is opened.
  chatMessageEmbedDisabled: on({ uuid: v.string() }, ({ uuid }, focusedChat) => {
    if (focusedChat) return inOrder(focusedChat, () => editCachedMessage(focusedChat, uuid, { embedDisabled: true }))
  })
}

/** The messages already received. The platform may send an event twice, for example after a reconnect. */
const delivered = new Set<string>()
clearOnSignOut(() => delivered.clear())

function isFirstDelivery({ conversation, uuid }: SealedMessage): boolean {
  const key = `${conversation}:${uuid}`
  if (delivered.has(key)) return false
  delivered.add(key)
  return true
}

function countUnread(conversation: string, focusedChat: string | undefined): void {
  // Before the list of chats is known, neither is whether the chat is muted.
  if (!chatsQueryGet()) void chatUnreadQueryRefetch()
  else if (!focusedChat && !isChatMuted(conversation)) chatUnreadQueryUpdate({ updater: count => count + 1 })
  if (focusedChat !== conversation) {
    chatUnreadCountQueryUpdate({ params: { conversation }, updater: count => count + 1 })
  }
}

async function addMessage(sealed: SealedMessage): Promise<void> {
  const { conversation, replyTo } = sealed
  const [text, repliedText] = await Promise.all([
    decryptText(conversation, sealed.message),
    // A message is readable even if the one that it answers is not.
    replyTo.uuid
      ? decryptText(conversation, replyTo.message).catch(() => `CANNOT_DECRYPT_REPLY_MESSAGE_${replyTo.uuid}`)
      : replyTo.message
  ])
  const message = addCachedMessage({ ...sealed, message: text, replyTo: { ...replyTo, message: repliedText } })
  if (message) editCachedChat(conversation, () => lastMessageOf(message))
}

/**
 * Handles an event whose text cannot be decrypted, for example because the chat's key cannot be fetched. Without a refetch,
 * the open chat would lack the change.
 */
function refetchInstead(error: unknown): void {
  refetchShownChats()
  if (!isConnectionError(error)) throw error
}

const chatEndingWith = (uuid: string): string | undefined =>
  chatsQueryGet()?.find(({ lastMessageUUID }) => lastMessageUUID === uuid)?.uuid

/** Deletes a message from the chat, from the chat's row in the list and from the unread counts. */
async function deleteMessage(conversation: string, uuid: string, focusedChat: string | undefined): Promise<void> {
  removeCachedMessage(conversation, uuid)
  await Promise.all([
    chatEndingWith(uuid) === conversation ? replaceLastMessage(conversation, uuid, focusedChat) : undefined,
    // Only the platform knows whether the message had been read.
    chatUnreadCountQueryRefetch({ conversation }),
    chatUnreadQueryRefetch()
  ])
}

/** Replaces a deleted message in the chat's row by the one before it. */
async function replaceLastMessage(conversation: string, deleted: string, focusedChat: string | undefined) {
  // The cache of a chat that is not open may lack the messages of an absence.
  const messages = conversation === focusedChat ? (chatMessagesQueryGet({ conversation }) ?? []) : []
  const previous = [...messages].sort((a, b) => a.sentTimestamp - b.sentTimestamp).at(-1)
  if (previous) return editCachedChat(conversation, () => lastMessageOf(previous))
  await chatsQueryRefetch()
  // If the list could not be fetched, at least hide the deleted text.
  if (chatEndingWith(deleted) === conversation) editCachedChat(conversation, () => ({ lastMessage: "" }))
}

const lastMessageOf = ({ message, sentTimestamp, senderId, uuid }: ChatMessage): Partial<ChatConversation> => ({
  lastMessage: message,
  lastMessageTimestamp: sentTimestamp,
  lastMessageSender: senderId,
  lastMessageUUID: uuid
})

const decryptText = (conversation: string, message: string): Promise<string> =>
  nodeWorker.proxy("decryptChatMessage", { conversation, message })
