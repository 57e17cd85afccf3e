import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['12', ['300', '60'], '240.00'],
  ['12.9', ['100'], '66.67'],
  ['', ['360', '', '未知'], '360.00'],
  ['36', ['360'], '0'],
  ['40', ['360'], '0'],
  ['1', [], '0'],
])('after "%s" months, items of %j cost %s', async (kdzj, amounts, cutmoney) => {
  const tables = { uf_transdesrecycle: amounts.map((wzcmoney, n) => ({ id: `row${n}`, wzcmoney })) }
  const { submit, saved } = await openLayout(form, 'deduction', { main: { lcid: 'HS1', kdzj }, tables })
  await submit()
  expect(saved[0]!.at(-1)!.columns).toContainEqual(expect.objectContaining({ cutmoney }))
})

it('asks for the account only while the deduction is charged to it', async () => {
  const { shown, edit } = await openLayout(form, 'deduction')
  const account = () => shown().filter(key => /cusaccount|financedept/.test(key))
  expect(account()).toEqual([])
  await edit({ iscut: '8a8ad094581fd5b40158953408070c98' })
  expect(account()).toEqual(['cusaccount!', 'financedept?'])
})

it.each([
  ['8a8ad094581fd5b40158952255630c7d', ['customerin', 'newzmd']],
  ['', []],
])('shows the receiver for a transfer only: "%s"', async (dealtype, receiver) => {
  const { shown } = await openLayout(form, 'deal-type', { main: { dealtype, newzmd: 'store' } })
  expect(shown().filter(key => /customerin|newzmd/.test(key))).toEqual(receiver)
})
