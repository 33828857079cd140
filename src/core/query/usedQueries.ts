import { createContext } from "react"
import { sqlite } from "../storage/sqlite"
import { removeOrphanedPieces } from "./listPieces"
import { queryClient } from "./queryClient"
import { LATER_PREFIX, START_PREFIX } from "./queryRows"
import { nameOf } from "./sealedText"

/** Collects the hashes of the queries that a part of the app has used. */
export const UsedQueries = createContext<Set<string> | null>(null)

/** Deletes queries from memory and from disk. Never rejects. */
export async function dropQueries(queryHashes: Set<string>): Promise<void> {
  void queryClient.resetQueries({ predicate: ({ queryHash }) => queryHashes.has(queryHash) }).catch(() => {})
  try {
    const names = [...queryHashes].map(nameOf)
    await sqlite.kvAsync.remove(names.flatMap(name => [START_PREFIX + name, LATER_PREFIX + name]))
    await removeOrphanedPieces()
  } catch {
    // The rows are overwritten when the queries have been fetched again.
  }
}
