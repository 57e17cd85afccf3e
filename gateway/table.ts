/** A table with its rows, or a view over other tables. */
export type Table = { columns: string[]; rows: Record<string, string | number | null>[] } | { view: string }
