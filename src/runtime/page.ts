import { inject, type InjectionKey, onScopeDispose, ref, watch } from 'vue'
import { type BarButton, type Moment, type Page, topPage } from './stack'

export const thisPage: InjectionKey<Page> = Symbol('page')

/** The page that a component stands on. Its setup runs once, before the first render: that is the moment of loading. */
export function usePage(settings: { title?: string; bar?: boolean; buttons?: BarButton[] } = {}) {
  const page = inject(thisPage)!
  Object.assign(page, settings)
  return page
}

const at =
  (moment: Moment) =>
  (listener: () => unknown): void => {
    const { listeners } = inject(thisPage)!
    listeners[moment] = [...listeners[moment], listener]
    onScopeDispose(() => (listeners[moment] = listeners[moment].filter(other => other !== listener)))
  }

/** Each time the page comes on top, the first time when it has been drawn. */
export const onShow = at('show')
/** Once, after the first show. */
export const onReady = at('ready')
export const onHide = at('hide')
export const onUnload = at('unload')
/** The back key or the bar's arrow; an answer of true keeps the page. */
export const onBackPress = at('backPress')
/** The user pulled the page down; the mark of loading stays until the returned promise ends. */
export const onPullDownRefresh = at('pullDown')

/** Whether the app is in the foreground. */
const foreground = ref(!document.hidden)
document.addEventListener('visibilitychange', () => (foreground.value = !document.hidden))

/** Runs at once and each time the app comes to the foreground again. */
export const onAppShow = (listener: () => unknown) => watch(foreground, visible => visible && listener(), { immediate: true })

export const isOnTop = (page: Page) => topPage() === page
/** What is said of a page names it once its user has another one before him. */
export const saidOf = (page: Page, message: string, name = page.title) => (isOnTop(page) ? message : `“${name}”：${message}`)
