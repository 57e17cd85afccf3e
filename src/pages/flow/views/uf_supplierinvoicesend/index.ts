import { choose, daysBetween, defineForm, field, fixed, isNo, onAnyFailure, onRefusalOnly, over, type PageOf, times } from '@/flow'
import type * as lookups from './lookups.server'

const paymentTypes: Record<string, string> = {
  '': '8a8ad0a03f097d12013f0a6392a477b7',
  '8a8acee2742647600174289a64054c41': '8a8ad0a03f097d12013f0a6392a477b7',
  '8a8acee26c7e7dec016c84ed3f46396b': '8a8ad0a03f097d12013f0a6392a477b7',
  '8a8acee2742647600174289a64054c42': '8a8ad0a03b6dd78f013b6ef2104c0854',
  '8a8acee26c7e7dec016c8384b162169d': '8a8acee26d193ba9016d19d96ff00161',
  '8a8acee26c7e7dec016c8384b162169e': '8a8acee26d193ba9016d19d96ff00160',
  '8a8acee2729ccd0201729cfd3c8f0251': '8a8ad0943fe1273c013fe12c761b0002',
  '8a8acee2729ccd0201729cfd3c8f0252': '8a8acee272a3736a0172a73777b63613',
  '8a8acee277d96a3b0177ddb97d3c1b3b': '8a8acee277d96a3b0177ddba3ce81b72',
}

const invoices = defineForm('uf_supplierinvoicesend', {
  supplierno: field.text('供应商编号'),
  rztype: field.select('入账类型'),
  paytype: field.select('付款类型'),
  dueamount: field.money('应付款金额'),
  planpaydate: field.date('计划付款日期'),
  isneedadvance: field.yesNo('是否提前付款', 'common'),
  expecteddate: field.date('期望付款日期'),
  advancedate: field.date('提前付款日期'),
  interest: field.money('预计利息'),
  uf_supplierinvoicesend2: field.table('采购订单', { pono: field.record('采购订单') }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof invoices>

async function remindOfPrepayments({ find, toast }: Page) {
  const prepayments = await onRefusalOnly(find.unlinkedPrepayments(), [])
  const notices = prepayments.map(({ orderno, flowno }) => `采购订单：${orderno}，存在预付款单：${flowno} 未关联；\n`)
  if (notices.length) toast(`请注意\n${notices.join()}`)
}

/** The way of booking decides the type of payment. */
async function initPaytype(page: Page) {
  const paytype = paymentTypes[page.formData.rztype]
  if (paytype) await choose(page, 'paytype', paytype)
}

/**
 * What a supplier who wants his money early pays for it. Where it can't be worked out, what was agreed on stays, unless the request has come
 * back: then it may be that of another amount.
 */
async function reqDateChange({ formData, returned, value, clear, toast }: Page) {
  const { isneedadvance, expecteddate, planpaydate, dueamount, supplierno } = formData
  if (!isneedadvance || isNo(isneedadvance) || !expecteddate) return clear(['advancedate', 'interest'])
  const rate = await onRefusalOnly(value.advanceRate(supplierno), undefined)
  const days = daysBetween(expecteddate, planpaydate)
  if (rate === undefined) return
  if (!rate || !(days >= 0)) return returned && clear('interest')
  const interest = fixed(over(times(dueamount, days, rate), 3000), 2)
  formData.interest = interest
  toast(`应付款金额为${dueamount}元，提前付款${days}天，月利率为：${rate}%，预计利息为${interest}`)
}

/** Without a reply about the prepayments, neither type nor interest is set. */
async function prepare(page: Page) {
  await remindOfPrepayments(page)
  await initPaytype(page)
  await reqDateChange(page)
}

/** Carries a supplier's invoices into payment, early ones against interest. */
export default invoices.workflow('8a8ad0a03c0a74da013c0de1a1fb0768', '供应商发票寄送', {
  '8a8ad0943fe1ba7f013fec18deb70ebb': {
    doAfterGetData: page => onAnyFailure(prepare(page), undefined),
  },
})
