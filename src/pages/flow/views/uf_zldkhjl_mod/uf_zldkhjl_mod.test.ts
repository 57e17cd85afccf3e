import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee27d5a5645017d5af17a081cb9', ['bgtype', 'oldstate', 'newstate', 'qjbz', 'fj']],
  ['another', ['bgtype']],
])('shows the states only when they are what changes: %s', async (bgtype, keys) => {
  const { shown } = await openLayout(form, '8a8acee272797f5001727a0e7494130c', { main: { bgtype } })
  expect(shown()).toEqual(keys)
})
