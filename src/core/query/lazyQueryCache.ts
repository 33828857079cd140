import { type Query, QueryCache } from "@tanstack/react-query"

/** A cache whose stored queries are parsed when they are first looked up, so that a start does not pay for all of them. */
export class LazyQueryCache extends QueryCache {
  private readonly deferred = new Map<string, () => void>()

  /** `load` puts the query into the cache. Searches such as `findAll` do not see the query before that. */
  defer(queryHash: string, load: () => void): void {
    this.deferred.set(queryHash, load)
  }

  override get: QueryCache["get"] = queryHash => {
    const load = this.deferred.get(queryHash)
    this.deferred.delete(queryHash)
    load?.()
    return super.get(queryHash)
  }

  /** Returns all queries of one query module, including those that had not been parsed yet. */
  allNamed(name: string): Query[] {
    const prefix = `[${JSON.stringify(name)}`
    for (const queryHash of this.deferred.keys()) if (queryHash.startsWith(prefix)) this.get(queryHash)
    return this.findAll({ queryKey: [name] })
  }

  override clear(): void {
    this.deferred.clear()
    super.clear()
  }
}
