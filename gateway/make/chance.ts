import { createHash } from 'node:crypto'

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
