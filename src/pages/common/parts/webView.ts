import { type Ref, watch } from 'vue'
import { device, type WebView } from '@/device'
import { isOnTop, navigateBack, onHide, onShow, type Page } from '@/runtime'
import { webOrigins, webPageActions } from './bridge'

/** On a phone the web page stands over the app while its page is on top; later it goes on where the user left it. */
export function useWebView(page: Page, url: string, unreachable: Ref<boolean>) {
  const { name = '', hideMore } = page.query
  const act = webPageActions(page)
  let view: WebView | undefined
  onShow(() => {
    if (unreachable.value) return
    const shown = device.openWebView!(view?.address ?? url, {
      title: name,
      reload: hideMore !== '1',
      origins: webOrigins,
      received: message => act(message, (callback, result) => shown.call(callback, result)),
      closed: () => isOnTop(page) && navigateBack(),
    })
    view = shown
  })
  onHide(() => view?.close())
  watch(unreachable, failed => failed && view?.close())
}
