import { persistQueries } from "./persistence"
import { queryClient, useQueriesClosed } from "./queryClient"

/** Cancels and clears all queries at sign-out. Nothing is fetched, cached or persisted until `openQueries`. */
export async function closeQueries(): Promise<void> {
  useQueriesClosed.setState(true)
  void queryClient.cancelQueries()
  queryClient.clear()
  // Wait for a running write, so that it cannot add rows after the tables have been cleared.
  await persistQueries()
}

export const openQueries = (): void => useQueriesClosed.setState(false)
