import { focusManager, type Query, type QueryKey } from "@tanstack/react-query"
import * as v from "valibot"
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"
import type { Bytes } from "@/sdk/crypto/primitives"
import { sqlite } from "../storage/sqlite"
import { parse, stringify } from "../utils/bigIntJSON"
import { readPieces, removeOrphanedPieces, storedPieceKeys, updatePieces } from "./listPieces"
import { queriesAreClosed, queryCache, queryClient } from "./queryClient"
import { nameOf, openBytes, sealBytes } from "./sealedText"

// A row is two encrypted lines of JSON: a small header, which every start reads, and the data, which is parsed on first use.
// The second line is empty for a long list, whose header names its pieces instead.

/** Increasing this discards the queries that earlier builds stored. */
const VERSION = 3
const PREFIX = `orvexQueries_v${VERSION}:`
const DAY_MS = 24 * 60 * 60 * 1000
/** The maximum age of persisted data. */
export const QUERY_CLIENT_CACHE_TIME = 365 * DAY_MS
/**
 * The delay before changes are written. Lists are often patched many times in a row, and one write covers all of them.
 */
const WRITE_DELAY_MS = 1000
/** A row of this size is not rewritten just because a refetch returned the same data. */
const LARGE_ROW_BYTES = 64 * 1024
const NEWLINE = 10

export interface RestoreHook<Data> {
  /** Picks the small part of the data that the app needs before any screen has used the query. */
  select: (data: Data) => Data
  /** Called at the next start with the part of the data that `select` picked. */
  apply: (selected: Data) => void
}

interface PersistenceOptions<Data> {
  persist: boolean
  onRestore?: RestoreHook<Data>
}

const HeaderSchema = v.object({
  queryKey: v.array(v.unknown()),
  updatedAt: v.number(),
  selected: v.optional(v.unknown()),
  pieces: v.optional(v.array(v.string()))
})

type Header = v.InferOutput<typeof HeaderSchema>

const optionsByName = new Map<unknown, PersistenceOptions<unknown>>()
const unsaved = new Set<Query>()
/** The data that was last written for each large row. */
const largeRows = new WeakMap<Query, { data: unknown; updatedAt: number }>()
/** Restored headers whose query module has not been loaded yet. */
let unapplied: Header[] = []
let writeTimer: ReturnType<typeof setTimeout> | undefined
let writing: Promise<void> = Promise.resolve()

queryCache.subscribe(event => {
  if (event.type !== "updated" || event.action.type !== "success") return
  unsaved.add(event.query as Query)
  writeTimer ??= setTimeout(() => void persistQueries(), WRITE_DELAY_MS)
})

// The system may end the app at any time once it is in the background.
focusManager.subscribe(focused => {
  if (!focused) void persistQueries()
})

/** Registers a query module's options. A module that loads after the restore gets its `onRestore` calls now. */
export function configurePersistence<Data>(name: string, options: PersistenceOptions<Data>): void {
  optionsByName.set(name, options as PersistenceOptions<unknown>)
  applyRestoreHooks()
}

export const shouldPersistQuery = ({ queryKey, state }: Query): boolean =>
  state.status === "success" && isPersisted(queryKey)

/** Writes what has changed. Never rejects: the data stays in memory, and its next change retries the write. */
export function persistQueries(): Promise<void> {
  clearTimeout(writeTimer)
  writeTimer = undefined
  return (writing = writing.then(write).catch(() => {}))
}

/** Makes the queries of the last run available. Never rejects, and an unreadable row is dropped on its own. */
export async function restoreQueries(): Promise<void> {
  try {
    const rows = await sqlite.kvAsync.entries<Bytes | string>(PREFIX)
    const restored = await Promise.all(rows.map(({ value }) => restoreRow(value).catch(() => false)))
    applyRestoreHooks()
    if (restored.every(Boolean)) return
    await sqlite.kvAsync.remove(rows.filter((_, index) => !restored[index]).map(({ key }) => key))
    await removeOrphanedPieces()
  } catch {
    // If restoring fails, the screens fetch their data as on a first start.
  }
}

async function write(): Promise<void> {
  if (queriesAreClosed()) unapplied = []
  const queries = [...unsaved].filter(query => shouldPersistQuery(query) && !isOnDisk(query))
  unsaved.clear()
  if (queries.length === 0) return
  const pieceKeys = await storedPieceKeys()
  const rows = await Promise.all(queries.map(query => toRow(query, pieceKeys)))
  if (queriesAreClosed()) return
  await sqlite.kvAsync.set(
    rows.flatMap(({ key, value, pieces }) => [{ key, value }, ...pieces.added]),
    rows.flatMap(({ pieces }) => pieces.removed)
  )
  for (const { query, value, data, updatedAt } of rows) {
    if (value.length > LARGE_ROW_BYTES) largeRows.set(query, { data, updatedAt })
    else largeRows.delete(query)
  }
}

async function toRow(query: Query, pieceKeys: string[]) {
  const { data, dataUpdatedAt: updatedAt } = query.state
  const selected = optionsByName.get(query.queryKey[0])?.onRestore?.select(data)
  const pieces = await updatePieces(query, data, pieceKeys)
  const header = stringify({ queryKey: query.queryKey, updatedAt, selected, pieces: pieces.ids })
  const value = await sealBytes(utf8(`${header}\n${pieces.ids ? "" : stringify(data)}`))
  return { key: PREFIX + nameOf(query.queryHash), value, pieces, query, data, updatedAt }
}

function isOnDisk(query: Query): boolean {
  const row = largeRows.get(query)
  return row !== undefined && row.data === query.state.data && row.updatedAt + DAY_MS > Date.now()
}

/** Returns false for a row that is unreadable, too old or no longer persisted. */
async function restoreRow(sealed: Bytes | string): Promise<boolean> {
  const bytes = await openBytes(sealed)
  if (!bytes) return false
  const headerEnd = bytes.indexOf(NEWLINE)
  const header = v.parse(HeaderSchema, parse(fromUtf8(bytes.subarray(0, headerEnd))))
  const { queryKey, updatedAt } = header
  if (!isPersisted(queryKey) || updatedAt + QUERY_CLIENT_CACHE_TIME < Date.now()) return false
  const parseData = header.pieces
    ? await readPieces(stringify(queryKey), header.pieces)
    : () => parse(fromUtf8(bytes.subarray(headerEnd + 1)))
  if (!parseData) return false
  // Skip the restore if a screen has already fetched the query, or if the user has signed out meanwhile.
  if (queriesAreClosed() || queryClient.getQueryData(queryKey) !== undefined) return true
  if (header.selected !== undefined) unapplied.push(header)

  const load = () => {
    // Without the hash the library computes its own, which differs from ours when a key has nested records.
    const query = queryCache.build<unknown>(queryClient, { queryKey, queryHash: stringify(queryKey) })
    const data = parseData(query)
    query.setState({ data, dataUpdatedAt: updatedAt, status: "success" })
    if (bytes.length > LARGE_ROW_BYTES) largeRows.set(query, { data, updatedAt })
  }
  // A screen that already shows the query will not look it up again.
  if (queryClient.getQueryState(queryKey)) load()
  else queryCache.defer(stringify(queryKey), load)
  return true
}

function applyRestoreHooks(): void {
  const headers = unapplied
  unapplied = []
  for (const header of headers) {
    const options = optionsByName.get(header.queryKey[0])
    if (options) options.onRestore?.apply(header.selected)
    else unapplied.push(header)
  }
}

const isPersisted = ([name]: QueryKey): boolean => optionsByName.get(name)?.persist !== false
