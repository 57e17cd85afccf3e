import { describe, expect, it } from 'vitest'
import {
  anyOf,
  atMost,
  cascade,
  choose,
  compute,
  currentReviewer,
  defineForm,
  field,
  fillFrom,
  given,
  isYes,
  labelBy,
  type Layout,
  link,
  minLength,
  needRows,
  nodeOpinions,
  onRefusalOnly,
  plus,
  refuseAnswers,
  refuseIfFound,
  requireWhen,
  rowsMinLength,
  showBy,
  showWhen,
  stampTime,
  sumColumns,
  yesNoLists,
} from '..'
import { openLayout, silence } from '../testing'

const fields = {
  kind: field.checks('类型'),
  urgent: field.yesNo('加急'),
  city: field.select('城市', 'cities'),
  reason: field.text('原因'),
  objname: field.text('姓名'),
  total: field.number('合计'),
  fee: field.number('费用'),
  reviewer: field.person('审核人'),
  lines: field.table('明细', { amount: field.number('金额'), count: field.number('数量') }),
}
type Trial = Layout<typeof fields>
const open = (layout: Trial, script?: Parameters<typeof openLayout>[2]) =>
  openLayout(defineForm('uf_trial', fields).workflow('w', '试验', { one: layout }), 'one', script)
const firstNode = 'a'.repeat(32)
const refused = () => {
  throw new Error('refused')
}

describe('display', () => {
  const cases = { a: ['reason', 'fee'], [anyOf('b', 'c')]: 'fee', d: 'total' } as const
  it.each([
    ['a', ['city'], ['reason', 'fee']],
    ['c', ['city'], ['fee']],
    ['b,d', ['city'], ['total', 'fee']],
    ['ab', ['city'], ['city']],
    ['', [], ['city']],
    ['x', 'keep', ['city', 'reason', 'total', 'fee']],
  ] as const)('shows by the value %j, otherwise %j', async (kind, otherwise, keys) => {
    const layout: Trial = { show: ['city', 'reason', 'total', 'fee'], watchers: { kind: showBy('kind', cases, otherwise) } }
    const { shown } = await open(layout, { main: { kind } })
    expect(shown()).toEqual(keys)
  })

  it('follows an answer both ways', async () => {
    const { shown, edit, page } = await open({
      show: ['reason', 'fee'],
      edit: ['reason', 'fee'],
      watchers: {
        urgent: [showWhen('urgent', isYes, 'reason', 'fee'), requireWhen('urgent', isYes, ['reason'])],
        kind: labelBy('kind', { a: { fee: '运费' } }, { fee: '杂费', 'lines.count': '件数' }),
      },
    })
    const labels = () => ['fee', 'lines.count'].map(key => page.sheet.item(key).label)
    await edit({ urgent: yesNoLists.standard.yes, kind: 'a' })
    expect([shown(), labels()]).toEqual([['reason!'], ['运费', '件数']])
    await edit({ urgent: '', kind: 'b' })
    expect([shown(), labels(), page.sheet.item('reason').required]).toEqual([['fee?'], ['杂费', '件数'], false])
  })

  it('empties a dependent choice when the approver changes its parent, not at opening', async () => {
    const { formData, edit, page } = await open(
      { edit: ['city'], watchers: { kind: cascade('kind', 'city', 'clear') } },
      {
        main: { kind: 'a', city: 'a1', city_name: '苏州' },
        endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: `${pid}1`, objname: '' }] }) },
      },
    )
    expect(formData.city).toBe('a1')
    await edit({ kind: 'b' })
    expect([formData.city, formData.city_name, page.sheet.item('city').list![0]!.id]).toEqual(['', '', 'b1'])
  })
})

describe('checks', () => {
  const line = (count: string, n: number) => ({ id: `r${n}`, product: '漆', count })
  it.each<[string, Trial['submitBefore'], passes: object, fails: object, said?: string]>([
    ['given', given(['reason', 'fee'], '不行'), { main: { reason: 'x', fee: 0 } }, { main: { reason: 'x' } }],
    ['minLength', minLength('reason', 3, '不行'), { main: { reason: '一二三' } }, { main: { reason: '一二' } }],
    ['atMost', atMost('fee', 20, '不行'), { main: { fee: '20' } }, { main: { fee: '100' } }],
    ['refuseAnswers', refuseAnswers({ city: 'x', kind: 'no' }, '不行'), { main: { kind: 'none' } }, { main: { kind: 'a,no' } }],
    ['needRows', needRows('lines', '不行'), { tables: { lines: [line('', 0)] } }, {}],
    ['rowsMinLength', rowsMinLength('lines', 'count', 2, n => `第${n}行`), {}, { tables: { lines: ['10', '1', ''].map(line) } }, '第2行'],
    ['refuseIfFound', refuseIfFound(({ find }) => find.person('p'), '不行'), {}, { lookups: { person: () => [{ id: 'p' }] } }],
  ])('%s', async (_, submitBefore, passes, fails, message = '不行') => {
    expect(await (await open({ submitBefore }, passes)).submit()).toBe(true)
    const { submit, said } = await open({ submitBefore }, fails)
    expect([await submit(), said]).toEqual([false, [message]])
  })
})

describe('filling', () => {
  it.each([
    ['a record', () => [{ id: 'u', objname: '甲' }], '甲'],
    ['none', () => [], '原'],
    ['a refusal', refused, '原'],
  ])('fills from %s', async (_, unitOf, objname) => {
    const doAfterGetData: Trial['doAfterGetData'] = fillFrom(
      async ({ find }) => (await onRefusalOnly(find.unitOf('p'), undefined))?.map(({ objname }) => ({ objname })),
      'objname',
    )
    const { formData } = await open({ doAfterGetData }, { main: { objname: '原' }, lookups: { unitOf } })
    expect(formData.objname).toBe(objname)
  })

  it('notes reviewer, superior, opinions and the time', async () => {
    const { formData, submit } = await open(
      {
        doAfterGetData: [
          currentReviewer('reviewer', 'fee', 'higherLevelM2'),
          nodeOpinions({ objname: 'b'.repeat(32), reason: firstNode }, 'unquoted'),
        ],
        submitBefore: stampTime('city', 'server'),
      },
      {
        main: { objname: '原' },
        lookups: { higherLevelM2: id => id === 'me' && 80, serverTime: () => '2024-03-01 09:05:00' },
        endpoints: { getApproveLogByRequestIdAndNodeId: ({ nodeid }) => (nodeid === firstNode ? "'同意'" : refused()) },
      },
    )
    expect(await submit()).toBe(true)
    const written = { reviewer: 'me', reviewer_name: '张三', fee: '80', objname: '原', reason: '同意', city: '2024-03-01 09:05:00' }
    expect(formData).toMatchObject(written)
  })

  it.each<[string, Trial['doAfterGetData'], written: object]>([
    ['cascade', cascade('kind', 'city'), {}],
    ['choose', page => choose(page, 'city', 'new'), { city: 'new', city_name: '' }],
    ['choose, of what was chosen', page => choose(page, 'city', 'old'), {}],
    ['currentReviewer', currentReviewer('reviewer', 'fee', 'higherLevel'), {}],
    [
      'currentReviewer, but not of another',
      [page => page.clear('reviewer'), currentReviewer('reviewer', 'fee', 'higherLevel')],
      { fee: '' },
    ],
    ['nodeOpinions', nodeOpinions({ reason: firstNode }), {}],
  ])('%s without a reply keeps what is stored and holds nothing up', async (_, doAfterGetData, written) => {
    const main = { kind: 'a', city: 'old', city_name: '苏州', reviewer: 'me', fee: '70', reason: '原' }
    const lost = () => Promise.reject(silence)
    const endpoints = { getUnderSelectCodeInfoByPidList: lost, getSingleFieldBySql: lost, getApproveLogByRequestIdAndNodeId: lost }
    const { formData, submit } = await open({ doAfterGetData }, { main, endpoints })
    expect([await submit(), formData]).toMatchObject([true, { ...main, ...written }])
  })

  it('computes exactly, and saves nothing for a request that was only opened', async () => {
    const { formData, edit, page } = await open(
      {
        watchers: {
          lines: sumColumns('lines', { amount: 'total' }),
          total: compute('fee', ['total', 'total'], plus, 2),
        },
      },
      {
        main: { total: '0.30', fee: '0.60' },
        tables: { lines: ['0.1', '0.2'].map(amount => ({ id: amount, amount })) },
      },
    )
    expect(page.changes()).toEqual([])
    await edit({ amount: '1' }, formData.lines[0])
    expect(formData).toMatchObject({ total: '1.2', fee: '2.40' })
  })
})

it('keeps addresses and texts from becoming markup', () => {
  expect(link('/a?b=1&c="><img', '<b>')).toBe('<a href="/a?b=1&amp;c=&quot;&gt;&lt;img">&lt;b&gt;</a>')
})

/** The compiler refuses every key that the form lacks. */
export const misspelt: Trial[] = [
  // @ts-expect-error
  { watch: showBy('kinds', { a: 'fee' }) },
  // @ts-expect-error
  { watch: showBy('kind', { a: 'fee', b: ['lines.count', 'fees'] }) },
  // @ts-expect-error
  { watch: showBy('kind', { a: 'fee' }, ['fees']) },
  // @ts-expect-error
  { watch: showWhen('kind', 'a', 'fee', ['fees']) },
  // @ts-expect-error
  { watch: labelBy('kind', { a: { fee: '' }, b: { fees: '' } }) },
  // @ts-expect-error
  { watch: cascade('kind', ['city', 'town']) },
  // @ts-expect-error
  { watch: given(['fee', 'fees'], '') },
  // @ts-expect-error
  { watch: needRows('line', '') },
  // @ts-expect-error
  { watch: rowsMinLength('lines', 'counts', 1, String) },
  // @ts-expect-error
  { watch: sumColumns('lines', { amount: 'totals' }) },
  // @ts-expect-error
  { watch: sumColumns('lines', { amounts: 'total' }) },
  // @ts-expect-error
  { watch: currentReviewer('reviewer', 'level', 'higherLevel') },
  // @ts-expect-error
  { watch: fillFrom(({ find }) => find.unitOf('p'), 'objname') },
]
