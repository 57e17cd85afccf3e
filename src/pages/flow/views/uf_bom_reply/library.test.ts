// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import form from '.'
import { materialCode } from './lookups.server'

const backend = makeBackend(form)
afterAll(() => backend.close())
backend.db.insert('uf_bom_info', [
  { bomid: 'bare', storeid: 'AB12', prodstyle: '18L', colorid: null },
  { bomid: 'suffixed', storeid: 'AB12（工程）', prodstyle: '18L', colorid: '' },
  { bomid: 'twice suffixed', storeid: 'AB12（工程）（旧）', prodstyle: '18L', colorid: '' },
  { bomid: 'longer', storeid: 'AB123', prodstyle: '18L', colorid: '' },
  { bomid: 'tinted', storeid: 'AB12', prodstyle: '18L', colorid: 'colour-apricot' },
  { bomid: 'loose', storeid: 'AB12', prodstyle: null, colorid: '' },
  { bomid: 'nameless', storeid: '', prodstyle: '', colorid: '' },
])

it.each([
  ['AB12', '18L', '', ['bare', 'suffixed']],
  ['AB12', '18L', 'Y-0518', ['tinted']],
  ['AB12', '18L', 'unknown', []],
  ['AB12', '', '', ['loose']],
  ['', '', '', []],
])('the library holds for "%s", "%s" and "%s": %j', (stockCode, size, colour, codes) => {
  const { text, values } = materialCode(stockCode, size, colour)
  expect(backend.db.all(text, ...(values as string[])).map(({ bomid }) => bomid)).toEqual(codes)
})

it.each([
  ['in the library', 'NQ3600;;18L/桶;;Y-0518', 1],
  ['in another request', 'NQ3800;;18L/桶;;Y-0518', 2],
  ['in the library in another size', 'NQ3600;;1L/罐;;Y-0518', 3],
  ['in this request only', 'NQ3900#1;;18L/桶;;Y-0518', 0],
])('the duplicate check finds a material that is %s', async (_, material, data) => {
  const { requestid } = backend.sample('uf_bom_reply', '3e28992295d344dfb76a99df09ef9772')
  const arg5 = `8a8ad0a03a691636013a692ac1630051;;${material};;${requestid}`
  const reply = await backend.as('demo').call('InvokingOaInterface', { arg2: 'SAPSyncService', arg3: 'checkRepeat', arg4: '5', arg5 })
  expect(reply).toMatchObject({ code: 200, data })
})
