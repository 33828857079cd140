import type { Query, QueryFilters } from "@tanstack/react-query"
import { queryClient } from "./queryClient"

const RETRY_DELAYS_MS = [2000, 5000, 15_000, 30_000]

/** The queries whose refused fetch is being tried again. */
const retried = new WeakSet<Query>()

/**
 * Refetches the queries in use after events may have been missed. Unlike other refetches, one that the platform refuses
 * is tried again, because the events that follow would otherwise leave a gap in the data.
 */
export function refetchMissed(filters: QueryFilters): void {
  for (const query of inUse(filters)) void refetch(query, RETRY_DELAYS_MS)
}

/** Tries a fetch of a query in use again that the platform has just refused. */
export function retryRefused(filters: QueryFilters): void {
  for (const query of inUse(filters)) if (!retried.has(query)) retryLater(query, RETRY_DELAYS_MS)
}

const inUse = (filters: QueryFilters): Query[] => queryClient.getQueryCache().findAll({ ...filters, type: "active" })

async function refetch(query: Query, delays: number[]): Promise<void> {
  retried.add(query)
  const fetch = () =>
    queryClient.refetchQueries({ queryKey: query.queryKey, exact: true, type: "active" }, { throwOnError: true })
  const { data, fetchStatus } = query.state
  try {
    // The library joins a first fetch that is still running, but its response may be older than the missed events.
    if (data === undefined && fetchStatus !== "idle") await fetch()
    await fetch()
    retried.delete(query)
  } catch {
    retryLater(query, delays)
  }
}

function retryLater(query: Query, [delay, ...later]: number[]): void {
  if (delay === undefined) retried.delete(query)
  else {
    retried.add(query)
    setTimeout(() => void refetch(query, later), delay)
  }
}
