import { monitor } from "./networkMonitor"

/** A null or undefined field is not known yet, or is not reported on this system. */
export interface NetworkState {
  isConnected: boolean | null
  /** The result of the reachability probe. */
  isInternetReachable: boolean | null
  isWifiEnabled?: boolean
  /** The kind of connection in use, such as "wifi", "cellular" or "unknown". */
  type?: string
}

export interface Probe {
  url: string
  method: "GET" | "HEAD"
  /** The probe's timeout. It and the two intervals are in milliseconds. */
  timeout: number
  intervalWhenReachable: number
  intervalWhenUnreachable: number
}

export interface Network {
  /** Sets the reachability probe. Call it first, or the package starts polling its own default URL and never stops. */
  configure(probe: Probe): void
  state(): Promise<NetworkState>
  /** Runs the reachability probe again and returns the new network state. */
  refresh(): Promise<NetworkState>
  /** Also calls the listener with the current state, as soon as that is known. */
  subscribe(changed: (state: NetworkState) => void): () => void
}

export const network: Network = monitor(state => state)
