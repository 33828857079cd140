import { monitor } from "./networkMonitor"

/** null and undefined: not known yet, or never told by this system. */
export interface NetworkState {
  isConnected: boolean | null
  /** By the probe. */
  isInternetReachable: boolean | null
  isWifiEnabled?: boolean
  /** The kind of connection in use, such as "wifi", "cellular" or "unknown". */
  type?: string
}

export interface Probe {
  url: string
  method: "GET" | "HEAD"
  /** Milliseconds, as all times here. */
  timeout: number
  againWhenReachable: number
  againWhenNot: number
}

export interface Network {
  /**
   * `probe` decides what is reachable. Ahead of everything else: the package would begin to ask an address of its own, and
   * never stop.
   */
  configure(probe: Probe): void
  state(): Promise<NetworkState>
  /** Probes again. */
  refresh(): Promise<NetworkState>
  /** Tells the present state too, once it is known. */
  subscribe(changed: (state: NetworkState) => void): () => void
}

export const network: Network = monitor(state => state)
