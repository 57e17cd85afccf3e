import { defineStore } from 'pinia'
import { computed, ref } from 'vue'
import type { ToolEntry } from '@/config/tools'
import { device } from '@/device'
import { endStay, interruptStay, stay } from '@/runtime/stay'
import { storage } from '@/runtime/storage'
import type { UserInfo } from '@/utils/replies'
import { api, request } from '@/utils/request'
import { useApp } from './app'
import { useFlow } from './flow'
import { persisted } from './persisted'

/** The remembered sign-in; its password stays in the phone's secure storage and is missing where there is none. */
export interface Account {
  username: string
  password: string
}
const recentTools = 8

/** The signed-in user with what belongs to him. */
export const useUser = defineStore('user', () => {
  const token = ref('')
  function hold(session: string) {
    token.value = session
    stay.token = session
  }
  hold(device.credentials.get('token'))
  const accountName = persisted('accountName', '')
  const rememberPwd = persisted('rememberPwd', false)
  const userInfo = persisted<Partial<UserInfo>>('userInfo', {})
  const guideStates = persisted<Record<string, boolean>>('guideStates', {})
  /** Kept, so that the home page opens with them. */
  const commonUseAppList = persisted<ToolEntry[]>('commonUseAppList', [])
  const recentUseAppList = persisted<ToolEntry[]>('recentUseAppList', [])
  const notifyNum = ref(0)
  const needUpdate = ref(false)

  /** Signed in, but his record has not come. */
  const unknown = computed(() => !!token.value && !userInfo.value.id)
  const canEditAppList = computed(() => commonUseAppList.value.filter(({ level }) => level === '2'))
  const fixedAppList = computed(() => commonUseAppList.value.filter(({ level }) => level !== '2'))

  /** What the sign-in page starts with. */
  async function accountInfo(): Promise<Account | undefined> {
    if (accountName.value) return { username: accountName.value, password: (await device.secret.get('password').catch(() => '')) ?? '' }
  }
  /** Keeps an account for the next sign-in, or forgets it. A phone that can't keep the password asks for it again. */
  async function SET_ACCOUNTINFO(account?: Account) {
    accountName.value = account?.username ?? ''
    await device.secret.set('password', account?.password ?? '').catch(() => {})
  }

  const SET_USERINFO = (fields: Partial<UserInfo>) => (userInfo.value = { ...userInfo.value, ...fields })
  const SET_GUIDESTATES = (seen: Record<string, boolean>) => (guideStates.value = { ...guideStates.value, ...seen })
  /** Takes read messages off the count. */
  const lessNotices = (num = 0) => (notifyNum.value = Math.max(notifyNum.value - num, 0))
  /** Puts a tool that was just opened first. */
  const usedTool = (tool: ToolEntry) => {
    const { badge: _, ...entry } = tool
    recentUseAppList.value = [entry, ...recentUseAppList.value.filter(({ keyname }) => keyname !== tool.keyname)].slice(0, recentTools)
  }

  function signIn(newToken: string) {
    hold(newToken)
    device.credentials.set('token', newToken)
    storage.remove('pushClientId')
    // The server gives some switches to signed-in users only.
    void useApp()
      .getGlobalConfig()
      .catch(() => {})
  }

  /** Whose session this is; the present one, unless another is named. */
  async function recordOf(token?: string, deviceId?: string) {
    const reply = await request(api.getUserInfo, {}, { showLoading: false, token, deviceId })
    if (reply.code !== 200 || !reply.data?.id) throw new Error('no user record')
    // Pages put its parts into words and titles, where null would be read.
    return Object.fromEntries(Object.entries(reply.data).filter(([, value]) => value !== null)) as unknown as UserInfo
  }
  async function getUserInfo() {
    const record = await recordOf()
    // Tabs share the stored record: by now it may be that of somebody who has signed in by another one.
    if (device.credentials.get('token') === token.value) userInfo.value = record
  }
  async function getNotifyNum() {
    const reply = await request(api.getNotifyNum, {}, { showLoading: false })
    if (reply.code === 200) notifyNum.value = Number(reply.data) || 0
  }

  /** Ends the sign-in on this device, with all that belongs to the user. After an expired session ("is401") he mostly comes back: it stays. */
  function LOGOUT(reason?: 'is401') {
    // Another tab of the browser may have begun a session since.
    if (device.credentials.get('token') === token.value) device.credentials.set('token', '')
    token.value = ''
    if (reason) return interruptStay()
    endStay()
    userInfo.value = {}
    useApp().forgetLocation()
    useFlow().deciding.clear()
    void device.forgetWebPages?.().catch(() => {})
    commonUseAppList.value = []
    notifyNum.value = 0
    recentUseAppList.value = []
    storage.remove('searchHistory', 'curInfo', 'curHandleFlow', 'todoCountTime', 'getNotifyTime', 'refreshIndexInfoTime', 'waitHandleBadge')
  }

  return {
    token,
    accountName,
    rememberPwd,
    userInfo,
    unknown,
    guideStates,
    commonUseAppList,
    recentUseAppList,
    notifyNum,
    needUpdate,
    canEditAppList,
    fixedAppList,
    accountInfo,
    SET_ACCOUNTINFO,
    SET_USERINFO,
    SET_GUIDESTATES,
    lessNotices,
    usedTool,
    signIn,
    recordOf,
    getUserInfo,
    getNotifyNum,
    LOGOUT,
  }
})
