import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['rounds each share', '300', '004', ['10'], '3.33'],
  ['rounds the running sum', '100', '087', ['10.004', '5.003', ''], '15.00'],
  ['has nothing to deduct', '300', '007', ['10'], '0'],
  ['has no total', '0', '004', ['10'], '7'],
])('spreads the input tax: %s', async (_, hjje1, fplxdm, taxes, inputtax) => {
  const uf_fpqd = taxes.map((tax, n) => ({ id: `invoice${n}`, fplxdm, tax }))
  const tables = { uf_fpqd, uf_prom_detail: [{ id: 'a', czfy: '100', inputtax: '7' }] }
  const { formData } = await openLayout(form, 'input-tax', { main: { hjje1 }, tables })
  expect(formData.uf_prom_detail[0].inputtax).toBe(inputtax)
})
