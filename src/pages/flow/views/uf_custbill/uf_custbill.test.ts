import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { discountTypes, electronic, kinds } from './options'

const refused = () => Promise.reject(new Error('refused'))
const untouched = ['9', '1', '2']

it.each<[string, string, string, () => unknown, () => unknown, string[], boolean?]>([
  ["the customer's rate", kinds.discounted, '2021-03-15', () => '4.8', () => '6', ['4.80', '96.00', '9904.00']],
  ["the source's rate", kinds.discounted, '2021-03-15', () => '', () => '6', ['6.00', '120.00', '9880.00']],
  ['due already', kinds.discounted, '2020-12-01', () => '4.8', () => '', ['4.80', '0.00', '10000.00']],
  ['no rate in force', kinds.discounted, '2021-03-15', () => '', () => '', ['', '', ''], false],
  ['no date', kinds.discounted, '', () => '4.8', () => '', ['4.80', '', ''], false],
  ["the customer's rate unknown", kinds.discounted, '2021-03-15', refused, () => '6', untouched, false],
  ['not discounted', kinds.plain, '2021-03-15', () => '4.8', () => '', ['9', '0', '0']],
  ['another kind', 'other', '2021-03-15', () => '4.8', () => '', untouched],
])('discounts at the set rate: %s', async (_, kinds, expiredate, customerRate, sourceRate, expected, passes = true) => {
  const { formData, submit } = await openLayout(form, '8a8ad0944862cd3d01488bad5885200b', {
    main: { kinds, aplytime: '2021-01-01 16:30:00', rate: '9' },
    tables: { uf_uf_custbillsub: [{ id: '1', amount: '10000', expiredate, interest: '1', inamount: '2' }] },
    lookups: { customerRate, sourceRate },
  })
  const [{ interest, inamount }] = formData.uf_uf_custbillsub
  expect([formData.rate, interest, inamount]).toEqual(expected)
  expect(await submit()).toBe(passes)
})

it.each([
  [kinds.plain, '4.80', ['', '0', '0']],
  ['other', '4.80', ['', '', '']],
  ['other, and never discounted', '', ['', '96.00', '9904.00']],
  ['other, and never discounted', '0', ['0', '96.00', '9904.00']],
])('after a return, a bill keeps no discount of its former kind: %s', async (kinds, rate, expected) => {
  const { formData } = await openLayout(form, '8a8ad0944862cd3d01488bad5885200b', {
    main: { kinds, rate },
    tables: { uf_uf_custbillsub: [{ id: '1', amount: '10000', interest: '96.00', inamount: '9904.00' }] },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
  })
  const [{ interest, inamount }] = formData.uf_uf_custbillsub
  expect([formData.rate, interest, inamount]).toEqual(expected)
})

const billByBill = '8a8acee27d92bf95017d939a85b71115'

it('books each bill by its discount type, and follows the approver', async () => {
  const bill = { amount: '100000', rate: '0.0365', expiredate: '2021-04-11' }
  const { formData, edit } = await openLayout(form, billByBill, {
    main: { aplytime: '2021-01-01' },
    tables: {
      uf_uf_custbillsub: [discountTypes.deducted, discountTypes.paidApart, '', 'other'].map((txtype, n) => ({
        ...bill,
        id: `${n}`,
        txtype,
      })),
    },
  })
  const bills: Record<string, string>[] = formData.uf_uf_custbillsub
  expect(bills.map(({ inamount, txje }) => `${inamount} ${txje}`)).toEqual(['99000 1000', '100000 0', '100000 0', '0 0'])
  expect(formData).toMatchObject({ rzjehj: '299000', txjehj: '1000' })
  await edit({ rate: '0.04' }, bills[0])
  expect(formData).toMatchObject({ rzjehj: '298904.11', txjehj: '1095.89' })
})

it('leaves a bill as it is booked until the approver changes one', async () => {
  const { formData, edit, submit, saved } = await openLayout(form, billByBill, {
    main: { aplytime: '2021-01-01', rzjehj: '50', txjehj: '0' },
    tables: { uf_uf_custbillsub: [{ id: 'a', txtype: 'other', amount: '90', inamount: '50', txje: '0' }] },
  })
  expect([await submit(), saved]).toEqual([true, []])
  await edit({ txtype: discountTypes.free }, formData.uf_uf_custbillsub[0])
  expect(formData).toMatchObject({ rzjehj: '90', uf_uf_custbillsub: [{ inamount: '90' }] })
})

it('takes the discount of a bill as the bank has charged it, until its terms change, and books none without a date', async () => {
  const bill = { amount: '10000', rate: '0.03', txtype: discountTypes.free, inamount: '10000', txje: '0' }
  const { formData, edit, submit, said } = await openLayout(form, billByBill, {
    main: { aplytime: '2024-01-01' },
    tables: {
      uf_uf_custbillsub: [
        { ...bill, id: 'a', expiredate: '' },
        { ...bill, id: 'b', expiredate: '2024-07-01', txtype: discountTypes.deducted, inamount: '9849.90', txje: '150.10' },
      ],
    },
  })
  const [undated, charged] = formData.uf_uf_custbillsub
  await edit({ receivebank: 'bank' }, undated)
  expect(charged.inamount).toBe('9849.90')
  await edit({ txtype: discountTypes.deducted }, undated)
  expect([undated.inamount, await submit(), said]).toEqual(['', false, ['第1行缺少日期，无法扣除贴息，请核对贴息方式']])
})

it('discounts no bill without a date at the 0 that was stored before', async () => {
  const bill = { id: 'a', amount: '10000', rate: '0.03', txtype: discountTypes.deducted, inamount: '0', txje: '0' }
  const { submit, said } = await openLayout(form, billByBill, { main: { aplytime: '2024-01-01' }, tables: { uf_uf_custbillsub: [bill] } })
  expect([await submit(), said]).toEqual([false, ['第1行缺少日期，无法扣除贴息，请核对贴息方式']])
})

it('books a bill that another node has left at 0 once the approver fills in anything', async () => {
  const plain = { amount: '10000', inamount: '0', txje: '0' }
  const { formData, edit } = await openLayout(form, billByBill, {
    tables: {
      uf_uf_custbillsub: [
        { ...plain, id: 'a' },
        { ...plain, id: 'b' },
      ],
    },
  })
  const [first, second] = formData.uf_uf_custbillsub
  await edit({ receivebank: 'bank' }, first)
  expect([first.inamount, second.inamount, formData.rzjehj]).toEqual(['10000', '10000', '20000'])
})

it.each([
  [electronic, '', ['电子汇票请填写我司汇票接收行']],
  [electronic, 'bank', []],
  ['paper', '', []],
])('needs a receiving bank for each electronic bill: %s "%s"', async (hptype, receivebank, refusals) => {
  const { submit, said } = await openLayout(form, billByBill, {
    main: { hptype },
    tables: {
      uf_uf_custbillsub: [
        { id: '1', billno: '0101', receivebank: 'bank' },
        { id: '2', billno: '0102', receivebank },
      ],
    },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
