import type { Query, QueryFilters } from "@tanstack/react-query"
import { queryClient } from "./queryClient"

const RETRY_DELAYS_MS = [2000, 5000, 15_000, 30_000]

/**
 * Refetches the queries in use after events may have been missed. Unlike other refetches, one that the platform refuses
 * is tried again, because the events that follow would otherwise leave a gap in the data.
 */
export function refetchMissed(filters: QueryFilters): void {
  for (const query of queryClient.getQueryCache().findAll({ ...filters, type: "active" })) {
    void refetch(query, RETRY_DELAYS_MS)
  }
}

async function refetch(query: Query, [delay, ...later]: number[]): Promise<void> {
  const fetch = () =>
    queryClient.refetchQueries({ queryKey: query.queryKey, exact: true, type: "active" }, { throwOnError: true })
  const { data, fetchStatus } = query.state
  try {
    // The library joins a first fetch that is still running, but its response may be older than the missed events.
    if (data === undefined && fetchStatus !== "idle") await fetch()
    await fetch()
  } catch {
    if (delay !== undefined) setTimeout(() => void refetch(query, later), delay)
  }
}
