type Row = Record<string, string | number | null>

/** A table that look-ups read, or a view over other tables. A column holds numbers when its first row does, texts otherwise. */
export type Table = { columns?: string[]; rows?: Row[] } | { view: string }
