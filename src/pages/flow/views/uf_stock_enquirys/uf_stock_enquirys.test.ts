import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const line = (qyprice: string, hyprice: string) => ({ id: qyprice + hyprice, busprice: '5', shipprice: '5', qyprice, hyprice })
it.each([
  ['the last line', [line('3', '5'), line('4', '0')], '4', []],
  ['no lines', [], '6', []],
  ['above the quote', [line('3', '5'), line('4', '5.01')], '6', ['确认价不能大于公司报价！']],
])('takes the price of the request from its lines: %s', async (_, uf_stock_enquirys_sub, price, told) => {
  const script = { main: { hsprice: '6' }, tables: { uf_stock_enquirys_sub } }
  const { submit, formData, said } = await openLayout(form, '8a8ad09441f05c060141f75fe6cf49f1', script)
  expect([await submit(), formData.hsprice, said]).toEqual([!told.length, price, told])
})
