import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad094515b9b750151a840124a4d9d', ['returntime', 'reurnnote']],
  ['copy', []],
  ['', []],
])('tells of the return only when originals are borrowed: "%s"', async (jieyueleixing, keys) => {
  const { shown } = await openLayout(form, '8a8ad094515b9b750151a83da39c4d8f', { main: { jieyueleixing } })
  expect(shown().filter(key => ['returntime', 'reurnnote'].includes(key))).toEqual(keys)
})
