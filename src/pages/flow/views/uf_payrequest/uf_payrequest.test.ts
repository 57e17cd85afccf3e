import { describe, expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const donation = '8a8ad0b96aaf61fe016ab1b324dd033d'
const finance = '8a8ad0944b573a24014bd863dc582af7'
const online = '8a8ad0f850f9f4b7015113098da30311'
const bill = '8a8ad0f850f9f4b7015113098da30312'
const usual = '8a8acee27bde1226017bde23896a02c8'

const main = {
  selectpayee: 'p1',
  bankaccount: '6228',
  banknumber: '103',
  bank: '工商银行',
  company: 'c1',
  paymoney: '100',
  bcdltype: 'on',
  cashitem: 'wages',
}
const payees: Record<string, object[]> = {
  same: [{ bankaccount: 6228, banknumber: '103', bankname: '张三', bankcode: null }],
  moved: [{ bankaccount: '6228', banknumber: '104', bankname: '张三' }],
  unknown: [],
}
const lookups = {
  payee: () => payees.same,
  payeeAccounts: () => [{ bankaccount: '6228' }],
  companyCode: (company: string) => `code ${company}`,
  optionName: (option: string) => `name of ${option}`,
  bill: (id: string) => (id === 'none' ? [] : [{ amount: 1000, company: id === 'theirs' ? 'c2' : 'c1', cod: 'HP1' }]),
  paidFromBill: () => 950,
}
const line = (values: object) => ({ id: 'l1', paytypecode: 'old', paymoney: '100', paymothed: online, bankaccount: '6228', ...values })
const open = (layout: string, values: object, lines: object[] = [line({})], more = {}, endpoints = {}) =>
  openLayout(form, layout, {
    main: { ...main, ...values },
    tables: { uf_bcdl_payinfo: lines },
    lookups: { ...lookups, ...more },
    endpoints,
  })

it.each([
  [
    'changed',
    'moved',
    'on',
    '请注意，卡号、开户行已更新！',
    [{ id: 'l1', paytypecode: 'ZJZFK', banknumber: '104', companycode: 'code c1' }],
  ],
  ['unchanged', 'same', 'on', '你好，卡号、开户行未更改！', [{ id: 'l1', paytypecode: 'old' }, { id: 'l2' }]],
  ['changed, not paid through lines', 'moved', '', '请注意，卡号、开户行已更新！', [{ id: '', paytypecode: '', paymoney: '' }]],
  ['not found', 'unknown', 'on', undefined, [{ id: 'l1', paytypecode: 'old' }, { id: 'l2' }]],
])('makes one line anew when the payee data are %s', async (_, payee, bcdltype, told, lines) => {
  const stored = [line({}), line({ id: 'l2', paymothed: bill, relatedraft: 'b1', paymoney: '5' })]
  const { formData, said, page } = await open(donation, { bcdltype }, stored, { payee: () => payees[payee] })
  expect([said[0], formData.uf_bcdl_payinfo]).toMatchObject([told, lines])
  // What was replaced goes on the server, too.
  const gone = stored.map(({ id }) => id).filter(id => !lines.some(line => line.id === id))
  expect(page.deleted.map(({ columns }) => columns[0]!.id)).toEqual(gone)
  // The record names no bank: that of the earlier account must not stay.
  expect([formData.bankname, formData.bank]).toEqual(payee === 'unknown' ? ['', '工商银行'] : ['张三', ''])
})

it('changes nothing while the line cannot be made, and then lets the approver see it first', async () => {
  let works = false
  const companyCode = () => (works ? '1000' : Promise.reject(new Error('refused')))
  const { formData, submit, said } = await open(donation, {}, undefined, { payee: () => payees.moved, companyCode })
  expect(formData).toMatchObject({ banknumber: '103', uf_bcdl_payinfo: [{ paytypecode: 'old' }] })
  expect(await submit()).toBe(false)
  works = true
  expect([await submit(), said.at(-1)]).toEqual([false, expect.stringContaining('请核对后再提交')])
  expect(formData).toMatchObject({ banknumber: '104', uf_bcdl_payinfo: [{ companycode: '1000' }] })
  expect(await submit()).toBe(true)
})

const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) }
it.each([donation, finance])('pays what a corrected request names, and asks about the date: %s', async layout => {
  const former = { bankaccount: 'of another', companycode: 'code c2', cashtype: 'name of taxes', paydate: '2024-05-01' }
  const named = { bankaccount: '6228', companycode: 'code c1', cashtype: 'name of wages', paymothed: online }
  const told = ['请注意，卡号、开户行已更新！', '第1行付款日期为2024-05-01，申请的付款日期为2024-06-01，是否提交？']

  const { formData, said, submit } = await open(layout, { paydate: '2024-06-01' }, [line({ ...former, paymoney: '60' })], {}, endpoints)
  expect([await submit(), said, formData.uf_bcdl_payinfo]).toMatchObject([true, told, [{ ...named, paymoney: '100' }]])
  const next = await open(layout, {}, formData.uf_bcdl_payinfo, {}, endpoints)
  expect(next.said).toEqual(['你好，卡号、开户行未更改！'])

  const byBill = { id: 'l2', paymoney: '40', paymothed: bill, relatedraft: 'b1', bankaccount: '', paydate: '2024-07-01' }
  const split = [line({ ...former, paymoney: '60' }), line(byBill)]
  const again = await open(layout, { paydate: '2024-06-01' }, split, {}, endpoints)
  const lines = [
    { ...named, paymoney: '60' },
    { bankaccount: '6228', paymoney: '40', relatedraft: 'b1' },
  ]
  expect([await again.submit(), again.formData.uf_bcdl_payinfo]).toMatchObject([true, lines])
  expect(again.said.slice(1)).toEqual(['第1行付款日期为2024-05-01，第2行付款日期为2024-07-01，申请的付款日期为2024-06-01，是否提交？'])
})

const [former, own] = [{ receiptobjname: '张三' }, { receiptobjname: '李四' }]
const withoutAccount = { ...own, bankaccount: '' }
it.each<[string, object, object[], object[]]>([
  ['a payee without an account', withoutAccount, [{ bankaccount: '' }], [withoutAccount]],
  ['one who follows a payee with an account', withoutAccount, [{ bankaccount: '7001' }], [withoutAccount]],
  ['a part to somebody else', own, [{}, { bankaccount: '7001' }], [own, { ...former, bankaccount: '7001' }]],
  ['whom the line names, when the request names nobody', { selectpayee: '', bankaccount: '' }, [{ bankaccount: '' }], [former]],
])('after a return, pays %s, from the company of the request', async (_, values, lines, paid) => {
  const stored = lines.map((values, n) =>
    line({ id: `l${n}`, ...former, companycode: 'former', paymothed: 'transfer', paymoney: 100 / lines.length, ...values }),
  )
  const payeeAccounts = () => [{ bankaccount: lines.length > 1 ? '6228' : '' }]
  const { formData, submit } = await open(donation, values, stored, { payee: () => [], payeeAccounts }, endpoints)
  expect(formData.uf_bcdl_payinfo).toMatchObject(paid.map(values => ({ ...values, companycode: 'code c1' })))
  expect(await submit()).toBe(true)
})

it.each([donation, finance])('leaves lines as they are in a first round, and asks about one that pays somebody else: %s', async layout => {
  const lines = [line({ bankaccount: '7001', companycode: 'another', flowno: 'F0' })]
  const { submit, said, formData } = await open(layout, {}, lines)
  expect([await submit(), said.slice(1), formData.uf_bcdl_payinfo]).toMatchObject([
    true,
    ['第1行收款账号为7001，申请的收款账号为6228，是否提交？'],
    lines,
  ])
  // Without a payee, there is no other to ask about.
  const unnamed = await open(layout, { selectpayee: '', bankaccount: '' }, lines)
  expect([await unnamed.submit(), unnamed.said]).toEqual([true, []])
})

it('asks once more for a payee whom the server refused to tell, and lets the approver see a new account first', async () => {
  const refused = () => Promise.reject(new Error('refused'))
  let payee: () => unknown = refused
  const script = { payee: () => payee(), payeeAccounts: () => payee() }
  const { formData, submit, said } = await open(donation, {}, undefined, script)
  payee = () => payees.moved
  expect([await submit(), said.at(-1), formData.banknumber]).toEqual([false, expect.stringContaining('请核对后再提交'), '104'])
  expect(await submit()).toBe(true)

  payee = refused
  const again = await open(donation, {}, undefined, script)
  expect([await again.submit(), again.said, again.formData.banknumber]).toEqual([true, [], '103'])
})

it.each<[string, object[], string, object, string[]]>([
  ['asks about an account that is not found', [], '6228', {}, ['收款人档案中的账号为空，申请的收款账号为6228，是否提交？']],
  [
    'asks about an account that has changed meanwhile',
    [{ bankaccount: '6229' }],
    '6228',
    {},
    ['收款人档案中的账号为6229，申请的收款账号为6228，是否提交？'],
  ],
  ['pays a payee whose bank has no number', [{ bankaccount: '62 28' }], '6228', {}, []],
  ['pays a payee without an account by a bill', [{ bankaccount: '' }], '', { paymothed: bill, relatedraft: 'b1', bankaccount: '' }, []],
  [
    'asks about online banking to no account',
    [{ bankaccount: '' }],
    '',
    { bankaccount: '' },
    ['第1行收款账号为空，申请的收款账号为空，是否提交？'],
  ],
  [
    'asks about a part that goes to somebody else',
    payees.same!,
    '6228',
    { bankaccount: '7' },
    ['第1行收款账号为7，申请的收款账号为6228，是否提交？'],
  ],
  [
    'asks about all of it at once',
    [],
    '6228',
    { bankaccount: '7' },
    ['收款人档案中的账号为空，第1行收款账号为7，申请的收款账号为6228，是否提交？'],
  ],
])('%s', async (_, payeeAccounts, bankaccount, first, told) => {
  const lines = [line({ paymoney: '40', ...first }), line({ id: 'l2', paymoney: '60', paymothed: 'transfer', bankaccount })]
  const { submit, said, formData } = await open(donation, { bankaccount }, lines, { payee: () => [], payeeAccounts: () => payeeAccounts })
  expect([await submit(), said, formData.uf_bcdl_payinfo]).toMatchObject([true, told, lines])
})

it('takes the usual cash item when there is none, and leaves the stored lines alone otherwise', async () => {
  const empty = await open(donation, { cashitem: '' })
  expect(empty.formData).toMatchObject({ cashitem: usual, uf_bcdl_payinfo: [{ cashtype: '', cashtype_name: `name of ${usual}` }] })
  for (const layout of [donation, finance]) {
    expect((await open(layout, {})).formData).toMatchObject({ cashitem: 'wages', uf_bcdl_payinfo: [{ cashtype: '' }] })
    const unused = await open(layout, { cashitem: '', bcdltype: '' }, [{ id: 'blank' }])
    expect(await unused.submit()).toBe(true)
    expect(unused.saved.flat().filter(({ tabletype }) => tabletype === 'sub')).toEqual([])
  }
  const { edit, formData } = await open(finance, {})
  await edit({ cashitem: 'taxes' })
  expect(formData.uf_bcdl_payinfo[0].cashtype).toBe('name of taxes')
  await edit({ cashitem: '' })
  expect(formData).toMatchObject({ cashitem: usual, uf_bcdl_payinfo: [{ cashtype: `name of ${usual}` }] })
})

it.each([
  ['same', lookups.optionName, `name of ${usual}`],
  ['same', () => Promise.reject(silence), 'stored'],
  ['moved', () => Promise.reject(silence), 'stored'],
])('finance opens a request without a cash item with the usual one: %s payee, %#', async (payee, optionName, cashtype) => {
  const script = { optionName, payee: () => payees[payee] }
  const { formData, submit } = await open(finance, { cashitem: '' }, [line({ cashtype: 'stored' })], script)
  expect(formData).toMatchObject({ cashitem: usual, uf_bcdl_payinfo: [{ cashtype }] })
  expect(await submit()).toBe(true)
})

it('names the chosen cash item in a line that is made anew, also when the server does not tell it', async () => {
  const script = { optionName: () => Promise.reject(silence), payee: () => payees.moved }
  const { formData } = await open(finance, { cashitem_name: '工资' }, [line({ cashtype: 'of an earlier choice' })], script)
  expect(formData.uf_bcdl_payinfo).toMatchObject([{ banknumber: '104', cashtype: '工资' }])
})

it('adds the lines up and lets an added one pay the same payee, once somebody has said how', async () => {
  const { page, edit, formData, submit } = await open(donation, { paymoney: '100.2' })
  await page.addRow('uf_bcdl_payinfo')
  await edit({ paymoney: '0.2' }, formData.uf_bcdl_payinfo[1])
  expect(formData).toMatchObject({
    splittotal: '100.2',
    uf_bcdl_payinfo: [{}, { paytypecode: 'ZJZFK', bankaccount: '6228', paymothed: '' }],
  })
  expect(await submit()).toBe(false)
  await edit({ paymothed: 'transfer' }, formData.uf_bcdl_payinfo[1])
  expect(await submit()).toBe(true)
})

describe('before submitting', () => {
  const bills = (...amounts: number[]) => amounts.map((paymoney, n) => line({ id: `l${n}`, paymothed: bill, relatedraft: 'b1', paymoney }))
  const passes = undefined
  it.each<[string, object, object[], string | undefined, string | undefined]>([
    ['passes what adds up', { paymoney: '100.004' }, [line({})], passes, passes],
    ['an amount of nothing', {}, [line({}), line({ id: 'l2', paymoney: '0.004' })], ...both('[付款金额]该字段的输入值不符合校验规则', '!')],
    [
      'a line that takes back what another pays too much',
      {},
      [line({ paymoney: '110' }), line({ id: 'l2', paymoney: '-10', paymothed: bill, relatedraft: 'b1' })],
      ...both('[付款金额]该字段的输入值不符合校验规则', '!'),
    ],
    [
      'another total',
      { paymoney: '100.5' },
      [line({})],
      '应付款金额100.50与拆分合计金额100.00不一致！请修改后再提交，谢谢！',
      '应付款金额100.50与拆分合计金额100.00不一致！请修改后再提交，谢谢!',
    ],
    [
      'two lines through online banking',
      { paymoney: '200' },
      [line({}), line({ id: 'l2' })],
      '对不起，网银（农行）的付款方式只允许一行！请修改后再提交，谢谢!',
      '对不起,网银(农行)的付款方式只允许一行!请修改后再提交,谢谢!',
    ],
    ['a bill missing', {}, [line({ paymothed: bill })], '请关联汇票！', '请关联汇票'],
    ['a needless bill', {}, [line({ relatedraft: 'b1' })], ...both('付款方式不是汇票，请清空关联的汇票', '！')],
    ['a bill used up', {}, bills(100), ...both('汇票：HP1 可以用金额50小于付款金额100')],
    ['a bill used up by two lines', { paymoney: '60.5' }, bills(30, 30.5), ...both('汇票：HP1 可以用金额20小于付款金额30.5')],
    ['an unknown bill', {}, [line({ paymothed: bill, relatedraft: 'none' })], ...both('汇票： 可以用金额-950小于付款金额100')],
    [
      "another company's bill",
      { paymoney: '50' },
      [line({ paymothed: bill, relatedraft: 'theirs', paymoney: '50' })],
      ...both('汇票所属公司与付款所属公司不一致，请确认后再提交，谢谢', '！'),
    ],
    ['lines that are not used', { bcdltype: '' }, [line({ relatedraft: 'b1', paymoney: '9' })], passes, passes],
  ])('%s', async (_, values, lines, ...refusals) => {
    for (const [n, layout] of [donation, finance].entries()) {
      const { submit, said } = await open(layout, values, lines)
      expect([await submit(), said[1]]).toEqual([!refusals[n], refusals[n]])
    }
  })
  function both(text: string, end = ''): [string, string] {
    return [text, text + end]
  }

  it.each([
    [donation, '5000000', {}, passes],
    [donation, '5000000.01', {}, '根据公司规定，网银支付金额不能超过500万'],
    [finance, '5000000.01', {}, passes],
    [finance, '5000000.01', { BCDL_MAXAMOUNT: '0' }, passes],
    [finance, '30000.01', { BCDL_MAXAMOUNT: '30000', BCDL_MAXAMOUNT_W: '3' }, '根据公司规定，网银支付金额不能超过3万'],
  ])('%s holds online banking to its limit: %s', async (layout, paymoney, values, refusal) => {
    const { submit, said } = await open(layout, { paymoney, ...values }, [line({ paymoney })])
    expect([said[1], await submit(), said[2]]).toEqual([refusal, !refusal, refusal])
  })
})

it('shows what the kind of request asks for', async () => {
  const visible = async (layout: string, values: object, keys: string[]) => {
    const { page } = await open(layout, values)
    return keys.filter(key => !page.sheet.item(key).isHidden)
  }
  const basis = ['contractno', 'applyamount']
  const kinds = ['uf_salarydatail', 'money1', 'relateinvo', 'linkvoucher', 'qt']
  const [salary, tax] = [{ paytype: '8a8ad0944c016be2014c10cde7811487' }, { paytype: '8a8ad0f860e06e660160e8e613b25a5e' }]
  expect([
    await visible('8a8ad0b96aaf61fe016ab1b42a2a0463', { iscontract: '8a8ad0a03a4533e4013a45376ee50005' }, basis),
    await visible(donation, { iscontract: '8a8ad0a03a4533e4013a45376ee50006' }, basis),
    await visible(donation, {}, basis),
    await visible(donation, { iscontract: 'another' }, basis),
    await visible(finance, salary, kinds),
    await visible('8a8ad0944b573a24014bd86331ef2abb', tax, kinds),
    await visible('8a8ad0944b573a24014bd85ee1df2a06', salary, kinds),
    await visible('8a8ad0944b573a24014bd8ff0f4d0d3d', tax, kinds),
    await visible('8a8ad0944b573a24014bd8ff0f4d0d3d', salary, kinds),
    await visible('8a8ad0944c305396014c35d8afbd6f12', tax, kinds),
  ]).toEqual([
    ['contractno'],
    ['applyamount'],
    basis,
    basis,
    ['uf_salarydatail'],
    ['linkvoucher', 'qt'],
    ['uf_salarydatail'],
    ['relateinvo', 'qt'],
    ['uf_salarydatail', 'money1'],
    [],
  ])
})
