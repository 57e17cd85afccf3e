import { afterAll, describe, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const rating = '8a8ad0a03dac251a013db0f699543807'
const takingOver = '8a8acee2802163020180262cf35d4e5e'
const reading = '8a8ad0de678c1f9b0167a06c45a11e69'
const refuse = () => Promise.reject(new Error('refused'))

const record = (id: string, checkman: string, more = {}) => ({
  id,
  checkindex: id,
  checkman,
  checkmanname: '张三',
  othercheck: '8',
  finalnum: '8',
  remark1: '达标',
  hrcheck: '',
  hrremark: '',
  ...more,
})
const usual = {
  kpiRecords: () => [record('a', 'other'), record('b', 'me'), record('unplanned', 'me'), record('c', 'me')],
  checkPlan: () => ['a', 'b', 'c'].map(checkindex => ({ checkindex })),
}
async function open(layout: string, { lookups, ...script }: NonNullable<Parameters<typeof openLayout>[2]> = {}) {
  const opened = await openLayout(form, layout, {
    main: { reqman: 'rated', yearmonth: '2024-05' },
    ...script,
    lookups: { ...usual, ...lookups },
  })
  const asked = (wanted: string) => opened.calls.filter(([endpoint]) => endpoint === wanted).map(([, body]) => body)
  return { ...opened, asked, writes: () => asked('updateTableRecordBySql').map(({ queryName, params }) => [queryName, ...params]) }
}

it.each([
  ['8a8acea864631056016469422acb29e4', 'required'],
  ['8a8ad0de646394d60164a65245ce2b85', 'required'],
  ['other', 'open'],
])("opens the rater's planned rows and hides the other scores: type %s", async (bprrylx, remark) => {
  const { page, formData } = await open(rating, { lookups: { totals: () => [{ bprrylx }] } })
  const states = formData.resultList_2.map((row: object) =>
    page.sheet
      .cells('resultList_2', row)
      .filter(({ key }) => key === 'othercheck' || key === 'remark1')
      .map(({ isHidden, disabled, required }) => (isHidden ? 'hidden' : disabled ? 'closed' : required ? 'required' : 'open')),
  )
  expect(states).toEqual([
    ['hidden', 'closed'],
    ['required', remark],
    ['hidden', 'closed'],
    ['required', remark],
  ])
})

it.each([
  ['1', { hrcheck: '0' }, { hrcheck: '8', hrremark: '达标' }],
  ['1', { hrcheck: '6', hrremark: '核减' }, { hrcheck: '6', hrremark: '核减' }],
  ['0', { hrcheck: '0' }, { hrcheck: '', hrremark: '' }],
])('shows the totals and the check of human resources, and saves neither: flag %s, %j', async (hrsubmit, stored, row) => {
  const { formData, submit, saved, writes } = await open(reading, {
    lookups: {
      totals: () => [{ hrsubmit, totalnum: 92, checknum: 88, selfnum: 95, addnum: 2 }],
      kpiRecords: () => [record('a', 'me', stored)],
      companyScore: () => [{ comscore: 90 }],
    },
  })
  expect(formData).toMatchObject({ finaltotalnum: '92', hrtotalnum: '90', otherchecktotal: '88', selfnum: '95', companyscore: '90' })
  expect(formData.resultList_2).toMatchObject([row])
  expect([await submit(), saved, writes()]).toEqual([true, [], []])
})

it('asks about each own score of 0 or less, and writes nothing when one is taken back', async () => {
  const { edit, formData, submit, said, writes } = await open(rating, { confirms: message => message.startsWith('第2行') })
  await edit({ othercheck: '0' }, formData.resultList_2[1])
  await edit({ othercheck: '-2' }, formData.resultList_2[3])
  expect([await submit(), writes()]).toEqual([false, []])
  expect(said).toEqual([2, 4].map(n => `第${n}行张三评分存在<=0的值，确定是否进行提交？`))
})

it('tests the remark again by the type that the form holds', async () => {
  const main = { bprrylx: '8a8acea864631056016469422acb29e4' }
  const { edit, formData, submit, said } = await open(rating, { main, lookups: { totals: () => [{ bprrylx: '' }] } })
  await edit({ remark1: '' }, formData.resultList_2[3])
  expect([await submit(), said]).toEqual([false, ['第4行张三未输入评分说明']])
})

it.each(['checkIns', 'kpiRecords', 'checkPlan', 'setExtraPoints', 'rate', 'addUp'])('submits nothing when %s is refused', async name => {
  const { submit, asked } = await open(rating, { lookups: { [name]: refuse } })
  expect([await submit(), asked('submitWorkflow')]).toEqual([false, []])
})

const checkIn = () => [{ checkindex: 'a', othercheck: '7', remark: '' }]

it('takes over and submits a returned request although the server does not compare it with other months', async () => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { submit, writes } = await open(rating, { lookups: { checkIns: checkIn, filedForOthers: refuse }, endpoints })
  expect([writes(), await submit()]).toEqual([[['takeOver', 'a', '7', '', ['7'], ['']]], true])
})

it.each([
  [rating, 'takeOver'],
  [takingOver, 'takeOverUnchecked'],
  [takingOver, 'setTotals'],
])('shows rows and totals at %s although %s is refused on opening, and submits nothing', async (layout, name) => {
  const lookups = { checkIns: checkIn, sums: () => [{}], totals: () => [{ totalnum: 92 }], [name]: refuse }
  const { formData, submit } = await open(layout, { lookups })
  expect([formData.resultList_2.length, formData.finaltotalnum, await submit()]).toEqual([4, '92', false])
})

it.each([rating, takingOver])('writes nothing for somebody who only reads the request at %s', async layout => {
  const lookups = { checkIns: checkIn, sums: () => [{}] }
  const { formData, writes } = await open(layout, { lookups, endpoints: { getApprovalTodoList: () => [] } })
  expect([formData.resultList_2.length, writes()]).toEqual([4, []])
})

it('keeps what the rater entered when the check-ins are taken over only on submitting', async () => {
  let attempts = 0
  const { edit, formData, submit, writes } = await open(rating, { lookups: { checkIns: checkIn, takeOver: () => attempts++ || refuse() } })
  await edit({ othercheck: '9', remark1: '超额' }, formData.resultList_2[1])
  expect(await submit()).toBe(true)
  expect(writes()).toContainEqual(['rate', 'b', 'me', '9', '8', '超额'])
})

it('shows the totals and submits where nobody rates, although the rows are refused', async () => {
  const { formData, submit } = await open(reading, { lookups: { kpiRecords: refuse, totals: () => [{ totalnum: 92 }] } })
  expect([formData.finaltotalnum, await submit()]).toEqual(['92', true])
})

it.each(['totals', 'kpiRecords', 'checkPlan'])('submits where nobody rates, although %s gets no reply', async name => {
  const { submit } = await open(reading, { lookups: { [name]: () => Promise.reject(silence) } })
  expect(await submit()).toBe(true)
})

it('still has its rows at a second attempt', async () => {
  let attempts = 0
  const { edit, formData, submit, writes } = await open(rating, { endpoints: { saveLayoutBusinessInfo: () => attempts++ || refuse() } })
  await edit({ addnum: '2' })
  expect(await submit()).toBe(false)
  await edit({ othercheck: '9' }, formData.resultList_2[1])
  expect(await submit()).toBe(true)
  expect(writes().slice(4)).toEqual([
    ['setExtraPoints', '2'],
    ['rate', 'b', 'me', '9', '8', '达标'],
    ['rate', 'c', 'me', '8', '8', '达标'],
    ['addUp'],
  ])
})

it('reads "undefined" in a check-in as nothing, and missing sums and extra points as 0', async () => {
  const checkIns = () => ['a', 'undefined', ''].map(checkindex => ({ checkindex, othercheck: 'undefined', remark: null }))
  const { submit, writes } = await open(takingOver, { lookups: { checkIns, sums: () => [{ othercheck: null, finalnum: null }] } })
  await submit()
  expect(writes()).toEqual([
    ['takeOverUnchecked', 'a', '', '', [''], ['']],
    ['setTotals', '0', '0'],
    ['setTotal', '0'],
  ])
})

describe('against the stand-in', () => {
  const backend = makeBackend(form)
  afterAll(() => backend.close())
  const { db } = backend
  const sample = async (layoutid: string) => (await openSample(backend, { table: form.table, layoutid }, (_, call) => call())).page
  const scores = (id: string) =>
    db.all('select othercheck from uf_check_flowdetail where requestid = ? order by sno', id).map(({ othercheck }) => othercheck)

  it('takes over the check-in filed last, but not into a record that somebody has rated', async () => {
    const { requestid, sheet } = await sample(takingOver)
    expect(scores(requestid)).toEqual([36, 27, 27])
    expect(sheet.formData.resultList_2[1].remark1).toBe('一笔回款逾期')
    expect(sheet.formData).toMatchObject({ finaltotalnum: '92', otherchecktotal: '90', companyscore: '90' })
  })

  it.each([
    ['what was taken over before', {}, 21],
    ["a rater's score", { othercheck: 24 }, 24],
    ["a rater's remark", { remark: '核实无误' }, 27],
  ])('takes over a corrected check-in in place of %s', async (_, given, score) => {
    db.define('begin')
    const { requestid } = await sample(rating)
    const [checkIn] = db.all("select * from uf_check_in where requestid = 'check-in-later'")
    const [request] = db.all("select * from requestbase where id = 'check-in-later'")
    db.insert('requestbase', [{ ...request, id: 'corrected', createdate: '2099-01-01' }])
    db.insert('uf_check_in', [{ ...checkIn, requestid: 'corrected', othercheck: 21 }])
    for (const [column, value] of Object.entries(given))
      db.run(`update uf_check_flowdetail set ${column} = ? where requestid = ? and sno = 2`, value, requestid)
    await sample(rating)
    expect(scores(requestid)[1]).toBe(score)
    db.define('rollback')
  })

  const correctedMonth = '流程曾被退回，考核月份可能已更正，请核对评分'
  it.each([
    ['退回', '2020-01', {}, 27, [correctedMonth]],
    ['退回', '2020-01', { othercheck: 20 }, 20, []],
    ['退回', '2020-01', { checkman: 'another' }, 27, []],
    ['退回', '2020-02', {}, 27, [correctedMonth]],
    ['退回', '2020-02', { finalnum: 20 }, 27, []],
    ['提交', '2020-01', {}, 27, []],
  ])('after "%s" and with the month %s, a rater with %j has the score %d', async (logtypename, yearmonth, given, score, words) => {
    db.define('begin')
    const { requestid } = await sample(rating)
    db.run('update uf_check_flowmain set yearmonth = ? where requestid = ?', yearmonth, requestid)
    const [checkIn] = db.all("select * from uf_check_in where requestid = 'check-in-later'")
    const [request] = db.all("select * from requestbase where id = 'check-in-later'")
    db.insert('requestbase', [{ ...request, id: 'january' }])
    db.insert('uf_check_in', [{ ...checkIn, requestid: 'january', yearmonth: '2020-01', othercheck: 12 }])
    for (const [column, value] of Object.entries(given))
      db.run(`update uf_check_flowdetail set ${column} = ? where requestid = ? and sno = 2`, value, requestid)
    const records = [{ foperateid: 'other', logtypename }]
    const { told } = await openSample(backend, { table: form.table, layoutid: rating }, async (endpoint, call) =>
      endpoint === 'getFlowApproveRecords' ? { code: 200, msg: '', data: { records } } : call(),
    )
    expect([scores(requestid)[1], told]).toEqual([score, words])
    db.define('rollback')
  })

  it('keeps, and adds up, what another rater stored meanwhile', async () => {
    const page = await sample(rating)
    const { requestid } = page
    expect(scores(requestid)).toEqual([null, 27, 24])
    db.run('update uf_check_flowdetail set othercheck = 20.1, finalnum = 20.1 where requestid = ? and sno = 3', requestid)
    await page.change(data => {
      data.addnum = '3'
      Object.assign(data.resultList_2[0], { othercheck: '35.2', remark1: '差两个点' })
    })
    expect(await page.submission.submit('同意')).toBe(true)
    expect(scores(requestid)).toEqual([35.2, 27, 20.1])
    expect(db.get('select totalnum, checknum from uf_check_flowmain where requestid = ?', requestid)).toEqual({
      totalnum: 86.1,
      checknum: 82.3,
    })
  })
})
