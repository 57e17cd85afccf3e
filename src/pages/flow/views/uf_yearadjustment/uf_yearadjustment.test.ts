import { afterAll, expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const layoutid = '8a8ad0de67a0b5170167a6db321d5a8f'
const backend = makeBackend(form)
afterAll(() => backend.close())

it('writes the live budgets alone, and adds once however often it is submitted', async () => {
  const refused = { code: 500, msg: '', data: null }
  for (const goesThrough of [false, true]) {
    const { page } = await openSample(backend, { table: form.table, layoutid }, async (endpoint, call) =>
      endpoint === 'submitWorkflow' && !goesThrough ? refused : call(),
    )
    expect(await page.submission.submit('同意')).toBe(goesThrough)
  }
  const stored = (table: string, item: string, columns = 'totaolamount, nov, dece') =>
    backend.db.all(`select ${columns} from ${table} where secondmemu = ? order by rowid`, item).map(row => Object.values(row).join(' '))
  expect(stored('uf_yearmanagefee_1_data', 'office')).toEqual(['49500 4000 5500', '48000 4000 4000', '48000 4000 4000'])
  expect(stored('uf_yearmanagefee_2_data', 'rent')).toEqual(['111000 9000 12000', '108000 9000 9000', '108000 9000 9000'])
  expect(stored('uf_yearprovince_data', 'promotion', 'totaolamount, dece, groupover')).toEqual([
    '380000 50000 30000',
    '360000 30000 10000',
    '360000 30000 10000',
  ])
})

it("has a province's supplement added once, at its latest value, also when the request was returned and corrected", async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  const { db } = backend
  const { requestid, currentnode } = backend.sample(form.table, layoutid)
  db.run('delete from requeststep where nodeid = ? and requestid <> ?', currentnode, requestid)
  const line = `requestid = '${requestid}' and types = 'yx'`
  const { province, year } = db.get('select province, year from uf_yearprovince_data')!
  db.insert('uf_yearprovince_data', [{ province, year, secondmemu: 'rent' }])
  const supplements = () => db.all('select groupover from uf_yearprovince_data order by rowid').map(({ groupover }) => groupover)

  for (const [correction, expected] of [
    ['', [30000, 10000, 10000, null]],
    [`update uf_yearadjustment_zb set jan = jan - 1000, feb = feb + 1000 where ${line}`, [30000, 10000, 10000, null]],
    [`update uf_yearadjustment_zb set groupover = 15000.1 where ${line}`, [25000.1, 10000, 10000, null]],
    // New Year has come: the row that was booked is last year's.
    ["update uf_yearprovince_data set year = year + 2 * (rowid = 3) - 1 where secondmemu = 'promotion'", [10000, 10000, 25000.1, null]],
    [`update uf_yearadjustment_zb set secondmemu = 'rent' where ${line}`, [10000, 10000, 10000, 15000.1]],
    [`delete from uf_yearadjustment_zb where requestid = '${requestid}'`, [10000, 10000, 10000, 0]],
  ] as const) {
    db.define(correction)
    const { page } = await openSample(backend, { table: form.table, layoutid }, (_, call) => call())
    expect([await page.submission.submit('同意'), supplements()], correction).toEqual([true, expected])
    await backend.as('clerk').call('backFlow', { requestid })
  }
})

it('leaves no supplement booked when it is returned after a refusal, and tells who must correct the budgets', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  const supplement = () => backend.db.get('select groupover from uf_yearprovince_data order by rowid')!.groupover
  const before = supplement()
  const { page, told } = await openSample(backend, { table: form.table, layoutid }, (_, call) => call())
  backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'refuse' : undefined)
  expect([await page.submission.submit('同意'), supplement() > before]).toEqual([false, true])
  expect([await page.submission.back('金额有误'), told.at(-1)]).toEqual([
    false,
    expect.stringMatching(/请联系相关人员更正：\n.*本年度预算$/),
  ])
  expect([await page.submission.back('金额有误'), supplement()]).toEqual([true, before])
})

it('sends the rows of known types in one call, and submits nothing when that fails', async () => {
  const uf_yearadjustment_zb = ['ft', '', 'yx', 'other', 'hq'].map((types, n) => ({ id: `row${n}`, types, totaolamount: '1' }))
  const endpoints = { updateTableRecordListBySqls: () => undefined }
  const { submit, calls } = await openLayout(form, layoutid, { tables: { uf_yearadjustment_zb }, endpoints })
  expect(await submit()).toBe(false)
  const [endpoint, { sqllist }] = calls.at(-1)!
  expect(endpoint).toBe('updateTableRecordListBySqls')
  expect(sqllist).toMatchObject([
    { queryName: 'setSharedBudget' },
    { queryName: 'setProvinceBudget' },
    { queryName: 'setDepartmentBudget' },
  ])
})

it('names the row that has no live budget, and writes none', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  backend.db.run("update uf_yearadjustment_zb set types = '' where types = 'hq'")
  backend.db.run("update uf_yearmanagefee_2_data set versionid = 'draft'")
  const budgets = () => backend.db.all('select * from uf_yearprovince_data')
  const before = budgets()
  const { page, told } = await openSample(backend, { table: form.table, layoutid }, (_, call) => call())
  expect([await page.submission.submit('同意'), told, budgets()]).toEqual([
    false,
    [expect.stringMatching(/^第1行.*没有本年度预算/)],
    before,
  ])
})
