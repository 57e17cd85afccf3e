import { defineForm, each, field, fixed, num, onRefusalOnly, type PageOf, pick, type Row, sum } from '@/flow'
import { accountKeys, billOfExchange, lineColumns, onlineBanking, unverified } from '../shared/paymentLines'
import type * as lookups from './lookups.server'

const repayment = defineForm('uf_repay_reset', {
  flowno: field.text('单号'),
  selectpayee: field.record('收款人'),
  ispublic: field.select('对公/对私'),
  uf_re_bcdl: field.table('原付款明细', {
    companycode: field.text('公司代码'),
    paytypecode: field.text('付款类型代码'),
    paytypename: field.text('付款类型'),
    paymoney: field.money('付款金额'),
    paymothod: field.select('付款方式'),
  }),
  uf_bcdl_payinfo: field.table('重新付款明细', lineColumns),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof repayment>
type Fields = (typeof repayment)['fields']

const payeeKeys = ['receiptobjno', 'receiptobjname', ...accountKeys] as const

const paid = (earlier?: Row<Fields, 'uf_re_bcdl'>) =>
  earlier && {
    ...pick(earlier, 'companycode', 'paytypecode', 'paytypename', 'paymoney'),
    paymothed: earlier.paymothod,
    paymothed_name: earlier.paymothod_name,
  }

/** Pays again what the earlier lines paid, to the payee as his record stands now. A corrected amount is paid whether or not that is found. */
async function watchSelectpayee({ formData, opening, returned, find, rows, setRows }: Page) {
  const asked = formData.selectpayee ? find.payee(formData.selectpayee) : Promise.resolve([])
  const [found] = await (opening ? onRefusalOnly(asked, []) : asked)
  if (!found && opening && !returned) return
  const payment = {
    // The stored account never does for a newly chosen payee, not even when he has none.
    ...((found || !opening) && pick(found ?? each(payeeKeys, ''), ...payeeKeys)),
    ...pick(formData, 'flowno', 'ispublic', 'ispublic_name'),
    flownamecode: 'ZFK11',
    flowname: '重新付款并冲销',
  }
  const stored = rows('uf_bcdl_payinfo')
  const lines: Partial<(typeof stored)[0]>[] = stored.length ? stored : [{}]
  const left = rows('uf_re_bcdl')
  const isSplit = lines.length > left.length && num(sum(stored, 'paymoney')) === num(sum(left, 'paymoney'))
  // No server promises an order: each line first looks for the payment that it stands for already.
  const own = lines.map(({ companycode, paymoney, paymothed }) => {
    const same = left.filter(earlier => earlier.companycode === companycode && num(earlier.paymoney) === num(paymoney))
    const earlier = same.find(({ paymothod }) => paymothod === paymothed) ?? same[0]
    return earlier && left.splice(left.indexOf(earlier), 1)[0]
  })
  setRows(
    'uf_bcdl_payinfo',
    lines.map((line, n) => ({ ...line, ...(!isSplit && paid(own[n] ?? left.shift())), ...payment })),
  )
}

/** Nobody is paid but on his own account, be it that he was chosen before a return and has none any more. A bill of exchange needs none. */
async function needAccount({ formData, originalFormData, returned, find, rows, refuseIf }: Page) {
  const { selectpayee } = formData
  const lines = rows('uf_bcdl_payinfo')
  // Without a payee's record the lines say who is paid. A choice that was taken back has emptied them.
  const isNobody = lines.some(line => !line.bankaccount && (!line.receiptobjname || line.paymothed === onlineBanking))
  if (!selectpayee && !originalFormData.selectpayee && !returned && !isNobody) return
  const found = selectpayee ? await onRefusalOnly(find.payee(selectpayee), undefined) : []
  // After a return the lines may still be those of another payee.
  if (!found) return refuseIf(returned, unverified)
  const account = found[0]?.bankaccount
  const needsNone = !!found.length && lines.every(line => line.paymothed === billOfExchange)
  refuseIf(!account && !needsNone, '收款人没有银行账号，请重新选择收款人')
  refuseIf(!!account && lines.some(line => line.bankaccount !== account), unverified)
}

/** A payment that was split before a return may have been corrected since: then its parts pay another total, and nobody can change them here. */
async function confirmTotal({ returned, rows, confirm }: Page) {
  const earlier = rows('uf_re_bcdl')
  const [due, paid] = [earlier, rows('uf_bcdl_payinfo')].map(lines => fixed(sum(lines, 'paymoney'), 2))
  if (returned && earlier.length && due !== paid) await confirm(`重新付款合计金额${paid}与原付款合计金额${due}不一致，是否提交？`)
}

/** Pays again to corrected payee data, and writes the first payment off. */
export default repayment.workflow('8a8ad0f8516b9d5001518049a1120de4', '重新付款并冲销', {
  // The payee is chosen again.
  '8a8ad0f8516b9d500151803f86ef0b56': {
    edit: ['selectpayee'],
    doAfterGetData: watchSelectpayee,
    watchers: { selectpayee: watchSelectpayee },
    submitBefore: [needAccount, confirmTotal],
  },
  '8a8ad0f8516b9d500151804005c40bd2': {},
  // The corrected payee data are confirmed.
  '8a8ad099516b42090151b290e421105a': {
    hide: ['uf_bcdl_payinfo'],
    submitBefore: ({ confirm }) => confirm('您确认已修正收款信息?'),
  },
  '8a8ad020516b3f9801517fb3e58d4e18': {},
  '8a8ad0c3516b420101517f9028427ae3': {},
  '8a8ad0f8516b9d50015180404a6e0c4f': {},
  '8a8ad0f8516b9d5001518040f7e50d47': {},
})
