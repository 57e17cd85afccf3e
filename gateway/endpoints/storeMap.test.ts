// @vitest-environment node
import { Hono } from 'hono'
import { expect, test } from 'vitest'
import { readSettings } from '../../scripts/settings.mjs'
import { encipher } from '../accounts/cipher'
import type { Call } from '../call'
import { addMapSites } from '../sites/mapService'
import type { Site } from '../sites/webPage'
import { storeMap } from './storeMap'

const ask = (name: string, body: object): any => storeMap[name]!(body, {} as Call)
const sum = (rows: any[], key: string) => rows.reduce((sum, row) => sum + row[key], 0)

test.each([{ provinceCode: '320000' }, { provinceCode: '110000', cityCode: '110100' }, { cityCode: '310100', areaCode: '310115' }])(
  'counts, charts and lists agree in %o',
  place => {
    const all = { ...place, size: 99_999 }
    const { custNum, storesNum, businessDistrictNum, retailDeptCustNum, vipDeptCustNum } = ask('getCustStatisticalData', place)
    const { lsDivisionList, dkhDivisionList, areaList } = ask('getCustDistributionData', place)
    expect(custNum).toBeGreaterThan(50)
    expect([lsDivisionList, dkhDivisionList, areaList].map(rows => sum(rows, 'amount'))).toEqual([
      retailDeptCustNum,
      vipDeptCustNum,
      custNum,
    ])
    for (const { divisionId, areaCode, amount } of [...lsDivisionList, ...dkhDivisionList, ...areaList])
      expect(ask('getCustDataPage', { ...all, type: divisionId ? 1 : 2, code: divisionId ?? areaCode })).toHaveLength(amount)
    expect(ask('getCustDataPageByNew', { ...place, filterType: 2 }).total).toBe(vipDeptCustNum)

    expect(sum(ask('getCustDataPage', all), 'total')).toBe(storesNum)
    expect(sum(ask('getCustDistributionData', { ...place, type: 2 }).areaList, 'amount')).toBe(storesNum)
    for (const { type, num } of ask('getCustStoreTypeNum', place)) {
      expect(ask('getCustStoresDataPage', { ...all, type })).toHaveLength(num)
      for (const kind of ask('getCustStorePropertyNum', { ...place, type }))
        expect(ask('getCustStoresDataPage', { ...all, type, storeTypeId: kind.storeType })).toHaveLength(kind.num)
    }
    expect(ask('getBusinessAreaByCityAndArea', place)).toHaveLength(businessDistrictNum)
  },
)

test('the map service wants its key, and a report opens only by a fresh link under the agreed key', async () => {
  const settings = readSettings()
  const { mapKey, biAesKey } = settings.app
  const site: Site = new Hono()
  addMapSites(site, settings)
  const geocode = async (key: string) => (await site.request(`/map/v3/geocode/regeo?key=${key}&location=120.62,31.31`)).json()
  expect((await geocode(mapKey)).regeocode.addressComponent).toMatchObject({ province: '江苏省', city: '苏州市', adcode: '320508' })
  expect((await geocode('other')).status).toBe('0')

  async function report(timestamp: number, key: string) {
    const encryData = encipher(JSON.stringify({ user: '10002', cust: 'C11010001', timestamp }), key)
    return (await site.request(`/portal/bi/cust1201VElto?encryData=${encryData}`)).status
  }
  expect([await report(Date.now(), biAesKey), await report(0, biAesKey), await report(Date.now(), 'x'.repeat(32))]).toEqual([200, 403, 403])
})
