import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { subsidies } from '.'

it.each([
  [subsidies.vehicle, ['uf_subsidy_car', 'uf_productshare']],
  ['', []],
])('shows the rows of subsidy "%s"', async (feetype, expected) => {
  const { shown } = await openLayout(form, 'any', { main: { feetype } })
  expect(shown().filter(key => key.startsWith('uf_'))).toEqual(expected)
})

it.each([
  ['12345.67', [40, 35, 25], ['4938.67', '4321', '3086']],
  ['1000', [30], ['1000.00']],
  ['100', [0, 60, 60], ['-20.00', '60', '60']],
  ['', [50, 50], ['0.00', '0']],
])('splits a new total of "%s" by %o', async (thisfeetotal, shares, expected) => {
  const uf_productshare = shares.map((sharescale, n) => ({ id: `row${n}`, sharescale, sharemoney: '7' }))
  const { formData, edit } = await openLayout(form, 'split-total', { main: { thisfeetotal: '50' }, tables: { uf_productshare } })
  const amounts = () => formData.uf_productshare.map((row: { sharemoney: string }) => row.sharemoney)
  expect(amounts()).toEqual(shares.map(() => '7'))
  await edit({ thisfeetotal })
  expect(amounts()).toEqual(expected)
})
