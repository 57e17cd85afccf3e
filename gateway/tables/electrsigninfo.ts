import type { Table } from '../table'

/** How far the electronic signing of a contract has come; `htcano` is the contract's number. */
export const table: Table = { columns: ['htcano', 'signid', 'isfinish', 'signrtncode', 'persigncode', 'isdelete', 'downflag', 'newflag'] }
