import { expect, it, vi } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const uf_stock_rates_sub = [{ qyselected: '1' }, { qyselected: '1', hyselected: '1' }, { qyselected2: '1' }].map((ticks, at) => {
  const n = at + 1
  return { id: `l${n}`, subno: n, price: `${n}9`, qyprice: `${n}1`, hyprice: `${n}2`, enterprice: n === 1 ? '0' : '', ...ticks }
})
async function open(layout: string, script = {}) {
  const opened = await openLayout(form, layout, { tables: { uf_stock_rates_sub }, ...script })
  const column = (key: string) => opened.formData.uf_stock_rates_sub.map((line: Record<string, string>) => line[key]).join()
  return { ...opened, column }
}

it.each([
  [
    '8a8ace588648afb00186496af2f513a4',
    'agreeAllHyFn',
    { qyselected2: ',,', hyselected2: '1,1,1', hyselected: '1,1,1', enterprice: '12,22,32', price: '19,29,39' },
  ],
  ['8a8ad09441f05c060141f7f7e5f1656c', 'agreeAllQyFn', { qyselected3: '1,1,1', enterprice: '11,21,31', price: '19,29,39' }],
  ['8a8ad09441f05c060141f7fbd7f46667', 'agreeAllQyFn', { qyselected: '1,1,1', hyselected: ',,', price: '11,21,31' }],
  ['8a8ad09441f05c060141f7fbd7f46667', 'agreeMinisterFn', { enterprice: ',,31', price: '19,29,31' }],
  ['8a8acee28021630201802692330d50fe', 'agreeAllHyFn', { qyselected: '0,0,1', hyselected: '0,0,0', enterprice: ',,31', price: '19,29,31' }],
])('only the final choice comes into force: %s %s', async (layout, button, columns) => {
  const { page, submit, column } = await open(layout)
  await page.press(button)
  expect(await submit()).toBe(true)
  for (const [key, values] of Object.entries(columns)) expect(column(key), key).toBe(values)
})

const afterChoice = (linePrice: (...values: string[]) => unknown, currentnode = 'node') =>
  open('8a8ad09441f05c060141f802005e67a3', {
    lookups: { linePrice },
    endpoints: { getApprovalTodoList: ({ current }: { current: number }) => (current > 1 ? [] : [{ requestid: 'request', currentnode }]) },
  })

it.each([
  ['waits here', 'node', ['1,11', '2,22'], '11,22,39'],
  ['has moved on', 'later', [], '19,29,39'],
])('opening stores the chosen prices of a request that %s', async (_, waitsAt, stored, prices) => {
  const linePrice = vi.fn<(...values: string[]) => void>()
  const { column } = await afterChoice(linePrice, waitsAt)
  expect([linePrice.mock.calls.map(String), column('price')]).toEqual([stored, prices])
})

it.each([
  ['提交', 0],
  ['退回', 1],
])('a price that was entered by hand is in force after the final choice, and stays when the request is opened: %s', async (done, asked) => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: done }] }) }
  const byHand = { ...uf_stock_rates_sub[0], enterprice: '5' }
  const decided = await open('8a8ad09441f05c060141f7fbd7f46667', { tables: { uf_stock_rates_sub: [byHand] }, endpoints })
  expect([await decided.submit(), decided.said.length]).toEqual([true, asked])
  const tables = { uf_stock_rates_sub: decided.formData.uf_stock_rates_sub }
  const { column } = await open('8a8ad09441f05c060141f802005e67a3', { tables, endpoints })
  expect([column('price'), column('enterprice')]).toEqual(['5', '5'])
})

it('a price that could not be stored stops the submission', async () => {
  const { column, submit } = await afterChoice(() => Promise.reject(new Error('refused')))
  expect([column('price'), await submit()]).toEqual(['19,29,39', false])
})

it.each(['', '0'])('a way without a price empties no stored one: "%s"', async qyprice => {
  const tables = { uf_stock_rates_sub: [{ ...uf_stock_rates_sub[0], qyprice }] }
  const { column, calls } = await open('8a8ad09441f05c060141f802005e67a3', { tables })
  expect([column('price'), calls.filter(([endpoint]) => endpoint.startsWith('update'))]).toEqual(['19', []])
})
