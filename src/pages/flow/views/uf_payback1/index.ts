import { defineForm, field, num, onAnyFailure, type PageOf } from '@/flow'
import { receiptLine, uses } from '../shared/receiptLines'
import type * as lookups from './lookups.server'

const refund = defineForm('uf_payback1', {
  backreasontype: field.select('退款原因'),
  amount1: field.money('退款明细合计'),
  amount2: field.money('退款用途合计'),
  creditused: field.money('已用授信'),
  uf_receivecash1: field.table('退款明细', receiptLine),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof refund>

const balances = [
  { lookup: 'cashBalance', name: '现金余额', gap: '  ', uses: [uses.goods, uses.otherCash] },
  {
    lookup: 'depositBalance',
    name: '保证金余额',
    gap: ' ',
    uses: [
      '8a8ad0a03c2477a7013c27628c6201cd',
      '8a8ad0a03dfc4795013e0c9f23cd7af7',
      '8a8ad0a03c2477a7013c27628c6201cf',
      '8a8ad0a03c2477a7013c27628c6201ce',
    ],
  },
  { lookup: 'rebateBalance', name: '返利余额', gap: ' ', uses: [uses.rebate] },
] as const

/** Only warns. Of a balance that could not be read nothing is said. */
async function checkBalances({ formData, rows, returned, clear, value, find, toast }: Page) {
  let isWithout = true
  for (const [n, { usedtype, customercode, customername, belongorg, amount }] of rows('uf_receivecash1').entries()) {
    const kind = balances.find(({ uses }) => uses.some(use => use === usedtype))
    const balance = kind && (await onAnyFailure(value[kind.lookup](customercode, belongorg), ''))
    if (balance && num(amount) > num(balance))
      toast(
        `退款明细第${n + 1}行:${customername} ${kind.name}:${balance} 本次退款金额：${amount}${kind.gap}已超过可退款金额(${balance})，请退回至发起重新填写！`,
      )
    const credit = await onAnyFailure(find.creditInUse(customercode), undefined)
    if (credit?.length !== 0) isWithout = false
    if (credit?.[0]) formData.creditused = credit[0].creditused
  }
  if (returned && isWithout) clear('creditused')
}

const usesByReason: Record<string, string[]> = {
  '8a8acee271f8e49701720142c1fe6725': [
    uses.otherCash,
    '8a8acee2720310920172034307580a32',
    '8a8acee2720310920172034307580a33',
    '8a8acee2720310920172034307580a34',
    '8a8acee2720310920172034307580a35',
    '8a8acee2720310920172034307580a36',
    '8a8acee2720310920172034307590a37',
  ],
}

/** Cents may differ; a missing total equals nothing. */
const totalsAgree = ({ formData: { amount1, amount2 }, refuseIf }: Page) =>
  refuseIf(parseInt(amount1, 10) !== parseInt(amount2, 10), '退款明细与退款用途合计金额不相等，请核对后再提交!')

/** Pays money back to customers out of their cash, deposit or rebate balances. */
export default refund.workflow('8a8ad0a03c1407e8013c15116ba30d5f', '客户退款申请', {
  '8a8acee2720432140172063df0ce67d4': {
    edit: ['uf_receivecash1.usedtype'],
    doAfterGetData: ({ formData, narrowOptions }) => narrowOptions('uf_receivecash1.usedtype', usesByReason[formData.backreasontype]),
    submitBefore: totalsAgree,
  },
  '8a8acee27b8289b2017b8593437b28e9': { doAfterGetData: checkBalances },
  '8a8ad0a03c7121c2013c842a6e882174': { doAfterGetData: checkBalances },
  '8a8ad0205b23a80e015b3caf9b0c707e': {},
  '8a8ad0a03c1407e8013c1511ea870d75': {},
})
