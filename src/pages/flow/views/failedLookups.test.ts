import { setImmediate } from 'node:timers/promises'
import { afterAll, expect, it } from 'vitest'
import { makeBackend, type Reply } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { lookups } from '@gateway/lookups'
import { sampleOf } from '@gateway/make/tables'
import type { FormPage } from '@/flow/opened/form-page'
import type { Values } from '@/flow/records'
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

type Answer = (call: () => Promise<Reply>, endpoint: string, body: Values) => Promise<Reply>
type Texts = Record<string, string>

/** Changes one field, or one column, while look-ups are answered so. What `isFound` for it holds something by then. */
async function change(layout: (typeof layouts)[number], path: string, answer: Answer, isFound?: (n: number, key: string) => boolean) {
  let asked = 0
  let changing = false
  const { page } = await openSample(backend, layout, (endpoint, call, body) => {
    if (!changing || !isLookup(endpoint)) return call()
    asked++
    return answer(call, endpoint, body)
  })
  const records = () => page.sheet.records()
  const isText = ([, value]: [string, unknown]) => typeof value === 'string'
  const texts = () => records().map(record => Object.fromEntries(Object.entries(record).filter(isText)) as Texts)
  await page.change(() => {
    for (const [n, record] of records().entries()) for (const key in record) if (isFound?.(n, key)) record[key] = '3'
  })
  const before = texts()
  changing = true
  await enter(page, (item, record) => pathOf(page, item.key, record) === path)
  return { asked, before, after: texts(), isHalted: page.scheduler.unfinished.length > 0 }
}
const pathOf = ({ sheet }: FormPage, key: string, record: Values) => (record === sheet.formData ? key : `a row's ${key}`)

/** Whatever is asked, one record is found that holds this text in each column; or nothing, without a text. */
const saying =
  (table: string, text = ''): Answer =>
  async (call, endpoint, { queryName, params = [] }) => {
    const reply = await call()
    if (endpoint === 'getSingleFieldBySql') return { ...reply, data: text }
    if (endpoint === 'getSingleFieldListBySqls') return { ...reply, data: reply.data.map(({ key }: Values) => ({ key, result: text })) }
    if (endpoint !== 'getTableRecordsBySql') return reply
    const statement = (lookups[table]?.[queryName] ?? lookups.shared![queryName]!)(...params)
    const values = statement.values.map(value => (typeof value === 'symbol' ? '' : (value as string)))
    const [columns] = backend.db.all(`select found.* from (select 1) left join (${statement.text}) found`, ...values)
    const record = Object.fromEntries(Object.keys(columns!).map(column => [column.toLowerCase(), text]))
    return { ...reply, data: text ? [record] : [] }
  }

const watching = layouts.filter(({ table, layoutid }) => {
  const { watch, watchers } = forms.get(table)!.open(layoutid)!.rules
  return watch.length || Object.keys(watchers).length
})

it.each(watching)('$table $layoutid keeps nothing under a new choice that was found for the one before', async layout => {
  const { table } = layout
  const paths = new Set<string>()
  const { page } = await openSample(backend, layout, (_, call) => call())
  await enter(page, ({ key }, record) => void paths.add(pathOf(page, key, record)))
  for (const path of paths) {
    const told = await change(layout, path, saying(table, '1'))
    if (!told.asked) continue
    const toldOtherwise = await change(layout, path, saying(table, '2'))
    const isFound = (n: number, key: string) => told.after[n]?.[key] !== toldOtherwise.after[n]?.[key]
    for (const [how, answer] of Object.entries({ refused: failures.refused!, 'not found': saying(table) })) {
      const { before, after, isHalted } = await change(layout, path, answer, isFound)
      const kept = after.flatMap((record, n) =>
        Object.keys(record).filter(key => isFound(n, key) && record[key] && record[key] === before[n]?.[key]),
      )
      expect(isHalted ? [] : kept, `${path} ${how}`).toEqual([])
    }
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
