import type { Table } from '../table'

/** The prepayments that requests have named. */
export const table: Table = { columns: ['requestid', 'prepayno'] }
