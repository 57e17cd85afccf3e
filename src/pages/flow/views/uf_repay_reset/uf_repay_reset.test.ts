import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { billOfExchange, onlineBanking, unverified } from '../shared/paymentLines'

const choosing = '8a8ad0f8516b9d500151803f86ef0b56'
const confirming = '8a8ad099516b42090151b290e421105a'
const main = { flowno: 'CF01', selectpayee: 'old', ispublic: 'public' }
const tables = {
  uf_re_bcdl: [
    {
      id: 'earlier',
      paydate: '2023-01-01',
      bankcode: '9',
      companycode: '1000',
      paytypecode: 'ZCWFK',
      paymoney: '80.50',
      paymothod: 'online',
    },
  ],
  uf_bcdl_payinfo: [
    { id: 'first', paydate: '2024-05-01', paymoney: '1', bankaccount: 'wrong', banknumber: '7', bankcode: '7', flownamecode: 'ZFK09' },
    { id: 'second', paymoney: '2' },
  ],
}
const lookups = {
  payee: (id: string) => (id === 'new' ? [{ receiptobjname: '李四', bankaccount: '6228', banknumber: null }] : []),
}

it('makes the payment lines anew for the payee chosen, and pays nobody without an account', async () => {
  const { edit, formData, saved, submit, said } = await openLayout(form, choosing, { main, tables, lookups })
  expect(formData.uf_bcdl_payinfo[0].bankaccount).toBe('wrong')
  for (const selectpayee of ['unknown', '', 'old']) {
    await edit({ selectpayee })
    expect([formData.uf_bcdl_payinfo[0].bankaccount, await submit(), said.at(-1)]).toEqual([
      '',
      false,
      '收款人没有银行账号，请重新选择收款人',
    ])
  }

  await edit({ selectpayee: 'new' })
  expect(formData.uf_bcdl_payinfo).toMatchObject([
    {
      id: 'first',
      paydate: '2024-05-01',
      companycode: '1000',
      paymoney: '80.50',
      paymothed: 'online',
      receiptobjname: '李四',
      bankaccount: '6228',
      banknumber: '',
      bankcode: '',
      ispublic: 'public',
      flowno: 'CF01',
      flownamecode: 'ZFK11',
      flowname: '重新付款并冲销',
    },
    { id: 'second', paymoney: '2', bankaccount: '6228' },
  ])
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(set => set.tablename + set.operatetype)).toEqual(['uf_bcdl_payinfoM', 'uf_bcdl_payinfoM', 'uf_repay_resetM'])
})

it('pays each of several payments again, in whatever order they come', async () => {
  const payments = ['100', '200', '100'].map((paymoney, n) => ({ id: `e${n}`, paymoney, companycode: `${n}000` }))
  const lines = payments.map(payment => ({ ...payment, paydate: `2024-05-0${payment.companycode[0]}`, bankaccount: 'wrong' })).reverse()
  const script = { main: { ...main, selectpayee: 'new' }, lookups }
  const { formData } = await openLayout(form, choosing, { ...script, tables: { uf_re_bcdl: payments, uf_bcdl_payinfo: lines } })
  expect(formData.uf_bcdl_payinfo).toMatchObject(lines.map(line => ({ ...line, bankaccount: '6228' })))
  // One was corrected since.
  payments[1]!.paymoney = '250'
  const again = await openLayout(form, choosing, { ...script, tables: { uf_re_bcdl: payments, uf_bcdl_payinfo: lines } })
  expect(again.formData.uf_bcdl_payinfo.map(({ paymoney }: Record<string, string>) => paymoney)).toEqual(['100', '250', '100'])
})

it('leaves how a payment was split, and which line a bill of exchange pays', async () => {
  const open = async (payments: object[], lines: object[]) => {
    const script = { main: { selectpayee: 'new' }, tables: { uf_re_bcdl: payments, uf_bcdl_payinfo: lines }, lookups }
    expect((await openLayout(form, choosing, script)).formData.uf_bcdl_payinfo).toMatchObject(lines)
  }
  await open([{ paymoney: '300' }], [{ paymoney: '200' }, { paymoney: '100' }])
  const byBill = { paymoney: '100', paymothed: billOfExchange, relatedraft: 'b1' }
  await open([{ paymoney: '100' }, { paymoney: '100', paymothod: billOfExchange }], [byBill, { paymoney: '100', paymothed: '' }])
})

const noAccount = '收款人没有银行账号，请重新选择收款人'
const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) }
const refused = () => Promise.reject(new Error('refused'))
it.each<[string, () => unknown, Record<string, () => unknown>, string, string | undefined]>([
  ['is not found any more', () => [], {}, '', noAccount],
  ['is missing', () => [{ bankaccount: null }], {}, '', noAccount],
  ['is missing, but a bill of exchange pays', () => [{ bankaccount: null }], {}, billOfExchange, undefined],
  ['cannot be asked for', refused, {}, '', undefined],
  ['cannot be asked for since the request has come back', refused, returned, '', unverified],
])('pays nobody else when the account %s', async (_, payee, endpoints, paymothod, refusal) => {
  const script = {
    main,
    tables: { uf_re_bcdl: [{ paymothod }], uf_bcdl_payinfo: [{ bankaccount: 'wrong' }] },
    lookups: { payee },
    endpoints,
  }
  const { submit, said } = await openLayout(form, choosing, script)
  expect([await submit(), said]).toEqual([!refusal, refusal ? [refusal] : []])
})

it('after a return, pays the corrected amount although the payee could not be looked up at first', async () => {
  let payee: () => unknown = refused
  const { formData, submit } = await openLayout(form, choosing, {
    main,
    tables: {
      uf_re_bcdl: [{ paymoney: '800' }],
      uf_bcdl_payinfo: [{ id: 'l', paymoney: '500', receiptobjname: '李四', bankaccount: '6228' }],
    },
    lookups: { payee: () => payee() },
    endpoints: returned,
  })
  payee = () => [{ receiptobjname: '李四', bankaccount: '6228' }]
  expect([await submit(), formData.uf_bcdl_payinfo]).toMatchObject([
    true,
    [{ paymoney: '800', receiptobjname: '李四', bankaccount: '6228' }],
  ])
})

it.each([
  [returned, ['重新付款合计金额1000.00与原付款合计金额800.00不一致，是否提交？']],
  [{}, []],
])('asks about a split payment that was corrected after a return: %#', async (endpoints, told) => {
  const uf_bcdl_payinfo = ['300', '200'].map(paymoney => ({ id: paymoney, paymoney }))
  const script = {
    main: { ...main, selectpayee: 'new' },
    tables: { uf_re_bcdl: [{ paymoney: '800' }], uf_bcdl_payinfo },
    lookups,
    endpoints,
  }
  const { submit, said } = await openLayout(form, choosing, { ...script, confirms: false })
  expect([await submit(), said]).toEqual([!told.length, told])
})

it('leaves lines without a payee record as they came, but pays nobody without an account, nor once a choice was taken back', async () => {
  for (const paymothed of ['online', billOfExchange]) {
    const line = { id: 'l', paymothed, receiptobjname: '甲', bankaccount: paymothed === billOfExchange ? '' : '6222' }
    const { edit, formData, submit, said } = await openLayout(form, choosing, { tables: { uf_bcdl_payinfo: [line] }, lookups })
    expect([await submit(), formData.uf_bcdl_payinfo]).toMatchObject([true, [line]])
    for (const selectpayee of ['new', '']) await edit({ selectpayee })
    expect([await submit(), said]).toEqual([false, [noAccount]])
  }
  const line = { id: 'l', paymothed: onlineBanking, receiptobjname: '甲', bankaccount: '' }
  const { submit, said } = await openLayout(form, choosing, { tables: { uf_bcdl_payinfo: [line] }, lookups })
  expect([await submit(), said]).toEqual([false, [noAccount]])
})

it('asks whether the payee data are right', async () => {
  const { page, shown, submit, said, calls } = await openLayout(form, confirming, { main, tables, confirms: false })
  expect(shown()).toEqual(['flowno', 'selectpayee', 'ispublic', 'uf_re_bcdl'])
  expect([await submit(), said, page.submission.running]).toEqual([false, ['您确认已修正收款信息?'], false])
  expect(calls.some(([endpoint]) => endpoint === 'submitWorkflow')).toBe(false)
})

it.each([
  ['corrected since', lookups.payee, true, '6228'],
  ['refused', () => Promise.reject(new Error('refused')), true, 'wrong'],
  ['without a reply', () => Promise.reject(silence), false, 'wrong'],
])("reads the payee's record on opening: %s", async (_, payee, passes, bankaccount) => {
  const { formData, submit } = await openLayout(form, choosing, { main: { ...main, selectpayee: 'new' }, tables, lookups: { payee } })
  expect([formData.uf_bcdl_payinfo[0].bankaccount, await submit()]).toEqual([bankaccount, passes])
})
