export const keysOf = <R extends object>(record: R) => Object.keys(record) as (keyof R & string)[]

/** Columns as layouts name them: `table.column`. */
export const columnKeys = <T extends string, C extends string>(table: T, columns: readonly C[]) =>
  columns.map(column => `${table}.${column}` as const)

/** The same value under each of the keys. */
export const each = <K extends string, V>(keys: readonly K[], value: V) => Object.fromEntries(keys.map(key => [key, value])) as Record<K, V>

export const pick = <V, K extends keyof V>(values: V, ...keys: K[]) => Object.fromEntries(keys.map(key => [key, values[key]])) as Pick<V, K>
