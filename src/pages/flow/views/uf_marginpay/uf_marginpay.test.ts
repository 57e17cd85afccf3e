import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { onlineBanking, unverified } from '../shared/paymentLines'
import { fillRequired, openSample } from '../standIn.server'

const paying = '8a8ad0205b60a881015b6bbe5f6113fe'
const totals = '8a8ad0205b60a881015b6b8a087d67d0'
const dates = '8a8ad0205b60a881015b6bbea47914a3'

const main = {
  supplierno: 's1',
  supplierno_name: '200001',
  bankno: '6228',
  banknumber: '103',
  realpaymoney: '80',
  compcode: 'c1',
}
const lookups = {
  payee: () => [{ bankno: '6229', banknumber: '103', cardholder: '宏达' }],
  payeeAccounts: () => [{ bankaccount: '6229' }],
  companyCode: () => '1000',
  optionName: (id: string) => `name of ${id}`,
  account: () => [{ creditmemu: '2241', creditcontent: '其他应付款' }],
}
const open = (main: object, tables: Record<string, object[]>) => openLayout(form, paying, { main, tables, lookups })

it('keeps the payment line with the supplier and the switch', async () => {
  const stored = { id: 'l1', paymoney: '80', bankaccount: '6228', paytypecode: 'ZGYFK' }
  const tables = { uf_bcdl_payinfo: [stored, { ...stored, id: 'l2' }] }
  const { formData, said, edit, submit, saved } = await open({ ...main, bcdltype: 'on', cashitem: 'x' }, tables)
  const line = { id: 'l1', bankaccount: '6229', receiptobjno: '200001', paymoney: '80', flownamecode: 'ZFK13', cashtype: 'name of x' }
  expect([said, formData.uf_bcdl_payinfo, formData.splittotal]).toMatchObject([['请注意,卡号已更新'], [line], '80'])

  await edit({ cashitem: '' })
  expect(formData.uf_bcdl_payinfo[0].cashtype).toBe('')
  await edit({ bcdltype: '' })
  expect(formData).toMatchObject({ splittotal: '0', uf_bcdl_payinfo: [{ id: '', paymoney: '', bankaccount: '' }] })
  await edit({ bcdltype: 'on' })
  expect(formData).toMatchObject({ splittotal: '80', uf_bcdl_payinfo: [{ id: '', bankaccount: '6229', cashtype: '' }] })
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(set => set.tablename + set.operatetype)).toEqual([
    'uf_bcdl_payinfoA',
    'uf_marginpayM',
    'uf_bcdl_payinfoD',
    'uf_bcdl_payinfoD',
  ])
})

it('leaves the lines of an earlier opening alone, and adds no blank one', async () => {
  const same = { ...main, bankno: '6229', cardholder: '宏达' }
  for (const [bcdltype, line] of [
    ['on', { id: 'l1', paymoney: '80', paymothed: 'bill' }],
    ['', { id: 'l1' }],
  ] as const) {
    const { submit, said, saved } = await open({ ...same, bcdltype, splittotal: bcdltype && '80' }, { uf_bcdl_payinfo: [line] })
    expect([await submit(), said, saved]).toEqual([true, ['你好,卡号未更改'], []])
  }
})

it.each([
  [['80', '0'], 'bill', '[付款金额]该字段的输入值不符合校验规则'],
  [['50', '29.99'], 'bill', '应付款金额80.00与拆分合计金额79.99不一致！请修改后再提交,谢谢!'],
  [['50', '30'], onlineBanking, '对不起,网银(农行)的付款方式只允许一行!请修改后再提交,谢谢!'],
])('neither pays nor counts a print for the lines %j by "%s"', async (amounts, paymothed, refusal) => {
  const uf_bcdl_payinfo = amounts.map((paymoney, n) => ({ id: `l${n}`, paymoney, paymothed, paytypecode: 'ZGYFK' }))
  const { submit, said, calls } = await open({ ...main, bankno: '6229', bcdltype: 'on' }, { uf_bcdl_payinfo })
  expect([await submit(), said.at(-1), calls.some(([, { queryName }]) => queryName === 'countPrint')]).toEqual([false, refusal, false])
})

it('pays a supplier without a payee record only when the approver says so, and after a return not at all', async () => {
  const stored = {
    main: { ...main, bcdltype: 'on', splittotal: '80' },
    tables: { uf_bcdl_payinfo: [{ id: 'l1', paymoney: '80', paymothed: 'bill' }] },
  }
  const question = '收款人档案中的账号为空，申请的收款账号为6228，是否提交？'
  const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) }
  for (const [script, passes, told] of [
    [{}, true, question],
    [{ confirms: false }, false, question],
    // It may be the account of another supplier.
    [{ endpoints: returned }, false, unverified],
    [{ endpoints: returned, lookups: { payeeAccounts: () => Promise.reject(new Error('refused')) } }, false, unverified],
  ] as const) {
    const { submit, said } = await openLayout(form, paying, { ...stored, ...script })
    expect([await submit(), said]).toEqual([passes, [told]])
  }
})

it('gives an account to the voucher lines that have none', async () => {
  const uf_creditvoucher = [
    { id: 'v1', amount: '100' },
    { id: 'v2', creditmemu: '1002', creditcontent: '银行存款' },
  ]
  const { formData } = await open({}, { uf_creditvoucher })
  expect(formData.uf_creditvoucher).toMatchObject([lookups.account()[0], uf_creditvoucher[1]])
})

it('empties the text of a voucher line whose company has no account, but not when the server refuses to tell', async () => {
  const tables = { uf_creditvoucher: [{ id: 'v1', creditcontent: '旧科目' }] }
  for (const [account, creditcontent] of [
    [() => [], ''],
    [() => Promise.reject(new Error('refused')), '旧科目'],
  ] as const) {
    const { formData } = await openLayout(form, paying, { main, tables, lookups: { account } })
    expect(formData.uf_creditvoucher).toMatchObject([{ creditcontent }])
  }
})

it.each([
  [paying, 'account'],
  [totals, 'openMargins'],
])('submits at %s although %s gets no reply', async (layout, name) => {
  const script = { main, currentnode: '8a8ad0205b60a881015b6140299b5680', lookups: { [name]: () => Promise.reject(silence) } }
  expect(await (await openLayout(form, layout, script)).submit()).toBe(true)
})

it.each([
  [paying, 'account', 'uf_creditvoucher', [{ creditmemu: '2241' }]],
  [paying, 'accounts', 'uf_creditvoucher', [{ creditmemu: '2241' }]],
  [totals, 'openMargins', 'totalamount', '30'],
])(
  'after a return, waits at %s for the answer to %s, since it may be for another company or supplier',
  async (layout, name, key, value) => {
    const former = { creditmemu: '2242', creditcontent: '其他应付款' }
    const answers: Record<string, (id: string) => unknown> = { ...lookups, accounts: () => [former], openMargins: () => '30' }
    let isRefused = true
    const { formData, submit } = await openLayout(form, layout, {
      main: { ...main, bankno: '6229', cardholder: '宏达', totalamount: '80' },
      currentnode: '8a8ad0205b60a881015b6140299b5680',
      tables: { uf_creditvoucher: [{ id: 'v', ...former }] },
      lookups: { ...answers, [name]: () => (isRefused ? Promise.reject(new Error('refused')) : answers[name]!('')) },
      endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) },
    })
    expect(await submit()).toBe(false)
    isRefused = false
    await submit()
    expect([await submit(), formData[key]]).toMatchObject([true, value])
  },
)

it("after a return, shows the payee's account at once, whether or not the voucher's is told", async () => {
  const { formData, said } = await openLayout(form, paying, {
    main,
    lookups: { ...lookups, account: () => Promise.reject(new Error('refused')) },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) },
  })
  expect([formData.bankno, said]).toEqual(['6229', ['请注意,卡号已更新']])
})

it("adds the supplier's open margins to the cent, and nobody's when there is none", async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  const { db } = backend
  db.run('update uf_marginpay set realpaymoney = 0')
  for (const [layout, amount] of [
    [paying, 10000.1],
    [totals, 20000.03],
  ] as const)
    db.run('update uf_marginpay set realpaymoney = ? where requestid = ?', amount, backend.sample(form.table, layout).requestid)
  const total = async () =>
    (await openSample(backend, { table: form.table, layoutid: totals }, (_, call) => call())).page.sheet.formData.totalamount
  expect(await total()).toBe('30000.13')
  db.run("update uf_marginpay set supplierno = ''")
  expect(await total()).toBe('')
})

it('counts one print, however many attempts the submission takes', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  backend.db.run('update uf_marginpay set printnum = null')
  const { page } = await openSample(backend, { table: form.table, layoutid: paying }, (_, call) => call())
  await fillRequired(page)
  backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'refuse' : undefined)
  await page.submission.submit('同意')
  backend.trouble = undefined
  expect(await page.submission.submit('同意')).toBe(true)
  expect(backend.db.get('select printnum from uf_marginpay where requestid = ?', page.requestid)).toEqual({ printnum: 1 })
})

it('submits even when the print counter fails', async () => {
  for (const fault of [silence, 'refused']) {
    const { submit } = await openLayout(form, paying, { main, lookups: { countPrint: () => Promise.reject(fault) } })
    expect(await submit()).toBe(true)
  }
})

it.each([
  ['8a8ad0205b60a881015b6140299b5680', '1200.5', '1200.5'],
  ['8a8ad0205b60a881015b6140299b5680', '0', '7'],
  ['another', '1200.5', '7'],
])("at node %s, open margins of %s make the supplier's total %s", async (currentnode, open, totalamount) => {
  const main = { totalamount: '7' }
  const { formData, shown } = await openLayout(form, totals, { currentnode, main, lookups: { openMargins: () => open } })
  expect(formData.totalamount).toBe(totalamount)
  expect(shown()).not.toContain('uf_bcdl_payinfo')
})

it.each([
  ['8a8ad0205b60a881015b669172cb537c', 'rebackdate!'],
  ['8a8ad0205b60a881015b669172cb537d', 'rebackdate?'],
])('asks for the return date of a margin of type %s', async (margintype1, rebackdate) => {
  const { formData, shown } = await openLayout(form, dates, { main: { payamount: '50', margintype1 } })
  expect([shown().filter(key => /\W/.test(key)), formData.realpaymoney]).toEqual([[rebackdate], '50'])
})
