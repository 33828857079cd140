import { useEffect } from "react"
import { focusManager } from "@tanstack/react-query"
import { useAppStateStore } from "@/core/useAppStateStore"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { appState } from "@/device/appState"
import { network } from "@/device/network"

/** What happens when the user leaves the app and comes back, signed in or not. */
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

/** Systems close the server of an app in the background. A failure is left to the next return. */
async function wakeUp(): Promise<void> {
  if (wakingUp) return
  wakingUp = true
  const server = nodeWorker.proxy("restartHTTPServer").then(address => nodeWorker.setHTTPServer(address))
  await Promise.allSettled([server, network.refresh()])
  wakingUp = false
}
