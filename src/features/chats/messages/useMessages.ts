import { useEffect, useMemo } from "react"
import type { ChatMessage } from "@/worker/records"
import { outbox, type OutboxEntry, useOutbox, withOutbox } from "../outbox"
import { useChatMessagesQuery } from "../queries/chatMessages"

/** The status of each message that is in the outbox, by UUID. */
export type Unsent = Map<string, OutboxEntry["status"]>

/** Returns the loaded messages of a chat together with the unsent ones, oldest first. */
export function useMessages(conversation: string): { messages: ChatMessage[]; unsent: Unsent; isLoaded: boolean } {
  const { data } = useChatMessagesQuery({ conversation })
  const entries = useOutbox(conversation)

  useEffect(() => {
    if (data) outbox.removeArrived(conversation, data)
  }, [conversation, data, entries])

  return useMemo(
    () => ({
      messages: withOutbox(data, entries),
      unsent: new Map(entries.map(({ message, status }) => [message.uuid, status])),
      isLoaded: data !== undefined
    }),
    [data, entries]
  )
}
