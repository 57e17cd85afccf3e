import { afterAll, expect, it } from 'vitest'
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
