import { computed, onScopeDispose, reactive, ref, shallowRef } from 'vue'
import type { Position } from '@/device'
import { openFor, storage, usePage } from '@/runtime'
import { searchOf } from '@/runtime/stack'
import { type Location, useApp } from '@/store/app'
import { isOn } from '@/utils/replies'
import { request } from '@/utils/request'
import { api } from './api'
import { addRecord } from './calls'
import { defaultPosition, locate, locationPermission, reverseGeocode } from './location'
import type { Codes, View } from './markers'

interface Settings {
  /** How long the hint stands. */
  hintTime: number
  /** The visit is recorded without the waiting box. */
  quiet?: boolean
  /** The place is known, or is another one now. */
  arrived(how: 'located' | 'chosen'): void
}

/** The place that a customer map shows: at first the city in which the user stands, then what he chooses. */
export function usePlace({ hintTime, quiet, arrived }: Settings) {
  const page = usePage()
  const app = useApp()
  const user = shallowRef<Position>(defaultPosition())
  const view = shallowRef<View>(user.value)
  const codes = shallowRef<Codes>({ provinceCode: '', cityCode: '', areaCode: '' })
  const areaTxtArr = ref<string[]>([])
  const locating = ref(true)
  /** The place has been found or chosen. */
  const known = ref(false)
  const { permissionShow, checkLocation, openLocationPermission } = locationPermission()
  /** A choice holds over the phone's position, however late that comes. */
  let chosen = false

  const showAlert = ref(true)
  const hint = setTimeout(() => (showAlert.value = false), hintTime)
  onScopeDispose(() => clearTimeout(hint))
  storage.remove('curInfo')

  async function start() {
    // Android refuses a second question for a permission while the first one is open.
    await checkLocation()
    const { position, found, refused } = await locate()
    user.value = position
    if (found) app.SET_DEFAULT_LOCATION(position)
    if (refused) permissionShow.value = true
    const address = await reverseGeocode(position)
    if (!address || chosen) return
    view.value = position
    areaTxtArr.value = address.names

    const { code, data } = await request<Location['curCity']>(api.getCityInfoByCode, { cityCode: address.adcode })
    if (code !== 200 || chosen) return
    const city = (data?.length ? data : app.defaultLocation.curCity).find(({ current }) => isOn(current))
    if (city) {
      codes.value = { provinceCode: city.provinceCode, cityCode: city.cityCode, areaCode: '' }
      // The figures of the last known city must not stand under the name of one that the server doesn't know.
      if (!data?.length) areaTxtArr.value = [city.cityName]
      app.SET_DEFAULT_LOCATION({ curCity: [city] })
    }
    known.value = true
    arrived('located')
    addRecord(page, address.adcode, '客户地图首页，扩展字段为地区编码cityCode', !quiet)
  }
  async function find() {
    locating.value = true
    await start().catch(fault => console.log('城市查询失败', fault))
    locating.value = false
  }
  void find()
  const failed = computed(() => !locating.value && !known.value)

  async function chooseArea() {
    const query = searchOf({ provinceCode: codes.value.provinceCode, cityCode: codes.value.cityCode })
    const choice = await openFor('selectArea', `/pages/workArea/CRMStore/areaSelect?${query}`)
    if (!choice) return
    const { provinceCode = '', cityCode = '', areaCode = '' } = choice
    chosen = known.value = true
    codes.value = { provinceCode, cityCode, areaCode }
    areaTxtArr.value = choice.areaTxtArr
    arrived('chosen')
  }

  const areaName = computed(() => areaTxtArr.value.join(' ').trim())
  return reactive({
    user,
    view,
    codes,
    areaTxtArr,
    areaName,
    locating,
    failed,
    find,
    showAlert,
    permissionShow,
    openLocationPermission,
    chooseArea,
  })
}
export type Place = ReturnType<typeof usePlace>
