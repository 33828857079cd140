import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatMessage } from "@/worker/records"
import { addCachedMessage, editCachedMessage, removeCachedMessage } from "../cachedChats"
import { inOrder } from "../inOrder"
import { outbox, type OutboxEntry } from "../outbox"
import { chatMessagesQueryRead } from "../queries/chatMessages"
import { type DeliveryStatus, useChatsStore, withEntry } from "../useChatsStore"

/** The newest attempt for each message that is being delivered. A message can be edited while it is still pending. */
const latestAttempts = new Map<string, OutboxEntry>()

/**
 * Stores the entry in the outbox at once and hands it to the platform. If that fails, the entry stays there and the error
 * is rethrown. Requests for one message run in order; different messages do not wait for each other.
 */
export async function deliver(entry: OutboxEntry): Promise<void> {
  const { uuid, conversation } = entry.message
  latestAttempts.set(uuid, entry)
  setStatus(uuid, "pending")
  outbox.put(entry)

  const finish = (status: DeliveryStatus) => {
    if (latestAttempts.get(uuid) !== entry) return
    latestAttempts.delete(uuid)
    if (status === "sent") outbox.remove(conversation, uuid)
    setStatus(uuid, status)
  }
  await inOrder(uuid, async () => {
    try {
      await request(entry)
    } catch (error) {
      finish("failed")
      throw error
    }
    await cacheDelivered(entry)
    finish("sent")
  })
}

/** Deletes a message for everybody, whether or not it was delivered. */
export const withdraw = ({ uuid, conversation }: ChatMessage): Promise<void> =>
  inOrder(uuid, async () => {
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

async function request({ message: { uuid, conversation, message, replyTo }, requests }: OutboxEntry): Promise<void> {
  if (requests !== "edit") {
    await nodeWorker.proxy("sendChatMessage", { uuid, conversation, message, replyTo: replyTo.uuid })
  }
  if (requests !== "send") await nodeWorker.proxy("editChatMessage", { uuid, conversation, message })
}

async function cacheDelivered({ message, requests }: OutboxEntry): Promise<void> {
  const { uuid, conversation, edited, editedTimestamp } = message
  // The socket event may have cached the message already, with the platform's timestamp.
  if (await isCached(conversation, uuid)) {
    if (requests !== "send")
      editCachedMessage(conversation, uuid, { message: message.message, edited, editedTimestamp })
  } else if (requests !== "edit") addCachedMessage(message)
}

const isCached = async (conversation: string, uuid: string): Promise<boolean> =>
  (await chatMessagesQueryRead({ conversation }))?.some(message => message.uuid === uuid) ?? false

const setStatus = (uuid: string, status: DeliveryStatus): void =>
  useChatsStore.getState().setPendingMessages(withEntry(uuid, { uuid, status }))
