import { eventBus } from "@/core/eventBus"
import { authService } from "@/core/services/authService"
import { random } from "@/device/random"
import { accountQueryGet } from "@/features/account/queries/account"
import type { ChatMessage } from "@/worker/records"
import { NO_REPLY } from "../chatRecords"
import { getDraft, setDraft } from "../draft"
import { outbox, type OutboxEntry } from "../outbox"
import { chatUnreadQueryRefetch } from "../queries/chatUnread"
import { chatUnreadCountQueryRefetch } from "../queries/chatUnreadCount"
import { deliver } from "../service/delivery"
import { cacheReadMark, chatTime, storeReadMark } from "../service/readMarks"
import { resetComposer, useChatsStore } from "../useChatsStore"
import type { TypingNotifier } from "./typingNotifier"

declare module "@/core/eventBus" {
  interface AppEvents {
    /** The user has added a message at the end of a chat. */
    chatMessageComposed: { conversation: string }
  }
}

/**
 * Sends the chat's draft as a new message, a reply or an edit, and then marks the chat as read. The message counts as sent
 * as soon as the platform has it, even if this function rejects afterwards.
 */
export async function sendComposerMessage(conversation: string, typing: TypingNotifier): Promise<void> {
  const text = getDraft(conversation).trim()
  if (text === "") return
  const { editMessage, replyToMessage } = useChatsStore.getState()
  const edited = editMessage[conversation]
  const entry = edited ? editOf(edited, text) : newMessage(conversation, text, replyToMessage[conversation])

  // The text moves from the draft to the outbox without an await in between, so that a restart finds it in one of them.
  const delivery = deliver(entry)
  setDraft(conversation, "")
  resetComposer(conversation)
  const mark = { uuid: conversation, lastFocus: chatTime(conversation) }
  cacheReadMark(mark)
  if (entry.requests !== "edit") eventBus.emit("chatMessageComposed", { conversation })

  await delivery
  typing.sendTypingEvent("up")
  await storeReadMark(mark)
  await Promise.all([chatUnreadQueryRefetch(), chatUnreadCountQueryRefetch({ conversation })])
}

function newMessage(conversation: string, text: string, answered: ChatMessage | null | undefined): OutboxEntry {
  const { userId, email } = authService.getSDKConfig()
  const account = accountQueryGet()?.account
  return {
    requests: "send",
    message: {
      conversation,
      uuid: random.uuid(),
      senderId: userId,
      senderEmail: email,
      senderAvatar: account?.avatarURL ?? "",
      senderNickName: account?.nickName ?? "",
      message: text,
      replyTo: answered ? quoteOf(answered) : NO_REPLY,
      embedDisabled: false,
      edited: false,
      editedTimestamp: 0,
      sentTimestamp: chatTime(conversation) + 1
    }
  }
}

/** Editing a message that was never confirmed sends it again under its uuid, so that it cannot arrive twice. */
function editOf(original: ChatMessage, text: string): OutboxEntry {
  const change = { message: text, edited: true, editedTimestamp: Date.now() }
  const unsent = outbox.find(original.conversation, original.uuid)
  if (!unsent || unsent.requests === "edit") return { requests: "edit", message: { ...original, ...change } }

  const message = { ...unsent.message, sentTimestamp: chatTime(original.conversation) + 1 }
  return text === message.message
    ? { requests: unsent.requests, message }
    : { requests: "sendAndEdit", message: { ...message, ...change } }
}

const quoteOf = ({ uuid, senderId, senderEmail, senderAvatar, senderNickName, message }: ChatMessage) => ({
  uuid,
  senderId,
  senderEmail,
  senderAvatar: senderAvatar ?? "",
  senderNickName,
  message
})
