import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { browser } from '@/device/browser'
import { useUser } from '@/store/user'
import { messageCategories } from './categories'
import { type MessageLink, openMessage } from './links'

const world = vi.hoisted(() => ({ opened: [] as string[], answers: {} as Record<string, object> }))
vi.mock('@/runtime', async original => {
  const runtime = await original<typeof import('@/runtime')>()
  return {
    ...runtime,
    async navigateTo(url: string, data?: { url?: string }) {
      if (url === '/pages/flow/nothing') throw new runtime.NoPage(url)
      world.opened.push([url, data?.url].filter(Boolean).join(' '))
    },
    toast: () => world.opened.push('told'),
  }
})
vi.mock('@/utils/request', async original => ({
  ...(await original<object>()),
  request: async (path: string) => world.answers[path.slice(1)] ?? { code: 500 },
}))

beforeEach(() => {
  setActivePinia(createPinia())
  Object.assign(world, { opened: [], answers: {} })
})

test.each<[string, Partial<MessageLink>, string[]]>([
  ['outside the app', { pushType: 1, url: 'https://a.example/x' }, ['outside https://a.example/x']],
  ['no script', { pushType: 1, url: 'javascript:alert(1)' }, ['told']],
  ['no file', { pushType: 1, url: 'file:///etc/hosts' }, ['told']],
  ['signed on', { pushType: 2, appKey: 'BI', linkAddress: 'https://a.example' }, ['/pages/common/H5?name=BI https://signed.example']],
  [
    'link before address',
    { pushType: 2, linkAddress: 'https://l.example', url: 'https://u.example' },
    ['/pages/common/H5?name=BI https://l.example'],
  ],
  ['own title', { pushType: 3, url: 'https://u.example' }, ['/pages/common/H5?name=BI&hideTitle=1 https://u.example']],
  ['page of the app', { pushType: 4, linkAddress: '/pages/flow/flowList?type=1' }, ['/pages/flow/flowList?type=1']],
  [
    'web page by its route',
    { pushType: 4, linkAddress: `/pages/common/H5?name=a&url=${encodeURIComponent('https://a.example/?b=%26&c=2')}` },
    ['/pages/common/H5?name=a https://a.example/?b=%26&c=2'],
  ],
  ['no page', { pushType: 4, linkAddress: '/pages/flow/nothing' }, ['told']],
  ['not around signing in', { pushType: 4, linkAddress: '/pages/login/login' }, ['told']],
  ['only tells', { pushType: 0, url: 'https://a.example' }, []],
])('a message leads: %s', async (_, message, opened) => {
  world.answers.getExtendsSysSignInfo = { code: 200, data: 'https://signed.example' }
  vi.spyOn(browser, 'openAddress').mockImplementation(url => void world.opened.push(`outside ${url}`))
  await openMessage({ appName: 'BI', ...message })
  expect(world.opened).toEqual(opened)
})

test('reading a category takes its messages off the count once, and only when the server agrees', async () => {
  const user = useUser()
  user.notifyNum = 6
  const { newsList, getMessageList, setMessageRead } = messageCategories()
  const [tasks, notices] = newsList.value as [any, any]
  world.answers.getMessageList = {
    code: 200,
    data: [
      { type: 0, data: { messageNum: '5' } },
      { type: '1', data: {} },
    ],
  }
  await getMessageList()
  await setMessageRead(tasks)
  expect([tasks.badge, user.notifyNum]).toEqual([5, 6])

  world.answers.setMessageRead = { code: 200 }
  await setMessageRead(notices)
  expect(user.notifyNum).toBe(6)
  void setMessageRead(tasks)
  void setMessageRead(tasks)
  await flushPromises()
  expect([tasks.badge, user.notifyNum]).toEqual([0, 1])
})
