import { expect, it, vi } from 'vitest'
import { defineForm, field, onRefusalOnly, sum, times } from '..'
import { openLayout, silence } from '../testing'

const order = defineForm('uf_order', {
  title: field.text('标题'),
  buyer: field.person('采购员'),
  state: field.select('状态', 'states'),
  total: field.money('合计'),
  remark: field.text('备注', { saved: false }),
  copy: field.button('复制'),
  uf_line: field.table('明细', { price: field.number('单价'), count: field.number('数量'), amount: field.money('金额') }),
})
  .workflow('w1', '订单', {
    '*': { hide: ['copy'], doAfterGetData: ({ formData }) => (formData.remark += '1') },
    plain: {},
    priced: {
      show: ['buyer', 'title', 'uf_line', 'uf_line.amount', 'uf_line.price'],
      edit: ['buyer!', 'uf_line.price!'],
      label: { title: '名称', 'uf_line.price': '单价(元)' },
      defaults: { buyer: 'currentUser', title: ({ formData }) => `${formData.buyer_name}的订单` },
      doAfterGetData: [
        ({ formData }) => (formData.remark += '2'),
        async ({ value, formData }) => {
          await (value as any).broken('x')
          formData.remark += '!'
        },
        ({ formData }) => (formData.remark += '3'),
      ],
      watchers: {
        'uf_line.price': (_, row) => (row.amount = times(row.price, row.count)),
        uf_line: ({ formData, rows }) => (formData.total = sum(rows('uf_line'), 'amount')),
      },
      buttonFn: {
        copy: ({ rows, setRows }) =>
          setRows(
            'uf_line',
            [
              { id: rows('uf_line')[0]!.id, price: '7' },
              { price: '7', count: '1' },
            ],
            'delete',
          ),
      },
      submitBefore: async ({ find, refuseIf, confirm }) => {
        refuseIf((await onRefusalOnly((find as any).found('x'), [] as unknown[])).length > 0, 'found')
        await confirm('sure?')
      },
    },
  })
  .workflow('w2', '退单', {
    back: {
      edit: ['state'],
      watchers: {
        title: async ({ formData, loadOptions, clear }) => {
          await loadOptions('state', formData.title)
          clear('state')
        },
      },
    },
  })

const uf_line = [
  { id: 'a', price: 0.1, count: 3 },
  { id: 'b', price: '0.2', count: 1 },
]
const stored = { main: { id: 1, title: null }, tables: { uf_line } }
const fail = () => {
  throw new Error('no answer')
}

it('shows what the layout says, in its order', async () => {
  const [plain, priced, back] = [await openLayout(order, 'plain'), await openLayout(order, 'priced'), await openLayout(order, 'back')]
  expect(plain.shown()).toEqual(['title', 'buyer', 'state', 'total', 'remark', 'uf_line'])
  expect(priced.shown()).toEqual(['buyer!', 'title', 'uf_line'])
  expect(priced.shown('uf_line')).toEqual(['amount', 'price!'])
  expect([priced.page.sheet.item('title').label, priced.page.sheet.item('uf_line.price').label]).toEqual(['名称', '单价(元)'])
  expect([back.page.opened.mainJson.workflowid, back.page.title]).toEqual(['w2', '退单'])
})

it('fills empty fields, runs rules in order, goes on where one failed, and follows what they change', async () => {
  let broken = true
  const { formData, edit, submit, said, faults } = await openLayout(order, 'priced', {
    ...stored,
    lookups: { broken: () => broken && fail() },
  })
  expect(formData).toMatchObject({ buyer: 'me', title: '张三的订单', remark: '12', total: '0.5' })
  await edit({ price: '1' }, formData.uf_line[0])
  expect(formData.total).toBe('3.2')

  // Nothing is submitted while a rule could not do its work; it is tried again each time.
  expect(await submit()).toBe(false)
  broken = false
  expect(await submit()).toBe(true)
  expect([formData.remark, said, faults]).toEqual(['12!3', ['表单数据未能完整加载，请稍后再试', 'sure?'], []])
})

it('saves what changed, deletes replaced rows when told, and stops when the approver cancels', async () => {
  const { page, saved, submit, calls } = await openLayout(order, 'priced', stored)
  await page.press('copy')
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(set => set.tablename + set.operatetype + set.columns.length)).toEqual([
    'uf_lineM4',
    'uf_lineA5',
    'uf_orderM4',
    'uf_lineD1',
  ])
  expect(calls.at(-1)).toMatchObject(['submitWorkflow', { currentNode: 'node', opinion: '同意', workflowid: 'w1' }])

  const refused = await openLayout(order, 'priced', { ...stored, confirms: false })
  expect([await refused.submit(), refused.saved]).toEqual([false, []])
})

it('lets a check pass when its look-up is refused, not when it gets no reply', async () => {
  const answer = (fault: unknown) => () => {
    throw fault
  }
  const [passed, stopped] = [
    await openLayout(order, 'priced', { ...stored, lookups: { found: answer('refused') } }),
    await openLayout(order, 'priced', { ...stored, lookups: { found: answer(silence) } }),
  ]
  expect([await passed.submit(), await stopped.submit()]).toEqual([true, false])
})

it('ends a rule whose options arrive after those of a newer run', async () => {
  const arrive: Record<string, () => void> = {}
  const getUnderSelectCodeInfoByPidList = async ({ typeidAndPidList: [{ pid }] }: any) => {
    await new Promise<void>(resolve => (arrive[pid] = resolve))
    return { [pid]: [{ id: pid, objname: pid }] }
  }
  const { formData, edit, page } = await openLayout(order, 'back', { endpoints: { getUnderSelectCodeInfoByPidList } })
  const first = edit({ title: 'old' })
  await vi.waitFor(() => expect(arrive.old).toBeDefined())
  const second = edit({ title: 'new' })
  await vi.waitFor(() => arrive.new!())
  await second
  formData.state = 'chosen'
  arrive.old!()
  await first
  expect([formData.state, page.sheet.item('state').list]).toEqual(['chosen', [{ id: 'new', objname: 'new' }]])
})

it('numbers the rows that are added, past the highest', async () => {
  const tasks = defineForm('uf_tasks', {
    uf_task: field.table('任务', { no: field.text('序号', { numbered: true }), name: field.text('名称') }),
  }).workflow('w', '任务单', { open: { edit: ['uf_task', 'uf_task.name'] } })
  const rows = [1, 3, 4].map(no => ({ id: `r${no}`, no, name: '盘点' }))
  const { page, formData, edit, submit, saved } = await openLayout(tasks, 'open', { tables: { uf_task: rows } })
  for (const _ of [5, 6]) await page.addRow('uf_task')
  await edit({ name: '核对' }, formData.uf_task[3])
  expect(await submit()).toBe(true)
  // The line that nobody filled is none.
  expect(saved[0]!.map(({ columns }) => Object.assign({}, ...columns))).toMatchObject([{ id: '', no: '5', name: '核对' }])
})

it('tells what somebody can enter at the nodes of a workflow, also for a layout that has no entry of its own', () => {
  const form = defineForm('uf_note', { text: field.text('内容'), reply: field.text('答复'), other: field.text('其他') })
    .workflow('w1', '通知', { one: { edit: ['text!'] }, any: { edit: ['reply'] } })
    .workflow('w2', '公告', { two: { edit: ['other'] } })
  expect(['one', 'unknown', 'two'].map(id => [...form.enteredWith(id)])).toEqual([['text', 'reply'], ['text', 'reply'], ['other']])
})
