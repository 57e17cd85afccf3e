import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, expect, test, vi } from 'vitest'
import App from '@/App.vue'
import { scriptPhone } from '@/device/scripted'
import UpdatePage from '@/pages/common/update.vue'
import { navigateTo, pressBack, reLaunch, topPage } from '@/runtime'
import { setRoutes } from '@/runtime/routes'
import { begin } from '@/store/session'
import { checkUpdate, presentUpdate, type VersionRecord } from './checkUpdate'

vi.mock('@/runtime/history')
enableAutoUnmount(afterEach)

const url = 'https://files.example/app'
const updatePage = 'pages/common/update'

/** The user of a phone asks for a new version, and the gateway has this one. */
async function announce(record: object) {
  const done: string[] = []
  scriptPhone({
    fetch: async () => new Response(JSON.stringify({ code: 200, data: { updateflag: '1', url, version: '2.0.0', ...record } })),
    openAddress: address => void done.push(address),
    restart: () => void done.push('restart'),
  })
  setActivePinia(createPinia())
  setRoutes(async route => (route === updatePage ? UpdatePage : { render: () => null }))
  await reLaunch('/pages/a')
  const app = mount(App)
  await Promise.all([checkUpdate('isCheck'), checkUpdate()])
  await flushPromises()
  return { app, done }
}

test.each([
  ['a complete package goes to the system', { updateType: 2, forceupdate: '0' }, [url], 'pages/a'],
  ['an incremental one is told, and neither fetched nor run', { updateType: 1, forceupdate: '0' }, [], 'pages/a'],
  ['a forced one of these holds the app', { updateType: 1, forceupdate: '1' }, [], updatePage],
])('%s', async (_, record, effects, route) => {
  const { app, done } = await announce(record)
  expect(app.get('.update h1').text()).toBe('新版本 V2.0.0')
  await app.get('.update .van-button').trigger('click')
  await flushPromises()
  expect([done, topPage()!.route]).toEqual([effects, route])
})

test('neither the back key, a tapped notification nor a new sign-in leads past a version that holds the app', async () => {
  const { app } = await announce({ updateType: 1, forceupdate: '1' })
  for (const leave of [async () => pressBack(), () => navigateTo('/pages/news/news'), () => reLaunch('/pages/login/login')]) {
    await leave()
    await flushPromises()
    expect(app.find('.page:not(.page-under) .update').exists()).toBe(true)
  }
})

test('a tap while its page loads does not call the news of a version off', async () => {
  setRoutes(async () => ({ render: () => null }))
  await reLaunch('/pages/a')
  await Promise.all([presentUpdate({ forceupdate: '1' } as VersionRecord), navigateTo('/pages/b')])
  expect(topPage()!.route).toBe(updatePage)
})

test('whoever signs in while a version is looked for hears of it', async () => {
  let arrives!: () => void
  const slow = new Promise<void>(resolve => (arrives = resolve))
  await announce({ updateflag: '0' })
  scriptPhone({
    fetch: async () => (await slow, new Response(JSON.stringify({ code: 200, data: { updateflag: '1', url, forceupdate: '1' } }))),
  })
  const check = checkUpdate()
  begin('token', { id: 'demo' })
  arrives()
  await check
  expect(topPage()!.route).toBe(updatePage)
})
