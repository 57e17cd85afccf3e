import type { Table } from '../table'

/** Who registered his own car for the company's business. */
export const table: Table = { columns: ['requestid', 'applier'] }
