import { device } from '@/device'
import { bringBack, dropAside, putAside, richToast } from '@/runtime'
import { api, request, RequestFailed } from '@/utils/request'
import { useApp } from './app'
import { type UserInfo, useUser } from './user'

/*
 * A session that the gateway ends costs nobody what he was doing: all his pages wait aside while the sign-in page is open, and with
 * them the calls that met the end. When the same user signs in he goes on where he was; anybody else finds nothing of it.
 */
const quiet = 500
const readingTime = 2000
let pending: ReturnType<typeof setTimeout> | undefined
let leaving = false
/** What met the end of a session waits for its user. When somebody else signs in, it never goes on: it would act in his name. */
let ended: { token: string; isBack: Promise<void>; tell(): void } | undefined

const isPresent = (token: string) => token !== '' && token === device.credentials.get('token')

/** The gateway no longer knows this session. Ends when its user is back; nothing when it was none of the present user. */
export function expired(token: string, elsewhere: boolean): Promise<void> | undefined {
  if (ended?.token !== token) {
    if (!isPresent(token)) return
    let tell!: () => void
    const isBack = new Promise<void>(resolve => (tell = resolve))
    ended = { token, isBack, tell }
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

/** Nothing but the sign-in page can be seen or reached from here on. */
export async function askToSignIn(): Promise<void> {
  await putAside('/pages/login/login')
  hideDeviceId()
  useUser().LOGOUT('is401')
}

/** The gateway signs in by finger whoever shows an id that it has not been told to forget. Only a phone keeps such a secret. */
function hideDeviceId() {
  if (device.systemInfo().platform === 'web') device.credentials.set('deviceId', '')
}

/** Messages for the present user go to the phone that has this id at the push service; to none without it. */
export function savePushClientId(clientid: string, options: Parameters<typeof request>[2]) {
  const opsType = device.systemInfo().platform === 'ios' ? '1' : '0'
  return request(api.addUserClientId, { clientid, opsType }, options)
}

/** Takes leave of the gateway. The session ends on this phone in any case. */
export async function signOut(): Promise<void> {
  const options = { quiet: true, token: useUser().token }
  try {
    await savePushClientId('', options).catch((failure: RequestFailed) => {
      // Without a connection the next call would only be waited for, too.
      if (!failure.status) throw failure
    })
    const { code } = await request(api.logout, { forgetDevice: !useApp().isOwnAuth() }, options)
    if (code !== 200) hideDeviceId()
  } catch {
    hideDeviceId()
  }
  useUser().LOGOUT()
}

/** Begins a session. What stands on this phone belongs to its last user; true when he is the one. Nobody knows without a record. */
export function begin(token: string, record?: UserInfo): boolean {
  const user = useUser()
  const last = user.userInfo.id
  const isSame = !!last && last === record?.id
  if (!isSame) {
    user.LOGOUT()
    dropAside()
  }
  // First the user, then his session: other tabs of a browser look for him when they see it.
  user.userInfo = record ?? {}
  user.signIn(token)
  return isSame
}

/** The user is back: what waited for him goes on. False when nothing did. */
export function goOn(): boolean {
  const hasPages = bringBack()
  ended?.tell()
  return hasPages
}
