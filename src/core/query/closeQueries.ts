import { persistQueries } from "./persistence"
import { queryClient, useQueriesClosed } from "./queryClient"

/** At the sign-out: nothing is fetched, kept or written from then on. */
export async function closeQueries(): Promise<void> {
  useQueriesClosed.setState(true)
  void queryClient.cancelQueries()
  queryClient.clear()
  // Lets a write that is under way end, so that nothing follows the emptying of the tables.
  await persistQueries()
}

export const openQueries = (): void => useQueriesClosed.setState(false)
