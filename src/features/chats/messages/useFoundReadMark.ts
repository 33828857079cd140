import { useCallback, useEffect, useState } from "react"
import { eventBus } from "@/core/eventBus"
import { useChatsLastFocusQuery } from "../queries/chatsLastFocus"
import { readUntil } from "../service/readMarks"

export interface FoundReadMark {
  /** Null if the chat has never been marked as read. */
  lastFocus: number | null
  /** False while the stored mark is being fetched. */
  isFinal: boolean
  /** Moves the mark to the newest message. */
  advance: () => void
}

/**
 * Returns the read mark that a chat had when it was opened, or undefined if none is cached yet. Reading the chat moves the
 * stored mark, but the new messages stay marked on the screen until the user answers them or dismisses the banner.
 */
export function useFoundReadMark(conversation: string): FoundReadMark | undefined {
  const { data, isFetchedAfterMount } = useChatsLastFocusQuery()
  const [found, setFound] = useState<{ lastFocus: number | null }>()
  const latest = { lastFocus: data?.find(({ uuid }) => uuid === conversation)?.lastFocus ?? null }
  if (!found && data && isFetchedAfterMount) setFound(latest)

  const advance = useCallback(() => setFound({ lastFocus: readUntil(conversation) }), [conversation])
  useEffect(() => {
    const subscription = eventBus.subscribe("chatMessageComposed", composed => {
      if (composed.conversation === conversation) advance()
    })
    return () => subscription.remove()
  }, [conversation, advance])

  return data && { ...(found ?? latest), isFinal: found !== undefined, advance }
}
