import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee27f6289af017f6c6b160c4ad1', '8a8acee27f53b720017fcf1247ee0bde', true],
  ['8a8acee27f6289af017f6c6b160c4ad1', 'another', false],
  ['8a8acee27f53b720017fb04fe3cd009f', '', false],
  ['8a8acee27f53b720017fb03f12917f6e', '8a8acee27f53b720017fcf1247ee0bde', false],
])('%s with the suggestion "%s" shows whether the study is carried out: %s', async (layout, sfkzx, shows) => {
  const { shown } = await openLayout(form, layout, { main: { sfkzx } })
  expect(shown().includes('sftybzx')).toBe(shows)
})
