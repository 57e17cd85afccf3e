import { fixed, plus, sum } from '../definition/values'
import type { HasRows, Holds, Shared } from './needs'

/** The whole number at the start of a text; without one, 0. */
export const whole = (text: string) => parseInt(text, 10) || 0

/** Writes a result, unless the field holds that number already in another spelling: that would be saved as a change. */
function put<K extends string>(record: Record<K, string>, key: K, result: string, decimals?: number) {
  if (decimals !== undefined) record[key] = fixed(result, decimals)
  else if (!record[key] || plus(record[key]) !== plus(result)) record[key] = result
}

/** Adds up columns of a sub-table, each into its field. */
export const sumColumns =
  <T extends string, const C extends Record<string, string>>(
    table: T,
    totals: C,
    decimals?: number,
  ): Shared<HasRows<T, keyof C & string> & Holds<C[keyof C]>> =>
  ({ formData, rows }) => {
    for (const column in totals) put<C[keyof C]>(formData, totals[column], sum(rows(table), column), decimals)
  }

type Arithmetic = (...operands: string[]) => string

/** Computes a field from others: `compute('total', ['fare', 'hotel'], plus)`. */
export const compute =
  <K extends string, O extends string>(key: K, operands: readonly O[], how: Arithmetic, decimals?: number): Shared<Holds<K | O>> =>
  ({ formData }) =>
    put(formData, key, how(...operands.map(operand => formData[operand])), decimals)
