import { describe, expect, it } from 'vitest'
import { defineForm, field, type Layout, yesNoLists } from '..'
import { offeredBy } from '../definition/items'
import { openLayout } from '../testing'

const fields = {
  dept: field.department('部门'),
  reqman: field.person('申请人'),
  remark: field.text('备注'),
  findings: field.records('问题', 'findings'),
  choose: field.button('选择问题'),
  lines: field.table('明细', {
    owner: field.person('负责人'),
    unit: field.department('单位'),
    use: field.select('用途', 'uses'),
    done: field.yesNo('完成', 'staff'),
  }),
}
type Own = { book: (n: number) => { kind: 'update'; text: string; values: unknown[]; result?: void } }
const open = (layout: Layout<typeof fields, Own>, script?: Parameters<typeof openLayout>[2]) =>
  openLayout(defineForm('uf_trial', fields).asks<Own>().workflow('w', '试验', { one: layout }), 'one', script)

describe('defaults', () => {
  const lookups = { unitOf: (people: string) => people.split(',').map(id => ({ id: `of-${id}`, objname: `${id}部` })) }

  it('bring id and name, after the placeholders that they ask for', async () => {
    const { formData } = await open(
      { defaults: { dept: ({ find, formData }) => find.unitOf(formData.reqman), reqman: 'currentUser' } },
      { lookups },
    )
    expect(formData).toMatchObject({ reqman: 'me', reqman_name: '张三', dept: 'of-me', dept_name: 'me部' })
  })

  it('fill the empty cells of rows, and make no row of a blank line', async () => {
    const layout: Parameters<typeof open>[0] = { defaults: { 'lines.unit': ({ find }, row) => find.unitOf(row.owner) } }
    const lines = [
      { id: '1', owner: 'a,b' },
      { id: '2', owner: 'c', unit: 'kept' },
    ]
    const { formData } = await open(layout, { lookups, tables: { lines } })
    expect(formData.lines).toMatchObject([{ unit: 'of-a,of-b', unit_name: 'a部,b部' }, { unit: 'kept' }])
    expect((await open(layout, { lookups })).page.changes()).toEqual([])
  })
})

describe('list calls', () => {
  it('answer in the order of the questions, and not at all when an answer is missing', async () => {
    const layout: Parameters<typeof open>[0] = {
      async doAfterGetData({ formData, valueList }) {
        formData.remark = (await valueList(ask => [ask.personName('a'), ask.unitName('b'), ask.personName('a')])).join('|')
      },
    }
    expect((await open(layout, { lookups: { personName: id => `${id}某` } })).formData.remark).toBe('a某||a某')
    const short = await open(layout, { endpoints: { getSingleFieldListBySqls: () => [{ result: '乙' }] } })
    expect([short.formData.remark, await short.submit()]).toEqual(['', false])
  })

  it('say so when an answer is missing on submission', async () => {
    const submitBefore: any = ({ valueList }: any) => valueList((ask: any) => [ask.personName('a')])
    const { page, submit, said } = await open({ submitBefore }, { endpoints: { getSingleFieldListBySqls: () => [] } })
    expect([await submit(), said, page.fault]).toEqual([false, ['数据查询失败，请稍后再试'], undefined])
  })

  it.each([
    ['1', true],
    ['', false],
  ])('updates answered with %j let the request pass: %j', async (answer, passes) => {
    const { submit, calls, said } = await open(
      { submitBefore: ({ updateList }) => updateList(({ book }) => [1, 2].map(n => book(n))) },
      { endpoints: { updateTableRecordListBySqls: () => answer } },
    )
    expect([await submit(), said.length]).toEqual([passes, passes ? 0 : 1])
    const sqllist = [1, 2].map(n => ({ key: String(n - 1), queryName: 'book', params: [n] }))
    expect(calls).toContainEqual(['updateTableRecordListBySqls', { requestid: 'request', layoutid: 'one', sqllist }])
  })
})

it('narrows options that arrive later, and writes into the row that it is given', async () => {
  const { page, formData } = await open(
    {
      edit: ['lines.use'],
      doAfterGetData({ rows, narrowOptions, clear, answer }) {
        const second = rows('lines')[1]!
        narrowOptions('lines.use', ['a', 'b'])
        narrowOptions('lines.use', ['c'], second)
        clear('owner', second)
        answer('done', true, second)
      },
    },
    {
      tables: { lines: ['1', '2'].map(id => ({ id, owner: 'p', owner_name: '甲' })) },
      endpoints: { getBusinessSelectCodeInfo: () => ({ uses: ['a', 'b', 'c'].map(id => ({ id, objname: id })) }) },
    },
  )
  const offered = (row: object) => offeredBy(page.sheet.cells('lines', row).find(({ key }) => key === 'use')!).map(({ id }) => id)
  expect(formData.lines.map(offered)).toEqual([['a', 'b'], ['c']])
  expect(formData.lines).toMatchObject([
    { owner: 'p', done: '' },
    { owner: '', owner_name: '', done: yesNoLists.staff.yes },
  ])
})

it.each([
  [{ findings: { findings: 'f1,f2' } }, 'f1,f2'],
  [{}, ''],
])('a button opens a picker, and the watchers follow the choice %j', async (picks, remark) => {
  const { page, formData, faults } = await open(
    {
      hide: ['findings'],
      buttonFn: { choose: ({ openPicker }) => openPicker('findings') },
      watchers: { findings: ({ formData }) => (formData.remark = formData.findings) },
    },
    { picks },
  )
  await page.press('choose')
  expect([formData.remark, faults]).toEqual([remark, []])
})

it('submits nothing after a refusal in a dialog, or when another endpoint refuses', async () => {
  const layout: Parameters<typeof open>[0] = {
    async submitBefore({ call, refuseIf }) {
      const { data } = await call('getCommonFieldByUserInfo', {})
      refuseIf(data === 'late', '已过期', 'alert')
    },
  }
  const outcome = async (answer: () => string) => {
    const { submit, said } = await open(layout, { endpoints: { getCommonFieldByUserInfo: answer } })
    return [await submit(), ...said]
  }
  expect(await outcome(() => 'early')).toEqual([true])
  expect(await outcome(() => 'late')).toEqual([false, '已过期'])
  expect(
    await outcome(() => {
      throw new Error('refused')
    }),
  ).toEqual([false])
})

it('takes a text of one line without the blanks that keyboards and copied words bring', async () => {
  const seen = new Set<string>()
  const { edit } = await open({ edit: ['remark'], watchers: { remark: ({ formData }) => void seen.add(formData.remark) } })
  for (const remark of [' KH1', 'KH1 ', 'KH1 B']) await edit({ remark })
  expect([...seen]).toEqual(['', 'KH1', 'KH1 B'])
})

it('neither draws nor numbers a row of which a rule hid every cell', async () => {
  const { page, submit, said } = await open(
    {
      edit: ['lines.owner!'],
      doAfterGetData({ rows, show }) {
        const [foreign, own] = rows('lines')
        show(['owner', 'unit', 'use', 'done'], false, foreign!)
        show('unit', false, own!)
      },
    },
    { tables: { lines: ['foreign', 'own'].map(id => ({ id, place: '上海' })) } },
  )
  expect(page.sheet.lines('lines').map(({ id }) => id)).toEqual(['own'])
  expect([await submit(), said]).toEqual([false, ['明细 第1行中负责人必填']])
})

it.each<[string, Layout<typeof fields, Own>, boolean]>([
  ['nothing is open', { hide: ['choose'] }, false],
  ['a button shows', {}, true],
  ['a column is open', { hide: ['choose'], edit: ['lines.owner'] }, true],
  ['a rule opens a cell', { hide: ['choose'], doAfterGetData: ({ rows, edit }) => edit('owner', true, rows('lines')[0]!) }, true],
])('knows whether the approver can enter or press anything: %s', async (_, layout, takesEntries) => {
  const { page } = await open(layout, { tables: { lines: [{ id: 'line', owner: 'a' }] } })
  expect(page.sheet.takesEntries).toBe(takesEntries)
  await page.close()
  expect(page.sheet.takesEntries).toBe(false)
})

it('shows the approval history only once the request has arrived and no rule has hidden it', async () => {
  const { page } = await open({})
  expect(page.showsHistory).toBe(true)
  const loading = page.load()
  expect(page.showsHistory).toBe(false)
  await loading
  const failed = await open({}, { endpoints: { getBusinessInfo: () => ({}) } })
  const hidden = await open({ doAfterGetData: ({ hideHistory }) => hideHistory() })
  expect([failed.page.showsHistory, hidden.page.showsHistory]).toEqual([false, false])
})

it('tells the rules of a layout that serves several workflows whose page was opened', async () => {
  const form = defineForm('uf_two', { title: field.text('标题') })
    .workflow('first', '甲')
    .workflow('second', '乙')
    .layouts({ both: { doAfterGetData: ({ toast, workflowid }) => toast(workflowid) } })
  expect((await openLayout(form, 'both', { workflowid: 'second' })).said).toEqual(['second'])
})
