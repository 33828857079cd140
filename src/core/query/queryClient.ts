import { type Query, QueryClient } from "@tanstack/react-query"
import { create } from "zustand"
import { eventBus } from "../eventBus"
import { showError } from "../prompts/alerts"
import { isKeyRejection } from "../services/rejectedKey"
import { stringify } from "../utils/bigIntJSON"
import { isConnectionError } from "../worker/connectionError"
import { keepUnchanged } from "./keepUnchanged"
import { LazyQueryCache } from "./lazyQueryCache"

declare module "../eventBus" {
  interface AppEvents {
    /** The platform has rejected the account's API key. */
    apiKeyRefused: undefined
  }
}

declare module "@tanstack/react-query" {
  interface Register {
    queryMeta: {
      /** Suppresses the error banner when the query fails. */
      quiet?: boolean
    }
  }
}

export const queryCache = new LazyQueryCache({ onError: onQueryError })

/**
 * Returns a stale time under which data with a future date is stale. Such data was fetched while the device's clock was
 * ahead, and would otherwise not be fetched again until that date.
 */
export function staleAfter(milliseconds: number) {
  return ({ state }: { state: { dataUpdatedAt: number } }): number =>
    state.dataUpdatedAt > Date.now() ? -Infinity : milliseconds
}

/** The cache for all server data that screens show. */
export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      // Never collect unused queries. A timeout of one year would overflow the timer.
      gcTime: Infinity,
      staleTime: staleAfter(0),
      networkMode: "always",
      // Retry only connection errors: the platform would reject the same request again.
      retry: (_count, error) => isConnectionError(error),
      retryDelay: 1000,
      queryKeyHashFn: stringify,
      structuralSharing: keepUnchanged
    }
  }
})
export default queryClient

/** True from a sign-out until the next sign-in, so that late responses for the previous account are dropped. */
export const useQueriesClosed = create(() => false)

export const queriesAreClosed = (): boolean => useQueriesClosed.getState()

/** Reports a failed fetch once, no matter how many screens use the query. */
function onQueryError(error: Error, { meta }: Query<unknown, unknown>): void {
  if (queriesAreClosed() || meta?.quiet || isConnectionError(error)) return
  if (isKeyRejection(error)) eventBus.emit("apiKeyRefused", undefined)
  else showError(error)
}
