import { useCallback, useRef } from "react"
import { useFocusEffect } from "expo-router"
import { authService } from "@/core/services/authService"
import { useAppStateStore } from "@/core/useAppStateStore"
import { isConnectionError } from "@/core/worker/connectionError"
import type { ChatMessage } from "@/worker/records"
import { chatMessagesQueryGet } from "../queries/chatMessages"
import { chatsLastFocusQueryGet } from "../queries/chatsLastFocus"
import { chatUnreadCountQueryGet } from "../queries/chatUnreadCount"
import { cacheReadMark, storeReadMark } from "../service/readMarks"

const MIN_INTERVAL_MS = 3000

/**
 * Marks an open chat as read while its newest message is in view. Returns a function to call when other messages come into
 * view. While `enabled` is false, it does nothing.
 */
export function useReadMarker(conversation: string, enabled: boolean, isNewestInView: () => boolean): () => void {
  const marker = useRef<ReturnType<typeof createReadMarker>>(undefined)
  useFocusEffect(
    useCallback(() => {
      if (!enabled) return
      const opened = (marker.current = createReadMarker(conversation, isNewestInView))
      opened.update()
      const unsubscribe = useAppStateStore.subscribe(opened.update)
      return () => {
        unsubscribe()
        marker.current = undefined
        opened.close()
      }
    }, [conversation, enabled, isNewestInView])
  )
  return useCallback(() => marker.current?.update(), [])
}

/**
 * The platform always marks the whole chat, so nothing is sent while the user reads higher up, or while the app is locked
 * or in the background.
 */
export function createReadMarker(conversation: string, isNewestInView: () => boolean) {
  const params = { conversation }
  let checked: ChatMessage[] | undefined
  let marked = readAtStart(conversation)
  let pause: ReturnType<typeof setTimeout> | undefined
  let closed = false

  function update(): void {
    const { appState, biometricVisible } = useAppStateStore.getState()
    const messages = chatMessagesQueryGet(params)
    if (pause || closed || messages === checked) return
    if (appState !== "active" || biometricVisible || !isNewestInView()) return
    checked = messages
    const newest = newestFromOthers(conversation)
    if (newest && newest.uuid !== marked) mark(newest)
  }

  function mark({ uuid, sentTimestamp }: ChatMessage): void {
    marked = uuid
    pause = setTimeout(resume, MIN_INTERVAL_MS)
    const readMark = { uuid: conversation, lastFocus: sentTimestamp }
    cacheReadMark(readMark)
    storeReadMark(readMark).catch((error: unknown) => {
      if (!isConnectionError(error)) return
      checked = marked = undefined
      update()
    })
  }

  function resume(): void {
    clearTimeout(pause)
    pause = undefined
    update()
  }

  return {
    update,
    /** Marks what has been seen since the last request, without waiting for the interval. */
    close(): void {
      resume()
      clearTimeout(pause)
      closed = true
    }
  }
}

/** Returns the newest message if the chat has been read already, which saves the first request. */
function readAtStart(conversation: string): string | undefined {
  const newest = newestFromOthers(conversation)
  const lastFocus = chatsLastFocusQueryGet()?.find(({ uuid }) => uuid === conversation)?.lastFocus ?? 0
  const isRead = chatUnreadCountQueryGet({ conversation }) === 0 && newest && newest.sentTimestamp <= lastFocus
  return isRead ? newest.uuid : undefined
}

function newestFromOthers(conversation: string): ChatMessage | undefined {
  const { userId } = authService.getSDKConfig()
  return chatMessagesQueryGet({ conversation })?.reduce<ChatMessage | undefined>(
    (newest, message) =>
      message.senderId !== userId && message.sentTimestamp > (newest?.sentTimestamp ?? 0) ? message : newest,
    undefined
  )
}
