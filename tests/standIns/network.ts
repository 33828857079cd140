/*
 * Reports a network that is connected and stays so.
 */
import type { Network, NetworkState } from "@/device/network"

const online: NetworkState = { isConnected: true, isInternetReachable: true, isWifiEnabled: true }

export const network: Network = {
  configure() {},
  state: async () => online,
  refresh: async () => online,
  subscribe(changed) {
    // The subscriber is called once, before it has received its unsubscribe function.
    changed(online)
    return () => {}
  }
}
