import * as NetInfo from "@react-native-community/netinfo"
import type { Network, NetworkState } from "./network"

/** `see` has the last word on what the system tells. */
export function monitor(see: (state: NetworkState) => NetworkState): Network {
  const subscribers = new Set<(state: NetworkState) => void>()
  const listen = () => NetInfo.addEventListener(state => [...subscribers].forEach(changed => changed(see(state))))
  let listening: (() => void) | undefined
  return {
    configure({ url, method, timeout, againWhenReachable, againWhenNot }) {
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
      })
      // The package forgets its listeners here.
      if (listening) listening = listen()
    },
    state: async () => see(await NetInfo.fetch()),
    refresh: async () => see(await NetInfo.refresh()),
    subscribe(changed) {
      subscribers.add(changed)
      if (listening) void NetInfo.fetch().then(state => subscribers.has(changed) && changed(see(state)))
      else listening = listen()
      return () => void subscribers.delete(changed)
    }
  }
}
