import { onlineManager } from "@tanstack/react-query"
import { create } from "zustand"
import { useShallow } from "zustand/react/shallow"
import { network, type NetworkState } from "@/device/network"
import { settings } from "@/settings"

interface NetInfo {
  hasInternet: boolean
  isConnected: boolean
  isInternetReachable: boolean
  isWifiEnabled: boolean
  /** True only when the connection is known to use mobile data. */
  isCellular: boolean
}

network.configure({
  url: `${settings.api}/`,
  method: "HEAD",
  timeout: 45_000,
  intervalWhenReachable: 60_000,
  intervalWhenUnreachable: 30_000
})

export const useNetInfoStore = create<NetInfo>(() => toNetInfo())

network.subscribe(state => useNetInfoStore.setState(toNetInfo(state)))

// Unlike in `toNetInfo`, an unknown state counts as offline here, so that the library notices the reconnect.
onlineManager.setEventListener(setOnline =>
  network.subscribe(({ isConnected, isInternetReachable }) => setOnline(Boolean(isConnected && isInternetReachable)))
)

export const useHasInternet = (): boolean => useNetInfoStore(({ hasInternet }) => hasInternet)

/** Re-renders only when a value changes, because the reachability probe keeps reporting the same state. */
export const useNetInfo = (): NetInfo => useNetInfoStore(useShallow(state => state))

export const getNetInfoState = async (): Promise<NetInfo> => toNetInfo(await network.state())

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
