/*
 * Opens the database and the chunk store and sets up the database from one schema. In a folder,
 * existing tables are compared with that schema and missing ones added, then chunks without a row
 * are removed; in memory, everything starts empty. wipe rebuilds the same schema in a store that
 * stays open.
 */
import { mkdirSync } from "node:fs"
import { join } from "node:path"
import { accountsSchema } from "./accounts"
import { AREAS } from "./api/routes"
import { chunkName, chunksInFolder, chunksInMemory, chunksSchema, type ChunkStore } from "./chunkStore"
import { copiesSchema } from "./copies"
import { Database } from "./database"
import { itemsSchema } from "./items"
import { journalSchema } from "./journal"
import { linksSchema } from "./links"

interface Store {
  db: Database
  chunks: ChunkStore
}

/**
 * The parts are joined by line breaks alone, so each has to end its own statements with a
 * semicolon, and an index has to follow its table.
 */
const SCHEMA = [
  accountsSchema,
  journalSchema,
  chunksSchema,
  itemsSchema,
  copiesSchema,
  linksSchema,
  ...AREAS.map(({ schema = "" }) => schema)
].join("\n")

/** Opens the database and the chunk store in a folder, or in memory if no folder is given. */
export function openStore(folder: string | undefined): Store {
  if (folder === undefined) {
    const store = { db: new Database(":memory:"), chunks: chunksInMemory() }
    store.db.execute(SCHEMA)
    return store
  }
  mkdirSync(folder, { recursive: true })
  // This comes before any chunk is touched: if another platform uses the folder, it throws, and
  // that platform's chunks stay.
  const db = openDatabase(folder)
  const chunks = chunksInFolder(join(folder, "chunks"))
  removeLeftovers({ db, chunks })
  return { db, chunks }
}

export function wipe({ db, chunks }: Store): void {
  db.execute("PRAGMA foreign_keys = OFF")
  for (const { name } of schemaEntries(db).filter(({ type }) => type === "table")) db.execute(`DROP TABLE ${name}`)
  db.execute(`${SCHEMA}; PRAGMA foreign_keys = ON`)
  chunks.remove(chunks.names())
}

function openDatabase(folder: string): Database {
  let db: Database
  try {
    db = new Database(join(folder, "platform.sqlite"))
  } catch (error) {
    if (!(error instanceof Error && "code" in error && error.code === "SQLITE_BUSY")) throw error
    throw new Error(`The data folder ${folder} is in use: another local platform runs on it.`, { cause: error })
  }
  const expected = new Database(":memory:")
  expected.execute(SCHEMA)
  const present = new Map(schemaEntries(db).map(({ name, sql }) => [name, sql]))
  // The SQL is compared as text, so even a changed space inside a CREATE statement counts as
  // another version. A new table is simply added to the old data.
  for (const { name, sql } of schemaEntries(expected)) {
    if (!present.has(name)) db.execute(sql)
    else if (present.get(name) !== sql) {
      db.close()
      throw new Error(`The data in ${folder} is of another version. Delete the folder, or name another one.`)
    }
  }
  expected.close()
  return db
}

/** Lists the tables, indexes and triggers, except SQLite's internal ones. */
const schemaEntries = (db: Database): { type: string; name: string; sql: string }[] =>
  db.all("SELECT type, name, sql FROM sqlite_master WHERE name NOT LIKE 'sqlite_%' AND sql IS NOT NULL")

/** Removes what a crash left behind: partly written chunks and chunks of deleted files. */
function removeLeftovers({ db, chunks }: Store): void {
  const known = new Set(db.all<{ uuid: string; number: number }>("SELECT uuid, number FROM chunks").map(chunkName))
  chunks.remove(chunks.names().filter(name => !known.has(name)))
  // The removal above goes by the chunks table alone, so these entries are no longer needed.
  db.run("DELETE FROM droppedChunks")
}
