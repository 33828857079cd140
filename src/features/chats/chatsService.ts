import { router } from "expo-router"
import { showError } from "@/core/prompts/alerts"
import { askForText } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { isSamePerson } from "@/core/utils/isSamePerson"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { random } from "@/device/random"
import { contactsService } from "@/features/contacts/contactsService"
import type { ChatConversation, ChatMessage, ChatParticipant, ContactRecord } from "@/worker/records"
import {
  addCachedParticipant,
  editCachedChat,
  editCachedMessage,
  isChatCached,
  removeCachedChat,
  removeCachedParticipant
} from "./cachedChats"
import type { ChatMembers } from "./chatRecords"
import { endEdit, getEdit, setDraft } from "./draft"
import { outbox } from "./outbox"
import { chatsQueryUpdate, fetchData as fetchChats } from "./queries/chats"
import { chatUnreadQueryRefetch } from "./queries/chatUnread"
import * as attachments from "./service/attachments"
import { withdraw } from "./service/delivery"
import { leavingChats } from "./service/lostChats"
import { cacheReadMark, readUntil, storeReadMark } from "./service/readMarks"
import { resetComposer, useChatsStore } from "./useChatsStore"

interface ChatAction<Chat = ChatMembers> {
  chat: Chat
  disableLoader?: boolean
}

interface ConfirmedAction<Chat = ChatMembers> extends ChatAction<Chat> {
  disableAlertPrompt?: boolean
}

interface ExitAction extends ConfirmedAction<ChatConversation> {
  /** True if the action was started from the chat's own screen. */
  insideChat?: boolean
}

const MAX_PICKED_CONTACTS = 9999

/**
 * The user's actions on chats and messages. Each one updates the cache once the platform has accepted it. The caller shows
 * failures; a cancelled prompt or picker ends the action silently.
 */
export const chatsService = {
  async leaveChat(action: ExitAction): Promise<void> {
    // The owner cannot leave a chat, only delete it.
    if (action.chat.ownerId !== authService.getSDKConfig().userId) await exitChat("leaveChat", action)
  },

  deleteChat: (action: ExitAction): Promise<void> => exitChat("deleteChat", action),

  async createChat({
    contacts: given,
    disableLoader,
    disableNavigation
  }: {
    contacts?: ContactRecord[]
    disableLoader?: boolean
    disableNavigation?: boolean
  }): Promise<void> {
    const contacts = given ?? (await pickContacts())
    if (contacts.length === 0) return
    await withLoader(disableLoader, async () => {
      const uuid = random.uuid()
      try {
        await nodeWorker.proxy("createChat", { uuid, contacts })
      } catch (error) {
        // The platform keeps a new chat even if it refuses every contact, for example because they have blocked the user.
        if (!isConnectionError(error)) await deleteIfEmpty(uuid).catch(() => {})
        throw error
      }
      // Fetch the list directly, because the new chat's own socket events would cancel a refetch of the query.
      await fetchChats().then(chats => chatsQueryUpdate({ updater: chats }), showError)
      // The chat screen only shows cached chats. If the fetch failed, the socket event adds the chat to the list later.
      if (!disableNavigation && isChatCached(uuid)) router.push({ pathname: "/chat/[uuid]", params: { uuid } })
    })
  },

  /** Lets the user pick contacts and adds them. If some are refused, the others are still added. */
  async addChatParticipants({ chat, disableLoader }: ChatAction): Promise<void> {
    const contacts = (await pickContacts()).filter(
      contact => !chat.participants.some(participant => isSamePerson(participant, contact))
    )
    if (contacts.length === 0) return
    const results = await withLoader(disableLoader, () =>
      Promise.allSettled(contacts.map(contact => addParticipant(chat.uuid, contact)))
    )
    const failure = results.find(result => result.status === "rejected")
    if (failure) throw failure.reason
  },

  async removeChatParticipant({
    chat,
    participant: { userId },
    ...options
  }: ConfirmedAction & { participant: ChatParticipant }): Promise<void> {
    if (userId === undefined || !(await confirm(promptTexts("chats.participants.prompts.remove"), options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("removeChatParticipant", { conversation: chat.uuid, userId })
      removeCachedParticipant(chat.uuid, userId)
    })
  },

  async renameChat({ chat, newName, disableLoader }: ChatAction<ChatConversation> & { newName?: string }) {
    const name = newName ?? (await askForName())
    if (!name || name === chat.name) return
    await withLoader(disableLoader, async () => {
      await nodeWorker.proxy("editChatName", { conversation: chat.uuid, name })
      editCachedChat(chat.uuid, () => ({ name }))
    })
  },

  /** Marks a chat as read. The cache is updated first, and stays updated even if the request fails. */
  markChatAsRead: ({ chat, lastFocusTimestamp, disableLoader }: ChatAction & { lastFocusTimestamp?: number }) =>
    withLoader(disableLoader, async () => {
      const mark = { uuid: chat.uuid, lastFocus: lastFocusTimestamp ?? readUntil(chat.uuid) }
      cacheReadMark(mark)
      await storeReadMark(mark)
    }),

  toggleChatMute: ({ chat, mute, disableLoader }: ChatAction & { mute: boolean }) =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("muteChat", { uuid: chat.uuid, mute })
      editCachedChat(chat.uuid, () => ({ muted: mute }))
      // The total leaves out muted chats.
      void chatUnreadQueryRefetch()
    }),

  async disableEmbeds({ chat, message, ...options }: ConfirmedAction & { message: ChatMessage }): Promise<void> {
    if (!(await confirm(promptTexts("chats.prompts.disableEmbeds"), options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("disableChatMessageEmbeds", { uuid: message.uuid })
      editCachedMessage(chat.uuid, message.uuid, { embedDisabled: true })
    })
  },

  async deleteMessage({ chat, message, ...options }: ConfirmedAction & { message: ChatMessage }): Promise<void> {
    if (!(await confirm(promptTexts("chats.prompts.deleteMessage"), options))) return
    await withLoader(options.disableLoader, () => withdraw(message))
    if (getEdit(chat.uuid)?.uuid === message.uuid) endEdit(chat.uuid)
    if (useChatsStore.getState().replyToMessage[chat.uuid]?.uuid === message.uuid) resetComposer(chat.uuid)
  },

  ...attachments
}
export default chatsService

/** Deletes a chat that nobody but the user has joined. */
async function deleteIfEmpty(conversation: string): Promise<void> {
  const chat = (await nodeWorker.proxy("fetchChats")).find(({ uuid }) => uuid === conversation)
  if (chat?.participants.length !== 1) return
  await nodeWorker.proxy("deleteChat", { conversation })
  removeCachedChat(conversation)
}

async function exitChat(action: "leaveChat" | "deleteChat", { chat, insideChat, ...options }: ExitAction) {
  if (!(await confirm(promptTexts(`chats.prompts.${action}`), options))) return
  leavingChats.add(chat.uuid)
  try {
    await withLoader(options.disableLoader, () => nodeWorker.proxy(action, { conversation: chat.uuid }))
    removeCachedChat(chat.uuid)
    setDraft(chat.uuid, "")
    endEdit(chat.uuid)
    outbox.clear(chat.uuid)
  } finally {
    // The screen closes by itself when its chat leaves the cache, so going back is only needed after a failure.
    if (insideChat && isChatCached(chat.uuid) && router.canGoBack()) router.back()
  }
}

async function addParticipant(conversation: string, contact: ContactRecord): Promise<void> {
  await nodeWorker.proxy("addChatParticipant", { conversation, contact })
  const { userId, email, avatar, nickName } = contact
  addCachedParticipant(conversation, {
    userId,
    email,
    avatar,
    nickName,
    metadata: "",
    permissionsAdd: true,
    addedTimestamp: Date.now()
  })
}

async function pickContacts(): Promise<ContactRecord[]> {
  const answer = await contactsService.selectContacts({ type: "all", max: MAX_PICKED_CONTACTS })
  return answer.cancelled ? [] : answer.contacts
}

const askForName = (): Promise<string> =>
  askForText({
    title: "chats.prompts.renameChat.title",
    placeholder: "chats.prompts.renameChat.placeholder",
    icon: "pencil"
  })

const promptTexts = (
  key:
    | `chats.prompts.${"leaveChat" | "deleteChat" | "disableEmbeds" | "deleteMessage"}`
    | "chats.participants.prompts.remove"
) => ({ title: translateMemoized(`${key}.title`), message: translateMemoized(`${key}.message`) })
