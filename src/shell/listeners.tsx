import { useEffect } from "react"
import { focusManager } from "@tanstack/react-query"
import { useAppStateStore } from "@/core/useAppStateStore"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { type AppActivity, appState } from "@/device/appState"
import { network } from "@/device/network"

/** Handles the app moving to the background and the foreground, whether or not a user is signed in. */
export function Listeners() {
  useEffect(() => {
    const isKnown = (now: AppActivity) => now === useAppStateStore.getState().appState
    const update = (now: AppActivity) => {
      focusManager.setFocused(now === "active")
      if (isKnown(now)) return
      useAppStateStore.setState({ appState: now })
      if (now === "active") void wakeUp()
    }
    // Android can destroy the screens while the app goes on. It has then reported the return before they are mounted again.
    if (!isKnown(appState.current())) update(appState.current())
    return appState.subscribe(update)
  }, [])
  return null
}

let wakingUp = false

/**
 * Restarts the local HTTP server, which the system closes in the background, and refreshes the network state. After a
 * failure, the next return to the app tries again.
 */
async function wakeUp(): Promise<void> {
  if (wakingUp) return
  wakingUp = true
  const server = nodeWorker.proxy("restartHTTPServer").then(address => nodeWorker.setHTTPServer(address))
  await Promise.allSettled([server, network.refresh()])
  wakingUp = false
}
