import SQLite from "better-sqlite3"
import type { Cell, Database } from "@/device/database"

/** In memory, so each test file starts with an empty one. */
export async function openDatabase(): Promise<Database> {
  const database = new SQLite(":memory:")
  const run = (sql: string, parameters: Cell[]) => {
    const statement = database.prepare(sql)
    if (!statement.reader) return Number(statement.run(parameters).lastInsertRowid)
    statement.all(parameters)
    return 0
  }
  return {
    run: async (sql, ...parameters) => run(sql, parameters),
    all: async <Row>(sql: string, ...parameters: Cell[]) => database.prepare<Cell[], Row>(sql).all(...parameters),
    batch: async statements =>
      database.transaction(() => statements.forEach(([sql, ...parameters]) => run(sql, parameters)))()
  }
}
