/*
 * Mounts the app store page and presses a picture long enough for its menu to appear, with a
 * picture and a scan that each take 20 ms. It checks that the address is opened promptly after the
 * choice, and that no menu appears once the page is gone.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import { sheet } from '@/runtime/dialogs'
import { thisPage } from '@/runtime/page'
import { newPage } from '@/runtime/stack'
import AppStore from './appStore.vue'

test('the address of a code opens within the tap, since browsers open no window later; a page that was left asks nothing', async () => {
  const soon = <Value>(value: Value) => new Promise<Value>(resolve => setTimeout(() => resolve(value), 20))
  vi.stubGlobal('fetch', () => soon(new Response('picture')))
  const openAddress = vi.fn()
  const scanCode = vi.fn(() => soon('https://apps.example/'))
  scriptPhone({ scanCode, openAddress })
  const page = mount(AppStore, { global: { provide: { [thisPage as symbol]: newPage({ route: 'appStore', query: {} }, AppStore) } } })
  await page.find('.store-app img').trigger('pointerdown')
  // The menu comes only after the slow steps, so it is polled for, each millisecond.
  await vi.waitFor(() => expect(sheet.value).toBeDefined(), { interval: 1 })
  sheet.value!.choose(0)
  // What a tap has made ready runs before any timer.
  await new Promise(resolve => setTimeout(resolve))
  expect(openAddress).toHaveBeenCalledExactlyOnceWith('https://apps.example/')

  await page.find('.store-app img').trigger('pointerdown')
  await vi.waitFor(() => expect(scanCode).toHaveBeenCalledTimes(2), { interval: 1 })
  // The second scan has been called but not answered: the page goes within its 20 ms.
  page.unmount()
  // This timer starts after the scan's and lasts as long, so the scan has answered before the
  // check.
  await soon('')
  expect(sheet.value).toBeUndefined()
})
