import { describe, expect, it, vi } from 'vitest'
import { computed } from 'vue'
import { choose, defineForm, field, type Layout, onAnyFailure, plus, sum, yesNoLists } from '..'
import { FormPage, openLayout, silence } from '../testing'
import { Arrived } from './arrived'

const fields = {
  payee: field.record('收款人'),
  payee_note: field.text('说明'),
  bank: field.select('银行', { icbc: '工商银行', abc: '农业银行' }),
  urgent: field.yesNo('加急'),
  amount: field.money('金额'),
  total: field.money('合计'),
  attach: field.files('附件'),
  shown: field.text('提示', { saved: false }),
  lines: field.table('明细', { name: field.text('名称'), price: field.money('单价'), fee: field.money('费用') }),
  seen: field.table('参考', { name: field.text('名称') }, { saved: false }),
}
type Trial = Layout<typeof fields, any, any>
const formOf = (layout: Trial) => defineForm('uf_trial', fields).workflow('w', '试验', { one: layout })
const open = (layout: Trial, script?: Parameters<typeof openLayout>[2]) => openLayout(formOf(layout), 'one', script)

const addUp = ({ formData, rows }: any) => (formData.total = sum(rows('lines'), 'price'))

describe('a watcher that runs only because the request has arrived', () => {
  /** Writes in every way that a rule has. */
  async function writes(page: any) {
    page.fill({ payee: 'new', payee_name: '新' })
    await choose(page, 'bank', 'abc')
    page.answer('urgent', true)
    page.clear(['attach', 'total'])
    page.formData.shown = '新'
    page.require('total')
    for (const row of page.rows('lines')) Object.assign(row, { name: '新', price: '2' })
    page.setRows('seen', [{ name: '新' }])
  }
  const written = { payee: 'new', payee_name: '新', bank: 'abc', urgent: yesNoLists.standard.yes, total: '' }
  const stored = {
    payee: 'old',
    payee_name: '旧',
    bank: 'icbc',
    bank_name: '工商银行',
    urgent: yesNoLists.standard.no,
    urgent_name: '否',
    total: '0',
    attach: 'file',
  }
  const lines = [{ id: 'a', name: '旧' }]

  it('fills what is empty, and overwrites nothing that is stored', async () => {
    const layout: Trial = { edit: ['amount'], watchers: { amount: writes } }
    expect((await open(layout, { main: { amount: '9' } })).formData).toMatchObject(written)
    const main = { ...stored, amount: '9', shown: '旧' }
    const { formData, page, edit } = await open(layout, { main, tables: { lines, seen: lines } })
    const cells = { id: 'a', name: '旧', price: '2' }
    expect(formData).toMatchObject({ ...stored, shown: '新', lines: [cells], seen: [{ name: '新' }] })
    expect(page.sheet.item('total').required).toBe(true)
    await edit({ amount: '1' })
    expect(formData).toMatchObject({ ...written, attach: '', lines: [{ ...cells, name: '新' }] })
  })

  it('never puts an id beside the text of another, nor a text beside the id', async () => {
    const watchers: Trial['watchers'] = { amount: ({ fill }) => fill({ payee: 'new', payee_name: '新' }) }
    for (const half of [{ payee: 'old' }, { payee_name: '旧' }]) {
      const { formData } = await open({ watchers }, { main: { amount: '9', ...half } })
      expect(formData).toMatchObject({ payee: '', payee_name: '', ...half })
    }
  })

  it.each<[string, object[], object[]]>([
    ['new ones', [{ name: '新' }], [{ id: 'a', name: '旧', fee: '' }]],
    ['none', [], [{ id: 'a', name: '旧', fee: '' }]],
    ['what they lack', [{ id: 'a', name: '新', fee: '3' }], [{ id: 'a', name: '旧', fee: '3' }]],
  ])('keeps the rows of a table that has some, given %s', async (_, given, becomes) => {
    const layout: Trial = { watchers: { amount: ({ setRows }) => setRows('lines', given, 'delete') } }
    const main = { amount: '9' }
    const { formData, page } = await open(layout, { main, tables: { lines } })
    expect([formData.lines.length, formData.lines, page.deleted]).toMatchObject([1, becomes, []])
    const empty = await open(layout, { main })
    expect(empty.page.sheet.rows('lines')).toMatchObject(given)
  })

  it('may correct what another has filled in, a row that it made included', async () => {
    const watchers: Trial['watchers'] = {
      amount: ({ setRows }) => setRows('lines', [{ name: '新', price: '2' }]),
      lines: addUp,
      total: ({ formData, setRows }) => formData.total === '2' && setRows('lines', [{ name: '新', price: '5' }]),
    }
    const { formData } = await open({ watchers }, { main: { amount: '9' } })
    expect(formData).toMatchObject({ total: '5', lines: [{ price: '5' }] })
  })

  it('fills nothing for an empty field or table, but shows and hides, unless another field calls for it, too', async () => {
    const total = ({ formData, rows, setRows, require }: any) => {
      formData.total = plus(formData.amount, formData.payee_note)
      if (!rows('lines').length) setRows('lines', [{ name: '新' }])
      require('total')
    }
    const layout: Trial = { edit: ['amount'], watchers: { amount: total, payee_note: total } }
    const { formData, page, edit } = await open(layout)
    expect([formData.total, page.changes(), page.sheet.item('total').required]).toEqual(['', [], true])
    expect((await open(layout, { main: { payee_note: '3' } })).formData.total).toBe('3')
    await edit({ amount: '2' })
    await edit({ amount: '' })
    expect(formData.total).toBe('0')
  })
})

it('watchers follow in full what opening rules change, a default or a row included', async () => {
  const doAfterGetData: Trial['doAfterGetData'] = ({ rows, setRows }) => setRows('lines', [...rows('lines'), { name: '新', price: '2' }])
  const script = { main: { total: '9', payee: 'old' }, tables: { lines: [{ id: 'a', price: '1' }] } }
  expect((await open({ watchers: { lines: addUp } }, script)).formData.total).toBe('9')
  expect((await open({ watchers: { lines: addUp }, doAfterGetData }, script)).formData.total).toBe('3')
  const follows = { defaults: { amount: () => '7' }, watchers: { amount: ({ formData }: any) => (formData.total = formData.amount) } }
  expect((await open(follows, script)).formData.total).toBe('7')
})

it('a watcher that is an opening rule, too, asks once and overwrites what is stored', async () => {
  const price = async ({ formData, value }: any) => void (formData.total = await value.price(formData.payee))
  const script = { main: { total: '9', payee: 'old' }, lookups: { price: () => '7' } }
  const { formData, calls } = await open({ doAfterGetData: price, watchers: { payee: price } }, script)
  expect([formData.total, calls.filter(([endpoint]) => endpoint === 'getSingleFieldBySql').length]).toEqual(['7', 1])
})

describe('a look-up that got no answer on opening', () => {
  /** The total follows the amount and a rate, which the first submission gets to know. */
  async function late(main: object) {
    let works = false
    const rate = () => (works ? '5' : Promise.reject(new Error('refused')))
    const layout: Trial = {
      edit: ['amount', 'payee_note'],
      watchers: {
        payee: [async ({ formData, value }) => void (formData.bank = await value.rate()), total],
        amount: total,
      },
    }
    const opened = await open(layout, { main: { payee: 'p', amount: '1', ...main }, lookups: { rate } })
    return { ...opened, answer: () => (works = true) }
  }
  const total = ({ formData }: any) => (formData.total = plus(formData.amount, formData.bank))

  it('still overwrites nothing that is stored', async () => {
    const { edit, submit, formData, answer } = await late({ total: '9' })
    await edit({ payee_note: '他的' })
    answer()
    await submit()
    expect(formData).toMatchObject({ bank: '5', total: '9' })
  })

  it('corrects what was worked out without it since', async () => {
    const { edit, submit, formData, answer } = await late({ total: '9' })
    await edit({ amount: '2' })
    answer()
    await submit()
    expect(formData.total).toBe('7')
  })
})

describe('a request that has come back', () => {
  /** The first node works out what the bank pays, and for whom; the second may enter the total. */
  const first: Trial = {
    defaults: { payee: 'currentUser', amount: async ({ formData }) => (formData.payee === 'p' ? '5' : '') },
    watchers: {
      payee: ({ fill }) => fill({ bank: 'abc', payee_note: '新' }),
      urgent: ({ formData }) => (formData.attach = 'new'),
      lines: addUp,
      'lines.price': (_, row) => (row.fee = plus(row.price, '1')),
    },
  }
  const form = defineForm('uf_trial', fields).workflow('w', '试验', { one: first, two: { edit: ['payee_note', 'lines.name'] } })
  const main = { payee: 'p', payee_note: '他的', bank: 'icbc', attach: 'old', total: '9', amount: '30' }
  const lines = [
    { id: 'a', name: '旧', price: '2', fee: '30' },
    { id: 'b', name: '旧', price: '', fee: '30' },
  ]
  const records = (...done: string[]) => ({ records: done.map(logtypename => ({ foperateid: 'li', foperatename: '李四', logtypename })) })
  const openAfter = (getFlowApproveRecords: () => unknown) =>
    openLayout(form, 'one', { main, tables: { lines }, endpoints: { getFlowApproveRecords } })
  const anew = {
    payee_note: '他的',
    bank: 'abc',
    attach: 'new',
    total: '2',
    amount: '5',
    lines: [
      { name: '旧', fee: '3' },
      { name: '旧', fee: '1' },
    ],
  }

  it('is worked out anew, but for what somebody can enter at one of the nodes', async () => {
    expect((await openAfter(() => records('提交', '退回', '提交'))).formData).toMatchObject(anew)
    for (const history of [records('提交', '转发'), { records: null }, undefined])
      expect((await openAfter(() => history)).formData).toMatchObject({ ...main, lines })
  })

  describe('keeps as entered', () => {
    const stored = { amount: '9', payee: 'wang', payee_name: '王强', urgent: yesNoLists.standard.no }
    const elsewhere: Trial = { edit: ['payee', 'lines.fee'] }
    const openBack = async (here: Trial, there = elsewhere, script = {}) => {
      const form = defineForm('uf_trial', fields)
        .workflow('w', '试验', { one: here, two: there })
        .workflow('v', '另一试验', { other: elsewhere })
      const endpoints = { getFlowApproveRecords: () => records('提交', '退回', '提交') }
      return openLayout(form, 'one', { main: stored, tables: { lines: [{ id: 'a', fee: '30' }] }, endpoints, ...script })
    }
    /** Nobody is found for this amount. */
    const empty = ({ clear }: any) => clear('payee')
    const cases: [string, Trial, isKept: boolean, there?: Trial][] = [
      ['what another node opens', { watchers: { amount: empty } }, true],
      ['but not what only another workflow opens', { watchers: { amount: empty } }, false, {}],
      ['what a rule opens after it has found nothing', { watchers: { amount: [empty, ({ edit }) => edit('payee')] } }, true, {}],
      ['but not what a rule hides', { watchers: { amount: [empty, ({ show }) => show('payee', false)] } }, false],
      ['nor closes', { edit: ['payee'], watchers: { amount: [({ edit }) => edit('payee', false), empty] } }, false],
      ['nor shows no more', { edit: ['payee'], hide: ['payee'], watchers: { amount: empty } }, false],
    ]
    it.each(cases)('%s', async (_, here, isKept, there) => {
      const { formData, page } = await openBack(here, there)
      expect(formData).toMatchObject(isKept ? { payee: 'wang', payee_name: '王强' } : { payee: '', payee_name: '' })
      await page.close()
      expect(formData).toMatchObject(stored)
    })

    it('the same in a row', async () => {
      const fill = (_: unknown, row: any) => (row.fee = '1')
      const hide = ({ show }: any, row: any) => show('fee', false, row)
      expect((await openBack({ watchers: { 'lines.name': fill } })).formData.lines).toMatchObject([{ fee: '30' }])
      expect((await openBack({ watchers: { 'lines.name': [fill, hide] } })).formData.lines).toMatchObject([{ fee: '1' }])
    })

    it('and empties nothing for a look-up that gets no answer', async () => {
      const anew = async ({ find, fill, clear }: any) => (clear(['payee', 'urgent']), fill(await onAnyFailure(find.payee(), [])))
      const open = (payee: () => unknown) => openBack({ watchers: { amount: anew } }, {}, { lookups: { payee } })
      expect((await open(() => Promise.reject(silence))).formData).toMatchObject(stored)
      expect((await open(() => [])).formData).toMatchObject({ payee: '', payee_name: '', urgent: '' })
    })

    it('nor for a default that nobody could look up', async () => {
      const bank = ({ value }: any) => onAnyFailure(value.bank(), undefined)
      const open = (bankOf: () => unknown) => openBack({ defaults: { bank } }, {}, { main: { bank: 'icbc' }, lookups: { bank: bankOf } })
      expect((await open(() => Promise.reject(silence))).formData.bank).toBe('icbc')
      expect((await open(() => '')).formData.bank).toBe('')
    })
  })

  it('shows beside its values what stood there before, and what would stand in place of an entry', async () => {
    const here: Trial = {
      edit: ['amount'],
      watchers: {
        amount: ({ formData, clear }) => {
          Object.assign(formData, { total: '2.50', bank: 'abc', payee: 'new', payee_name: '新', payee_note: '7' })
          clear('attach')
        },
        lines: ({ rows }) => rows('lines').forEach((row: any) => (row.fee = '1')),
      },
    }
    const form = defineForm('uf_trial', fields).workflow('w', '试验', { one: here, two: { edit: ['payee', 'payee_note', 'attach'] } })
    const main = { amount: '9', total: '2.5', bank: 'icbc', payee: 'old', payee_name: '旧', payee_note: '7.0', attach: 'file' }
    const openAs = (...history: string[]) =>
      openLayout(form, 'one', {
        main,
        tables: { lines: [{ id: 'a', fee: '30' }] },
        endpoints: { getFlowApproveRecords: () => records(...history) },
      })
    const asides = ({ page, formData }: Awaited<ReturnType<typeof openAs>>) =>
      ['total', 'bank', 'payee', 'payee_note', 'attach'].flatMap(key => page.sheet.claims!.aside(formData, key) ?? [])

    const opened = await openAs('提交', '退回')
    const due = { words: '按现在的申请应为', values: { payee: 'new', payee_name: '新' } }
    expect(asides(opened)).toMatchObject([{ words: '退回前', values: { bank: 'icbc' } }, due])
    expect(opened.page.sheet.claims!.aside(opened.formData.lines[0], 'fee')).toMatchObject({ words: '退回前', values: { fee: '30' } })
    expect(opened.page.sheet.view()).toMatch(/按现在的申请应为：新.*退回前：30/)
    await opened.edit({ payee: 'other', payee_name: '另' })
    expect(asides(opened)).toMatchObject([{ words: '退回前' }])
    await opened.page.close()
    expect([asides(opened), asides(await openAs('提交'))]).toEqual([[], []])
  })

  describe('shows beside a value', () => {
    const follow = ({ formData }: any) => (formData.total = formData.amount)
    const openBack = async (here: Trial, script: Parameters<typeof openLayout>[2]) => {
      const form = defineForm('uf_trial', fields).workflow('w', '试验', { one: here, two: { edit: ['total'] } })
      const opened = await openLayout(form, 'one', { endpoints: { getFlowApproveRecords: () => records('提交', '退回') }, ...script })
      const { formData, page } = opened
      // As the screen does, it is asked again only when something that it has read changes.
      const beside = (key: string) => computed(() => page.sheet.claims!.aside(formData, key)?.values[key])
      return { ...opened, beside }
    }

    it('what an entry should be, until the approver has changed that', async () => {
      const { edit, beside } = await openBack({ edit: ['amount'], watchers: { amount: follow } }, { main: { amount: '600', total: '500' } })
      const total = beside('total')
      expect(total.value).toBe('600')
      await edit({ amount: '500' })
      expect(total.value).toBe(undefined)
    })

    it('what an answer has replaced that came only with the submission', async () => {
      const rate = vi.fn().mockRejectedValueOnce(silence).mockReturnValue('abc')
      const find = async ({ formData, value }: any) => void (formData.bank = await value.rate())
      const { submit, beside } = await openBack({ watchers: { amount: find } }, { main: { amount: '1', bank: 'icbc' }, lookups: { rate } })
      const bank = beside('bank')
      expect([bank.value, await submit(), bank.value]).toEqual([undefined, false, 'icbc'])
    })

    it('nothing where he himself stands in place of whoever decided before', async () => {
      const doAfterGetData = ({ fill }: any) => fill({ payee: 'me', payee_name: '张三', bank: 'abc' })
      const { beside } = await openBack({ doAfterGetData }, { main: { payee: 'li', payee_name: '李四', bank: 'icbc' } })
      expect([beside('payee').value, beside('bank').value]).toEqual([undefined, 'icbc'])
    })
  })

  it('keeps an entry that a choice of the approver hides, also when a rule of the opening ends only later', async () => {
    const rate = vi.fn().mockRejectedValueOnce(silence).mockReturnValue('')
    const here: Trial = {
      edit: ['urgent', 'total'],
      watchers: {
        amount: ({ formData }) => (formData.total = '600'),
        payee: ({ value }) => value.rate(),
        urgent: ({ opening, show }) => opening || show('total', false),
      },
    }
    const main = { amount: '1', payee: 'p', total: '500' }
    const { edit, submit, formData } = await openLayout(formOf(here), 'one', {
      main,
      lookups: { rate },
      endpoints: { getFlowApproveRecords: () => records('提交', '退回') },
    })
    await edit({ urgent: yesNoLists.standard.yes })
    expect([await submit(), formData.total]).toEqual([true, '500'])
  })

  it('takes no more work for each row where there are many', async () => {
    const isOutdated = vi.spyOn(Arrived.prototype, 'isOutdated')
    const watchers: Trial['watchers'] = {
      'lines.price': ({ show }, row) => ((row.fee = row.price), show('name', row.price !== '1', row)),
    }
    const workFor = async (count: number) => {
      isOutdated.mockClear()
      const lines = Array.from({ length: count }, (_, id) => ({ id, name: '旧', price: '2', fee: '1' }))
      const endpoints = { getFlowApproveRecords: () => records('提交', '退回') }
      expect((await open({ watchers }, { tables: { lines }, endpoints })).formData.lines.at(-1).fee).toBe('2')
      return isOutdated.mock.calls.length / count
    }
    expect(await workFor(40)).toBeLessThanOrEqual(await workFor(4))
    isOutdated.mockRestore()
  })

  it('shows as it is stored to somebody who only reads it', async () => {
    const { page, formData } = await openAfter(() => records('退回'))
    await page.close()
    expect(formData).toMatchObject({ ...main, lines })
  })

  it('is worked out anew by the submission, when nobody could tell before', async () => {
    let reading = 0
    const { page, formData, submit, said } = await openAfter(() => (reading++ ? records('退回') : Promise.reject(silence)))
    expect(formData).toMatchObject({ ...main, lines })
    expect([await submit(), said.join()]).toEqual([false, expect.stringContaining('请核对后再提交')])
    expect([formData, page.submission.secondLooks]).toMatchObject([anew, 1])
    expect(await submit()).toBe(true)
  })

  it('opens at once where nothing is worked out', async () => {
    const endpoints = { getFlowApproveRecords: () => new Promise(() => {}) }
    vi.useFakeTimers()
    const opening = openLayout(form, 'two', { main, endpoints })
    await vi.advanceTimersByTimeAsync(0)
    vi.useRealTimers()
    expect((await opening).page.status).toBe('ready')
  })

  it('opens without its history when that takes long, and asks for it once', async () => {
    vi.useFakeTimers()
    let answer!: (history: object) => void
    const opening = openAfter(() => new Promise(resolve => (answer = resolve)))
    await vi.advanceTimersByTimeAsync(3000)
    const { page, calls } = await opening.finally(() => vi.useRealTimers())
    const shown = page.submission.history.load()
    answer(records('退回'))
    expect([page.status, (await shown).records.length]).toEqual(['ready', 1])
    expect(calls.filter(([endpoint]) => endpoint === 'getFlowApproveRecords').length).toBe(1)
  })
})

describe('somebody who only reads', () => {
  const layout: Trial = {
    edit: ['amount', 'lines', 'lines.name'],
    defaults: { amount: () => '7' },
    watchers: { lines: addUp },
    doAfterGetData({ formData, rows, setRows, show }) {
      Object.assign(formData, { payee: 'me', payee_name: '张三', shown: `${formData.total}元` })
      setRows('lines', [...rows('lines'), { name: '新' }])
      setRows('seen', [{ name: '新' }])
      show('bank', formData.bank === 'abc')
    },
  }
  const main = { payee: 'other', payee_name: '李四', total: '9' }
  const script = { main, tables: { lines: [{ id: 'a', name: '旧', price: '1' }] } }
  const asStored = { ...main, amount: '', shown: '9元', lines: [{ id: 'a', name: '旧', price: '1' }], seen: [{ name: '新' }] }

  it('sees what is stored, and what rules show, hide and only display', async () => {
    const { page, formData, shown, edit } = await open(layout, script)
    await edit({ amount: '8' })
    await page.close()
    expect([page.status, formData, formData.lines.length]).toMatchObject(['ready', asStored, 1])
    expect(shown().filter(key => /bank|[?!]/.test(key))).toEqual([])
  })

  it('sees the same, however early or late that is known', async () => {
    const { around } = (await open(layout, script)).page
    for (let wait = 0; wait < 60; wait++) {
      const page = FormPage.open(formOf(layout), 'one', 'request', 'node', around)!
      const loading = page.load()
      for (let turn = 0; turn < wait; turn++) await Promise.resolve()
      await Promise.all([loading, page.close()])
      expect([wait, page.status, page.sheet.formData, page.sheet.formData.lines.length]).toMatchObject([wait, 'ready', asStored, 1])
    }
  })
})
