import { setImmediate } from 'node:timers/promises'
import { afterAll, expect, it } from 'vitest'
import { makeBackend, type Reply } from '@gateway/direct'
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

const onlyFilling = layouts.filter(({ table, layoutid }) => {
  const { lookupsOnlyFill } = sampleOf(table)
  return typeof lookupsOnlyFill === 'object' ? !lookupsOnlyFill.except.includes(layoutid) : lookupsOnlyFill
})

it.each(onlyFilling)('$table $layoutid is submitted though no look-up is answered', async layout => {
  const { page, told } = await openSample(backend, layout, (endpoint, call) => (isLookup(endpoint) ? failures.unanswered!() : call()))
  await fillRequired(page)
  expect(await page.submission.submit('同意'.repeat(25)), told.join()).toBe(true)
})
