import { useCallback, useContext, useMemo, useRef } from "react"
import { type QueryKey, type QueryObserverResult, useQuery, type UseQueryOptions } from "@tanstack/react-query"
import { Semaphore } from "@/sdk/semaphore"
import { showError } from "../prompts/alerts"
import { stringify } from "../utils/bigIntJSON"
import { sortParams } from "../utils/sortParams"
import { isConnectionError } from "../worker/connectionError"
import { useNetInfoStore } from "./netInfo"
import { configurePersistence, type RestoreHook } from "./persistence"
import { queriesAreClosed, queryCache, queryClient, staleAfter, useQueriesClosed } from "./queryClient"
import { queryUpdater } from "./queryUpdater"
import { UsedQueries } from "./usedQueries"
import { useScreenFocus } from "./useScreenFocus"

/** A query takes either no parameters or one object. */
type Args = [] | [params: object]

interface QueryModuleConfig<Params extends Args, Data, Selected> {
  /** The hook's name, used as the first element of every query key. */
  name: string
  /**
   * Fetches the query's data. Write it as an arrow function, because TypeScript cannot infer `hasParams` from a method.
   */
  fetch: (...params: Params) => Promise<Data>
  /** The value passed to an updater when nothing is cached. */
  empty?: Data
  /** How long data stays fresh. Neither focusing nor mounting a screen refetches fresh data. */
  staleTime?: number
  /** How long data stays in memory once no screen uses it. By default it stays until the app ends. */
  gcTime?: number
  /** Fetches again whenever the user returns to the screen, even within the stale time. */
  refetchOnReturn?: boolean
  /** Marks queries that read from the device. They also run offline and in hidden screens. */
  local?: boolean | ((...params: Params) => boolean)
  /** Suppresses the error banner when the query fails. */
  quiet?: boolean
  /**
   * Queues the fetches, for queries that every list row makes. A queued fetch is skipped once its row has unmounted.
   */
  oneAtATime?: boolean
  /** Set to false for data that must never be written to disk, such as file contents. */
  persist?: boolean
  /**
   * Set if `fetch` applies the updates that are made while it runs to its result. By default, an update cancels and
   * restarts a running fetch. When updates follow each other closely, such a fetch would never end.
   */
  fetchMergesUpdates?: boolean
  onRestore?: RestoreHook<Data, Selected>
}

/** The hook takes `(params, options)` or just `(options)`. Which one cannot be told at run time, so the module says it. */
type HasParams<Params extends Args> = [Params] extends [[]] ? { hasParams?: false } : { hasParams: true }

export interface QueryOptions {
  /** By default a query runs as soon as its screen has been focused. */
  enabled?: boolean
  refetchInterval?: number
}

interface QueryModule<Params extends Args, Data> {
  BASE_QUERY_KEY: string
  fetchData: (...params: Params) => Promise<Data>
  useData: (...args: [...Params, options?: QueryOptions]) => QueryState<QueryObserverResult<Data>>
  /** Replaces the cached data. If nothing is cached, an updater function receives `empty`. */
  update: (change: { updater: Data | ((data: Data) => Data) } & ParamsField<Params>) => void
  /** Updates the cached data, and does nothing if the query has not been fetched. */
  patch: (change: { updater: (data: Data) => Data } & ParamsField<Params>) => void
  /** Refetches once without retries, for a user who is waiting. Shows a failure in the banner and never rejects. */
  refetch: (...params: Params) => Promise<void>
  /** Returns the data in memory. In the first seconds after a start, a query with parameters may still be on disk. */
  get: (...params: Params) => Data | undefined
  /** Like `get`, but waits for data that is still on disk. It does not fetch. */
  read: (...params: Params) => Promise<Data | undefined>
}

type ParamsField<Params extends Args> = Params extends [infer P] ? { params: P } : { params?: undefined }

/** Distributes over the union, so that checking `status` still narrows `data`. */
type QueryState<Result> = Result extends unknown ? Omit<Result, "refetch"> & { refetch: () => Promise<void> } : never

/** Creates the hook and the cache helpers for one kind of server data. */
export function createQueryModule<Params extends Args, Data, Selected>({
  name,
  fetch,
  empty,
  staleTime = 0,
  gcTime,
  refetchOnReturn = false,
  local = false,
  quiet = false,
  oneAtATime = false,
  persist = true,
  fetchMergesUpdates = false,
  onRestore,
  hasParams
}: QueryModuleConfig<Params, Data, Selected> & HasParams<NoInfer<Params>>): QueryModule<Params, Data> {
  configurePersistence(name, { persist, onRestore })
  // Set as a default, because a query keeps the longest time it was ever given and restored ones start from the defaults.
  if (gcTime !== undefined) queryClient.setQueryDefaults([name], { gcTime })

  const keyOf = ([params]: Args): QueryKey => (params ? [name, sortParams(params)] : [name])

  const queue = new Semaphore()
  const fetchQueued = (params: Params, signal: AbortSignal): Promise<Data> =>
    queue.hold(() => {
      if (signal.aborted) throw new Error("Aborted")
      return fetch(...params)
    })

  const queryOf = (params: Params) =>
    ({
      queryKey: keyOf(params),
      // Reading `context.signal` makes the library cancel the fetch once no screen uses the query.
      queryFn: context => (oneAtATime ? fetchQueued(params, context.signal) : fetch(...params)),
      staleTime: staleAfter(staleTime),
      meta: { quiet }
    }) satisfies UseQueryOptions<Data>

  async function refetch(...params: Params): Promise<void> {
    const query = queryOf(params)
    if (queriesAreClosed() || !queryClient.getQueryState(query.queryKey)) return
    // Cancel first, or `fetchQuery` would join a fetch that is waiting to retry and keep the user waiting too.
    await queryClient.cancelQueries({ queryKey: query.queryKey, exact: true })
    try {
      await queryClient.fetchQuery({ ...query, staleTime: -Infinity, retry: false })
    } catch (error) {
      // The query cache's error handler reports all other errors.
      if (isConnectionError(error) && !quiet) showError(error)
    }
  }

  function useData(...args: [...Params, options?: QueryOptions]): QueryState<QueryObserverResult<Data>> {
    const paramCount = hasParams ? 1 : 0
    const params = args.slice(0, paramCount) as Params
    const { enabled, refetchInterval } = (args[paramCount] ?? {}) as QueryOptions
    const isLocal = local instanceof Function ? local(...params) : local
    // Recorded while rendering, because a component that throws runs no effects.
    useContext(UsedQueries)?.add(stringify(keyOf(params)))
    const closed = useQueriesClosed()
    const hasInternet = useNetInfoStore(state => state.hasInternet)
    const { hasBeenFocused, isFocused } = useScreenFocus(() => {
      // A hidden screen does not render, so `result` may have become stale since.
      const isStale =
        result.isStale ||
        queryClient
          .getQueryCache()
          .find({ queryKey: keyOf(params) })
          ?.isStale()
      if (result.isEnabled && (isStale || refetchOnReturn)) void result.refetch({ cancelRefetch: false })
    })
    const shown = useRef(new Set<keyof QueryObserverResult>())

    const result: QueryObserverResult<Data> = useQuery({
      ...queryOf(params),
      refetchInterval,
      enabled: !closed && (isLocal ? (enabled ?? true) : hasInternet && (enabled ?? hasBeenFocused)),
      // Never re-render a hidden screen, and re-render a visible one only for the fields that it reads.
      notifyOnChangeProps: () => (isFocused() ? [...shown.current] : [])
    })

    const latestParams = useRef(params)
    latestParams.current = params
    const refetchNow = useCallback(() => refetch(...latestParams.current), [])
    return useMemo(
      () =>
        new Proxy<object>(result, {
          get(target, property) {
            if (property === "refetch") return refetchNow
            shown.current.add(property as keyof QueryObserverResult)
            return Reflect.get(target, property) as unknown
          }
        }) as QueryState<QueryObserverResult<Data>>,
      [result, refetchNow]
    )
  }

  return {
    BASE_QUERY_KEY: name,
    fetchData: fetch,
    useData,
    update: ({ updater, params }) =>
      queryUpdater.set<Data>(
        keyOf(params ? [params] : []),
        updater instanceof Function ? data => updater(data ?? (empty as Data)) : updater,
        { keepsFetch: fetchMergesUpdates }
      ),
    patch: ({ updater, params }) => queryUpdater.patch<Data>(keyOf(params ? [params] : []), updater),
    refetch,
    get: (...params) => queryUpdater.get<Data>(keyOf(params)),
    read: async (...params) => {
      await queryCache.whenRead(stringify(keyOf(params)))
      return queryUpdater.get<Data>(keyOf(params))
    }
  }
}
