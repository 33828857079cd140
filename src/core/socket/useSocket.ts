import { useSyncExternalStore } from "react"
import { Socket } from "./socket"

export type { SocketEventPayload } from "./socket"

/** The shell decides when it is connected. */
export const socket = new Socket()

const { events } = socket
const emit = socket.emit.bind(socket)
const isConnected = () => socket.connected

function subscribe(changed: () => void): () => void {
  const subscription = events.subscribe("state", changed)
  return () => subscription.remove()
}

/** The app's realtime connection: `events` tells what happens to notes and chats elsewhere. */
export const useSocket = () => ({ connected: useSyncExternalStore(subscribe, isConnected), socket, emit, events })
