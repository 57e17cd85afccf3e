import { describe, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import form from '.'
import { num, yesNoLists } from '@/flow'
import { creditTypes, organisedBy, saleTypes } from '../shared/creditSales'
import { openSample } from '../standIn.server'
import { levelRatioDivision, perRowDivisions } from './settings'
import { open, refused } from './testing'

const { yes, no } = yesNoLists.standard

it.each([
  ['0b46', organisedBy.province, '赊销组织类型:类,授信组织:省'],
  ['0b46', organisedBy.bigRegion, '赊销组织类型:类,授信组织:部'],
  ['0a44', organisedBy.bigRegion, '赊销组织类型:类,授信组织:区'],
  ['0a44', '', ''],
])('names who grants the credit, and saves none of it: %s %s', async (layout, creditorgtype, text) => {
  const names = { creditorgtype_name: '类', province_name: '省', distrbigregion_name: '区', distrdept_name: '部' }
  const endpoints = { getApproveLogByRequestIdAndNodeId: () => '同意' }
  const { formData, submit, saved } = await open(layout, { creditorgtype, ...names }, { endpoints })
  expect([formData.velto_creditorg, formData.presidentOpinion, await submit(), saved]).toEqual([text, '同意', true, []])
})

it.each([
  ['0fc5', { ratifycreditamount: '' }, { ratifycreditamount: '300', currentshr: 'me' }],
  ['0fc5', { ratifycreditamount: 0 }, { ratifycreditamount: '300' }],
  ['26ec', { suggcreditamount: '' }, { suggcreditamount: '200' }],
  ['26ec', { suggcreditamount: '0' }, { suggcreditamount: '200' }],
  ['0b46', { suggcreditamount: '0' }, { suggcreditamount: '200' }],
  ['0a27', { authcreditamount: '0.00' }, { authcreditamount: '200', authvalidenddate: '2024-12-25', bp: '1、正式授信信用批准额度:' }],
  ['0a27', { authcreditamount: '0.01', sellcredittype: saleTypes.secured }, { authcreditamount: '0.01', bp: '1、正式授信抵押批准额度:' }],
  ['0a27', { credittype: creditTypes.temporary, sellcredittype: saleTypes.secured }, { bp: '1、临时授信信用批准额度:' }],
  ['06fb', {}, { authcreditamount: '300' }],
  ['2d68', { relateprintno: 'p', relateprintno_name: '协议' }, { relateprintno: '', relateprintno_name: '' }],
  ['0856', { relateprintno: 'p', relateprintno_name: '协议' }, { relateprintno: 'p', relateprintno_name: '协议' }],
])('starts from what earlier nodes left: %s %o', async (layout, main, values) => {
  expect((await open(layout, main)).formData).toMatchObject(values)
})

it.each([
  ['0a27', { authcreditamount: 100 }, ['authcreditamount!', 'authvalidenddate?', 'lastfinishratio']],
  ['2d68', { relateprintno: 'p' }, ['relateprintno!', 'sellcredittype']],
  ['2d68', { sellcredittype: '' }, ['relateprintno?', 'sellcredittype?']],
  ['14e8', { lastfinishratio: '' }, ['lastfinishratio?']],
])('opens and requires by what the request holds: %s %o', async (layout, main, flags) => {
  expect((await open(layout, main)).shown()).toEqual(expect.arrayContaining(flags))
})

it('heads the authorised line with its kind, at that node alone', async () => {
  expect((await open('0a27')).shown().join()).toContain('bp,authcreditamount')
  expect((await open('06fb')).shown()).not.toContain('bp')
})

it.each(['1dde', '21f6', '0804'])('offers no submission at %s', async layout => {
  expect((await open(layout)).page.buttons.submit).toBe(false)
})

const started = { ifsign: yes, isfinish: 0, signrtncode: '100000' }
it.each([
  ['243c', { linkedAgreement: () => [{ ifsign: yes, isfinish: 1 }] }, '是,签署完成.'],
  ['243c', { linkedAgreement: () => [{ ifsign: no, isfinish: 1 }] }, '否'],
  ['0af4', { linkedAgreement: () => [started] }, '是。还未签署完成。'],
  ['67a3', { numberedAgreement: () => [started] }, '是。还未签章完成。客户授权人:签署完成，担保人：未签署'],
  ['2d68', { linkedAgreement: () => [started] }, '是否使用电子签章:'],
])('tells how far the agreement is signed: %s %#', async (layout, lookups, text) => {
  expect((await open(layout, {}, { lookups })).formData.signinfo).toBe(text)
})

it('starts from the approved amount after a return, too, where none can be suggested: there a stored 0 is nobody’s decision', async () => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { formData, submit } = await open('26ec', { suggcreditamount: '0' }, { endpoints })
  expect([formData.suggcreditamount, await submit()]).toEqual(['200', true])
})

describe('the rows of the divisions', () => {
  const ratios = {
    ratingRatio: (_: string, rating: string) => (rating === '其余' ? 0.5 : ''),
    ratioOfBand: () => 10,
    ratioOfLevel: () => 3,
  }
  const withRows = (layout: string, approved: unknown[], main: { distrdept?: string; [key: string]: unknown } = {}, lookups = {}) => {
    const uf_sxxmzmxlszx = [
      { id: 'r1', dept: main.distrdept ?? 'own', contractity: 30, sqsxze: 100, spsxed: approved[0] },
      { id: 'r2', dept: 'other', contractity: 50, sqsxze: 200, spsxed: approved[1] },
    ]
    return open(layout, { depththj: 120, ...main }, { tables: { uf_sxxmzmxlszx }, lookups: { ...ratios, ...lookups } })
  }

  it.each<[string, unknown[], string[], object, Record<string, unknown>?]>([
    [
      '09f5',
      [],
      ['100', '200'],
      { spsxedhj: '300.00', ratifycreditamount: '100', applycreditamount: '300', ksxzje: '600', cgjyzyez: '300.00' },
    ],
    ['09a6', [90, ''], ['90', ''], { ratifycreditamount: '90.00', applycreditamount: '300', modifcreditamount: '260.00' }],
    ['07ac', [], ['100', '200'], { ksxzje: '0', cgjyzyez: '-300.00' }],
    [
      '094d',
      [90, 150],
      ['90', '150'],
      { suggcreditamount: '90', ratifycreditamount: '90.00', spsxedhj: '240.00' },
      { suggcreditamount: '' },
    ],
    [
      '06fb',
      [90, 150],
      ['90', '200'],
      { authcreditamount: '90', authedtotalcredit: '340.3', ratifycreditamount: '200', depththj: '80', ksxzje: '400' },
    ],
  ])('are approved and added up at %s', async (layout, before, after, values, main = {}) => {
    const { formData } = await withRows(layout, before, main)
    expect(formData).toMatchObject({ ...values, uf_sxxmzmxlszx: after.map(spsxed => ({ spsxed })) })
  })

  it.each([
    [
      perRowDivisions[0]!,
      [
        { ksxje: '150', cgjyed: '50.00' },
        { ksxje: '250', cgjyed: '50.00' },
      ],
    ],
    [
      levelRatioDivision,
      [
        { ksxje: '45', cgjyed: '-55.00' },
        { ksxje: '75', cgjyed: '-125.00' },
      ],
    ],
  ])('each have a creditable amount in %s', async (distrdept, uf_sxxmzmxlszx) => {
    const { formData, edit } = await withRows('09a6', [100, 200], { distrdept })
    expect(formData).toMatchObject({ uf_sxxmzmxlszx, spsxedhj: '300.00', ksxzje: '' })
    await edit({ applycreditamount: '120' })
    expect(formData.spsxedhj).toBe('200')
  })

  it.each([
    ['094d', 'suggcreditamount', '', [90, 150], '90'],
    ['06fb', 'authcreditamount', '', [90, 150], '90'],
    ['06fb', 'authcreditamount', '0.00', [90, 150], '90'],
    // Decided before, when the division had only approved the whole.
    ['094d', 'suggcreditamount', '150', [], '150'],
    ['06fb', 'authcreditamount', '150', [], '150'],
  ])('are what %s starts from, where %s is "%s"', async (layout, amount, stored, approved, opened) => {
    expect((await withRows(layout, approved, { [amount]: stored })).formData[amount]).toBe(opened)
  })

  it('are added up anew with each change', async () => {
    const { formData, edit } = await withRows('09a6', [100, 200])
    await edit({ spsxed: '60' }, formData.uf_sxxmzmxlszx[0])
    expect(formData).toMatchObject({ spsxedhj: '260.00', cgjyzyez: '340.00' })
    await edit({ ratifycreditamount: '50' })
    expect(formData).toMatchObject({ spsxedhj: '250.00', cgjyzyez: '350.00' })
  })

  it.each([
    ['09f5', 'ratifycreditamount', '80'],
    ['07ac', 'ratifycreditamount', '80'],
    ['09a6', 'ratifycreditamount', '80'],
    // What accounting suggests and the last node authorises leaves the division's approval as it is.
    ['094d', 'suggcreditamount', '90'],
    ['06fb', 'authcreditamount', '90'],
  ])('hold one decision with the amount of %s', async (layout, amount, approved) => {
    const { formData, edit } = await withRows(layout, [100, 200])
    const [own, other] = formData.uf_sxxmzmxlszx
    await edit({ spsxed: '90' }, own)
    expect(formData[amount]).toBe('90')
    await edit({ [amount]: '80' })
    expect([own.spsxed, other.spsxed, formData[amount]]).toEqual([approved, '200', '80'])
  })

  it.each([
    ['09f5', 'ratifycreditamount', '批准额度不能为空'],
    ['07ac', 'ratifycreditamount', '批准额度不能为空!'],
    ['09a6', 'ratifycreditamount', '批准额度不能为空!'],
    ['094d', 'suggcreditamount', '建议额度不能为空'],
  ])('leave no 0 at %s where an amount is cleared', async (layout, amount, refusal) => {
    const { formData, edit, submit, said } = await withRows(layout, [100, 200])
    const [own] = formData.uf_sxxmzmxlszx
    await edit({ [amount]: '' })
    expect(formData[amount]).toBe('')
    await edit({ [amount]: '80' })
    await edit({ spsxed: '' }, own)
    expect([own.spsxed, formData[amount], await submit(), said]).toEqual(['', '', false, [refusal]])
  })

  it.each([
    ['60', 150],
    ['0', 150],
    ['0', 0],
  ])(
    'take what accounting suggests, and the approval of the division stands, also when opened again: %s beside %s',
    async (amount, other) => {
      const { formData, edit } = await withRows('094d', [90, other], { suggcreditamount: '' })
      await edit({ spsxed: amount }, formData.uf_sxxmzmxlszx[0])
      const { suggcreditamount, ratifycreditamount } = formData
      expect([suggcreditamount, ratifycreditamount]).toEqual([amount, '90.00'])
      const again = (await withRows('094d', [amount, other], { suggcreditamount, ratifycreditamount })).formData
      expect([num(again.suggcreditamount), again.ratifycreditamount]).toEqual([num(amount), '90.00'])
    },
  )

  it.each([
    [undefined, ['900', '700']],
    ['退回', ['', '']],
  ])('have either a creditable amount each or one together; the other kind is good until a return: %s', async (logtypename, other) => {
    const script = (row: object) => ({
      tables: { uf_sxxmzmxlszx: [{ id: 'r1', dept: 'own', contractity: 30, sqsxze: 100, spsxed: 100, ...row }] },
      lookups: ratios,
      endpoints: { getFlowApproveRecords: () => ({ records: logtypename ? [{ foperateid: 'other', logtypename }] : [] }) },
    })
    const together = await open('09a6', { depththj: 120 }, script({ ksxje: 900, cgjyed: 700 }))
    const [row] = together.formData.uf_sxxmzmxlszx
    const each = await open('09a6', { distrdept: perRowDivisions[0], ksxzje: 900, cgjyzyez: 700 }, script({}))
    expect([row.ksxje, row.cgjyed]).toEqual(other)
    expect([each.formData.ksxzje, each.formData.cgjyzyez]).toEqual(other)
  })

  it.each([
    ['', ''],
    ['', '150'],
    ['0', ''],
    ['90', ''],
  ])('leave a suggestion of 0 as it is after a return, where the own one holds "%s" and another "%s"', async (spsxed, other) => {
    const { formData, submit, said } = await open(
      '094d',
      { suggcreditamount: '0', ratifycreditamount: '90' },
      {
        tables: {
          uf_sxxmzmxlszx: [
            { id: 'r1', dept: 'own', sqsxze: 90, spsxed },
            { id: 'r2', dept: 'other', sqsxze: 150, spsxed: other },
          ],
        },
        lookups: ratios,
        endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
      },
    )
    expect([num(formData.suggcreditamount), num(formData.ratifycreditamount)]).toEqual([0, 90])
    expect([await submit(), said]).toEqual([true, ['建议额度与批准额度不一致,确定要提交吗?']])
  })

  it('start from what was applied for where computers have stored 0', async () => {
    const { formData } = await withRows('09f5', [0, 0])
    expect([formData.uf_sxxmzmxlszx.map(({ spsxed }: { spsxed: string }) => spsxed), formData.ratifycreditamount]).toEqual([
      ['100', '200'],
      '100',
    ])
  })

  it('may be lowered in the own division only, and never raised', async () => {
    const { page, formData, edit, submit, said, saved } = await withRows('09f5', [])
    const [own, other] = formData.uf_sxxmzmxlszx
    const isLocked = (row: object) => page.sheet.cells('uf_sxxmzmxlszx', row).find(({ key }) => key === 'spsxed')!.disabled
    expect([own, other].map(isLocked)).toEqual([false, true])
    await edit({ spsxed: '100.01' }, own)
    expect([await submit(), said]).toEqual([false, ['审批授信额度值不能超过前一个授信额度值!!!']])
    await edit({ spsxed: '80' }, own)
    expect(await submit()).toBe(true)
    const cells = saved[0]!.filter(({ tablename }) => tablename === 'uf_sxxmzmxlszx').flatMap(({ columns }) => columns)
    expect(cells).toMatchObject([{ id: 'r1' }, { spsxed: '80' }, { id: 'r2' }, { spsxed: '200' }])
  })

  it('may be approved higher than before when the request has come back for more, and those of others follow what they apply for', async () => {
    const records = [{ fnodename: '复核', foperateid: 'other', foperatename: '李四', logtypename: '退回', fremark: '请更正' }]
    const { formData, edit, submit } = await open(
      '09f5',
      { ratifycreditamount: 50 },
      {
        tables: {
          uf_sxxmzmxlszx: [
            { id: 'r1', dept: 'own', sqsxze: 100, spsxed: 50 },
            { id: 'r2', dept: 'other', sqsxze: 200, spsxed: 70 },
          ],
        },
        endpoints: { getFlowApproveRecords: () => ({ records }) },
      },
    )
    const [own, other] = formData.uf_sxxmzmxlszx
    expect([own.spsxed, other.spsxed]).toEqual(['50', '200'])
    await edit({ spsxed: '101' }, own)
    expect(await submit()).toBe(false)
    await edit({ spsxed: '100' }, own)
    expect(await submit()).toBe(true)
  })

  const stored = { ksxzje: '900', overdueamount: '7', creditmaxtime: '90天' }
  it('keep what is stored when the server refuses to tell', async () => {
    const { formData, submit } = await withRows('094d', [90, 150], stored, {
      ratioOfBand: refused,
      overdueDebt: refused,
      creditParameters: refused,
    })
    expect(formData).toMatchObject(stored)
    expect(await submit()).toBe(true)
  })

  it.each(['ratioOfBand', 'overdueDebt', 'creditParameters'])('wait for %s once a request has come back', async name => {
    const answers: Record<string, () => unknown> = {
      ...ratios,
      ratingRatio: () => 0.5,
      overdueDebt: () => 8,
      creditParameters: () => [{ creditmaxtime: '60天' }],
    }
    let isRefused = true
    const { formData, submit } = await open(
      '094d',
      { ...stored, depththj: 120 },
      {
        tables: { uf_sxxmzmxlszx: [{ id: 'r1', dept: 'own', sqsxze: 200, spsxed: 200 }] },
        lookups: { ...answers, [name]: () => (isRefused ? refused() : answers[name]!()) },
        endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
      },
    )
    expect(await submit()).toBe(false)
    isRefused = false
    await submit()
    expect([await submit(), formData]).toMatchObject([true, { ksxzje: '600', overdueamount: '8', creditmaxtime: '60天' }])
  })
})

it.each([
  ['8a8ad09d44971c8801449f314b306c28', { ksxje: '15.00', jycredited: '80' }],
  ['8a8ad0de5a5de20b015a7f619f471353', { ksxje: '30.00', jycredited: '80' }],
  ['own', { ksxje: '', jycredited: '' }],
])('works out the projects of %s', async (distrdept, row) => {
  const script = {
    tables: { uf_creditprojectdetails: [{ id: 'r', sqcredited: 80 }] },
    lookups: { ratioOfLevel: () => 3, ratingRatio: () => 0.5 },
  }
  const { formData } = await open('7dce', { distrdept, sumwfhl: 10, undeliveredvolume: 20 }, script)
  expect(formData.uf_creditprojectdetails).toMatchObject([row])
})

it('keeps nothing of a division with project credit when the returned request is of another', async () => {
  const { formData } = await open(
    '7dce',
    {},
    {
      tables: { uf_creditprojectdetails: [{ id: 'r', sqcredited: 80, ksxje: 15, jycredited: 80 }] },
      endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
    },
  )
  expect(formData.uf_creditprojectdetails).toMatchObject([{ sqcredited: '80', ksxje: '', jycredited: '' }])
})

it('reads from the database what is in force, overdue and creditable', async () => {
  const backend = makeBackend(form)
  const read = async (layoutid: string) =>
    (await openSample(backend, { table: 'uf_deptdistrcredit', layoutid }, (_, call) => call())).page.sheet.formData
  expect(await read('8a8acee271082b9301710980641d094d')).toMatchObject({ overdueamount: '36500', creditmaxtime: '90天', ksxzje: '432000' })
  expect(await read('8a8acee271082b930171097e301f07ac')).toMatchObject({ ksxzje: '540000' })
  expect(await read('8a8acee2782453af01782482739f0a27')).toMatchObject({ authedtotalcredit: '460000' })
  expect(await read('8a8acee2782453af0178252d0030243c')).toMatchObject({ signinfo: '是,签署完成.' })
  backend.close()
})
