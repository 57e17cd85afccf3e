import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { wishPage } from '@/runtime'
import { useApp } from '@/store/app'
import { useFlow } from '@/store/flow'
import { requestOpener } from './opening'
import type { RequestRow } from '@/utils/replies'

const world = vi.hoisted(() => ({
  layout: {} as object | null,
  asked: [] as string[],
  opened: [] as { url: string; data?: any }[],
  missing: '',
  page: 'list',
}))
vi.mock('@/runtime', async original => {
  const runtime = await original<typeof import('@/runtime')>()
  return {
    ...runtime,
    async navigateTo(url: string, data?: object) {
      if (world.missing && url.startsWith(world.missing)) throw new runtime.NoPage(url)
      world.opened.push({ url: decodeURIComponent(url), data })
    },
    toast: (url: string) => world.opened.push({ url }),
    topPage: () => world.page,
  }
})
vi.mock('@/utils/request', async original => ({
  ...(await original<object>()),
  async request(path: string) {
    world.asked.push(path)
    return { code: 200, msg: '已被他人办理', data: world.layout }
  },
}))

const row = {
  requestid: 'r1',
  requestname: '标题',
  workflowid: 'w',
  workflowname: '付款',
  currentnode: 'n1',
  isshield: '1',
  isreceived: '1',
} as RequestRow
const form = '/pages/flow/views/uf_x/w_1'
const layout = (gototype: string, formpath = form) => ({ gototype, formpath, requestid: 'r1', formlayoutid: 'l1' })

beforeEach(() => {
  setActivePinia(createPinia())
  Object.assign(world, { asked: [], opened: [], missing: '', page: 'list' })
  vi.useFakeTimers()
})

test.each([
  ['a form', layout('1'), [`${form}?requestid=r1&currentnode=n1&isshield=1`]],
  ['a form that the app lacks', layout('1', '/none'), ['/pages/flow/flowNotFindPage?title=付款']],
  ['not on the phone', layout('-1'), ['/pages/flow/flowNotFindPage?gototype=-1&title=付款']],
  ['an unknown kind', layout('3'), ['/pages/flow/flowNotFindPage?gototype=3&title=付款']],
  ['nothing but words', null, ['已被他人办理']],
])('%s', async (_, answer, pages) => {
  Object.assign(world, { layout: answer, missing: '/none' })
  await requestOpener('1').open(row)
  expect(world.opened.map(({ url }) => url)).toEqual(pages)
})

test('web pages get their address in memory, and know their request', async () => {
  world.layout = layout('2', 'some.w?a=1')
  await requestOpener('3').open(row)
  useApp().globalCfg = { bpmHost: 'https://bpm.example', bpmKey: 'k'.repeat(32) }
  await requestOpener('1').open({ ...row, bpmsource: 'ht', procInstId: 'p&1' })
  const [portal, bpm] = world.opened
  expect(portal!.url).toBe('/pages/common/H5?hideTitle=1&name=付款')
  expect(portal!.data.url).toMatch(/&url=some\.w\?a=1&isNotify=true&isdb=3&processId=r1$/)
  expect(bpm!.url).toBe('/pages/common/H5?hideMore=1&hideTitle=1&name=付款&isBPM=1')
  expect(bpm!.data.url).toMatch(/^https:\/\/bpm\.example\/mobile\/transitPage\?.*&procInstId=p%261&id=r1&.*&bnsToken=[0-9a-f]+$/)
  expect([portal!.data.requestid, bpm!.data.requestid]).toEqual(['r1', 'r1'])
})

test('whoever went for another page meanwhile has nothing opened', async () => {
  world.layout = layout('1')
  const opened = requestOpener('1').open(row)
  wishPage()
  await opened
  expect(world.opened).toEqual([])
})

test('one request opens at a time; its list is remembered', async () => {
  world.layout = layout('1')
  const { open } = requestOpener('2')
  await Promise.all([open(row), open(row)])
  await open(row)
  expect(world.asked).toHaveLength(1)
  vi.advanceTimersByTime(1200)
  await open(row)
  expect(world.asked).toHaveLength(2)
  expect([useFlow().flowType, useFlow().curHandleFlow]).toEqual(['2', 'r1'])
})
