import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { columnsOf } from '@/flow/records'
import type { Fields } from '@/flow/definition/fields'
import type { FormPage } from '@/flow/opened/form-page'
import { isNumber } from '@/flow/definition/items'
import { changesBetween } from '@/flow/opened/view'
import { enter, layouts, openSample, undone, withRules } from './standIn.server'

/* A change that somebody else makes after the opening ends as if he had made it before. */
const backend = makeBackend()
const { db } = backend
// Rules stamp the time.
beforeAll(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterAll(() => (vi.useRealTimers(), backend.close()))

type Layout = (typeof layouts)[number]
interface Request {
  requestid: string
  /** The fields of its tables, the main one first. */
  tables: [table: string, fields: Fields][]
}

function requestAt({ table, layoutid }: Layout): Request {
  const { fields, mainJson } = forms.get(table)!.open(layoutid)!
  const subtables = mainJson.subtable.map((key): [string, Fields] => [key, columnsOf(fields, key)])
  return { requestid: backend.sample(table, layoutid).requestid, tables: [[table, fields], ...subtables] }
}
const rowsOf = (table: string, requestid: string) => db.all(`select * from ${table} where requestid = ? order by rowid`, requestid)

/** A colleague changes the numbers and adds a row to each table. False when the request has neither. */
function change({ requestid, tables }: Request): boolean {
  let changed = 0
  for (const [n, [table, fields]] of tables.entries()) {
    const [first] = rowsOf(table, requestid)
    if (n && first) db.insert(table, [{ ...first, id: 'theirs' }])
    if (n && first) changed++
    // A 1 stays: the approver enters 1, which is no entry where it stands already. So does a half, which would become 0: some rules ask for that one.
    for (const key of Object.keys(fields).filter(key => isNumber(fields[key]!) && fields[key]!.saved !== false))
      changed += db.run(`update ${table} set "${key}" = 2 * "${key}" - 1 where requestid = ? and "${key}" not in (1, 0.5)`, requestid)
  }
  return changed > 0
}

const tried = <X>(work: () => Promise<X>) => undone(backend, work)

/** Adds a row where he may, fills in all that is open but for the colleague's row, and presses every button. */
async function work(page: FormPage) {
  const shown = page.sheet.items.filter(({ isHidden }) => !isHidden)
  for (const { key, type, disabled } of shown) if (type === 'table' && !disabled && page.sheet.rows(key).length) await page.addRow(key)
  await enter(page, (_, record) => record.id !== 'theirs')
  for (const { key, type } of shown) if (type === 'button') await page.press(key)
}

async function outcome(layout: Layout, when: 'before' | 'after') {
  const request = requestAt(layout)
  if (when === 'before' && !change(request)) return
  const sent: string[] = []
  const { page, told, faults } = await openSample(backend, layout, (endpoint, call) => (sent.push(endpoint), call()))
  await work(page)
  const seen = page.sheet.view()
  let submitted = false
  let isTold = false
  if (when === 'after') {
    change(request)
    submitted = await page.submission.submit('同意')
    isTold = !submitted && !!told.at(-1)?.includes('请核对')
    if (isTold) expect(sent).not.toContain('saveLayoutBusinessInfo')
  }
  submitted ||= await page.submission.submit('同意')
  const withoutIds = (data: unknown) => JSON.parse(JSON.stringify(data, (key, value) => (/^id$|FileList$/.test(key) ? undefined : value)))
  const data = submitted ? request.tables.map(([table]) => rowsOf(table, request.requestid)) : page.sheet.formData
  return { seen, isTold, end: { submitted, faults, data: withoutIds(data) } }
}

it.for(withRules)('$table $layoutid', async layout => {
  const before = await tried(() => outcome(layout, 'before'))
  if (!before) return
  const after = await tried(async () => (await outcome(layout, 'after'))!)
  expect(after.end).toEqual(before.end)
  // What shows by then and did not when he tapped, he was told.
  if (!after.isTold) expect(changesBetween(after.seen, before.seen)).toEqual([])
})

/** The layout of a form whose id ends so; none while other folders are checked. */
const at = (table: string, end: string) => layouts.filter(layout => layout.table === table && layout.layoutid.endsWith(end))
const lookAgain = expect.stringContaining('请核对后再提交')

/** Opens a sample whose look-ups get no answer while `trouble.silent`. */
async function open(layout: Layout, trouble = { silent: false }) {
  const { page, told } = await openSample(backend, layout, (endpoint, call) =>
    trouble.silent && /Sqls?$/.test(endpoint) ? Promise.reject(new Error('no reply')) : call(),
  )
  return {
    page,
    /** True, or the last word of the refusal. */
    tap: async () => (await page.submission.submit('同意')) || told.at(-1),
    colleague: (values: string, table = layout.table) => db.run(`update ${table} set ${values} where requestid = ?`, page.requestid),
    stored: (table = layout.table) => rowsOf(table, page.requestid),
  }
}

describe.for(at('uf_supplier_pay', 'ab23af'))('a payment whose approved amount is that applied for, unless one is stored', layout => {
  it('keeps the amount that a colleague approved', () =>
    tried(async () => {
      const { tap, colleague, stored } = await open(layout)
      colleague('realpaymoney = 500')
      expect([await tap(), await tap(), stored()[0]!.realpaymoney]).toEqual([lookAgain, true, 500])
    }))

  it('adds up the tax that a colleague corrected', () =>
    tried(async () => {
      const { page, tap, colleague, stored } = await open(layout)
      const before = Number(page.sheet.formData.shuietotal)
      colleague('tax = tax / 2', 'uf_fpqd')
      expect([before > 0, await tap(), await tap()]).toEqual([true, lookAgain, true])
      expect(stored()[0]!.shuietotal).toBeCloseTo(before / 2, 1)
    }))

  it('does not pass when it was raised while a question stood open', () =>
    tried(async () => {
      const { page, tap, colleague } = await open(layout)
      await page.change(data => (data.realpaymoney = '47000'))
      page.around.confirm = async () => colleague('payamount = 480000') > 0
      expect([await tap(), page.sheet.formData.payamount, await tap()]).toEqual([lookAgain, '480000', true])
    }))
})

it.for([...at('uf_generalfeeapply', 'a6175a'), ...at('uf_supplier_pay', '504b79')])(
  '$table tells of a change, also when its look-ups were lost on opening and in the first attempt',
  layout =>
    tried(async () => {
      const trouble = { silent: true }
      const { tap } = await open(layout, trouble)
      change(requestAt(layout))
      const taps = [await tap()]
      trouble.silent = false
      while (taps.at(-1) !== true && taps.length < 3) taps.push(await tap())
      expect(taps.slice(-2)).toEqual([lookAgain, true])
    }),
)

it.for(at('uf_payrequest', 'dd033d'))('holds an account that a colleague changed against the record of the payee', layout =>
  tried(async () => {
    const { page, tap, colleague, stored } = await open(layout)
    const { bankaccount } = page.sheet.formData
    colleague(`bankaccount = '999'`)
    expect([await tap(), await tap(), stored()[0]!.bankaccount]).toEqual([lookAgain, true, bankaccount])
  }),
)

it.for(at('uf_stock_rates', '5e67a3'))(
  'brings the price of the way into force that a colleague chose after the page had stored one',
  layout =>
    tried(async () => {
      const { tap, colleague, stored } = await open(layout)
      const byRoad = stored('uf_stock_rates_sub').find(({ hyselected }) => String(hyselected) === '1')!.qyprice
      colleague('qyselected = hyselected, hyselected = qyselected', 'uf_stock_rates_sub')
      expect([await tap(), await tap()]).toEqual([lookAgain, true])
      expect(stored('uf_stock_rates_sub').map(({ price }) => price)).toContain(byRoad)
    }),
)

it.for(at('uf_train_excecute_mon', '354d8c'))('counts the score that another judge saved meanwhile', layout =>
  tried(async () => {
    const unscored = [1, 2, 4, 5, 6, 7, 8, 10].map(n => `veltoscore${n} = null, judge${n} = 'other'`).join()
    const me = backend.as('demo').user.id
    db.run(`update ${layout.table} set ${unscored}, judge2 = ? where requestid = ?`, me, requestAt(layout).requestid)
    const { page, tap, colleague, stored } = await open(layout)
    await page.change(data => (data.veltoscore2 = '10'))
    colleague('veltoscore1 = 20')
    expect([await tap(), stored()[0]!.totalscore3]).toEqual([true, 30])
  }),
)

it.for(at('uf_sappromanage', 'd2012c'))('keeps the entry in the log that a refused attempt has stored', layout =>
  tried(async () => {
    const { tap, colleague, stored } = await open(layout)
    backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'refuse' : undefined)
    await tap().finally(() => (backend.trouble = undefined))
    const log = stored('uf_operatsublist')
    colleague(`description = '别人改的'`)
    expect([log.length, await tap(), await tap(), stored('uf_operatsublist')]).toEqual([1, lookAgain, true, log])
  }),
)
