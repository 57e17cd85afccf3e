import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import form from '.'
import { openSample } from '../standIn.server'

it('has the lines lowered by what the request says at last, however often it was corrected and tried', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  const { db } = backend
  const { distrcode } = db.get('select distrcode from uf_jxssxtj')!
  db.insert('uf_customer_finance', [{ requestid: 'other', lineofcredit: 300000, creditline: 0 }])
  const lines = () =>
    [
      ...db.all('select lineofcredit, creditline from uf_customer_finance where requestid = ?', distrcode),
      ...db.all('select creditline from uf_cust_finance_detail where financeaccountrequestid = ?', distrcode),
      ...db.all("select lineofcredit from uf_customer_finance where requestid = 'other'"),
    ].flatMap(Object.values)

  const unchanged = [600000, 80000, 400000, 200000, 300000]
  const attempts: [correction: string, refused: string, lines: number[]][] = [
    ['zstjed = 150000', 'updateTableRecordListBySqls', unchanged],
    ['lstjed = -5', 'submitWorkflow', [450000, 80000, 300000, 150000, 300000]],
    ['zstjed = 140000.1, lstjed = 20000', 'submitWorkflow', [459999.9, 60000, 300000, 150000, 300000]],
    // The other dealer has no details: nothing of this is booked, and nothing taken back.
    ["distrcode = 'other'", '', [459999.9, 60000, 300000, 150000, 300000]],
    ['lstjed = 0, zstjedxy = null, zstjeddy = null', 'submitWorkflow', [600000, 80000, 400000, 200000, 159999.9]],
    ['zstjed = 0', 'submitWorkflow', unchanged],
  ]
  const submit = async (correction: string, refused: string) => {
    db.run(`update uf_jxssxtj set ${correction}`)
    backend.trouble = endpoint => (endpoint === refused ? 'refuse' : undefined)
    const { page } = await openSample(backend, { table: form.table, layoutid: 'lower-lines' }, (_, call) => call())
    return [await page.submission.submit('同意'), lines()]
  }
  for (const [correction, refused, expected] of attempts) expect(await submit(correction, refused), correction).toEqual([false, expected])
  expect(await submit('zstjed = 100000', '')).toEqual([true, [600000, 80000, 400000, 200000, 200000]])
})
