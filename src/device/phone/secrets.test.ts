import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, vi } from 'vitest'
import { appConfig } from '@/config'
import { getDeviceId } from '@/pages/login/parts/signIn'
import { useApp } from '@/store/app'
import { useUser } from '@/store/user'
import { aesDecrypt } from '@/utils/cipher'
import { api, request } from '@/utils/request'
import { scriptPhone } from '../scripted'
import { connectSecrets, credentials, credentialsStored } from './secrets'

const keychain = vi.hoisted(() => new Map<string, string>())
vi.mock('@aparajita/capacitor-secure-storage', () => ({
  KeychainAccess: {},
  SecureStorage: {
    setDefaultKeychainAccess() {},
    getItem: async (key: string) => keychain.get(key) ?? null,
    setItem: async (key: string, value: string) => void keychain.set(key, value),
    removeItem: async (key: string) => void keychain.delete(key),
  },
}))

/** The gateway answers with what the call named. */
const fetch = async (_: string, init?: RequestInit) =>
  new Response(
    JSON.stringify({ code: 200, data: JSON.parse(aesDecrypt(new Headers(init!.headers).get('authorization')!, appConfig.tokenAesKey)) }),
  )
const named = async () => (await request<any>(api.getNotifyNum, {}, { showLoading: false })).data

async function start() {
  await credentialsStored()
  await connectSecrets()
  setActivePinia(createPinia())
  useUser()
}
let deviceId: string
beforeEach(async () => {
  localStorage.clear()
  scriptPhone({ credentials, fetch })
  await start()
  deviceId = getDeviceId()
  useUser().signIn('the-session')
})

it('keeps token and device id in the secure storage alone, and starts with what stands there', async () => {
  expect(await named()).toMatchObject({ token: 'the-session', fingerprintDeviceId: deviceId })
  expect(Object.fromEntries(keychain)).toEqual({ token: 'the-session', deviceId })
  expect(JSON.stringify(localStorage)).not.toMatch(new RegExp(`the-session|${deviceId}`))
  keychain.set('token', 'stored')
  await start()
  expect([useUser().token, (await named()).token]).toEqual(['stored', 'stored'])
})

it('keeps what a finger opens in the secure storage, too, until that is switched off', async () => {
  useApp().isOpenAuth = true
  useUser().LOGOUT()
  await start()
  expect([useApp().isOpenAuth, keychain.get('fingerId')]).toEqual([true, deviceId])
  expect(JSON.stringify(localStorage)).not.toContain(deviceId)
  useApp().isOpenAuth = false
  await credentialsStored()
  expect(keychain.has('fingerId')).toBe(false)
})

it('is not signed in when it was installed anew', async () => {
  localStorage.clear()
  await start()
  expect([keychain.size, await named()]).toMatchObject([0, { token: '', fingerprintDeviceId: '' }])
})
