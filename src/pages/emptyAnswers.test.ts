import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import { thisPage } from '@/runtime/page'
import { setRoutes } from '@/runtime/routes'
import { newPage } from '@/runtime/stack'
import { useUser } from '@/store/user'
import type { UserInfo } from '@/utils/replies'
import { makeBackend } from '@gateway/direct'
import { files } from './pageFiles'

/* Servers send null for what is empty: an answer, a list in it, a text. No page may lose its controls over that. */
vi.mock('../../scripts/settings.mjs', () => ({ readSettings: () => ({}) }))
vi.stubGlobal('visualViewport', new EventTarget())
setRoutes(async () => ({}))
enableAutoUnmount(afterEach)
const backend = makeBackend()
afterAll(() => backend.close())
const { call, user } = backend.as('demo')

/** Changes what a record or the records of a list hold. */
function inside(value: unknown, change: (part: unknown, key: string) => unknown): unknown {
  if (!value || typeof value !== 'object') return value
  const changed = Object.entries(value).map(([key, part]) => [key, inside(change(part, key), change)])
  return Array.isArray(value) ? changed.map(([, part]) => part) : Object.fromEntries(changed)
}
const named = /^(\d+|id|name|type|keyname|orgid)$/
const noTexts = (data: unknown) => inside(data, (part, key) => (typeof part === 'object' || named.test(key) ? part : null))
const noLists = (data: unknown) => inside(data, part => (Array.isArray(part) ? null : part))
const answers = [() => null, noLists, noTexts]

const faults: unknown[] = []
process.on('unhandledRejection', fault => faults.push(fault))

/** A form has its own tests, and needs its request. */
const pages = Object.keys(files).filter(file => !/flow\/(form|editTable)\.vue/.test(file))
test.each(pages)('%s stands whatever servers leave empty', async file => {
  const component = await files[file]!()
  for (const answer of answers) {
    localStorage.clear()
    setActivePinia(createPinia())
    useUser().userInfo = noTexts(user) as UserInfo
    const fetch = async (url: string, { body }: RequestInit = {}) => {
      const { code, data } = await call(new URL(url).pathname.split('/').at(-1)!, typeof body === 'string' ? JSON.parse(body) : {})
      return new Response(JSON.stringify({ code, data: answer(data) }))
    }
    scriptPhone({ fetch })
    const page = newPage({ route: file, query: { id: user.id } }, component)
    const config = { errorHandler: (fault: unknown) => void faults.push(fault) }
    mount(component, { global: { provide: { [thisPage]: page }, config, stubs: { teleport: true } } })
    for (let n = 0; n < 3; n++) await flushPromises()
  }
  expect(faults.splice(0)).toEqual([])
})
