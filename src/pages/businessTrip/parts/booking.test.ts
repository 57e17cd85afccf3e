import { beforeEach, expect, test, vi } from 'vitest'
import { bookList } from '@/config/travel'
import { dialog, toast } from '@/runtime'
import { request } from '@/utils/request'
import { openWebPage } from '@/utils/webPage'
import { checkDidiRegister, checkXcRegister, navigateSosPage, platforms } from './booking'

vi.mock('@/runtime', () => ({ toast: vi.fn(), dialog: vi.fn(), wishPage: () => () => true }))
vi.mock('@/store/user', () => ({ useUser: () => ({ userInfo: { id: 'me' } }) }))
vi.mock('@/utils/request')
vi.mock('@/utils/webPage', async original => ({ ...(await original<object>()), openWebPage: vi.fn() }))
beforeEach(() => vi.clearAllMocks())

const replies = (reply: object) => vi.mocked(request).mockResolvedValueOnce({ code: 200, data: null, ...reply })
const ride = () => navigateSosPage(bookList[0].list[0])
const url = 'https://ride.example/confirm'
const asks = (errno: unknown) => ({ data: { msg: JSON.stringify({ errno, errmsg: '请确认', data: JSON.stringify({ url }) }) } })

test.each([
  { run: ride, reply: { data: url }, opens: url },
  { run: ride, reply: { data: 'javascript:alert(1)' }, says: '该页面暂时无法打开' },
  { run: ride, reply: { code: 500, msg: '出错信息:{"errmsg":"员工不存在"}' }, says: '员工不存在' },
  { run: checkDidiRegister, reply: { data: { msg: '滴滴注册' } } },
  { run: checkDidiRegister, reply: asks(50202), opens: url },
  { run: checkDidiRegister, reply: asks('50202'), confirms: false },
  { run: checkDidiRegister, reply: asks(1) },
  { run: checkDidiRegister, reply: { code: 500, msg: '出错信息:超时' } },
  { run: checkXcRegister, reply: { code: 500, msg: '出错信息:出错信息:[{"Message":"缺少手机号"}]' }, says: '缺少手机号' },
])('what a platform answers: $reply', async ({ run, reply, opens, says, confirms = true }) => {
  replies(reply)
  vi.mocked(dialog).mockResolvedValue(confirms)
  await run()
  expect([vi.mocked(openWebPage).mock.lastCall?.[0], vi.mocked(toast).mock.lastCall?.[0]]).toEqual([opens, says])
})

test('only platforms that the gateway allows are offered; when it did not tell, it is asked again', async () => {
  const { choicesOf } = platforms()
  replies({ code: 500 })
  expect(await choicesOf(bookList[1])).toBeUndefined()
  replies({ data: { xcHotel: true, fjHotel: false } })
  expect(await choicesOf(bookList[1])).toMatchObject([{ text: '携程酒店' }])
})
