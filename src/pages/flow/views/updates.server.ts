import { afterAll, expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { thisRequest } from '@gateway/lookup'
import { lookups } from '@gateway/lookups'
import type { Form } from '@/flow/definition/form'

type Row = Record<string, unknown>
export interface Case {
  params?: unknown[]
  table: string
  /** What picks the row out. For each column a neighbour is made that differs in it alone. */
  where: Row
  /** What else they all hold. */
  before?: Row
  /** What the row holds afterwards. */
  after: Row
  /** Further neighbours, by what they differ in. */
  spared?: Row[]
  /** What the statement reads in other tables. */
  others?: Record<string, Row[]>
  /** It adds the row, which is not there before. */
  adds?: boolean
}

/** Runs each update of a form against the stand-in: its row changes as the case says, and its neighbours stay as they are. */
export function testUpdates(form: Form<any, any>, cases: Record<string, Case | Case[]>) {
  const backend = makeBackend(form)
  afterAll(backend.close)
  const { db } = backend
  const layoutOf = (name: string) => form.layoutids.find(id => form.open(id)!.writes.includes(name))

  it('has a case for each update', () =>
    expect(Object.keys(cases).toSorted()).toEqual(Object.keys(lookups[form.table]!).filter(layoutOf).toSorted()))

  const all = Object.entries(cases).flatMap(([name, given]) => [given].flat().map(one => [name, one] as const))
  it.each(all)('%s changes its row and no other', async (queryName, { params, table, where, before, after, spared = [], others, adds }) => {
    db.define('begin')
    onTestFinished(() => db.define('rollback'))
    const { requestid } = backend.sample(form.table, layoutOf(queryName)!)
    const own = (row: Row) =>
      Object.fromEntries(Object.entries(row).map(([key, value]) => [key, value === thisRequest ? requestid : value]))
    const target = own({ ...before, ...where })
    const neighbours = [...Object.keys(where).map(key => ({ [key]: 'other' })), ...spared].map(differing => ({ ...target, ...differing }))
    for (const [name, rows] of Object.entries({ ...others, [table]: adds ? neighbours : [...neighbours, target] })) {
      // The company's people sign in, and its requests wait.
      if (!['humres', 'requestbase'].includes(name)) db.run(`delete from ${name}`)
      db.insert(name, rows.map(own))
    }
    const read = () => db.all(`select * from ${table} order by rowid`)
    const expected = read()
    const old = adds ? undefined : expected.pop()

    const reply = await backend.as('demo').call('updateTableRecordListBySqls', { requestid, sqllist: [{ queryName, params }] })
    expect(reply).toMatchObject({ code: 200, data: '1' })
    expect(read()).toEqual([...expected, { ...(old ?? target), ...after }])
  })
}
