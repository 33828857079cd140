import SQLite from "better-sqlite3"

export type Value = string | number | null | Uint8Array
type Named = Record<string, Value>
type Statement = SQLite.Statement<(Value | Named)[]>

/** A thin SQLite wrapper that caches prepared statements. Named parameters ("@uuid") are passed as one object. */
export class Database {
  private readonly sqlite: SQLite.Database
  private readonly statements = new Map<string, Statement>()

  constructor(path: string) {
    // Fail at once if another process has the database open, because it never releases its exclusive lock.
    this.sqlite = new SQLite(path, { timeout: 0 })
    this.sqlite.pragma("locking_mode = EXCLUSIVE")
    this.sqlite.pragma("journal_mode = WAL")
    this.sqlite.pragma("synchronous = NORMAL")
    this.sqlite.pragma("foreign_keys = ON")
    this.sqlite.exec("BEGIN EXCLUSIVE; COMMIT")
  }

  execute(script: string): void {
    this.sqlite.exec(script)
  }

  /** Returns the first row of a query. The row type is supplied by the caller and is not checked. */
  one<Row>(sql: string, ...values: (Value | Named)[]): Row | undefined {
    return this.prepare(sql).get(...values) as Row | undefined
  }

  all<Row>(sql: string, ...values: (Value | Named)[]): Row[] {
    return this.prepare(sql).all(...values) as Row[]
  }

  /** Runs a statement and returns the number of changed rows. */
  run(sql: string, ...values: (Value | Named)[]): number {
    return this.prepare(sql).run(...values).changes
  }

  insert(table: string, row: Named): void {
    const names = Object.keys(row)
    this.run(`INSERT INTO ${table} (${names.join(", ")}) VALUES (${names.map(name => `@${name}`).join(", ")})`, row)
  }

  /** Runs `work` in a transaction and rolls back if it throws. */
  transaction<Result>(work: () => Result): Result {
    this.run("BEGIN")
    try {
      const result = work()
      this.run("COMMIT")
      return result
    } catch (error) {
      // Roll back only if the transaction is still open, because SQLite does so by itself after errors such as a full
      // disk.
      if (this.sqlite.inTransaction) this.run("ROLLBACK")
      throw error
    }
  }

  close(): void {
    this.sqlite.close()
  }

  private prepare(sql: string): Statement {
    const known = this.statements.get(sql)
    if (known) return known
    const statement: Statement = this.sqlite.prepare(sql)
    this.statements.set(sql, statement)
    return statement
  }
}
