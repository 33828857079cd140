import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from "expo-sqlite"

export type Cell = string | number | Uint8Array | null
export type Statement = [sql: string, ...parameters: Cell[]]

/** Statements run one after the other, in the order of the calls. */
export interface Database {
  /** Answers the id of the inserted row. */
  run(...statement: Statement): Promise<number>
  all<Row>(...statement: Statement): Promise<Row[]>
  /** Runs several statements without parameters, outside a transaction. */
  exec(script: string): Promise<void>
  /** All or nothing, and far faster than one by one. */
  batch(statements: Statement[]): Promise<void>
}

/** Makes the tables that are missing. */
export type Prepare = (database: Database) => Promise<void>

/** Browsers keep the file in a folder of their own. A damaged file gives way to an empty one, whenever it is noticed. */
export async function openDatabase(folder: string, name: string, prepare: Prepare): Promise<Database> {
  let file = await openDatabaseAsync(name, {}, folder)

  const orAnew = async <T>(work: Work<T>): Promise<T> => {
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
  // A transaction takes in whatever runs before its end, so nothing else may.
  let last: Promise<unknown> = Promise.resolve()
  const inTurn = <T>(work: Work<T>): Promise<T> => {
    const turn = last.then(() => orAnew(work))
    last = turn.catch(() => {})
    return turn
  }

  await inTurn(prepare)
  return {
    run: (...statement) => inTurn(database => database.run(...statement)),
    all: <Row>(...statement: Statement) => inTurn(database => database.all<Row>(...statement)),
    exec: script => inTurn(database => database.exec(script)),
    batch: statements => inTurn(database => database.batch(statements))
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

/** Browsers do not say why a statement failed. */
async function isDamaged(file: SQLiteDatabase): Promise<boolean> {
  try {
    const [found] = await file.getAllAsync<{ quick_check: string }>("PRAGMA quick_check(1)")
    return found?.quick_check !== "ok"
  } catch (error) {
    return /code 26\b|not a database|malformed/i.test(String(error))
  }
}
