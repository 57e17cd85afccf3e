import { watch } from 'vue'
import { device } from '@/device'
import { bringBack, dialog, dialogsAnswered, dropAside, forAsker, isOnTop, putAside, richToast, storage, topPage } from '@/runtime'
import { forgetAddress } from '@/runtime/history'
import { state } from '@/runtime/stack'
import { resumeStay } from '@/runtime/stay'
import { api } from '@/utils/api'
import { call } from '@/utils/call'
import { wait } from '@/utils/later'
import { loading } from '@/runtime/loading'
import { useApp } from './app'
import { useFlow } from './flow'
import { useUser } from './user'
import type { UserInfo } from '@/utils/replies'

/*
 * A session that the gateway ends costs nobody what he was doing: all his pages wait aside while the sign-in page is open, and with
 * them the calls that met the end. When the same user signs in he goes on where he was; anybody else finds nothing of it.
 */
const quiet = 500
const readingTime = 2000
const signInRoute = 'pages/login/login'
let pending: ReturnType<typeof setTimeout> | undefined
let leaving = false
/** What met the end of a session waits for its user. When somebody else signs in, it never goes on: it would act in his name. */
let ended: { isBack: Promise<void>; tell(): void } | undefined

const isPresent = (token: string) => token !== '' && token === useUser().token

/** The gateway no longer knows this session. Ends when its user has another one; nothing when he has it already. */
export function expired(token: string, elsewhere: boolean): Promise<void> | undefined {
  if (!isPresent(token)) return
  if (!ended) {
    let tell!: () => void
    const isBack = new Promise<void>(resolve => (tell = resolve))
    ended = { isBack, tell }
  }
  // A burst of such replies leads to the sign-in page once.
  if (!leaving) {
    clearTimeout(pending)
    pending = setTimeout(() => isPresent(token) && leave(token, elsewhere), quiet)
  }
  return ended.isBack
}

function leave(token: string, elsewhere: boolean) {
  leaving = true
  const reason = elsewhere ? '您的账号已在其他设备上登录' : '您的登录状态已过期'
  richToast(`${reason}，为确保您的服务体验，请重新登录`)
  const end = async () => isPresent(token) && (await askToSignIn())
  setTimeout(() => void end().finally(() => (leaving = false)), readingTime)
}

/** Nothing but the sign-in page can be seen or reached from here on, unless a session begins while that page still loads. */
export const askToSignIn = () =>
  putAside(`/${signInRoute}`, () => {
    // Another tab of the browser may have begun one: the id is its user's.
    if (device.credentials.get('token') === useUser().token) hideDeviceId()
    useUser().LOGOUT('is401')
  })

/** The gateway signs in by finger whoever shows an id that it has not been told to forget. Only a phone keeps such a secret. */
function hideDeviceId() {
  if (device.systemInfo().platform === 'web') device.credentials.set('deviceId', '')
}

const savePushId = (clientid: string, token?: string, deviceId?: string) =>
  call(api.addUserClientId, { clientid, opsType: device.systemInfo().platform === 'ios' ? '1' : '0' }, { token, deviceId })

/** Has messages for the user go to this phone, unless the gateway knows it already. Without an id of its own, they go to none. */
export const receiveMessages = () => void tellPushId().catch(() => {})
async function tellPushId() {
  const id = await forAsker(device.pushClientId())
  const known = storage.get('pushClientId')
  // The push service may just not have answered.
  if (known !== undefined && (!id || id === known)) return
  const { reply } = await forAsker(savePushId(id))
  if (Number(reply?.code) === 200) storage.set('pushClientId', id)
}

/** Ends the session at the gateway, by calls of its own: whoever signs in meanwhile has nothing to do with them. */
async function takeLeave() {
  const session = { token: useUser().token, deviceId: device.credentials.get('deviceId') }
  const forgetDevice = !useApp().isOwnAuth()
  hideDeviceId()
  await savePushId('', session.token, session.deviceId).catch(() => {})
  const { reply } = await call(api.logout, { forgetDevice }, session)
  const isForgotten = Number(reply?.code) === 200
  if (isForgotten && !device.credentials.get('deviceId')) device.credentials.set('deviceId', session.deviceId)
}

const patience = 30_000

/**
 * Whoever signs out, or has the app start anew, while a decision of his is on its way would lose it: he is asked whether to wait, and again
 * when it takes long. False when it needs him, of which he has been told, or when he has gone on to another page meanwhile.
 */
export async function decisionsEnd(): Promise<boolean> {
  const { deciding } = useFlow()
  // Those of a session that has ended wait for its user.
  while (deciding.size && useUser().token) {
    const decisions = Array.from(deciding.values())
    const entries = decisions.map(({ requestname, what = '提交' }) => `“${requestname}”正在${what}`)
    const several = entries.length > 1
    const message = `${several ? '以下流程正在办理' : entries[0]}，是否等待？如不等待，可能办理失败。`
    const asked = topPage()!
    if (!(await dialog({ message, entries: several ? entries : [], confirmText: '等待', cancel: '不等待', byBack: true }))) break
    // A link has taken the question away, and laid another page over his.
    if (!isOnTop(asked) && state.stack.includes(asked)) return false
    const ended = Promise.all(decisions.map(decision => decision.ended)).catch(() => [false])
    let left = deciding.size
    let stop = () => {}
    const goesOn = new Promise<boolean[]>(resolve => {
      stop = watch(topPage, () => {
        // The page of a decision that has ended closes by itself.
        if (deciding.size === left) resolve([false])
        left = deciding.size
      })
    })
    const done = loading()
    const ends = await Promise.race([ended, goesOn, wait(patience)])
    stop()
    done()
    if (ends?.some(hasLeft => !hasLeft)) return false
  }
  // He reads what has become of them, also while he was asked.
  await dialogsAnswered()
  return true
}

/** Has the app start anew, unless a decision on its way needs its user first. */
export const startAnew = async () => (await decisionsEnd()) && device.restart()

/** Signs out on this phone at once. The gateway hears of it when it can; the promise tells of that. */
export function signOut(): Promise<void> {
  const told = takeLeave().catch(() => {})
  useUser().LOGOUT()
  return told
}

/** The phone shows this id from now on. Each user has his own: who was signed in under another one takes leave. */
export function showDeviceId(id: string) {
  if (useUser().token && device.credentials.get('deviceId') !== id) void takeLeave().catch(() => {})
  device.credentials.set('deviceId', id)
}

/** Begins a session. What stands on this phone belongs to its last user; true when he is the one. Nobody knows without a record. */
export function begin(token: string, record?: Partial<UserInfo>): boolean {
  const user = useUser()
  const last = user.userInfo.id
  const isSame = !!last && last === record?.id
  if (!isSame) {
    ended = undefined
    user.LOGOUT()
    dropAside()
  } else if (!user.token) resumeStay()
  // First the user, then his session: other tabs look for him when they see it.
  user.userInfo = record ?? {}
  user.signIn(token)
  return isSame
}

/** The user is back: what waited for him goes on. False when nothing did. */
export function goOn(): boolean {
  const hasPages = bringBack()
  ended?.tell()
  ended = undefined
  return hasPages
}

/** Tabs of a browser share one session. It ends and begins in all of them, and what stands here is for its user alone. */
export function followOtherTabs() {
  const user = useUser()
  const token = device.credentials.get('token')
  if (token !== user.token) {
    if (!token) return void askToSignIn()
    const record = storage.get<Partial<UserInfo>>('userInfo')
    if (!record?.id || record.id !== user.userInfo.id) {
      forgetAddress()
      return device.restart()
    }
    begin(token, record)
    if (goOn()) return
  }
  // A tab that was opened after the end of the former session has nothing to go on with, also while help lies over its sign-in page.
  if (token && state.stack.some(({ route }) => route === signInRoute)) device.restart()
}
