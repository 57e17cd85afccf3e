import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [{ byamount: '10', yshgamount: '4', thamount: '3', bfkc: '2', fhkc: '1' }, true],
  [{ byamount: '10', yshgamount: '9' }, false],
  [{ byamount: '10', yshgamount: '12', thamount: '-2' }, false],
  [{ byamount: '0' }, true],
  [{ byamount: '' }, false],
  [{ byamount: '5', thamount: '2.5', bfkc: '2.5' }, false],
  [{ byamount: '3', fhkc: '3.9' }, true],
])('%j balances: %s', async (quantities, balances) => {
  const { submit, said } = await openLayout(form, '8a8ad0944db3d3e3014de6a2cf183e3e', { main: { reason: '色差', ...quantities } })
  expect([await submit(), said]).toEqual([balances, balances ? [] : ['数量总和与报验数量不一致，请重新填写']])
})
