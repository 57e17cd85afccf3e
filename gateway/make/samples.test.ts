// @vitest-environment node
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { defineForm, field, type Form } from '../../src/flow'
import { makeBackend } from '../direct'
import { faults } from '../folder'
import { forms } from '../forms'
import type { Sample } from '../sample'
import { personId } from '../tables/company'
import { samples } from './tables'

beforeEach(() => faults.clear())

const layouts = Object.fromEntries(Array.from({ length: 12 }, (_, n) => [`layout${n}`, {}]))
const order = defineForm('uf_order', {
  applier: field.person('申请人'),
  staffno: field.text('工号'),
  customer: field.customer('客户'),
  customername: field.text('客户名称'),
  customerno: field.text('该供应商对应的客户编码'),
  area: field.department('省区'),
  centre: field.centre('所属中心'),
  joined: field.date('入公司时间'),
  company: field.text('所属公司'),
  city: field.text('城市'),
  kind: field.select('订单类型', 'kinds'),
  earlier: field.request('关联申请'),
  used: field.integer('是否已用'),
  begins: field.date('开始日期'),
  ends: field.date('结束日期'),
  days: field.integer('天数'),
  limit: field.money('合同金额'),
  total: field.money('合计金额'),
  count: field.integer('明细条数'),
  uf_line: field.table('明细', {
    name: field.text('产品'),
    count: field.integer('数量'),
    price: field.money('单价'),
    amount: field.money('金额'),
  }),
}).workflow('order', '经销商订单', layouts)
const other = defineForm('uf_a', { kind: field.select('类别', 'kinds'), amount: field.money('金额') }).workflow('a', '经销商订单', {
  a: {},
})

function made(...loaded: [Form<any, any>, Sample?][]) {
  forms.clear()
  samples.clear()
  for (const [form, sample = {}] of loaded) {
    forms.set(form.table, form)
    samples.set(form.table, { sample })
  }
  const backend = makeBackend()
  onTestFinished(backend.close)
  const read = async (layoutid: string) =>
    (await backend.as('demo').call('getBusinessInfo', { ...backend.sample('uf_order', layoutid), layoutid })).data
  return { db: backend.db, orders: () => Promise.all(Object.keys(layouts).map(read)) }
}

test.each<[string, Sample]>([
  ['nothing', {}],
  ['the total', { main: { total: 48_000.5 } }],
  ['a row', { tables: { uf_line: [{ amount: 700 }, {}, {}] } }],
  ['prices and counts', { tables: { uf_line: [{ price: 100, count: 2 }, { price: 30 }, { count: 7 }, {}] } }],
  ['a date', { main: { joined: '2020-07-09' } }],
  ['a customer', { main: { customername: ['成都锦绣建材经营部', '南京金陵建材有限公司'] } }],
])('the values of a request agree when its sample gives %s', async (_, sample) => {
  const { db, orders } = made([order, sample])
  const all = await orders()
  for (const { uf_order, uf_line } of all) {
    const [main] = uf_order
    expect(uf_line.reduce((sum: number, { amount }: any) => sum + amount, 0)).toBeCloseTo(main.total)
    for (const { count, price, amount } of uf_line) expect(count * price).toBeCloseTo(amount)
    expect(new Set(uf_line.map(({ name }: any) => name)).size).toBe(main.count)
    expect(main.limit).toBeGreaterThan(main.total)
    expect((Date.parse(main.ends) - Date.parse(main.begins)) / 86_400_000 + 1).toBe(main.days)
    expect([main.centre_name, main.company].join()).toMatch(/^营销中心,恒澜达/)
    expect(main.customer_name).toBe(main.customername)
    expect(main.customername).toContain(main.city.slice(0, 2))
    expect([main.customerno, main.area_name, String(main.used)].join()).toMatch(/^C\d+,..省区,[01]$/)
    expect(db.get('select objno from humres where id = ?', main.applier)!.objno).toBe(main.staffno)
  }
  expect(new Set(all.map(({ uf_order }) => uf_order[0].customername)).size).toBeGreaterThan(1)
})

test("a sample's own words hold over the common ones", async () => {
  const [{ uf_order, uf_line }] = await made([order, { words: { '产品|类型': ['甲', '乙', '丙'] } }]).orders()
  expect(uf_order[0].kind_name + uf_line[0].name).toMatch(/^[甲乙丙]{2}$/)
})

test("a form's samples are the same beside other forms, and a workflow of the same name can be told apart", async () => {
  const alone = await made([order]).orders()
  const humres = [{ id: 'guest', objname: '访客', objno: '1', loginname: '1' }]
  const { db, orders } = made([other, { choices: { kind: { urgent: '加急' } }, others: { humres } }], [order])
  expect(await orders()).toEqual(alone)
  expect(db.all("select distinct objname from workflowinfo where objname like '经销商订单%'")).toHaveLength(2)
})

test('all who declare a table add to it, and a contradiction is told', () => {
  const person = personId(3)
  const first = {
    uf_shop: [{ requestid: 's1', name: '一店' }],
    uf_a: { columns: ['amount', 'paid'] },
    humres: [{ id: person, grade: 'A' }],
  }
  const forLookups = ['uf_a.paid']
  const second: Sample['others'] = { UF_shop: [{ requestid: 's1', size: 80 }, { requestid: 's2' }] }
  const { db } = made([order, { others: first, forLookups }], [other, { others: second }])
  expect(db.all('select * from uf_shop')).toEqual([
    { requestid: 's1', name: '一店', size: 80 },
    { requestid: 's2', name: '', size: null },
  ])
  expect(db.get('select typeof(amount) as amount, paid from uf_a')).toEqual({ amount: 'integer', paid: '' })
  expect(db.all('select objname, grade from humres where id = ?', person)).toEqual([{ objname: '林浩', grade: 'A' }])
  expect(made([order, { others: first }]).db.all('select amount, paid from uf_a')).toEqual([])
  expect([...faults]).toEqual([])

  made([order, { others: first, forLookups }], [other, { others: { uf_shop: [{ requestid: 's1', name: '二店' }] } }])
  expect([...faults]).toEqual([expect.stringMatching(/uf_shop.*s1.*name/)])
})

test('a sample that gives a field which a form no longer has is told, by its own folder or by another', () => {
  const sample: Sample = { main: { oldkind: 'x', note: 'x' }, layouts: { a: { main: { OldAmount: 3 } } }, forLookups: ['note'] }
  made([other, sample], [order, { tables: { uf_line: [{ oldprice: 7 }] }, others: { uf_a: [{ requestid: '1', amount: 3, oldpaid: 4 }] } }])
  expect([...faults]).toEqual([
    'uf_a/sample.server.ts: 没有字段 uf_a.oldkind',
    'uf_a/sample.server.ts: 没有字段 uf_a.OldAmount',
    'uf_order/sample.server.ts: 没有字段 uf_line.oldprice',
    'uf_order/sample.server.ts: 没有字段 uf_a.oldpaid',
  ])
})
