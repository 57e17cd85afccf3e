import { enableAutoUnmount, flushPromises } from '@vue/test-utils'
import { afterEach, describe, expect, test, vi } from 'vitest'
import { sortTypeList } from '@/config/storeMap'
import type { Device } from '@/device'
import { openFor, type Results, storage } from '@/runtime'
import { cutName, largest, nameWithCount, readDistribution } from './distribution'
import type { Customer } from './markers'
import { useNearby } from './nearby'
import type { Place } from './place'
import { rankTag, type Sort, useStatistics } from './statistics'
import { mapWorld } from './testing'
import { useTypedSearch } from './typing'

vi.mock('@/runtime', async original => ({ ...(await original<object>()), openFor: vi.fn() }))
enableAutoUnmount(afterEach)
afterEach(() => void vi.useRealTimers())

const suzhou = { cityCode: '320500', areaCode: '', areaTxtArr: ['江苏省', '苏州市'] }
const pudong = { cityCode: '310100', areaCode: '310115', areaTxtArr: ['上海市', '浦东新区'] }
async function choose(place: Place, choice: Results['selectArea']) {
  vi.mocked(openFor).mockResolvedValueOnce(choice)
  await place.chooseArea()
  await flushPromises()
}
const towns = (rows: { address?: string }[]) => [...new Set(rows.map(({ address }) => address!.slice(0, 3)))]
const names = (rows: readonly { name: string }[]) => rows.map(({ name }) => name)

describe('the place', () => {
  test('is the city in which the phone stands, in the map’s coordinates, and is remembered', async () => {
    const world = mapWorld()
    storage.set('curInfo', { curProv: 3 })
    const { place, customers } = await world.open(useStatistics)
    expect(world.bodies('regeo')[0].location).toMatch(/^118\.805\d+,32\.057\d+$/)
    expect([place.areaName, customers.figure('custNum'), towns(customers.list.rows)]).toEqual(['江苏省 南京市', 380, ['南京市']])
    expect(storage.get('defaultLocation')).toMatchObject({ ...place.user, curCity: [{ cityCode: '320100' }] })
    expect(storage.get('curInfo')).toBeUndefined()
    expect(world.bodies('addRecord')).toMatchObject([{ applicationCategory: 'CRMStore', extensionField1: '320102' }])
  })

  test('is the default one for a phone that refuses and a server that knows no city', async () => {
    const world = mapWorld({ position: () => Promise.reject(new Error('没有定位权限')) })
    world.answers.getCityInfoByCode = { code: 200, data: [] }
    const { place, customers } = await world.open(useNearby)
    expect(world.bodies('regeo')[0].location).toBe('116.413384,39.910925')
    expect([place.permissionShow, place.areaName, towns(customers.markers)]).toEqual([true, '北京市', ['北京市']])
  })

  test('can be chosen when the map service fails, and a choice holds over a late position', async () => {
    const failing = mapWorld()
    failing.answers.regeo = { status: '0' }
    await failing.open(useNearby)
    expect(failing.bodies('getCityInfoByCode')).toEqual([])

    const world = mapWorld()
    const release = world.hold('getCityInfoByCode')
    const { place, customers } = await world.open(useNearby)
    await choose(place, suzhou)
    await release()
    expect([place.areaName, towns(customers.list.rows)]).toEqual(['江苏省 苏州市', ['苏州市']])
  })

  test.each([
    ['android', 'off', 1, true],
    ['android', 'open', 0, true],
    ['android', 'open', 1, false],
    ['ios', 'off', 1, true],
    ['ios', 'denied', 1, true],
    ['ios', 'open', 0, false],
  ] as const)('asks for the permission on %s, service %s, answer %i: %s', async (platform, access, answer, bar) => {
    const openLocationSettings = vi.fn(async () => {})
    const phone: Partial<Device> = {
      systemInfo: () => ({ platform, brand: '', model: '' }),
      locationAccess: async () => access,
      requestPermission: async () => answer,
      openLocationSettings,
    }
    const { place } = await mapWorld(phone).open(useNearby)
    expect(place.permissionShow).toBe(bar)
    if (bar) await place.openLocationPermission()
    expect(openLocationSettings).toHaveBeenCalledTimes(Number(bar))
  })
})

test('divisions stand in the order of their numbers, under short names, and the five largest are labelled', () => {
  const row = (divisionName: string, amount: string) => ({ divisionName, divisionId: divisionName, amount })
  const reply = {
    lsDivisionList: [row('新零售渠道拓展事业部', '9'), row('零售12部', '10'), row('零售3部', '2'), row('零售4部', '1')],
    dkhDivisionList: [row('大客户2部', '2'), row('大客户1部', '2'), row('大客户3部', '30')],
  }
  expect(names(readDistribution(reply, cutName).lsDivisionList)).toEqual(['零售3部', '零售4部', '零售12部', '新零售渠道拓展...'])
  expect(names(largest(readDistribution(reply, nameWithCount).groupList))).toEqual([
    '大客户3部  30个',
    '零售12部  10个',
    '新零售渠道拓展  9个',
    '大客户1部  2个',
    '大客户2部  2个',
  ])
})

test.each<[string, Sort['sortRule'], Customer['indexValue'], string, total?: number | null]>([
  ['销量', 'desc', 5, '销量第3'],
  ['销量', 'asc', 5, '销量第38'],
  ['应收', 'desc', 0, '应收第3'],
  ['应收', 'desc', null, '应收-'],
  ['销量', 'asc', '', '销量-'],
  ['客户等级', 'desc', 'A', 'A级'],
  ['客户等级', 'desc', '', ''],
  ['距离优先', '', '', '2家门店'],
  ['距离优先', '', '', '0家门店', null],
])('the third of 40 by %s %s with %s is tagged "%s"', (name, sortRule, indexValue, tag, total = 2) => {
  expect(rankTag({ indexValue, total } as Customer, 2, { name, sortType: '', sortRule }, 40)).toBe(tag)
})

describe('the statistics', () => {
  test('show the place chosen last, whichever answers come last', async () => {
    const world = mapWorld()
    const { place, customers, listed } = await world.open(useStatistics)
    const release = world.hold('getCustStatisticalData', 'getCustDistributionData', 'getCustDataPageByNew')
    await choose(place, pudong)
    expect([customers.figure('custNum'), customers.list.rows, customers.shares]).toEqual(['-', [], []])
    await choose(place, suzhou)
    await release()
    expect([towns(customers.list.rows), towns(customers.markers)]).toEqual([['苏州市'], ['苏州市']])
    expect([customers.figure('custNum'), listed.value.customerTotalNum]).toEqual([300, 300])
    expect(customers.distribution!.regionList[0]!.fullName).toBe('虎丘区')
  })

  test('never count the last place’s customers for a place that failed to load', async () => {
    const world = mapWorld()
    const { place, customers, listed, search } = await world.open(useStatistics)
    const release = world.hold('getCustDataPageByNew')
    void search()
    await flushPromises()
    world.answers.getCustDistributionData = { code: 500 }
    await choose(place, suzhou)
    await release()
    expect([customers.list.rows, listed.value.customerTotalNum]).toEqual([[], undefined])
  })

  test('list the filter chosen last, in an order that a second tap turns round', async () => {
    const world = mapWorld()
    const { customers, listed, chooseFilter, chooseSort } = await world.open(useStatistics)
    const release = world.hold('getCustDataPageByNew')
    void chooseFilter(1)
    await chooseFilter(2)
    await release()
    const { fullName, amount } = customers.shares[1]!
    expect([...new Set(customers.list.rows.map(row => row.deptNickName)), listed.value.customerTotalNum]).toEqual([fullName, amount])

    const levels: unknown[] = []
    for (const order of [sortTypeList[1]!, sortTypeList[1]!]) {
      chooseSort(order)
      await flushPromises()
      levels.push(customers.list.rows[0]!.indexValue)
    }
    expect(levels).toEqual(['A', ''])
  })

  test('keep their counts and their list while the chart shows stores; a refused change leaves the type', async () => {
    const world = mapWorld()
    const { customers, chartTab, curChartType, chooseChartType, chooseTab, search } = await world.open(useStatistics)
    const counts = chartTab.value.map(({ num }) => num)
    chooseChartType(1)
    await flushPromises()
    await chooseTab('regionList')
    expect(chartTab.value.map(({ num }) => num)).toEqual(counts)
    expect(counts[0]).toBe(380)
    expect(customers.shares.reduce((sum, { amount }) => sum + amount, 0)).toBe(customers.figure('storesNum'))
    await search()
    expect(world.bodies('getCustDataPageByNew').map(({ type }) => type)).toEqual([1, 1])

    world.answers.getCustDistributionData = { code: 500 }
    chooseChartType(0)
    await flushPromises()
    expect(curChartType.value).toBe(1)
  })

  test('lose the tab of a centre without customers, also when it is the current one', async () => {
    const world = mapWorld()
    const { place, customers, chartTab, chooseTab } = await world.open(useStatistics)
    await chooseTab('dkhDivisionList')
    world.answers.getCustDistributionData = { code: 200, data: { lsDivisionList: [], dkhDivisionList: null, areaList: [] } }
    await choose(place, suzhou)
    expect([names(chartTab.value), customers.curTab.name, customers.list.rows.length]).toEqual([['集团', '地区'], '集团', 10])
  })
})

test('nearby customers follow the last filter on map and list, and a district has no tab of districts', async () => {
  const world = mapWorld()
  const { place, customers, chooseTab, chooseFilter } = await world.open(useNearby)
  const release = world.hold('getCustDataPage', 'getCustDataPage')
  chooseTab('regionList')
  chooseFilter(1)
  await flushPromises()
  await release()
  expect(customers.markers).toHaveLength(customers.shares[1]!.amount)
  customers.searchWord = '还没有搜索'
  await customers.list.next()
  expect(customers.list.rows.filter(({ address }) => address!.includes('秦淮区'))).toHaveLength(20)
  expect(place.view.latitude).toBe(customers.list.rows[0]!.latitude)

  await choose(place, pudong)
  expect([names(customers.chartTab), towns(customers.markers)]).toEqual([['零售中心', '大客户中心'], ['上海市']])
  await choose(place, { provinceCode: '320000', areaTxtArr: ['江苏省'] })
  expect([customers.chartTab.length, customers.figure('custNum')]).toEqual([3, 680])
})

test('typing asks once in each pause, the last word fills the list, and no word asks nothing', async () => {
  const world = mapWorld()
  const { searchWord, list } = await world.open(() => useTypedSearch({ cityCode: '320100' }))
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  async function type(word: string, pause: number) {
    searchWord.value = word
    await vi.advanceTimersByTimeAsync(pause)
  }
  const release = world.hold('getCustDataPageByNew')
  await type('建', 200)
  await type('建材', 300)
  await type('涂料', 300)
  await release()
  expect(list.rows.filter(({ custName }) => custName.includes('涂料'))).toHaveLength(10)
  await type('', 300)
  expect(list.rows).toEqual([])
  expect(world.bodies('getCustDataPageByNew').map(({ custName }) => custName)).toEqual(['建材', '涂料'])
})

test('the keyboard makes room for what was searched for, unless the user has typed on', async () => {
  const { searchWord, searchList } = await mapWorld().open(() => useTypedSearch({ cityCode: '320100' }))
  const box = document.body.appendChild(document.createElement('input'))
  const search = async (typedOn: string) => {
    box.focus()
    box.value = searchWord.value = '涂料'
    const answered = searchList()
    box.value += typedOn
    await answered
    return document.activeElement === box
  }
  expect([await search('dian'), await search('')]).toEqual([true, false])
  box.remove()
})
