import { eventBus } from "@/core/eventBus"
import { authService } from "@/core/services/authService"
import { isConnectionError } from "@/core/worker/connectionError"
import { random } from "@/device/random"
import { accountQueryGet } from "@/features/account/queries/account"
import type { ChatMessage } from "@/worker/records"
import { NO_REPLY } from "../chatRecords"
import { getComposerText, getEdit, setDraft } from "../draft"
import { outbox, type OutboxEntry } from "../outbox"
import { chatUnreadQueryRefetch } from "../queries/chatUnread"
import { chatUnreadCountQueryRefetch } from "../queries/chatUnreadCount"
import { deliver } from "../service/delivery"
import { cacheReadMark, endOfChat, readUntil, storeReadMark } from "../service/readMarks"
import { resetComposer, useChatsStore } from "../useChatsStore"
import { cancelEdit } from "./targets"
import type { TypingNotifier } from "./typingNotifier"

declare module "@/core/eventBus" {
  interface AppEvents {
    /** The user has added a message at the end of a chat. */
    chatMessageComposed: { conversation: string }
  }
}

/**
 * Sends the composer's text as an edit, or as a new message or reply that also marks the chat as read. Rejects only if the
 * mark is refused: the message waits in the outbox until it can be sent, and its own refusal is shown there.
 */
export async function sendComposerMessage(conversation: string, typing: TypingNotifier): Promise<void> {
  const text = getComposerText(conversation).trim()
  if (text === "") return
  // The text moves to the outbox without an await in between, so that a restart finds it in one of the two places.
  const edited = getEdit(conversation)
  if (edited) {
    const entry = editOf(edited, text)
    const delivery = deliver(entry)
    cancelEdit(conversation)
    if (entry.requests !== "edit") eventBus.emit("chatMessageComposed", { conversation })
    await delivery
    return typing.sendTypingEvent("up")
  }

  // The request carries no time, so it leaves before the message. Later, it would also cover an answer to the message.
  const marking = markAsRead(conversation)
  const answered = useChatsStore.getState().replyToMessage[conversation]
  const delivery = deliver(newMessage(conversation, text, answered))
  setDraft(conversation, "")
  resetComposer(conversation)
  eventBus.emit("chatMessageComposed", { conversation })
  await Promise.all([marking, delivery.then(() => typing.sendTypingEvent("up"))])
}

async function markAsRead(conversation: string): Promise<void> {
  const mark = { uuid: conversation, lastFocus: readUntil(conversation) }
  cacheReadMark(mark)
  try {
    await storeReadMark(mark)
  } catch (error) {
    if (isConnectionError(error)) return
    throw error
  }
  await Promise.all([chatUnreadQueryRefetch(), chatUnreadCountQueryRefetch({ conversation })])
}

function newMessage(conversation: string, text: string, answered: ChatMessage | null | undefined): OutboxEntry {
  const { userId, email } = authService.getSDKConfig()
  const account = accountQueryGet()?.account
  return {
    requests: "send",
    status: "pending",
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
      sentTimestamp: endOfChat(conversation)
    }
  }
}

/** Editing a message that was never confirmed sends it again under its uuid, so that it cannot arrive twice. */
function editOf(original: ChatMessage, text: string): OutboxEntry {
  const change = { message: text, edited: true, editedTimestamp: Date.now() }
  const unsent = outbox.find(original.conversation, original.uuid)
  if (!unsent || unsent.requests === "edit") {
    return { requests: "edit", status: "pending", message: { ...original, ...change } }
  }

  // A pending message keeps its place among the others, while a failed one is sent anew.
  const sentTimestamp = unsent.status === "pending" ? unsent.message.sentTimestamp : endOfChat(original.conversation)
  const message = { ...unsent.message, sentTimestamp }
  return text === message.message
    ? { requests: unsent.requests, status: "pending", message }
    : { requests: "sendAndEdit", status: "pending", message: { ...message, ...change } }
}

const quoteOf = ({ uuid, senderId, senderEmail, senderAvatar, senderNickName, message }: ChatMessage) => ({
  uuid,
  senderId,
  senderEmail,
  senderAvatar: senderAvatar ?? "",
  senderNickName,
  message
})
