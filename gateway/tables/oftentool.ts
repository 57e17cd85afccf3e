import type { Table } from '../table'

/** The tools that a person chose, in his order: ids joined by ",". */
export const table: Table = { columns: ['person', 'tools'] }
