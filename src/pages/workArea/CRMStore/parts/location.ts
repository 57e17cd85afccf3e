import gcoord from 'gcoord'
import { ref } from 'vue'
import { appConfig } from '@/config'
import { device, type Position } from '@/device'
import { toast } from '@/runtime'
import { within } from '@/runtime/within'
import { useApp } from '@/store/app'
import { requestAndroidPermission } from '@/utils/android'

/** The server writes positions as numbers or as texts, and has none for some addresses. */
export function positionOf(place: Partial<Record<keyof Position, unknown>> | undefined): Position | undefined {
  const [latitude, longitude] = [Number(place?.latitude), Number(place?.longitude)]
  return latitude && longitude ? { latitude, longitude } : undefined
}

export const defaultPosition = () => positionOf(useApp().defaultLocation)!

/** Where the user stands, in the map's coordinates (GCJ-02); the last known place when the phone doesn't say. */
export async function locate(): Promise<{ position: Position; found: boolean; refused?: boolean }> {
  try {
    const measured = await device.position()
    const [longitude, latitude] = gcoord.transform([measured.longitude, measured.latitude], gcoord.WGS84, gcoord.GCJ02)
    return { position: { latitude: Number(latitude.toFixed(6)), longitude: Number(longitude.toFixed(6)) }, found: true }
  } catch (fault) {
    return { position: defaultPosition(), found: false, refused: /权限|denied/i.test((fault as Error).message) }
  }
}

/** The bar that asks for the user's position, and the way to the settings in which he allows it. */
export function locationPermission() {
  const permissionShow = ref(false)
  /** 1: the phone's location service is off, 2: the app may not use it. */
  const androidPerLimitType = ref(0)

  async function checkLocation() {
    const access = await device.locationAccess?.()
    if (device.systemInfo().platform !== 'android') return void (permissionShow.value = access === 'off' || access === 'denied')
    if (access === 'off') androidPerLimitType.value = 1
    else if ((await requestAndroidPermission('android.permission.ACCESS_FINE_LOCATION')) !== 1) androidPerLimitType.value = 2
    permissionShow.value = androidPerLimitType.value > 0
  }

  async function openLocationPermission() {
    if (!device.openLocationSettings) toast('请在浏览器的网站设置中允许定位')
    else if (device.systemInfo().platform !== 'android' || androidPerLimitType.value) await device.openLocationSettings()
  }
  return { permissionShow, checkLocation, openLocationPermission }
}

/** The names and the district's code of a position; nothing when the map service doesn't know or doesn't answer. */
export async function reverseGeocode({ latitude, longitude }: Position): Promise<{ names: string[]; adcode: string } | undefined> {
  const address = `${appConfig.mapServicePath}/v3/geocode/regeo?key=${appConfig.mapKey}&location=${longitude},${latitude}`
  try {
    const { status, regeocode } = await (await device.fetch(address, { signal: within(30_000) })).json()
    if (status !== '1') throw new Error(`status ${status}`)
    const { province, city, adcode } = regeocode.addressComponent
    // What the service has no name for is an empty list.
    return { names: [province, city].filter(name => name?.length), adcode }
  } catch (fault) {
    console.log('逆地理编码失败', fault)
  }
}

/** Shows a place in the phone's map app. */
export function openLocation(place: Partial<Position>, name = '') {
  const position = positionOf(place)
  if (!position) return void toast('暂无位置信息')
  const point = `${position.latitude},${position.longitude}`
  // Brackets would end the name of a geo address.
  const label = encodeURIComponent(name).replaceAll('(', '%28').replaceAll(')', '%29')
  const apple = device.systemInfo().platform === 'ios' || /iPhone|iPad|Macintosh/.test(navigator.userAgent)
  device.openAddress(apple ? `https://maps.apple.com/?ll=${point}&q=${label}` : `geo:${point}?q=${point}(${label})`)
}

export const callPhone = (phone?: string) => (phone ? device.dial(phone) : void toast('暂无联系电话'))
