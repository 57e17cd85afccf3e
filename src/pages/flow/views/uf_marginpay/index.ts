import { defineForm, field, neededOnceReturned, num, onAnyFailure, type PageOf, pick } from '@/flow'
import {
  cashItem,
  checkAccount,
  checkLines,
  company,
  lineColumns,
  newLine,
  openLines,
  readPayee,
  refreshAccount,
  setLine,
  watchCashitem,
} from '../shared/paymentLines'
import type * as lookups from './lookups.server'

const totalNode = '8a8ad0205b60a881015b6140299b5680'
const marginTypes = { bidding: '8a8ad0205b60a881015b669172cb537c', withoutReturn: '8a8ad0205b60a881015b669172cb537d' }

const marginPay = defineForm('uf_marginpay', {
  flowno: field.text('单号'),
  supplierno: field.record('供应商编号'),
  supplier: field.text('供应商'),
  compcode: company,
  margintype1: field.select('保证金类型'),
  rebackdate: field.date('退回日期'),
  payamount: field.money('付款金额'),
  realpaymoney: field.money('实际付款金额'),
  totalamount: field.money('在途保证金'),
  actualpaydate: field.date('实际付款日期'),
  cardholder: field.text('户名'),
  bankno: field.text('银行账号'),
  banknumber: field.text('开户行行号'),
  bankcode: field.text('银行代码'),
  bank: field.text('银行'),
  abcpccode: field.text('省市代码'),
  abcpcname: field.text('省市'),
  ispublic: field.select('对公/对私'),
  cashitem: cashItem,
  bcdltype: field.select('银企直联付款'),
  splittotal: field.money('拆分合计金额'),
  wasPayeeAsked: field.memo<boolean>(),
  uf_bcdl_payinfo: field.table('付款明细', lineColumns),
  uf_creditvoucher: field.table('贷方凭证', { creditmemu: field.text('科目代码'), creditcontent: field.text('科目') }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof marginPay>

const makeLine = async (page: Page, formData = page.formData) => ({
  ...(await newLine(page, formData.compcode, formData.cashitem)),
  paytypecode: 'ZGYFK',
  paytypename: '供应商付款',
  flownamecode: 'ZFK13',
  flowname: '其他业务付款（保证金）',
  paydate: formData.actualpaydate,
  paymoney: formData.realpaymoney,
  receiptobjno: formData.supplierno_name,
  receiptobjname: formData.supplier,
  bankaccount: formData.bankno,
  bankname: formData.cardholder,
  ...pick(formData, 'flowno', 'banknumber', 'bankcode', 'bank', 'abcpccode', 'abcpcname', 'ispublic', 'ispublic_name'),
})

const account = ['bankno', 'banknumber', 'cardholder', 'bankcode', 'bank', 'abcpccode', 'abcpcname'] as const
/** Reads the payee's bank data again. */
async function loadpayeeinfo(page: Page) {
  const { formData, returned, find } = page
  if (!formData.supplierno && !returned) return
  const payee = await readPayee(formData, formData.supplierno && find.payee(formData.supplierno))
  const words = { changed: '请注意,卡号已更新', unchanged: '你好,卡号未更改' }
  await refreshAccount(page, payee, account, words, data => makeLine(page, data))
}

/** The switch decides anew whether the payment goes through a line. */
async function watchBcdltype(page: Page) {
  if (!page.opening) setLine(page, page.formData.bcdltype ? await makeLine(page) : undefined)
}

/** The account that the company books margins on, where none is given. */
async function addAccount(page: Page) {
  const { formData, returned, find, fill, rows } = page
  const found = await neededOnceReturned(page, find.account(formData.compcode))
  // The applicant may have corrected the company.
  const former = returned ? (await find.accounts()).map(({ creditmemu }) => creditmemu) : []
  if (!found) return
  for (const row of rows('uf_creditvoucher'))
    if (!row.creditmemu || former.includes(row.creditmemu)) fill({ creditmemu: '', creditcontent: '', ...found[0] }, row)
}

const checks = checkLines('realpaymoney', 'actualpaydate', {
  amount: '[付款金额]该字段的输入值不符合校验规则',
  total: '不一致！请修改后再提交,谢谢!',
  single: '对不起,网银(农行)的付款方式只允许一行!请修改后再提交,谢谢!',
})

const samePayee = checkAccount('bankno', ({ formData, find }: Page) => formData.supplierno && find.payeeAccounts(formData.supplierno))

async function showOpenMargins(page: Page) {
  const { formData, currentnode, returned, value } = page
  if (currentnode !== totalNode) return
  const total = await neededOnceReturned(page, value.openMargins(formData.supplierno, Object.values(marginTypes)))
  // The total of a supplier whom the applicant has replaced never stays.
  if (num(total) || (returned && total !== undefined)) formData.totalamount = total!
}

const lines = openLines(makeLine)

/** Pays a margin to a supplier. */
export default marginPay.workflow('8a8ad0205b60a881015b6135907b4f63', '保证金付款', {
  // Margins are never paid by bill of exchange.
  '*': { hide: ['uf_creditvoucher', 'uf_bcdl_payinfo.relatedraft'] },
  '8a8ad0205b60a881015b6b8a087d67d0': {
    hide: ['uf_bcdl_payinfo'],
    doAfterGetData: showOpenMargins,
  },
  '8a8ad0205b60a881015b6bbd993112cf': {},
  '8a8ad0205b60a881015b6bbe15b51369': {},
  // The payment is made ready here.
  '8a8ad0205b60a881015b6bbe5f6113fe': {
    ...lines,
    edit: ['cashitem', 'bcdltype', ...lines.edit],
    doAfterGetData: [loadpayeeinfo, addAccount],
    watchers: { ...lines.watchers, cashitem: watchCashitem(), bcdltype: [lines.watchers.bcdltype, watchBcdltype] },
    submitBefore: [checks, samePayee, ({ update }) => onAnyFailure(update.countPrint(), undefined)],
    writes: ['countPrint'],
  },
  '8a8ad0205b60a881015b6bbea47914a3': {
    hide: ['uf_bcdl_payinfo'],
    edit: ['rebackdate'],
    doAfterGetData: ({ formData, require }) => {
      formData.realpaymoney = formData.payamount
      require('rebackdate', formData.margintype1 !== marginTypes.withoutReturn)
    },
  },
  '8a8ad0205b60a881015b6bc29df81a2a': { hide: ['uf_bcdl_payinfo'] },
  '8a8ad0205b60a881015b6bd432b125b8': {},
  '8a8ad0455b6d4a41015b7ffbe51441dd': {},
})
