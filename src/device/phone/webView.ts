import { InAppBrowser } from '@capgo/inappbrowser'
import { cover } from '@/runtime/dialogs'
import { randomId } from '@/device/random'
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

/** Runs in pages of these origins only. Compares by operators alone: what the page may have redefined has no say. */
const onlyIn = (origins: string[], code: string) => `(() => {
  'use strict'
  const { protocol, origin } = location
  if (protocol !== 'https:' || !(${origins.map(known => `origin === ${JSON.stringify(known)}`).join(' || ') || 'false'})) return
  ${code}
})()`

const bridgeScript = (key: string) => `
  if (window.bridged) return
  window.bridged = true
  addEventListener('message', ({ source, data }) => {
    if (source === window && [data].flat()[0]?.action) mobileApp.postMessage({ detail: { key: '${key}', data } })
  })`

const noteStyle =
  'position:fixed;left:50%;z-index:2147483647;max-width:70%;padding:10px 14px;border-radius:8px;transform:translate(-50%,-50%);' +
  'background:rgba(0,0,0,.7);color:#fff;font:14px/1.5 sans-serif;text-align:center;white-space:pre-wrap;pointer-events:none'

/** Shows words over the page, in the place of those that stood at this height; for a time, or until others come. */
const noteScript = (top: number, message = '', duration = 0) => `
  const [id, message, duration] = ${JSON.stringify([`app-note-${top}`, message, duration])}
  document.getElementById(id)?.remove()
  if (!message) return
  const note = Object.assign(document.createElement('div'), { id, textContent: message })
  note.style.cssText = '${noteStyle};top:${top}%'
  document.body.append(note)
  if (duration) setTimeout(() => note.remove(), duration)`

const run = (code: string) => void (shown && InAppBrowser.executeScript({ code: onlyIn(shown.settings.origins, code) }).catch(() => {}))
const bridge = () => shown && run(bridgeScript(shown.key))

function ended() {
  cover.value = undefined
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

/** Their cookies are the phone's. */
export const forgetWebPages = async () => void (await InAppBrowser.clearAllCookies())

export function openWebView(address: string, settings: WebViewSettings): WebView {
  const view: Shown = {
    address,
    settings,
    key: randomId(),
    call: (name, value) => shown === view && run(`window[${JSON.stringify(name)}](${JSON.stringify(value)})`),
    close() {
      if (shown !== view) return
      shown = undefined
      void InAppBrowser.close({ isAnimated: false }).catch(() => {})
      ended()
    },
  }
  shown = view
  cover.value = { toast: (message, duration) => run(noteScript(60, message, duration)), waiting: message => run(noteScript(45, message)) }
  void open(view).catch(settings.closed)
  return view
}
