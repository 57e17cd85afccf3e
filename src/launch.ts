import { type App, watch } from 'vue'
import { device } from './device'
import { loadPage } from './pages/routes'
import { isTab, navigateTo, onAppShow, storage, topPage } from './runtime'
import { onRelease } from './runtime/lost'
import { start } from './runtime/pages'
import { setRoutes } from './runtime/routes'
import { useApp } from './store/app'
import { useFlow } from './store/flow'
import { expired, followOtherTabs, receiveMessages, startAnew } from './store/session'
import { useUser } from './store/user'
import { judgeUpdate } from './utils/checkUpdate'
import { errorReq } from './utils/errorReq'
import { onTrouble, RequestFailed } from './utils/request'

/** Faults of pages are reported, never shown. */
export function catchFaults(app: App) {
  const report = (fault: unknown, title: string) => {
    if (fault instanceof RequestFailed) return
    console.error(title, fault)
    const { stack, type } = fault instanceof Error ? (fault as Error & { type?: string }) : { stack: String(fault) }
    errorReq(stack, type ?? title)
  }
  app.config.errorHandler = fault => report(fault, '全局异常监听')
  addEventListener('error', ({ error }) => error && report(error, '方法内异常'))
  addEventListener('unhandledrejection', ({ reason }) => report(reason, '方法内异常'))
}

/** A message that arrives while the app runs becomes a notification; a tapped one opens the messages. */
function handlePush() {
  device.onPush(
    message => {
      if (message.type !== 'receive') return
      const { payload } = message
      if (typeof payload === 'object') void device.notify(payload.content ?? '', payload.title, payload)
      else void device.notify(message.content ?? '', undefined, payload)
    },
    ({ payload }) => {
      const { messageType = '' } = typeof payload === 'object' ? payload : {}
      if (payload && device.credentials.get('token')) void navigateTo(`/pages/news/news?messageType=${messageType}`)
    },
  )
}

const askForUser = () =>
  void useUser()
    .getUserInfo()
    .catch(() => {})

/** Where the app starts: where the address says; without a session only on the pages around signing in. */
function firstPage(address: string) {
  if (device.credentials.get('token')) return /^#?\/?($|pages\/login\/login)/.test(address) ? '/pages/index/index' : address
  return /^#?\/pages\/login\//.test(address) ? address : '/pages/login/login'
}

export async function launch() {
  setRoutes(loadPage)
  onTrouble({ expired, errorReq })
  onRelease(() => void startAnew())
  const app = useApp()
  void app.getGlobalConfig().catch(() => {})
  // The answer may come to whoever has signed in since.
  watch(
    () => app.globalCfg.screenshot,
    screenshot => screenshot === '0' && void device.blockScreenshots().catch(() => {}),
  )
  // Names and rights may have changed since the last time.
  const isSignedIn = !!device.credentials.get('token')
  if (isSignedIn) askForUser()
  storage.remove('updateTime', 'localImgs')
  await start(firstPage, device.leave)
  device.started()
  handlePush()
  // Loading the app anew would end what is on its way.
  window.onbeforeunload = () => useFlow().deciding.size > 0 || undefined
  addEventListener('storage', ({ key }) => key === 'token' && followOtherTabs())
  // Nor does a page hear of them that the browser keeps, and brings back as it was, while its user is elsewhere.
  addEventListener('pageshow', ({ persisted }) => persisted && followOtherTabs())
  // What they did while the app started was heard by nobody.
  followOtherTabs()
  if (isSignedIn) receiveMessages()
  // A change of tabs asks again for a record that failed to come: most of them don't wait for it.
  watch(topPage, (page, before) => page && before && isTab(page) && isTab(before) && useUser().unknown && askForUser())
  onAppShow(() => setTimeout(() => judgeUpdate(0), 2500))
}
