import { expect, it } from 'vitest'
import { each } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'
import { costKeys } from './costs'

it.each([
  ['8a8acee279c619140179c68a269823f6', 0],
  ['', 39],
])('shows the costs to all ways of cooperating but one: %s', async (hzfs, count) => {
  const { shown } = await openLayout(form, 'any', { main: { ...each(costKeys, '1'), hzfs } })
  expect(shown().filter(key => !key.endsWith('fs'))).toHaveLength(count)
})
