import type { QueryStatus } from "@tanstack/react-query"
import { useHasInternet } from "@/core/query/netInfo"

/** The status for `ListEmpty`. Offline, a query without cached data stays pending, and its spinner would never end. */
export function usePlaceholderStatus(status: QueryStatus): QueryStatus {
  return !useHasInternet() && status === "pending" ? "error" : status
}
