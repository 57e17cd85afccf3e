// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { field } from '@/flow'
import { banner, closePage, toast } from '@/runtime'
import { newPage, type Page, state } from '@/runtime/stack'
import { request, RequestFailed } from '@/utils/request'
import { readOnly, required } from './entries'
import { type RequestPage, useRequestPage } from './request-page'

const page = vi.hoisted(() => ({}) as Page)
vi.mock('@/runtime', async () => ({
  ...(await vi.importActual<object>('@/runtime/page')),
  usePage: (settings: object) => Object.assign(page, settings),
  banner: vi.fn(),
  toast: vi.fn(),
  closePage: vi.fn(),
}))
vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
vi.mock('@/utils/errorReq')

/** The calls so far; each waits until the test ends it. */
let calls: {
  path: string
  body: any
  /** Says why the server refuses. */
  say?: (reason: string) => unknown
  reply(data?: unknown, code?: number): Promise<unknown>
  fail(): Promise<unknown>
}[]
beforeEach(() => {
  vi.clearAllMocks()
  localStorage.clear()
  setActivePinia(createPinia())
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  calls = []
  state.stack = [page]
  vi.mocked(request).mockImplementation(
    (path, body, { say } = {}) =>
      new Promise((resolve, reject) =>
        calls.push({
          path,
          body,
          say,
          reply: (data, code = 200) => (resolve({ code, data }), flushPromises()),
          fail: () => (reject(new RequestFailed(path)), flushPromises()),
        }),
      ),
  )
})
afterEach(() => vi.useRealTimers())

const fields = { head: required(field.person('负责人')), unit: readOnly(field.text('部门')) }
function open(more: Partial<RequestPage<typeof fields>> = {}) {
  const page = useRequestPage({ title: '申请', fields, submit: '/submit', save: '/save', ...more })
  const tap = (handle: 'save' | 'submit' = 'submit', valid = true) => (void page.btnSubReq(handle, () => valid), flushPromises())
  return { ...page, tap }
}

test('a request is sent once, whichever button is tapped while it is on its way or its success shows', async () => {
  const { tap } = open()
  await Promise.all([tap(), tap('save')])
  await calls[0]!.reply()
  await tap()
  expect(banner).toHaveBeenCalledExactlyOnceWith('提交成功')
  expect(closePage).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1200)
  await tap()
  expect(closePage).toHaveBeenCalledOnce()
  expect(calls.map(({ path }) => path)).toEqual(['/submit'])
})

test('an invalid form, a check, a refusal and a lost connection all leave the page ready for another try', async () => {
  const { tap, formData } = open({ check: ({ formData }) => (formData.head ? undefined : '缺少负责人') })
  await tap('submit', false)
  await tap()
  expect(toast).toHaveBeenCalledExactlyOnceWith('缺少负责人')
  formData.head = 'a'
  await tap()
  await calls[0]!.reply(null, 500)
  await tap()
  await calls[1]!.fail()
  await tap('save')
  expect(calls.map(({ path }) => path)).toEqual(['/submit', '/submit', '/save'])
  expect(banner).not.toHaveBeenCalled()
})

test('over another page its user reads of which request that is said', async () => {
  const { tap } = open()
  await tap()
  state.stack = [page, newPage({ route: 'form', query: {} }, {})]
  calls[0]!.say!('余额不足')
  expect(toast).toHaveBeenCalledExactlyOnceWith('“申请”：余额不足')
  await calls[0]!.reply()
  expect(banner).toHaveBeenCalledExactlyOnceWith('“申请”：提交成功')
})

test('each try of a page goes out under its key, and whoever comes back after a lost answer is told of it', async () => {
  const first = open()
  await first.tap()
  await calls[0]!.fail()
  expect(first.isUnanswered.value).toBe(true)
  first.formData.head = 'a'
  await first.tap()

  // The app was closed before the second answer.
  const again = open()
  expect(again.isUnanswered.value).toBe(true)
  await again.tap()
  const [one, two, other] = calls.map(({ body }) => body)
  expect(two).toMatchObject({ head: 'a', filingkey: one.filingkey, filingtry: one.filingtry + 1 })
  expect(other.filingkey).not.toBe(one.filingkey)
  await calls[2]!.reply(null, 500)
  expect(again.isUnanswered.value).toBe(true)
  await again.tap()
  await calls[3]!.reply()
  expect([again, open()].map(({ isUnanswered }) => isUnanswered.value)).toEqual([false, false])
})

test('the request waits for what a watcher looks up, and an answer to an earlier value is dropped', async () => {
  const { tap, formData } = open({
    watchers: {
      async head({ formData, find }) {
        if (formData.head) formData.unit = (await find('unitOf', formData.head))!.objname!
      },
    },
  })
  for (const head of ['a', 'b']) {
    formData.head = head
    await flushPromises()
  }
  await tap()
  expect(calls).toHaveLength(2)
  await calls[1]!.reply([{ objname: '乙部' }])
  await calls[0]!.reply([{ objname: '甲部' }])
  expect(calls[2]!.body).toMatchObject({ head: 'b', head_name: '', unit: '乙部' })
})

test('options that failed can be asked for again, and are offered whole', async () => {
  const page = useRequestPage({ title: '申请', fields: { place: required(field.select('省份', 'places')) }, submit: '/submit' })
  await calls[0]!.fail()
  expect([page.incomplete.value, page.items[0]!.list]).toEqual([true, []])
  void page.loadAgain()
  await calls[1]!.reply({ places: [{ id: 'js' }, { id: 'nj', pid: 'js' }] })
  expect([page.incomplete.value, page.items[0]!.list]).toEqual([false, [{ id: 'js' }, { id: 'nj', pid: 'js' }]])
})
