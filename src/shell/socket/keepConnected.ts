import { AUTHED_STORAGE_KEY } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import type { Socket } from "@/core/socket/socket"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { kv } from "@/device/kv"

const LONGEST_PAUSE = 30_000
/** A connection that ends sooner counts as one more failure: nobody is asked again and again without a pause. */
const STEADY = 5000

/**
 * Connects while somebody is signed in, online and looking at the app, and again after every loss: at once, then ever more
 * rarely. It hangs on no component, since those of a user are gone by the time of the sign-out.
 */
export function keepConnected(socket: Socket): void {
  let wanted = false
  let losses = 0
  let connectedAt = Infinity
  let nextAttempt: ReturnType<typeof setTimeout> | undefined

  const follow = () => {
    const wantedNow =
      useAppStateStore.getState().setupDone &&
      authService.getIsAuthed() &&
      useNetInfoStore.getState().hasInternet &&
      appState.current() === "active"
    if (wantedNow === wanted) return
    wanted = wantedNow
    losses = 0
    clearTimeout(nextAttempt)
    if (wanted) socket.connect()
    else socket.disconnect()
  }

  socket.events.subscribe("state", state => {
    if (state === "connected") {
      connectedAt = Date.now()
      // Nobody has told what happened meanwhile.
      if (losses > 0) void queryClient.refetchQueries({ type: "active", stale: true })
    } else if (wanted) {
      if (Date.now() - connectedAt > STEADY) losses = 0
      connectedAt = Infinity
      nextAttempt = setTimeout(() => socket.connect(), losses && Math.min(500 * 2 ** losses, LONGEST_PAUSE))
      losses++
    }
  })

  useAppStateStore.subscribe(follow)
  kv.subscribe(name => name === AUTHED_STORAGE_KEY && follow())
  useNetInfoStore.subscribe(follow)
  appState.subscribe(follow)
}
