import { useEffect } from "react"
import { socket, useSocket } from "@/core/socket/useSocket"
import { useLocationInfo } from "@/ui/useLocationInfo"
import { keepConnected } from "./keepConnected"
import { socketEventListener } from "./socketEventListener"

keepConnected(socket)

/** Subscribes to the platform's socket events and applies them to the cached notes and chats. Renders nothing. */
export function SocketEvents() {
  const { events } = useSocket()
  const { focusedChatUUID } = useLocationInfo()

  useEffect(() => {
    const subscription = events.subscribe("socketEvent", event => void socketEventListener(event, focusedChatUUID))
    return () => subscription.remove()
  }, [events, focusedChatUUID])

  return null
}
