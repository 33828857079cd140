import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from "expo-sqlite"

export type Cell = string | number | null
export type Statement = [sql: string, ...parameters: Cell[]]

/** Statements run one after the other, in the order of the calls. */
export interface Database {
  /** Answers the id of the inserted row. */
  run(...statement: Statement): Promise<number>
  all<Row>(...statement: Statement): Promise<Row[]>
  /** All or nothing, and far faster than one by one. */
  batch(statements: Statement[]): Promise<void>
}

/** Browsers keep the file in a folder of their own. A damaged file gives way to an empty one. */
export async function openDatabase(folder: string, name: string): Promise<Database> {
  const database = await openSound(folder, name)
  // A transaction takes in whatever runs before its end, so nothing else may.
  let last: Promise<unknown> = Promise.resolve()
  const inTurn = <T>(work: () => Promise<T>): Promise<T> => {
    const turn = last.then(work)
    last = turn.catch(() => {})
    return turn
  }
  return {
    run: (sql, ...parameters) => inTurn(async () => (await database.runAsync(sql, parameters)).lastInsertRowId),
    all: <Row>(sql: string, ...parameters: Cell[]) => inTurn(() => database.getAllAsync<Row>(sql, parameters)),
    batch: statements =>
      inTurn(() =>
        database.withTransactionAsync(async () => {
          for (const [sql, ...parameters] of statements) await database.runAsync(sql, parameters)
        })
      )
  }
}

async function openSound(folder: string, name: string): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync(name, {}, folder)
  try {
    // Opening alone reads nothing.
    await database.execAsync("PRAGMA schema_version")
    return database
  } catch (error) {
    if (!/code 26\b|not a database|malformed/i.test(String(error))) throw error
    await database.closeAsync()
    await deleteDatabaseAsync(name, folder)
    return openDatabaseAsync(name, {}, folder)
  }
}
