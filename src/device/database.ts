import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from "expo-sqlite"

export type Cell = string | number | Uint8Array | null
export type Statement = [sql: string, ...parameters: Cell[]]

/** Statements run one after the other, in the order of the calls. */
export interface Database {
  /** Returns the id of the inserted row. */
  run(...statement: Statement): Promise<number>
  all<Row>(...statement: Statement): Promise<Row[]>
  /** Runs several statements without parameters, outside a transaction. */
  exec(script: string): Promise<void>
  /** Runs the statements in one transaction, which is much faster than running them separately. */
  batch(statements: Statement[]): Promise<void>
}

/** A callback that creates a database's missing tables. */
export type Prepare = (database: Database) => Promise<void>

/**
 * Opens a database. Browsers keep the file in a folder of their own. A corrupt file is replaced with an empty database
 * as soon as a statement fails on it.
 */
export async function openDatabase(folder: string, name: string, prepare: Prepare): Promise<Database> {
  let file = await openDatabaseAsync(name, {}, folder)

  const withRecovery = async <T>(work: Work<T>): Promise<T> => {
    try {
      return await work(statementsOf(file))
    } catch (error) {
      if (!(await isDamaged(file))) throw error
      await file.closeAsync()
      await deleteDatabaseAsync(name, folder)
      file = await openDatabaseAsync(name, {}, folder)
      await prepare(statementsOf(file))
      return work(statementsOf(file))
    }
  }
  // Calls are queued, because an open transaction would include any statement that runs before it ends.
  let last: Promise<unknown> = Promise.resolve()
  const enqueue = <T>(work: Work<T>): Promise<T> => {
    const result = last.then(() => withRecovery(work))
    last = result.catch(() => {})
    return result
  }

  await enqueue(prepare).catch(async () => {
    // A full phone has no room for the memory that connections share. An exclusive connection needs none.
    await file.closeAsync()
    file = await openDatabaseAsync(name, {}, folder)
    await file.execAsync("PRAGMA locking_mode = EXCLUSIVE")
    await enqueue(prepare)
  })
  return {
    run: (...statement) => enqueue(database => database.run(...statement)),
    all: <Row>(...statement: Statement) => enqueue(database => database.all<Row>(...statement)),
    exec: script => enqueue(database => database.exec(script)),
    batch: statements => enqueue(database => database.batch(statements))
  }
}

type Work<T> = (database: Database) => Promise<T>

const statementsOf = (file: SQLiteDatabase): Database => ({
  run: async (sql, ...parameters) => (await file.runAsync(sql, parameters)).lastInsertRowId,
  all: <Row>(sql: string, ...parameters: Cell[]) => file.getAllAsync<Row>(sql, parameters),
  exec: script => file.execAsync(script),
  batch: statements =>
    file.withTransactionAsync(async () => {
      for (const [sql, ...parameters] of statements) await file.runAsync(sql, parameters)
    })
})

/** Runs an integrity check, because errors in the browser do not say why a statement failed. */
async function isDamaged(file: SQLiteDatabase): Promise<boolean> {
  try {
    const [found] = await file.getAllAsync<{ quick_check: string }>("PRAGMA quick_check(1)")
    return found?.quick_check !== "ok"
  } catch (error) {
    return /code 26\b|not a database|malformed/i.test(String(error))
  }
}
