import { useEffect } from "react"
import { focusManager } from "@tanstack/react-query"
import { useAppStateStore } from "@/core/useAppStateStore"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { appState } from "@/device/appState"
import { network } from "@/device/network"

/** Handles the app moving to the background and the foreground, whether or not a user is signed in. */
export function Listeners() {
  useEffect(() => {
    let last = appState.current()
    return appState.subscribe(now => {
      focusManager.setFocused(now === "active")
      if (now === last) return
      last = now
      useAppStateStore.setState({ appState: now })
      if (now === "active") void wakeUp()
    })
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
