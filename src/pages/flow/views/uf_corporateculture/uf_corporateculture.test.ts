import { afterEach, expect, it, vi } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import type { Node } from './fields'

const layouts = {
  sjpg: '8a8acee272c165af0172c17984a20437',
  glrpg: '8a8acee272c501bf0172cb9a05fc5266',
  sljpg: '8a8acee272c501bf0172cb9f8c4a5517',
  rlpg: '8a8acee272c501bf0172cba39bf2566c',
  rlfp: '8a8acee27495c4d1017499a6ea0f602d',
}
const open = (node: Node, rows: object[], script: Parameters<typeof openLayout>[2] = {}) =>
  openLayout(form, layouts[node], { ...script, tables: { uf_assess_child: rows.map((row, n) => ({ id: `row${n}`, ...row })) } })

afterEach(() => void vi.useRealTimers())

it.each<[Node, object, object, object]>([
  ['sjpg', { zp: 8 }, { average: '8.00' }, { average: '8', sjzf: '0' }],
  ['sjpg', { zp: -2, sjpg: 4 }, { average: '1.00' }, { average: '1', sjzf: '4' }],
  ['sjpg', { sjpg: 9 }, { average: '4.50' }, { average2: '4.5' }],
  ['glrpg', { zp: 1, sjpg: 8, glrpg: 0 }, { average: '4.00' }, { average: '4', glrzf: '0' }],
  ['glrpg', { zp: 1 }, { average: '' }, { average: '0' }],
  ['sljpg', { sjpg: 8, glrpg: 8, sljpg: 9 }, { average: '8.33' }, { average: '8.33', sljzf: '9' }],
  ['rlpg', { glrpg: 5, sljpg: 8 }, { rlpg: '8', average: '7.00' }, { average: '55', average2: '7' }],
  ['rlpg', { glrpg: 7 }, { rlpg: '7' }, {}],
  ['rlpg', { sljpg: 8, rlpg: 0 }, { rlpg: '0', average: '4.00' }, {}],
  ['rlfp', { glrpg: 6, rlpg: 9 }, { rlfp: '9', average: '8.00' }, { rlfpzf: '9', average2: '8' }],
  ['rlfp', { glrpg: 6, sljpg: 9 }, { rlfp: '6' }, { average: '55' }],
])('carries over, averages and totals at %s: %j', async (node, row, becomes, totals) => {
  const { formData } = await open(node, [row], { main: { average: '55' } })
  expect(formData).toMatchObject({ ...totals, uf_assess_child: [becomes] })
})

const returned = { getFlowApproveRecords: () => ({ records: [{ foperatename: '李四', logtypename: '退回' }] }) }

it('leaves him his own score after a return, and says beside it what the earlier ones give by now', async () => {
  const { formData, page } = await open('rlpg', [{ sljpg: 8, rlpg: 5 }, { sljpg: 8 }], { endpoints: returned })
  const rows = formData.uf_assess_child
  expect(rows).toMatchObject([{ rlpg: '5' }, { rlpg: '8' }])
  expect(rows.map((row: object) => page.claims!.aside(row, 'rlpg')?.values.rlpg)).toEqual(['8', undefined])
})

it.each<[Node, object]>([
  ['rlpg', { sjpg: 5, sljpg: 5 }],
  ['rlfp', { sjpg: 5, rlpg: 5 }],
])('carries a deleted score over again when it is submitted at %s, but not while he types', async (node, scores) => {
  const { edit, formData, submit } = await open(node, [scores])
  const [row] = formData.uf_assess_child
  await edit({ [node]: '' }, row)
  expect(row).toMatchObject({ [node]: '', average: '5.00' })
  await edit({ [node]: '8' }, row)
  expect(row).toMatchObject({ [node]: '8', average: '6.00' })
  await edit({ [node]: '' }, row)
  expect([await submit(), row]).toMatchObject([true, { [node]: '5', average: '5.00' }])
})

it('shows the deleted score over which it refuses him', async () => {
  const { edit, formData, submit, said } = await open('rlfp', [{ module: '企业底线', rlpg: 2 }])
  const [row] = formData.uf_assess_child
  await edit({ rlfp: '' }, row)
  expect([await submit(), said, row.rlfp]).toEqual([false, [bottomLine], '2'])
  await edit({ rlfp: '0' }, row)
  expect(await submit()).toBe(true)
})

it('has the new averages in its totals after one entry', async () => {
  const { edit, formData } = await open('sjpg', [{ zp: 8 }, { zp: 6, sjpg: 6.2 }])
  await edit({ sjpg: '9' }, formData.uf_assess_child[0])
  expect(formData).toMatchObject({ sjzf: '15.2', average: '14.6', average2: '14.6' })
})

const question = '该员工的文化考评评分偏高,请确认是否客观、合理'
const tooHigh = '第(2)项存在评分大于赋分的情况,请检查填写的评分数值.'
const bottomLine = '企业底线评分不能大于0'
it.each<[Node, number, object, boolean, string[]]>([
  ['sjpg', 79.5, { grade: 10, sjpg: 10 }, true, []],
  ['sjpg', 80, { grade: 10, sjpg: 10 }, true, [`${question}?`]],
  ['sjpg', 10, { grade: 10, sjpg: 10.5 }, false, [tooHigh]],
  ['sjpg', 10, { grade: -1 }, true, []],
  ['sljpg', 90, { grade: 10, sljpg: 11 }, false, [question, tooHigh]],
  ['sljpg', 10, { module: '企业底线', grade: 0, sljpg: 1 }, false, [tooHigh]],
  ['sljpg', 10, { module: '企业底线', sljpg: 2 }, false, [bottomLine]],
  ['sljpg', 90, { module: '企业底线', sljpg: 2 }, true, [question]],
  ['glrpg', 10, { module: '企业底线', glrpg: 2 }, true, []],
  ['glrpg', 90, { module: '企业底线', glrpg: 2 }, false, [question, bottomLine]],
  ['rlfp', 90, { module: '企业底线', rlfp: 2 }, false, [bottomLine]],
  ['rlpg', 95, { grade: 10, rlpg: 11 }, true, []],
])('checks the scores at %s: %d and %j', async (node, first, second, passes, messages) => {
  const { submit, said } = await open(node, [{ [node]: first }, second])
  expect([await submit(), said]).toEqual([passes, messages])
})

it('saves and submits nothing when the approver takes back a high total', async () => {
  const { submit, saved } = await open('sljpg', [{ sljpg: 95 }], { confirms: false })
  expect([await submit(), saved]).toEqual([false, []])
})

it.each([
  ['59', '90', '90', '8a8acee272c501bf0172ca8371a608b7'],
  ['', '89.99', '89.99', '8a8acee272c501bf0172ca8371a608b8'],
  ['30', '59.99', '59.99', '8a8acee272c501bf0172ca8371a708bb'],
  ['30', '', '', '8a8acee272c501bf0172ca8371a708bb'],
  ['60', '90', '1', 'stored'],
  ['60', '90', '1', 'stored', returned],
  ['60', '1.00', '', '', returned],
])('settles the result at level %j with the average %j', async (aqjb, average, zzpf, assessmentresults, endpoints?) => {
  const { submit, formData } = await open('rlfp', [{}], { main: { aqjb, average, zzpf: 1, assessmentresults: 'stored' }, endpoints })
  expect([await submit(), formData]).toMatchObject([true, { zzpf, assessmentresults }])
})

it.each([
  [95, []],
  [95.5, ['该员工的文化考评得分偏高,请再次确认是否客观.']],
])('warns the last node of a total of %d', async (rlzf, warnings) => {
  expect((await open('rlfp', [], { main: { rlzf } })).said).toEqual(warnings)
})

it.each([
  ['28', () => [{ bmi: 28 }], '0', 'sjpg'],
  ['27.9', () => [{ bmi: 27.9 }], '5', 'sjpg?'],
  ['no records', () => [{ bmi: null }], '5', 'sjpg?'],
  ['no answer', () => Promise.reject(silence), '5', 'sjpg?'],
])('takes the score for health away by the BMI: %s', async (_, bmiSum, score, field) => {
  const { formData, shown, submit } = await open('glrpg', [{}], { main: { sjpg: 5 }, lookups: { bmiSum } })
  expect([formData.sjpg, shown().includes(field), await submit()]).toEqual([score, true, true])
})

it.each<[Node, string, () => unknown, string, typeof returned?]>([
  ['glrpg', '0', () => [{ bmi: 24 }], '', returned],
  ['glrpg', '0', () => [], '', returned],
  ['glrpg', '0', () => [{ bmi: 24 }], '0'],
  ['glrpg', '5', () => [{ bmi: 24 }], '5', returned],
  ['glrpg', '0', () => Promise.reject(silence), '0', returned],
  ['rlfp', '0', () => [{ bmi: 24 }], '0', returned],
])('leaves no score for health that a corrected BMI had cost: %s, %s', async (node, sjpg, bmiSum, score, endpoints?) => {
  const { formData, page } = await open(node, [], { main: { sjpg }, lookups: { bmiSum }, endpoints })
  expect([formData.sjpg, page.claims!.aside(formData, 'sjpg')?.values.sjpg]).toEqual([score, score === sjpg ? undefined : sjpg])
})

it.each([
  ['2024-02-28', '2023-07-01', '2023-12-31'],
  ['2024-03-01', '2024-01-01', '2024-06-30'],
  ['2024-11-30', '2024-01-01', '2024-06-30'],
  ['2024-12-01', '2024-07-01', '2024-12-31'],
])('on %s reads the BMI from %s to %s', async (day, first, last) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(`${day}T12:00`) })
  const bmiSum = vi.fn(() => [])
  await open('rlfp', [], { main: { jobno: '10046' }, lookups: { bmiSum } })
  expect(bmiSum).toHaveBeenCalledWith('10046', first, last)
})
