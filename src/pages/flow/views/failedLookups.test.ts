import { setImmediate } from 'node:timers/promises'
import { afterAll, expect, it } from 'vitest'
import { makeBackend, type Reply } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { sampleOf } from '@gateway/make/tables'
import type { FormPage } from '@/flow/opened/form-page'
import type { Values } from '@/flow/opened/sheet'
import { enter, fillRequired, layouts, openSample } from './standIn.server'

const backend = makeBackend()
afterAll(() => backend.close())

const isLookup = (endpoint: string) => /Sqls?$|ByPidList$|^getApproveLog/.test(endpoint)
const failures: Record<string, () => Promise<Reply>> = {
  refused: async () => ({ code: 500, msg: '', data: null }),
  unanswered: () => Promise.reject(new Error('no reply')),
}

/** The stored values and rows that a save would take away. */
const lost = (page: FormPage) =>
  page.changes().flatMap(({ tablename, operatetype, columns }) => {
    if (operatetype !== 'M') return operatetype === 'D' ? `a row of ${tablename}` : []
    return columns.flatMap((column: Values) => Object.keys(column).filter(key => column[key] === '')).map(key => `${tablename}.${key}`)
  })

/** Opens a layout and changes all that is open, while look-ups fail or not. */
async function use(layout: (typeof layouts)[number], fail?: () => Promise<Reply>) {
  let asked = false
  let edited: FormPage | undefined
  /** What the approver's own change empties before any answer, such as the account of the payee before. */
  let outdated: string[] | undefined
  const { page, faults } = await openSample(backend, layout, async (endpoint, call) => {
    asked ||= isLookup(endpoint)
    if (!fail || !isLookup(endpoint)) return call()
    await setImmediate()
    if (edited) outdated ??= lost(edited)
    return fail()
  })
  const atOpening = lost(page).map(what => `${what} at opening`)
  await enter((edited = page), () => true)
  return { asked, faults, lost: [...atOpening, ...lost(page).filter(what => !outdated?.includes(what))] }
}

it.each(layouts)('$table $layoutid takes any edit, and loses nothing to a look-up that fails', async layout => {
  const answered = await use(layout)
  expect(answered.faults).toEqual([])
  if (!answered.asked) return
  for (const [how, fail] of Object.entries(failures)) {
    const { faults, lost } = await use(layout, fail)
    expect([...faults, ...lost.filter(what => !answered.lost.includes(what))], how).toEqual([])
  }
})

/** Changes one field, or one column, while look-ups are answered so. */
async function change(layout: (typeof layouts)[number], path: string, answer: (call: () => Promise<Reply>) => Promise<Reply>) {
  let asked = 0
  let changing = false
  const { page } = await openSample(backend, layout, (endpoint, call) => {
    if (!changing || !isLookup(endpoint)) return call()
    asked++
    return answer(call)
  })
  const isText = ([, value]: [string, unknown]) => typeof value === 'string'
  const values = () =>
    page.sheet.records().map(record => Object.fromEntries(Object.entries(record).filter(isText)) as Record<string, string>)
  const before = values()
  changing = true
  await enter(page, (item, record) => pathOf(page, item.key, record) === path)
  return { asked, before, after: values(), isHalted: page.scheduler.unfinished.length > 0 }
}
const pathOf = ({ sheet }: FormPage, key: string, record: Values) => (record === sheet.formData ? key : `a row's ${key}`)

/** The answer of another server, whose texts and numbers all differ. */
async function otherAnswer(call: () => Promise<Reply>): Promise<Reply> {
  const differing = (_: string, value: unknown) =>
    typeof value === 'number' ? value + 1 : typeof value === 'string' && value ? `${value}1` : value
  const { code, msg, data } = await call()
  return { code, msg, data: data === undefined ? data : JSON.parse(JSON.stringify(data), differing) }
}

const watching = layouts.filter(({ table, layoutid }) => {
  const { watch, watchers } = forms.get(table)!.open(layoutid)!.rules
  return watch.length || Object.keys(watchers).length
})

it.each(watching)('$table $layoutid keeps nothing under a new choice that was found for the one before', async layout => {
  const paths = new Set<string>()
  const { page } = await openSample(backend, layout, (_, call) => call())
  await enter(page, ({ key }, record) => void paths.add(pathOf(page, key, record)))
  for (const path of paths) {
    const told = await change(layout, path, call => call())
    if (!told.asked) continue
    const toldOtherwise = await change(layout, path, otherAnswer)
    const { before, after, isHalted } = await change(layout, path, failures.refused!)
    const isFound = (n: number, key: string) => told.after[n]?.[key] !== toldOtherwise.after[n]?.[key]
    const kept = after.flatMap((record, n) =>
      Object.keys(record).filter(key => isFound(n, key) && record[key] && record[key] === before[n]?.[key]),
    )
    expect(isHalted ? [] : kept, path).toEqual([])
  }
})

const onlyFilling = layouts.filter(({ table, layoutid }) => {
  const { lookupsOnlyFill } = sampleOf(table)
  return typeof lookupsOnlyFill === 'object' ? !lookupsOnlyFill.except.includes(layoutid) : lookupsOnlyFill
})

it.each(onlyFilling)('$table $layoutid is submitted though no look-up is answered', async layout => {
  const { page, told } = await openSample(backend, layout, (endpoint, call) => (isLookup(endpoint) ? failures.unanswered!() : call()))
  await fillRequired(page)
  expect(await page.submission.submit('同意'.repeat(25)), told.join()).toBe(true)
})
