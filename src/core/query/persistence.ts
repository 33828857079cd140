import { focusManager, type Query } from "@tanstack/react-query"
import { sqlite } from "../storage/sqlite"
import { parse, stringify } from "../utils/bigIntJSON"
import { queriesAreClosed, queryClient } from "./queryClient"
import { nameOf, open, seal } from "./sealedText"

/** A new number abandons what earlier builds stored. */
const VERSION = 3
const PREFIX = `orvexQueries_v${VERSION}:`
/** How old stored data may get. */
export const QUERY_CLIENT_CACHE_TIME = 365 * 24 * 60 * 60 * 1000
/** Lists are patched again and again in a row: one write holds them all. */
const WRITE_DELAY = 1000

interface PersistenceOptions<Data> {
  persist: boolean
  onRestore?: (data: Data) => void
}

interface StoredQuery {
  queryKey: readonly unknown[]
  state: { data: unknown; dataUpdatedAt: number; status: string }
}

const optionsByName = new Map<unknown, PersistenceOptions<unknown>>()
const unsaved = new Set<Query>()
let writeTimer: ReturnType<typeof setTimeout> | undefined
let writing: Promise<void> = Promise.resolve()
let restoring = false

queryClient.getQueryCache().subscribe(event => {
  if (event.type !== "updated" || event.action.type !== "success" || restoring) return
  unsaved.add(event.query as Query)
  writeTimer ??= setTimeout(() => void persistQueries(), WRITE_DELAY)
})

// The system may end the app at any time from then on.
focusManager.subscribe(focused => {
  if (!focused) void persistQueries()
})

/** Registers a query module's options. A module that loads after the restore gets its `onRestore` calls now. */
export function configurePersistence<Data>(name: string, options: PersistenceOptions<Data>): void {
  optionsByName.set(name, options as PersistenceOptions<unknown>)
  if (!options.onRestore) return
  for (const [, data] of queryClient.getQueriesData<Data>({ queryKey: [name] })) {
    if (data !== undefined) options.onRestore(data)
  }
}

export const shouldPersistQuery = ({ queryKey, state }: StoredQuery): boolean =>
  state.status === "success" && optionsByName.get(queryKey[0])?.persist !== false

/** Writes what has changed. Never fails: the data stays in memory, and its next change tries again. */
export function persistQueries(): Promise<void> {
  clearTimeout(writeTimer)
  writeTimer = undefined
  return (writing = writing.then(write).catch(() => {}))
}

/** Shows what the last run knew. Never fails, and one unreadable entry costs only itself. */
export async function restoreQueries(): Promise<void> {
  try {
    const rows = await sqlite.kvAsync.entries(PREFIX)
    const stored = await Promise.all(rows.map(({ value }) => readQuery(value)))
    restoring = true
    stored.forEach(query => query && restore(query))
    restoring = false
    await sqlite.kvAsync.remove(rows.filter((_, i) => !stored[i]).map(({ key }) => key))
  } catch {
    restoring = false
  }
}

async function write(): Promise<void> {
  const queries = [...unsaved].filter(shouldPersistQuery)
  unsaved.clear()
  const rows = await Promise.all(
    queries.map(async ({ queryKey, queryHash, state: { data, dataUpdatedAt, status } }) => ({
      key: PREFIX + nameOf(queryHash),
      value: await seal(stringify({ queryKey, state: { data, dataUpdatedAt, status } } satisfies StoredQuery))
    }))
  )
  if (!queriesAreClosed()) await sqlite.kvAsync.set(rows)
}

/** null for what is unreadable, too old or no longer kept. */
async function readQuery(value: string): Promise<StoredQuery | null> {
  try {
    const text = await open(value)
    const query = text === null ? null : parse(text)
    if (!isStoredQuery(query) || !shouldPersistQuery(query)) return null
    return query.state.dataUpdatedAt + QUERY_CLIENT_CACHE_TIME < Date.now() ? null : query
  } catch {
    return null
  }
}

function restore({ queryKey, state: { data, dataUpdatedAt } }: StoredQuery): void {
  // A screen may have fetched it already.
  if (queryClient.getQueryData(queryKey) !== undefined) return
  queryClient.setQueryData(queryKey, data, { updatedAt: dataUpdatedAt })
  try {
    optionsByName.get(queryKey[0])?.onRestore?.(data)
  } catch {
    // Data of an unexpected shape must not keep the other queries from being restored.
  }
}

function isStoredQuery(value: unknown): value is StoredQuery {
  if (typeof value !== "object" || value === null) return false
  const { queryKey, state } = value as Partial<StoredQuery>
  return Array.isArray(queryKey) && typeof state === "object" && typeof state.dataUpdatedAt === "number"
}
