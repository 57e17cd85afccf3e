import { assumed, defineForm, field, num, onRefusalOnly, type PageOf } from '@/flow'
import { signedOnServer } from '../shared/paymentChecks'
import { unverified } from '../shared/paymentLines'
import type * as lookups from './lookups.server'

const settlement = defineForm('uf_purchfresettle', {
  supplierno: field.record('供应商'),
  cardholder: field.text('户名'),
  bankno: field.text('银行卡号'),
  invoiceamount: field.money('发票金额'),
  amount: field.money('SAP校验金额'),
  fpqdnote: field.text('发票清单说明', { saved: false }),
  signer: field.person('签收人'),
  signtime: field.dateTime('签收时间'),
  uf_purchfresettle_sub: field.table('结算明细', assumed({ pono: field.record('采购订单'), amount: field.money('运费金额') })),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof settlement>

const isPaid = ({ formData }: Page, { bankno, cardholder }: Record<'bankno' | 'cardholder', string>) =>
  bankno === formData.bankno && cardholder === formData.cardholder

/** The supplier's account may have changed since the request was written. */
async function refreshAccount(page: Page) {
  const { find, fill, toast } = page
  const [account] = await onRefusalOnly(find.supplierAccount(), [])
  if (!account) return
  const { bankno, cardholder } = account
  const changed = !isPaid(page, account)
  toast(`请注意，卡号、开户银行名称${changed ? '已' : '未'}更新!`)
  if (changed) fill({ bankno, cardholder })
}

/** After a return, the account may be that of a former supplier. */
async function checkAccount(page: Page) {
  const { formData, returned, find, refuseIf } = page
  if (!returned || !formData.supplierno) return
  const accounts = await onRefusalOnly(find.supplierAccount(), [])
  refuseIf(!accounts.some(account => isPaid(page, account)), unverified)
}

/** `1,200.00` as a number, and `8.6E7`. */
const delFormat = (amount: string) => num(amount.replaceAll(/[^\d.E-]/g, ''))

/** Settles the freight of purchases with the supplier. */
export default settlement.workflow('8a8ad0944a9e9c72014adc06493f5b9c', '采购运费结算', {
  '8a8ad0944a9e9c72014adc2e09450ac4': {
    doAfterGetData: refreshAccount,
    submitBefore: [
      signedOnServer(),
      ({ formData, refuseIf }) =>
        refuseIf(delFormat(formData.amount) !== delFormat(formData.invoiceamount), 'SAP校验金额与发票金额不一致，请查核!'),
      checkAccount,
    ],
  },
  '8a8ad0944a9e9c72014adc037e285a98': {},
  '8a8ad0944a9e9c72014adc04c0e95b1a': {},
  '8a8ad0944a9e9c72014adc2ac5260a41': {},
  '8a8ad0944a9e9c72014adc433afe11d0': {},
  '8a8ad0944a9e9c72014adc4392551251': {},
  '8a8ad0944a9e9c72014adc45032b12d2': {},
})
