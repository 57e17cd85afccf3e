import { device } from '@/device'
import { reLaunch, richToast, topPage } from '@/runtime'
import { useUser } from './user'

const signInPage = 'pages/login/login'
const quiet = 500
const readingTime = 2000
let pending: ReturnType<typeof setTimeout> | undefined
let leaving = false

/** The gateway no longer knows a session. A burst of such replies ends it once; one of an earlier session ends nothing. */
export function expired(token: string, elsewhere: boolean) {
  if (leaving || topPage()?.route === signInPage || token !== device.credentials.get('token')) return
  clearTimeout(pending)
  pending = setTimeout(() => {
    if (token !== device.credentials.get('token')) return
    leaving = true
    useUser().LOGOUT('is401')
    const reason = elsewhere ? '您的账号已在其他设备上登录' : '您的登录状态已过期'
    richToast(`${reason}，为确保您的服务体验，请重新登录`)
    setTimeout(() => void reLaunch(`/${signInPage}`).finally(() => (leaving = false)), readingTime)
  }, quiet)
}
