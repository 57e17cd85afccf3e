/*
 * Checks which addresses are tried, and what the user is told, when another app is opened on
 * either platform. Time is faked, so an app that does not respond costs no real waiting.
 */
import { expect, test, vi } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import { openApp } from './openApp'

const said = vi.hoisted(() => [] as string[])
vi.mock('@/runtime/dialogs', async original => ({
  ...(await original<object>()),
  toast: (message: string) => said.push(message),
  // `push` returns the new length, at least 1, so the dialog counts as confirmed.
  dialog: async ({ message }: { message: string }) => !!said.push(message),
}))
vi.useFakeTimers()

const app = { name: '浏览器', pname: 'org.example', url: 'android:portal', action: 'ios:portal', appleId: 'id1' }
const appStore = 'itms-apps://itunes.apple.com/cn/app/id1'

// The columns are the platform, the addresses that respond, those expected to be tried, and the
// messages.
test.each([
  ['android', [app.url], [app.url], []],
  ['android', [], [app.url, 'market://details?id=org.example'], ['检测到您尚未安装浏览器，请前往应用商店安装']],
  ['ios', [appStore], [app.action, appStore], ['检测到您尚未安装浏览器，请前往AppStore安装']],
  ['ios', [], [app.action, appStore], ['检测到您尚未安装浏览器，请前往AppStore安装', '唤起app失败：应用没有响应']],
] as ['android' | 'ios', string[], string[], string[]][])('on %s, where %j can be opened', async (platform, installed, tried, messages) => {
  const opened: string[] = []
  said.length = 0
  scriptPhone({
    systemInfo: () => ({ platform, brand: '', model: '' }),
    openAddress(address) {
      opened.push(address)
      // A hidden page is the sign that another app came to the front; other addresses stay silent.
      if (installed.includes(address)) document.dispatchEvent(new Event('visibilitychange'))
    },
  })
  // The timers must run alongside, or the wait for a silent app would never end.
  await Promise.all([openApp(app), vi.runAllTimersAsync()])
  expect([opened, said]).toEqual([tried, messages])
})
