import type { Table } from '../table'

/** The insurances of the staff's own cars. */
export const table: Table = { columns: ['requestid', 'applier', 'enddate', 'updatetime'] }
