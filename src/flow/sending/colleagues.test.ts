// @vitest-environment node
import { describe, expect, it, vi } from 'vitest'
import { now, num, onAnyFailure, sum, times } from '..'
import { silence } from '../testing'
import { addUp, confirm, open, type TrialLayout } from './trial.fixture'

const mustLook = '表单数据已更新，请核对后再提交'
const lookAgain = (...changes: string[]) => [mustLook, ['以下内容有变化：', ...changes].join('\n')].join('\n\n')
const raised = lookAgain('金额：100 → 900')
type Opened = Awaited<ReturnType<typeof open>>

async function addLine({ page, edit, formData }: Opened, name: string, price = '5') {
  await page.addRow('lines')
  await edit({ name, price }, formData.lines.at(-1))
}

/** What is not stored is worked out at each opening. */
const watchers = { lines: ({ formData, rows }: any) => (formData.days = sum(rows('lines'), 'price')) }

it.each<[string, TrialLayout, (server: Opened) => unknown, object, string[]]>([
  ['an amount', {}, ({ main }) => (main.amount = '900'), { amount: '900' }, ['金额：100 → 900']],
  ['a cell', { watchers }, ({ lines }) => (lines[0]!.price = '9'), { days: '9' }, ['天数：1 → 9', '明细第1行的单价：1 → 9']],
  ['a new row', { watchers }, ({ lines }) => lines.unshift({ id: 'b', price: '2' }), { days: '3' }, ['天数：1 → 3', '明细第1行：新增']],
  ['a deleted row', { watchers }, ({ lines }) => lines.pop(), {}, ['天数：1 → 空', '明细原第1行：已删除']],
  ['a field with a default', { defaults: { days: () => '3' } }, ({ main }) => (main.days = '7'), { days: '7' }, ['天数：3 → 7']],
  [
    'what a default is made of',
    { defaults: { days: page => page.formData.amount } },
    ({ main }) => (main.amount = '9'),
    { days: '9' },
    ['金额：100 → 9', '天数：100 → 9'],
  ],
  [
    'what a look-up reads',
    { doAfterGetData: async ({ formData, value }: any) => void (formData.large = await value.unknown()) },
    ({ main, lookups }) => (lookups.unknown = () => (main.unknown = '1')),
    {},
    ['大额：空 → 1'],
  ],
])('opens the request anew when a colleague changed %s, and says so', async (_, layout, change, values, changes) => {
  const opened = await open(layout)
  const { edit, submit, formData, said, main } = opened
  await edit({ note: '我的' })
  change(opened)
  main.readat = '1'
  expect([await submit(), said, formData]).toMatchObject([false, [lookAgain(...changes)], { ...values, note: '我的' }])
  expect([await submit(), main]).toMatchObject([true, { ...values, note: '我的' }])
})

it('tells fields of the same name apart', async () => {
  const { submit, said, main } = await open({ label: { total: '金额' } })
  Object.assign(main, { amount: '1', total: '100' })
  expect([await submit(), said]).toEqual([false, [lookAgain('金额：100 → 1', '金额：1 → 100')]])
})

it('takes in without a word what a colleague changed where he can see nothing of it, also while a question stood open', async () => {
  const large = ({ formData }: any) => (formData.days = formData.large)
  const { page, edit, submit, said, main } = await open({ hide: ['large', 'days'], watchers: { large }, submitBefore: confirm })
  await edit({ note: '我的' })
  main.large = '7'
  const { around } = page
  const answer = around.confirm.bind(around)
  around.confirm = async question => (await answer(question)) && !!(main.large = '8')
  expect([await submit(), said, main]).toMatchObject([true, ['确定?'], { large: '8', days: '8', note: '我的' }])
})

it('takes back what the first opening did to the page, and does not repeat what it said', async () => {
  function doAfterGetData({ formData, show, title, hideButton, hideHistory, alert }: any) {
    alert('请注意')
    if (num(formData.amount) > 500) return alert('金额较大')
    show('note', false)
    title('小额')
    hideButton('back')
    hideHistory()
  }
  const { page, submit, shown, said, main } = await open({ doAfterGetData })
  main.amount = '900'
  expect([await submit(), said]).toEqual([false, ['请注意', '金额较大', lookAgain('金额：100 → 900', '备注：原有')]])
  expect([shown().includes('note'), page.title, page.buttons, page.showsHistory]).toEqual([true, '试验', {}, true])
})

it('finds no news in a clock that goes on, and asks it again for what is stamped at the submission', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 4, 1, 9) })
  const stamp = (key: string) => async (page: any) => void (page.formData[key] = await page.value.serverTime())
  const layout = { defaults: { large: 'currentTime' }, doAfterGetData: stamp('note'), submitBefore: stamp('days') } as TrialLayout
  const { submit, said, main, lookups, ...opened } = await open(layout)
  lookups.serverTime = () => now()
  await opened.page.load()
  main.amount = '900'
  vi.setSystemTime(new Date(2024, 4, 1, 10))
  expect([await submit(), said, await submit()]).toEqual([false, [raised], true])
  vi.useRealTimers()
  expect(main).toMatchObject({ large: '09:00', note: '2024-05-01 09:00:00', days: '2024-05-01 10:00:00' })
})

describe('what the approver did', () => {
  it('is done again in its order, a button on what stands there by now', async () => {
    const action = ({ rows, formData }: any) => rows('lines').forEach((row: any) => (row.price = times(row.price, formData.amount)))
    const opened = await open({ buttonFn: { action }, watchers: { lines: addUp } })
    const { page, submit, formData, main, lines } = opened
    await addLine(opened, '先加')
    await addLine(opened, '又删')
    await page.press('action')
    await addLine(opened, '后加')
    await page.removeRow('lines', formData.lines[2])
    for (const amount of ['2', '3']) {
      main.amount = amount
      expect(await submit()).toBe(false)
      await opened.edit({ count: amount }, formData.lines[2])
    }
    expect([await submit(), main.total, lines]).toMatchObject([true, '23', [{ price: '3' }, { price: '15' }, { price: '5', count: '3' }]])
  })

  it('needs no second answer to a picker or a question, and sends nothing twice', async () => {
    const action = async ({ confirm, openPicker }: any) => (await confirm('换人?'), openPicker('owner'))
    const { page, submit, formData, main, said, calls } = await open({
      buttonFn: { action, note: ({ call }: any) => call('InvokingOaInterface', {}) },
    })
    const pick = (page.around.pick = vi.fn<() => Promise<any>>(async () => ({ owner: 'li', owner_name: '李四' })))
    await page.press('action')
    await page.press('note')
    main.amount = '900'
    expect([await submit(), said, formData.owner_name]).toEqual([false, ['换人?', raised], '李四'])
    expect([pick.mock.calls.length, calls.filter(([name]) => name === 'InvokingOaInterface').length]).toEqual([1, 1])
  })

  it('is one entry, and one round of look-ups, where he wrote a text letter by letter', async () => {
    const asked: string[] = []
    const { edit, submit, main, lookups } = await open({ watchers: { note: ({ formData, value }: any) => value.known(formData.note) } })
    for (const note of ['原', '原因', '原因：']) await edit({ note })
    lookups.known = note => void asked.push(note)
    main.amount = '900'
    expect([await submit(), asked, await submit(), main.note]).toEqual([false, ['原有', '原因：'], true, '原因：'])
  })

  it("leaves his attachment beside the colleague's", async () => {
    const { edit, submit, formData, main, said } = await open({})
    await edit({ attach: 'mine', attachFileList: [{ id: 'mine', name: '我的.pdf' }] })
    main.attach = 'theirs'
    expect([await submit(), said, formData.attachFileList]).toMatchObject([false, [lookAgain('附件：有变化')], [{ name: '我的.pdf' }]])
    expect([await submit(), main.attach]).toEqual([true, 'theirs,mine'])
  })

  it('finds the rows that a rule made, and the empty line of a table that has rows by now', async () => {
    const doAfterGetData = ({ rows, setRows }: any) => setRows('lines', [...rows('lines'), { name: '甲' }, { name: '乙' }])
    const made = await open({ doAfterGetData })
    await made.edit({ price: '7' }, made.formData.lines[2])
    made.lines.push({ id: 'b', name: '别人的' })
    expect([await made.submit(), await made.submit(), made.lines.at(-1)]).toMatchObject([false, true, { name: '乙', price: '7' }])

    const { edit, submit, formData, lines, names } = await open({ edit: ['lines'] })
    lines.pop()
    await submit()
    await edit({ name: '我的' }, formData.lines[0])
    lines.push({ id: 'b', name: '别人的' })
    expect([await submit(), await submit(), names()]).toEqual([false, true, ['别人的', '我的']])
  })

  it('stands where the colleague wrote, too, and he is told once what that was', async () => {
    const { edit, submit, formData, main, lines, said } = await open({})
    await edit({ amount: '200' })
    await edit({ price: '2' }, formData.lines[0])
    main.amount = '500'
    lines[0]!.price = '3'
    expect([await submit(), said]).toEqual([
      false,
      [`${mustLook}\n\n以下内容他人也作了修改，表单中保留了您的：\n明细的单价（他人改为3）\n金额（他人改为500）`],
    ])
    main.note = '别人的'
    expect([await submit(), said.at(-1), await submit(), main.amount, lines[0]!.price]).toEqual([
      false,
      lookAgain('备注：原有 → 别人的'),
      true,
      '200',
      '2',
    ])
  })

  it("is told of a colleague's long text in short, and without its markup", async () => {
    const { edit, submit, main, said } = await open({})
    await edit({ note: '我的' })
    main.note = `<p style="color: red">${'长'.repeat(500)}</p>`
    expect([await submit(), said]).toEqual([false, [expect.stringMatching(/（他人改为长{40}…）$/)]])
  })

  const small = (formData: any) => num(formData.amount) < 500
  it.each<[string, (page: any) => unknown, string]>([
    ['a field that is closed', ({ formData, edit }) => edit('kind', small(formData)), '类别'],
    ['a field that is hidden', ({ formData, show }) => show('kind', small(formData)), '类别'],
    ['an option that is not offered', ({ formData, narrowOptions }) => small(formData) || narrowOptions('kind', ['bill']), '类别'],
    ['a row that has gone', ({ formData, setRows }) => small(formData) || setRows('lines', []), '明细的单价'],
  ])('is not put into %s, and he is told so', async (_, doAfterGetData, label) => {
    const { edit, submit, formData, main, lines, said } = await open({ edit: ['kind', 'note', 'lines.price'], doAfterGetData })
    await edit({ kind: 'cash', kind_name: '现金', note: '我的' })
    await edit({ price: '2' }, formData.lines[0])
    main.amount = '900'
    expect([await submit(), said]).toEqual([
      false,
      [expect.stringMatching(`^${mustLook}\n\n您填写的以下内容未能保留：\n${label}\n\n以下内容有变化`)],
    ])
    const stored = label === '类别' ? [undefined, '2'] : ['cash', '1']
    expect([await submit(), main.note, main.kind, lines[0]!.price]).toEqual([true, '我的', ...stored])
  })

  it('is not written over by a rule that was held up in the new opening, also where his update has stored it', async () => {
    const doAfterGetData = async ({ formData, value }: any) => void (formData.amount = await value.usual())
    const submitBefore = [({ formData, update }: any) => update.store(formData.amount), confirm]
    const { edit, submit, main, lookups } = await open({ doAfterGetData, submitBefore }, 'cancelled')
    await edit({ amount: '900' })
    expect([await submit(), main.amount]).toEqual([false, '900'])
    main.note = '别人的'
    lookups.usual = () => Promise.reject(silence)
    expect(await submit()).toBe(false)
    lookups.usual = () => '100'
    expect([await submit(), await submit(), main.amount]).toEqual([false, true, '900'])
  })

  it('is not lost to a look-up that fails in the new opening', async () => {
    const doAfterGetData = async ({ value, edit }: any) => (await value.rights(), edit('days'))
    const { edit, submit, main, lookups, said } = await open({ doAfterGetData })
    await edit({ days: '3' })
    main.amount = '900'
    lookups.rights = () => Promise.reject(silence)
    expect([await submit(), said.at(-1)]).toEqual([false, '表单数据未能完整加载，请稍后再试'])
    await edit({ note: '我的' })
    delete lookups.rights
    expect([await submit(), said.at(-1), await submit(), main]).toMatchObject([false, raised, true, { days: '3', note: '我的' }])
  })
})

describe.each(['save lost', 'refused'] as const)('after an attempt that ended as %s', end => {
  const stamp = ({ formData }: any) => (formData.note += '，同意')
  const action = ({ rows }: any) => rows('lines').forEach((row: any) => (row.price = times(row.price, 2)))
  const doAfterGetData = ({ rows, setRows }: any) => setRows('lines', [...rows('lines'), { name: '手续费', price: '1' }])

  it('its rows keep their ids, and nothing that it saved counts twice', async () => {
    const opened = await open({ doAfterGetData, buttonFn: { action }, submitBefore: stamp }, end)
    const { page, submit, formData, main, lines } = opened
    await addLine(opened, '我的')
    await page.press('action')
    await page.removeRow('lines', formData.lines[0])
    expect(await submit()).toBe(false)
    main.amount = '900'
    expect([await submit(), await submit(), main.note]).toEqual([false, true, '原有，同意'])
    expect(lines.map(({ id, name, price }) => `${id} ${name} ${price}`)).toEqual(['new0 手续费 2', 'new1 我的 10'])
  })

  it('what a colleague does to its rows holds', async () => {
    const opened = await open({}, end, 'refused')
    const { submit, lines } = opened
    await addLine(opened, '甲')
    await addLine(opened, '乙')
    expect([await submit(), await submit()]).toEqual([false, false])
    lines.splice(1, 1)
    lines[1]!.price = '8'
    expect([await submit(), await submit(), lines]).toMatchObject([false, true, [{ id: 'a' }, { id: 'new1', name: '乙', price: '8' }]])
  })
})

describe.each([true, false])('what a refused attempt has saved belongs to the request, also if it was read at once: %s', isRead => {
  it.each<[string, (server: Opened) => unknown, string, string[], string]>([
    ['deletes the line', ({ lines }) => lines.pop(), '明细原第2行：已删除', ['原有 1'], '900'],
    [
      'puts another line in its place',
      ({ lines }) => lines.splice(1, 1, { id: 'b', name: '别人的', price: '8' }),
      '明细第2行：新增\n明细原第2行：已删除',
      ['原有 1', '别人的 8'],
      '900',
    ],
    ['corrects the line', ({ lines }) => (lines[1]!.price = '8'), '明细第2行的单价：5 → 8', ['原有 1', '我的 8'], '900'],
    ['puts the field back', ({ main }) => (main.amount = '100'), '金额（他人改为100）', ['原有 1', '我的 5'], '900'],
  ])('a colleague %s', async (_, change, told, rows, amount) => {
    const opened = await open({}, 'refused')
    const { page, edit, submit, said, main, lines } = opened
    const { around } = page
    const request = around.request.bind(around)
    await edit({ amount: '900' })
    await addLine(opened, '我的')
    let isRefused = false
    around.request = (endpoint, body) => {
      isRefused ||= endpoint === 'submitWorkflow'
      return isRefused && !isRead && endpoint === 'getBusinessInfo' ? Promise.reject(silence) : request(endpoint, body)
    }
    expect(await submit()).toBe(false)
    around.request = request
    change(opened)
    expect([await submit(), said]).toEqual([false, [expect.stringContaining(told)]])
    expect([await submit(), main.amount, lines.map(({ name, price }) => `${name} ${price}`)]).toEqual([true, amount, rows])
  })
})

it.each(['submit', 'back'] as const)(
  "takes a colleague's row for none that a refused attempt has added and he has deleted: %s",
  async what => {
    const submitBefore = ({ rows, setRows }: any) => setRows('lines', [...rows('lines'), { name: '手续费', price: '5' }], 'delete')
    const { page, submit, said, lines, names } = await open({ submitBefore }, 'refused')
    const { around } = page
    const { request } = around
    around.request = (endpoint, body) => {
      if (endpoint === 'submitWorkflow') around.request = () => Promise.reject(silence)
      return request(endpoint, body)
    }
    expect([await submit(), names()]).toEqual([false, ['原有', '手续费']])
    around.request = request
    lines.splice(1, 1, { id: 'b', name: '运费', price: '9' })
    const decide = () => (what === 'back' ? page.submission.back('有误') : submit())
    expect([await decide(), said]).toEqual([false, [expect.stringContaining('明细第2行：新增')]])
    expect([await decide(), names()]).toEqual([true, ['原有', '运费', ...(what === 'back' ? [] : ['手续费'])]])
  },
)

it("keeps what he entered beside a colleague's new row when the save before never arrived", async () => {
  const opened = await open({}, 'save dropped')
  const { submit, said, lines, names } = opened
  await addLine(opened, '我的')
  expect(await submit()).toBe(false)
  lines.push({ id: 'b', name: '别人的', price: '2' })
  expect([await submit(), said, await submit(), names()]).toEqual([false, [lookAgain('明细第2行：新增')], true, ['原有', '别人的', '我的']])
})

it("takes a value that it saved itself some attempts ago for a colleague's", async () => {
  const { edit, submit, said, main } = await open({}, 'refused', 'refused', 'refused')
  for (const amount of ['900', '100', '100']) await edit({ amount }).then(() => submit())
  main.amount = '900'
  expect([await submit(), said]).toEqual([false, [expect.stringContaining('金额（他人改为900）')]])
})

describe("what the page's own updates wrote", () => {
  const count = ({ update }: any) => update.count()

  it('holds nothing up and is not written over, also when a question follows', async () => {
    const { submit, said, main } = await open({ hide: ['days'], submitBefore: [count, confirm] }, 'refused')
    expect([await submit(), await submit(), said, main.days]).toEqual([false, true, ['确定?', '确定?'], '2'])
  })

  it("does not hide a colleague's change", async () => {
    const doAfterGetData = [count, ({ formData }: any) => (formData.total = formData.amount)]
    const { submit, said, main } = await open({ hide: ['days'], doAfterGetData })
    main.amount = '900'
    expect([await submit(), said, await submit(), main.total]).toEqual([
      false,
      [lookAgain('金额：100 → 900', '合计：100 → 900')],
      true,
      '900',
    ])
  })
})

it('reads the request again after a question, before the rule goes on', async () => {
  const submitBefore = async (page: any) => (await confirm(page), page.update.count())
  const { page, submit, said, main, formData } = await open({ submitBefore })
  page.around.confirm = async () => !!(main.amount = '900')
  expect([await submit(), said, formData.amount, main.days]).toEqual([false, [raised], '900', undefined])
  expect(await submit()).toBe(true)
})

it.each<[string, TrialLayout['submitBefore']]>([
  ['the save', ({ value }: any) => value.slow()],
  ['an update', async ({ value, update }: any) => (await value.slow(), update.count())],
])('reads the request again between the look-ups of the last checks and %s', async (_, submitBefore) => {
  const { edit, submit, said, main, lookups, formData } = await open({ submitBefore })
  await edit({ note: '我的' })
  lookups.slow = () => (main.amount = '900')
  expect([await submit(), said, formData.amount, main.note, main.days]).toEqual([false, [raised], '900', '原有', undefined])
  expect(await submit()).toBe(true)
})

it('reads the request again when it was read beside calls that take their time', async () => {
  const { page, submit, said, main, lookups } = await open({ doAfterGetData: ({ value }: any) => value.unknown() })
  main.readat = '1'
  lookups.unknown = () => ((main.amount = '900'), '')
  expect([await submit(), said]).toEqual([false, [raised]])

  const { around } = page
  const request = around.request.bind(around)
  around.request = async (endpoint, body) => {
    if (endpoint !== 'getFlowApproveRecords') return request(endpoint, body)
    await new Promise(resolve => setTimeout(resolve, 20))
    main.amount = '100'
    throw silence
  }
  expect([await submit(), said.at(-1)]).toEqual([false, expect.stringContaining('金额：900 → 100')])
})

it('does not go on when a rule passes over the end of its question', async () => {
  const { page, submit, said, main } = await open({ submitBefore: (page: any) => onAnyFailure(confirm(page), undefined) })
  page.around.confirm = async () => !!(main.amount = '900')
  expect([await submit(), said, await submit()]).toEqual([false, [raised], true])
})

it("heeds a colleague's change that shows when a repeated save is checked", async () => {
  const { page, edit, submit, said, main } = await open({}, 'save lost')
  await edit({ note: '我的' })
  await submit()
  await edit({ note: '再改' })
  const { around } = page
  const request = around.request.bind(around)
  around.request = (endpoint, body) => (endpoint.startsWith('save') && (main.amount = '900'), request(endpoint, body))
  expect([await submit(), said]).toEqual([false, [raised]])
})

it('neither opens the request anew for a column that the form does not know, nor writes it back', async () => {
  function submitBefore({ formData, keep, refuse }: any) {
    if (formData.amount === '80') return
    keep(() => (formData.amount = '80'))
    refuse('金额已核减')
  }
  const { submit, said, main } = await open({ submitBefore })
  main.readat = '1'
  expect(await submit()).toBe(false)
  main.readat = '2'
  expect([await submit(), said, main]).toMatchObject([true, ['金额已核减'], { amount: '80', readat: '2' }])
})

it('gives the id of a row that it saved to no other row', async () => {
  const doAfterGetData = ({ formData, rows, setRows }: any) =>
    num(formData.amount) > 500 && setRows('lines', [...rows('lines'), { name: '手续费' }])
  const opened = await open({ doAfterGetData }, 'refused')
  const { submit, main, lines } = opened
  await addLine(opened, '我的')
  await submit()
  lines[1]!.voucher = '凭证'
  main.amount = '900'
  expect([await submit(), await submit(), lines.length]).toEqual([false, true, 3])
  expect(lines.find(({ name }) => name === '手续费')!.voucher).toBeUndefined()
})
