// @vitest-environment node
import { afterAll, expect, test } from 'vitest'
import { defineForm, field, now } from '../../src/flow'
import { makeBackend } from '../direct'
import { forms } from '../forms'
import { addTo, thisRequest, update, updateIfAny, updateOnce } from '../lookup'
import { lookups } from '../lookups'

const table = 'uf_test_lists'
const own = {
  append: (text: string) => updateOnce`update uf_test_lists set remark = remark || ${text} where requestid = ${thisRequest}`,
  book: (amount: string) => addTo(table, 'total', amount)`where requestid = ${thisRequest}`,
  missIfAny: () => updateIfAny`update uf_test_lists set remark = '' where requestid = 'gone'`,
  miss: () => update`update uf_test_lists set remark = '' where requestid = 'gone'`,
}
const form = defineForm(table, { remark: field.text('备注'), total: field.money('合计') }).asks<typeof own>()
forms.set(table, form.workflow('lists', '测试', { one: { writes: ['append', 'book', 'missIfAny', 'miss'] }, two: { writes: ['miss'] } }))
lookups[table] = own
const backend = makeBackend()
afterAll(() => backend.close())
const [demo, clerk] = [backend.as('demo'), backend.as('clerk')]
const { requestid } = backend.sample(table, 'one')
const list = (...questions: [string, ...unknown[]][]) => ({
  requestid,
  sqllist: questions.map(([queryName, ...params], n) => ({ key: String(n), queryName, params })),
})

test('a list of updates is carried out wholly or not at all, once, and for the handler only', async () => {
  backend.db.run("update uf_test_lists set remark = ''")
  const codes = [
    await demo.call('updateTableRecordListBySqls', list(['append', 'x'], ['miss'])),
    await clerk.call('updateTableRecordListBySqls', list(['append', 'y'])),
    await demo.call('updateTableRecordListBySqls', list(['append', 'a'], ['append', 'b'], ['append', 'a'])),
    await demo.call('updateTableRecordListBySqls', list(['append', 'a'], ['append', 'b'], ['append', 'a'])),
  ].map(({ code }) => code)
  expect(codes).toEqual([500, 500, 200, 200])
  expect(backend.db.get('select remark from uf_test_lists where requestid = ?', requestid)).toEqual({ remark: 'aba' })
})

test('an update tells when it met no row, and one for a log is not repeated', async () => {
  backend.db.run("update uf_test_lists set remark = ''")
  const answers = []
  for (const [queryName, ...params] of [['miss'], ['missIfAny'], ['append', 'c'], ['append', 'c'], ['append', 'd'], ['append', 'c']])
    answers.push((await demo.call('updateTableRecordBySql', { requestid, queryName, params })).data)
  expect(answers).toEqual(['', '1', '1', '1', '1', '1'])
  expect(backend.db.get('select remark from uf_test_lists where requestid = ?', requestid)).toEqual({ remark: 'cdc' })
})

test('a list books each of its lines, in place of the list before; an update beside it takes nothing back', async () => {
  backend.db.run('update uf_test_lists set total = 0.1')
  const calls: [string, object, number, number][] = [
    ['updateTableRecordListBySqls', list(['book', '0.1'], ['book', '0.1']), 200, 0.3],
    ['updateTableRecordBySql', { requestid, queryName: 'missIfAny' }, 200, 0.3],
    ['updateTableRecordBySql', { requestid, queryName: 'book', params: ['5'] }, 500, 0.3],
    ['updateTableRecordListBySqls', list(['book', '5'], ['book', 'much']), 500, 0.3],
    ['updateTableRecordListBySqls', list(['book', '-5']), 200, -4.9],
    ['updateTableRecordListBySqls', list(), 200, 0.1],
  ]
  const total = () => backend.db.get('select total from uf_test_lists where requestid = ?', requestid)!.total
  for (const [endpoint, body, ...expected] of calls) expect([(await demo.call(endpoint, body)).code, total()]).toEqual(expected)
})

test('a list of look-ups answers each in its place', async () => {
  const questions = list(['personName', clerk.user.id], ['personName', 'nobody'], ['serverTime', 4], ['serverTime'])
  const [name, none, later, time] = (await demo.call('getSingleFieldListBySqls', questions)).data.map(({ result }: any) => result)
  expect([name, none]).toEqual(['林浩', ''])
  expect(Date.parse(time) - Date.parse(now())).toBeCloseTo(0, -4)
  expect(Date.parse(later) - Date.parse(time)).toBeCloseTo(4 * 3_600_000, -4)
})

test('the units of several people come once each, in their order', async () => {
  const boss = backend.db.get('select id from humres where seclevel = 100')!.id
  const names = async (...people: string[]) =>
    (await demo.call('getTableRecordsBySql', { queryName: 'unitOf', params: [people.join()] })).data.map(({ objname }: any) => objname)
  expect(await names(demo.user.id, boss, clerk.user.id)).toEqual(['费用结算部', '恒澜达'])
  expect(await names(boss, demo.user.id)).toEqual(['恒澜达', '费用结算部'])
  expect(await names('')).toEqual([])

  // One id may stand within another.
  const units = ['财务中心', '费用结算部', '恒澜达']
  const idOf = (name: string) => backend.db.get('select id from orgunit where objname = ?', name)!.id
  const ids = ['123', '4', '12']
  backend.db.insert(
    'humres',
    ids.map((id, n) => ({ id, orgid: idOf(units[n]!) })),
  )
  expect(await names(...ids)).toEqual(units)
})

test('an update for a log counts anew when the request comes back after a return', async () => {
  const append = () => demo.call('updateTableRecordBySql', { requestid, queryName: 'append', params: ['e'] })
  backend.db.run("update uf_test_lists set remark = ''")
  await append()
  backend.db.run("update requeststep set id = 'later' where requestid = ? and submitdate = ''", requestid)
  expect((await append()).data).toBe('1')
  expect(backend.db.get('select remark from uf_test_lists where requestid = ?', requestid)).toEqual({ remark: 'ee' })
})

test('an update runs only at the layouts that name it, whichever the call claims', async () => {
  backend.db.run("update uf_test_lists set remark = ''")
  const elsewhere = backend.sample(table, 'two').requestid
  const returned = backend.sample(table, 'one').requestid
  backend.db.run(
    'update requeststep set nodeid = (select id from nodeinfo where maintable = ? and dsporder = 0) where requestid = ?',
    table,
    returned,
  )
  for (const requestid of [elsewhere, returned]) {
    const body = { ...list(['append', 'x']), queryName: 'append', params: ['x'], requestid, layoutid: 'one' }
    for (const endpoint of ['updateTableRecordBySql', 'updateTableRecordListBySqls'])
      expect(await demo.call(endpoint, body)).toMatchObject({ code: 500, msg: '当前节点不能执行 append' })
  }
  expect(backend.db.all("select remark from uf_test_lists where remark <> ''")).toEqual([])
})
