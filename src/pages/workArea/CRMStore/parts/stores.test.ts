/*
 * Runs the customer map's pages and composables against mapWorld, which stands in for server and
 * device. A test may replace an answer or hold it back, then mounts a page with show or runs a
 * composable with open, and reads the requests sent through bodies. Counts that no test sets
 * itself, such as 380 customers, come from mapWorld's own data.
 */
import { enableAutoUnmount, flushPromises, type VueWrapper } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { appConfig } from '@/config'
import { answer } from '@/runtime'
import { useUser } from '@/store/user'
import { aesDecrypt } from '@/utils/cipher'
import { openWebPage } from '@/utils/webPage'
import AreaSelect from '../areaSelect.vue'
import CustomerInfo from '../customerInfo.vue'
import Nearby from '../index.vue'
import EpidemicSituation from '../epidemicSituation.vue'
import StoreMap from '../storeMap.vue'
import { useAreaStores } from './areaStores'
import { openLocation } from './location'
import { circleMarker, type CircleRow } from './markers'
import { mapWorld } from './testing'

// Only these two are replaced, the rest of the runtime stays real. A page's choice can thus be
// read from the calls of answer.
vi.mock('@/runtime', async original => ({ ...(await original<object>()), answer: vi.fn(), navigateBack: vi.fn() }))
vi.mock('@/utils/webPage')
// Unmounting also runs the clean-up of a page's scope, such as clearing its timers.
enableAutoUnmount(afterEach)

/**
 * An icon button is found by its label, others by their text. A missing button throws and fails
 * the test; the flush lets the answers settle before the next check.
 */
const tap = (page: VueWrapper, text: string) =>
  page
    .findAll('button')
    .find(button => (button.attributes('aria-label') ?? button.text()) === text)!
    .trigger('click')
    .then(flushPromises)

test('the last tab fills list and map, and each circle is drawn once however the answers overlap', async () => {
  const world = mapWorld()
  const circlesCome = world.hold('getBusinessAreaByCityAndArea')
  const { stores, tabs, markers } = await world.open(useAreaStores, { cityCode: '320100', areaCode: '320102' })
  const storesCome = world.hold('getCustStoresDataPage', 'getCustStoresDataPage')
  // Not awaited, so that the next change of tab begins while this one is still under way.
  void stores.tabsChange(1)
  await stores.tabsChange(2)
  await storesCome()
  await circlesCome()
  expect([...new Set([...stores.list.rows, ...stores.markers].map(({ properties }) => properties))]).toEqual(['加盟'])
  // One 2 for each store that the tab counts, then one 1 for each of four circles. A circle drawn
  // twice would lengthen the text.
  expect(markers.value.map(({ markerType }) => markerType).join('')).toBe(`${'2'.repeat(tabs.value[2]!.num!)}1111`)
  // The district's code is given, so the city's is sent empty.
  expect(world.bodies('getBusinessAreaByCityAndArea')[0]).toMatchObject({ cityCode: '', areaCode: '320102' })
})

test('a type narrows the list alone; a search narrows both, and starts at the first page', async () => {
  const { stores, searchWord, search } = await mapWorld().open(useAreaStores, { cityCode: '320100' })
  const all = stores.markers.length
  const [kind] = stores.storeTypeList
  await stores.selectType(kind!.storeType, kind)
  await stores.list.next()
  // Row 45 lies on the second page of 30, so the index has to count through all loaded pages.
  stores.cardItemClick(stores.list.rows[45]!, 45)
  // Two pages of 30 hold the chosen type alone, while the map keeps as many markers as before.
  expect([stores.list.rows.filter(({ storeType }) => storeType === kind!.name).length, stores.markers.length]).toEqual([60, all])
  expect(stores.view).toMatchObject({ latitude: stores.list.rows[45]!.latitude, scale: 16 })

  await stores.selectType('')
  searchWord.value = '人民路'
  await search()
  // The search goes back to one page of 30, and the selection from row 45 to the first.
  expect([stores.curTypeName, stores.list.rows.length, stores.curCheck]).toEqual(['全部类型', 30, 0])
  expect([...stores.list.rows, ...stores.markers].filter(({ storeName }) => !storeName!.includes('人民路'))).toEqual([])
})

test('a tapped marker is found by the text of its id, and measured when the server did not', async () => {
  // This message doesn't speak of a permission, so locating falls back to the default position
  // without counting as refused.
  const world = mapWorld({ position: () => Promise.reject(new Error('timeout')) })
  // The id is a number here and a text in the tap below; no distance is given.
  world.answers.getBusinessAreaByCityAndArea = { code: 200, data: [{ id: 12, sqlx: '其他', latitude: 39.924041, longitude: 116.413384 }] }
  const { stores, markers } = await world.open(useAreaStores, { cityCode: '110100' })
  stores.markertap('12', markers.value)
  expect(stores.curStoreInfo).toMatchObject({ distance: 1500, fillColor: '#15baff33' })
  // The marker on the map gets the measured distance too, not only the card.
  expect(markers.value.at(-1)!.distance).toBe(1500)
})

test('the circles of the full map grow and shrink in steps, never below nothing', async () => {
  const circles = [circleMarker({ id: 1, latitude: 32, longitude: 118 } as CircleRow)]
  const page = mapWorld().show(StoreMap, { mapType: '3' }, { markers: circles, businessCircle: circles })
  const shown: string[] = []
  for (const step of ['缩小', '缩小', '缩小', '扩大', '扩大', '扩大']) {
    await tap(page, `${step}商圈`)
    shown.push(page.get('.full-map-radius').text().replace('半径 ', ''))
  }
  // A circle starts at 1000 metres and moves by 500: down to 500, 0 and again 0, then up to 500,
  // 1000 and 1500.
  expect(shown).toEqual(['500m', '0m', '0m', '500m', '1.0km', '1.5km'])
})

test('the area selection marks the opener’s city, then the last choice, and names each kind of choice', async () => {
  const world = mapWorld()
  async function choose(query: Record<string, string>, text: string) {
    const page = world.show(AreaSelect, query)
    await flushPromises()
    // Read before the tap, which would change what is marked.
    const marked = page.findAll('[aria-pressed=true]').map(button => button.text())
    await tap(page, text)
    return [marked, vi.mocked(answer).mock.lastCall![1]]
  }
  const nanjing = { provinceCode: '320000', cityCode: '320100' }
  expect(await choose(nanjing, '姑苏区')).toEqual([['全市'], { cityCode: '320500', areaCode: '320508', areaTxtArr: ['苏州市', '姑苏区'] }])
  // The choice of 姑苏区 made just before is marked, although the opener names another province. A
  // whole province comes back without city or district.
  expect(await choose({ provinceCode: '110000' }, '江苏省')).toEqual([['姑苏区'], { provinceCode: '320000', areaTxtArr: ['江苏省'] }])
  // Forgets the last choice, so that the unknown province below finds nothing to mark.
  localStorage.clear()
  expect(await choose({ provinceCode: 'none' }, '全市')).toEqual([[], { cityCode: '110100', areaCode: '', areaTxtArr: ['北京市', ''] }])
})

test('a customer is called by the whole number, and its report is for the white list alone while testing', async () => {
  const dial = vi.fn()
  const world = mapWorld({ dial })
  // Without stores the page must leave out their heading, which is checked below.
  const customer = { custName: '安居建材', custCode: 'C7', phone: '19900001234', total: 0 }
  world.answers.getCustInfoByCustId = { code: 200, data: customer }
  useUser().userInfo = { id: 'me', objno: '10002' }
  const page = world.show(CustomerInfo, { id: '7' })
  await flushPromises()
  expect(page.text()).toContain('199****1234')
  expect(page.text()).not.toContain('网点(')
  expect(world.bodies('getCustStorePropertyNum')).toEqual([{ id: '7', custId: '7', type: 0 }])
  expect(world.bodies('getCustStoresByCustId')[0]).toEqual({
    custId: '7',
    latitude: '',
    longitude: '',
    type: 0,
    storeTypeId: '',
    size: 9999,
    current: 1,
  })
  await tap(page, '电话')
  expect(dial).toHaveBeenCalledWith('19900001234')

  // The user isn't on the white list: the tap under Test must open nothing, the one under Prod the
  // report.
  for (const env of ['Test', 'Prod'] as const) {
    appConfig.env = env
    await tap(page, 'BI报表(经营数据)')
  }
  expect(openWebPage).toHaveBeenCalledOnce()
  const [address, encryData] = vi.mocked(openWebPage).mock.lastCall![0].split('?encryData=')
  expect(address).toBe(`${appConfig.biReportPath}/cust1201VElto`)
  // The time differs with each run, so only its form is checked.
  expect(aesDecrypt(encryData!, appConfig.biAesKey)).toMatch(/^\{"user":"10002","cust":"C7","timestamp":\d+\}$/)
  // One visit and one jump: the refused tap leaves no record.
  expect(world.bodies('addRecord').map(({ remark }) => remark)).toEqual(['客户地图客户详情页，扩展字段为客户id', '客户地图跳转到BI'])
})

test('only "H" is a high risk, and an address may be reported twice', async () => {
  const world = mapWorld()
  // The same address three times shows that rows can't be told apart by it; a missing risk counts
  // as low.
  const data = ['H', 'M', undefined].map(riskType => ({ detailAddress: '人民路1号', riskType }))
  world.answers.getCityEpidemicSituation = { code: 200, data: { data } }
  const page = world.show(EpidemicSituation, { cityCode: '320100' })
  // The list asks for its first page through this event, raised by hand here.
  page.getComponent({ name: 'van-list' }).vm.$emit('load')
  await flushPromises()
  expect(page.findAll('.map-tag').map(tag => tag.text())).toEqual(['高风险', '低风险', '低风险'])
  expect(world.bodies('getCityEpidemicSituation')).toEqual([{ cityCode: '320100', current: 1, size: 20 }])
})

// The ampersand is encoded by encodeURIComponent, which leaves brackets as they are; those are
// replaced separately.
test.each([
  ['android', 'geo:32,118.5?q=32,118.5(A%26B%28x%29)'],
  ['ios', 'https://maps.apple.com/?ll=32,118.5&q=A%26B%28x%29'],
] as const)('the map app of %s gets the place and its name, and no place without a position', (platform, address) => {
  const openAddress = vi.fn()
  mapWorld({ openAddress, systemInfo: () => ({ platform, brand: '', model: '' }) })
  openLocation({ latitude: 32, longitude: 118.5 }, 'A&B(x)')
  openLocation({}, 'nowhere')
  // A single call proves that the empty place opened nothing.
  expect(openAddress.mock.calls).toEqual([[address]])
})

// Each row names the request that fails, the page, and the text that must appear after the retry.
test.each([
  ['getProvinceInfo', AreaSelect, '江苏省'],
  ['getCustInfoByCustId', CustomerInfo, '华美建材'],
  ['getCustStatisticalData', Nearby, '380客户'],
  ['getCityInfoByCode', Nearby, '380客户'],
])('after a failed %s the page offers to ask again', async (endpoint, component, shown) => {
  const world = mapWorld()
  world.answers[endpoint] = { code: 500 }
  const page = world.show(component, { id: '7' })
  await flushPromises()
  // A failure must not pass for a count of zero. The check also catches 380客户, which ends in the
  // same characters.
  expect(page.text()).not.toContain('0客户')
  // Gives the endpoint its usual answer back, so the retry can succeed.
  delete world.answers[endpoint]
  world.answers.getCustInfoByCustId = { code: 200, data: { custName: '华美建材', total: 0 } }
  await page
    .findAll('button')
    .find(button => button.text() === '加载失败，点击重试')!
    .trigger('click')
  await flushPromises()
  expect(page.text()).toContain(shown)
  expect(page.text()).not.toContain('加载失败')
})
