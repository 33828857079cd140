import type { QueryFilters, QueryKey } from "@tanstack/react-query"
import { queryClient } from "./queryClient"

const RETRY_DELAYS_MS = [2000, 5000, 15_000, 30_000]

/**
 * Refetches the queries in use after events may have been missed. Unlike other refetches, one that the server refuses is
 * tried again, because the events that follow would otherwise leave a gap in the data.
 */
export function refetchMissed(filters: QueryFilters): void {
  for (const { queryKey } of queryClient.getQueryCache().findAll({ ...filters, type: "active" })) {
    void refetch(queryKey, RETRY_DELAYS_MS)
  }
}

async function refetch(queryKey: QueryKey, [delay, ...later]: number[]): Promise<void> {
  try {
    await queryClient.refetchQueries({ queryKey, exact: true, type: "active" }, { throwOnError: true })
  } catch {
    if (delay !== undefined) setTimeout(() => void refetch(queryKey, later), delay)
  }
}
