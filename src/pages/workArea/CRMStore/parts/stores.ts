/*
 * Keeps the state of a page that shows stores on a map and in a list, and asks for three things:
 * the paged list, the markers and the counts of the types. List and markers share one question,
 * built from the refs at the moment of asking, so a ref must be set before the call that depends
 * on it. `findUser` therefore comes before the first `getStoreList`. Rows that arrive move the
 * map's view to the first store.
 */
import { reactive, ref, shallowRef, watch } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import type { Position } from '@/device'
import { rowsOf } from '@/utils/replies'
import { request } from '@/utils/request'
import { api } from './api'
import { latestCall } from './calls'
import { distanceCalc } from './distance'
import { defaultPosition, locate, positionOf } from './location'
import { findMarker, type Marker, type Store, storeMarker, type View } from './markers'

export interface StoreType {
  storeType: string
  name: string
  num: number
}
export interface PropertyTab {
  name: string
  num?: number
}
export const propertyTabs: PropertyTab[] = [{ name: '全部' }, { name: '直营' }, { name: '加盟' }]

interface Settings {
  path: string
  size: number
  scale: number
  /** Whose stores they are: a place's or a customer's. */
  owner: object
  /** What the counts of the types are asked beside. */
  typesQuery?: object
  /** What list and markers are asked beside. */
  filter?(): object
  /** The map shows the chosen type alone, from the next tab on. */
  typedMarkers?: boolean
  markersCame?(): unknown
}

/** Stores on a map and in a list, by property and by type. */
export function useStores({ path, size, scale, owner, typesQuery, filter, typedMarkers, markersCame }: Settings) {
  const user = shallowRef<Position>()
  const view = shallowRef<View>({ ...defaultPosition(), scale })
  const curTab = ref(0)
  const curTypeId = ref('')
  const curTypeName = ref('筛选')
  const curCheck = ref(0)
  const curStoreInfo = shallowRef<Marker>()
  const unfolded = ref(true)
  // Later spreads win: a key of `filter` replaces the same key of `owner`, and `type` replaces
  // both. Until the user is found, the coordinates go out as empty strings.
  const question = () => ({ ...owner, ...filter?.(), ...(user.value ?? { latitude: '', longitude: '' }), type: curTab.value })

  const list = paginator<Store>(
    async (current, size) => rowsOf(await request(path, { ...question(), storeTypeId: curTypeId.value, current, size })),
    { key: ({ id }) => id, size },
  )
  // It begins when the position is known.
  list.status = 'loading'
  // Runs when `rows` becomes another array. If the first row gives no position, the map stays
  // where it was.
  watch(
    () => list.rows,
    ([first]) => (view.value = positionOf(first) ?? view.value),
  )
  function getStoreList() {
    curCheck.value = 0
    return list.reset()
  }

  const markers = shallowRef<Marker[]>([])
  // Without rows the old markers stay and `markersCame` is not called.
  const askMarkers = latestCall<Store[]>(path, rows => {
    if (!rows) return
    markers.value = rows.map(storeMarker)
    return markersCame?.()
  })
  // One page of 9999 stands for the whole map, which has no paging. The chosen type is sent with
  // `typedMarkers` alone.
  const getMarkers = () => askMarkers({ ...question(), ...(typedMarkers && { storeTypeId: curTypeId.value }), size: 9999, current: 1 })

  const storeTypeList = shallowRef<StoreType[]>([])
  const askTypes = latestCall<StoreType[]>(api.getCustStorePropertyNum, rows => (storeTypeList.value = rows ?? storeTypeList.value))
  const getStoreType = () => askTypes({ ...typesQuery, ...owner, type: curTab.value })

  return reactive({
    user,
    view,
    curTab,
    curTypeId,
    curTypeName,
    curCheck,
    curStoreInfo,
    unfolded,
    list,
    markers,
    storeTypeList,
    getStoreList,
    getMarkers,
    getStoreType,
    async findUser(): Promise<Position> {
      return (view.value = user.value = (await locate()).position)
    },
    // The tab is set first, since the three questions read it as they are built.
    tabsChange(index: number) {
      curTab.value = index
      return Promise.all([getStoreList(), getMarkers(), getStoreType()])
    },
    // Reloads the list alone; markers asked with `typedMarkers` follow at the next `getMarkers`.
    selectType(id: string, row?: StoreType) {
      curTypeId.value = id
      curTypeName.value = row?.name ?? '全部类型'
      return getStoreList()
    },
    cardItemClick(store: Store, index: number) {
      const position = positionOf(store)
      if (position) view.value = { ...position, scale: 16 }
      curCheck.value = index
    },
    // The distance is worked out once and kept: a result of 1.2 is stored as 1200. An unknown id
    // empties `curStoreInfo`. The copy is a new object, so a second tap on the same marker is
    // still a change to the shallow ref.
    markertap(id: Marker['id'], among = markers.value) {
      const marker = findMarker(among, id)
      // The marker keeps it, for the full map to show.
      if (marker && user.value) marker.distance ||= Number(distanceCalc(user.value, marker)) * 1000
      curStoreInfo.value = marker && { ...marker }
    },
  })
}
export type Stores = ReturnType<typeof useStores>
