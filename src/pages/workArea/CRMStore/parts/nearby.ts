/*
 * Ties a place, the shares of its customers and one chosen share together, so that list and map
 * show the same customers. An arriving place starts the statistics and the distribution; the
 * distribution opens a tab, the tab its first share, and that share the search.
 */
import { rowsOf } from '@/utils/replies'
import { request } from '@/utils/request'
import { api } from './api'
import { latestCall } from './calls'
import { type ChartTab, useCustomers } from './customers'
import { cutName } from './distribution'
import { type Customer, customerMarker } from './markers'
import { usePlace } from './place'

const chartTab: ChartTab[] = [
  { name: '零售中心', key: 'lsDivisionList', codeType: 1 },
  { name: '大客户中心', key: 'dkhDivisionList', codeType: 1 },
  { name: '地区', key: 'regionList', codeType: 2 },
]

/** The customers of one division or district at a time, on the map and in the list alike. */
export function useNearby() {
  const place = usePlace({ hintTime: 13_000, arrived: loadPlace })
  const customers = useCustomers({
    place,
    // Within a single district a split by district has no use, so its tab goes.
    tabs: () => (place.codes.areaCode ? chartTab.slice(0, 2) : chartTab),
    shorten: cutName,
    // The declared return type keeps TypeScript from inferring customers through itself.
    distributed: (came): unknown => came && chooseTab(customers.curTab.key),
    load: async body => rowsOf(await request(api.getCustDataPage, body, { showLoading: false })),
  })
  const getMarkers = latestCall<Customer[]>(api.getCustDataPage, (rows = []) => {
    customers.markers = rows.map(row => customerMarker(row, 'nearCustomer'))
  })

  /** The province is named only when there is no city. */
  function codes() {
    const { provinceCode, cityCode, areaCode } = place.codes
    return cityCode ? { cityCode, areaCode } : { cityCode, areaCode, provinceCode }
  }

  function loadPlace() {
    customers.forget()
    getMarkers.drop()
    void customers.getStatistics(codes())
    void customers.getDistribution(codes())
  }

  function search() {
    const { question } = customers.askList({ ...codes(), type: customers.curTab.codeType })
    // The list comes in pages, but the map wants the whole share at once.
    if (question) return void getMarkers({ ...question, size: 9999, current: 1 })
    // With nothing to ask, the old markers must go too, or the map would contradict the list.
    getMarkers.drop()
    customers.markers = []
  }
  function chooseFilter(index: number) {
    customers.curListIndex = index
    search()
  }
  function chooseTab(key: string) {
    customers.chosenTab = key
    // Before the distribution has come only the choice is kept; its arrival calls this again.
    if (!customers.distribution) return
    customers.listType = customers.shares
    chooseFilter(0)
  }

  return { place, customers, loadPlace, search, chooseFilter, chooseTab }
}
