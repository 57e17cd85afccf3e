import { flushPromises, mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { onTestFinished, vi } from 'vitest'
import { thisPage } from '@/runtime/page'
import { newPage, state } from '@/runtime/stack'
import { useUser } from '@/store/user'
import { request } from '@/utils/request'
import type { Backend } from '@gateway/direct'

/**
 * Runs what a page is made of, signed in as `demo` at the stand-in; the test's file mocks `request`.
 * The server works at once, but answers of the `slow` endpoints wait in `late` until the test lets them arrive.
 */
export async function onPage<Parts>(backend: Backend, setup: () => Parts, slow: string[] = []) {
  const { user, call } = backend.as('demo')
  const late: (() => Promise<unknown>)[] = []
  vi.mocked(request).mockImplementation(async (path, body) => {
    const reply = await call(path.slice(1), body)
    if (slow.includes(path.slice(1))) await new Promise<void>(resolve => late.push(() => (resolve(), flushPromises())))
    return reply
  })
  let parts!: Parts
  const component = {
    setup() {
      useUser().userInfo = user
      parts = setup()
      return () => null
    },
  }
  const page = newPage({ route: 'test', query: {} }, component)
  state.stack = [page]
  const mounted = mount(component, { global: { plugins: [createPinia()], provide: { [thisPage]: page } } })
  onTestFinished(() => mounted.unmount())
  await flushPromises()
  return { ...parts, late }
}
