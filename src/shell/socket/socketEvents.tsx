import { useEffect } from "react"
import { useLocationInfo } from "../useLocationInfo"
import { socketEventListener } from "./socketEventListener"
import { useSocket } from "./useSocket"

/** Brings the platform's events to the cached notes and chats. Draws nothing. */
export function SocketEvents() {
  const { events } = useSocket()
  const { focusedChatUUID } = useLocationInfo()

  useEffect(() => {
    const subscription = events.subscribe("socketEvent", event => void socketEventListener(event, focusedChatUUID))
    return () => subscription.remove()
  }, [events, focusedChatUUID])

  return null
}
