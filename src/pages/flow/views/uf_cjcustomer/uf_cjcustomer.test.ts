import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

const { yes, no } = yesNoLists.standard
const direct = '8a8ad0a039765e1401397ad9393808da'
const dealer = '8a8ad0a039765e1401397ad9393808db'
const city = '8a8acee27f6289af017f6ec0da00349c'
const province = '8a8acee2748bd57901748c7a9aab3fde'
const rating = '8a8acee2748bd57901748c78f7c03f95'
const full = '8a8acee2747c06bb01748a9eea886a6a'
const short = '8a8acee2763fe70a017641207ed9578c'
const refuse = () => Promise.reject(new Error('refused'))

it.each([
  [rating, direct, '新建客户(单体)', ['zsjlabcleveldt!']],
  [rating, '', '新建客户', ['zszpd!', 'sqjlpg', 'uf_gcxmzb']],
  [province, dealer, '新建客户', ['zszpd', 'sqjlpg!', 'uf_gcxmzb']],
  ['8a8acee278f8c3a80178f8d435d20c4a', direct, '新建客户(单体)', ['zsjlabcleveldt', 'uf_gcxmzb']],
])('%s shows a customer of type "%s" as %s', async (layout, customertype, title, keys) => {
  const { page, shown } = await openLayout(form, layout, { main: { customertype } })
  expect([page.title, shown().filter(key => /^(zs|sqjlpg|uf_)/.test(key))]).toEqual([title, keys])
})

it('presets the level of a direct customer, whose title stays with its own opening', async () => {
  const { formData } = await openLayout(form, rating, { main: { customertype: direct, zsjlabcleveldt: 'a' } })
  const { page } = await openLayout(form, short)
  expect([formData.zsjlabcleveldt, page.title]).toEqual(['8a8acee27591dcb0017591deb2410029', '新建客户'])
})

it.each([
  [city, { customertype: dealer, issfacs: yes, cityjlpg: '好'.repeat(49) }, ['城市经理评估描述字数不能少于50个字']],
  [city, { customertype: dealer, issfacs: yes, cityjlpg: '好'.repeat(50) }, []],
  [city, { customertype: direct }, []],
  [province, { customertype: dealer, sqjlpg: '好' }, ['省区经理评估描述字数不能少于50个字']],
  [province, { customertype: 'other', sqjlpg: '好' }, []],
  [province, { customertype: direct }, []],
])('only a dealer needs a long assessment: %#', async (layout, main, refusals) => {
  const { submit, said } = await openLayout(form, layout, { main })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it('asks for the record of a visit, or for why there was none', async () => {
  const { shown, edit } = await openLayout(form, '8a8acee2748c910901748f93ebea0a96', { main: { issfacs: yes } })
  const visit = () => shown().filter(key => key.startsWith('csjl'))
  expect(visit()).toEqual(['csjlbfsfa!', 'csjlwbfreason?'])
  await edit({ issfacs: no })
  expect(visit()).toEqual(['csjlbfsfa?', 'csjlwbfreason!'])
  await edit({ issfacs: yes })
  expect(visit()).toEqual(['csjlbfsfa?', 'csjlwbfreason?'])
})

const paysFirst = { customertype: direct, paymentdt: '8a8ad0de674ea2d7016758ab237f3204' }
it.each([
  [full, paysFirst, { payment: '0001', paymentname: '款到发货', zhz: 'ZC02', shprovince: 'anhui', profitcentre: 'P1' }],
  [full, { customertype: direct }, { payment: '0002', cashgroup: 'ZD02', cashname: '直营客户' }],
  [full, { customertype: '', reqman: 'refused' }, { payment: '', zhz: '', profitcentre: 'stored' }],
  [short, paysFirst, { payment: '0002', paymentname: '按合同条款', shprovince: '', profitcentre: 'stored' }],
  [short, { customertype: dealer }, { payment: '0001', zhz: 'ZC01', zhz_name: 'ZC01', cashgroup: 'ZD01', zhzms: '经销商客户' }],
])('fills the master data: %#', async (layout, values, filled) => {
  const main = { customername: '徽彩', qyzt: '1000', qyzt_name: '总部', province: 'anhui', profitcentre: 'stored', ...values }
  const profitCentre = (person: string) => (person === 'refused' ? refuse() : [{ profitcentre: 'P1' }])
  const { formData, submit } = await openLayout(form, layout, { main, lookups: { profitCentre } })
  expect(formData).toMatchObject({ ...filled, bankhead: '徽彩', companyid_name: '1000', puttyornot: '8a8ad0955df90915015e09358d0b599b' })
  expect(await submit()).toBe(true)
})

it.each([
  ['jiangsu', 'nanjing', 'jiangsu', 'anhui'],
  ['anhui', 'hefei', 'anhui', undefined],
  ['jiangsu', '', 'anhui', 'jiangsu'],
])('after a return, goods still go to a city that was chosen: %s %s', async (shprovince, shcity, becomes, aside) => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { formData, page } = await openLayout(form, full, { main: { province: 'anhui', shprovince, shcity }, endpoints })
  expect(formData).toMatchObject({ shprovince: becomes, shcity })
  expect(page.claims!.aside(formData, 'shprovince')?.values.shprovince).toBe(aside)
})

const found = () => [{ requestid: 'other' }]
it.each([
  ['a customer', { customersNamed: found }, true],
  ['a prospect', { customersNamed: refuse, prospectsNamed: found }, true],
  ['nobody', { prospectsNamed: refuse }, false],
])('checks the name when the approver numbers the customer, not before: %s has it', async (_, lookups, known) => {
  const main = { flowno: '1', customername: '徽彩', custid: 'C1' }
  const { formData, said, edit, submit, saved } = await openLayout(form, '8a8acee2763fe70a0176411f77655749', { main, lookups })
  expect([formData.customername, said]).toEqual(['徽彩', []])
  await edit({ custid: 'C2' })
  expect([formData.customername, said]).toEqual(known ? ['', ['客户编号或客户名称已存在']] : ['徽彩', []])
  expect(await submit()).toBe(!known)
  if (!known) return
  // He types it again.
  await edit({ customername: '徽彩' })
  expect([await submit(), saved]).toEqual([false, []])
})
