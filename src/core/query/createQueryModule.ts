import { useCallback, useMemo, useRef } from "react"
import { type QueryKey, type QueryObserverResult, useQuery, type UseQueryOptions } from "@tanstack/react-query"
import { Semaphore } from "@/sdk/semaphore"
import { showError } from "../prompts/alerts"
import { sortParams } from "../utils/sortParams"
import { isConnectionError } from "../worker/connectionError"
import { useHasInternet } from "./netInfo"
import { configurePersistence, type RestoreHook } from "./persistence"
import { queriesAreClosed, queryClient, useQueriesClosed } from "./queryClient"
import { queryUpdater } from "./queryUpdater"
import { useScreenFocus } from "./useScreenFocus"

/** Nothing, or one record. */
type Args = [] | [params: object]

interface QueryModuleConfig<Params extends Args, Data> {
  /** The hook's name, which every key begins with. */
  name: string
  /** An arrow function: TypeScript cannot infer `hasParams` from a method. */
  fetch: (...params: Params) => Promise<Data>
  /** What an updater is given while nothing is cached. */
  empty?: Data
  /** How long an answer is good. Until then neither focus nor a new screen asks again. */
  staleTime?: number
  /** How long data stays in memory once no screen uses it. By default it stays until the app ends. */
  gcTime?: number
  /** Fetches again whenever the user returns to the screen, even within the stale time. */
  refetchOnReturn?: boolean
  /** Read from the device: runs offline and in hidden screens too. Some modules hold both kinds. */
  local?: boolean | ((...params: Params) => boolean)
  /** Nobody needs to hear of a failure. */
  quiet?: boolean
  /** Rows ask by the hundred: they wait in line, and whose row has gone leaves it. */
  oneAtATime?: boolean
  /** Set to false for data that must never be written to disk, such as file contents. */
  persist?: boolean
  onRestore?: RestoreHook<Data>
}

/** The hook takes `(params, options)` or just `(options)`. Which one cannot be told at run time, so the module says it. */
type HasParams<Params extends Args> = [Params] extends [[]] ? { hasParams?: false } : { hasParams: true }

export interface QueryOptions {
  /** Without it a query runs as soon as its screen has been in focus. */
  enabled?: boolean
  refetchInterval?: number
}

export interface QueryModule<Params extends Args, Data> {
  BASE_QUERY_KEY: string
  fetchData: (...params: Params) => Promise<Data>
  useData: (...args: [...Params, options?: QueryOptions]) => QueryState<QueryObserverResult<Data>>
  /** Replaces what is cached. An updater starts from the empty value where nothing is. */
  update: (change: { updater: Data | ((data: Data) => Data) } & ParamsField<Params>) => void
  /** Changes what has been fetched, and nothing else. */
  patch: (change: { updater: (data: Data) => Data } & ParamsField<Params>) => void
  /** For a user who waits for it: one attempt, whose failure a notice tells. Never fails itself. */
  refetch: (...params: Params) => Promise<void>
  get: (...params: Params) => Data | undefined
}

type ParamsField<Params extends Args> = Params extends [infer P] ? { params: P } : { params?: undefined }

/** Keeps it a union: whoever has checked the status knows whether there is data. */
type QueryState<Result> = Result extends unknown ? Omit<Result, "refetch"> & { refetch: () => Promise<void> } : never

/** One list or detail that screens show: how it is fetched, shown, patched and read. */
export function createQueryModule<Params extends Args, Data>({
  name,
  fetch,
  empty,
  staleTime,
  gcTime,
  refetchOnReturn = false,
  local = false,
  quiet = false,
  oneAtATime = false,
  persist = true,
  onRestore,
  hasParams
}: QueryModuleConfig<Params, Data> & HasParams<NoInfer<Params>>): QueryModule<Params, Data> {
  configurePersistence(name, { persist, onRestore })
  // Set as a default, because a query keeps the longest time it was ever given and restored ones start from the defaults.
  if (gcTime !== undefined) queryClient.setQueryDefaults([name], { gcTime })

  const keyOf = ([params]: Args): QueryKey => (params ? [name, sortParams(params)] : [name])

  const line = new Semaphore()
  const fetchInTurn = (params: Params, signal: AbortSignal): Promise<Data> =>
    line.hold(() => {
      if (signal.aborted) throw new Error("Aborted")
      return fetch(...params)
    })

  const queryOf = (params: Params) =>
    ({
      queryKey: keyOf(params),
      // Who takes the signal is cancelled as soon as no screen shows the query.
      queryFn: context => (oneAtATime ? fetchInTurn(params, context.signal) : fetch(...params)),
      staleTime,
      meta: { quiet }
    }) satisfies UseQueryOptions<Data>

  async function refetch(...params: Params): Promise<void> {
    const query = queryOf(params)
    if (queriesAreClosed() || !queryClient.getQueryState(query.queryKey)) return
    // The library would join a fetch that waits for its next attempt, and the user would wait with it.
    await queryClient.cancelQueries({ queryKey: query.queryKey, exact: true })
    try {
      await queryClient.fetchQuery({ ...query, staleTime: 0, retry: false })
    } catch (error) {
      // All other failures have been shown.
      if (isConnectionError(error) && !quiet) showError(error)
    }
  }

  function useData(...args: [...Params, options?: QueryOptions]): QueryState<QueryObserverResult<Data>> {
    const paramCount = hasParams ? 1 : 0
    const params = args.slice(0, paramCount) as Params
    const { enabled, refetchInterval } = (args[paramCount] ?? {}) as QueryOptions
    const isLocal = local instanceof Function ? local(...params) : local
    const closed = useQueriesClosed()
    const hasInternet = useHasInternet()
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
      // A hidden screen is not drawn at all, others only for what they show.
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
        updater instanceof Function ? data => updater(data ?? (empty as Data)) : updater
      ),
    patch: ({ updater, params }) => queryUpdater.patch<Data>(keyOf(params ? [params] : []), updater),
    refetch,
    get: (...params) => queryUpdater.get<Data>(keyOf(params))
  }
}
