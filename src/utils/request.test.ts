import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, vi } from 'vitest'
import { appConfig } from '@/config'
import { storage } from '@/runtime/storage'
import { aesDecrypt, aesEncrypt } from './cipher'
import { errorReq } from './errorReq'
import { pathKeyOf } from './api'
import { api, onTrouble, request, withdrawFailure } from './request'

const { toast } = vi.hoisted(() => ({ toast: vi.fn() }))
vi.mock('@/runtime/dialogs', () => ({ toast, waitingBox: { show() {}, hide() {} } }))

type Answer = { status?: number; body?: unknown; text?: string }
let calls: { url: string; init: RequestInit }[]
const answer = (...answers: (Answer | Error)[]) => {
  calls = []
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    calls.push({ url, init })
    const next = answers[Math.min(calls.length, answers.length) - 1]!
    if (next instanceof Error) throw next
    return { status: next.status ?? 200, text: async () => next.text ?? JSON.stringify(next.body) }
  })
}

onTrouble({ errorReq })
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2024-03-05T09:07:00+08:00') })
  localStorage.clear()
  setActivePinia(createPinia())
  vi.clearAllMocks()
})

it('reads flags, ids and telephones as the texts that pages expect, however they come, and leaves other values alone', async () => {
  const rest = { total: 1, valid: false, note: '"isshield":1' }
  const row = { isshield: true, requestid: 7, currentnode: 12, phone: 15434851153, ...rest }
  answer({ body: { code: 200, data: { gototype: -1, showBackBtnFlag: 0, showDeleteBtnFlag: false, rows: [row] } } })
  const { data } = await request(api.getFlowFormlayoutInfo, {})
  const rows = [{ isshield: '1', requestid: '7', currentnode: '12', phone: '15434851153', ...rest }]
  expect(data).toEqual({ gototype: '-1', showBackBtnFlag: '0', showDeleteBtnFlag: '0', rows })
})

it('keeps every digit of an id that comes as a number, and touches no text and no other number', async () => {
  const rest = [
    String.raw`"note":"1,1234567890123456789,2 \"id\":1234567890123456789,\\"`,
    '"rate":0.12345678901234567,"sum":12345678901234567.5,"large":12345678901234567e3,"less":-1234567890123456,"time":1772000000000',
  ].join()
  answer({ text: `{"code":200,"data":[{"requestid": 1234567890123456789 ,"reqman":12345678901234567,${rest},"last":9999999999999999}]}` })
  const { data } = await request(api.getApprovalTodoList, {})
  const ids = { requestid: '1234567890123456789', reqman: '12345678901234567', last: '9999999999999999' }
  expect(data).toEqual([{ ...ids, ...JSON.parse(`{${rest}}`) }])
})

it('names the session in an enciphered header, and enciphers token calls whole', async () => {
  storage.set('token', 'session')
  // Proxies may add a new line.
  const enciphered = aesEncrypt('{"code":200,"data":{"token":"new"}}', appConfig.dataAesKey)
  answer({ body: { code: '200', data: [] } }, { text: `${enciphered}\r\n` })
  expect(await request(api.countApprovalTodo, { a: 1 })).toMatchObject({ code: 200 })
  const { Authorization } = calls[0]!.init.headers as Record<string, string>
  expect(JSON.parse(aesDecrypt(Authorization!, appConfig.tokenAesKey))).toMatchObject({ token: 'session', timestamp: Date.now() })
  expect(calls[0]!.init.body).toBe('{"a":1}')

  expect((await request(api.getTokenProd, { b: 2 }, { pathKey: 'userPath' })).data.token).toBe('new')
  expect(JSON.parse(aesDecrypt(calls[1]!.init.body as string, appConfig.dataAesKey))).toEqual({ b: 2, appId: appConfig.appId })
})

it('asks the apartment service at its own address, and hands on what stands beside the data', async () => {
  answer({ body: { code: 200, state: 'F' } })
  expect(await request(api.getRoomDetail, {}, { pathKey: pathKeyOf('getRoomDetail') })).toMatchObject({ state: 'F' })
  expect(calls[0]!.url).toBe(`${location.origin}/api/apartments/gygl/RecordController/getRoomDetail`)
})

it.each([
  ['a refusal', { body: { code: 500, msg: '不允许' } }, '不允许'],
  ['a refusal whose words stand elsewhere', { body: { code: 500, msg: '', message: '不允许' } }, '不允许'],
  ['a refusal without words', { body: { code: 500 } }, '操作未成功，请稍后再试'],
  ['a fault of the server', { status: 500, body: { msg: 'stack' } }, '服务繁忙，请稍后再试'],
  ['another status', { status: 404, body: {} }, '请求异常，请稍后重试'],
  ['no reply', new Error('offline'), '请检查网络连接及网络权限是否正常'],
  ['a file that a proxy refuses for its size', { status: 413, text: '<html>' }, '文件过大，服务器无法接收'],
  ['no usable reply', { text: '<html>' }, '请求异常，请稍后重试'],
])('tells the user of %s', async (_, given, told) => {
  answer(given as Answer)
  void request(api.getNotifyNum, {}).catch(() => {})
  await vi.advanceTimersByTimeAsync(2000)
  expect(toast.mock.calls).toEqual([[told]])
})

it.each([
  ['getBusinessInfo', 0, ['getBusinessInfo', 'getBusinessInfo'], []],
  ['slideSubmitCheck', 0, ['slideSubmitCheck', 'slideSubmitCheck'], []],
  // He has waited long enough.
  ['getBusinessInfo', 5000, ['getBusinessInfo'], ['请检查网络连接及网络权限是否正常']],
  ['submitWorkflow', 0, ['submitWorkflow'], ['请检查网络连接及网络权限是否正常']],
  ['getSmsCode2E', 0, ['getSmsCode2E'], ['请检查网络连接及网络权限是否正常']],
  ['getTokenProd', 0, ['getTokenProd'], ['请检查网络连接及网络权限是否正常']],
] as const)(
  '%s on a connection that fails after %i ms is asked again only where that changes nothing',
  async (name, after, asked, told) => {
    const sent: string[] = []
    vi.stubGlobal('fetch', async (url: string) => {
      sent.push(url.split('/').at(-1)!)
      if (sent.length > 1) return new Response('{"code":200}')
      await new Promise(resolve => setTimeout(resolve, after))
      throw new TypeError('Load failed')
    })
    void request(api[name], {}).catch(() => {})
    await vi.advanceTimersByTimeAsync(10_000)
    expect([sent, toast.mock.calls.flat()]).toEqual([asked, told])
  },
)

it('reports a fault of the server once, and never the report itself', async () => {
  answer({ status: 500, body: {} })
  await request(api.getNotifyNum, {}).catch(() => {})
  await vi.advanceTimersByTimeAsync(60_000)
  expect(calls.map(({ url }) => url.split('/').at(-1))).toEqual(['getNotifyNum', 'reportError'])
  expect(toast).toHaveBeenCalledTimes(1)
})

it('takes back the word of a failure, but not that of a refusal', async () => {
  const closed: string[] = []
  toast.mockImplementation((message: string) => () => closed.push(message))
  answer({ status: 409 }, { body: { code: 500, msg: '余额不足' } })
  await request(api.submitWorkflow, {}).catch(() => {})
  await request(api.getApprovalTodoList, {})
  withdrawFailure()
  expect(closed).toEqual(['请求异常，请稍后重试'])
})
