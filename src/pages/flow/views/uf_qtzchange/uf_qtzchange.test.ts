import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee276dc68b70176e0f4e7683249,8a8acee276dc68b70176e0f4e768324b', ['newphone', 'newjlsfphone']],
  ['other,8a8acee276dc68b70176e0f4e768324a', ['newfxsphone']],
  ['', []],
])('shows the groups of the chosen changes: %s', async (xgtype, phones) => {
  const { shown } = await openLayout(form, 'any', { main: { xgtype } })
  expect(shown().filter(key => /^new.*phone$/.test(key))).toEqual(phones)
})
