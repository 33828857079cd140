import { focusManager, type Query } from "@tanstack/react-query"
import { random } from "@/device/random"
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"
import type { Bytes } from "@/sdk/crypto/primitives"
import { sqlite, type StoredValue } from "../storage/sqlite"
import { parse, stringify } from "../utils/bigIntJSON"
import { nameOf, openBytes, sealBytes } from "./sealedText"

// A long list is stored in pieces, each in an encrypted row of its own, so that a change rewrites only the pieces that it
// touches. The query's own row names them in order, and is written in the same transaction.

const PREFIX = "orvexQueryPieces_v3:"
const MAX_PIECE_LENGTH = 250
/** Shorter pieces are merged with a neighbour, so that many small changes do not fragment the list. */
const MIN_PIECE_LENGTH = MAX_PIECE_LENGTH / 2

interface Piece {
  id: string
  entries: unknown[]
}

/** The pieces that were last read or written for each query. */
const knownPieces = new WeakMap<Query, Piece[]>()

interface PieceChanges {
  /** The list's pieces in order. Undefined for data that is stored in the query's own row. */
  ids?: string[]
  added: StoredValue<Bytes | string>[]
  /** The keys of the query's pieces that are no longer needed. */
  removed: string[]
}

export const storedPieceKeys = (): Promise<string[]> => sqlite.kvAsync.keys(PREFIX)

/** Returns the changes that make the stored pieces of a query match `data`. */
export async function updatePieces(query: Query, data: unknown, storedKeys: string[]): Promise<PieceChanges> {
  const prefix = prefixOf(query.queryHash)
  const stored = new Set(storedKeys.filter(key => key.startsWith(prefix)))
  if (!Array.isArray(data) || data.length <= MAX_PIECE_LENGTH) {
    knownPieces.delete(query)
    return { added: [], removed: [...stored] }
  }

  // A known piece is missing if its write failed, or if a damaged database has been replaced since.
  const pieces = cut(data, knownPieces.get(query)?.filter(({ id }) => stored.has(prefix + id)) ?? [])
  knownPieces.set(query, pieces)
  const added: PieceChanges["added"] = []
  for (const { id, entries } of pieces) {
    if (stored.delete(prefix + id)) continue
    if (added.length > 0) await yieldToScreen()
    added.push({ key: prefix + id, value: await sealBytes(utf8(stringify(entries))) })
  }
  return { ids: pieces.map(({ id }) => id), added, removed: [...stored] }
}

/**
 * Reads and decrypts the pieces of a list. Returns a function that parses them for the query that will hold the list, or
 * null if a piece is missing or unreadable.
 */
export async function readPieces(queryHash: string, ids: string[]): Promise<((query: Query) => unknown[]) | null> {
  const prefix = prefixOf(queryHash)
  const rows = await sqlite.kvAsync.get<Bytes | string>(ids.map(id => prefix + id))
  const opened: { id: string; bytes: Bytes }[] = []
  for (const id of ids) {
    const sealed = rows.get(prefix + id)
    const bytes = sealed && (await openBytes(sealed))
    if (!bytes) return null
    opened.push({ id, bytes })
  }
  return query => {
    const pieces = opened.map(({ id, bytes }) => ({ id, entries: parse(fromUtf8(bytes)) as unknown[] }))
    knownPieces.set(query, pieces)
    return ([] as unknown[]).concat(...pieces.map(({ entries }) => entries))
  }
}

/** Deletes the pieces of queries whose own row is gone. The key of such a row must end in a colon and the query's name. */
export async function removeOrphanedPieces(): Promise<void> {
  const keys = await sqlite.kvAsync.keys("")
  const nameIn = (key: string) => key.split(":")[1]
  const owners = new Set(keys.filter(key => !key.startsWith(PREFIX)).map(key => key.split(":").at(-1)))
  await sqlite.kvAsync.remove(keys.filter(key => key.startsWith(PREFIX) && !owners.has(nameIn(key))))
}

const prefixOf = (queryHash: string): string => `${PREFIX}${nameOf(queryHash)}:`

/** Cuts a list into pieces, and reuses each former piece whose entries are still there, identical and in the same order. */
function cut(list: unknown[], former: Piece[]): Piece[] {
  const byFirstEntry = new Map(
    former.filter(({ entries }) => entries.length >= MIN_PIECE_LENGTH).map(piece => [piece.entries[0], piece])
  )
  const pieces: Piece[] = []
  let start = 0
  for (let index = 0; index < list.length;) {
    const piece = byFirstEntry.get(list[index])
    const leavesShortPiece = index > start && index - start < MIN_PIECE_LENGTH
    if (piece && !leavesShortPiece && piece.entries.every((entry, offset) => entry === list[index + offset])) {
      pieces.push(...newPieces(list.slice(start, index)), piece)
      byFirstEntry.delete(list[index])
      start = index += piece.entries.length
    } else index++
  }
  return [...pieces, ...newPieces(list.slice(start))]
}

/** Cuts entries into as few pieces as possible, all of about the same length. */
function newPieces(entries: unknown[]): Piece[] {
  const count = Math.ceil(entries.length / MAX_PIECE_LENGTH)
  const startOf = (index: number) => Math.floor((index * entries.length) / count)
  return Array.from({ length: count }, (_, index) => ({
    id: random.uuid(),
    entries: entries.slice(startOf(index), startOf(index + 1))
  }))
}

/** Lets the app draw and handle touches. In the background it does not wait, because timers may not run there. */
function yieldToScreen(): Promise<void> {
  if (!focusManager.isFocused()) return Promise.resolve()
  return new Promise(resolve => {
    const resume = () => {
      clearTimeout(timer)
      unsubscribe()
      resolve()
    }
    const timer = setTimeout(resume)
    const unsubscribe = focusManager.subscribe(resume)
  })
}
