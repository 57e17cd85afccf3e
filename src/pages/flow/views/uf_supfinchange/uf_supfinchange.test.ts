import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import form from '.'
import { today } from '@/flow'
import { openSample } from '../standIn.server'
import { fields } from './fields'

const layout = { table: 'uf_supfinchange', layoutid: '8a8ad094436d1fda0143890933f80218' }

it('writes the change into the master, all accounts and the terms of one company, or nothing at all', async () => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  const { db } = backend
  // Each value tells from which field it came.
  const marked = Object.keys(fields).filter(key => key !== 'suppno' && key !== 'companycode')
  db.run(`update uf_supfinchange set ${marked.map(key => `${key} = '${key}'`).join()}`)
  const { page } = await openSample(backend, layout, (_, call) => call())
  const supplier = () => db.get("select * from uf_supplier where requestid = 'master-resin'")
  const before = supplier()

  backend.trouble = endpoint => (endpoint.startsWith('updateTableRecord') ? 'refuse' : undefined)
  expect([await page.submission.submit('同意'), supplier()]).toEqual([false, before])

  backend.trouble = undefined
  expect(await page.submission.submit('同意')).toBe(true)
  expect(supplier()).toMatchObject({
    edittime: expect.stringContaining(today()),
    suppname: 'supnamen',
    bankcode: 'bankcoden',
    bank: 'bcodenamen',
    owner: 'banknamen',
    bankno: 'bannon',
    banknumber: 'banknumbern',
    payterms: 'paytermsn',
    payterms1: 'payterm1n',
    drafpercent: 'drafpercent',
    abcpccode: 'abcpccoden',
    abcpcname: 'abcpcnamen',
    isdraft: 'isdraft',
    draftbankcode: 'newdraftbankcode',
    draftbanknumber: 'newdraftbanknumber',
    draftowner: 'newdraftowner',
    draftbankno: 'newdraftbankno',
    draftbank: 'newdraftbank',
  })
  const ids = (from: string) => db.all(`select id from ${from} order by id`).map(({ id }) => id)
  expect(ids("humres where objname = 'supnamen'")).toEqual(['resin-finance', 'resin-sales'])
  expect(ids("uf_supp_sub4 where ZTERM = 'paytermsn' and TEXT1 = 'payterm1n'")).toEqual(['master-resin-1000'])
  expect(ids("uf_supp_sub5 where ZTERM = 'paytermsn' and ZTERM1 = 'payterm1n'")).toEqual(['master-resin-1000'])
})
