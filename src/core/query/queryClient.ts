import { type Query, QueryClient } from "@tanstack/react-query"
import { create } from "zustand"
import { eventBus } from "../eventBus"
import { showError } from "../prompts/alerts"
import { stringify } from "../utils/bigIntJSON"
import { isConnectionError } from "../worker/connectionError"
import { LazyQueryCache } from "./lazyQueryCache"

declare module "../eventBus" {
  interface AppEvents {
    /** The platform no longer takes this account's key. */
    apiKeyRefused: undefined
  }
}

declare module "@tanstack/react-query" {
  interface Register {
    queryMeta: {
      /** Of a query whose failure nobody needs to hear of. */
      quiet?: boolean
    }
  }
}

export const queryCache = new LazyQueryCache({ onError: onQueryError })

/** All server data that screens show. */
export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      // Without a limit: timers cannot count a year.
      gcTime: Infinity,
      networkMode: "always",
      // A refusal stays one, however often it is asked for.
      retry: (_count, error) => isConnectionError(error),
      retryDelay: 1000,
      queryKeyHashFn: stringify
    }
  }
})
export default queryClient

/** Closed from a sign-out to the next sign-in: nothing of the former account may come in. */
export const useQueriesClosed = create(() => false)

export const queriesAreClosed = (): boolean => useQueriesClosed.getState()

/** Each failed fetch once, however many screens use it. */
function onQueryError(error: Error, { meta }: Query<unknown, unknown>): void {
  if (queriesAreClosed() || meta?.quiet || isConnectionError(error)) return
  if (/api key not found|invalid api key/i.test(error.message)) eventBus.emit("apiKeyRefused", undefined)
  else showError(error)
}
