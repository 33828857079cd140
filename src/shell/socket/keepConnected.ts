import { AUTHED_STORAGE_KEY } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { refetchMissed } from "@/core/query/refetchMissed"
import { authService } from "@/core/services/authService"
import type { Socket } from "@/core/socket/socket"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { kv } from "@/device/kv"
import { refetchShownChats } from "@/features/chats/queries/refetchShownChats"
import { refetchShownNotes } from "@/features/notes/queries/refetchShownNotes"

/** The delay before each attempt to reconnect. The last one repeats. */
const RETRY_DELAYS_MS = [0, 500, 1000, 1000, 2000, 2000, 4000, 8000, 16_000, 30_000]
/** A connection that ends sooner than this counts as a failure, so that the delays keep growing. */
const STABLE_CONNECTION_MS = 5000
/** Limits the delay after such a connection to two seconds, because the platform can be reached. */
const MAX_SHORT_CONNECTIONS = 4

/**
 * Keeps the socket connected while a user is signed in, online and has the app in front. After a disconnect it retries
 * immediately and then with increasing delays. It runs outside React, because the signed-in components are already
 * unmounted at sign-out.
 */
export function keepConnected(socket: Socket): void {
  let isConnectionWanted = false
  let failures = 0
  let connectedAt = Infinity
  let nextAttempt: ReturnType<typeof setTimeout> | undefined

  const syncConnection = () => {
    const shouldConnect =
      useAppStateStore.getState().setupDone &&
      authService.getIsAuthed() &&
      useNetInfoStore.getState().hasInternet &&
      appState.current() === "active"
    if (shouldConnect === isConnectionWanted) return
    isConnectionWanted = shouldConnect
    failures = 0
    clearTimeout(nextAttempt)
    if (isConnectionWanted) socket.connect()
    else socket.disconnect()
  }

  socket.events.subscribe("state", state => {
    if (state === "connected") {
      connectedAt = Date.now()
      // Events were missed while disconnected, so refetch the stale queries that are in use.
      if (failures > 0) refetchMissed({ stale: true })
      // Refetch the visible chats and notes, because they can change between a screen's own refetch and the socket
      // connecting.
      else {
        refetchShownChats()
        refetchShownNotes()
      }
    } else if (isConnectionWanted) {
      if (Date.now() - connectedAt > STABLE_CONNECTION_MS) failures = 0
      else if (connectedAt !== Infinity) failures = Math.min(failures, MAX_SHORT_CONNECTIONS)
      connectedAt = Infinity
      nextAttempt = setTimeout(() => socket.connect(), RETRY_DELAYS_MS[failures] ?? RETRY_DELAYS_MS.at(-1))
      failures++
    }
  })

  useAppStateStore.subscribe(syncConnection)
  kv.subscribe(name => name === AUTHED_STORAGE_KEY && syncConnection())
  useNetInfoStore.subscribe(syncConnection)
  appState.subscribe(syncConnection)
}
