import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import { device } from '@/device'
import { api, request } from '@/utils/request'
import { persisted } from './persisted'

export interface Location {
  latitude: number
  longitude: number
  cityCode: string
  curCity: { cityCode: string; cityName: string; current: string; provinceCode: string }[]
}
const beijing: Location = {
  latitude: 39.910925,
  longitude: 116.413384,
  cityCode: '110100',
  curCity: [{ cityCode: '110100', cityName: '北京市', current: '1', provinceCode: '110000' }],
}
const globalKeys = ['appactive', 'screenshot', 'filePreview', 'bpmHost', 'bpmKey', 'updateCase'] as const
type GlobalCfg = Partial<Record<(typeof globalKeys)[number], string>>

/** Who signs in under a device's id. An id that was made before anybody did so has no name. */
export const accountOf = (deviceId: string) => deviceId.replace(/^\w+\.?/, '')

/** Switches of the device and of the server. */
export const useApp = defineStore('app', () => {
  const supportMode = persisted('supportMode', '')
  const rootFontSize = persisted('rootFontSize', '0.5px')
  const fingerId = ref(device.credentials.get('fingerId'))
  /** Signing in by finger or face is switched on. It belongs to the user who did so, whoever signs in on this phone later. */
  const isOpenAuth = computed({
    get: () => !!fingerId.value,
    set(on) {
      fingerId.value = on ? device.credentials.get('deviceId') : ''
      device.credentials.set('fingerId', fingerId.value)
    },
  })
  /** Whose account the finger or face opens. */
  const authAccount = computed(() => accountOf(fingerId.value))
  /** The present user switched it on. */
  const isOwnAuth = () => isOpenAuth.value && fingerId.value === device.credentials.get('deviceId')
  const isOpenAppPush = ref(true)
  const globalCfg = ref<GlobalCfg>({})
  const chosenLocation = persisted<Partial<Location>>('defaultLocation', {})
  const defaultLocation = computed<Location>(() => ({ ...beijing, ...chosenLocation.value }))

  function SET_DEFAULT_LOCATION(location: Partial<Location>) {
    chosenLocation.value = { ...chosenLocation.value, ...location }
  }

  const forgetLocation = () => void (chosenLocation.value = {})

  /** The ways of recognising the user that the phone offers, joined by ","; nothing when it can't say. */
  async function checkIsSupportSoterAuthentication(): Promise<string | undefined> {
    const modes = await device.biometricModes().catch(() => undefined)
    if (!modes) return
    return (supportMode.value = modes.join())
  }
  async function getIsOpenAppPush() {
    isOpenAppPush.value = await device.notificationsAllowed()
  }

  async function getGlobalConfig(): Promise<GlobalCfg> {
    const reply = await request<{ keyname: string; value: string }[]>(
      api.getGlobalConfigList,
      { keyname: globalKeys.join() },
      { showLoading: false },
    )
    if (reply.code !== 200) throw new Error('no global configuration')
    const map = Object.fromEntries((reply.data ?? []).map(({ keyname, value }) => [keyname, String(value ?? '')]))
    // What only signed-in users are told is missing in a late answer to an earlier call.
    globalCfg.value = { ...globalCfg.value, ...map }
    return map
  }

  return {
    supportMode,
    isOpenAuth,
    authAccount,
    isOwnAuth,
    rootFontSize,
    isOpenAppPush,
    globalCfg,
    defaultLocation,
    SET_DEFAULT_LOCATION,
    forgetLocation,
    checkIsSupportSoterAuthentication,
    getIsOpenAppPush,
    getGlobalConfig,
  }
})
