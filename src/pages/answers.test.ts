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

/*
 * Servers send null for what is empty: an answer, a list in it, a text. They write a flag as a text, a number or a boolean, and a number as either.
 * No page may lose its controls over that, show it, or wait for more.
 */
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
/** The store keeps nothing that is empty, such as the unit of somebody who belongs to none. */
const nameless = { id: user.id }

const faults: unknown[] = []
process.on('unhandledRejection', fault => faults.push(fault))

/** Lists load as if their end were in sight. */
const PagedList = {
  props: ['list'],
  template: '<div><slot v-for="(row, index) in list.rows" :row="row" :index="index" /></div>',
  created(this: { list: { next(): unknown } }) {
    void this.list.next()
  },
}

/** Opens a page for the user of this record, and changes each answer on its way there. Gives all that can be read, and whether it seems to go on loading. */
async function open(file: string, userInfo: unknown, answer: (data: unknown) => unknown): Promise<string> {
  const component = await files[file]!()
  localStorage.clear()
  setActivePinia(createPinia())
  useUser().userInfo = userInfo as UserInfo
  const fetch = async (url: string, { body }: RequestInit = {}) => {
    const { code, data } = await call(new URL(url).pathname.split('/').at(-1)!, typeof body === 'string' ? JSON.parse(body) : {})
    return new Response(JSON.stringify({ code, data: answer(data) }))
  }
  scriptPhone({ fetch, credentials: { get: () => 'signed in', set() {} } })
  const page = newPage({ route: file, query: { id: user.id } }, component)
  const config = { errorHandler: (fault: unknown) => void faults.push(fault) }
  const shown = mount(component, { global: { provide: { [thisPage]: page }, config, stubs: { teleport: true, PagedList } } })
  for (let n = 0; n < 3; n++) await flushPromises()
  const waiting = shown.find('[aria-busy=true], [aria-label=加载中], .van-loading').exists()
  return [shown.text(), waiting ? '加载中' : '', ...shown.findAll('input').map(({ element }) => element.value)].join('\n')
}

/** A form has its own tests, and needs its request. */
const pages = Object.keys(files).filter(file => !/flow\/(form|editTable)\.vue/.test(file))
test.each(pages)('%s stands whatever servers leave empty', async file => {
  for (const answer of answers) expect(await open(file, nameless, answer)).not.toMatch(/null|undefined|NaN|加载中/)
  expect(faults.splice(0)).toEqual([])
})

const isFlag = /^(is\w+|can[A-Z]\w+|\w+Me|show\w+BtnFlag|allowflag|closed|collected|current|organdperson|(fj|xc|tc|hz|didi)[A-Z]\w+)$/
const isNumber = /^(phone|tel\d|\w*objno|\w+Code|\w+(All|Num))$/
const written = (as: (value: unknown) => unknown) => (data: unknown) =>
  inside(data, (part, key) => {
    if (isFlag.test(key) && /^([01]|true|false)$/.test(String(part))) return as(Number(part))
    if (isNumber.test(key) && /^[1-9]\d*$/.test(String(part))) return as === String ? String(part) : Number(part)
    return part
  })
test.each(pages)('%s shows the same however servers write flags and numbers', async file => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const shown = new Set<string>()
  for (const as of [String, Number, Boolean]) shown.add(await open(file, written(as)(user), written(as)))
  vi.useRealTimers()
  expect([...shown]).toHaveLength(1)
  expect(faults.splice(0)).toEqual([])
})
