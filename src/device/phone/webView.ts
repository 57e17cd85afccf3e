import { InAppBrowser } from '@capgo/inappbrowser'
import { randomId } from '@/utils/random'
import type { WebView, WebViewSettings } from '../types'

/*
 * Web pages over the app. The phone has one web view, and needs a moment between two.
 * Pages post to their parent, as they do in a browser's frame. A script that is put into pages of known origins hands that on,
 * together with a key that no other page or frame knows: nobody else is heard.
 */
interface Shown extends WebView {
  key: string
  settings: WebViewSettings
}
const settling = 500
let shown: Shown | undefined
let free = Promise.resolve()

/** Compares by operators alone: what the page may have redefined has no say. */
export const bridgeScript = (key: string, origins: string[]) => `(() => {
  'use strict'
  const { protocol, origin } = location
  if (protocol !== 'https:' || !(${origins.map(known => `origin === ${JSON.stringify(known)}`).join(' || ') || 'false'})) return
  if (window.bridged) return
  window.bridged = true
  addEventListener('message', ({ source, data }) => {
    if (source === window && [data].flat()[0]?.action) mobileApp.postMessage({ detail: { key: '${key}', data } })
  })
})()`

const run = (code: string) => void InAppBrowser.executeScript({ code }).catch(() => {})
const bridge = () => shown && run(bridgeScript(shown.key, shown.settings.origins))

function ended() {
  free = new Promise(resolve => setTimeout(resolve, settling))
}

export async function connectWebView(): Promise<void> {
  await InAppBrowser.addListener('urlChangeEvent', ({ url }) => {
    if (shown) shown.address = url
    bridge()
  })
  await InAppBrowser.addListener('browserPageLoaded', bridge)
  await InAppBrowser.addListener('messageFromWebview', ({ detail }) => {
    if (shown && detail?.key === shown.key) shown.settings.received(detail.data)
  })
  await InAppBrowser.addListener('closeEvent', () => {
    const closed = shown
    shown = undefined
    if (!closed) return
    ended()
    closed.settings.closed()
  })
}

async function open(view: Shown) {
  await free
  if (shown !== view) return
  const { title, reload } = view.settings
  await InAppBrowser.openWebView({
    url: view.address,
    title,
    showReloadButton: reload,
    showArrow: true,
    toolbarColor: '#ffffff',
    activeNativeNavigationForWebview: true,
  })
}

export function openWebView(address: string, settings: WebViewSettings): WebView {
  const view: Shown = {
    address,
    settings,
    key: randomId(),
    post: message => run(`postMessage(${JSON.stringify(message)}, location.origin)`),
    close() {
      if (shown !== view) return
      shown = undefined
      void InAppBrowser.close({ isAnimated: false }).catch(() => {})
      ended()
    },
  }
  shown = view
  void open(view).catch(settings.closed)
  return view
}
