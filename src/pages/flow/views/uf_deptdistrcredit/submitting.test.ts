import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { yesNoLists } from '@/flow'
import { creditTypes, organisedBy, saleTypes } from '../shared/creditSales'
import { open, refused } from './testing'

const { yes, no } = yesNoLists.standard
const secured = { sellcredittype: saleTypes.secured }
const log = vi.fn<typeof console.debug>()
beforeEach(() => void vi.spyOn(console, 'debug').mockImplementation(log.mockClear()))
afterEach(() => void vi.mocked(console.debug).mockRestore())

// Every question is answered with no, so it ends the submission as a refusal does.
it.each<[string, object, ...string[]]>([
  ['14e8', { ratifycreditamount: '' }, '批准额度不能为空!'],
  ['09f5', { ratifycreditamount: '0' }, '批准额度必须>0'],
  ['14e8', { applycreditamount: '' }, '经销商申请额度不能为空!'],
  ['14e8', { ratifycreditamount: '300' }],
  ['14e8', { ratifycreditamount: '300.01', availcreditamount: '' }, '批准额度不能超过经销商申请额度!'],
  ['14e8', { availcreditamount: '199' }, '批准额度必须<=尚可用额度!'],
  ['14e8', { availcreditamount: '199', ...secured }],
  ['09a6', { availcreditamount: '199' }],
  ['09a6', { availcreditamount: '199', creditorgtype: organisedBy.division }, '批准额度必须<=尚可用额度!'],
  ['7107', { availcreditamount: '' }, '尚可用额度不能为空'],
  ['7107', { suggcreditamount: '' }, '批准额度不能超过0'],
  ['7107', { suggcreditamount: '123.50' }, '批准额度不能超过123.5'],
  ['0fc5', { lastfinishratio: '' }, '上年达成率不能为空!'],
  ['4375', { lastfinishratio: '69.9' }, '上年达成率<70%,你确定要提交吗'],
  ['07ac', { lastfinishratio: '69.9' }],

  ['094d', { suggcreditamount: '-1' }, '建议额度必须>= 0'],
  ['0b46', { suggcreditamount: '0' }],
  ['26ec', { suggcreditamount: '0' }, '建议额度必须 >= 0!'],
  ['26ec', { suggcreditamount: '200.01' }, '建议额度不能超过批准额度!'],
  ['7dce', { ratifycreditamount: '' }, '批准额度不能为空!'],
  ['7dce', { ratifycreditamount: '', creditorgtype_name: '事业部赊销' }],
  ['0b46', { overdueamount: '200' }],
  ['0b46', { overdueamount: '201' }, '建议额度 < 逾期欠款,你确定要提交吗?'],

  ['0a27', { authcreditamount: '' }, '批准额度不能为空!'],
  ['0a27', { authcreditamount: '-1' }, '批准额度必须 >=  0!'],
  ['0a27', { authcreditamount: '0' }, '批准额度与会计部建议额度不一致,确定要提交吗?'],
  ['0a27', { authcreditamount: '200.01' }, '批准额度必须<=事业部批准额度!'],
  ['0a27', { ratifycreditamount: '' }, '事业部意见-批准额度 不能为空!'],
  ['0a27', { overdueamount: '201' }, '批准额度 < 逾期欠款,你确定要提交吗?'],
  ['0a27', { authedtotalcredit: '' }, '批准后赊销总额度必须是数字!'],
  ['0a27', { authedtotalcredit: '199' }, '批准后赊销总额度必须>= 批准额度!'],
  ['0a27', { authedtotalcredit: '450.30' }],
  ['0a27', { authedtotalcredit: '450.31' }, '批准后赊销总额度计算错误!'],
  ['06fb', { authedtotalcredit: '550.31' }, '批准后赊销总额度计算错误'],
  ['06fb', { authedtotalcredit: '1' }, '批准后赊销总额度必须 >= 批准额度!', '批准后赊销总额度计算错误'],
  ['0a27', { authvalidstartdate: '' }, '赊销有效期开始时间不能为空!'],
  ['0a27', { authvalidenddate: '' }, '赊销有效期结束时间不能为空!'],
  ['0a27', { authvalidenddate: '2024-03-01' }],
  ['0a27', { authvalidenddate: '2024-02-29' }, '赊销有效期结束时间必须 > 开始时间!'],
  ['0a27', { authvalidenddate: '2024-12-26' }],
  ['0a27', { authvalidenddate: '2024-12-27' }, '有效期至只能在(2024年1月1日~2024年12月25日)!'],
  ['0a27', { authvalidenddate: '2025-01-02' }, '赊销有效期结束时间只能在本年度范围!'],
  ['0a27', { lastfinishratio: '69' }, '上年达成率<70%,你确定要提交吗?'],
  ['06fb', { lastfinishratio: '69', authcreditamount: '200' }],

  ['2d68', { sellcredittype: '' }, '赊销类型不能为空!'],
])('checks at %s: %o', async (layout, values, ...messages) => {
  const { edit, submit, said } = await open(layout, {}, { confirms: false })
  await edit({ ...values })
  expect([await submit(), said]).toEqual([!messages.length, messages])
})

it.each([
  [{}, '350.4'],
  [secured, '3150.2'],
  [{ credittype: creditTypes.temporary }, '3300.3'],
  [{ sellcredittype: '' }, '100.1'],
])('lets the total follow the authorised line, to the cent, and logs no amount: %o', async (main, total) => {
  const { formData, edit, submit } = await open('0a27', main)
  await edit({ authcreditamount: '100.10' })
  expect([formData.authedtotalcredit, await submit()]).toEqual([total, true])
  expect(log.mock.calls).toEqual([['credit authorisation', 'request', 'node', 'me']])
})

const skipped = { id: 'main', isskip: yes, authcreditamount: '200', authvalidenddate: '2024-12-25', authedtotalcredit: '450.3' }
const passedOn = { id: 'main', isskip: no }
const before = { isskip: yes, authcreditamount: '220', authvalidenddate: '2024-12-25', authedtotalcredit: '470.3' }
it.each([
  ['18db', { hjjycredited: 201, suggcreditamount: 999 }, skipped],
  ['7dce', { hjjycredited: 201, ratifycreditamount: 300 }, skipped],
  ['18db', { hjjycredited: 200 }, passedOn],
  ['18db', { hjjycredited: '' }, passedOn],
  ['18db', { hjjycredited: 200, ...before }, { ...passedOn, authcreditamount: '', authvalidenddate: '', authedtotalcredit: '' }],
  ['7dce', { hjjycredited: 201, ...secured }, passedOn],
])('skips the later nodes for a small line without a mortgage: %s %o', async (layout, main, values) => {
  const { submit, saved } = await open(layout, main)
  expect(await submit()).toBe(true)
  expect(Object.assign({}, ...saved[0]![0]!.columns.map(({ fieldtype: _type, setnull: _null, ...cell }) => cell))).toEqual(values)
})

it.each([
  ['14e8', 'availcreditamount', '500', ['尚可用额度不能为空!']],
  ['07ac', 'availcreditamount', '500', ['尚可用额度不能为空!']],
  ['09f5', 'applycreditamount', '400', ['经销商申请额度不能为空!']],
  ['0fc5', 'lastfinishratio', '80', ['上年达成率不能为空!']],
])('lets whoever is refused at %s enter the missing %s', async (layout, key, value, refusals) => {
  const { page, edit, submit, said } = await open(layout, { [key]: '' })
  expect([await submit(), said, page.fault?.key]).toEqual([false, refusals, key])
  await edit({ [key]: value })
  expect(await submit()).toBe(true)
})

it.each([
  ['0fc5', { applycreditamount: 250 }, '批准额度与经销商申请额度不一致,确定要提交吗?'],
  ['0fc5', { applycreditamount: 200 }],
  ['07ac', { applycreditamount: 250 }, '批准额度与经销商申请额度不一致,确定要提交吗?'],
  ['26ec', { ratifycreditamount: 250 }, '建议额度与批准额度不一致,确定要提交吗?'],
  ['0b46', { suggcreditamount: 0 }, '建议额度与批准额度不一致,确定要提交吗?'],
  ['0a27', { authcreditamount: 200, authvalidenddate: '2024-12-25' }],
  ['0a27', { authcreditamount: 200, authvalidenddate: '2024-11-30' }, '赊销有效期结束时间与申请有效期至不一致,确定要提交吗?'],
  ['06fb', { authcreditamount: 200, authvalidenddate: '2024-11-30' }, '赊销有效期结束时间与申请有效期至不一致,确定要提交吗?'],
])('after a return, asks at %s about what stands from before: %o', async (layout, main, ...questions) => {
  const records = [{ fnodename: '复核', foperateid: 'other', foperatename: '李四', logtypename: '退回', fremark: '请更正' }]
  const endpoints = { getFlowApproveRecords: () => ({ records }) }
  const { edit, submit, said } = await open(layout, main, { endpoints, confirms: false })
  expect([await submit(), said]).toEqual([!questions.length, questions])
  await edit({ ratifycreditamount: '180', suggcreditamount: '180', authcreditamount: '180', authvalidenddate: '2024-10-31' })
  expect(await submit()).toBe(true)
})

it('lets the adjustment follow the applied amount', async () => {
  const { edit, formData } = await open('07ac', { ratifycreditamount: '350' })
  await edit({ applycreditamount: '400' })
  expect(formData.modifcreditamount).toBe('360.00')
})

it.each(['18db', '0a27'])('does not take lines that could not be read for none at %s', async layout => {
  const { formData, submit, saved } = await open(
    layout,
    { hjjycredited: 201, authedtotalcredit: 777 },
    { lookups: { formalLine: refused } },
  )
  expect([await submit(), saved, formData.isskip, formData.authedtotalcredit]).toEqual([false, [], '', '777'])
})
