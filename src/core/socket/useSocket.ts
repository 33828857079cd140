import { useSyncExternalStore } from "react"
import { Socket } from "./socket"

export type { SocketEventPayload } from "./socket"

/** The app's only realtime socket, which the shell connects and disconnects. */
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
