import type { Database } from '../database'

/**
 * The tables that these statements read or write, each with the columns that they name. A column without its table in front counts for each
 * table of the statement that has it.
 */
export function tablesIn(db: Database, statements: string[]) {
  const columnsOf = new Map<string, string[]>()
  for (const { name } of db.all("select lower(name) as name from sqlite_master where type in ('table', 'view')"))
    columnsOf.set(
      name,
      db.all('select lower(name) as name from pragma_table_info(?)', name).map(column => column.name),
    )

  const named = new Map<string, Set<string>>()
  for (const statement of statements) {
    const text = statement.toLowerCase().replaceAll(/'[^']*'/g, '')
    const tables = new Map<string, string>()
    for (const [, table, alias = table] of text.matchAll(/(?:\b(?:from|join|update|into)\b|,)\s*(\w+)(?:\s+(?:as\s+)?(\w+))?/g))
      if (columnsOf.has(table!)) for (const name of [table!, alias!]) tables.set(name, table!)
    for (const table of tables.values()) if (!named.has(table)) named.set(table, new Set())
    for (const [, owner, column] of text.matchAll(/(?:\b(\w+)\.)?\b(\w+)\b(?![.(])/g))
      for (const table of new Set(owner ? [tables.get(owner) ?? ''] : tables.values()))
        if (columnsOf.get(table)?.includes(column!)) named.get(table)!.add(column!)
  }
  return [...named]
    .map(([table, columns]) => ({ table, columns: [...columns].toSorted() }))
    .toSorted((one, other) => (one.table < other.table ? -1 : 1))
}
