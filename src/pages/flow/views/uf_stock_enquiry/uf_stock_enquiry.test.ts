import { expect, it, vi } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const refused = () => Promise.reject(new Error('refused'))
async function open(lookups = {}) {
  const confirmedPrices = vi.fn<(...values: string[]) => void>()
  const uf_stock_enquiry_sub = [
    { id: 'a', subno: 1, busprice: 10, shipprice: 0, qyprice: 3, hyprice: 0 },
    { id: 'b', subno: 2, busprice: 8, shipprice: 7, qyprice: 4, hyprice: 4 },
  ]
  const opened = await openLayout(form, '8a8ad09441f05c060141f77a16ba4f6e', {
    tables: { uf_stock_enquiry_sub },
    lookups: { serverTime: () => '2024-05-01 13:05:00', confirmedPrices, ...lookups },
  })
  return { ...opened, lines: opened.formData.uf_stock_enquiry_sub, stored: () => confirmedPrices.mock.calls.map(String) }
}

it.each([
  ['from the quotes', {}, ['1,10,0', '2,8,7'], ['10', '7']],
  ["as stored, without the server's time", { serverTime: refused }, ['1,3,0', '2,4,4'], ['3', '4']],
])('starts the confirmed prices and stores them: %s', async (_, lookups, prices, inForce) => {
  const { submit, stored, lines } = await open(lookups)
  expect([await submit(), stored()]).toEqual([true, prices])
  expect(lines).toMatchObject(inForce.map(dutyprice => ({ dutyprice })))
})

it.each([
  [{ hyprice: '' }, '请填写确认价!'],
  [{ begindate: '2024-05-01' }, '有效起始日不能大于有效截止日！'],
  [{ qyprice: '11' }, '确认价不能大于供应商报价！'],
])('stores no line while one is wrong: %o', async (values, message) => {
  const { submit, stored, lines, edit, said } = await open()
  await edit(values, lines[1])
  expect([await submit(), said, stored()]).toEqual([false, [message], []])
})

it('is not submitted when a price could not be stored', async () => {
  const { submit, saved } = await open({ confirmedPrices: refused })
  expect([await submit(), saved]).toEqual([false, []])
})
