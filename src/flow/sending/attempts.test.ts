// @vitest-environment node
import { describe, expect, it } from 'vitest'
import { defineForm, num } from '..'
import { openLayout, silence } from '../testing'
import { addUp, confirm, fields, open } from './trial.fixture'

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
    const layout = { watchers: { lines: addUp, large }, submitBefore: [stamp, confirm] }
    const { edit, submit, formData, shown, main, names } = await open(layout, end, end)
    await edit({ amount: '900' })
    expect([await submit(), await submit(), shown().includes('days')]).toEqual([false, false, false])
    expect(formData).toMatchObject({ amount: '900', large: '', note: '原有', total: '1', lines: [{ name: '原有' }] })
    await edit({ amount: '200' })
    expect([await submit(), main]).toMatchObject([true, { amount: '200', large: '', note: '原有，原为100', total: '6' }])
    expect(names()).toEqual(['原有', '手续费'])
  })
})

it('lets him take away a row that he has added, also once a refused submission has stored it', async () => {
  const { page, edit, submit, formData, names } = await open({ edit: ['lines'] }, 'refused')
  await page.addRow('lines')
  await edit({ name: '我的' }, formData.lines[1])
  expect([await submit(), names()]).toEqual([false, ['原有', '我的']])
  const table = page.sheet.item('lines')
  expect(formData.lines.map((row: any) => page.mayRemove(table, row))).toEqual([false, true])
  await page.removeRow('lines', formData.lines[1])
  expect([await submit(), names()]).toEqual([true, ['原有']])
})

it.each([
  ['一\n二', '一\r\n二'],
  ['2026-01-05', '2026/1/5'],
  ['2026-01-05 09:30', '2026-01-05T09:30:00.0'],
])("takes what it has saved itself for no colleague's where the server words it otherwise: %j", async (entered, worded) => {
  const { edit, submit, said, main } = await open({}, 'refused')
  await edit({ note: entered })
  expect(await submit()).toBe(false)
  main.note = worded
  expect([await submit(), said]).toEqual([true, []])
})

describe('a request that is returned after an attempt', () => {
  const submitBefore = ({ formData, rows, setRows }: any) => {
    formData.note += '，同意'
    formData.large = '1'
    setRows('lines', [...rows('lines').filter(({ id }: any) => id !== 'b'), { name: '手续费' }], 'delete')
  }
  const doAfterGetData = ({ formData }: any) => (formData.total = '99')
  it.each(['refused', 'save lost'] as const)('that ended as %s holds what he entered, and nothing that was never decided', async end => {
    const { page, edit, submit, main, lines, names } = await open({ doAfterGetData, submitBefore }, end)
    lines.push({ id: 'b', name: '第二' })
    await submit()
    await edit({ amount: '900' })
    await edit({ price: '7' }, page.sheet.formData.lines[0])
    expect([await submit(), main.note, names()]).toEqual([false, '原有，同意', ['原有', '手续费']])
    await edit({ days: '3' })
    expect(await page.submission.back('金额有误')).toBe(true)
    expect(main).toMatchObject({ amount: '900', note: '原有', large: '', total: '1' })
    expect([main.days, lines]).toMatchObject([undefined, [{ price: '7' }, { name: '第二' }]])
  })

  it('tells once, before it goes back, what was changed elsewhere and must be corrected there', async () => {
    const layout = { submitBefore: ({ update }: any) => update.book(), elsewhere: { book: '供应商的账号' } }
    const { page, submit, said, lookups } = await open(layout, 'refused')
    lookups.book = () => '1'
    const told = expect.stringMatching(/请核对后再退回\n\n.*请联系相关人员更正：\n供应商的账号$/)
    expect([await submit(), await page.submission.back('有误'), said]).toEqual([false, false, [told]])
    expect([await page.submission.back('有误'), said.length]).toEqual([true, 1])
  })

  it('goes back also when that can not be taken back', async () => {
    const { page, submit, main } = await open({ submitBefore }, 'refused', 'save dropped')
    await submit()
    expect([await page.submission.back('金额有误'), main.note]).toEqual([true, '原有，同意'])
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

it('shows what an attempt has saved to whoever only reads the request by then', async () => {
  const { page, edit, submit, formData } = await open({}, 'refused')
  await edit({ note: '我的' })
  expect(await submit()).toBe(false)
  await page.close()
  expect(formData.note).toBe('我的')
})

it("keeps what the approver took back after a rule's update had stored it", async () => {
  const submitBefore = ({ formData, update }: any) => update.store(formData.amount)
  const { edit, submit, main } = await open({ submitBefore: [submitBefore, confirm] }, 'cancelled')
  await edit({ amount: '900' })
  expect([await submit(), main.amount]).toEqual([false, '900'])
  await edit({ amount: '100' })
  expect([await submit(), main.amount]).toEqual([true, '100'])
})

it('stores a value again that an earlier attempt emptied, on a server that leaves empty columns out', async () => {
  const { edit, submit, main } = await open({}, 'refused')
  await edit({ amount: '' })
  expect(await submit()).toBe(false)
  delete main.amount
  await edit({ amount: '100' })
  expect([await submit(), main.amount]).toEqual([true, '100'])
})

describe('a request that has left the to-do list', () => {
  const form = defineForm('uf_trial', fields).workflow('trial', '试验', { layout: {} })

  it('was not submitted from here when the server refused', async () => {
    const endpoints = { submitWorkflow: () => Promise.reject(new Error('refused')), getApprovalTodoList: () => [] }
    const { submit } = await openLayout(form, 'layout', { endpoints })
    expect([await submit(), await submit()]).toEqual([false, false])
  })

  it('went with the decision whose answer was lost, which nobody can confirm without a history', async () => {
    let answers = false
    const endpoints = { submitWorkflow: () => Promise.reject(silence), getApprovalTodoList: () => (answers ? [] : Promise.reject(silence)) }
    const { submit, said } = await openLayout(form, 'layout', { endpoints })
    expect(await submit('同意')).toBe(false)
    answers = true
    expect([await submit('同意'), said]).toEqual([true, [expect.stringContaining('该流程已经流转')]])
  })
})

it('keeps the options of a field when the server answers with no lists at all', async () => {
  const doAfterGetData = ({ loadOptions }: any) => loadOptions('kind', 'parent')
  const form = defineForm('uf_trial', fields).workflow('trial', '试验', { layout: { doAfterGetData } })
  const { page, faults, submit } = await openLayout(form, 'layout', { endpoints: { getUnderSelectCodeInfoByPidList: () => null } })
  expect([faults, page.sheet.item('kind').list?.length, await submit()]).toEqual([[], 2, true])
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
