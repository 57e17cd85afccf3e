// @vitest-environment node
import { afterAll, expect, test } from 'vitest'
import { defineForm, field, given } from '../../src/flow'
import { makeBackend } from '../direct'
import { forms } from '../forms'
import { rows, type Statement, takeFrom, thisRequest, update, updateOnce, value } from '../lookup'
import { lookups } from '../lookups'
import { personId } from '../tables/company'
import { asJson, type Catalogue, makeCatalogue } from '.'
import { describe, type Source } from './statements'
import { tablesIn } from './tables'

const table = 'uf_test_catalogue'
const own = {
  mixed: (people: string[], but: { id: string }, word: string) => rows('objname')`
    from humres where id in ${people} and id <> ${but.id} and loginname in ${['demo', word]}
      and exists (select 1 from requestbase where id = ${thisRequest}) order by objname`,
  note: (text: string) => updateOnce`update uf_test_catalogue set remark = ${text} where requestid = ${thisRequest}`,
  spend: (id: string, amount: string) => takeFrom('humres', 'seclevel', amount)`where id = ${id}`,
}
lookups[table] = own
const fields = { remark: field.text('备注'), lines: field.table('明细', { width: field.number('宽度'), name: field.text('名称') }) }
const form = defineForm(table, fields).asks<typeof own>()
form.workflow('first', '甲', { reading: {}, noting: { edit: ['remark', 'lines', 'lines.width'], writes: ['note', 'spend'] } })
forms.set(
  table,
  form
    .workflow('second', '乙')
    .workflow('third', '丙')
    .layouts({ either: { edit: ['remark', 'lines'], submitBefore: given('remark', ''), writes: ['note'] } }),
)

const backend = makeBackend()
afterAll(() => backend.close())
const [demo, clerk] = [backend.as('demo'), backend.as('clerk')]
const { requestid } = backend.sample(table, 'noting')
const written: Catalogue = JSON.parse(asJson(makeCatalogue()))
const entry = (name: string) => written.lookups.find(entry => entry.name === name)!

/** What a gateway does that has only the file. */
function run(name: string, params: any[]) {
  const valueOf = (source: Source) => {
    if ('param' in source) return (source.key ? params[source.param][source.key] : params[source.param]) ?? null
    if ('list' in source) return params[source.list]
    return 'constant' in source ? source.constant : 'request' in source ? requestid : demo.user.id
  }
  const values = entry(name).values.map(valueOf)
  const marks = values.map(value => (Array.isArray(value) ? `(${value.map(() => '?').join()})` : '?'))
  const text = entry(name).statement.replaceAll('?', () => marks.shift()!)
  return backend.db.all(text, ...values.flat())
}

test.each<[string, ...unknown[]]>([
  ['mixed', [demo.user.id, clerk.user.id, personId(9)], { id: demo.user.id }, 'clerk'],
  ['unitOf', `${personId(20)},${demo.user.id}`],
  ['personName', `${clerk.user.id},${demo.user.id}`],
  ['requestsOfWorkflows', ['first', 'third']],
  ['serverDate'],
])('the written statement of %s gives what the stand-in answers', async (queryName, ...params) => {
  const found = run(queryName, params)
  const isValue = entry(queryName).kind === 'value'
  const { data } = await demo.call(isValue ? 'getSingleFieldBySql' : 'getTableRecordsBySql', { requestid, queryName, params })
  expect(data.length).toBeGreaterThan(0)
  expect(isValue ? Object.values(found[0]!)[0] : found).toEqual(data)
})

test('tells where an update runs and how it counts, what each layout is, and which functions are needed', () => {
  expect(entry('note')).toMatchObject({ form: table, kind: 'update', params: ['text'], manner: 'once', layouts: ['noting', 'either'] })
  expect(entry('spend')).toMatchObject({
    books: { table: 'humres', column: 'seclevel', sign: -1, amount: { param: 1 } },
    layouts: ['noting'],
  })
  expect(written.layouts).toEqual([
    { table, workflows: ['first'], ids: ['reading', 'noting'], listMayPass: ['reading'] },
    { table, workflows: ['second', 'third'], ids: ['either'], listMayPass: [] },
  ])
  expect(written.edits).toEqual([
    { table, layout: 'noting', columns: ['remark', 'lines.width'], rows: ['lines'], rules: false },
    { table, layout: 'either', columns: ['remark'], rows: [], rules: true },
  ])
  expect(written.functions.workflowSystem).toEqual(['get_gethigherlevelm2', 'get_humres_name', 'gethigherlevel', 'gethigherlevelm'])
  expect(written.functions.sqlite).toContain('datetime')
})

test('names the tables and columns that statements need', () => {
  const statements = [
    "select h.objname, u.objname from humres h left join orgunit as u on u.id = h.orgid where h.objno = 'tel2'",
    `update ${table} set remark = (select max(width) from lines where requestid = ?) where ${table}.id = ?`,
  ]
  expect(tablesIn(backend.db, statements)).toEqual([
    { table: 'humres', columns: ['objname', 'objno', 'orgid'] },
    { table: 'lines', columns: ['requestid', 'width'] },
    { table: 'orgunit', columns: ['id', 'objname'] },
    { table, columns: ['id', 'remark', 'requestid'] },
  ])
})

test.each<(...params: any[]) => Statement<string, unknown>>([
  (ids: string) => value`select 1 where 'a' in ${ids.split(',')}`,
  (word: string) => value`select ${`${word}%`}`,
  (amount: string) => update`update t set a = ${amount || 0}`,
  (hours?: number) => value`select ${hours ?? 0}`,
  (...words: string[]) => value`select ${words[0]}, ${words[1]}`,
  (kind: string) => (kind ? value`select 1` : value`select 2`),
  (line: { a: string }) => value`select ${line.a || null}`,
])('refuses to describe what data cannot tell: %s', lookup =>
  expect(() => describe(lookup)).toThrow(/depends on its values|not a function/),
)
