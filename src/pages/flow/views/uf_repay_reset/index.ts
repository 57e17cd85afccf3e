import { defineForm, each, field, onRefusalOnly, type PageOf, pick } from '@/flow'
import { accountKeys, lineColumns } from '../shared/paymentLines'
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

const payeeKeys = ['receiptobjno', 'receiptobjname', ...accountKeys] as const

/** Pays again what the earlier line paid, to the payee as his record stands now. */
async function watchSelectpayee({ formData, opening, find, rows, setRows }: Page) {
  const asked = formData.selectpayee ? find.payee(formData.selectpayee) : Promise.resolve([])
  const [found] = await (opening ? onRefusalOnly(asked, []) : asked)
  if (!found && opening) return
  // The stored account never does for a newly chosen payee, not even when he has none.
  const payee = found ?? each(payeeKeys, '')
  const [line, ...others] = rows('uf_bcdl_payinfo')
  const [earlier] = rows('uf_re_bcdl')
  const again = {
    ...line,
    ...(earlier && {
      ...pick(earlier, 'companycode', 'paytypecode', 'paytypename', 'paymoney'),
      paymothed: earlier.paymothod,
      paymothed_name: earlier.paymothod_name,
    }),
    ...pick(payee, ...payeeKeys),
    ...pick(formData, 'flowno', 'ispublic', 'ispublic_name'),
    flownamecode: 'ZFK11',
    flowname: '重新付款并冲销',
  }
  setRows('uf_bcdl_payinfo', [again, ...others])
}

/** Nobody newly chosen is paid without an account, nor does the one that is stored get lost. */
const needAccount = ({ formData, originalFormData, allData, rows, refuseIf }: Page) => {
  const isNeeded = formData.selectpayee !== originalFormData.selectpayee || !!allData.uf_bcdl_payinfo?.[0]?.bankaccount
  refuseIf(isNeeded && !rows('uf_bcdl_payinfo')[0]?.bankaccount, '收款人没有银行账号，请重新选择收款人')
}

/** Pays again to corrected payee data, and writes the first payment off. */
export default repayment.workflow('8a8ad0f8516b9d5001518049a1120de4', '重新付款并冲销', {
  // The payee is chosen again.
  '8a8ad0f8516b9d500151803f86ef0b56': {
    edit: ['selectpayee'],
    doAfterGetData: watchSelectpayee,
    watchers: { selectpayee: watchSelectpayee },
    submitBefore: needAccount,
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
