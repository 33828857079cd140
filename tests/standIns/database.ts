import SQLite from "better-sqlite3"
import type { Cell, Database, Prepare } from "@/device/database"

/**
 * Opens an in-memory database, so each test file starts with an empty one. A test that restarts the app in a process of its
 * own names a file instead.
 */
export async function openDatabase(_folder: string, _name: string, prepare: Prepare): Promise<Database> {
  const database = new SQLite(process.env.TEST_DATABASE ?? ":memory:")
  const all = <Row>(sql: string, parameters: Cell[]): Row[] => {
    const statement = database.prepare<Cell[], Row>(sql)
    if (statement.reader) return statement.all(...parameters)
    statement.run(...parameters)
    return []
  }
  const opened: Database = {
    run: async (sql, ...parameters) => Number(database.prepare(sql).run(...parameters).lastInsertRowid),
    all: async <Row>(sql: string, ...parameters: Cell[]) => all<Row>(sql, parameters),
    exec: async script => void database.exec(script),
    batch: async statements =>
      database.transaction(() => statements.forEach(([sql, ...parameters]) => all(sql, parameters)))()
  }
  await prepare(opened)
  return opened
}
