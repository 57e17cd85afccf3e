import { expect, it } from 'vitest'
import { assumed, decisive, defineForm, field } from '..'
import { valuesOf } from '../sending/changes'
import type { Fields } from './fields'
import { lacksColumns, useComputer } from './outline'
import { openLayout, silence } from '../testing'

const [staff, dealer] = ['a'.repeat(32), 'b'.repeat(32)]
const loan = defineForm('uf_loan', {
  state: field.text('状态'),
  ...assumed({ account: field.text('账号') }),
  uf_plan: field.table('还款计划', { due: field.date('到期日'), ...assumed({ part: field.money('金额') }) }),
})
  .outline({ amount: field.money('借款金额'), duedate: field.date('还款日期') })
  .workflow(staff, '员工借款', { '*': { doAfterGetData: ({ show }) => show(['account', 'uf_plan.part']) } })

it('shows the usual columns and the assumed fields that the record holds, in any spelling, and saves none of them', async () => {
  const main = { sqr: 'p1', sqr_name: '李四', bz: '急用', remark: '', amount: '900' }
  const { shown, formData, submit, saved } = await openLayout(loan, 'whichever', {
    main,
    tables: { uf_plan: [{ id: '1', due: '2026-01-01' }] },
  })
  expect(shown()).toEqual(['applier', 'amount', 'state', 'uf_plan', 'remark'])
  expect(shown('uf_plan')).toEqual(['due'])
  expect([formData.applier_name, formData.remark]).toEqual(['李四', '急用'])
  expect([await submit(), saved]).toEqual([true, []])
})

it.each([
  ['', {}],
  ['0', { part: '0' }],
])('an added row sends an assumed column only when it was filled: "%s"', async (part, sent) => {
  const { formData, edit, submit, saved } = await openLayout(loan, 'whichever', { main: { amount: '900' } })
  await edit({ due: '2026-01-01', part }, formData.uf_plan[0])
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: '', requestid: 'request', due: '2026-01-01', ...sent }])
})

const bare = defineForm('uf_bare', {}).outline().workflow(staff, '其他申请')
const who = { flowno: 'A1', bt: '申请', sqr: 'p1', dept: 'd1', sqrq: '2026-01-01' }
const move = defineForm('uf_move', { appliier: field.person('申请人'), dept: field.department('调入部门') })
  .outline()
  .workflow(staff, '调动')
const trip = defineForm('uf_trip', {})
  .outline({ place: field.text('地点'), day: field.date('日期') })
  .workflow(staff, '外出')
const paid = { paid: field.money('付款金额'), limit: field.money('额度') }
const payment = (deciding: Fields) =>
  defineForm('uf_pay', paid)
    .outline({ amount: field.money('金额'), ...deciding })
    .workflow(staff, '付款', { '*': { hide: ['limit'] } })
const stamped = defineForm('uf_stamped', { day: field.date('日期') })
  .outline()
  .workflow(staff, '备案', { '*': { defaults: { day: 'currentDate' } } })
const [fee, order] = [payment({}), payment({ supplier: field.text('供应商') })]
it.each([
  ['none of the deciding fields', trip, { flowno: 'A1' }, false],
  ['one of them', trip, { day: '2026-01-01' }, true],
  ['one of them, but empty', trip, { ...who, place: '' }, false],
  ['all but the amount', order, { supplier: '华东化工', money: '980000' }, false],
  ['an empty amount', order, { supplier: '华东化工', amount: '' }, false],
  ['an amount of 0', order, { amount: '0' }, true],
  ['a given amount for the assumed one', order, { supplier: '华东化工', paid: '900' }, true],
  ['a given amount, where nothing else was assumed', fee, { paid: '900' }, true],
  ['a given amount and nothing that was assumed', order, { paid: '900' }, false],
  ['given amounts that are 0 or hidden', fee, { paid: '0.00', limit: '900' }, false],
  ['nothing to show', bare, { flowno: '', other: 'x' }, false],
  ['no more than who, when and a number', bare, who, false],
  ['a reason beside them', bare, { ...who, sqyy: '急用' }, true],
  ['remarks', bare, { bz: '急用' }, true],
  ['an attachment', bare, { fj: 'f1' }, true],
  ['an applicant under a name of its own', move, { appliier: 'p1' }, false],
  ['another department than his', move, { dept: 'd2' }, true],
  ['nothing but what a rule wrote', stamped, {}, false],
  ['something beside that', stamped, { bz: '急用' }, true],
])('an outline whose record holds %s', async (_, form, main, passes) => {
  const { submit, said } = await openLayout(form, 'whichever', { main })
  expect([await submit(), said]).toEqual([passes, passes ? [] : [useComputer]])
})

it('takes the workflow of the page only where the layout names none', () => {
  const form = defineForm('uf_two', {}).workflow(staff, '员工', { own: {} }).workflow(dealer, '经销商').layouts({ loose: {} })
  const workflowOf = (layoutid: string, page: string) => form.open(layoutid, page)?.mainJson
  expect(workflowOf('own', dealer)).toMatchObject({ workflowid: staff, workflowname: '员工' })
  expect(workflowOf('loose', staff)).toMatchObject({ workflowid: staff, workflowname: '员工' })
  expect(workflowOf('loose', dealer)).toMatchObject({ workflowid: dealer, workflowname: '经销商' })
  expect(workflowOf('unknown', dealer)).toBeUndefined()
  expect(defineForm('uf_one', {}).workflow('pending', '待定', { own: {} }).open('own', dealer)?.mainJson.workflowid).toBe(dealer)
})

it('refuses a key that could never be saved', () => {
  expect(() => defineForm('uf_x', { uf_rows: field.table('明细', { cust_name: field.text('客户') }) })).toThrow('uf_rows.cust_name')
  expect(() => defineForm('uf_x', { cust_name: field.text('客户', { saved: false }) })).not.toThrow()
})

const lines = { uf_lines: field.table('明细', { owner: field.text('负责人') }) }
const hideCells = ({ rows, show }: any) => rows('uf_lines').forEach((row: object) => show('owner', false, row))
const mask = ({ rows }: any) => rows('uf_lines').forEach((row: any) => (row.owner = '***'))
it.each([
  ['rows of which no cell shows', { doAfterGetData: hideCells }, [{ id: '1', owner: '李四' }], false],
  ['rows of which only a rule tells something', { doAfterGetData: mask }, [{ id: '1', owner: '' }], false],
  ['rows that only its own view draws', { hide: ['uf_lines'], view: 'below' }, [{ id: '1', owner: '李四' }], true],
  ['nothing for its own view', { hide: ['uf_lines'], view: 'below' }, [], false],
] as const)('an outline with %s', async (_, layout, uf_lines, passes) => {
  const form = defineForm('uf_own', lines).outline().workflow(staff, '申请', { layout })
  const { submit, said } = await openLayout(form, 'layout', { tables: { uf_lines: [...uf_lines] } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : [useComputer]])
})

it('asks again for what an outline was to show before it sends anybody to the computer', async () => {
  let calls = 0
  const doAfterGetData = async ({ formData, value }: any) => (formData.total = await value.total())
  const form = defineForm('uf_late', { total: field.money('合计') })
    .outline({ amount: field.money('金额') })
    .workflow(staff, '申请', { layout: { doAfterGetData } })
  const { submit } = await openLayout(form, 'layout', { lookups: { total: () => (calls++ ? '900' : Promise.reject(silence)) } })
  expect([await submit(), await submit()]).toEqual([false, true])
})

it('has no line for a row whose columns are all hidden', async () => {
  const form = defineForm('uf_own', lines).workflow(staff, '申请', { layout: { hide: ['uf_lines.owner'] } })
  const { page } = await openLayout(form, 'layout', { tables: { uf_lines: [{ id: '1', owner: '李四' }] } })
  expect(page.sheet.lines('uf_lines')).toEqual([])
})

it('sends no value that a rule wrote into an assumed column which the record lacks', async () => {
  const doAfterGetData = ({ formData, rows }: any) => {
    Object.assign(formData, { account: '62', state: '已核对' })
    for (const row of rows('uf_plan')) Object.assign(row, { part: '450', due: '2026-02-01' })
  }
  const form = defineForm('uf_loan', loan.fields).workflow(staff, '员工借款', { layout: { doAfterGetData } })
  const { submit, saved } = await openLayout(form, 'layout', { tables: { uf_plan: [{ id: '1', due: '2026-01-01' }] } })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([
    { id: '1', due: '2026-02-01' },
    { id: 'main', state: '已核对' },
  ])
})

const products = field.table('产品', assumed({ product: field.text('产品名称') }))
const foreign = [{ id: '1', cpmc: '乳胶漆' }]
it.each([
  ['rows of other columns', { edit: ['uf_goods'] }, foreign, ['uf_goods'], true],
  ['such rows, at a node that hides it', { doAfterGetData: ({ show }: any) => show('uf_goods', false) }, foreign, [], true],
  ['rows that show', {}, [{ id: '1', product: '乳胶漆' }], ['uf_goods'], false],
  ['no rows', {}, [], ['uf_goods'], false],
] as const)('a table of assumed columns with %s', async (_, layout, rows, keys, lacks) => {
  const form = defineForm('uf_known', { uf_goods: products }).workflow(staff, '投诉', { layout })
  const { page, shown } = await openLayout(form, 'layout', { tables: { uf_goods: [...rows] } })
  expect([shown(), lacksColumns(page.sheet.item('uf_goods'))]).toEqual([keys, lacks])
})

it('shows of an assumed table only the columns that its rows hold', async () => {
  const goods = field.table('产品', {
    product: field.text('产品名称'),
    price: field.money('单价'),
    note: field.text('提示', { saved: false }),
  })
  const form = defineForm('uf_known', assumed({ uf_goods: goods })).workflow(staff, '投诉', { layout: {} })
  const { shown } = await openLayout(form, 'layout', { tables: { uf_goods: [{ id: '1', product: '乳胶漆' }] } })
  expect(shown('uf_goods')).toEqual(['product', 'note'])
})

it('takes a deciding table of which no column shows for a missing one', async () => {
  const form = defineForm('uf_order', {}).outline({ uf_goods: products }).workflow(staff, '订单')
  const { submit, said } = await openLayout(form, 'any', { main: { reason: '订单' }, tables: { uf_goods: foreign } })
  expect([await submit(), said]).toEqual([false, [useComputer]])
})

const moved = field.table('调动明细', { ...decisive({ person: field.text('调动人') }), centre: field.text('成本中心') })
it.each([
  ['what they are about', [{ id: '1', person: '李四', centre: '' }], true],
  ['everything but that', [{ id: '1', centre: '0170' }], false],
  ['nothing, as there are none', [], true],
  ['nothing, as the stored one is blank', [{ id: '1', post: '', grade: '0' }], true],
] as const)('an outline whose rows show %s', async (_, uf_moves, passes) => {
  const form = defineForm('uf_move', { uf_moves: moved }).outline().workflow(staff, '调动')
  const { submit, said } = await openLayout(form, 'any', { main: { reason: '调动' }, tables: { uf_moves: [...uf_moves] } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : [useComputer]])
})
