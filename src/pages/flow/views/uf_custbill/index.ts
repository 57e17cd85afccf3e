import {
  beside,
  columnKeys,
  daysBetween,
  defineForm,
  each,
  field,
  fixed,
  minus,
  num,
  over,
  type PageOf,
  rounded,
  type Row,
  sumColumns,
  times,
} from '@/flow'
import { discountTypes, electronic, kinds } from './options'
import type * as lookups from './lookups.server'

const bills = defineForm('uf_custbill', {
  applier: field.text('申请人'),
  aplytime: field.date('申请日期'),
  kinds: field.select('汇票种类'),
  hptype: field.select('汇票类型'),
  source: field.select('客户来源'),
  rate: field.number('贴息率(%)'),
  rzjehj: field.money('入账金额合计'),
  txjehj: field.money('贴息金额合计'),
  uf_uf_custbillsub: field.table('汇票明细', {
    amount: field.money('票面金额'),
    expiredate: field.date('到期日'),
    txtype: field.select('贴息方式', beside(discountTypes.free)),
    rate: field.number('贴息率(小数)'),
    txje: field.money('贴息金额'),
    interest: field.money('贴息'),
    inamount: field.money('入账金额'),
    receivebank: field.select('我司汇票接收行'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof bills>
type Bill = Row<typeof bills.fields, 'uf_uf_custbillsub'>

/** Interest to the cent, at a yearly rate that is a fraction. */
const interestOn = (amount: string, rate: string, days: number) => fixed(over(times(amount, rate, days), 365), 2)
/** A bill that is due already has no days left. */
const DateDiff = (due: string, applied: string) => Math.max(0, daysBetween(applied.slice(0, 10), due))

/** All bills at the rate in per cent that is set for the customer, or else for his source. */
async function discountAtSetRate({ formData, returned, rows, value, clear }: Page) {
  const lines = rows('uf_uf_custbillsub')
  if (formData.kinds !== kinds.discounted) {
    // Only a discount leaves a rate, and with it amounts that are no longer good once the kind has been corrected.
    const wasDiscounted = returned && num(formData.rate) !== 0
    if (wasDiscounted) formData.rate = ''
    for (const bill of lines)
      if (formData.kinds === kinds.plain) Object.assign(bill, { inamount: '0', interest: '0' })
      else if (wasDiscounted) clear(['inamount', 'interest'], bill)
    return
  }
  if (!lines.length) return
  const rate = (await value.customerRate(formData.applier)) || (await value.sourceRate(formData.source))
  formData.rate = rate && fixed(rate, 2)
  for (const bill of lines) {
    const days = DateDiff(bill.expiredate, formData.aplytime)
    if (!rate || isNaN(days)) {
      clear(['inamount', 'interest'], bill)
      continue
    }
    bill.interest = interestOn(bill.amount, over(rate, 100), days)
    bill.inamount = fixed(minus(bill.amount, bill.interest), 2)
  }
}

/** What was booked for another sum or at another rate is not booked in place of what nobody can work out. */
function needInterest({ formData, rows, refuseIf }: Page) {
  if (formData.kinds !== kinds.discounted) return
  const bills = rows('uf_uf_custbillsub')
  refuseIf(bills.length > 0 && !formData.rate, '没有有效的贴息率，无法计算贴息')
  for (const [n, { inamount }] of bills.entries()) refuseIf(!inamount, `第${n + 1}行缺少日期，无法计算贴息`)
}

/** To the cent. */
const returnFloat = (amount: string) => rounded(amount, 2)

/** A bill by its own discount type and rate. */
function book({ formData, clear }: Page, bill: Bill) {
  const write = (amount: string, interest: string) => Object.assign(bill, { inamount: returnFloat(amount), txje: returnFloat(interest) })
  const days = daysBetween(formData.aplytime.slice(0, 10), bill.expiredate)
  if (['', discountTypes.free, discountTypes.paidApart].includes(bill.txtype)) write(bill.amount, '0')
  else if (bill.txtype !== discountTypes.deducted) write('0', bill.txje)
  else if (isNaN(days)) clear(['inamount', 'txje'], bill)
  else {
    const interest = interestOn(bill.amount, bill.rate, days)
    write(minus(bill.amount, interest), interest)
  }
}

/** The discount that a bank has charged stands, but a booking of 0 was none: another node gives that to every plain bill. */
function bookMissing(page: Page) {
  if (!page.opening) for (const bill of page.rows('uf_uf_custbillsub')) if (!num(bill.inamount) && num(bill.amount)) book(page, bill)
}

const needDates = ({ rows, refuseIf }: Page) =>
  rows('uf_uf_custbillsub').forEach(({ txtype, inamount }, n) =>
    refuseIf(txtype === discountTypes.deducted && !num(inamount), `第${n + 1}行缺少日期，无法扣除贴息，请核对贴息方式`),
  )

const needReceivingBanks = ({ formData, rows, refuseIf }: Page) =>
  refuseIf(formData.hptype === electronic && rows('uf_uf_custbillsub').some(bill => !bill.receivebank), '电子汇票请填写我司汇票接收行')

const atSetRate = {
  hide: ['rzjehj', 'txjehj', 'uf_uf_custbillsub.txtype', 'uf_uf_custbillsub.rate', 'uf_uf_custbillsub.txje'],
} as const
const billByBill = { hide: ['rate', 'uf_uf_custbillsub.interest'] } as const

/** Registers the bills of exchange that a customer hands in, and what is booked to him for each. */
export default bills.workflow('8a8ad0944862cd3d01488bb117ef204a', '客户汇票登记', {
  '8a8acee27d92bf95017d9365e01d0bd4': billByBill,
  '8a8acee27d92bf95017d93924b691002': billByBill,
  '8a8acee27d92bf95017d939a85b71115': {
    ...billByBill,
    edit: ['uf_uf_custbillsub.txtype', 'uf_uf_custbillsub.rate', 'uf_uf_custbillsub.receivebank'],
    watchers: {
      // A bill follows its own terms, so that the bank of one leaves the others as they are booked.
      ...each(columnKeys('uf_uf_custbillsub', ['amount', 'txtype', 'rate']), book),
      uf_uf_custbillsub: [bookMissing, sumColumns('uf_uf_custbillsub', { inamount: 'rzjehj', txje: 'txjehj' })],
    },
    submitBefore: [needReceivingBanks, needDates],
  },
  '8a8acee27d939b22017d93bf35950bd7': billByBill,
  '8a8acee27d939b22017d93c0d4550c00': billByBill,
  '8a8acee27d939b22017d93c36df30c2d': billByBill,
  '8a8ad020489ba7400148ac2b69cd795d': atSetRate,
  '8a8ad020582cd89d015841513fde321c': atSetRate,
  '8a8ad0944862cd3d01488ba24bc91fcd': atSetRate,
  '8a8ad0944862cd3d01488bad5885200b': { ...atSetRate, doAfterGetData: discountAtSetRate, submitBefore: needInterest },
  '8a8ad0944862cd3d01488bb00d452029': atSetRate,
  '8a8ad0944862cd3d01488bc3de642251': atSetRate,
  '8a8ad0944862cd3d01488bc43f022260': atSetRate,
})
