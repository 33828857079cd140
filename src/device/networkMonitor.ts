import * as NetInfo from "@react-native-community/netinfo"
import type { Network, NetworkState } from "./network"

/** `see` has the last word on what the system tells. */
export const monitor = (see: (state: NetworkState) => NetworkState): Network => ({
  configure: ({ url, method, timeout, againWhenReachable, againWhenNot }) =>
    NetInfo.configure({
      reachabilityUrl: url,
      reachabilityMethod: method,
      reachabilityTest: async response => response.status === 200,
      reachabilityRequestTimeout: timeout,
      reachabilityLongTimeout: againWhenReachable,
      reachabilityShortTimeout: againWhenNot,
      reachabilityShouldRun: () => true,
      shouldFetchWiFiSSID: false,
      useNativeReachability: false
    }),
  state: async () => see(await NetInfo.fetch()),
  refresh: async () => see(await NetInfo.refresh()),
  subscribe: changed => NetInfo.addEventListener(state => changed(see(state)))
})
