import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { no, yes } from '../shared/staffMarketing'
import { types } from './fields'

const deciding = '8a8ace588533767d018533a28a4d0372'
const dealer = '8a8ace588529368101852ac6992f495f'
const brief = '8a8ace5886393c3201863a6427363268'
const review = '8a8ace588529368101852b74820a5461'
const { home, project, other } = types
const watched = 'khjs custgw clientproject sfjxscj sfkqycj notakeexp cjmd cjje skpzfj uf_khxfmx customercode gczj'.split(' ')
const among = (shown: string[]) => shown.filter(key => watched.includes(key.replace(/[!?]/, ''))).join(' ')
const line = { id: 'a', wlcode: 'paint', wlname: '旧名', wlgg: '5L', gmsl: '1', djprice: '100', cpcjje: '100' }
const refused = () => Promise.reject(new Error('refused'))

it.each([
  [deciding, {}, {}, 'cjje'],
  [deciding, { ywtype: home }, {}, 'khjs sfjxscj! cjje'],
  [deciding, { ywtype: home }, { sfjxscj: yes }, 'khjs sfjxscj! cjmd! cjje skpzfj! uf_khxfmx?'],
  [deciding, { ywtype: home, sfjxscj: yes, cjmd: 'store' }, {}, 'khjs sfjxscj? cjmd cjje skpzfj! uf_khxfmx?'],
  [deciding, { ywtype: home, sfjxscj: yes }, { sfjxscj: no }, 'khjs sfjxscj? notakeexp! cjje'],
  [deciding, { ywtype: home, notakeexp: '太远' }, { sfjxscj: no }, 'khjs sfjxscj! notakeexp cjje'],
  [deciding, { ywtype: project }, { sfkqycj: yes }, 'khjs custgw sfjxscj sfkqycj! cjje customercode! gczj'],
  [deciding, { ywtype: project, sfkqycj: yes, notakeexp: '太远' }, { sfkqycj: no }, 'khjs custgw sfjxscj sfkqycj! notakeexp! cjje'],
  [dealer, { ywtype: home }, { sfjxscj: yes }, 'khjs sfjxscj? cjmd! cjje skpzfj! uf_khxfmx'],
  [brief, { ywtype: home }, { sfjxscj: yes }, 'khjs sfjxscj? cjje! skpzfj!'],
  [brief, { ywtype: home, sfjxscj: yes }, { sfjxscj: no }, 'khjs sfjxscj? notakeexp!'],
  [brief, { ywtype: home, sfjxscj: no }, { sfjxscj: '' }, 'khjs sfjxscj?'],
  ['8a8ace588529368101852a713222458b', { ywtype: other }, {}, 'khjs custgw clientproject'],
  [review, {}, {}, 'cjmd'],
  [review, { ywtype: home, sfjxscj: yes }, {}, 'khjs sfjxscj cjmd cjje skpzfj uf_khxfmx'],
  [review, { ywtype: home, sfjxscj: no }, {}, 'khjs sfjxscj notakeexp cjmd'],
  [review, { ywtype: project, sfkqycj: yes }, {}, 'khjs custgw clientproject sfkqycj cjmd customercode gczj'],
  [review, { ywtype: other }, {}, 'khjs custgw clientproject sfjxscj notakeexp cjmd cjje skpzfj'],
])('%s follows type and decisions: %o, then %o', async (layout, main, change, expected) => {
  const { shown, edit } = await openLayout(form, layout, { main })
  await edit(change)
  expect(among(shown())).toBe(expected)
})

it.each([deciding, dealer])('a store that was chosen by mistake can be chosen again after another answer: %s', async layout => {
  const { edit, shown } = await openLayout(form, layout, { main: { ywtype: home } })
  for (const change of [{ sfjxscj: yes }, { cjmd: 'wrong' }, { sfjxscj: no }, { sfjxscj: yes }]) await edit(change)
  expect(shown()).toContain('cjmd!')
})

it.each([
  ['a home decoration without rows', home, [], false, ['业务类型为家庭装修且经销商承接,客户消费明细必填,请添加数据']],
  ['one with a row', home, [line], true, []],
  ['one whose row lacks its price', home, [{ ...line, djprice: '' }], false, [expect.stringContaining('单价')]],
  ['one whose row lacks its material', home, [{ ...line, wlcode: '' }], false, [expect.stringContaining('物料编码')]],
  ['a project without rows', project, [], true, []],
])('checks the consumption of %s', async (_, ywtype, uf_khxfmx, passes, messages) => {
  const main = {
    ywtype,
    sfjxscj: yes,
    skpzfj: 'f',
    xczp: 'f',
    bjd: 'f',
    cjmd: 'store',
    ...(ywtype === project && { sfkqycj: no, sfkqy: no, notakeexp: '无' }),
  }
  const { submit, said } = await openLayout(form, deciding, { main, tables: { uf_khxfmx } })
  expect([await submit(), said]).toEqual([passes, messages])
})

it('asks for a project and its place, and guesses no options for crossing regions', async () => {
  const { shown, page } = await openLayout(form, deciding, { main: { ywtype: project, sfkqycj: yes } })
  expect(shown()).toEqual(expect.arrayContaining(['sfkqy!', 'projectname!', 'province!', 'city!', 'country!']))
  expect(page.sheet.item('sfkqy').list ?? []).toEqual([])
})

it.each([
  ['found', () => [{ wlname: '底漆', wlgg: '18L' }], '底漆'],
  ['unknown', () => [], ''],
  ['not told', refused, ''],
])('adds up the rows and describes a chosen material: %s', async (_, material, wlname) => {
  const tables = { uf_khxfmx: [line, { id: 'b', cpcjje: '50.5' }, { id: 'c' }] }
  const { formData, edit } = await openLayout(form, deciding, { tables, lookups: { material } })
  const [row] = formData.uf_khxfmx
  expect([row.wlname, formData.zhj]).toEqual(['旧名', '150.5'])
  await edit({ wlcode: 'primer', cpcjje: '0.1' }, row)
  expect([row.wlname, formData.zhj]).toEqual([wlname, '50.6'])
})

it.each([
  ['found', () => [{ cjcustomer: 'new', cjcustomer_name: '安居' }], 'new'],
  ['unknown', () => [], ''],
  ['not told', refused, ''],
])('names the dealer of a chosen store: %s', async (_, dealerOfStore, expected) => {
  const { formData, edit } = await openLayout(form, deciding, { main: { cjmd: 'a', cjcustomer: 'old' }, lookups: { dealerOfStore } })
  expect(formData.cjcustomer).toBe('old')
  await edit({ cjmd: 'b' })
  expect(formData.cjcustomer).toBe(expected)
})

it('keeps a dealer who was entered without a store, also after a return', async () => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ logtypename: '退回' }] }) }
  const { page, formData } = await openLayout(form, deciding, { main: { cjcustomer: 'entered' }, endpoints })
  expect([page.arrived!.isReturned, formData.cjcustomer]).toEqual([true, 'entered'])
})
