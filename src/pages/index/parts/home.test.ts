import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { notify, storage } from '@/runtime'
import { thisPage } from '@/runtime/page'
import { newPage, tell } from '@/runtime/stack'
import { useUser } from '@/store/user'
import { useHome } from './home'

/** What was asked since the last look, and who answers what. */
const server = vi.hoisted(() => ({ asked: [] as string[], todo: [7] as (number | Promise<number>)[], refuse: '', lose: '' }))
vi.mock('@/utils/request', async original => {
  const { api } = await original<{ api: object }>()
  const tools = [{ keyname: 'waitHandle', level: '1' }]
  const request = async (path: string) => {
    const name = path.slice(1)
    server.asked.push(name)
    if (name === server.lose) throw new Error('no reply')
    if (name === server.refuse) return { code: 500 }
    const answers: Record<string, unknown> = {
      getUserOftenAppList: tools,
      countApprovalTodo: server.todo.length > 1 ? server.todo.shift() : server.todo[0],
      countAppTodoInfo: [{ keyname: 'notice', cnt: 3 }],
    }
    return { code: 200, data: (await answers[name]) ?? [] }
  }
  return { api, request }
})

const opened = vi.hoisted(() => [] as string[])
vi.mock('@/runtime', async original => ({ ...(await original<object>()), reLaunch: (url: string) => opened.push(url) }))

beforeEach(() => {
  localStorage.clear()
  storage.set('token', 'a')
  Object.assign(server, { asked: [], todo: [7], refuse: '', lose: '' })
  vi.useFakeTimers({ now: new Date('2026-03-02T09:00:00') })
})
afterEach(() => vi.useRealTimers())
enableAutoUnmount(afterEach)

function open() {
  const page = newPage({ route: 'pages/index/index', query: {} }, {})
  let home!: ReturnType<typeof useHome>
  const setup = () => void (home = useHome())
  mount({ setup, render: () => null }, { global: { plugins: [createPinia()], provide: { [thisPage as symbol]: page } } })
  const asked = async () => {
    await flushPromises()
    return server.asked.splice(0).toSorted()
  }
  const showAfter = (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * 60_000)
    tell(page, 'show')
    return asked()
  }
  return { home, asked, showAfter }
}
const counts = ['countAppTodoInfo', 'countApprovalTodo']

test('what is shown again is asked again only when it has grown old', async () => {
  const { home, showAfter } = open()
  expect(await showAfter(0)).toEqual(expect.arrayContaining([...counts, 'getUserOftenAppList', 'getNewsOneMonthByModuleid']))
  expect(home.badges).toEqual({ waitHandle: 7, notice: 3 })
  expect(await showAfter(3)).toEqual([])
  expect(await showAfter(0.1)).toEqual([...counts, 'getNotifyNum'])
  expect(await showAfter(57)).toContain('getNewsOneMonthByModuleid')
})

test('a phone that was put away with the page open shows what came since', async () => {
  const { showAfter, asked } = open()
  await showAfter(0)
  const hidden = vi.spyOn(document, 'hidden', 'get')
  for (const away of [true, false]) {
    hidden.mockReturnValue(away)
    document.dispatchEvent(new Event('visibilitychange'))
    expect(await asked()).toEqual(away ? [] : [...counts, 'getNotifyNum'])
    vi.setSystemTime(Date.now() + 10 * 60_000)
  }
  useUser().LOGOUT('is401')
  document.dispatchEvent(new Event('visibilitychange'))
  expect(await asked()).toEqual([])
})

test.each(['lose', 'refuse'] as const)('tools that did not come are asked for at the next show: %s', async how => {
  const lost = vi.fn()
  process.on('unhandledRejection', lost)
  server[how] = 'getUserOftenAppList'
  const { showAfter, home } = open()
  await showAfter(0)
  expect(home.toolsKnown.value).toBe(false)
  server[how] = ''
  expect(await showAfter(0)).toContain('getUserOftenAppList')
  expect(useUser().commonUseAppList).toHaveLength(1)
  process.off('unhandledRejection', lost)
})

test('without a session nothing is asked, and the sign-in page opens', async () => {
  storage.remove('token')
  expect(await open().showAfter(0)).toEqual([])
  expect(opened).toEqual(['/pages/login/login'])
})

test('the badge takes the newest count, whichever answer comes last', async () => {
  const { home, showAfter, asked } = open()
  await showAfter(0)
  let answer!: (count: number) => void
  server.todo = [new Promise<number>(resolve => (answer = resolve)), 5]
  notify('flowSubSuccess', { requestid: '1' })
  notify('refreshFlowCount')
  await asked()
  answer(6)
  await asked()
  expect(home.badges.waitHandle).toBe(5)
})
