import { listOf } from '../definition/form'
import type { List, Tell } from '../definition/page'
import { num } from '../definition/values'
import type { AnyForm, HasRows, Holds, Shared } from './needs'
import { holds, type Wanted } from './options'

type Refuses = Pick<AnyForm, 'refuseIf'>

/** Refuses while one of the fields is empty, whether it shows or not. */
export const given =
  <K extends string>(keys: List<K>, message: string, tell?: Tell): Shared<Holds<K> & Refuses> =>
  ({ formData, refuseIf }) => {
    for (const key of listOf(keys)) refuseIf(!formData[key], message, tell)
  }

/** Refuses a text that is shorter, an empty one too. */
export const minLength =
  <K extends string>(key: K, least: number, message: string, tell?: Tell): Shared<Holds<K> & Refuses> =>
  ({ formData, refuseIf }) =>
    refuseIf(formData[key].length < least, message, tell)

/** Refuses a greater number; what is no number passes. */
export const atMost =
  <K extends string>(key: K, most: number, message: string, tell?: Tell): Shared<Holds<K> & Refuses> =>
  ({ formData, refuseIf }) =>
    refuseIf(num(formData[key]) > most, message, tell)

/** Refuses when one of the fields holds its answer. */
export const refuseAnswers =
  <K extends string>(answers: Record<K, Wanted>, message: string, tell?: Tell): Shared<Holds<K> & Refuses> =>
  ({ formData, refuseIf }) => {
    for (const key in answers) refuseIf(holds(formData[key], answers[key]), message, tell)
  }

/** Refuses a sub-table without rows. */
export const needRows =
  <T extends string>(table: T, message: string, tell?: Tell): Shared<HasRows<T> & Refuses> =>
  ({ rows, refuseIf }) =>
    refuseIf(!rows(table).length, message, tell)

/** Refuses the first row in which a text is shorter; the message is given its number, from 1. */
export const rowsMinLength =
  <T extends string, C extends string>(
    table: T,
    column: C,
    least: number,
    message: (row: number) => string,
    tell?: Tell,
  ): Shared<HasRows<T, C> & Refuses> =>
  ({ rows, refuseIf }) =>
    rows(table).forEach((row, n) => refuseIf(row[column].length < least, message(n + 1), tell))

/** Refuses when a look-up finds a record. */
export const refuseIfFound =
  <P extends Refuses>(ask: (page: P) => Promise<unknown[]>, message: string, tell?: Tell) =>
  async (page: P) =>
    page.refuseIf((await ask(page)).length > 0, message, tell)
