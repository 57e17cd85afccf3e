import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { logTypes } from '@gateway/workflow'
import type { Fields } from '@/flow/definition/fields'
import { isNumber } from '@/flow/definition/items'
import { columnsOf, type Values } from '@/flow/records'
import { fillRequired, type layouts, openSample, undone, withRules } from './standIn.server'

/*
 * A request was decided, sent back and corrected, and is submitted again as it stands: what its node works out is the same as if there had been
 * no first round.
 */
const backend = makeBackend()
const { db } = backend
// Rules stamp the time.
beforeAll(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterAll(() => (vi.useRealTimers(), backend.close()))

type Layout = (typeof layouts)[number]

const tried = <X>(work: () => Promise<X>) => undone(backend, work)

/** Everything is saved, and the request stays where it is: it could not come back from an end. */
const open = async (layout: Layout) =>
  (
    await openSample(backend, layout, async (endpoint, call) =>
      endpoint === 'submitWorkflow' ? { code: 200, msg: '', data: null } : call(),
    )
  ).page
async function decide(layout: Layout) {
  const page = await open(layout)
  await fillRequired(page)
  return page.submission.submit('同意')
}

function comeBack(requestid: string) {
  const { id: stepid } = db.get('select id from requeststep where requestid = ? order by rowid', requestid)!
  const { id: operator } = backend.as('clerk').user
  const at = { operatedate: '2024-05-01', operatetime: '09:00:00' }
  db.insert('requestlog', [{ id: 'returned', requestid, stepid, logtype: logTypes.back, operator, ...at }])
}

/** A column that holds numbers which nobody can enter at any node. */
interface Column {
  table: string
  key: string
}
function numbersOf({ table, layoutid }: Layout): Column[] {
  const form = forms.get(table)!
  const { fields, mainJson } = form.open(layoutid)!
  const entered = form.enteredWith(layoutid)
  const within = (table: string, fields: Fields, path = '') =>
    Object.keys(fields).flatMap(key => {
      const { saved } = fields[key]!
      return isNumber(fields[key]!) && saved !== false && !entered.has(path + key) ? { table, key } : []
    })
  return [...within(table, fields), ...mainJson.subtable.flatMap(name => within(name, columnsOf(fields, name), `${name}.`))]
}

it.for(withRules)('$table $layoutid', async layout => {
  const { requestid } = backend.sample(layout.table, layout.layoutid)
  const cellsOf = ({ table, key }: Column) =>
    db.all(`select rowid as place, "${key}" as value from "${table}" where requestid = ? order by rowid`, requestid)
  const empty = (columns: Column[]) => {
    for (const { table, key } of columns) db.run(`update "${table}" set "${key}" = null where requestid = ?`, requestid)
  }
  /** The applicant gives twice the numbers. Gives a way to correct them. */
  function misstate(columns: Column[]) {
    const cells = columns.flatMap(column => cellsOf(column).map(({ place, value }) => ({ ...column, place, value })))
    const write = (factor: number, before: number) => {
      for (const { table, key, place, value } of cells)
        db.run(`update "${table}" set "${key}" = ?1 * ?2 where rowid = ?3 and "${key}" = ?1 * ?4`, value, factor, place, before)
    }
    write(2, 1)
    return () => write(1, 2)
  }

  const numbers = numbersOf(layout)
  const workedOut = await tried(async () => {
    empty(numbers)
    const { formData } = (await open(layout)).sheet
    const rowsOf = (table: string): Values[] => (table === layout.table ? [formData] : formData[table])
    return numbers.filter(({ table, key }) => rowsOf(table).some(row => row[key]))
  })
  if (!workedOut.length) return

  const secondRound = (hasFirst: boolean) =>
    tried(async () => {
      empty(workedOut)
      if (hasFirst) {
        const correct = misstate(numbers.filter(column => !workedOut.includes(column)))
        if (!(await decide(layout))) return
        correct()
      }
      comeBack(requestid)
      return (await decide(layout)) && workedOut.map(column => [column.key, cellsOf(column).map(({ value }) => value)])
    })
  const found = await secondRound(true)
  if (found) expect(found).toEqual(await secondRound(false))
})
