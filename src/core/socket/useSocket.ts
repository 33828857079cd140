import { useSyncExternalStore } from "react"
import { Socket } from "./socket"

export type { SocketEventPayload } from "./socket"

/** The shell connects and disconnects this socket. */
export const socket = new Socket()

const { events } = socket
const emit = socket.emit.bind(socket)
const isConnected = () => socket.connected

function subscribe(changed: () => void): () => void {
  const subscription = events.subscribe("state", changed)
  return () => subscription.remove()
}

/** Returns the realtime connection. `events` emits the changes that were made on other devices. */
export const useSocket = () => ({ connected: useSyncExternalStore(subscribe, isConnected), socket, emit, events })
