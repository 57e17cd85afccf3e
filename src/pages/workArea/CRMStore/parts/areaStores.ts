import { computed, ref, shallowRef } from 'vue'
import { usePage } from '@/runtime'
import { api } from './api'
import { addRecord, latestCall } from './calls'
import { positionOf } from './location'
import { type Circle, circleMarker, type CircleRow, circlesQuestion, openStoreMap } from './markers'
import { propertyTabs, useStores } from './stores'

/** The stores and business circles of the place that the page's query names. */
export function useAreaStores() {
  const page = usePage()
  const { cityCode = '', areaCode = '', provinceCode = '', cityName = '' } = page.query
  const codes = { cityCode, areaCode, provinceCode }
  page.title = `${cityName}网点分布`

  const searchWord = ref('')
  /** The word that was searched for, not the one being typed. */
  let storeName = ''
  const businessCircle = shallowRef<Circle[]>([])
  const getCircles = latestCall<CircleRow[]>(api.getBusinessAreaByCityAndArea, rows => {
    if (rows) businessCircle.value = rows.map(circleMarker)
  })
  const stores = useStores({
    path: api.getCustStoresDataPage,
    size: 30,
    scale: 13.5,
    owner: codes,
    filter: () => ({ storeName }),
    markersCame: (): unknown => getCircles(circlesQuestion(codes, { ...stores.user })),
  })
  const markers = computed(() => [...stores.markers, ...businessCircle.value])

  const tabs = shallowRef(propertyTabs)
  const getTabs = latestCall<{ storeProperty: string; type: number; num: number }[]>(api.getCustStoreTypeNum, rows => {
    const allFirst = rows?.toSorted((a, b) => Math.sign(a.type) - Math.sign(b.type))
    if (allFirst) tabs.value = allFirst.map(({ storeProperty: name, num }) => ({ name, num }))
  })

  const load = () => Promise.all([stores.getStoreList(), stores.getMarkers()])
  function search() {
    storeName = searchWord.value.trim()
    return load()
  }
  function enlargeMap() {
    const centre = positionOf(stores.curStoreInfo ?? stores.list.rows[stores.curCheck]) ?? positionOf(stores.user ?? stores.view)!
    return openStoreMap(centre, '2', markers.value, businessCircle.value)
  }

  void stores.getStoreType()
  void stores.findUser().then(load)
  void getTabs(codes)
  addRecord(page, cityCode, '客户地图网点列表页，扩展字段为地区编码cityCode')
  return { stores, tabs, markers, businessCircle, searchWord, search, enlargeMap }
}
