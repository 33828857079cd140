/*
 * Answers the app's chat requests by forwarding them to the chat part of the SDK. Each handler
 * takes the SDK from the engine when it is called, so requests made after an account change use
 * the new account.
 */
import type { Chats, Handlers } from "./functions"

export const chats: Handlers<Chats> = {
  fetchChats: ({ sdk }) => sdk.chats().conversations(),
  fetchChatMessages: ({ sdk }, chat) => sdk.chats().messages(chat),
  fetchChatsLastFocus: ({ sdk }) => sdk.chats().lastFocus(),
  updateChatsLastFocus: ({ sdk }, list) => sdk.chats().updateLastFocus(list),
  chatUnread: ({ sdk }) => sdk.chats().unread(),
  chatUnreadCount: ({ sdk }, chat) => sdk.chats().conversationUnreadCount(chat),
  // The result is awaited but dropped: the app learns only whether the chat was created, and a
  // failure still rejects.
  createChat: async ({ sdk }, chat) => void (await sdk.chats().create(chat)),
  leaveChat: ({ sdk }, chat) => sdk.chats().leave(chat),
  deleteChat: ({ sdk }, chat) => sdk.chats().delete(chat),
  chatMarkAsRead: ({ sdk }, chat) => sdk.chats().markConversationAsRead(chat),
  addChatParticipant: ({ sdk }, participant) => sdk.chats().addParticipant(participant),
  removeChatParticipant: ({ sdk }, participant) => sdk.chats().removeParticipant(participant),
  editChatName: ({ sdk }, chat) => sdk.chats().editConversationName(chat),
  muteChat: ({ sdk }, chat) => sdk.chats().mute(chat),
  sendChatMessage: async ({ sdk }, message) => void (await sdk.chats().sendMessage(message)),
  editChatMessage: ({ sdk }, message) => sdk.chats().editMessage(message),
  deleteChatMessage: ({ sdk }, message) => sdk.chats().deleteMessage(message),
  disableChatMessageEmbeds: ({ sdk }, message) => sdk.chats().disableMessageEmbed(message),
  sendChatTyping: ({ sdk }, typing) => sdk.chats().sendTyping(typing),
  // Decrypts a message that the caller supplies. The key belongs to the conversation, so it has to
  // be obtained before the message can be handed to the SDK's worker.
  async decryptChatMessage({ sdk }, { conversation, message }) {
    const key = await sdk.chats().chatKey({ conversation })
    return sdk.getWorker().crypto.decrypt.chatMessage({ message, key })
  }
}
