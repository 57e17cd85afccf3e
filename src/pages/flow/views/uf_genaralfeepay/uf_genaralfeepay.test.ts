import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const checking = '8a8acee27b7d83bc017b7dbe35a6084b'
const reviewing = '8a8acee27b7d83bc017b7dbf7e370a5f'
const older = '8a8ad0a03b891d51013b980fc6644c02'
const usual = '8a8acee27bde1226017bde23896a02c8'

const signed = { signer: 'me', signtime: '2024-05-11 09:00' }
const main = { applydate: '2024-05-10', outreceiver: 'p1', payamount: '80', cashitem: 'x', sumbx: '', ...signed }
const open = (layout: string, values: object = {}, lookups = {}, more = {}) =>
  openLayout(form, layout, { main: { ...main, ...values }, lookups, ...more })

it.each([
  ['me', [{ enddate: '2025-03-01' }], '车辆登记:有备案 投保到期日：2025-03-01'],
  ['', [], '车辆登记:无备案 未投保'],
])('tells of the car of an applicant (%s), and never saves it', async (registered, insurance, text) => {
  const { formData, submit, saved } = await open(checking, {}, { carRegistered: () => registered, carInsurance: () => insurance })
  expect([formData.cldj, await submit(), saved]).toEqual([text, true, []])
})

it('adds the lines up exactly: into empty totals on opening, into all when the approver changes them', async () => {
  const uf_genaralfeepay3 = [
    { id: 'a', kjmoney: '10', sjmoney: '0.1', inputtax: '6' },
    { id: 'b' },
    { id: 'c', kjmoney: '5.5', inputtaxout: '2' },
  ]
  const values = { cashitem: '', reimbamount: '100.3', repayamount: '0.1', jxsetotal: '5' }
  const { formData, edit } = await open(checking, values, { optionName: () => '其他' }, { tables: { uf_genaralfeepay3 } })
  expect(formData).toMatchObject({
    payamount: '84.7',
    jxsetotal: '5',
    sumkj: '15.5',
    deductionamount: '15.5',
    sumsj: '0.1',
    cashitem: usual,
    cashitem_name: '其他',
  })
  await edit({ sjmoney: '0.2' }, formData.uf_genaralfeepay3[1])
  expect(formData).toMatchObject({
    sumkj: '15.5',
    deductionamount: '15.5',
    sumsj: '0.3',
    jxsetotal: '6',
    jxsezctotal: '2',
    payamount: '84.7',
  })
})

it.each([
  ['7', '15.5'],
  ['', '0'],
])('keeps the stored amount to pay on opening, when no deduction is added: %s %s', async (deductionamount, kjmoney) => {
  const tables = { uf_genaralfeepay3: [{ id: 'a', kjmoney }] }
  const { formData } = await open(checking, { reimbamount: '100', deductionamount }, {}, { tables })
  expect(formData.payamount).toBe('80')
})

it('says nothing of the car without a reply, and goes on', async () => {
  const { formData, submit } = await open(checking, {}, { carRegistered: () => Promise.reject(silence) })
  expect([formData.cldj, await submit()]).toEqual(['', true])
})

const earlier = [
  { applydate: '2023-05-10', flowno: 'F1' },
  { applydate: '2024-01-02', flowno: 'F2' },
]
const asked = '系统检测到该收款人存在相同金额的申请记录(2023-05-10 F1;  2024-01-02 F2;  )，是否确认提交'
const totals = '费用分摊明细合计与需支付金额不一致，您确认要提交吗？'
it.each<[string, object, object, string[], boolean]>([
  ['nothing amiss', { sumbx: '0.00', sumkj: '1' }, {}, [], true],
  ['an earlier payment, not signed for', { signer: '' }, { duplicates: () => earlier }, [asked, '请先签收后，再提交流程!'], false],
  ['not signed for on the server', {}, { signing: () => [{ signer: 'me', signtime: null }] }, ['请先签收后，再提交流程'], false],
  ['another deduction', { sumbx: '9', sumkj: '1', deductionamount: '2' }, {}, ['核减金额2不等于核减明细合计1，请修改！'], false],
  ['no total in the record', { sumbx: null, sumkj: '1', deductionamount: '2' }, {}, ['核减金额2不等于核减明细合计1，请修改！'], false],
  ['no deduction known', { sumbx: '9' }, {}, ['核减金额不等于核减明细合计，请修改！'], false],
  ['another split', { sumbx: '9', sumkj: '1', deductionamount: '1.0', sumsj: '80.01' }, {}, [totals], true],
  ['all equal', { sumbx: '9', sumkj: '1', deductionamount: '1', sumsj: '80.00' }, {}, [], true],
])('checks before submitting: %s', async (_, values, lookups, told, passes) => {
  for (const layout of [checking, older]) {
    const { submit, said } = await open(layout, values, lookups)
    expect([await submit(), said]).toEqual([passes, told])
  }
})

it('pays what a corrected deduction leaves', async () => {
  const { edit, submit, said, formData } = await open(older, {
    reimbamount: '80',
    sumbx: '80',
    sumkj: '10',
    sumsj: '70',
    deductionamount: '8',
  })
  expect([await submit(), said]).toEqual([false, ['核减金额8不等于核减明细合计10，请修改！']])
  await edit({ deductionamount: '10' })
  expect([await submit(), said.length, formData.payamount]).toEqual([true, 1, '70'])
})

it('submits nothing when the approver declines, or a check gets no reply', async () => {
  const declined = await open(older, {}, { duplicates: () => earlier }, { confirms: false })
  const silent = await open(older, {}, { signing: () => Promise.reject(silence) })
  expect([await declined.submit(), await silent.submit()]).toEqual([false, false])
})

it('asks for the safety fee where it applies, and shows one subject column', async () => {
  const { yes } = yesNoLists.standard
  const { shown, edit, formData } = await open(reviewing, { sfsyaqscf: yes, aqscf: '5', budgetitem: '8a8acee27f216d3b017f24463f400e95' })
  expect(shown()).toContain('aqscf!')
  expect(shown('uf_genaralfeepay3')[0]).toBe('xmglkm')
  expect(formData.reviewer).toBe('me')
  await edit({ sfsyaqscf: '' })
  expect([shown().includes('aqscf!'), formData.aqscf]).toEqual([false, '5'])
  await edit({ sfsyaqscf: '8a8acee283ee61180183f46088c41125' })
  expect(formData.aqscf).toBe('')
  // The applicant has corrected himself since it was entered.
  expect((await open(reviewing, { sfsyaqscf: '8a8acee283ee61180183f46088c41125', aqscf: '5' })).formData.aqscf).toBe('')
  expect((await open(older)).shown('uf_genaralfeepay3')[0]).toBe('subjects')
})
