import { showError } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { authService } from "@/core/services/authService"
import { socket } from "@/core/socket/useSocket"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { isAborted } from "@/core/utils/isAborted"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { appState } from "@/device/appState"
import type { ChatMessage } from "@/worker/records"
import { addCachedMessage, editCachedMessage, removeCachedMessage } from "../cachedChats"
import { getChatName } from "../chatRecords"
import { inOrder } from "../inOrder"
import { outbox, type OutboxEntry } from "../outbox"
import { chatMessagesQueryGet, chatMessagesQueryRead } from "../queries/chatMessages"
import { chatsQueryGet } from "../queries/chats"
import { refetchShownChats } from "../queries/refetchShownChats"
import { chatTime, endOfChat } from "./readMarks"

/** A timer is needed because no event announces that the platform is back while the device stays online. */
const RETRY_INTERVAL_MS = 3000

/** The chats whose pending entries are being sent. */
const running = new Map<string, Promise<void>>()

registerUnsavedData({
  save: sendAllPending,
  names: () => {
    const { userId } = authService.getSDKConfig()
    const unsent = new Set(outbox.chats())
    return (chatsQueryGet() ?? []).filter(({ uuid }) => unsent.has(uuid)).map(chat => getChatName(chat, userId))
  }
})

/**
 * Stores the entry in the outbox at once, and sends it after the chat's earlier ones. Resolves when nothing is left to
 * send or the platform cannot be reached. A refusal is shown to the user.
 */
export function deliver(entry: OutboxEntry): Promise<void> {
  outbox.put(entry)
  return sendPending(entry.message.conversation)
}

/** Sends what is pending in all chats. Resolves after one attempt, even if the platform cannot be reached. */
export async function sendAllPending(): Promise<void> {
  await Promise.all(outbox.chats().map(sendPending))
}

/**
 * Keeps sending what earlier attempts, or an earlier run of the app, could not send. Returns a function that stops this.
 */
export function keepSending(): () => void {
  const send = () => void sendAllPending()
  send()
  const timer = setInterval(send, RETRY_INTERVAL_MS)
  const subscription = socket.events.subscribe("state", state => state === "connected" && send())
  const unsubscribers = [
    useNetInfoStore.subscribe((now, before) => now.hasInternet && !before.hasInternet && send()),
    appState.subscribe(now => now === "active" && send())
  ]
  return () => {
    clearInterval(timer)
    subscription.remove()
    unsubscribers.forEach(unsubscribe => unsubscribe())
  }
}

/** Deletes a message for everybody, whether or not it was delivered. */
export function withdraw({ uuid, conversation }: ChatMessage): Promise<void> {
  // Even if the platform cannot be reached now, the message must not be sent by itself later.
  outbox.fail(conversation, uuid, chatTime(conversation))
  return inOrder(uuid, async () => {
    try {
      // An unsent message is deleted too: it may have arrived although its response was lost.
      await nodeWorker.proxy("deleteChatMessage", { uuid })
    } catch (error) {
      const isRefusal = error instanceof Error && error.name === "APIError"
      const isUnsent = (outbox.find(conversation, uuid)?.requests ?? "edit") !== "edit"
      if (!isRefusal || !isUnsent || (await isCached(conversation, uuid))) throw error
    }
    removeCachedMessage(conversation, uuid)
    outbox.remove(conversation, uuid)
  })
}

function sendPending(conversation: string): Promise<void> {
  let sending = running.get(conversation)
  if (!sending && nextPending(conversation)) {
    sending = sendEach(conversation)
    running.set(conversation, sending)
  }
  return sending ?? Promise.resolve()
}

/** Sends a chat's pending entries one after another, so that everybody reads them in the order of writing. */
async function sendEach(conversation: string): Promise<void> {
  try {
    for (let entry = nextPending(conversation); entry; entry = nextPending(conversation)) {
      if (!(await send(entry))) return
    }
  } finally {
    running.delete(conversation)
  }
}

const nextPending = (conversation: string): OutboxEntry | undefined =>
  outbox.entries(conversation).find(({ status }) => status === "pending")

/** Returns false if the entry has to wait, because the platform cannot be reached. */
async function send(entry: OutboxEntry): Promise<boolean> {
  const { uuid, conversation, message } = entry.message
  // The user may edit the message during the request. The entry then holds a newer text, which is sent next.
  const isLatest = () => outbox.find(conversation, uuid)?.message.message === message
  let isAnswered = true
  await inOrder(uuid, async () => {
    try {
      await request(entry)
      await cacheDelivered(entry)
      if (isLatest()) outbox.remove(conversation, uuid)
    } catch (error) {
      // All requests are aborted when the account's key changes, for example with its password.
      isAnswered = !isConnectionError(error) && !isAborted(error)
      if (!isAnswered || !isLatest()) return
      outbox.fail(conversation, uuid, chatTime(conversation))
      showError(error)
    }
  })
  return isAnswered
}

async function request({ message: { uuid, conversation, message, replyTo }, requests }: OutboxEntry): Promise<void> {
  if (requests !== "edit") {
    await nodeWorker.proxy("sendChatMessage", { uuid, conversation, message, replyTo: replyTo.uuid })
  }
  if (requests !== "send") await nodeWorker.proxy("editChatMessage", { uuid, conversation, message })
}

async function cacheDelivered({ message, requests }: OutboxEntry): Promise<void> {
  const { uuid, conversation, edited } = message
  // The socket event may have cached the message already, with the platform's timestamp.
  if (await isCached(conversation, uuid)) {
    // The device's time of the edit must not be compared with the platform's times of later ones.
    if (requests !== "send") editCachedMessage(conversation, uuid, { message: message.message, edited })
  } else if (requests !== "edit") {
    const isFollowed = chatMessagesQueryGet({ conversation })?.some(
      ({ senderId, sentTimestamp }) => senderId !== message.senderId && sentTimestamp > message.sentTimestamp
    )
    addCachedMessage({ ...message, sentTimestamp: endOfChat(conversation), writtenAt: message.sentTimestamp })
    // If an earlier attempt has arrived without a response, the message stands before those that others sent since.
    if (isFollowed) refetchShownChats()
  }
}

const isCached = async (conversation: string, uuid: string): Promise<boolean> =>
  (await chatMessagesQueryRead({ conversation }))?.some(message => message.uuid === uuid) ?? false
