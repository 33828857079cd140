/*
 * Adapts NetInfo to the app's `Network` interface, so that fetched, refreshed and pushed states
 * all pass through the same `transform`. It holds no state itself: the configuration lives in
 * NetInfo, so a second monitor would share it.
 */
import * as NetInfo from "@react-native-community/netinfo"
import type { Network, NetworkState } from "./network"

/** Wraps the NetInfo package. `transform` can adjust each state that the system reports. */
export const monitor = (transform: (state: NetworkState) => NetworkState): Network => ({
  configure: ({ url, method, timeout, intervalWhenReachable, intervalWhenUnreachable }) =>
    NetInfo.configure({
      reachabilityUrl: url,
      reachabilityMethod: method,
      // A 204 counts as unreachable, so the probe's URL must answer with exactly 200.
      reachabilityTest: async response => response.status === 200,
      reachabilityRequestTimeout: timeout,
      reachabilityLongTimeout: intervalWhenReachable,
      reachabilityShortTimeout: intervalWhenUnreachable,
      reachabilityShouldRun: () => true,
      shouldFetchWiFiSSID: false,
      useNativeReachability: false
    }),
  state: async () => transform(await NetInfo.fetch()),
  refresh: async () => transform(await NetInfo.refresh()),
  subscribe: changed => NetInfo.addEventListener(state => changed(transform(state)))
})
