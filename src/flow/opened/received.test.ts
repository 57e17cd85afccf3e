import { describe, expect, it, vi } from 'vitest'
import { defineForm, field, fillFrom, type Layout, plus, sum } from '..'
import type { ChangeSet } from '../sending/changes'
import { openLayout, silence, valuesOf } from '../testing'

/* Requests as a company's server may hold them. */

const fields = {
  amount: field.money('金额'),
  days: field.integer('天数'),
  note: field.text('说明'),
  total: field.money('合计'),
  rate: field.number('利率'),
  chosen: field.tick('选定'),
  lines: field.table('明细', {
    no: field.text('序号', { numbered: true }),
    name: field.text('名称'),
    price: field.money('单价'),
    tick: field.tick('选用'),
    noted: field.memo<string>(),
  }),
}
type Trial = Layout<typeof fields, any, any>
const open = (layout: Trial, script?: Parameters<typeof openLayout>[2], next: Trial = {}) =>
  openLayout(defineForm('uf_trial', fields).workflow('w', '试验', { one: layout, next }), 'one', script)

const addUp = ({ formData, rows }: any) => (formData.total = rows('lines').length ? sum(rows('lines'), 'price') : '')
const writtenIn = ({ saved }: Awaited<ReturnType<typeof open>>) => saved.flat().map(set => [set.operatetype, valuesOf(set)])

describe('a number that is stored as 0', () => {
  const lines = [{ id: 'a', name: '底漆', price: '7' }]
  const layout: Trial = { edit: ['amount'], watchers: { lines: addUp }, defaults: { rate: () => '5' } }

  it('has not been worked out yet where nobody enters it', async () => {
    const { formData } = await open(layout, { main: { total: '0.00', rate: '0' }, tables: { lines } })
    expect(formData).toMatchObject({ total: '7', rate: '5' })
  })

  it('is what somebody has given where a node opens it', async () => {
    const { formData } = await open(layout, { main: { total: '0', rate: '0' }, tables: { lines } }, { edit: ['total', 'rate'] })
    expect(formData).toMatchObject({ total: '0', rate: '0' })
  })

  it('gives way to no emptiness, and lets nothing follow from it', async () => {
    const follow: Trial = {
      watchers: { lines: addUp, total: ({ formData }) => (formData.note = `共${formData.total}`) },
      defaults: { rate: () => '' },
    }
    const opened = await open(follow, { main: { total: '0', rate: '0', note: '' } })
    expect(opened.formData).toMatchObject({ total: '0', rate: '0', note: '' })
    expect([await opened.submit(), opened.saved]).toEqual([true, []])
  })
})

describe('a stored line with nothing in it', () => {
  const blank = { id: 'blank', requestid: 'request', no: '2', name: '', price: '0.0000' }
  const first = { id: 'a', no: '1', name: '底漆', price: '7' }
  const fill = ({ rows, setRows, formData }: any) => {
    for (const row of rows('lines')) row.price = plus(row.price, '1')
    formData.days = String(rows('lines').length)
    setRows('lines', [{ name: '面漆' }], 'delete')
  }

  it('is neither counted, filled nor deleted, and shows beside no other', async () => {
    const { page, formData, submit, saved } = await open({ edit: ['lines'] }, { tables: { lines: [first, blank] } })
    expect([formData.lines, page.sheet.lines('lines'), page.allData.lines].map(rows => rows!.length)).toEqual([1, 1, 1])
    expect([await submit(), saved]).toEqual([true, []])

    const ruled = await open({ submitBefore: fill }, { tables: { lines: [first, blank] } })
    expect(await ruled.submit()).toBe(true)
    expect(ruled.formData.days).toBe('1')
    expect(writtenIn(ruled)).toMatchObject([
      ['A', { name: '面漆' }],
      ['M', { days: '1' }],
      ['D', { id: 'a' }],
    ])
  })

  it('stays as it is when somebody fills the line that an empty table starts with: each has a line of his own', async () => {
    const closed = await open({}, { tables: { lines: [blank] } })
    expect(closed.page.sheet.lines('lines')).toEqual([])

    const stored: Record<string, string>[] = [{ ...blank }]
    const ends = [true, false]
    const { page, formData, edit, submit } = await open(
      { edit: ['lines', 'lines.name', 'lines.price'] },
      {
        tables: { lines: stored },
        endpoints: {
          saveLayoutBusinessInfo({ changedata }) {
            for (const { id, ...values } of changedata.map(valuesOf))
              if (id)
                Object.assign(
                  stored.find(row => row.id === id)!,
                  values,
                )
              else stored.push({ ...values, id: 'own' })
          },
          submitWorkflow: () => ends.shift() && Promise.reject(new Error('refused')),
        },
      },
    )
    expect([page.sheet.lines('lines').length, page.sheet.rows('lines').length]).toEqual([1, 0])
    await edit({ name: '面漆' }, formData.lines[0])
    expect(await submit()).toBe(false)
    stored[0]!.name = '底漆'
    expect([await submit(), await submit(), stored.map(({ name }) => name)]).toEqual([false, true, ['底漆', '面漆']])
  })

  it('is there for the approver where its cells are open, but no line can be added', async () => {
    const counted: number[] = []
    const layout: Trial = {
      edit: ['lines.name!', 'lines.price'],
      watch: ({ rows }) => void counted.push(rows('lines').length),
      submitBefore: ({ rows, refuseIf }) =>
        refuseIf(
          rows('lines').some(({ price }: any) => !price),
          '单价不能为空',
        ),
    }
    const lines = [blank, { ...blank, id: 'second' }]
    // Nobody is held up by one for which there is nothing to say.
    const untouched = await open(layout, { tables: { lines } })
    expect(untouched.page.sheet.lines('lines')).toHaveLength(2)
    expect([counted.at(-1), await untouched.submit(), untouched.said, untouched.saved]).toEqual([0, true, [], []])

    const filled = await open(layout, { tables: { lines } })
    const row = filled.formData.lines[0]
    await filled.edit({ price: '8' }, row)
    expect([counted.at(-1), await filled.submit(), filled.said]).toEqual([1, false, ['明细 第1行中名称必填']])
    await filled.edit({ name: '面漆' }, row)
    expect([await filled.submit(), writtenIn(filled)]).toEqual([true, [['M', { id: 'blank', name: '面漆', price: '8' }]]])

    expect((await open(layout, { tables: { lines: [first, blank] } })).formData.lines).toHaveLength(1)
  })

  it.each(['', '退回'])('is none to choose where only ticks are open, whatever rules remember of it: "%s"', async logtypename => {
    const layout: Trial = { edit: ['lines.tick'], watchers: { 'lines.tick': (_: any, row: any) => (row.noted = `tick${row.tick}`) } }
    const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
    const { page } = await open(layout, { tables: { lines: [blank] }, endpoints })
    expect(page.sheet.lines('lines')).toEqual([])
  })

  it('is still there for what he has entered once a colleague has filled another', async () => {
    const lines = [blank, { ...blank, id: 'second' }]
    const opened = await open({ edit: ['lines.name'] }, { tables: { lines } })
    await opened.edit({ name: '底漆' }, opened.formData.lines[0])
    Object.assign(lines[1]!, { name: '面漆' })
    expect([await opened.submit(), opened.formData.lines]).toMatchObject([false, [{ name: '底漆' }, { name: '面漆' }]])
    expect([await opened.submit(), writtenIn(opened)]).toEqual([true, [['M', { id: 'blank', name: '底漆' }]]])
  })

  it('is stored as he has left it, when he takes back what a save without an answer has brought', async () => {
    const [main, line] = [{ note: '' }, { ...blank }]
    const answers = [silence]
    const saveLayoutBusinessInfo = ({ changedata }: { changedata: ChangeSet[] }) => {
      Object.assign(line, valuesOf(changedata[0]!))
      if (answers.length) throw answers.pop()
    }
    const script = { main, tables: { lines: [line] }, endpoints: { saveLayoutBusinessInfo } }
    const { edit, submit, formData } = await open({ edit: ['lines.name'] }, script)
    await edit({ name: '底漆' }, formData.lines[0])
    expect([await submit(), line.name]).toEqual([false, '底漆'])
    await edit({ name: '' }, formData.lines[0])
    main.note = '同事补充'
    expect([await submit(), await submit(), line.name]).toEqual([false, true, ''])
  })

  it('is a line when it holds anything that the form does not know', async () => {
    const { page } = await open({}, { tables: { lines: [{ ...blank, place: '上海' }] } })
    expect(page.sheet.rows('lines').length).toBe(1)
  })
})

it.each([true, 1, '1'])('reads a tick as it may come: %j', async ticked => {
  const { formData } = await open({}, { main: { chosen: ticked }, tables: { lines: [{ id: 'a', name: '底漆', tick: ticked }] } })
  expect([formData.chosen, formData.lines[0].tick]).toEqual(['1', '1'])
})

it('takes what look-ups leave out for empty', async () => {
  const account = vi.fn<() => object[]>(() => [{ note: '甲' }])
  const ask = fillFrom(({ find }: any) => find.account(), ['note', 'total'] as const) as any
  const layout: Trial = {
    doAfterGetData: [
      ask,
      async ({ find, formData }: any) => {
        const [{ rate }] = await find.account()
        formData.rate = rate
      },
    ],
  }
  const { formData } = await open(layout, { main: { total: '7', rate: '5', note: '乙' }, lookups: { account } })
  expect(formData).toMatchObject({ note: '甲', total: '', rate: '' })
})

it('writes only columns that the form names, also into a line that is made anew', async () => {
  const opened = await open(
    { submitBefore: ({ setRows }) => setRows('lines', [{ id: 'a', name: '面漆', price: '8' } as any]) },
    { tables: { lines: [{ id: 'a', name: '底漆', price: '7', place: '上海' }] } },
  )
  expect(await opened.submit()).toBe(true)
  expect(writtenIn(opened)).toEqual([['M', { id: 'a', name: '面漆', price: '8' }]])
})

it.each(['2.0000', '2.00', '2.0'])('reads numbers and texts in one spelling, and saves no equal number again: %s', async days => {
  const opened = await open(
    {
      edit: ['days!', 'amount!', 'rate!'],
      async submitBefore({ formData, find, refuseIf }) {
        const [{ name }] = await (find as any).account()
        refuseIf(name !== formData.note, '账户已变更')
        formData.amount = '5000.00'
      },
    },
    {
      main: { amount: '5000.0000', days, rate: '.5', total: '1.2E7', note: '6228  ' },
      lookups: { account: () => [{ name: '6228      ' }] },
    },
  )
  expect(opened.formData).toMatchObject({ amount: '5000', days: '2', rate: '0.5', total: '12000000', note: '6228' })
  expect([await opened.submit(), opened.said, opened.saved]).toEqual([true, [], []])
})
