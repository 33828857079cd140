import { useEffect, useMemo } from "react"
import type { ChatMessage } from "@/worker/records"
import { isDelivered, outbox, useOutbox, withOutbox } from "../outbox"
import { useChatMessagesQuery } from "../queries/chatMessages"
import { useChatsStore } from "../useChatsStore"

/** Returns the loaded messages of a chat together with the unsent ones, oldest first. */
export function useMessages(conversation: string): { messages: ChatMessage[]; unsent: Set<string>; isLoaded: boolean } {
  const { data } = useChatMessagesQuery({ conversation })
  const entries = useOutbox(conversation)
  const pendingMessages = useChatsStore(state => state.pendingMessages)

  // A message that looks failed may have arrived after all, if only the response was lost or the app was closed.
  useEffect(() => {
    for (const entry of entries) {
      const { uuid } = entry.message
      if (data && pendingMessages[uuid]?.status !== "pending" && isDelivered(entry, data)) {
        outbox.remove(conversation, uuid)
      }
    }
  }, [conversation, data, entries, pendingMessages])

  return useMemo(
    () => ({
      messages: withOutbox(data ?? [], entries),
      unsent: new Set(entries.map(({ message }) => message.uuid)),
      isLoaded: data !== undefined
    }),
    [data, entries]
  )
}
