import { type Database, openDatabase, type Statement } from "@/device/database"
import { files } from "@/device/files"
import type { DriveItem } from "@/worker/records"
import { open, seal } from "../query/sealedText"
import { paths } from "./paths"

/** Part of the database's file name, so increasing it starts with an empty database. */
const SQLITE_VERSION = 7

const PRAGMAS = [
  "journal_mode = WAL",
  "synchronous = NORMAL",
  "temp_store = FILE",
  "mmap_size = 33554432",
  "page_size = 4096",
  "cache_size = -8000",
  "foreign_keys = ON",
  "busy_timeout = 15000",
  "wal_autocheckpoint = 100",
  "journal_size_limit = 33554432",
  "max_page_count = 107374182300",
  "encoding = 'UTF-8'",
  "secure_delete = OFF",
  "cell_size_check = OFF"
]

const TABLES = [
  "TABLE IF NOT EXISTS kv (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL) WITHOUT ROWID",
  "INDEX IF NOT EXISTS kv_key ON kv (key)",
  "UNIQUE INDEX IF NOT EXISTS kv_key_unique ON kv (key)",
  "TABLE IF NOT EXISTS thumbnails (id INTEGER PRIMARY KEY AUTOINCREMENT NOT NULL, uuid TEXT NOT NULL, path TEXT NOT NULL, size INTEGER NOT NULL)",
  "INDEX IF NOT EXISTS thumbnails_uuid ON thumbnails (uuid)",
  "INDEX IF NOT EXISTS thumbnails_path ON thumbnails (path)",
  "UNIQUE INDEX IF NOT EXISTS thumbnails_uuid_unique ON thumbnails (uuid)",
  "TABLE IF NOT EXISTS offline_files (id INTEGER PRIMARY KEY AUTOINCREMENT NOT NULL, uuid TEXT NOT NULL, item TEXT NOT NULL)",
  "INDEX IF NOT EXISTS offline_files_uuid ON offline_files (uuid)",
  "UNIQUE INDEX IF NOT EXISTS offline_files_uuid_unique ON offline_files (uuid)"
]

export interface StoredValue<Value = string> {
  key: string
  value: Value
}

/** The database for persisted queries, thumbnails and offline files. */
export class SQLite {
  readonly db: Omit<Database, "exec">

  constructor(name: string) {
    const ready = openDatabase(paths.db(), name, prepare)
    // Avoid an unhandled rejection. Every database call rethrows the error.
    ready.catch(() => {})
    this.db = {
      run: async (...statement) => (await ready).run(...statement),
      all: async <Row>(...statement: Statement) => (await ready).all<Row>(...statement),
      batch: async statements => (await ready).batch(statements)
    }
  }

  /** A key-value table whose methods handle many entries in one call. */
  readonly kvAsync = {
    entries: <Value = string>(prefix: string): Promise<StoredValue<Value>[]> =>
      this.db.all("SELECT key, value FROM kv WHERE substr(key, 1, length(?)) = ?", prefix, prefix),
    /** Reads only the index, so it is fast however large the values are. */
    keys: async (prefix: string): Promise<string[]> => {
      const sql = "SELECT key FROM kv INDEXED BY kv_key WHERE substr(key, 1, length(?)) = ?"
      return (await this.db.all<{ key: string }>(sql, prefix, prefix)).map(({ key }) => key)
    },
    get: async <Value = string>(keys: string[]): Promise<Map<string, Value>> => {
      const sql = "SELECT key, value FROM kv WHERE key IN (SELECT value FROM json_each(?))"
      const rows = await this.db.all<StoredValue<Value>>(sql, JSON.stringify(keys))
      return new Map(rows.map(({ key, value }) => [key, value]))
    },
    /** Writes the entries and deletes the keys in `removed`, all in one transaction. */
    set: async (entries: StoredValue<string | Uint8Array>[], removed: string[] = []): Promise<void> => {
      const statements: Statement[] = removed.length > 0 ? [removalOf(removed)] : []
      for (const { key, value } of entries) {
        statements.push(["INSERT OR REPLACE INTO kv (key, value) VALUES (?, ?)", key, value])
      }
      if (statements.length > 0) await this.db.batch(statements)
    },
    remove: async (keys: string[]): Promise<void> => {
      if (keys.length === 0) return
      await this.db.run(...removalOf(keys))
    }
  }

  readonly offlineFiles = {
    contains: async (uuid: string): Promise<boolean> =>
      (await this.db.all("SELECT uuid FROM offline_files WHERE uuid = ?", uuid)).length > 0,
    get: async (uuid: string): Promise<DriveItem | null> => {
      const [row] = await this.db.all<{ item: string }>("SELECT item FROM offline_files WHERE uuid = ?", uuid)
      return row ? openItem(row) : null
    },
    add: async (item: DriveItem): Promise<number> => {
      // The stored item is encrypted, because it contains the file's name and key.
      const sealed = await seal(JSON.stringify(item))
      return this.db.run("INSERT OR REPLACE INTO offline_files (uuid, item) VALUES (?, ?)", item.uuid, sealed)
    },
    remove: async ({ uuid }: { uuid: string }): Promise<void> => {
      await this.db.run("DELETE FROM offline_files WHERE uuid = ?", uuid)
    },
    list: async (): Promise<DriveItem[]> => {
      const rows = await this.db.all<{ item: string }>("SELECT item FROM offline_files")
      return (await Promise.all(rows.map(openItem))).filter(item => item !== null)
    },
    clear: async (): Promise<void> => {
      await this.db.run("DELETE FROM offline_files")
    },
    /** Deletes the rows whose file is missing or that cannot be decrypted. */
    verify: async (): Promise<void> => {
      // Read the rows before listing the folder, so that a file added in between keeps its row.
      const rows = await this.db.all<{ uuid: string; item: string }>("SELECT uuid, item FROM offline_files")
      if (rows.length === 0) return
      const present = new Set((await files.list(paths.offlineFiles())).map(({ name }) => name.split(".")[0]))
      const items = await Promise.all(rows.map(openItem))
      const gone = rows.map(({ uuid }) => uuid).filter((uuid, i) => !present.has(uuid) || !items[i])
      if (gone.length === 0) return
      await this.db.run(
        "DELETE FROM offline_files WHERE uuid IN (SELECT value FROM json_each(?))",
        JSON.stringify(gone)
      )
    }
  }

  async clearAsync(): Promise<void> {
    await this.db.batch([["DELETE FROM kv"], ["DELETE FROM thumbnails"], ["DELETE FROM offline_files"]])
    // Without a vacuum, deleted rows stay in the database file until their space is reused.
    await this.db.all("VACUUM")
    await this.db.all("PRAGMA wal_checkpoint(TRUNCATE)")
  }
}

export const sqlite = new SQLite(`orvex_sqlite_v${SQLITE_VERSION}.sqlite`)
export default sqlite

async function prepare(database: Database): Promise<void> {
  const [{ version } = { version: 0 }] = await database.all<{ version: number }>(
    "SELECT schema_version AS version FROM pragma_schema_version"
  )
  // This pragma writes to the file, which fails on a full device. It must come before the first table.
  const pragmas = version === 0 ? ["auto_vacuum = INCREMENTAL", ...PRAGMAS] : PRAGMAS
  // Send all setup statements in one call, because each call is a round trip to the database's thread. No transaction
  // is used, since most pragmas do nothing inside one.
  await database.exec(
    [...pragmas.map(pragma => `PRAGMA ${pragma}`), ...TABLES.map(table => `CREATE ${table}`)].join(";")
  )
}

const removalOf = (keys: string[]): Statement => [
  "DELETE FROM kv WHERE key IN (SELECT value FROM json_each(?))",
  JSON.stringify(keys)
]

async function openItem({ item }: { item: string }): Promise<DriveItem | null> {
  const text = await open(item)
  return text === null ? null : (JSON.parse(text) as DriveItem)
}
