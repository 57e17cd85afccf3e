import { createHash } from 'node:crypto'
import { now } from '../../src/utils/dates'

/** The same number for the same words: sample data look mixed and are the same each time. */
export function numberFrom(...words: (string | number)[]): number {
  let number = 2_166_136_261
  for (const character of words.join('/')) number = Math.imul(number ^ character.codePointAt(0)!, 16_777_619)
  // Without this the last bits would hardly mix.
  return (number ^ (number >>> 15)) >>> 0
}
export const oneOf = <X>(list: readonly X[], ...words: (string | number)[]): X => list[numberFrom(...words) % list.length]!

/** An id as the server makes them, the same for the same words. */
export const idFrom = (...words: string[]) => createHash('md5').update(words.join('/')).digest('hex')

const minute = 60_000
/** Some moment in office hours so many days ago, and never one to come. */
export function moment(daysAgo: number, seed: string): string {
  const n = numberFrom(seed)
  const date = new Date()
  date.setDate(date.getDate() - daysAgo)
  date.setHours(8 + (n % 10), n % 60, n % 59)
  return now(new Date(Math.min(date.getTime(), Date.now() - (2 + (n % 50)) * minute)))
}
