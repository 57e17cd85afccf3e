import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const reading = '8a8acee27631859001763b1697597969'
const people = [
  { id: 'a', ryzt: '8a8acee275d033a00175d3d559d9744c', xmnew_name: '李四' },
  { id: 'b', ryzt: 'left', xmtxt: '王五' },
  { id: 'c', ryzt: '8a8acee275d033a00175d3d559d9744d', xmnew_name: '赵六', xmtxt: '旧名' },
]
const open = (layout: string, main = {}) =>
  openLayout(form, layout, { main: { neirong: '盘亏', ...main }, tables: { uf_zrzjcld_mx: people } })

it.each([
  [{ lclx: '8a8acee276af2aeb0176b1876fb46ccf' }, 'neirong sfysjbg yjjssj dqshr'],
  [{ lclx: '8a8acee27d08f6d7017d0c710730436c', cldfkbh: 'FK1' }, 'neirong lclx cldfkbh dqshr uf_zrzjcld_mx'],
  [{ sjxmbh: 'SJ1' }, 'neirong sfysjbg sjxmbh xmmc dqshr uf_zrzjcld_mx'],
])('shows what belongs to %o', async (main, keys) => {
  expect((await open(reading, main)).shown().join(' ')).toBe(keys)
})

it('shows each person with the columns of his state', async () => {
  const { sheet } = (await open(reading)).page
  const line = (row: Record<string, string>) =>
    [row.xmnew_name, ...sheet.cells('uf_zrzjcld_mx', row).flatMap(({ key, isHidden }) => (isHidden ? [] : key))].join(' ')
  expect(sheet.rows('uf_zrzjcld_mx').map(line)).toEqual([
    '李四 xmnew ryzt honjno sszx dept',
    '王五 xmnew ryzt sszxnew szbmx',
    '赵六 xmnew ryzt honjno sszx dept',
  ])
})

it.each([
  [reading, 'other', []],
  ['8a8acee27631859001763b53ef3404c6', 'me', []],
  ['8a8acee27631859001763b53ef3404c6', 'other', [{ id: 'main', dqshr: 'me' }]],
  ['8a8acee275d033a00175d3b2a9656eb6', '', [{ id: 'main', dqshr: 'me' }]],
])('saves nothing but a new approver at %s, after "%s"', async (layout, dqshr, changes) => {
  const { submit, saved } = await open(layout, { dqshr })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, changes])
})
