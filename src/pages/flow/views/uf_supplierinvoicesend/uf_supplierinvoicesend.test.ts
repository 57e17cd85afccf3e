import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const [yes, no] = ['8a8ad0a03a4533e4013a45376ee50005', '8a8ad0a03a4533e4013a45376ee50006']
const early = {
  isneedadvance: yes,
  dueamount: '30000',
  planpaydate: '2024-03-10',
  expecteddate: '2024-02-19',
  interest: '7',
  advancedate: '1',
}
const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
const open = (main: object, lookups: Record<string, () => unknown> = {}, endpoints = {}) =>
  openLayout(form, '8a8ad0943fe1ba7f013fec18deb70ebb', { main, lookups, endpoints })

it.each([
  ['20 days early', {}, '0.5', '100.00', ['应付款金额为30000元，提前付款20天，月利率为：0.5%，预计利息为100.00']],
  [
    'on the planned day',
    { expecteddate: '2024-03-10' },
    '0.5',
    '0.00',
    ['应付款金额为30000元，提前付款0天，月利率为：0.5%，预计利息为0.00'],
  ],
  ['not wanted early', { isneedadvance: no }, '0.5', '', []],
  ['no wish given', { isneedadvance: '' }, '0.5', '', []],
  ['no day wished for', { expecteddate: '' }, '0.5', '', []],
])('estimates the interest: %s', async (_, values, rate, interest, said) => {
  const opened = await open({ ...early, ...values }, { advanceRate: () => rate })
  expect([opened.formData.interest, opened.said]).toEqual([interest, said])
  const { isneedadvance, expecteddate, advancedate } = opened.formData
  expect(advancedate).toBe(isneedadvance === yes && expecteddate ? '1' : '')
})

it.each([
  ['later than planned', { expecteddate: '2024-03-11' }, '0.5'],
  ['without a planned day', { planpaydate: '' }, '0.5'],
  ['without an agreed rate', {}, ''],
])('keeps the interest that was agreed on, unless the request has come back since: %s', async (_, values, rate) => {
  const interest = async (endpoints?: object) =>
    (await open({ ...early, ...values }, { advanceRate: () => rate }, endpoints)).formData.interest
  expect([await interest(), await interest(returned)]).toEqual(['7', ''])
})

it.each([
  ['', '8a8ad0a03f097d12013f0a6392a477b7', '其他'],
  ['8a8acee26c7e7dec016c8384b162169d', '8a8acee26d193ba9016d19d96ff00161', '其他'],
  ['8a8acee26c7e7dec016c8384b162169e', '8a8acee26d193ba9016d19d96ff00160', '其他'],
  ['another', 'stored', '原类型'],
])('pays type %s by %s', async (rztype, paytype, paytype_name) => {
  const { formData } = await open({ rztype, paytype: 'stored', paytype_name: '原类型' }, { optionName: () => '其他' })
  expect(formData).toMatchObject({ paytype, paytype_name })
})

it('reminds of prepayments, and does without whatever the server refuses to tell', async () => {
  const prepayments = [
    { orderno: 'P1', flowno: 'Y1' },
    { orderno: 'P2', flowno: 'Y2' },
  ]
  const notice = '请注意\n采购订单：P1，存在预付款单：Y1 未关联；\n,采购订单：P2，存在预付款单：Y2 未关联；\n'
  expect((await open({}, { unlinkedPrepayments: () => prepayments })).said).toEqual([notice])

  const refuse = () => {
    throw new Error('no answer')
  }
  const refused = await open(early, { unlinkedPrepayments: refuse, advanceRate: refuse, optionName: refuse })
  expect([await refused.submit(), refused.formData.interest]).toEqual([true, '7'])
})

it.each([{}, returned])('sets neither type nor interest while the prepayments are not known, and stops nothing: %#', async endpoints => {
  const lookups = { unlinkedPrepayments: () => Promise.reject(silence), advanceRate: () => '0.5' }
  const { formData, submit } = await open(early, lookups, endpoints)
  expect(formData).toMatchObject({ paytype: '', interest: '7' })
  expect(await submit()).toBe(true)
})
