import { onlineManager } from "@tanstack/react-query"
import { create } from "zustand"
import { useShallow } from "zustand/react/shallow"
import { network, type NetworkState } from "@/device/network"
import { settings } from "@/settings"

export interface NetInfo {
  hasInternet: boolean
  isConnected: boolean
  isInternetReachable: boolean
  isWifiEnabled: boolean
  /** True only when the connection is known to use mobile data. */
  isCellular: boolean
}

const OUTAGE_DELAY_SECONDS = 5

network.configure({
  url: `${settings.api}/`,
  method: "HEAD",
  timeout: 45_000,
  intervalWhenReachable: 60_000,
  intervalWhenUnreachable: 30_000
})

/** Follows the device's network state without delay, for requests and press handlers. */
export const useNetInfoStore = create<NetInfo>(() => toNetInfo())

/** Follows the network state for what screens show: an outage counts only once it has lasted for five seconds. */
export const useHasInternet = create(() => true)

let isStarting = true
let latest: NetworkState | undefined
let isProbing = false
let outageTimer: ReturnType<typeof setInterval> | undefined

network.subscribe(state => {
  isProbing = typeof state.isInternetReachable !== "boolean"
  // A new probe first reports "unknown". Keep the last result meanwhile, or an outage would seem to end.
  const isReprobing = isProbing && state.isConnected && latest?.isConnected
  latest = isReprobing ? { ...state, isInternetReachable: latest!.isInternetReachable } : state
  useNetInfoStore.setState(toNetInfo(latest))

  if (latest.isConnected === false || latest.isInternetReachable === false) startOutage()
  else if (latest.isInternetReachable) showOnline(true)
})

// Unlike in `toNetInfo`, an unknown state counts as offline here, so that the library notices the reconnect.
onlineManager.setEventListener(setOnline =>
  network.subscribe(({ isConnected, isInternetReachable }) => setOnline(Boolean(isConnected && isInternetReachable)))
)

/** Re-renders only when a value changes, because the reachability probe keeps reporting the same state. */
export const useNetInfo = (): NetInfo => useNetInfoStore(useShallow(state => state))

export const getNetInfoState = async (): Promise<NetInfo> => toNetInfo(await network.state())

function startOutage(): void {
  // At the start there is nothing on screen yet that an outage could interrupt.
  if (isStarting) return showOnline(false)
  if (outageTimer || !useHasInternet.getState()) return
  // Count the seconds, because a phone suspends timers in the background and runs an overdue one on return.
  let seconds = 0
  outageTimer = setInterval(() => {
    if (++seconds === OUTAGE_DELAY_SECONDS) showOnline(false)
    // Probe again, because the monitor itself waits much longer after a failure.
    else if (!isProbing) void network.refresh()
  }, 1000)
}

function showOnline(isOnline: boolean): void {
  clearInterval(outageTimer)
  outageTimer = undefined
  isStarting = false
  useHasInternet.setState(isOnline)
}

/** Converts the device's network state. Unknown values count as online. */
function toNetInfo(state?: NetworkState): NetInfo {
  const isConnected = state?.isConnected ?? true
  const isInternetReachable = state?.isInternetReachable ?? true
  return {
    hasInternet: isConnected && isInternetReachable,
    isConnected,
    isInternetReachable,
    isWifiEnabled: state?.isWifiEnabled ?? true,
    isCellular: state?.type === "cellular"
  }
}
