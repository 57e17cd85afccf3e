import type { Table } from '../table'

/** The numbers of the banks that keep accounts. */
export const banks: Record<string, string> = { pudong: '103290040013', changzhou: '102304060021' }

export const table: Table = { rows: Object.entries(banks).map(([requestid, banknumber]) => ({ requestid, banknumber })) }
