import { afterAll, expect, test } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { faults } from '@gateway/folder'
import type { Statement } from '@gateway/lookup'
import { lookups as catalogue } from '@gateway/lookups'

const backend = makeBackend()
afterAll(() => backend.close())

test('every folder loads, and none contradicts another', () => expect([...faults]).toEqual([]))

const lookups = Object.entries(catalogue).flatMap(([form, list]) =>
  Object.entries(list as Record<string, unknown>)
    .filter((entry): entry is [string, (...params: unknown[]) => Statement<string, unknown>] => typeof entry[1] === 'function')
    .map(([name, lookup]) => ({ form, name, lookup })),
)

/** What a look-up may be given: texts and lists, in every mixture. */
const mixtures = (count: number): unknown[][] =>
  count ? mixtures(count - 1).flatMap(others => [['2024-01-01'], '2024-01-01'].map(one => [...others, one])) : [[]]

test.each(lookups)('$form.$name fits the tables', ({ lookup }) => {
  const faults = mixtures(lookup.length).map(params => {
    try {
      const { text, values } = lookup(...params)
      backend.db.all(`explain ${text}`, ...values.map(() => ''))
    } catch (fault) {
      return String(fault)
    }
  })
  expect(faults).toContain(undefined)
})
