import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const byName = '8a8ad0de683181f2016855ecb8a77a34'
const byCode = '8a8ad094426f7ba8014274bd176f4d45'
const backend = makeBackend(form)
afterAll(() => backend.close())

/** The rows of a table of the master that hold these values, once a request has been approved. */
const rowsWith = (table: string, values: Record<string, string>) =>
  backend.db
    .all(
      `select * from ${table} where ${Object.keys(values)
        .map(key => `${key} = ?`)
        .join(' and ')}`,
      ...Object.values(values),
    )
    .map(({ requestid, ekorg, bukrs }) => [requestid, ekorg ?? bukrs].filter(Boolean).join(' '))

async function approve(layoutid: string, terms: string, lacking: string[] = []) {
  backend.db.run('update uf_pay_change set newpayterms = ?, taxrate = ?, tlfns = ?', terms, `tax ${terms}`, `phone ${terms}`)
  const { page } = await openSample(backend, { table: form.table, layoutid }, async (endpoint, call) => {
    const reply = await call()
    if (endpoint === 'getBusinessInfo') for (const column of lacking) delete reply.data.uf_pay_change[0][column]
    return reply
  })
  expect(await page.submission.submit('同意')).toBe(true)
}
const suppliers = ['master-titanium', 'master-pigment']
const each = (...companies: string[]) => suppliers.flatMap(supplier => companies.map(company => `${supplier} ${company}`))

it("writes the terms for each supplier and each company of the node's list, and keeps what the request has no column for", async () => {
  await approve(byName, 'A')
  const both = each('1000', '2000')
  expect(rowsWith('uf_supplier', { payterms: 'A', payterms1: '月结90天', drafpercent: '60', taxrate: 'tax A' })).toEqual(suppliers)
  expect(rowsWith('uf_supp_sub4', { ZTERM: 'A', TEXT1: '月结90天' })).toEqual(both)
  expect(rowsWith('uf_supp_sub5', { ZTERM: 'A', ZTERM1: '月结90天', tlfns: 'phone A' })).toEqual(both)

  await approve(byCode, 'B', ['taxrate', 'tlfns'])
  expect(rowsWith('uf_supplier', { payterms: 'B', taxrate: 'tax A' })).toEqual(suppliers)
  expect(rowsWith('uf_supp_sub4', { ZTERM: 'B' })).toEqual(both)
  expect(rowsWith('uf_supp_sub5', { ZTERM: 'B', tlfns: 'phone A' })).toEqual(both)
})

it('leaves the terms of a supplier whose share of bills alone changes', async () => {
  const backend = makeBackend(form)
  const before = ['uf_supplier', 'uf_supp_sub4', 'uf_supp_sub5'].map(table => backend.db.all(`select * from ${table}`))
  backend.db.run("update uf_pay_change set newdrafpercent = 0, newpayterms = '', newpayterms1 = '', taxrate = '', tlfns = ''")
  const { page } = await openSample(backend, { table: form.table, layoutid: byCode }, (_, call) => call())
  expect(await page.submission.submit('同意')).toBe(true)
  const changed = (row: Record<string, string>) => suppliers.includes(row.requestid!) && { drafpercent: '0', edittime: expect.anything() }
  const [master, ...terms] = before
  expect(backend.db.all('select * from uf_supplier')).toEqual(master!.map(row => ({ ...row, ...changed(row) })))
  expect(['uf_supp_sub4', 'uf_supp_sub5'].map(table => backend.db.all(`select * from ${table}`))).toEqual(terms)
  backend.close()
})

it('submits nothing when the master was not changed', async () => {
  const { submit, calls } = await openLayout(form, byCode, {
    main: { gysinfo: 'a', companycode: '1000' },
    endpoints: { updateTableRecordListBySqls: () => 0 },
  })
  expect([await submit(), calls.at(-1)![0]]).toEqual([false, 'updateTableRecordListBySqls'])
})
