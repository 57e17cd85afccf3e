import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee279545dac01795461c8590272', 'bqbsamount'],
  ['8a8acee279545dac01795461c8590271', 'jsbsamount'],
  ['8a8acee279545dac01795461c8590273', 'jsamount zbjamount zbq ysdate'],
  ['', 'bqbsamount jsbsamount jsamount zbjamount zbq ysdate'],
])('shows the amounts of the fee type, and all without one: %s', async (feetype, keys) => {
  const { shown } = await openLayout(form, 'any', { main: { feetype } })
  expect(shown().join(' ')).toBe(`feetype ${keys}`)
})
