import Big from 'big.js'
import { yesNoLists } from './fields'

/** Forms compute with dates, too. */
export { daysAfter, daysBetween, now, onTheClock, today } from '../../utils/dates'

type Text = string | number | undefined | null

/** The number at the start of a text; empty reads as 0, anything else as no number. */
export const num = (text: Text) => (text === '' || text == null ? 0 : parseFloat(String(text)))
/** The same number with all its digits. */
const exact = (text: Text) => new Big(Number.isFinite(num(text)) ? (/-?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?/i.exec(String(text))?.[0] ?? 0) : 0)

/** Exact sums as texts; what is no number adds nothing. */
export const plus = (...texts: Text[]) => texts.reduce((sum: Big, text) => sum.plus(exact(text)), new Big(0)).toFixed()
export const minus = (a: Text, b: Text) => exact(a).minus(exact(b)).toFixed()
export const times = (...texts: Text[]) => texts.reduce((product: Big, text) => product.times(exact(text)), new Big(1)).toFixed()
/** Exact to far behind the decimal point; `b` must not be 0. */
export const over = (a: Text, b: Text) => exact(a).div(exact(b)).toFixed()
export const sum = <K extends string>(rows: Record<K, string>[], column: K) => plus(...rows.map(row => row[column]))
/** Of one number at least. */
export const mean = (...texts: Text[]) => over(plus(...texts), texts.length)
/** Rounded half away from zero. */
export const fixed = (text: Text, decimals: number) => exact(text).round(decimals).toFixed(decimals)
/** The same without zeros at the end. */
export const rounded = (text: Text, decimals: number) => plus(fixed(text, decimals))

export const isYes = (id: string) => Object.values(yesNoLists).some(list => list.yes === id)
export const isNo = (id: string) => Object.values(yesNoLists).some(list => list.no === id)
