import { choose, minus, num, onRefusalOnly, pick, plus, rounded } from '@/flow'
import {
  accountKeys,
  billOfExchange,
  checkAccount,
  checkLines,
  newLine,
  onlineBanking,
  readPayee,
  refreshAccount,
  usualCashItem,
} from '../shared/paymentLines'
import type { Page } from './fields'

/** What a kind of payment writes into its lines, the most that it pays through online banking, and its words. */
interface Kind {
  line: Record<'paytypecode' | 'paytypename' | 'flownamecode' | 'flowname', string>
  limit: (formData: Page['formData']) => { amount: string; tenThousands: string }
  words: Record<'amount' | 'total' | 'single' | 'noBill' | 'otherCompany' | 'needlessBill', string>
}

export const donation: Kind = {
  line: { paytypecode: 'ZJZFK', paytypename: '捐赠类付款', flownamecode: 'ZFK15', flowname: '捐赠类付款' },
  limit: () => ({ amount: '5000000', tenThousands: '500' }),
  words: {
    amount: '[付款金额]该字段的输入值不符合校验规则',
    total: '不一致！请修改后再提交，谢谢！',
    single: '对不起，网银（农行）的付款方式只允许一行！请修改后再提交，谢谢!',
    noBill: '请关联汇票！',
    otherCompany: '汇票所属公司与付款所属公司不一致，请确认后再提交，谢谢',
    needlessBill: '付款方式不是汇票，请清空关联的汇票',
  },
}
export const finance: Kind = {
  line: { paytypecode: 'ZCWFK', paytypename: '财务类付款', flownamecode: 'ZFK09', flowname: '财务类付款' },
  limit: ({ BCDL_MAXAMOUNT, BCDL_MAXAMOUNT_W }) => ({ amount: BCDL_MAXAMOUNT, tenThousands: BCDL_MAXAMOUNT_W }),
  words: {
    amount: '[付款金额]该字段的输入值不符合校验规则!',
    total: '不一致！请修改后再提交，谢谢!',
    single: '对不起,网银(农行)的付款方式只允许一行!请修改后再提交,谢谢!',
    noBill: '请关联汇票',
    otherCompany: '汇票所属公司与付款所属公司不一致，请确认后再提交，谢谢！',
    needlessBill: '付款方式不是汇票，请清空关联的汇票！',
  },
}

const sameNames = ['flowno', 'paydate', 'paymoney', 'receiptobjno', 'receiptobjname', 'ispublic', 'ispublic_name', ...accountKeys] as const
export const makeLine =
  ({ line }: Kind) =>
  async (page: Page, formData = page.formData) => ({
    ...(await newLine(page, formData.company, formData.cashitem || usualCashItem)),
    ...line,
    ...pick(formData, ...sameNames),
  })

/** Reads the payee's bank data again. */
export const refreshPayee = (kind: Kind) => async (page: Page) => {
  const { formData, returned, find } = page
  if (!formData.selectpayee && !returned) return
  const payee = await readPayee(formData, formData.selectpayee && find.payee(formData.selectpayee))
  const words = { changed: '请注意，卡号、开户行已更新！', unchanged: '你好，卡号、开户行未更改！' }
  await refreshAccount(page, payee, accountKeys, words, data => makeLine(kind)(page, data))
}

/** A request without a cash item gets the usual one. Its lines show the name, and keep what they have stored. */
export async function xjlCg(page: Page) {
  const { formData, rows } = page
  if (formData.cashitem) return
  await choose(page, 'cashitem', usualCashItem)
  if (formData.bcdltype) for (const line of rows('uf_bcdl_payinfo')) Object.assign(line, { cashtype_name: formData.cashitem_name })
}

export const checkLimit =
  ({ limit }: Kind, say: 'toast' | 'refuse') =>
  (page: Page) => {
    const { amount, tenThousands } = limit(page.formData)
    const tooMuch = page.rows('uf_bcdl_payinfo').some(line => line.paymothed === onlineBanking && num(line.paymoney) > num(amount))
    if (num(amount) && tooMuch) page[say](`根据公司规定，网银支付金额不能超过${tenThousands}万`)
  }

/** A bill of exchange pays no more than it still holds, and only for the company that owns it. */
const checkBills =
  ({ words }: Kind) =>
  async ({ formData, rows, find, value, refuseIf }: Page) => {
    const paidHere: Record<string, string> = {}
    for (const { paymothed, relatedraft, paymoney } of rows('uf_bcdl_payinfo')) {
      if (paymothed !== billOfExchange) {
        refuseIf(!!relatedraft, words.needlessBill)
        continue
      }
      refuseIf(!relatedraft, words.noBill)
      const [bill] = await onRefusalOnly(find.bill(relatedraft), [])
      const paid = await onRefusalOnly(value.paidFromBill(relatedraft), '')
      const available = rounded(minus(bill?.amount, plus(paid, paidHere[relatedraft])), 2)
      refuseIf(num(available) < num(paymoney), `汇票：${bill?.cod ?? ''} 可以用金额${available}小于付款金额${plus(paymoney)}`)
      refuseIf(formData.company !== (bill?.company ?? ''), words.otherCompany)
      paidHere[relatedraft] = plus(paidHere[relatedraft], paymoney)
    }
  }

const samePayee = checkAccount(
  'bankaccount',
  ({ formData, find }: Page) => formData.selectpayee && find.payeeAccounts(formData.selectpayee),
)

export const submitting = (kind: Kind) => [
  checkLines('paymoney', 'paydate', kind.words),
  samePayee,
  checkBills(kind),
  checkLimit(kind, 'refuse'),
]
