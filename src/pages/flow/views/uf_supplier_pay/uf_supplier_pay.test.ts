import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const yes = '8a8ad0a03a4533e4013a45376ee50005'
const no = '8a8ad0a03a4533e4013a45376ee50006'
const layout = {
  finance: '8a8ace5884c1ee5d0184c26c46ab23af',
  contractName: '8a8ace5884c1ee5d0184c26b446f20b3',
  cashier: '8a8ace5884c1ee5d0184c26c8f37248e',
  oldFinance: '8a8ad0944573a26301459121464822a8',
  accountant: '8a8ace5884c276a60184c63f7d1a4078',
  typeAndOption: '8a8ad0de7af880ca017b0fd72a0e16b0',
  typeOnly: '8a8ad09449e0222b0149f9284d7f59d1',
  plan: '8a8ad0de7af880ca017b0fdbce711a84',
}

/** Opens a layout with a main record and the rows of its tables. */
const open = (id: string, main: Record<string, unknown>, { split = [], invoices = [], ...script }: Record<string, any> = {}) =>
  openLayout(form, id, {
    main,
    tables: { uf_genaralfeepay3: split, uf_fpqd: invoices },
    ...script,
  })
const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) }
const signed = { signer: 'me', signtime: '2023-03-14 09:00:00' }

it.each([
  [layout.finance, yes, ['contractno', 'fyys'], ['contractname', 'relatedwht']],
  [layout.finance, no, ['relatedwht', 'unusedmoney'], ['contractno', 'fyys']],
  [layout.finance, '', [], ['contractno', 'relatedwht']],
  [layout.contractName, yes, ['contractno', 'contractname'], ['fyys', 'relatedwht']],
  [layout.contractName, '', ['relatedwht'], ['contractno', 'contractname', 'fyys']],
])('shows what the payment rests on: %s, %s', async (id, iscontract, visible, hidden) => {
  const { page } = await open(id, { iscontract })
  expect([...visible, ...hidden].filter(key => !page.sheet.item(key).isHidden)).toEqual(visible)
})

it('fills the approved amount only while nobody has given one', async () => {
  const due = { payamount: 100, bclkkje: 10, reduceamount: 5.5, setoffmoney: 0.25 }
  const approved = async (id: string, realpaymoney: unknown) => (await open(id, { ...due, realpaymoney })).formData.realpaymoney
  const amounts = [
    approved(layout.finance, ''),
    approved(layout.finance, '0.0000'),
    approved(layout.finance, 7),
    approved(layout.oldFinance, 0),
  ]
  expect(await Promise.all(amounts)).toEqual(['84.25', '84.25', '7', '90'])
})

it('asks for a remark where the safety production fee applies', async () => {
  const { edit, formData, shown } = await open(layout.contractName, { aqscfbz: '2%' })
  const field = () => shown().find(key => key.startsWith('aqscfbz'))
  await edit({ sfsyaqscf: '8a8ad0a03d4809f1013d4d96e5fb0a30' })
  expect(field()).toBe('aqscfbz!')
  await edit({ sfsyaqscf: '' })
  expect([field(), formData.aqscfbz]).toEqual([undefined, '2%'])
  await edit({ sfsyaqscf: '8a8acee283ee61180183f46088c41125' })
  expect([field(), formData.aqscfbz]).toEqual([undefined, ''])
})

it('asks for the data of invoices that are there', async () => {
  const { edit, shown } = await open(layout.finance, { isinvoice: yes })
  const asked = () => shown().filter(key => /^(invoice|remark).*!/.test(key))
  expect(asked()).toEqual(['invoiceamount!', 'invoicenum!', 'remark!'])
  await edit({ isinvoice: no })
  expect(asked()).toEqual([])
})

it('tells of invoices by agents, one by one, and of fiscal receipts', async () => {
  const invoices = [
    { id: 'a', isdkfp: yes },
    { id: 'b', isdkfp: no },
    { id: 'c', isdkfp: yes },
  ]
  const { said } = await open(layout.accountant, { sfgwfp: '8a8acee277244dc3017737d7810b3d3f' }, { invoices })
  expect(said).toEqual(['当前存在代开发票，请财务确认', '当前存在代开发票，请财务确认', '当前存在财政收据，请确认是否提交'])
})

describe('the cost split', () => {
  const invoices = [
    { id: 'a', fplxdm: '004', tax: 10 },
    { id: 'b', fplxdm: '001', tax: 99 },
  ]
  const taxes = (rows: any[]) => rows.map(({ inputtax }) => inputtax)

  it('keeps its totals and spreads the input tax again after every change', async () => {
    const split = [
      { id: 'a', ftproduct: 'small', bxmoney: 100, sjmoney: 0.1 },
      { id: 'b', ftproduct: 'small', bxmoney: 200, sjmoney: 0.2 },
    ]
    const { formData, edit, page } = await open(layout.finance, {}, { split, invoices })
    expect(taxes(formData.uf_genaralfeepay3)).toEqual(['3.33', '6.67'])
    expect(formData).toMatchObject({ sumbx: '300', sumsj: '0.3', shuietotal: '10' })

    await edit({ bxmoney: '300' }, formData.uf_genaralfeepay3[0])
    expect(taxes(formData.uf_genaralfeepay3)).toEqual(['6', '4'])
    // The total stays.
    await page.change(({ uf_genaralfeepay3: [a, b] }) => void ([a.bxmoney, b.bxmoney] = [b.bxmoney, a.bxmoney]))
    expect(taxes(formData.uf_genaralfeepay3)).toEqual(['4', '6'])
    await page.removeRow('uf_genaralfeepay3', formData.uf_genaralfeepay3[1])
    expect([taxes(formData.uf_genaralfeepay3), formData.sumbx, formData.shuietotal]).toEqual([['10'], '200', '10'])
  })

  it('leaves corrected shares of the input tax when something else changes', async () => {
    const split = ['3.34', '3.33', '3.33'].map((inputtax, n) => ({ id: `r${n}`, bxmoney: 100, inputtax }))
    const { formData, edit } = await open('8a8ace5884c276a60184c64ce0504b79', { sumbx: 300 }, { split, invoices })
    await edit({ kjmoney: '5', ftproduct: 'small' }, formData.uf_genaralfeepay3[1])
    expect([taxes(formData.uf_genaralfeepay3), formData.sumkj]).toEqual([['3.34', '3.33', '3.33'], '5'])
  })

  it.each([
    [layout.accountant, '10'],
    ['8a8ace5884c669700184c73fa5b43387', '10'],
    ['8a8ace58850e51100185139f630e7bac', '10'],
    ['8a8acee27b7cdc94017b7d7df4b517c5', '10'],
    [layout.plan, '0'],
  ])('gets a first row to fill where the request has none: %s', async (id, shuietotal) => {
    const stored = await open(id, {}, { split: [{ id: 'a', bxmoney: 100 }] })
    expect(stored.shown()).toContain('uf_genaralfeepay3')
    const { page, shown, edit, formData } = await open(id, {}, { invoices })
    const lines = page.sheet.lines('uf_genaralfeepay3')
    expect([lines.length, shown('uf_genaralfeepay3')]).toEqual([1, expect.arrayContaining(['dept?', 'bxmoney?'])])
    await edit({ bxmoney: '100' }, lines[0])
    expect(formData).toMatchObject({ sumbx: '100', shuietotal })
  })

  it('stays as it is stored where finance only may change it', async () => {
    const split = [{ id: 'a', ftproduct: 'large', sjmoney: 100 }]
    const lookups = { productCategory: () => [{ typeid: 'top', codename: '涂料' }] }
    const { formData, edit, said } = await open(layout.oldFinance, { sumsj: 90 }, { split, lookups })
    expect([formData.sumsj, formData.uf_genaralfeepay3[0].ftproduct, said]).toEqual(['90', 'large', []])
    await edit({ sjmoney: '80' }, formData.uf_genaralfeepay3[0])
    expect(formData.sumsj).toBe('80')
  })

  it.each([
    ['no amount in all', { sumbx: '' }, invoices],
    ['taxes below a cent', { sumbx: 100 }, [0.004, 0.004].map((tax, id) => ({ id, fplxdm: '027', tax }))],
  ])('spreads nothing over %s', async (_, main, invoices) => {
    const split = [{ id: 'a', bxmoney: 100, inputtax: 5 }]
    const { formData } = await open(layout.accountant, main, { split, invoices })
    expect(taxes(formData.uf_genaralfeepay3)).toEqual(['0'])
  })

  it.each([
    ['small', 'small', []],
    ['unknown', 'unknown', []],
    ['large', '', ['不能选择产品大类【涂料】，只能选择中小类！']],
    ['99999999', '', ['分摊产品类别选择有误，请重新选择，只能选择中小类产品！']],
  ])('takes a middle or small product category: %s', async (ftproduct, kept, told) => {
    const found: Record<string, object> = {
      small: { typeid: '8a8ad0943fe1ba7f013fe554e25b03c0', codename: '底漆' },
      large: { typeid: 'top', codename: '涂料' },
    }
    const { formData, edit, said } = await open(
      layout.finance,
      {},
      { lookups: { productCategory: (id: string) => [found[id]].filter(Boolean) } },
    )
    await edit({ ftproduct, ftproduct_name: '某类' }, formData.uf_genaralfeepay3[0])
    expect([formData.uf_genaralfeepay3[0].ftproduct, said]).toEqual([kept, told])
  })
})

describe('submitting', () => {
  const main = { ...signed, applydate: '2024-02-29', supplierno: 'S1', payamount: 100, realpaymoney: 100, sumsj: 100 }
  const split = [{ id: 'a', ftproduct: 'small', sjmoney: 100 }]
  const others = [
    { applydate: '2023-05-01', flowno: 'A1' },
    { applydate: '2023-06-01', flowno: 'A2' },
  ]
  const list = '系统检测到该收款人存在相同金额的申请记录(2023-05-01 A1;  2023-06-01 A2;  )'
  const amounts = '本次申请金额与实际批准金额不一致，请确认是否提交？'
  const refused = () => {
    throw new Error('refused')
  }

  it.each<[string, string, Record<string, any>, Record<string, any>, boolean, string[]]>([
    ['the same payment a year ago', layout.finance, {}, { duplicates: () => others }, false, [`${list}，是否确认提交`]],
    ['the same for the cashier', layout.cashier, {}, { duplicates: () => others }, false, [`${list},是否确认提交?`]],
    ['no signature', layout.finance, { signer: '' }, {}, false, ['请先签收后，再提交流程!']],
    ['no stored signature', layout.finance, {}, { signing: () => [{ signer: 'me', signtime: '' }] }, false, ['请先签收后，再提交流程']],
    ['no stored signature, before', layout.oldFinance, {}, { signing: () => [{}] }, false, ['请先签收后，再提交流程!']],
    ['other amounts', layout.finance, { payamount: 120 }, {}, false, [amounts]],
    ['no amounts', layout.finance, { payamount: '', realpaymoney: '' }, {}, false, [amounts]],
    ['a split of less', layout.oldFinance, { realpaymoney: 100.006 }, {}, false, ['批准付款金额与分摊合计金额不一致，请修改后再提交!']],
    ['a difference below a cent, before', layout.oldFinance, { realpaymoney: 100.004 }, {}, true, []],
    ['look-ups that the server refuses', layout.finance, {}, { duplicates: refused, signing: refused }, true, []],
  ])('meets %s', async (_, id, values, lookups, passes, told) => {
    const { submit, said, saved } = await open(id, { ...main, ...values }, { split, lookups, confirms: false })
    expect([await submit(), said]).toEqual([passes, told])
    if (!passes) expect(saved).toEqual([])
  })

  it.each<[string, string, object, string | undefined, object?]>([
    ['a lower amount', layout.accountant, { payamount: '96' }, '96'],
    ['what a deduction leaves less of', layout.accountant, { setoffmoney: '5' }, '95'],
    ['what a deduction leaves', layout.accountant, { payamount: '105', setoffmoney: '5' }, undefined],
    ['a higher amount', layout.accountant, { payamount: '120' }, undefined],
    ['the same amount, computed inexactly', layout.accountant, { realpaymoney: '100.00000000000001' }, undefined],
    ['a higher amount, when it is planned', layout.plan, { payamount: '120', kjje: '0' }, undefined],
    ['an amount that may have been corrected', layout.accountant, { payamount: '120' }, '120', returned],
    ['an amount that may have been corrected, when it is planned', layout.plan, { payamount: '120', kjje: '0' }, '120', returned],
  ])('pays what was approved of %s, and no doubtful amount unless the approver says so', async (_, id, values, due, endpoints) => {
    const stored = { ...main, planpaydate: '2024-03-01', signtime: '2024-02-29 09:00:00', ...values }
    const { submit, said, edit, shown } = await open(id, stored, { split, endpoints, confirms: false })
    expect(shown().includes('realpaymoney?')).toBe(!!due || id === layout.plan)
    const question = `实际批准金额100与本次申请金额扣减后的${due}不一致，请确认是否提交？`
    expect([await submit(), said]).toEqual(due ? [false, [question]] : [true, []])
    if (!due) return
    await edit({ realpaymoney: due })
    expect([await submit(), said.length]).toEqual([true, 1])
  })

  it.each([layout.finance, layout.oldFinance])('asks once where a deduction leaves less than was settled before a return: %s', async id => {
    const question = '实际批准金额100与本次申请金额扣减后的90不一致，请确认是否提交？'
    for (const [endpoints, told] of [[{}, []] as const, [returned, [question]] as const]) {
      const { submit, said } = await open(id, { ...main, bclkkje: 10 }, { split, endpoints })
      expect([await submit(), said]).toEqual([true, told])
    }
  })

  it('looks for the same amount within a year, and stops without an answer', async () => {
    const duplicates = vi.fn(() => {
      throw silence
    })
    const { submit } = await open(layout.finance, main, { split, lookups: { duplicates } })
    expect(await submit()).toBe(false)
    expect(duplicates.mock.calls).toEqual([['S1', '100', '2023-02-29', '2024-02-29']])
    // Whoever is paid nothing yet, or isn't known, was never paid the same.
    for (const missing of [{ supplierno: '' }, { payamount: '', realpaymoney: '' }])
      expect(await (await open(layout.finance, { ...main, ...missing }, { split, lookups: { duplicates } })).submit()).toBe(true)
  })
})

describe('by payment type', () => {
  const linked = '8a8ad0de60b0262b0160c474293e0b58'
  const natured = '8a8ad0944a516e3f014a5628282a2ec1'
  const unbound = '8a8ad0944a053b53014a0871b24b4da8'
  const option = '8a8ad09449e0222b0149f93c65d85c4b'
  const engineering = '8a8acee278ca79350178cb2d390f3594'

  it.each([
    [layout.typeOnly, { paytype: linked, isoptions: option }, ['isoptions', 'flowlink']],
    [layout.typeOnly, { paytype: natured, isoptions: option, fkxmxz: engineering }, ['flowlink', 'fkxmxz', 'gcxmmc']],
    [layout.typeOnly, { paytype: unbound }, ['relatedwht']],
    [layout.typeAndOption, { paytype: linked, isoptions: '8a8ad09449e0222b0149f93c65d85c4c' }, ['isoptions', 'processlink']],
    [layout.plan, { paytype: natured, fkxmxz: engineering }, ['fkxmxz', 'gcxmmc']],
  ])('%s shows the fields of %o', async (id, main, visible) => {
    const { page } = await open(id, main)
    const fields = ['isoptions', 'flowlink', 'processlink', 'fkxmxz', 'gcxmmc', 'relatedwht']
    expect(fields.filter(key => !page.sheet.item(key).isHidden)).toEqual(visible)
  })

  it('shows the contract again when a type chosen by mistake is corrected', async () => {
    const { edit, shown } = await open(layout.typeAndOption, { paytype: linked, isoptions: option })
    const before = shown()
    await edit({ paytype: natured })
    expect(shown()).not.toContain('contractnum')
    await edit({ paytype: linked })
    expect(shown()).toEqual(before)
  })

  it('asks for nature and project anew after another type, and keeps the stored ones', async () => {
    const main = { paytype: natured, fkxmxz: engineering, gcxmmc: 'P1', ismtxm: yes, gcfl: 'C1' }
    const lookups = { projectCategory: () => [{ gcfl: 'C2', gcfl_name: '厂房' }] }
    const { formData, edit, shown } = await open(layout.plan, main, { lookups })
    expect(formData).toMatchObject(main)

    await edit({ paytype: '8a8ad0944a516e3f014a5628282a2ec3' })
    expect(formData).toMatchObject({ fkxmxz: '', gcxmmc: '', ismtxm: '', gcfl: '' })
    expect(shown().filter(key => /^(fkxmxz|gcxmmc)/.test(key))).toEqual(['fkxmxz!'])
    await edit({ fkxmxz: engineering })
    await edit({ gcxmmc: 'P2' })
    expect(shown()).toContain('gcxmmc!')
    expect(formData).toMatchObject({ gcfl: 'C2', gcfl_name: '厂房' })
  })

  it('leaves no hidden nature, project or remark to a request that was corrected', async () => {
    const chosen = { fkxmxz: engineering, gcxmmc: 'P1', ismtxm: yes, gcfl: 'C1' }
    const corrected = async (paytype: string) => (await open(layout.plan, { ...chosen, paytype }, { endpoints: returned })).formData
    expect(await corrected(natured)).toMatchObject(chosen)
    expect(await corrected(unbound)).toMatchObject({ fkxmxz: '', gcxmmc: '', ismtxm: '', gcfl: '' })
    const noFee = { sfsyaqscf: '8a8acee283ee61180183f46088c41125', aqscfbz: '2%' }
    expect((await open(layout.contractName, noFee, { endpoints: returned })).formData.aqscfbz).toBe('')
  })

  it('keeps nature and project until the natures of another type have come, and asks for them again', async () => {
    const chosen = { fkxmxz: engineering, gcxmmc: 'P1', ismtxm: yes, gcfl: 'C1' }
    const other = '8a8ad0944a516e3f014a5628282a2ec3'
    const getUnderSelectCodeInfoByPidList = vi.fn(() => ({ [other]: [{ id: 'plain', objname: '其他' }] }))
    const main = { ...chosen, paytype: natured, planpaydate: '2024-01-01', kjje: 1 }
    const { formData, edit, submit, said } = await open(layout.plan, main, { endpoints: { getUnderSelectCodeInfoByPidList } })
    getUnderSelectCodeInfoByPidList.mockImplementationOnce(() => {
      throw silence
    })
    await edit({ paytype: other })
    expect(formData).toMatchObject(chosen)
    await submit()
    expect(formData).toMatchObject({ fkxmxz: '', gcxmmc: '', ismtxm: '', gcfl: '' })
    expect([await submit(), said.at(-1)]).toEqual([false, '请选择项目性质'])
    await edit({ fkxmxz: 'plain' })
    expect(await submit()).toBe(true)
  })
})

describe('the plan date', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2021, 11, 31, 10, 15), toFake: ['Date'] }))
  afterEach(() => vi.useRealTimers())
  const invoiceTerms = { paytermname: '票到30天', paycondition: 'P30' }
  const invoices = [
    { id: 'a', invoicedate: '2021-01-01' },
    { id: 'b', invoicedate: '2021-08-20' },
  ]
  const signtime = '2021-08-31 10:15:00'

  it.each([
    ['the last invoice', invoiceTerms, invoices, '2021-09-19', []],
    ['the last invoice, at once', { ...invoiceTerms, paycondition: 'P0' }, invoices, '2021-08-20', []],
    ['no invoice', { ...invoiceTerms, signtime }, [], '', ['请到pc端添加!']],
    ['a code without days', { ...invoiceTerms, paycondition: 'P' }, invoices, '', []],
    ['the signing', { paytermname: '月结', signtime }, invoices, '2021-09-01', []],
    ['the signing, where the code is no term', { paytermname: '票到付款', paycondition: '30', signtime }, invoices, '2021-09-01', []],
    ['what is planned', { ...invoiceTerms, planpaydate: '2021-10-01' }, invoices, '2021-10-01', []],
  ])('comes from %s', async (_, main, invoices, date, told) => {
    const { formData, said } = await open(layout.plan, main, { invoices })
    expect([formData.planpaydate, said]).toEqual([date, told])
  })

  it('follows the signing and the invoice when the approver changes them', async () => {
    const status = { signed: '8a8ad09448ba3de20148bec97d410230', unsigned: '8a8ad09448ba3de20148bec97d410231' }
    const stored = { signstatus: status.signed, signtime, planpaydate: '2021-09-05', paycondition: '30' }
    const { formData, edit } = await open(layout.plan, stored, { invoices })
    expect(formData).toMatchObject(stored)
    await edit({ signstatus: status.unsigned })
    expect(formData).toMatchObject({ signtime: '', planpaydate: '' })
    await edit({ signstatus: status.signed })
    expect(formData).toMatchObject({ signtime: '2021-12-31 10:15:00', planpaydate: '2022-01-01' })
    await edit({ invoicedate: '2021-12-01' }, formData.uf_fpqd[1])
    expect(formData.planpaydate).toBe('2022-01-01')
    await edit({ invoicedate: '2021-11-01' })
    expect(formData.planpaydate).toBe('2021-12-31')
  })

  const main = { payamount: 100, realpaymoney: 100, kjje: 0, applydate: '2021-08-01', planpaydate: '2021-08-20' }
  it('is asked about when the request has come back with another invoice, unless the approver has just chosen it', async () => {
    const stored = { ...main, ...invoiceTerms, planpaydate: '2021-10-01' }
    const question = '计划付款日期2021-10-01与按付款条件推算的2021-09-19不一致，请确认是否提交？'
    for (const [endpoints, told] of [[{}, []] as const, [returned, [question]] as const]) {
      const { submit, said } = await open(layout.plan, stored, { invoices, endpoints })
      expect([await submit(), said]).toEqual([true, told])
    }
    const { edit, submit, said } = await open(layout.plan, stored, { invoices, endpoints: returned })
    await edit({ planpaydate: '2021-10-02' })
    expect([await submit(), said]).toEqual([true, []])
  })

  it.each([
    [{}, '', ''],
    [{}, '2021-08-19 10:00:00', ''],
    [{}, '2021-08-20 10:00:00', '计划付款日期不得早于到达财务审核节点日期！'],
    [{ realpaymoney: 120 }, '', '实际批准金额120.00大于本次申请金额100.00'],
    [{ planpaydate: '' }, '', '计划付款日期不能小于申请日期!'],
    [{ signstatus: '8a8ad09448ba3de20148bec97d410231' }, '', '请先签收!'],
  ])('is checked with the amounts and the signing: %o, %s', async (values, reviewReached, refusal) => {
    const { submit, said } = await open(layout.plan, { ...main, ...values }, { lookups: { reviewReached: () => reviewReached } })
    expect([await submit(), said]).toEqual([!refusal, refusal ? [refusal] : []])
  })

  it.each([
    ['', '80', '100'],
    ['0', '0', '100'],
    ['0', '80', '80'],
    ['5', '0', '0'],
  ])('comes with the whole amount where nothing is deducted: deduction "%s", approved %s', async (kjje, realpaymoney, approved) => {
    const { formData } = await open(layout.plan, { ...main, kjje, realpaymoney })
    expect(formData.realpaymoney).toBe(approved)
  })

  it('comes with a note of what the supplier was paid in advance', async () => {
    const lookups = { advances: () => [{ flowno: 'A1' }, { flowno: 'A2' }] }
    expect((await open(layout.plan, { ...main, supplierno: 'S1' }, { lookups })).said).toEqual(['该供应商单号（A1,A2）存在预付款'])
    expect((await open(layout.plan, main, { lookups })).said).toEqual([])
    const advances = () => {
      throw silence
    }
    expect(await (await open(layout.plan, main, { lookups: { advances } })).submit()).toBe(true)
  })
})

it.each([new Error('refused'), silence])('goes on without a name, the natures or a category: %s', async failure => {
  const fails = () => Promise.reject(failure)
  const lookups = { optionName: fails, projectCategory: fails, productCategory: fails }
  const script = { lookups, endpoints: { getUnderSelectCodeInfoByPidList: fails } }
  const split = [{ id: 'a', ftproduct: 'small' }]
  expect(await (await open('8a8ace5884c276a60184c64ce0504b79', {}, { ...script, split })).submit()).toBe(true)
  const typed = await open('8a8ad0943fec7f3e013fef9eb37d08aa', { reason: '货款' }, script)
  expect([typed.formData.rztype, await typed.submit()]).toEqual(['8a8acee2742647600174289a64054c41', true])
  const { edit, submit, formData } = await open(layout.plan, { planpaydate: '2024-01-01', fkxmxz: 'old', gcfl: 'stored' }, script)
  await edit({ paytype: 'other' })
  await edit({ gcxmmc: 'plant' })
  expect([formData.fkxmxz, await submit()]).toEqual(['', true])
})
