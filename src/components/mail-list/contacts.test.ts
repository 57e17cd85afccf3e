/*
 * Tests `useContacts` when answers come late, in the wrong order or not at all. Two things are
 * asked for: the list of an organisation, through the function each test hands in, and the way
 * down to it, through the scripted `fetch`. By holding back or refusing either, the tests see
 * which organisation, list and messages the user is left with.
 */
import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { scriptPhone } from '@/device/scripted'
import type { Book } from '@/utils/replies'
import { useContacts } from './contacts'

/**
 * `vi.mock` is moved above the imports, so the spy it uses has to be made just as early.
 */
const { toast } = vi.hoisted(() => ({ toast: vi.fn() }))
vi.mock('@/runtime/dialogs', async original => ({ ...(await original<object>()), toast }))

const way = (...ids: string[]) => ids.map(id => ({ id, name: id }))

test('the list shows the organisation that was opened last, and keeps it when the next one fails to come', async () => {
  // Holds each list back under its organisation's id until `answer` lets it go, in whatever order
  // the test likes.
  const waiting = new Map<string, (book: Book | Promise<never>) => void>()
  const load = (pid: string) => new Promise<Book>(resolve => waiting.set(pid, resolve))
  const answer = async (id: string, refused = false) => {
    const book = { dataList: [{ name: '', list: [{ id: `in ${id}`, name: '' }] }], size: 1 }
    // Resolving with a rejected promise makes the load itself fail.
    waiting.get(id)!(refused ? Promise.reject(new Error('refused')) : book)
    await flushPromises()
  }
  const node = (id: string) => ({ id, name: id })
  const contacts = useContacts(load)
  const shown = () => [contacts.nodeList.at(-1)!.id, contacts.book.dataList[0]?.list[0]?.id]

  void contacts.open([node('company')])
  await answer('company')
  void contacts.open([node('company'), node('sales')])
  void contacts.open([node('company'), node('finance')])
  await answer('finance')
  await answer('sales')
  // `sales` was opened before `finance` but answered after it, so its list is dropped.
  expect(shown()).toEqual(['finance', 'in finance'])

  void contacts.open([node('company')])
  await answer('company', true)
  // The refused list changes neither the path nor the people shown.
  expect(shown()).toEqual(['finance', 'in finance'])
})

test.each([
  ['failed to come', 500],
  ['came while the next list was on its way', 200],
])('the way down to an organisation that %s stands over the next list', async (_, first) => {
  setActivePinia(createPinia())
  let status = first
  // The way includes `east` only when the request asks for it, as the server's answer depends on
  // the organisation.
  const fetch = async (_: string, { body }: RequestInit = {}) =>
    new Response(JSON.stringify({ code: 200, data: way('company', 'sales', ...(String(body).includes('east') ? ['east'] : [])) }), {
      status,
    })
  scriptPhone({ fetch })
  let arrive = () => {}
  const contacts = useContacts(pid => new Promise(resolve => (arrive = () => resolve({ dataList: [{ name: pid, list: [] }], size: 0 }))))
  contacts.start(way('sales'), 'true')
  const next = contacts.open(way('sales', 'east'))
  await flushPromises()
  // From here on the way can be had; in the first case the request for that of `sales` has already
  // failed.
  status = 200
  arrive()
  await next
  await flushPromises()
  // `open` was given only `sales` and `east`, so `company` can only come from the fetched way.
  expect(contacts.nodeList).toEqual(way('company', 'sales', 'east'))
})

test('the user reads once, not at each list, that the way down never comes, and again where another begins', async () => {
  setActivePinia(createPinia())
  // The spy is shared by the whole file, and earlier tests may have called it.
  toast.mockClear()
  scriptPhone({ fetch: async () => new Response('{}', { status: 500 }) })
  const contacts = useContacts(async () => ({ dataList: [], size: 0 }))
  contacts.start(way('company'), 'false')
  for (const id of ['sales', 'finance']) {
    await contacts.open(way('company', id))
    await flushPromises()
  }
  expect(toast).toHaveBeenCalledTimes(1)
  // A new start may complain again, which makes two messages in all.
  contacts.start(way('production'), 'false')
  await flushPromises()
  expect(toast).toHaveBeenCalledTimes(2)
})
