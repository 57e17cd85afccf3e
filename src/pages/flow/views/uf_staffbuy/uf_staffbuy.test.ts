import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const { yes, no } = yesNoLists.common
const pricing = '8a8acee26eafd905016eb086c9e31037'
const line = { colorid: 'c', gw: 4, storeid: 's', wllx: '成品', jglx: '8a8acee26ef494bc016ef82b8e571849', zkl: 0.8, buynum: 3 }
const prices = { colourPrice: () => [{ price: 2.5 }], basePrice: () => [{ baseprice: 90 }] }
const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
const open = (rows: object[], lookups = {}, layoutid = pricing, main = {}, endpoints = {}) =>
  openLayout(form, layoutid, {
    endpoints,
    main: { gqzkl: 0.5, sfbhth: no, ...main },
    tables: { uf_buydetail: rows.map((row, n) => ({ id: `row${n}`, ...line, ...row })) },
    lookups: { ...prices, ...lookups },
  })

it.each([
  ['finished goods', {}, { tsdj: '10.00', unitprice: '92.00', zkdj: '100 * 1.15 *0.8', productprice: '276.00' }],
  ['other goods', { wllx: '辅料' }, { unitprice: '66.00', zkdj: '100 * 0.75 * 1.1 *0.8', productprice: '198.00' }],
  ['another price type', { jglx: 'list' }, { unitprice: '100.00', zkdj: '100 * 1', productprice: '300.00' }],
  ['expired goods', { isoutdate: yes }, { zkl: '0.8', zkdj: '100 * 1.15 *0.5', unitprice: '57.50', productprice: '172.50' }],
  ['no colour', { colorid: '', tsprice: 7 }, { tsprice: '0', tsdj: '0.00', unitprice2: '90', productprice: '248.40' }],
  ['no base paint', { storeid: '', jqj: 7 }, { jqj: '0', unitprice2: '10', productprice: '27.60' }],
  ['half a cent', { gw: 0.402 }, { tsdj: '1.01', unitprice2: '91.01', productprice: '251.19' }],
  ['no quantity', { buynum: '' }, { productprice: '0.00' }],
])('prices %s', async (_, row, priced) => {
  const { formData } = await open([row])
  expect(formData).toMatchObject({ uf_buydetail: [priced], totalmoney: priced.productprice })
})

it('prices what the approver types, and saves it', async () => {
  const { formData, edit, submit, saved } = await open([{}, { wllx: '辅料' }])
  await edit({ unitprice2: '200' }, formData.uf_buydetail[1])
  expect([await submit(), formData.totalmoney]).toEqual([true, '672.00'])
  expect(JSON.stringify(saved)).toContain('200 * 0.75 * 1.1 *0.8')
})

it.each([
  [{}, '7'],
  [returned, ''],
])('shows no colour price of a former round: %#', async (endpoints, tsprice) => {
  const { formData } = await open([{ tsprice: 7 }], { colourPrice: () => [] }, pricing, {}, endpoints)
  expect(formData.uf_buydetail[0]).toMatchObject({ tsprice, unitprice2: '90' })
})

it('names every row without a price, also one whose old base price is no longer found', async () => {
  const { submit, said, saved } = await open([{ jqj: 90 }, { wllx: '辅料' }, { wllx: '辅料', colorid: '' }], { basePrice: () => [] })
  expect([await submit(), saved]).toEqual([false, []])
  expect(said).toEqual(['第1行该产品基漆价格为空\n第3行该产品价格尚未投放，未定价,建议购买别款同类产品'])
})

it.each(['', '0'])('opens the discount only in a row that lacks it, and submits nothing for free: "%s"', async zkl => {
  const { page, formData, edit, submit, said } = await open([{}, { zkl }])
  const rows = formData.uf_buydetail
  const closed = rows.map((row: object) => page.sheet.cells('uf_buydetail', row).find(({ key }) => key === 'zkl')!.disabled)
  expect([closed, await submit(), said]).toEqual([[true, false], false, ['购买明细 第2行中折扣率必填']])
  await edit({ zkl: '0.5' }, rows[1])
  expect([await submit(), formData.totalmoney]).toEqual([true, '448.50'])
})

it.each(['', '0'])('asks for the rate of expired goods where the request has none: "%s"', async gqzkl => {
  const { formData, edit, submit, said } = await open([{ isoutdate: yes }], {}, pricing, { gqzkl })
  expect([formData.totalmoney, await submit(), said]).toEqual(['0.00', false, ['请输入过期品折扣率']])
  await edit({ gqzkl: '0.5' })
  expect([formData.totalmoney, await submit()]).toEqual(['172.50', true])
})

it('sells goods at their own rate again that turned out not to be expired', async () => {
  const first = await open([{ isoutdate: yes }])
  expect(await first.submit()).toBe(true)
  const { formData } = await open([{ ...first.formData.uf_buydetail[0], isoutdate: no }])
  expect(formData.totalmoney).toBe('276.00')
})

it.each([
  ['-1', false],
  ['0.01', true],
])('takes a typed discount of %s: %s', async (zkl, passes) => {
  const { formData, edit, submit, said } = await open([{}, { zkl: '' }])
  await edit({ zkl }, formData.uf_buydetail[1])
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['第2行折扣率不能小于0']])
})

it('keeps the stored price and submits nothing while a look-up fails', async () => {
  const colourPrice = () => Promise.reject(new Error('refused'))
  const { formData, submit, saved } = await open([{ jqj: 110, tsdj: 10, unitprice2: 120 }], { colourPrice })
  expect([await submit(), saved, formData.uf_buydetail[0].unitprice2]).toEqual([false, [], '120'])
})

it.each([
  [1.2, 1.1],
  ['', 1.2],
  [1.2, null],
])("takes the greater price of the colour's newest record, of %j and %j", async (wprice, oprice) => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  backend.db.run("update uf_bom_colorinfo set wprice = ?, oprice = ? where requestid = 'staff-colour'", wprice, oprice)
  const { page } = await openSample(backend, { table: 'uf_staffbuy', layoutid: pricing }, (_, call) => call())
  expect(page.sheet.formData).toMatchObject({ uf_buydetail: [{ jqj: '40' }, { tsprice: '1.2', jqj: '270' }], totalmoney: '634.50' })
})

it('asks for what stock and expiry make necessary', async () => {
  const { formData, shown, edit, submit } = await open([{}, {}], {}, '8a8ad0c34d28c31f014d36ee8e5b094f')
  const required = () => [...shown(), ...shown('uf_buydetail')].filter(key => key.endsWith('!'))
  expect([required(), formData.isoutdate_name]).toEqual([['isoutdate!'], '否'])
  await edit({ isstock: no })
  await edit({ isoutdate: yes }, formData.uf_buydetail[0])
  expect([required(), formData.isoutdate]).toEqual([['addengineer!', 'reason!'], yes])
  await edit({ addengineer: 'engineer', reason: '缺货' })
  expect(await submit()).toBe(false)
  await edit({ productid: 'P1' }, formData.uf_buydetail[0])
  expect(await submit()).toBe(true)
})

it.each([
  ['8a8ad0f863a509810163a61c60ca7e46', no, {}, yes],
  ['regular', no, {}, no],
  ['regular', yes, {}, yes],
  ['regular', yes, returned, no],
  ['regular', '', returned, ''],
])('flags a request with a product of attribute %s in place of %s', async (cpsx, sfbhth, endpoints, flag) => {
  const { formData, submit } = await open([{}, { cpsx }], {}, '8a8ad0c34d28c31f014d36f7c5b00a0b', { sfbhth }, endpoints)
  expect([await submit(), formData.sfbhth]).toEqual([true, flag])
})
