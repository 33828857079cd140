import { AUTHED_STORAGE_KEY } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import type { Socket } from "@/core/socket/socket"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { kv } from "@/device/kv"
import { refetchShownChats } from "@/features/chats/queries/refetchShownChats"
import { refetchShownNotes } from "@/features/notes/queries/refetchShownNotes"

const MAX_RETRY_DELAY_MS = 30_000
/** A connection that ends sooner than this counts as a failure, so that the backoff keeps growing. */
const STABLE_CONNECTION_MS = 5000

/**
 * Keeps the socket connected while a user is signed in, online and has the app in front. After a disconnect it retries
 * immediately and then with exponential backoff. It runs outside React, because the signed-in components are already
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
      if (failures > 0) void queryClient.refetchQueries({ type: "active", stale: true })
      // Refetch the visible chats and notes, because they can change between a screen's own refetch and the socket
      // connecting.
      else {
        refetchShownChats()
        refetchShownNotes()
      }
    } else if (isConnectionWanted) {
      if (Date.now() - connectedAt > STABLE_CONNECTION_MS) failures = 0
      connectedAt = Infinity
      nextAttempt = setTimeout(() => socket.connect(), failures && Math.min(500 * 2 ** failures, MAX_RETRY_DELAY_MS))
      failures++
    }
  })

  useAppStateStore.subscribe(syncConnection)
  kv.subscribe(name => name === AUTHED_STORAGE_KEY && syncConnection())
  useNetInfoStore.subscribe(syncConnection)
  appState.subscribe(syncConnection)
}
