import type { Query, QueryKey } from "@tanstack/react-query"
import { stringify } from "../utils/bigIntJSON"
import { queriesAreClosed, queryClient } from "./queryClient"

type Updater<Data> = Data | ((data: Data | undefined) => Data | undefined)

/** Changes in a row restart a fetch once. */
const RESTART_DELAY = 100
/** A bulk action patches its lists hundreds of times, and screens order a list anew each time it shows a change. */
const PATCH_INTERVAL = 500

const restarts = new Map<string, ReturnType<typeof setTimeout>>()

/** What was patched less than an interval ago, with the patches that came since. */
const patches = new Map<Query, ((data: unknown) => unknown)[]>()

/** How services write into the cache. */
export const queryUpdater = {
  get<Data>(queryKey: QueryKey): Data | undefined {
    const query = find(queryKey)
    if (query) applyPatches(query)
    return queryClient.getQueryData<Data>(queryKey)
  },

  /**
   * A fetch that is under way may have been answered before the change and would undo it: it gives way to a new one.
   * Without an earlier answer there is nothing to patch then, and half a list would show for a moment.
   */
  set<Data>(queryKey: QueryKey, updater: Updater<Data>): void {
    if (queriesAreClosed()) return
    const query = find(queryKey)
    const fetching = query !== undefined && query.state.fetchStatus !== "idle"
    if (fetching) {
      void query.cancel({ revert: true })
      restart(queryKey, query.queryHash)
    }
    if (fetching && query.state.data === undefined && updater instanceof Function) return
    queryClient.setQueryData<Data>(queryKey, updater)
  },

  /**
   * Changes only what has been fetched: a list made of one patch would pass for the whole. The first patch shows at once,
   * those that follow closely show together.
   */
  patch<Data>(queryKey: QueryKey, change: (data: Data) => Data): void {
    const query = find(queryKey)
    if (!query) return
    const waiting = patches.get(query)
    if (waiting) waiting.push(change as (data: unknown) => unknown)
    else {
      patches.set(query, [change as (data: unknown) => unknown])
      applyPatches(query)
      setTimeout(() => endInterval(query), PATCH_INTERVAL)
    }
  }
}
export default queryUpdater

const find = (queryKey: QueryKey): Query | undefined => queryClient.getQueryCache().get(stringify(queryKey))

function applyPatches(query: Query): void {
  const changes = patches.get(query)?.splice(0) ?? []
  if (changes.length === 0) return
  queryUpdater.set(query.queryKey, (data: unknown): unknown =>
    data === undefined ? undefined : changes.reduce<unknown>((changed, change) => change(changed), data)
  )
}

function endInterval(query: Query): void {
  if (patches.get(query)?.length) {
    applyPatches(query)
    setTimeout(() => endInterval(query), PATCH_INTERVAL)
  } else patches.delete(query)
}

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
