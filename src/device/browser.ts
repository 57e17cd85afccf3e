import { fetchWhole } from '@/runtime/fetchWhole'
import { forAsker } from '@/runtime/stay'
import { storage } from '@/runtime/storage'
import { sendForm } from './sendForm'
import { type Device, NotSupported, type SystemInfo } from './types'

const lacking = (service: string) => () => Promise.reject(new NotSupported(service))

/** WebKit forgets an input that nothing holds while its dialog is open, and what is chosen there with it. */
const choosing = new Set<HTMLInputElement>()

/** A page of Chromium can crash when it is told to load anew again while it begins to. */
const reloadTime = 1000
let reloaded = -reloadTime

/** Lets the user choose files; none when he closes the dialog, of which older engines don't tell. */
const choose = (settings: { accept?: string; capture?: string; multiple?: boolean }) =>
  new Promise<File[]>(resolve => {
    const input = document.createElement('input')
    Object.assign(input, { type: 'file', ...settings })
    const end = () => {
      choosing.delete(input)
      resolve([...(input.files ?? [])])
    }
    input.addEventListener('change', end)
    input.addEventListener('cancel', end)
    choosing.add(input)
    input.click()
  })

function systemInfo(): SystemInfo {
  const agent = navigator.userAgent
  const brand = /(Edg|Firefox|Chrome|Safari)/.exec(agent)?.[1] ?? ''
  return { platform: 'web', brand, model: /\(([^;)]*)/.exec(agent)?.[1] ?? '' }
}

/** The file's name at the end of its address. */
export const fileNameIn = ({ pathname }: URL) => decodeURIComponent(pathname.split('/').at(-1)!)

/** The services as far as a browser has them. */
export const browser: Device = {
  systemInfo,
  fetch: (url, init) => (init?.body instanceof FormData ? sendForm(url, init) : fetch(url, init)),
  credentials: {
    get: name => storage.get(name) ?? '',
    set: (name, value) => (value ? storage.set(name, value) : storage.remove(name)),
  },
  secret: { get: async () => undefined, set: async () => {} },

  biometricModes: async () => [],
  biometricEnrolled: async () => false,
  authenticate: lacking('生物识别'),

  notificationsAllowed: async () => 'Notification' in globalThis && Notification.permission === 'granted',
  async openNotificationSettings() {
    if (!('Notification' in globalThis)) throw new NotSupported('消息通知')
    // A browser that was once refused asks no more.
    if ((await Notification.requestPermission()) === 'denied') throw new Error('请在浏览器的网站设置中允许通知')
  },
  pushClientId: async () => '',
  onPush: () => {},
  async notify(body, title = '') {
    if (await browser.notificationsAllowed()) new Notification(title, { body })
  },

  requestPermission: lacking('申请权限'),
  blockScreenshots: lacking('禁止截屏'),
  async chooseImage(from) {
    const [image] = await choose({ accept: 'image/*', ...(from === 'camera' && { capture: 'environment' }) })
    return image
  },
  chooseFiles: () => choose({ multiple: true }),
  position: () =>
    new Promise((resolve, reject) => {
      if (!navigator.geolocation) return reject(new NotSupported('定位'))
      navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { timeout: 10_000 })
    }),
  scanCode: async picture => (picture ? (await import('./readCode')).readCode(picture) : lacking('扫码')()),
  speechToText: lacking('语音输入'),

  async openFile(url, name = '') {
    const address = URL.createObjectURL(await forAsker(fetchWhole(url)))
    Object.assign(document.createElement('a'), { href: address, download: name || fileNameIn(new URL(url, location.href)) }).click()
    setTimeout(() => URL.revokeObjectURL(address), 60_000)
  },
  openAddress: url => void open(url, '_blank', 'noopener'),
  dial: number => browser.openProgram(`tel:${number}`),
  openProgram(address) {
    // Some browsers would ask whether to leave the app.
    const { onbeforeunload } = window
    window.onbeforeunload = null
    location.assign(address)
    window.onbeforeunload = onbeforeunload
  },
  started: () => {},
  leave: () => history.back(),
  restart() {
    if (performance.now() - reloaded < reloadTime) return
    reloaded = performance.now()
    // What is on its way is given up by now: the browser need not ask.
    window.onbeforeunload = null
    location.reload()
  },
}
