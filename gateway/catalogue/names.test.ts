// @vitest-environment node
import { readFileSync } from 'node:fs'
import { afterAll, expect, test } from 'vitest'
import { assumed, defineForm, field } from '../../src/flow'
import { FormPage } from '../../src/flow/testing'
import { makeBackend, type Reply } from '../direct'
import { forms } from '../forms'
import { doubtsAbout, type Line, merge } from './filled'
import { columnsIn, guessesIn, type Name } from './names'

const [layout, kinds] = ['b'.repeat(32), 'c'.repeat(32)]
/** As the app has it. */
const guessed = defineForm('uf_test_contract', {
  title: field.text('标题'),
  ...assumed({
    amount: field.money('金额'),
    paid: field.money('已付金额'),
    note: field.text('说明'),
    kind: field.select('类别'),
    lines: field.table('明细', { price: field.money('单价') }),
  }),
})
  .provisional()
  .workflow('a'.repeat(32), '合同', { signing: { task: '签订', edit: ['amount', 'kind!', 'lines'] } })
/** As the company does: some names of ours stand for other columns, and one for nothing that we ask for. */
const real = defineForm('uf_hetong', {
  title: field.text('标题'),
  paid: field.money('金额'),
  amount: field.money('已付金额'),
  note: field.text('内部编号'),
  lb: field.select('类别', kinds),
  uf_hetong_mx: field.table('明细', { dj: field.money('单价') }),
}).workflow('a'.repeat(32), '合同', { [layout]: { edit: ['paid', 'lb', 'uf_hetong_mx'] } })
for (const form of [guessed, real]) forms.set(form.table, form)

const backend = makeBackend(real)
afterAll(() => backend.close())

const company: Record<string, string> = {
  uf_test_contract: 'uf_hetong',
  lines: 'uf_hetong_mx',
  signing: layout,
  'uf_test_contract.amount': 'paid',
  'uf_test_contract.paid': 'amount',
  'uf_test_contract.note': '',
  'uf_test_contract.kind': 'lb',
  'lines.price': 'dj',
}

test('the guide’s translation lets a form run under the names that the company has', async () => {
  const names: Name[] = guessesIn(guessed).map(guess => ({ ...guess, company: guess.what === 'list' ? kinds : company[guess.app]! }))
  const others = [
    { what: 'list', form: 'uf_other', app: 'uf_other.kind', company: kinds },
    { what: 'layout', form: 'uf_other', app: 'signing', company: '' },
  ]

  const [, code] = /```js\n(\/\*\* Turns[^]*?)```/.exec(readFileSync('docs/gateway.md', 'utf8'))!
  const { linesFor, translate } = await import(/* @vite-ignore */ `data:text/javascript,${encodeURIComponent(code!)}`)
  const demo = backend.as('demo')
  const call = async (endpoint: string, body: object) => {
    const { code, msg, data }: Reply = await demo.call(endpoint, body)
    return code === 200 ? data : Promise.reject(new Error(`${endpoint}: ${msg}`))
  }
  const ask = (endpoint: string, body: Record<string, any>) =>
    translate(linesFor([...others, ...names], body.requestid && 'uf_hetong'), call)(endpoint, body)
  const { requestid, currentnode, workflowid } = backend.sample('uf_hetong', layout)
  expect(await ask('getFlowFormlayoutInfo', { requestid, workflowid, nodeid: currentnode, isdo: '0' })).toMatchObject({
    formpath: `/pages/flow/views/uf_test_contract/w_${workflowid}`,
    formlayoutid: 'signing',
  })

  const nothing = { gototype: '2', formpath: null }
  expect(await translate([], async () => nothing)('getFlowFormlayoutInfo', {})).toMatchObject({ gototype: '2' })
  expect(await translate([], async () => ({ uf_a: null }))('getBusinessInfo', {})).toEqual({ uf_a: [] })

  const told: string[] = []
  const page = FormPage.open(
    guessed,
    'signing',
    requestid,
    currentnode,
    {
      request: async (endpoint: string, body: object) => ({ code: 200, data: await ask(endpoint, body) }),
      toast: (message: string) => void told.push(message),
      alert: (message: string) => told.push(message),
      confirm: async () => true,
      report: (fault: unknown) => void told.push(String(fault)),
      userInfo: { ...demo.user, orgidDesc: '' },
    },
    workflowid,
  )!
  await page.load()

  const { formData, items } = page.sheet
  const stored = () => backend.db.get('select paid, amount, note, lb from uf_hetong where requestid = ?', requestid)!
  const before = stored()
  expect([formData.amount, formData.paid, formData.note].map(String)).toEqual([String(before.paid), String(before.amount), ''])
  expect(items.find(({ key }) => key === 'note')!.isHidden).toBe(true)
  const other = items.find(({ key }) => key === 'kind')!.list!.find(({ id }) => id !== formData.kind)!
  expect(formData.kind_name).not.toBe('')
  await page.change(data => {
    Object.assign(data, { amount: '1234.5', kind: other.id })
    data.lines[0].price = '7'
  })
  await page.addRow('lines')
  await page.change(data => (data.lines.at(-1).price = '8'))
  expect([await page.submission.submit('同意'), told]).toEqual([true, []])
  expect(stored()).toEqual({ ...before, paid: 1234.5, lb: other.id })
  const prices = backend.db.all('select dj from uf_hetong_mx where requestid = ?', requestid).map(({ dj }) => dj)
  expect(prices).toEqual(expect.arrayContaining([7, 8]))
})

const line = (form: string, what: Name['what'], app: string, company = ''): Line => ({ form, place: '', what, app, label: '', company })

test('a later run keeps every name that was filled in, and puts first what holds most up', () => {
  const wanted: Name[] = [
    { ...(line('uf_a', 'column', 'uf_a.note') as Name), without: '不显示', label: '说明' },
    { ...(line('uf_b', 'layout', 'signing') as Name), without: '不能提交' },
  ]
  const written = [
    line('uf_a', 'column', 'uf_a.note', 'sm'),
    line('uf_a', 'column', 'uf_a.renamed', 'je'),
    line('uf_b', 'layout', 'signing', 'first'),
    line('uf_b', 'layout', 'signing', 'second'),
    line('uf_left_out', 'column', 'uf_left_out.amount', 'je'),
    line('uf_left_out', 'column', 'uf_left_out.note'),
  ]
  const told = (lines: Line[]) => lines.map(({ app, company, without = '' }) => [app, company, without].join(' '))
  const merged = merge(written, wanted, form => form === 'uf_left_out')
  expect(told(merged)).toEqual([
    'signing first 不能提交',
    'signing second 不能提交',
    'uf_a.note sm 不显示',
    'uf_left_out.amount je ',
    'uf_left_out.note  ',
    'uf_a.renamed je 应用已不再需要',
  ])
  expect(merged[2]!.label).toBe('说明')
  expect(told(merge(merged, wanted, () => false))).toEqual([
    ...told(merged).slice(0, 3),
    ...['uf_left_out.amount', 'uf_a.renamed'].map(app => `${app} je 应用已不再需要`),
  ])
})

test.each<[doubt: string, ...Line[]]>([
  ['应用已不再需要', { ...line('uf_a', 'column', 'uf_a.b', 'c'), without: '应用已不再需要' }],
  ['列名前不写表名', line('uf_a', 'column', 'uf_a.b', 'uf_a.c')],
  ['含有空格', line('uf_a', 'list', 'uf_a.b', 'c ')],
  ['应用已按原名使用这一列', line(guessed.table, 'column', `${guessed.table}.note`, 'title')],
  ['只用第一个', line('uf_a', 'column', 'uf_a.b', 'c'), line('uf_a', 'column', 'uf_a.b', 'd')],
  ['同一名称用了几次', line('uf_a', 'column', 'uf_a.b', 'c'), line('uf_a', 'column', 'uf_a.d', 'c')],
])('a run says “%s”', (doubt, ...lines) => {
  const fine = [
    ...['b', 'd'].map(column => line('uf_fine', 'list', `uf_fine.${column}`, kinds)),
    ...['uf_fine', 'uf_fine_sub'].map(table => line('uf_fine', 'column', `${table}.amount`, 'je')),
    ...['first', 'second'].map(id => line('uf_fine', 'layout', 'signing', id)),
    // Another form knows this column, of a table that both have.
    line('uf_fine', 'column', `${guessed.table}.title`, 'title'),
  ]
  expect(doubtsAbout([...fine, ...lines], columnsIn(guessed))).toEqual([expect.stringContaining(doubt)])
})
