// @vitest-environment node
import { afterAll, beforeEach, expect, test } from 'vitest'
import { defineForm, field } from '../../src/flow'
import { makeBackend } from '../direct'
import { forms } from '../forms'

const table = 'uf_test_order'
const lines = 'uf_test_line'
const order = defineForm(table, {
  supplier: field.text('供应商'),
  payamount: field.number('付款金额'),
  shown: field.text('提示', { saved: false }),
  [lines]: field.table('明细', { paymoney: field.number('金额'), bankname: field.text('户名') }),
}).workflow('test', '测试订单', {
  one: { edit: ['supplier'] },
  two: { edit: ['supplier'] },
  three: {},
  four: {},
  five: {},
  six: {},
  seven: {},
})
forms.set(table, order)
forms.set('uf_notice', defineForm('uf_notice', { text: field.text('内容') }).workflow('notice', '测试通知', { read: {} }))
const backend = makeBackend()
afterAll(() => backend.close())
const demo = backend.as('demo')
const clerk = backend.as('clerk')
const outsider = backend.as(
  backend.db.get('select loginname from humres where loginname = objno and seclevel = 30 order by objno desc')!.loginname,
)

const layouts = order.layoutids
let at = 0
/** Each test has a fresh request at the next node. */
let request: { requestid: string; currentnode: string; workflowid: string; layoutid: string }
beforeEach(() => {
  const layoutid = layouts[at++ % (layouts.length - 1)]!
  request = { ...backend.sample(table, layoutid), layoutid }
})

const read = async (as = demo) => (await as.call('getBusinessInfo', request)).data
const column = (key: string, value: unknown) => ({ fieldtype: 'String', [key]: value, setnull: '0' })
const set = (tablename: string, operatetype: string, values: object) => ({
  idcolumn: 'id',
  tablename,
  operatetype,
  tabletype: tablename === table ? 'main' : 'sub',
  columns: Object.entries(values).map(([key, value]) => column(key, value)),
})
const save = (changedata: object[], as = demo) => as.call('saveLayoutBusinessInfo', { ...request, changedata })
const submit = (as = demo, body = {}) =>
  as.call('submitWorkflow', { ...request, currentNode: request.currentnode, opinion: '同意', type: '1', ...body })
const waits = async (as: typeof demo) => {
  const { data } = await as.call('getApprovalTodoList', { current: 1, size: 9999 })
  return data.find(({ requestid }: any) => requestid === request.requestid)
}

test('saves changed, added and removed rows of the request', async () => {
  const {
    [table]: [main],
    [lines]: [first, second],
  } = await read()
  const changes = [
    set(lines, 'M', { id: first.id, paymoney: '12.5' }),
    set(lines, 'A', { id: '', requestid: request.requestid, paymoney: '', bankname: "O'Neil" }),
    set(lines, 'D', { id: second.id }),
    set(table, 'M', { id: main.id, supplier: '新供应商' }),
  ]
  expect((await save(changes)).code).toBe(200)
  const after = await read()
  expect(after[table][0]).toEqual({ ...main, supplier: '新供应商' })
  expect(after[lines][0]).toEqual({ ...first, paymoney: 12.5 })
  expect(after[lines].at(-1)).toMatchObject({ paymoney: '', bankname: "O'Neil", requestid: request.requestid })
  expect(after[lines].some(({ id }: any) => id === second.id)).toBe(false)
})

test('refuses what the form does not keep, and then saves nothing of it', async () => {
  const before = await read()
  const { id } = before[table][0]
  const other = backend.db.get(`select id from ${lines} where requestid <> ?`, request.requestid)!
  const good = set(table, 'M', { id, supplier: 'x' })
  const bad = {
    'another table': set('humres', 'M', { id: demo.user.id, seclevel: '100' }),
    'an unknown column': set(table, 'M', { id, 'supplier" = 1 --': 'x' }),
    'a column that only shows': set(table, 'M', { id, shown: '1' }),
    'no number': set(table, 'M', { id, payamount: '1,000' }),
    "another request's row": set(lines, 'M', { id: other.id, paymoney: '1' }),
    'a second main row': set(table, 'A', { id: '', supplier: 'x' }),
  }
  for (const [what, change] of Object.entries(bad)) expect([what, (await save([good, change])).code]).toEqual([what, 500])
  expect(await read()).toEqual(before)
})

test('only whoever handles the request at this node saves and submits; others may read at most', async () => {
  const { id } = (await read())[table][0]
  const change = [set(table, 'M', { id, supplier: 'x' })]
  for (const person of [clerk, outsider]) {
    expect((await save(change, person)).code).toBe(500)
    expect((await submit(person)).code).toBe(500)
  }
  for (const endpoint of ['getBusinessInfo', 'getFlowApproveRecords', 'getFlowFormlayoutInfo'])
    expect([endpoint, (await outsider.call(endpoint, request)).code]).toEqual([endpoint, 500])
  const lookup = { ...request, queryName: 'optionName', params: ['1'] }
  expect((await demo.call('getSingleFieldBySql', lookup)).code).toBe(200)
  expect((await outsider.call('getSingleFieldBySql', lookup)).msg).toBe('您没有查看该流程的权限')
  const elsewhere = layouts.find(layoutid => layoutid !== request.layoutid)
  expect((await demo.call('saveLayoutBusinessInfo', { ...request, layoutid: elsewhere, changedata: change })).code).toBe(500)
  expect((await submit(demo, { currentNode: 'elsewhere' })).code).toBe(500)
})

test('a submitted request moves on once, to the next node and another person, and can come back', async () => {
  backend.db.run("update requeststep set receivedate = '2020-01-01 08:00:00' where requestid = ?", request.requestid)
  expect((await submit()).code).toBe(200)
  expect((await submit()).code).toBe(200)
  expect(await waits(demo)).toBeUndefined()
  const next = await waits(clerk)
  const nodes = backend.db.all('select id from nodeinfo where maintable = ? order by dsporder', table).map(({ id }) => id)
  expect(next.currentnode).toBe(nodes[nodes.indexOf(request.currentnode) + 1])
  expect((await save([])).code).toBe(500)
  expect((await demo.call('getApprovalDoneList', {})).data[0].requestid).toBe(request.requestid)

  for (const _ of [1, 2]) expect((await clerk.call('backFlow', { ...request, opinion: '请补充 <合同>' })).code).toBe(200)
  expect((await waits(demo)).currentnode).toBe(request.currentnode)
  const { records } = (await demo.call('getFlowApproveRecords', request)).data
  expect(records.slice(-2).map(({ logtypename, fremark }: any) => [logtypename, fremark])).toEqual([
    ['提交', '同意'],
    ['退回', '请补充 &lt;合同&gt;'],
  ])
  const opinion = await demo.call('getApproveLogByRequestIdAndNodeId', { ...request, nodeid: request.currentnode })
  expect(opinion.data).toBe('同意')
})

test('the list submits only what needs no opening', async () => {
  const { data: rows } = await demo.call('getApprovalTodoList', { size: 9999 })
  const list = rows.map(({ currentnode: nodeid, requestid }: any) => ({ nodeid, requestid }))
  const flags = (await demo.call('slideSubmitCheck', { list })).data.list.map(({ allowflag }: any) => allowflag)
  const [free, bound] = ['1', '0'].map(flag => rows[flags.indexOf(flag)])
  const batch = (...of: any[]) =>
    demo.call('submitWorkflowBatch', { submitWorkflowList: of.map(row => ({ ...row, currentNode: row.currentnode, opinion: '同意' })) })
  const count = async () => (await demo.call('countApprovalTodo')).data
  expect((await batch(free, bound)).code).toBe(500)
  expect(await count()).toBe(rows.length)
  expect((await batch(free)).code).toBe(200)
  expect(await count()).toBe(rows.length - 1)
})

test('a request that was forwarded may be read; one that was collected is found again', async () => {
  const mine = async (list: string, as: typeof demo) =>
    (await as.call(list, { type: '1', size: 9999 })).data.filter(({ requestid }: any) => requestid === request.requestid).length
  // Between a submission and its repeat, it makes neither a new one.
  for (const _ of [1, 2]) {
    expect((await submit()).code).toBe(200)
    await demo.call('forwardWorkflow', { ...request, humresids: outsider.user.id, remark: '请知悉' })
  }
  expect((await read(outsider))[table]).toHaveLength(1)
  expect(await mine('getApprovalDoneList', outsider)).toBe(1)
  expect((await submit(outsider)).code).toBe(500)
  for (const [operatetype, count] of [
    ['A', 1],
    ['A', 1],
    ['D', 0],
  ] as const) {
    await outsider.call('collectFlow', { ...request, operatetype })
    expect(await mine('listMyCollection', outsider)).toBe(count)
  }
})

test('only whoever wrote a request deletes it, while it is his to handle', async () => {
  expect((await demo.call('deleteFlow', request)).code).toBe(500)
  backend.db.run('update requestbase set creater = ? where id = ?', demo.user.id, request.requestid)
  for (const _ of [1, 2]) expect((await demo.call('deleteFlow', request)).code).toBe(200)
  expect(await waits(demo)).toBeUndefined()
  expect((await submit()).code).toBe(500)
})

test('an answer can be lost before or after the work', async () => {
  backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'dropBefore' : undefined)
  await expect(submit()).rejects.toThrow()
  expect(await waits(demo)).toBeTruthy()
  backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'dropAfter' : undefined)
  await expect(submit()).rejects.toThrow()
  backend.trouble = undefined
  expect(await waits(demo)).toBeUndefined()
})
