import { useMemo } from "react"
import { useStore } from "zustand"
import { nodeWorker } from "./nodeWorker"
import { buildStreamURL, renewStreamURL, type StreamFileParams } from "./streamURL"

export interface HTTPServer {
  port: number | null
  authToken: string | null
  /** Returns the stream URL of a file, or null while the worker is down. */
  buildStreamURL: (file: StreamFileParams) => string | null
  /** Updates a stream address built earlier, which is null while the worker is down. Other addresses pass through. */
  renewStreamURL: (url: string) => string | null
}

/** The worker's stream server. The component re-renders as soon as its port, token or readiness changes. */
export function useHTTPServer(): HTTPServer {
  const server = useStore(nodeWorker.httpServer)
  return useMemo(
    () => ({
      port: server.port,
      authToken: server.authToken,
      buildStreamURL: file => buildStreamURL(server, file),
      renewStreamURL: url => renewStreamURL(server, url)
    }),
    [server]
  )
}
