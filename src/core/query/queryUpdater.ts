import type { Query, QueryKey } from "@tanstack/react-query"
import { stringify } from "../utils/bigIntJSON"
import { queriesAreClosed, queryCache, queryClient } from "./queryClient"
import { refetchMissed } from "./refetchMissed"

interface UpdateOptions {
  /** Lets a running fetch finish, because it applies the changes that are made meanwhile to its result. */
  keepsFetch?: boolean
}

type Updater<Data> = Data | ((data: Data | undefined) => Data | undefined)

/** Debounces the refetch when several updates follow each other. */
const RESTART_DELAY = 100
/** Patches are batched, because a bulk action makes hundreds of them and screens sort the list again after each. */
const PATCH_INTERVAL = 500

const restarts = new Map<string, ReturnType<typeof setTimeout>>()

/** The pending patches of each query that was patched within the last interval. */
const patches = new Map<Query, ((data: unknown) => unknown)[]>()

/** Lets services read and write the query cache. A change to data that is still on disk waits until it has been read. */
export const queryUpdater = {
  get<Data>(queryKey: QueryKey): Data | undefined {
    const query = find(queryKey)
    if (query) applyPatches(query)
    return queryClient.getQueryData<Data>(queryKey)
  },

  /**
   * Sets the cached data. A running fetch could return outdated data and undo the change, so it is cancelled and
   * restarted. If that fetch was the first, an updater function is skipped, because it would produce a partial list.
   */
  set<Data>(queryKey: QueryKey, updater: Updater<Data>, { keepsFetch = false }: UpdateOptions = {}): void {
    if (queriesAreClosed()) return
    if (!(updater instanceof Function)) queryCache.dropPostponed(stringify(queryKey))
    else if (queryCache.postpone(stringify(queryKey), () => queryUpdater.set(queryKey, updater, { keepsFetch }))) return
    const query = find(queryKey)
    const fetching = !keepsFetch && query !== undefined && query.state.fetchStatus !== "idle"
    if (query) applyPatches(query)
    if (fetching) {
      void query.cancel({ revert: true })
      restart(queryKey, query.queryHash)
    }
    if (fetching && query.state.data === undefined && updater instanceof Function) return
    queryClient.setQueryData<Data>(queryKey, updater)
  },

  /**
   * Updates data that has already been fetched. The first patch is applied at once, and those that follow closely are
   * batched.
   */
  patch<Data>(queryKey: QueryKey, change: (data: Data) => Data): void {
    if (queryCache.postpone(stringify(queryKey), () => queryUpdater.patch(queryKey, change))) return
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

/** Applies the patches that are waiting in their batches. */
export const flushPatches = (): void => [...patches.keys()].forEach(applyPatches)

const find = (queryKey: QueryKey): Query | undefined => queryCache.get(stringify(queryKey))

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
      // The cancelled fetch may have been meant to close a gap. Inactive queries are fetched when a screen uses them.
      refetchMissed({ queryKey, exact: true })
    }, RESTART_DELAY)
  )
}
