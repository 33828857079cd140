import { fromUtf8 } from "@/sdk/crypto/bytes"
import type { Bytes } from "@/sdk/crypto/primitives"
import { mmkvInstance } from "../storage/mmkvInstance"
import { sqlite } from "../storage/sqlite"
import { parse, stringify } from "../utils/bigIntJSON"
import type { QueryReader } from "./lazyQueryCache"
import { readPieces, removeOrphanedPieces } from "./listPieces"
import { applyRestoreHook, isPersisted, markAsStored, persistAgain } from "./persistence"
import { queriesAreClosed, queryCache, queryClient } from "./queryClient"
import { hasParams, LATER_PREFIX, openRow, START_PREFIX } from "./queryRows"
import { nameOf } from "./sealedText"

/** The maximum age of persisted data. */
const QUERY_CLIENT_CACHE_TIME = 365 * 24 * 60 * 60 * 1000
/** Holds the row keys of the queries that the last start looked up. The next start will probably show the same screen. */
const LAST_USED_KEY = "queriesUsedAtStart"
const MAX_LAST_USED = 100
/** Rows read at once in the background. A screen that needs a row waits for at most one such batch. */
const BATCH_SIZE = 25

/** One run of reading the stored queries into the cache. A sign-out ends it. */
class Restore {
  /** The rows that have not been read yet, with the promise of those that are being read. */
  private readonly unread = new Map<string, Promise<void> | undefined>()
  /** The row key of each query that has been looked up. */
  private readonly used = new Map<string, string>()
  /** Queries with parameters that an earlier build stored among the rows that every start reads. */
  private readonly misplaced: string[] = []
  private nextBatch: { keys: string[]; read: Promise<void> } | undefined
  private first: Promise<void> | undefined
  private remaining: Promise<void> | undefined

  readonly reader: QueryReader = queryHash => {
    const key = this.used.get(queryHash) ?? LATER_PREFIX + nameOf(queryHash)
    this.used.set(queryHash, key)
    return this.request(key)
  }

  readFirst(): Promise<void> {
    return (this.first ??= this.begin().catch(() => {}))
  }

  /** Waits for the first rows, because it is not known before then which rows remain. */
  readRemaining(): Promise<void> {
    return (this.remaining ??= this.readFirst().then(() => this.finish()))
  }

  private async begin(): Promise<void> {
    const keys = await sqlite.kvAsync.keys(START_PREFIX)
    const lastUsed = new Set(mmkvInstance.getString(LAST_USED_KEY)?.split(" "))
    for (const key of keys) this.unread.set(key, undefined)
    const first = keys.filter(key => !key.startsWith(LATER_PREFIX) || lastUsed.has(key))
    await this.requestAll([...first, ...this.used.values()])
  }

  private async finish(): Promise<void> {
    if (this.hasEnded()) return
    const used = [...this.used].filter(([queryHash]) => queryCache.hasData(queryHash) || this.isUnread(queryHash))
    const keys = used.slice(0, MAX_LAST_USED).map(([, key]) => key)
    if (keys.length > 0) mmkvInstance.set(LAST_USED_KEY, keys.join(" "))

    const unread = [...this.unread.keys()]
    while (unread.length > 0 && !this.hasEnded()) await this.requestAll(unread.splice(0, BATCH_SIZE))
    if (this.hasEnded()) return
    queryCache.reader = undefined
    for (const queryHash of this.misplaced) persistAgain(queryHash)
  }

  private isUnread = (queryHash: string): boolean => this.unread.has(this.used.get(queryHash) ?? "")

  private hasEnded = (): boolean => queriesAreClosed() || queryCache.reader !== this.reader

  private async requestAll(keys: string[]): Promise<void> {
    await Promise.all(keys.map(key => this.request(key) ?? Promise.resolve()))
  }

  /** The rows that are requested during one task are read together, because a screen looks up one for each list entry. */
  private request(key: string): Promise<void> | undefined {
    const reading = this.unread.get(key)
    if (reading || !this.unread.has(key)) return reading
    if (!this.nextBatch) {
      const keys: string[] = []
      const read = Promise.resolve().then(() => {
        this.nextBatch = undefined
        return this.read(keys)
      })
      this.nextBatch = { keys, read }
    }
    this.nextBatch.keys.push(key)
    this.unread.set(key, this.nextBatch.read)
    return this.nextBatch.read
  }

  private async read(keys: string[]): Promise<void> {
    try {
      const rows = [...(await sqlite.kvAsync.get<Bytes | string>(keys))]
      const isUsable = await Promise.all(rows.map(([key, value]) => this.restoreRow(key, value).catch(() => false)))
      const unusable = rows.filter((_, index) => !isUsable[index]).map(([key]) => key)
      if (unusable.length === 0 || this.hasEnded()) return
      // A summary goes with the row that it describes.
      await sqlite.kvAsync.remove(unusable.flatMap(key => [key, key.replace(LATER_PREFIX, START_PREFIX)]))
      await removeOrphanedPieces()
    } catch {
      // If reading fails, the screens fetch their data as on a first start.
    } finally {
      for (const key of keys) this.unread.delete(key)
    }
  }

  /** Returns false for a row that is incomplete, too old or no longer persisted. */
  private async restoreRow(key: string, sealed: Bytes | string): Promise<boolean> {
    const { header, body } = await openRow(sealed)
    const { queryKey, updatedAt, pieces, isSummary } = header
    if (!isPersisted(queryKey) || updatedAt + QUERY_CLIENT_CACHE_TIME < Date.now()) return false
    const queryHash = stringify(queryKey)
    const parseData = pieces ? await readPieces(queryHash, pieces) : () => parse(fromUtf8(body))
    if (this.hasEnded()) return true
    // If the query has got newer data meanwhile, its write may have replaced the pieces.
    if (!parseData) return queryCache.hasData(queryHash)

    applyRestoreHook(header)
    if (isSummary) return true
    const isMisplaced = hasParams(queryKey) && !key.startsWith(LATER_PREFIX)
    if (isMisplaced) this.misplaced.push(queryHash)
    queryCache.defer(queryHash, () => {
      // Without the hash the library computes its own, which differs from ours when a key has nested records.
      const query = queryCache.build<unknown>(queryClient, { queryKey, queryHash })
      const { dataUpdateCount } = query.state
      // Unlike `setState`, this keeps the data if a fetch that is already running gets cancelled.
      query.setData(parseData(query), { updatedAt, manual: true })
      // A screen that waits for fresh data must not take this for the result of its fetch.
      query.setState({ dataUpdateCount })
      markAsStored(query, isMisplaced ? 0 : body.length)
    })
    return true
  }
}

let restore: Restore | undefined

/**
 * Makes the queries of the last run available. Resolves once those are read that the first screen is likely to need. The
 * others are read when they are looked up, or by `restoreRemainingQueries`. Never rejects, and an unreadable row is
 * dropped on its own.
 */
export async function restoreQueries(): Promise<void> {
  restore = new Restore()
  queryCache.reader = restore.reader
  await restore.readFirst()
}

/** Reads the rest of the stored queries, so that screens opened later have their data at once. Never rejects. */
export async function restoreRemainingQueries(): Promise<void> {
  await restore?.readRemaining()
}
