import SQLite from "better-sqlite3"

export type Value = string | number | null | Uint8Array
type Named = Record<string, Value>
type Statement = SQLite.Statement<(Value | Named)[]>

/** SQLite with a few words less. Statements are prepared once; named values ("@uuid") come as one record. */
export class Database {
  private readonly sqlite: SQLite.Database
  private readonly statements = new Map<string, Statement>()

  constructor(path: string) {
    // A second process gets its answer at once: the first one never lets go.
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

  /** SQL has no types that reach us: whoever writes the statement names its row. */
  one<Row>(sql: string, ...values: (Value | Named)[]): Row | undefined {
    return this.prepare(sql).get(...values) as Row | undefined
  }

  all<Row>(sql: string, ...values: (Value | Named)[]): Row[] {
    return this.prepare(sql).all(...values) as Row[]
  }

  /** Answers how many rows were changed. */
  run(sql: string, ...values: (Value | Named)[]): number {
    return this.prepare(sql).run(...values).changes
  }

  insert(table: string, row: Named): void {
    const names = Object.keys(row)
    this.run(`INSERT INTO ${table} (${names.join(", ")}) VALUES (${names.map(name => `@${name}`).join(", ")})`, row)
  }

  /** All of it or nothing. */
  transaction<Result>(work: () => Result): Result {
    this.run("BEGIN")
    try {
      const result = work()
      this.run("COMMIT")
      return result
    } catch (error) {
      // A full disk has ended it already.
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
