import { computed, reactive, ref, shallowRef, watch } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import { api } from './api'
import { latestCall } from './calls'
import { type Distribution, type DistributionReply, readDistribution, type Share } from './distribution'
import { positionOf } from './location'
import type { Customer, Marker } from './markers'
import type { Place } from './place'

export interface ChartTab {
  name: string
  key: keyof Distribution
  /** Whether the id of a row is a division's (1) or an area's (2). */
  codeType: 1 | 2
}
type Figures = Partial<Record<'custNum' | 'storesNum' | 'businessDistrictNum' | 'retailDeptCustNum' | 'vipDeptCustNum', number>>

interface Settings<Tab> {
  place: Place
  /** The tabs that there are with these rows. */
  tabs(distribution?: Distribution): Tab[]
  shorten(name: string, amount: number): string
  /** A distribution has come, or has failed to. */
  distributed(came: boolean): unknown
  /** Reads a page of the list; `isWaitedFor` as it was asked for. */
  load(body: object, isWaitedFor: boolean): Promise<Customer[]>
}

/** What both customer maps show of their place: its figures, its chart, and the list that the chart's rows filter. */
export function useCustomers<Tab extends ChartTab>({ place, tabs, shorten, distributed, load }: Settings<Tab>) {
  const figures = shallowRef<Figures>()
  const countFailed = ref(false)
  const count = latestCall<Figures>(api.getCustStatisticalData, (data = {}, failed) => {
    countFailed.value = failed
    if (!failed) figures.value = data
  })
  let counted = {}
  function getStatistics(codes: object) {
    countFailed.value = false
    return count((counted = codes))
  }
  /** What nobody has counted is not 0. */
  const figure = (key: keyof Figures) => (figures.value ? (figures.value[key] ?? 0) : '-')
  const figuresFailed = computed(() => place.failed || countFailed.value)
  const countAgain = () => (place.failed ? place.find() : getStatistics(counted))

  const distribution = shallowRef<Distribution>()
  const failed = ref(false)
  const getDistribution = latestCall<DistributionReply>(api.getCustDistributionData, data => {
    failed.value = !data
    if (data) distribution.value = readDistribution(data, shorten)
    return distributed(!!data)
  })
  const chartTab = computed(() => tabs(distribution.value))
  const chosenTab = ref('')
  /** The first one takes the place of a tab that has gone. */
  const curTab = computed(() => chartTab.value.find(({ key }) => key === chosenTab.value) ?? chartTab.value[0]!)
  const shares = computed(() => distribution.value?.[curTab.value.key] ?? [])

  const markers = shallowRef<Marker[]>([])
  const listType = shallowRef<Omit<Share, 'amount'>[]>()
  const curListIndex = ref(0)
  const searchWord = ref('')
  /** Further pages belong to what was asked, not to what has been typed since. */
  let question: object | undefined
  let isWaitedFor = false
  const list = paginator<Customer>(
    async (current, size) => (question ? load({ ...question, current, size }, isWaitedFor && current === 1) : []),
    { key: ({ id }) => id, size: 10 },
  )
  watch(
    () => list.rows,
    ([first]) => (place.view = positionOf(first) ?? place.view),
  )

  /** Starts the list anew, and gives its question; none without a filter entry. Who `waits` for it sees so. */
  function askList(body: object, waits = false) {
    isWaitedFor = waits
    const entry = listType.value?.[curListIndex.value]
    question = entry && { ...body, ...place.user, code: entry.id, custName: searchWord.value.trim() }
    return { question, loaded: list.reset() }
  }

  /** Nothing of the last place stays under the name of the next. */
  function forget() {
    figures.value = distribution.value = listType.value = undefined
    markers.value = list.rows = []
    searchWord.value = ''
    failed.value = false
    askList({})
  }

  return reactive({
    figure,
    figuresFailed,
    countAgain,
    getStatistics,
    distribution,
    failed,
    getDistribution,
    chartTab,
    chosenTab,
    curTab,
    shares,
    markers,
    listType,
    curListIndex,
    searchWord,
    list,
    askList,
    forget,
  })
}
