import type { QueryKey } from "@tanstack/react-query"
import { queriesAreClosed, queryClient } from "./queryClient"

type Updater<Data> = Data | ((data: Data | undefined) => Data)

/** Patches in a row restart a fetch once. */
const RESTART_DELAY = 100

const restarts = new Map<string, ReturnType<typeof setTimeout>>()

/** How services write into the cache. */
export const queryUpdater = {
  get: <Data>(queryKey: QueryKey): Data | undefined => queryClient.getQueryData<Data>(queryKey),

  /**
   * A fetch that is under way may have been answered before the change and would undo it: it gives way to a new one.
   * Without an earlier answer there is nothing to patch then, and half a list would show for a moment.
   */
  set<Data>(queryKey: QueryKey, updater: Updater<Data>): void {
    if (queriesAreClosed()) return
    const query = queryClient.getQueryCache().find({ queryKey, exact: true })
    const fetching = query !== undefined && query.state.fetchStatus !== "idle"
    if (fetching) {
      void query.cancel({ revert: true })
      restart(queryKey, query.queryHash)
    }
    if (fetching && query.state.data === undefined && updater instanceof Function) return
    queryClient.setQueryData<Data>(queryKey, updater)
  }
}
export default queryUpdater

function restart(queryKey: QueryKey, hash: string): void {
  clearTimeout(restarts.get(hash))
  restarts.set(
    hash,
    setTimeout(() => {
      restarts.delete(hash)
      // Only what a screen uses: the others are fetched when one does.
      void queryClient.refetchQueries({ queryKey, exact: true, type: "active" })
    }, RESTART_DELAY)
  )
}
