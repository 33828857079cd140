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

network.configure({
  url: `${settings.api}/`,
  method: "HEAD",
  timeout: 45_000,
  againWhenReachable: 60_000,
  againWhenNot: 30_000
})

export const useNetInfoStore = create<NetInfo>(() => toNetInfo())

network.subscribe(state => useNetInfoStore.setState(toNetInfo(state)))

// Here it is the other way round: only a sure connection counts, so that its return is noticed.
onlineManager.setEventListener(setOnline =>
  network.subscribe(({ isConnected, isInternetReachable }) => setOnline(Boolean(isConnected && isInternetReachable)))
)

export const useHasInternet = (): boolean => useNetInfoStore(({ hasInternet }) => hasInternet)

/** Draws anew only on a real change: the probe reports again and again. */
export const useNetInfo = (): NetInfo => useNetInfoStore(useShallow(state => state))

export const getNetInfoState = async (): Promise<NetInfo> => toNetInfo(await network.state())

/** What is not known yet counts as online. */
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
