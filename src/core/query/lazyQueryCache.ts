import { type Query, QueryCache } from "@tanstack/react-query"

/** Starts reading a stored query from disk. Returns nothing if there is none left to read. The promise never rejects. */
export type QueryReader = (queryHash: string) => Promise<void> | undefined

/** A cache that reads and parses stored queries when they are first looked up, so that a start does not pay for all. */
export class LazyQueryCache extends QueryCache {
  /** Set from the start of the app until all stored queries have been read. */
  reader: QueryReader | undefined

  private readonly unparsed = new Map<string, () => void>()
  private readonly postponed = new Map<string, { changes: (() => void)[]; applied: Promise<void> }>()

  /**
   * Adds a query that has been read, unless the cache has newer data. `load` puts it into the cache. Searches such as
   * `findAll` do not see the query before that.
   */
  defer(queryHash: string, load: () => void): void {
    if (this.hasData(queryHash)) return
    // A screen that already shows the query will not look it up again.
    if (super.get(queryHash)) load()
    else this.unparsed.set(queryHash, load)
  }

  hasData(queryHash: string): boolean {
    return this.unparsed.has(queryHash) || super.get(queryHash)?.state.data !== undefined
  }

  override get: QueryCache["get"] = queryHash => {
    void this.reader?.(queryHash)
    const load = this.unparsed.get(queryHash)
    this.unparsed.delete(queryHash)
    load?.()
    return super.get(queryHash)
  }

  /** Returns a promise if the query's data is still on disk. It resolves once the data is in the cache and up to date. */
  whenRead(queryHash: string): Promise<void> | undefined {
    return this.postponed.get(queryHash)?.applied ?? (this.hasData(queryHash) ? undefined : this.reader?.(queryHash))
  }

  /** If the query's data is still on disk, returns true and calls `change` once it has been read. Changes keep their order. */
  postpone(queryHash: string, change: () => void): boolean {
    const reading = this.whenRead(queryHash)
    if (!reading) return false
    const waiting = this.postponed.get(queryHash)
    if (waiting) waiting.changes.push(change)
    else {
      const changes = [change]
      const applied = reading.then(() => {
        if (this.postponed.get(queryHash)?.changes !== changes) return
        this.postponed.delete(queryHash)
        changes.forEach(apply => apply())
      })
      this.postponed.set(queryHash, { changes, applied })
    }
    return true
  }

  dropPostponed(queryHash: string): void {
    this.postponed.delete(queryHash)
  }

  async whenPostponedApplied(): Promise<void> {
    await Promise.allSettled([...this.postponed.values()].map(({ applied }) => applied))
  }

  /** Returns the queries of one query module that have been read, including those that had not been parsed yet. */
  allNamed(name: string): Query[] {
    const prefix = `[${JSON.stringify(name)}`
    for (const queryHash of this.unparsed.keys()) if (queryHash.startsWith(prefix)) this.get(queryHash)
    return this.findAll({ queryKey: [name] })
  }

  override clear(): void {
    this.reader = undefined
    this.unparsed.clear()
    this.postponed.clear()
    super.clear()
  }
}
