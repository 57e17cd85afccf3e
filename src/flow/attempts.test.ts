// @vitest-environment node
import { describe, expect, it } from 'vitest'
import { defineForm, field, type Layout, num, sum } from '.'
import type { ChangeSet } from './changes'
import { openLayout, silence } from './testing'

const fields = {
  amount: field.money('金额'),
  large: field.text('大额'),
  note: field.text('备注'),
  total: field.money('合计'),
  days: field.integer('天数'),
  lines: field.table('明细', { name: field.text('名称'), price: field.money('单价'), count: field.integer('数量') }),
}
const lookAgain = '表单数据已更新，请核对后再提交'

/** Opens a layout against a server that stores what is saved. `ends` says how the next attempts end; after them, well. */
async function open(layout: Layout<typeof fields, any, any>, ...ends: ('cancelled' | 'save lost' | 'refused')[]) {
  const main: Record<string, string> = { id: 'main', amount: '100', large: '', note: '原有', total: '1' }
  const lines: Record<string, string>[] = [{ id: 'a', name: '原有', price: '1' }]
  let ids = 0
  const endsBy = (end: string) => ends[0] === end && !!ends.shift()
  function saveLayoutBusinessInfo({ changedata }: { changedata: ChangeSet[] }) {
    for (const { tabletype, operatetype, columns } of changedata) {
      const { fieldtype: _, setnull: __, ...values } = Object.assign({}, ...columns)
      const row = tabletype === 'main' ? main : lines.find(({ id }) => id === values.id)
      if (operatetype === 'A') lines.push({ ...values, id: `new${ids++}` })
      else if (!row) throw new Error('no such row')
      else if (operatetype === 'M') Object.assign(row, values)
      else lines.splice(lines.indexOf(row), 1)
    }
    if (endsBy('save lost')) throw silence
  }
  const submitWorkflow = () => endsBy('refused') && Promise.reject(new Error('refused'))
  const getApprovalTodoList = () => [{ requestid: 'request', currentnode: 'node' }]
  const form = defineForm('uf_trial', fields).workflow('trial', '试验', { layout })
  const opened = await openLayout(form, 'layout', {
    main,
    tables: { lines },
    lookups: { book: () => '', store: amount => void (main.amount = amount) },
    confirms: () => !endsBy('cancelled'),
    endpoints: { saveLayoutBusinessInfo, submitWorkflow, getApprovalTodoList },
  })
  return { ...opened, main, lines, names: () => lines.map(({ name }) => name) }
}
const addUp = ({ formData, rows }: any) => (formData.total = sum(rows('lines'), 'price'))
const confirm = (page: any) => page.confirm('确定?')

describe.each(['cancelled', 'save lost', 'refused'] as const)('after an attempt that ended as %s', end => {
  it('what the approver takes back is taken back, with all that followed from it', async () => {
    const amount = ({ formData }: any) => (formData.large = num(formData.amount) > 500 ? '1' : '')
    const { edit, submit, formData, main, lines } = await open({ hide: ['large'], watchers: { amount }, submitBefore: confirm }, end)
    await edit({ amount: '900' })
    await edit({ price: '9' }, formData.lines[0])
    expect(await submit()).toBe(false)
    await edit({ amount: '100' })
    await edit({ price: '1' }, formData.lines[0])
    expect([await submit(), main, lines]).toMatchObject([true, { amount: '100', large: '' }, [{ price: '1' }]])
  })

  it('only what the last steps write this time is stored, and the watchers have seen it', async () => {
    function stamp({ formData, originalFormData, rows, setRows }: any) {
      formData.note += `，原为${originalFormData.amount}`
      if (num(formData.amount) > 500) formData.large = '1'
      setRows('lines', [...(formData.large ? [] : rows('lines')), { name: '手续费', price: '5' }], 'delete')
    }
    const large = ({ formData, show }: any) => show('days', !!formData.large)
    const columns = [{ id: '' }, { name: '记录' }]
    const submitData = (_: any, sets: ChangeSet[]) => [...sets, { tablename: 'lines', tabletype: 'sub', operatetype: 'A', columns } as any]
    const layout = { watchers: { lines: addUp, large }, submitBefore: [stamp, confirm], steps: { submitData } }
    const { edit, submit, formData, shown, main, names } = await open(layout, end, end)
    await edit({ amount: '900' })
    expect([await submit(), await submit(), shown().includes('days')]).toEqual([false, false, false])
    expect(formData).toMatchObject({ amount: '900', large: '', note: '原有', total: '1', lines: [{ name: '原有' }] })
    await edit({ amount: '200' })
    expect([await submit(), main]).toMatchObject([true, { amount: '200', large: '', note: '原有，原为100', total: '6' }])
    expect(names()).toEqual(['原有', '手续费', '记录'])
  })
})

it('keeps what a check wants the approver to see, and nothing else of its attempt', async () => {
  function submitBefore({ formData, keep, refuse }: any) {
    formData.note += '，已阅'
    if (formData.amount === '80') return
    keep(() => (formData.amount = '80'))
    refuse('金额已核减')
  }
  const { submit, formData, main } = await open({ submitBefore })
  expect([await submit(), formData]).toMatchObject([false, { amount: '80', note: '原有' }])
  expect([await submit(), main]).toMatchObject([true, { amount: '80', note: '原有，已阅' }])
})

it.each<[string, (server: Awaited<ReturnType<typeof open>>) => unknown, object]>([
  ['an amount', ({ main }) => (main.amount = '900'), { amount: '900' }],
  ['a cell', ({ lines }) => (lines[0]!.price = '9'), { total: '9' }],
  ['a new row', ({ lines }) => lines.push({ id: 'b', price: '2' }), { total: '3' }],
  ['a deleted row', ({ lines }) => lines.pop(), { total: '0' }],
])('shows what a colleague changed before the first tap: %s', async (_, change, values) => {
  const opened = await open({ watchers: { lines: addUp } })
  const { edit, submit, formData, said, main } = opened
  await edit({ note: '我的' })
  change(opened)
  expect([await submit(), said, formData]).toMatchObject([false, [lookAgain], values])
  expect([await submit(), main]).toMatchObject([true, { ...values, note: '我的' }])
})

it('asks for a new opening when a colleague changed what a value was made of on opening, and only then', async () => {
  const { submit, said, main } = await open({ hide: ['large'], defaults: { large: ({ formData }: any) => formData.amount } })
  main.note = '别人的'
  expect([await submit(), said]).toEqual([false, [lookAgain]])
  main.amount = '900'
  expect([await submit(), await submit(), said.at(-1)]).toEqual([false, false, '流程数据已有变化，请返回后重新打开'])
})

it.each<[string, Layout<typeof fields, any, any>]>([
  ['what shows', { doAfterGetData: ({ formData, show }: any) => show('note', num(formData.amount) > 500) }],
  ['a loader of its own', { steps: { load: ({ formData }: any, { uf_trial }) => (formData.large = uf_trial![0]!.amount) } }],
])('asks for a new opening when a colleague changed what decided %s', async (_, layout) => {
  const { submit, said, main } = await open(layout)
  main.amount = '900'
  expect([await submit(), await submit(), said.at(-1)]).toEqual([false, false, '流程数据已有变化，请返回后重新打开'])
})

it('shows what a colleague changed in a table that only the view of the form draws', async () => {
  const { submit, said, lines } = await open({ hide: ['lines'], view: 'below' })
  lines[0]!.price = '9'
  expect([await submit(), said, await submit()]).toEqual([false, [lookAgain], true])
})

it("keeps what the approver took back after a rule's update had stored it", async () => {
  const submitBefore = ({ formData, update }: any) => update.store(formData.amount)
  const { edit, submit, main } = await open({ submitBefore: [submitBefore, confirm] }, 'cancelled')
  await edit({ amount: '900' })
  expect([await submit(), main.amount]).toEqual([false, '900'])
  await edit({ amount: '100' })
  expect([await submit(), main.amount]).toEqual([true, '100'])
})

it('saves what was typed into a field that is hidden since, unless it is no number', async () => {
  const large = ({ formData, show }: any) => show(['amount', 'days', 'lines.price'], !formData.large)
  const { edit, submit, formData, main, lines } = await open({ edit: ['amount', 'days', 'lines.price'], watchers: { large } })
  await edit({ amount: '-', days: '3' })
  await edit({ price: '.' }, formData.lines[0])
  await edit({ large: '1' })
  expect([await submit(), main, lines]).toMatchObject([true, { amount: '100', days: '3' }, [{ price: '1' }]])
})

it('does not take a refused request for submitted when it is listed under another workflow than its layout names', async () => {
  const form = defineForm('uf_trial', fields).workflow('a'.repeat(32), '试验', { layout: {} })
  const listed = 'b'.repeat(32)
  const endpoints = {
    submitWorkflow: () => Promise.reject(new Error('refused')),
    getApprovalTodoList: ({ workflowid }: any) =>
      ['', listed].includes(workflowid) ? [{ requestid: 'request', currentnode: 'node' }] : [],
  }
  const { submit } = await openLayout(form, 'layout', { workflowid: listed, endpoints })
  expect([await submit(), await submit()]).toEqual([false, false])
})

it('stops, and says so, when the server answers an update with nothing', async () => {
  const { submit, said } = await open({ submitBefore: ({ update }: any) => update.book() })
  expect([await submit(), said]).toEqual([false, ['数据更新失败，请稍后再试']])
})

it.each([
  ['amount', '-', '金额不正确'],
  ['days', '2.5', '天数不正确'],
  ['price', '.', '明细 第1行中单价不正确'],
  ['count', '2.5', '明细 第1行中数量不正确'],
])('refuses what is no number of its kind, also where none is required: %s', async (key, value, message) => {
  const { edit, submit, formData, said } = await open({ edit: ['amount', 'days', 'lines.price', 'lines.count'] })
  const record = key in formData ? formData : formData.lines[0]
  await edit({ [key]: value }, record)
  expect([await submit(), said]).toEqual([false, [message]])
  await edit({ [key]: '' }, record)
  expect(await submit()).toBe(true)
})
