import { expect, it } from 'vitest'
import { daysAfter, today, yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

const { yes, no } = yesNoLists.standard
const items = 'uf_storeconstruction2'
const supplied = { id: 'a', issupp: yes, productname: 'rack', recycling: '1', giveoutnum: '4' }
const unanswered = { id: 'b', issupp: '', productname: 'counter', recycling: '1' }
const tables = { [items]: [supplied, unanswered] }
const refuse = () => Promise.reject(new Error('refused'))

it.each([
  ['8a8ad0f86abf444e016adf0bb4cc465f', 1, []],
  ['8a8acee27d944969017d98b4b42c3999', 1, ['unitprice', 'fee']],
  ['8a8acee27d944969017d98b002b135af', 1, ['serialno']],
  ['8a8ad09440e9d39d0140eb7f1db40063', 0, ['senddate', 'remark']],
])('%s leaves of row %i only %j', async (layout, hidden, kept) => {
  const { page, formData } = await openLayout(form, layout, { tables })
  const shown = (row: number) => page.sheet.cells(items, formData[items][row]).flatMap(({ key, isHidden }) => (isHidden ? [] : key))
  expect([shown(hidden), shown(1 - hidden).length]).toEqual([kept, 16])
})

it('asks for the supplier of a supplied row only', async () => {
  const { submit, edit, formData } = await openLayout(form, '8a8ad0a03af3785a013af8b60ccd26d9', { tables })
  expect(await submit()).toBe(false)
  await edit({ suppman: 'maker' }, formData[items][0])
  expect(await submit()).toBe(true)
})

it.each([
  ['rows in the form', '8a8acee273ff766501740078ae4a3344', { tables }, yes],
  ['only the blank line', '8a8acee273ff766501740078ae4a3344', {}, no],
  ['stored rows', '8a8acee279b9965a0179bd11ca963244', { lookups: { storedItems: () => [{}] } }, yes],
  ['none of them supplied', '8a8acee26cfb31c6016cff4e9542675b', { tables, lookups: { storedItems: () => [{}] } }, no],
  ['a refused look-up', '8a8acee279b9965a0179bd11ca963244', { lookups: { storedItems: refuse } }, 'stored'],
])('notes whether there are items: %s', async (_, layout, script, ifptw) => {
  const { submit, formData } = await openLayout(form, layout, { main: { flowno: '1', ifptw: 'stored' }, ...script })
  expect([await submit(), formData.ifptw]).toEqual([true, ifptw])
})

it('requires a closing request where there is one, and takes its quantities, and no others, when the approver chooses it', async () => {
  const lookups = {
    closingRequests: (_: string, dealer: string) => (dealer === 'closed' ? [{ requestid: 'r2', lcid: 'HS2' }] : []),
    recycledItems: (request: string) =>
      request === 'r1' ? [{ productno: 'counter', wsynum: 1 }] : [2, 3].map(wsynum => ({ productno: 'rack', wsynum })),
  }
  const open = (dealer: string) =>
    openLayout(form, '8a8acee279b9965a0179bd11ca963244', {
      main: { dealer, closeflow: 'r1' },
      tables: { [items]: [supplied, unanswered, { ...unanswered, id: 'c', productname: 'sign' }] },
      lookups,
    })
  expect((await open('other')).shown()).toContain('closeflow?')
  const { shown, edit, formData } = await open('closed')
  const recycled = () => formData[items].map(({ recycling }: typeof supplied) => recycling)
  expect([shown().includes('closeflow!'), recycled()]).toEqual([true, ['1', '1', '1']])
  await edit({ closeflow: 'r2' })
  expect(recycled()).toEqual(['3', '', '1'])
})

it.each([
  [() => [{ isfinish: 1 }], '8a8ad0de70e53dc30170ecd2b14e3b1d', '签署完成', 6],
  [() => [], 'other', '还未签署完成', 0],
  [refuse, '8a8ad0a038d53d3a0138d58b16cf006b', 'stored', 6],
])('tells of the signing, and of the budget by department: %#', async (signing, applydep, signinfo, budgetFields) => {
  const main = { applydep, signinfo: 'stored' }
  const { formData, shown } = await openLayout(form, '8a8acee2816564f901816694bc86334a', { main, lookups: { signing } })
  expect([formData.signinfo, shown().filter(key => /^ys(?!time)/.test(key)).length]).toEqual([signinfo, budgetFields])
})

it.each([
  ['8a8acee26ce16c63016ce18810e604ed', { ifptw: yes }, '3', ['gggsbjdfp!']],
  ['8a8acee26ce16c63016ce18810e604ef', { ifptw: no }, '10', ['gggsbjdfp?']],
  ['8a8acee26ce16c63016ce18810e604ef', { sqtgdate: '' }, '99', ['gggsbjdfp?']],
  ['other', {}, '99', []],
  ['other', {}, '', [], '退回'],
])('counts the days to the acceptance of type %s with %j', async (storetype, values, ystime, quotation, logtypename = '') => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const dates = { wlfcdate: daysAfter(today(), -3), sqtgdate: daysAfter(today(), -10) }
  const main = { storetype, ystime: '99', gggsbjdfp: 'file', ...dates, ...values }
  const { submit, formData, shown } = await openLayout(form, '8a8ad0de670634db016710bc596c3eff', { main, endpoints })
  expect([await submit(), formData.ystime, shown().filter(key => key.startsWith('gggs'))]).toEqual([true, ystime, quotation])
})

it.each([
  ['8a8ad0a039b8615c0139b9d3c2f205f0', '商圈照:大角度门头正面、大角度左右商圈照(包含本店)', true],
  ['other', '商圈图', false],
])('presents a store of type %s for its check', async (storetype, label, wall) => {
  const { page, shown, formData } = await openLayout(form, '8a8acee26cfb31c6016cff4e9542675b', { main: { storetype }, tables })
  expect([page.sheet.item('bussinessphoto').label, shown().includes('wallfile'), formData[items][0].checknum]).toEqual([label, wall, '4'])
})

it.each([
  ['8a8ad0a03a9be419013aaa94ce731df0', '8a8ad0a039b8615c0139b9d3c2f205f0', ['wallfile']],
  ['8a8ad0de670634db016710e0baf26b5b', '8a8acee26ce16c63016ce18810e604ed', ['gggsbjdfp']],
  ['8a8ad0de670634db016710e0baf26b5b', 'other', []],
])('%s shows the papers that belong to a store of type %s', async (layout, storetype, papers) => {
  const { shown } = await openLayout(form, layout, { main: { storetype } })
  expect(shown().filter(key => /^(wallfile|gggs)/.test(key))).toEqual(papers)
})

it.each([
  [[unanswered, supplied], yes],
  [[unanswered], no],
])('saves whether any row comes from a supplier: %#', async (rows, isfirstpass) => {
  const { submit, saved } = await openLayout(form, '8a8ad09440e9d39d0140eb7f1db40063', { tables: { [items]: rows } })
  await submit()
  expect(saved[0]!.at(-1)!.columns).toContainEqual(expect.objectContaining({ isfirstpass }))
})
