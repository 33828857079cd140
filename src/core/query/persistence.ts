import { focusManager, type Query, type QueryKey } from "@tanstack/react-query"
import { sqlite } from "../storage/sqlite"
import { stringify } from "../utils/bigIntJSON"
import { storedPieceKeys, updatePieces } from "./listPieces"
import { queriesAreClosed, queryCache } from "./queryClient"
import { hasParams, type Header, LATER_PREFIX, sealRow, START_PREFIX } from "./queryRows"
import { flushPatches } from "./queryUpdater"
import { nameOf } from "./sealedText"

const DAY_MS = 24 * 60 * 60 * 1000
/**
 * The delay before changes are written. Lists are often patched many times in a row, and one write covers all of them.
 */
const WRITE_DELAY_MS = 1000
/** A row of this size is not rewritten just because a refetch returned the same data. */
const LARGE_ROW_BYTES = 64 * 1024

export interface RestoreHook<Data, Selected> {
  /** Picks the small part of the data that the app needs before any screen has used the query, if there is one. */
  select: (data: Data) => Selected | undefined
  /** Called at the next start with the part of the data that `select` picked. */
  apply: (selected: Selected) => void
}

interface PersistenceOptions<Data, Selected> {
  persist: boolean
  onRestore?: RestoreHook<Data, Selected>
}

const optionsByName = new Map<unknown, PersistenceOptions<unknown, unknown>>()
const unsaved = new Set<Query>()
/** The data that was last written for each large row. */
const largeRows = new WeakMap<Query, { data: unknown; updatedAt: number }>()
/** Restored headers whose query module has not been loaded yet. */
const unapplied: Header[] = []
let writeTimer: ReturnType<typeof setTimeout> | undefined
let writing: Promise<void> = Promise.resolve()

queryCache.subscribe(event => {
  if (event.type !== "updated" || event.action.type !== "success") return
  scheduleWrite(event.query as Query)
})

// The system may end the app at any time once it is in the background.
focusManager.subscribe(focused => {
  if (!focused) void persistQueries()
})

/** Registers a query module's options. A module that loads after the restore gets its `onRestore` calls now. */
export function configurePersistence<Data, Selected>(name: string, options: PersistenceOptions<Data, Selected>): void {
  optionsByName.set(name, options as PersistenceOptions<unknown, unknown>)
  unapplied.splice(0).forEach(applyRestoreHook)
}

export const shouldPersistQuery = ({ queryKey, state }: Query): boolean =>
  state.status === "success" && isPersisted(queryKey)

/** Writes what has changed. Never rejects: the data stays in memory, and its next change retries the write. */
export function persistQueries(): Promise<void> {
  clearTimeout(writeTimer)
  writeTimer = undefined
  return (writing = writing.then(write).catch(() => {}))
}

/** Records that a query's data has just been read from a row of the given size, and so needs no write. */
export function markAsStored(query: Query, rowBytes: number): void {
  unsaved.delete(query)
  if (rowBytes > LARGE_ROW_BYTES) largeRows.set(query, { data: query.state.data, updatedAt: query.state.dataUpdatedAt })
}

export function persistAgain(queryHash: string): void {
  const query = queryCache.get(queryHash)
  if (query) scheduleWrite(query)
}

/** Passes what a module has selected from its data back to it, now or when the module loads. */
export function applyRestoreHook(header: Header): void {
  if (header.selected === undefined) return
  const options = optionsByName.get(header.queryKey[0])
  if (options) options.onRestore?.apply(header.selected)
  else unapplied.push(header)
}

function scheduleWrite(query: Query): void {
  unsaved.add(query)
  writeTimer ??= setTimeout(() => void persistQueries(), WRITE_DELAY_MS)
}

async function write(): Promise<void> {
  if (queriesAreClosed()) unapplied.length = 0
  await queryCache.whenPostponedApplied()
  flushPatches()
  const queries = [...unsaved].filter(query => shouldPersistQuery(query) && !isOnDisk(query))
  unsaved.clear()
  if (queries.length === 0) return
  const pieceKeys = await storedPieceKeys()
  const rows = await Promise.all(queries.map(query => toRows(query, pieceKeys)))
  if (queriesAreClosed()) return
  await sqlite.kvAsync.set(
    rows.flatMap(({ added }) => added),
    rows.flatMap(({ removed }) => removed)
  )
  for (const { query, rowBytes, data, updatedAt } of rows) {
    if (rowBytes > LARGE_ROW_BYTES) largeRows.set(query, { data, updatedAt })
    else largeRows.delete(query)
  }
}

async function toRows(query: Query, pieceKeys: string[]) {
  const { data, dataUpdatedAt: updatedAt } = query.state
  const queryKey = [...query.queryKey]
  const name = nameOf(query.queryHash)
  const selected = optionsByName.get(queryKey[0])?.onRestore?.select(data)
  const { ids: pieces, added, removed } = await updatePieces(query, data, pieceKeys)
  const isReadLater = hasParams(queryKey)
  const header = { queryKey, updatedAt, pieces, selected: isReadLater ? undefined : selected }
  const value = await sealRow(header, pieces ? "" : stringify(data))
  added.push({ key: (isReadLater ? LATER_PREFIX : START_PREFIX) + name, value })
  if (isReadLater && selected !== undefined) {
    added.push({ key: START_PREFIX + name, value: await sealRow({ queryKey, updatedAt, selected, isSummary: true }) })
  } else if (isReadLater) removed.push(START_PREFIX + name)
  return { added, removed, rowBytes: value.length, query, data, updatedAt }
}

function isOnDisk(query: Query): boolean {
  const row = largeRows.get(query)
  return row !== undefined && row.data === query.state.data && row.updatedAt + DAY_MS > Date.now()
}

export const isPersisted = ([name]: QueryKey): boolean => optionsByName.get(name)?.persist !== false
