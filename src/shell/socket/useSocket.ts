import { useSyncExternalStore } from "react"
import { keepConnected } from "./keepConnected"
import { Socket } from "./socket"

export type { SocketEventPayload } from "./socket"

const socket = new Socket()
keepConnected(socket)

const { events } = socket
const emit = socket.emit.bind(socket)
const isConnected = () => socket.connected

function subscribe(changed: () => void): () => void {
  const subscription = events.subscribe("state", changed)
  return () => subscription.remove()
}

/** The app's realtime connection: `events` tells what happens to notes and chats elsewhere. */
export const useSocket = () => ({ connected: useSyncExternalStore(subscribe, isConnected), socket, emit, events })
