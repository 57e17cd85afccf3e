/*
 * Holds the state behind the statistics of a place: its figures, a chart by tab, a sorted list and
 * the map's markers. An arriving place resets everything and starts the requests side by side;
 * when the distribution comes, it sets the list's tab and asks for the rows. Chart and list keep
 * separate tabs, because the chart can change to stores while the list stays with customers. What
 * ranks need is stored together with the rows they belong to.
 */
import { computed, onScopeDispose, ref, shallowRef } from 'vue'
import { sortTypeList } from '@/config/storeMap'
import { useOnce } from '@/utils/later'
import { dataOf } from '@/utils/replies'
import { request } from '@/utils/request'
import { api } from './api'
import { latestCall } from './calls'
import { useCustomers } from './customers'
import { nameWithCount } from './distribution'
import { circleMarker, type CircleRow, circlesQuestion, type Customer, customerMarker, openStoreMap } from './markers'
import { usePlace } from './place'

const originChartTab = [
  { name: '集团', key: 'groupList', filterType: 3, numKey: 'custNum', codeType: 1 },
  { name: '零售中心', key: 'lsDivisionList', filterType: 1, numKey: 'retailDeptCustNum', codeType: 1 },
  { name: '大客户中心', key: 'dkhDivisionList', filterType: 2, numKey: 'vipDeptCustNum', codeType: 1 },
  { name: '地区', key: 'regionList', filterType: 3, numKey: 'custNum', codeType: 2 },
] as const
type Tab = (typeof originChartTab)[number]
export const chartTypeList = ['客户统计', '网点统计']
const everybody = { name: '全部', fullName: '全部', id: '' }

/** In 亿元 and 万人. */
export type CityInfo = Partial<Record<'gdp' | 'population' | 'highRiskNum' | 'lowRiskNum', number>>
interface Found {
  data: Customer[] | null
  total: number
}
export interface Sort {
  name: string
  sortType: string
  sortRule: '' | 'asc' | 'desc'
}

/** What a row's place in the list means, of so many in all. */
export function rankTag({ indexValue, total }: Customer, index: number, { name, sortRule }: Sort, customerTotalNum: number): string {
  // Zero is a known figure; only null, undefined and an empty text are not.
  const known = (indexValue ?? '') !== ''
  if (name === '客户等级') return known ? `${indexValue}级` : ''
  if (name !== '销量' && name !== '应收') return `${total ?? 0}家门店`
  // Index counts from zero. Of 380 customers the first row is number 1 when descending, but number
  // 380 when ascending, since the smallest then leads.
  return known ? `${name}第${sortRule === 'desc' ? index + 1 : customerTotalNum - index}` : `${name}-`
}

/** The figures of a place, the chart of its customers or stores, and its customers in five orders. */
export function useStatistics() {
  const place = usePlace({ hintTime: 30_000, quiet: true, arrived: loadPlace })
  const curChartType = ref(0)
  /** The type of the chart that stands. */
  let drawnType = 0
  /** The list keeps its tab while the chart shows stores. */
  const listTab = shallowRef<Tab>(originChartTab[0])
  const sort = shallowRef<Sort>({ ...sortTypeList[0]!, sortRule: '' })
  /** Ranks are read by the order and the number that came with the rows, not by those still on their way. */
  const listed = shallowRef<{ sort: Sort; customerTotalNum?: number; customerTypeName?: string }>({ sort: sort.value })
  let lastPage = 0

  const customers = useCustomers<Tab>({
    place,
    // The two division tabs disappear when they have no shares; the group and the areas stay.
    // Until a distribution is there, all four show.
    tabs: found => originChartTab.filter(({ key, filterType }) => filterType === 3 || !found || found[key].length),
    shorten: nameWithCount,
    distributed(came): unknown {
      // Without an answer the old chart still stands, so the type goes back to the one that was
      // drawn.
      if (!came) return (curChartType.value = drawnType)
      drawnType = curChartType.value
      // A chart of stores leaves the list alone, unless there is no list yet.
      if (drawnType === 0 || !customers.listType) return listOfTab()
    },
    async load(body, showLoading) {
      // Sort and tab are noted before the wait, as the user may change both while the request
      // runs.
      const [mine, asked] = [++lastPage, { sort: sort.value, customerTypeName: listTab.value.name }]
      const found = dataOf(await request<Found>(api.getCustDataPageByNew, body, { showLoading }))
      // Only the newest request may say how the rows are read; an older answer that comes late
      // would give ranks by the wrong order.
      if (mine === lastPage) listed.value = { ...asked, customerTotalNum: Number(found?.total ?? 0) }
      return found?.data ?? []
    },
  })
  const chartTab = computed(() => customers.chartTab.map(tab => ({ ...tab, num: customers.figure(tab.numKey) })))

  const cityInfo = shallowRef<CityInfo>({})
  const getCityInfo = latestCall<CityInfo>(api.getCityGdpAndEpidemicInfo, (data = {}) => (cityInfo.value = data))
  const takeMarkers = (found?: Found) => (customers.markers = (found?.data ?? []).map(row => customerMarker(row, 'customer')))
  const getMarkers = latestCall(api.getCustDataPageByNew, takeMarkers, false)
  // The index of the chart's type counts from zero, the server's from one.
  const getDistribution = () => customers.getDistribution({ ...place.codes, type: curChartType.value + 1 })

  let markersLater: ReturnType<typeof setTimeout>
  onScopeDispose(() => clearTimeout(markersLater))
  function loadPlace(how?: 'located' | 'chosen') {
    customers.forget()
    cityInfo.value = {}
    // Makes a page still on its way for the former place too old to write its total.
    lastPage++
    listed.value = { sort: sort.value }
    void getCityInfo(place.codes)
    void customers.getStatistics(place.codes)
    void getDistribution()
    // The map shows all customers of the place, whatever tab, search word or order the list has.
    const all = { size: 99_999, current: 1, type: 1, code: '', custName: '', sortType: '', sortRule: '', filterType: 3 }
    // The codes are read when this runs, so a delayed call asks for the place that holds by then.
    const askMarkers = () => void getMarkers({ ...place.codes, ...place.user, ...all })
    // A choice made within the second replaces the waiting request instead of adding another.
    clearTimeout(markersLater)
    // At the opening the map is hidden: its long answer lets the others go first.
    if (how === 'located') markersLater = setTimeout(askMarkers, 1000)
    else askMarkers()
  }

  function askList(waits = false) {
    // The list's own tab counts here, not the chart's, which may have moved on.
    const { codeType: type, filterType } = listTab.value
    const { sortType, sortRule } = sort.value
    return customers.askList({ ...place.codes, type, filterType, sortType, sortRule }, waits).loaded
  }
  const search = () => askList()
  function chooseFilter(index: number) {
    customers.curListIndex = index
    return askList()
  }
  function listOfTab(waits = false) {
    listTab.value = customers.curTab
    // The entry for everybody comes first, so each share stands one place further than in the
    // chart.
    customers.listType = [everybody, ...customers.shares]
    customers.curListIndex = 0
    return askList(waits)
  }
  async function chooseTab(key: string) {
    customers.chosenTab = key
    // While the chart shows stores, or before it has come, a tab changes the chart alone.
    if (curChartType.value !== 0 || !customers.distribution) return
    customers.searchWord = ''
    await listOfTab(true)
  }
  /** A slice filters the list, as long as that belongs to the chart's tab. */
  function chooseShare(index: number) {
    // With different tabs the slice would have no entry in the list.
    if (listTab.value.key !== customers.curTab.key) return
    const entry = customers.listType?.findIndex(({ id }) => id === customers.shares[index]?.id) ?? -1
    // Slice 2 is entry 3 when the list follows the chart. Not found is -1, and 0 is everybody,
    // which no slice stands for.
    if (entry > 0) void chooseFilter(entry)
  }
  function chooseChartType(index: number) {
    // Must be set before the request, which reads it.
    curChartType.value = index
    void getDistribution()
  }
  /** The largest come first; a second tap turns the order round. */
  function chooseSort({ name, sortType, hideRule }: (typeof sortTypeList)[number]) {
    // Taps on one order give desc, asc, desc. An order with hideRule sends no direction, so it
    // never turns.
    const again = sort.value.name === name && sort.value.sortRule === 'desc'
    sort.value = { name, sortType, sortRule: hideRule ? '' : again ? 'asc' : 'desc' }
    void search()
  }

  const { run: openCircles } = useOnce(async () => {
    const { code, data } = await request<CircleRow[]>(api.getBusinessAreaByCityAndArea, circlesQuestion(place.codes, place.user))
    if (code !== 200) return
    const circles = (data ?? []).map(circleMarker)
    // The circles go in twice: as markers to tap and as areas to draw.
    await openStoreMap(place.user, '3', circles, circles)
  })

  return {
    place,
    customers,
    cityInfo,
    chartTab,
    curChartType,
    sort,
    listed,
    loadPlace,
    search,
    chooseFilter,
    chooseTab,
    chooseShare,
    chooseChartType,
    chooseSort,
    openCircles,
  }
}
