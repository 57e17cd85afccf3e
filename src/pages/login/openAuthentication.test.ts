import { flushPromises, mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import { thisPage } from '@/runtime'
import { newPage } from '@/runtime/stack'
import OpenAuthentication from './openAuthentication.vue'

test('a phone that knows faces only is not recommended the fingerprint', async () => {
  scriptPhone({ biometricModes: async () => ['facial'] })
  const provide = { [thisPage as symbol]: newPage({ route: '', query: {} }, {}) }
  const page = mount(OpenAuthentication, { global: { plugins: [createPinia()], provide } })
  await flushPromises()
  expect(page.get('h1').text()).toBe('推荐您开启面容登录')
})
