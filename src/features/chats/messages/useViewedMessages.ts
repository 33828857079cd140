import { type RefObject, useCallback, useEffect, useMemo } from "react"
import type { RecyclingListRef } from "@/ui/lists/recyclingList"
import type { ChatMessage } from "@/worker/records"
import { keepNewestPage, setReadHigherUp } from "../queries/chatMessages"
import { createVisibleMessagesRefresher } from "./olderMessages"
import { useReadMarker } from "./useReadMarker"

interface Options {
  conversation: string
  messages: ChatMessage[]
  /** False for previews, which do not count as reading. */
  isOpen: boolean
  /** False until the read mark is known that the chat had when it was opened. */
  marksAsRead: boolean
  /** The newest message counts as in view up to this distance from the end of the list. */
  endMargin: number
}

/**
 * Keeps the messages in view up to date and marks the chat as read when the newest one is seen. Returns a function to call
 * after scrolling.
 */
export function useViewedMessages(
  list: RefObject<RecyclingListRef | null>,
  { conversation, messages, isOpen, marksAsRead, endMargin }: Options
): () => void {
  const isNewestInView = useCallback(
    () => (list.current?.getState().distanceFromEnd ?? Infinity) <= endMargin,
    [list, endMargin]
  )
  const markAsRead = useReadMarker(conversation, isOpen && marksAsRead, isNewestInView)
  const refresh = useMemo(
    () =>
      createVisibleMessagesRefresher(conversation, () => {
        const state = list.current?.getState()
        return state ? (state.data as ChatMessage[]).slice(state.start, state.end + 1) : []
      }),
    [list, conversation]
  )

  const onView = useCallback(() => {
    if (!isOpen) return
    setReadHigherUp({ conversation }, !isNewestInView())
    markAsRead()
    refresh()
  }, [conversation, isOpen, isNewestInView, markAsRead, refresh])

  useEffect(onView, [onView, messages])
  useEffect(() => {
    if (isOpen) return () => keepNewestPage({ conversation })
  }, [conversation, isOpen])
  return onView
}
