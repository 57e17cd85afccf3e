import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const minutes = '8a8ad0205c15b6b8015c807d0a547c9e'
const main = { reqman: 'traveller', reason: '拜访客户' }

it.each([
  ['邱乐平', [true, false, true, false]],
  ['张三', [false, false, false, false]],
])('opens and requires the rows of the own factory for %s', async (name, own) => {
  const { page, formData } = await openLayout(form, '8a8acee2776b1b7b0177718be96a691f', {
    tables: { uf_ccmd: ['河南', '河北', '河南', ''].map((kcd, n) => ({ id: `row${n}`, traveller: 'p', kcd })) },
    lookups: { personName: () => name, optionName: kcd => kcd && `${kcd}分厂` },
  })
  const cells = formData.uf_ccmd.map((row: object) => page.sheet.cells('uf_ccmd', row).find(({ key }) => key === 'sfapzu'))
  expect(cells).toMatchObject(own.map(open => ({ required: open, disabled: !open })))
})

it.each([
  ['', ['出差纪要至少要填写一行']],
  ['8a8acee279c619140179c68b1450240a', []],
])('needs minutes unless the type "%s" is exempt', async (tzlx, refusals) => {
  const { submit, said } = await openLayout(form, minutes, { main: { ...main, tzlx } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it('completes the minutes on opening, and keeps what they hold', async () => {
  const uf_trip_taskplan = [
    { id: 'a', priman: 'somebody' },
    { id: 'b', priman: 'somebody', pridept: 'old', state: 'done' },
  ]
  const lookups = { departmentOf: () => [{ id: 'new', objname: '生产部' }] }
  const { formData } = await openLayout(form, minutes, { main, tables: { uf_trip_taskplan }, lookups })
  expect(formData.uf_trip_taskplan).toMatchObject([
    { pridept: 'new', pridept_name: '生产部', state: '2c91a0302bbcd476012be610f27e0a3a', state_name: '未完成' },
    { pridept: 'old', state: 'done' },
  ])
})

it.each([
  ['found', () => [{ id: 'new', objname: '生产部' }], 'new'],
  ['none', () => [], ''],
  ['refused', () => Promise.reject(new Error('refused')), ''],
])('follows the chosen person when his department is %s', async (_, departmentOf, pridept) => {
  const tables = { uf_trip_taskplan: [{ id: 'a', priman: 'somebody', pridept: 'old' }] }
  const { formData, edit, submit } = await openLayout(form, minutes, { main, tables, lookups: { departmentOf } })
  const [row] = formData.uf_trip_taskplan
  await edit({ priman: 'another' }, row)
  expect([row.pridept, await submit()]).toEqual([pridept, true])
})

it.each([
  ['8a8acee27ae6c7b3017aeb0bf92142f3', '部长行程'],
  ['8a8ad09d3b285b0e013b3a3f7e4709a2', '无法更改行程'],
])('stays at %s when the approver cancels', async (layoutid, words) => {
  const { submit, said } = await openLayout(form, layoutid, { main, confirms: false })
  expect([await submit(), said]).toEqual([false, [expect.stringContaining(words)]])
})
