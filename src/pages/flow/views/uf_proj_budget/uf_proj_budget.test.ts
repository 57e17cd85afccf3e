import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee279c619140179c68a269823f6', 0],
  ['', 39],
])('shows the costs to all ways of cooperating but one: %s', async (hzfs, count) => {
  const { shown } = await openLayout(form, 'cost-estimate', { main: { hzfs } })
  expect(shown().filter(key => !key.endsWith('fs'))).toHaveLength(count)
})
