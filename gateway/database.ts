import sqlite from 'node-sqlite3-wasm'

type Value = string | number | null | Uint8Array
export type Record_ = Record<string, any>

/** SQLite with values always bound. */
export class Database {
  private readonly file: InstanceType<typeof sqlite.Database>
  /** Without a path the database lives in memory. */
  constructor(path?: string) {
    this.file = new sqlite.Database(path)
  }

  all<Row = Record_>(statement: string, ...values: Value[]): Row[] {
    return this.file.all(statement, values) as Row[]
  }
  get<Row = Record_>(statement: string, ...values: Value[]): Row | undefined {
    return (this.file.get(statement, values) ?? undefined) as Row | undefined
  }
  /** Gives the number of changed rows. */
  run(statement: string, ...values: Value[]): number {
    return this.file.run(statement, values).changes
  }
  /** Several statements without values. */
  define(statements: string) {
    this.file.exec(statements)
  }
  /** Makes a function that statements may call. */
  function(name: string, work: (...values: any[]) => Value) {
    this.file.function(name, work)
  }

  /** Adds rows; columns that a row leaves out stay empty. `clash` says what becomes of one that is there already. */
  insert(table: string, rows: Record_[], clash: '' | 'or ignore' | 'or replace' = '') {
    let text = ''
    let statement: ReturnType<typeof this.file.prepare> | undefined
    try {
      for (const row of rows) {
        const columns = Object.keys(row)
        const needed = `insert ${clash} into ${name(table)} (${columns.map(name).join()}) values (${columns.map(() => '?').join()})`
        if (needed !== text) {
          statement?.finalize()
          statement = this.file.prepare((text = needed))
        }
        statement!.run(Object.values(row) as Value[])
      }
    } finally {
      statement?.finalize()
    }
  }

  /** All of it or nothing. */
  together<Result>(work: () => Result): Result {
    if (this.file.inTransaction) return work()
    this.file.exec('begin')
    try {
      const result = work()
      this.file.exec('commit')
      return result
    } catch (fault) {
      this.file.exec('rollback')
      throw fault
    }
  }
  close() {
    this.file.close()
  }
}

/** A table's or column's name inside a statement. */
export const name = (text: string) => `"${text.replaceAll('"', '""')}"`
