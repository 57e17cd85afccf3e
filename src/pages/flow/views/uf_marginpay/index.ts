import { date, defineForm, fixed, number, type PageOf, record, select, table, text } from '@/flow'

const onlineBanking = '8a8ad0f850f9f4b7015113098da30311'
const totalNode = '8a8ad0205b60a881015b6140299b5680'
const marginTypes = { bidding: '8a8ad0205b60a881015b669172cb537c', withoutReturn: '8a8ad0205b60a881015b669172cb537d' }

const marginPay = defineForm('uf_marginpay', {
  flowno: text('单号'),
  supplierno: record('供应商编号'),
  supplier: text('供应商'),
  compcode: select('付款公司', '8a8ad0944c2a49d5014c2bfe0e5915eb'),
  margintype1: select('保证金类型'),
  rebackdate: date('保证金退回日期'),
  payamount: number('付款金额'),
  realpaymoney: number('实际付款金额'),
  totalamount: number('未结束保证金合计'),
  actualpaydate: date('实际付款日期'),
  cardholder: text('户名'),
  bankno: text('银行账号'),
  banknumber: record('开户行'),
  bankcode: text('银行代码'),
  bank: text('银行'),
  abcpccode: text('省市代码'),
  abcpcname: text('省市'),
  ispublic: select('对公/对私'),
  cashitem: select('现金流项目'),
  bcdltype: select('银企直联付款'),
  splittotal: number('拆分合计金额'),
  uf_bcdl_payinfo: table('付款明细', {
    companycode: text('公司代码'),
    paydate: date('付款日期'),
    paytypecode: text('付款类型代码'),
    paytypename: text('付款类型'),
    flowno: text('单号'),
    flownamecode: text('流程代码'),
    flowname: text('流程'),
    receiptobjno: text('收款方编号'),
    receiptobjname: text('收款方'),
    paymoney: number('付款金额'),
    paymothed: select('付款方式'),
    bankaccount: text('银行账号'),
    banknumber: text('开户行'),
    bankname: text('户名'),
    bankcode: text('银行代码'),
    bank: text('银行'),
    abcpccode: text('省市代码'),
    abcpcname: text('省市'),
    cashtype: text('现金流项目'),
    ispublic: select('对公/对私'),
  }),
  uf_creditvoucher: table('贷方凭证', { creditmemu: text('科目代码'), creditcontent: text('科目') }),
})
type Page = PageOf<typeof marginPay>

/** Takes over the payee's bank data; when they changed, the payment lines are made anew. */
async function refreshPayee(page: Page) {
  const { formData, find, fill, toast, setRows } = page
  if (!formData.supplierno) return
  const [payee] = await find.payee(formData.supplierno)
  const changed = !!payee && (payee.bankno !== formData.bankno || payee.banknumber !== formData.banknumber)
  if (payee) toast(changed ? '请注意,卡号已更新' : '你好,卡号未更改')
  fill(payee)
  if (!formData.bcdltype) setRows('uf_bcdl_payinfo', [])
  else if (changed) await makeLine(page)
}

async function makeLine({ formData, value, setRows }: Page) {
  const companycode = await value.companyCode(formData.compcode)
  const cashtype = formData.cashitem && (await value.optionName(formData.cashitem))
  const { flowno, bankcode, bank, abcpccode, abcpcname, ispublic, ispublic_name } = formData
  setRows('uf_bcdl_payinfo', [
    {
      paytypecode: 'ZGYFK',
      paytypename: '供应商付款',
      flownamecode: 'ZFK13',
      flowname: '其他业务付款（保证金）',
      companycode,
      cashtype,
      paydate: formData.actualpaydate,
      paymoney: formData.realpaymoney,
      paymothed: onlineBanking,
      receiptobjno: formData.supplierno_name,
      receiptobjname: formData.supplier,
      bankaccount: formData.bankno,
      banknumber: formData.banknumber_name,
      bankname: formData.cardholder,
      flowno,
      bankcode,
      bank,
      abcpccode,
      abcpcname,
      ispublic,
      ispublic_name,
    },
  ])
}

async function fillAccount({ formData, find, fill, rows }: Page) {
  const account = await find.account(formData.compcode)
  for (const row of rows('uf_creditvoucher')) if (!row.creditmemu) fill(account, row)
}

function checkLines({ formData, rows, setRows, refuse, refuseIf }: Page) {
  if (!formData.bcdltype) return setRows('uf_bcdl_payinfo', [])
  const lines = rows('uf_bcdl_payinfo')
  for (const line of lines) {
    if (fixed(line.paymoney, 2) !== '0.00') continue
    line.paymoney = ''
    refuse('[付款金额]该字段的输入值不符合校验规则')
  }
  const [payable, split] = [fixed(formData.realpaymoney, 2), fixed(formData.splittotal, 2)]
  refuseIf(payable !== split, `应付款金额${payable}与拆分合计金额${split}不一致！请修改后再提交,谢谢!`)
  refuseIf(lines.filter(line => line.paymothed === onlineBanking).length > 1, '对不起,网银(农行)的付款方式只允许一行!请修改后再提交,谢谢!')
}

export default marginPay.workflow('8a8ad0205b60a881015b6135907b4f63', '保证金付款', {
  '*': { hide: ['uf_creditvoucher'] },
  '8a8ad0205b60a881015b6b8a087d67d0': {
    hide: ['uf_bcdl_payinfo'],
    doAfterGetData: async ({ formData, currentnode, value }) => {
      if (currentnode !== totalNode) return
      const total = await value.openMargins(formData.supplierno, Object.values(marginTypes))
      if (Number(total)) formData.totalamount = total
    },
  },
  '8a8ad0205b60a881015b6bbd993112cf': {},
  '8a8ad0205b60a881015b6bbe15b51369': {},
  '8a8ad0205b60a881015b6bbe5f6113fe': {
    edit: ['cashitem', 'bcdltype', 'uf_bcdl_payinfo', 'uf_bcdl_payinfo.paydate', 'uf_bcdl_payinfo.paymoney', 'uf_bcdl_payinfo.paymothed'],
    doAfterGetData: [refreshPayee, fillAccount],
    watchers: {
      cashitem: async ({ formData, rows, value }) => {
        const cashtype = formData.cashitem && (await value.optionName(formData.cashitem))
        for (const line of rows('uf_bcdl_payinfo')) line.cashtype = cashtype
      },
      bcdltype: page => {
        if (page.opening) return
        return page.formData.bcdltype ? makeLine(page) : page.setRows('uf_bcdl_payinfo', [])
      },
    },
    submitBefore: [checkLines, ({ update }) => update.countPrint()],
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
