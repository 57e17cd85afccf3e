import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { notify, toast } from '@/runtime'
import { onNotice } from '@/runtime/events'
import { thisPage } from '@/runtime/page'
import { newPage, state, tell } from '@/runtime/stack'
import { handled } from '@/utils/handled'
import { requests, type RequestsOf } from './requests'
import type { RequestRow } from '@/utils/replies'

const said = vi.hoisted(() => ({ banners: [] as unknown[][], confirm: true, listed: [] as string[], messages: [] as string[] }))
vi.mock('@/runtime/dialogs', async original => ({
  ...(await original<object>()),
  banner: (...words: unknown[]) => said.banners.push(words),
  toast(message: string) {
    said.messages.push(message)
    // Messages of one burst show together, and go together.
    return () => said.messages.splice(0)
  },
  async dialog({ message, entries }: { message: string; entries: string[] }) {
    said.messages.push(message)
    said.listed = entries
    return said.confirm
  },
}))

/** A back end with so many requests; the even ones may be submitted from the list. */
const server = vi.hoisted(() => ({
  rows: [] as { requestid: string }[],
  sent: [] as any[],
  trouble: '',
  /** It sends null for a list. */
  isSilent: false,
  checked: (list: object[]) => list,
}))
vi.mock('@/utils/request', async original => {
  const real = await original<object>()
  const gone = (ids: string[]) => (server.rows = server.rows.filter(({ requestid }) => !ids.includes(requestid)))
  const endpoints: Record<string, (body: any) => unknown> = {
    getApprovalTodoList: ({ current, size }) =>
      server.isSilent ? null : server.rows.slice((current - 1) * size, current * size).map(row => ({ ...row })),
    getPersonalTodoWorkflowNumList: () => [
      { workflowid: 'a', workflowname: '甲', workflownum: 2 },
      { workflowid: 'b', workflowname: '乙', workflownum: 5 },
      { workflowid: 'c', workflowname: '丙', workflownum: 5 },
    ],
    slideSubmitCheck: ({ list }) => ({ list: list.map(({ requestid }: any) => ({ allowflag: Number(requestid) % 2 ? '0' : '1' })) }),
    submitWorkflow: ({ requestid }) => void gone([requestid]),
    submitWorkflowBatch: ({ submitWorkflowList }) => void gone(submitWorkflowList.map((one: any) => one.requestid)),
  }
  const request = async (path: string, body: any, { say = toast }: { say?: typeof toast } = {}) => {
    const name = path.slice(1)
    server.sent.push({ name, ...body })
    if (server.trouble === 'refuse' && name.startsWith('submit')) return { code: 500, msg: '余额不足', data: null }
    if (server.trouble === 'offline' || (server.trouble === 'dropBefore' && name.startsWith('submit'))) {
      await Promise.resolve()
      // As it soon goes by itself.
      say('无网络')()
      throw new Error('no reply')
    }
    const data = (endpoints[name] ?? endpoints.getApprovalTodoList)!(body)
    if (server.trouble === 'dropAfter' && name.startsWith('submit')) throw new Error('no reply')
    return { code: 200, data: name === 'slideSubmitCheck' ? { list: server.checked((data as any).list) } : data }
  }
  return { ...real, request }
})

beforeEach(() => {
  Object.assign(server, {
    rows: Array.from({ length: 32 }, (_, n) => ({ requestid: String(n), requestname: `流程${n}` })),
    sent: [],
    trouble: '',
    isSilent: false,
    checked: (list: object[]) => list,
  })
  Object.assign(said, { banners: [], confirm: true, listed: [], messages: [] })
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
})
afterEach(() => vi.useRealTimers())
enableAutoUnmount(afterEach)

async function open(settings: RequestsOf = { type: '1' }) {
  const page = newPage({ route: 'list', query: {} }, {})
  state.stack = [page]
  let counted = 0
  const setup = () => {
    onNotice('refreshFlowCount', () => counted++)
    return { model: requests(settings) }
  }
  const { vm } = mount({ setup, render: () => null }, { global: { plugins: [createPinia()], provide: { [thisPage as symbol]: page } } })
  const { model } = vm as unknown as { model: ReturnType<typeof requests> }
  await model.list.next()
  await flushPromises()
  return {
    ...model,
    ids: () => model.list.rows.map(({ requestid }) => Number(requestid)),
    row: (id: number) => model.list.rows.find(({ requestid }) => requestid === String(id))!,
    leave: () => (tell(page, 'unload'), counted),
    counted: () => counted,
  }
}
const upTo = (length: number) => Array.from({ length }, (_, n) => n)
const submissions = () => server.sent.filter(({ name }) => name.startsWith('submitWorkflow'))

test('a handled request leaves by its id, and the pages that follow skip none', async () => {
  const { list, ids, leave } = await open()
  server.rows = server.rows.filter(({ requestid }) => requestid !== '3')
  notify('flowSubSuccess', { requestid: '3' })
  expect(ids()).toEqual(upTo(15).filter(n => n !== 3))
  while (list.status === 'more') await list.next()
  expect(ids()).toEqual(upTo(32).filter(n => n !== 3))
  expect(leave()).toBe(1)
})

test.each<[string, (list: object[]) => object[], number]>([
  ['names the requests in their order', list => list.map((entry, n) => ({ ...entry, requestid: String(n) })), 8],
  ['leaves one out', list => list.slice(1), 0],
  ['has one too many', list => [{ allowflag: '1' }, ...list], 0],
  ['names them in another order', list => list.map((entry, n) => ({ ...entry, requestid: String(14 - n) })), 0],
])('what may be submitted unopened, when the check %s', async (_, checked, allowed) => {
  server.checked = checked
  const { list } = await open()
  expect(list.rows.filter(({ allowflag }) => allowflag === '1')).toHaveLength(allowed)
})

test('a request that the list does not show makes it ask again', async () => {
  const { ids } = await open()
  server.rows.shift()
  notify('flowSubSuccess', { requestid: '' })
  await flushPromises()
  expect(ids()).toEqual(upTo(16).slice(1))
})

test.each([
  [undefined, ['提交完成！', undefined]],
  ['backFlow', ['已退回！', 'error']],
  ['anything', ['提交完成！', undefined]],
])('what was handled by %s is confirmed once, with or without a list', async (how, words) => {
  handled('1', how)
  await open()
  await open({ type: '4' })
  handled('1', how)
  expect(said.banners).toEqual([words, words])
})

test('only a to-do list that changed has the count refreshed', async () => {
  expect((await open()).leave()).toBe(0)
  const { leave } = await open({ type: '2' })
  notify('flowSubSuccess', { requestid: '1' })
  expect(leave()).toBe(0)

  const late = await open()
  const answered = late.slideClick(late.row(2))
  expect(late.leave()).toBe(0)
  await answered
  expect(late.counted()).toBe(1)
})

test('what was handled stays among one’s own requests, in its place', async () => {
  const { list, ids } = await open({ type: '4' })
  notify('flowSubSuccess', { requestid: '3' })
  await flushPromises()
  while (list.status === 'more') await list.next()
  expect(ids()).toEqual(upTo(32))
})

test('each swipe submits its request at once, but only once, and only where that is allowed', async () => {
  const { slideClick, row, ids } = await open()
  await slideClick(row(1))
  expect(submissions()).toEqual([])
  const swipes = [2, 2, 4].map(id => slideClick(row(id)))
  expect(submissions()).toMatchObject(['2', '4'].map(requestid => ({ requestid, opinion: '同意', type: '1' })))
  await Promise.all(swipes)
  expect(ids().slice(0, 3)).toEqual([0, 1, 3])
})

test.each([
  ['', '提交完成！'],
  ['refuse', '未提交\n\n余额不足'],
  ['dropBefore', '的提交结果未能确认\n\n无网络'],
  ['offline', '的提交结果未能确认\n\n无网络'],
])('after "%s" the user reads of which request that is said, also on another page', async (trouble, became) => {
  const { slideClick, row, batchSub } = await open()
  server.trouble = trouble
  const words = async (...decisions: Promise<unknown>[]) => {
    await Promise.all(decisions)
    return [...said.banners.splice(0).map(([message]) => message), ...said.messages.splice(0)]
  }
  expect(await words(slideClick(row(2)), slideClick(row(4)))).toEqual([`“流程2”${became}`, `“流程4”${became}`])
  for (const id of [8, 10]) row(id).check = true
  const batch = batchSub()
  // The question is asked.
  said.messages = []
  state.stack = [...state.stack, newPage({ route: 'form', query: {} }, {})]
  expect(await words(batch)).toEqual([`“流程8等2条流程”${became}`])
})

test('what is being decided from its page is not submitted from the list, too, nor the other way round', async () => {
  const { slideClick, row, allCheck, maySubmit, deciding } = await open()
  deciding.set('2', { requestname: '流程2', ended: Promise.resolve(false) })
  await slideClick(row(2))
  allCheck.value = true
  expect([submissions(), maySubmit(row(2)), row(2).check, row(4).check]).toEqual([[], false, undefined, true])
  deciding.delete('2')
  const swiped = slideClick(row(2))
  expect(Array.from(deciding.keys())).toEqual(['2'])
  await swiped
  expect([submissions(), deciding.size]).toMatchObject([[{ requestid: '2' }], 0])
})

test.each([
  ['refuse', true],
  ['dropBefore', true],
  // It was done all the same.
  ['dropAfter', false],
  // Nobody can tell.
  ['dropAfter', true, 'silent'],
])('after a submission that ended in "%s" the list tells the truth', async (trouble, stays, list = '') => {
  const { slideClick, row, ids, leave } = await open()
  Object.assign(server, { trouble, isSilent: !!list })
  await slideClick(row(2))
  expect(ids().includes(2)).toBe(stays)
  expect([said.banners, said.listed, leave()]).toEqual(stays ? [[], [], 0] : [[], ['流程2'], 1])
})

test('a batch holds the ticked requests that may be submitted', async () => {
  const { batchSub, allCheck, isBatchSub, row, ids } = await open()
  isBatchSub.value = true
  await nextTick()
  row(2).check = true
  // Whoever starts anew starts without ticks.
  isBatchSub.value = false
  await nextTick()
  isBatchSub.value = true
  await batchSub()
  expect(submissions()).toEqual([])
  allCheck.value = true
  row(4).check = false
  expect(allCheck.value).toBe(false)
  said.confirm = false
  await batchSub()
  said.confirm = true
  server.trouble = 'refuse'
  await batchSub()
  expect([isBatchSub.value, row(2).check]).toEqual([true, true])
  vi.runAllTimers()
  server.trouble = ''
  await batchSub()
  const sent = submissions().map(({ submitWorkflowList }) => submitWorkflowList.map(({ requestid }: RequestRow) => Number(requestid)))
  expect(sent).toEqual(Array(2).fill([0, 2, 6, 8, 10, 12, 14]))
  expect(said.listed).toEqual(sent[1].map((n: number) => `流程${n}`))
  expect(isBatchSub.value).toBe(false)
  expect(ids().slice(0, 4)).toEqual([1, 3, 4, 5])
})

test.each([
  ['refuse', ['2', '6'], ['流程2', '流程6']],
  ['refuse', ['0', '2', '4', '6'], ['流程0', '流程2', '流程4', '流程6']],
  // Only part of it was done before the answer was lost.
  ['dropBefore', ['0'], ['流程0']],
  ['dropBefore', ['0', '2', '4', '6'], ['流程0', '流程2', '流程4', '流程6']],
  ['refuse', [], []],
])('a batch that ended in "%s" while %j left the list names them, and keeps the others ticked', async (trouble, left, named) => {
  const { batchSub, isBatchSub, row, ids, list } = await open()
  isBatchSub.value = true
  await nextTick()
  const ticked = [0, 2, 4, 6]
  for (const id of ticked) row(id).check = true
  server.rows = server.rows.filter(({ requestid }) => !left.includes(requestid))
  server.trouble = trouble
  const batch = batchSub()
  // The question listed them all.
  said.listed = []
  await batch
  await flushPromises()
  expect([said.banners, said.listed]).toEqual([[], named])
  expect(ids().filter(id => row(id).check)).toEqual(ticked.filter(id => !left.includes(String(id))))
  expect(list.rows.some(({ requestid }) => left.includes(requestid))).toBe(false)
})

test.each([
  [undefined, ['全部 12', '甲 2', '乙 5', '丙 5'], '乙'],
  [['c', 'a'], ['全部 7', '甲 2', '丙 5'], '丙'],
  [['d'], ['全部 0'], '全部'],
])('a list of the workflows %j offers and counts those alone', async (workflowids, offered, busiest) => {
  const { filters } = await open({ type: '1', workflowids })
  expect(filters.categories.map(({ text, count }) => `${text} ${count}`)).toEqual(offered)
  filters.chooseBusiest()
  expect(filters.categoryTitle).toBe(busiest)
})

test('filters narrow the question; the busiest workflow is the first of the largest', async () => {
  const { filters } = await open({ type: '1', workflowids: ['a', 'b'] })
  filters.chooseBusiest()
  expect(filters.categoryTitle).toBe('乙')
  filters.chooseDate('两天内')
  expect(server.sent.at(-1)).toMatchObject({
    workflowid: 'b',
    updatetime: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    workflowids: ['a', 'b'],
    current: 1,
  })
})

test('a list of the present day that stays open overnight asks for the new day, by itself and from its start', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date('2024-03-31T23:50') })
  const { filters, list } = await open()
  const asked = () =>
    server.sent.filter(({ name }) => name === 'getApprovalTodoList').map(({ updatetime, current }) => [updatetime, current])
  filters.chooseDate('今天')
  await flushPromises()
  vi.setSystemTime(new Date('2024-04-01T08:20'))
  vi.advanceTimersByTime(60_000)
  await flushPromises()
  await list.next()
  expect(asked()).toEqual([
    [undefined, 1],
    ['2024-03-31', 1],
    ['2024-04-01', 1],
    ['2024-04-01', 2],
  ])
})
