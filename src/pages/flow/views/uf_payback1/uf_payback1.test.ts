import { expect, it } from 'vitest'
import { offeredBy, openLayout, silence } from '@/flow/testing'
import form from '.'
import { uses } from '../shared/receiptLines'

const checking = '8a8ad0a03c7121c2013c842a6e882174'
const comparing = '8a8acee2720432140172063df0ce67d4'
const line = (usedtype: string, amount: string, n: number) => ({
  id: `${n}`,
  usedtype,
  amount,
  customercode: `c${n}`,
  customername: '安居',
})

it('warns of each row above its own balance, and shows the credit of the last customer who has one', async () => {
  const { said, formData, submit } = await openLayout(form, checking, {
    tables: {
      uf_receivecash1: [
        line(uses.goods, '500', 1),
        line(uses.otherCash, '500.01', 2),
        line('8a8ad0a03c2477a7013c27628c6201ce', '1', 3),
        line(uses.rebate, '90', 4),
        line('other', '9999', 5),
        line('other', '9999', 6),
      ],
    },
    lookups: {
      cashBalance: () => '500',
      depositBalance: () => '0',
      rebateBalance: () => '80.5',
      creditInUse: account => (account === 'c6' ? [] : [{ creditused: account.slice(1) }]),
    },
  })
  expect(said).toEqual([
    '退款明细第2行:安居 现金余额:500 本次退款金额：500.01  已超过可退款金额(500)，请退回至发起重新填写！',
    '退款明细第3行:安居 保证金余额:0 本次退款金额：1 已超过可退款金额(0)，请退回至发起重新填写！',
    '退款明细第4行:安居 返利余额:80.5 本次退款金额：90 已超过可退款金额(80.5)，请退回至发起重新填写！',
  ])
  expect([formData.creditused, await submit()]).toEqual(['5', true])
})

it.each([new Error('refused'), silence])('says nothing of a balance that could not be read: %s', async fault => {
  const fail = () => Promise.reject(fault)
  const { said, formData, submit } = await openLayout(form, checking, {
    main: { creditused: '7' },
    tables: { uf_receivecash1: [line(uses.goods, '500', 1)] },
    lookups: { cashBalance: fail, creditInUse: fail },
  })
  expect([said, formData.creditused, await submit()]).toEqual([[], '7', true])
})

it.each([
  ['100.90', '100.10', true],
  ['100', '101', false],
  ['', '', false],
])('compares the whole numbers of the totals %s and %s', async (amount1, amount2, passes) => {
  const { submit, said } = await openLayout(form, comparing, { main: { amount1, amount2, creditused: '0' } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['退款明细与退款用途合计金额不相等，请核对后再提交!']])
})

it.each([
  ['8a8acee271f8e49701720142c1fe6725', [uses.otherCash]],
  ['other', [uses.goods, uses.otherCash]],
])('offers the uses that the reason %s allows', async (backreasontype, offered) => {
  const list = [uses.goods, uses.otherCash].map(id => ({ id, objname: id }))
  const { page } = await openLayout(form, comparing, {
    main: { backreasontype },
    lookups: { optionsBeside: ([known]: string[]) => list.map(option => ({ known, ...option })) },
  })
  expect(offeredBy(page.sheet.item('uf_receivecash1.usedtype')).map(({ id }) => id)).toEqual(offered)
})
