import { listOf } from '../definition/form'
import type { List } from '../definition/page'

/** An option, one of several, or a test such as `isYes`. */
export type Wanted = List<string> | ((value: string) => boolean)

/** Whether a value is the wanted one; of several ticked options one is enough. */
export const holds = (value: string, wanted: Wanted) =>
  typeof wanted === 'function' ? wanted(value) : listOf(wanted).some(option => value.split(',').includes(option))

/** Every value but this option, an empty one too. */
export const otherThan = (option: string) => (value: string) => value !== option

/** Several options as one case: `{ [anyOf(bidding, direct)]: 'supplier' }`. */
export const anyOf = (...options: string[]) => options.join()

/** What the cases say for a value. */
export const casesOf = <X>(value: string, cases: Record<string, X>) =>
  Object.entries(cases)
    .filter(([options]) => holds(value, options.split(',')))
    .map(([, said]) => said)
