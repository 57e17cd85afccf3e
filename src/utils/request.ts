import { appConfig } from '@/config'
import { device } from '@/device'
import { toast } from '@/runtime/dialogs'
import { api } from './api'
import { aesDecrypt, aesEncrypt } from './cipher'
import { formatDate } from './dates'
import { loading } from './loading'
import { guid } from './random'

export { api }

/** What every call that reached the gateway resolves with; 200 means success. */
export interface Reply<Data = any> {
  code: number
  msg?: string
  message?: string
  /** Servers send null for what is empty. */
  data: Data | null
}
interface Options {
  method?: 'POST' | 'GET'
  /** Show the shared waiting box. */
  showLoading?: boolean
  pathKey?: 'basePath' | 'userPath' | 'apartmentPath'
  /** Show the server's message when it refuses. */
  showToast?: boolean
  /** Tell the user nothing at all. */
  quiet?: boolean
  /** Another session than the present one. */
  token?: string
  /** The device's id there. */
  deviceId?: string
}

/** The call got no usable answer; the user knows already. */
export class RequestFailed extends Error {
  constructor(
    path: string,
    /** The HTTP status; none without a reply. */
    readonly status?: number,
  ) {
    super(`${path}: ${status ?? 'no reply'}`)
  }
}

interface Listeners {
  /** The gateway no longer knows this session. Ends when its user is back; nothing when it was none of the present user. */
  expired?(token: string, elsewhere: boolean): Promise<void> | undefined
  /** A fault of the server is to be reported. */
  errorReq?(text: string, title: string): void
}
let listeners: Listeners = {}
/** Names who hears of the trouble that is not the caller's alone. */
export const onTrouble = (told: Listeners) => void (listeners = told)

let closeFailure = () => {}
/** A call that got no usable answer has turned out to be done: the user is no longer told to try again. */
export const withdrawFailure = () => closeFailure()

const longestWait = 30_000
const reportDelay = 10_000
/** What can be asked again at any later time. A decision can't: much may have happened since it was taken. */
const canWait = /\/(get|list|query|count|check|slideSubmitCheck|upload)\w*$/
const tokenCalls: string[] = [api.getToken, api.getTokenTest, api.getTokenProd]

const authorization = (token: string, fingerprintDeviceId: string) =>
  aesEncrypt(
    JSON.stringify({
      token,
      timestamp: Date.now(),
      nonce: guid(),
      fingerprintDeviceId,
      appId: appConfig.appId,
    }),
    appConfig.tokenAesKey,
  )

/** Servers fill either, and may leave the other empty. */
const messageOf = (reply: Partial<Reply> | undefined) => reply?.msg || reply?.message || ''

async function send(url: string, init: RequestInit): Promise<{ status: number; text: string }> {
  const signal = init.body instanceof FormData ? undefined : AbortSignal.timeout(longestWait)
  const response = await device.fetch(url, { ...init, signal })
  return { status: response.status, text: await response.text() }
}

/** Flags that pages compare with texts. One that came as a number would leave a tap dead, or show a masked name. */
const flags = 'gototype|allowflag|isshield|isreceived|isView|show\\w+BtnFlag|level|icontype|updateflag|forceupdate'
const isFlag = new RegExp(`^(${flags})$`)
const numericFlag = new RegExp(`"(${flags})"\\s*:\\s*-?\\d`)
const flagAsText = (key: string, value: unknown) => (typeof value === 'number' && isFlag.test(key) ? String(value) : value)

/** Reads a reply, enciphered or not; nothing when it is none. */
function read(text: string): Partial<Reply> | undefined {
  try {
    const json = /^[0-9a-f]+$/.test(text) ? aesDecrypt(text, appConfig.dataAesKey) : text
    // Looking at every value is slow on long replies.
    return JSON.parse(json, numericFlag.test(json) ? flagAsText : undefined)
  } catch {
    return
  }
}

/** Calls the gateway. `path` comes from the table `api`. */
export async function request<Data = any>(path: string, data: object | FormData, options: Options = {}): Promise<Reply<Data>> {
  const { method = 'POST', showLoading = true, pathKey = 'basePath', showToast = true, quiet = false } = options
  const tellFailure = (message: string) => (quiet ? () => {} : (closeFailure = toast(message)))
  const enciphered = tokenCalls.includes(path)
  const token = options.token ?? device.credentials.get('token')
  const headers: Record<string, string> = {
    Authorization: authorization(token, options.deviceId ?? device.credentials.get('deviceId')),
  }
  let url = appConfig[pathKey] + path
  let body: BodyInit | undefined
  if (data instanceof FormData) body = data
  else {
    const fields = pathKey === 'userPath' ? { ...data, appId: appConfig.appId } : data
    headers['content-type'] = 'application/json'
    if (method === 'GET') url += `?${new URLSearchParams(fields as Record<string, string>)}`
    else body = enciphered ? aesEncrypt(JSON.stringify(fields), appConfig.dataAesKey) : JSON.stringify(fields)
  }

  const done = showLoading ? loading() : undefined
  let answer
  try {
    answer = await send(url, { method, headers, body })
  } catch {
    console.log('请求失败', path)
    setTimeout(tellFailure('请检查网络连接及网络权限是否正常'), 1000)
    throw new RequestFailed(path)
  } finally {
    done?.()
  }

  const { status } = answer
  const reply = read(answer.text)
  if (status === 200 && reply) {
    const envelope = { ...reply, code: Number(reply.code), msg: messageOf(reply) } as Reply<Data>
    if (envelope.code !== 200 && showToast && !quiet && envelope.msg) toast(envelope.msg)
    return envelope
  }
  console.log('请求异常', path, status)
  if (status === 401) {
    const isBack = listeners.expired?.(token, Number(reply?.code) === 40120)
    // Whoever names a session learns at once that it has ended. All others wait until their user has signed in again.
    if (token && options.token === undefined) {
      if (!isBack) throw new RequestFailed(path, status)
      await isBack
      if (method === 'GET' || canWait.test(path)) return request(path, data, { ...options, token: device.credentials.get('token') })
    }
  }
  if (status === 500) {
    tellFailure('服务繁忙，请稍后再试')
    const report = `错误时间：${formatDate(Date.now(), 'yyyy-MM-dd hh:mm:ss')};接口：${path};报错信息：${messageOf(reply)}`
    if (!quiet) setTimeout(() => listeners.errorReq?.(report, '500错误'), reportDelay)
  } else tellFailure('请求异常，请稍后重试')
  throw new RequestFailed(path, status)
}
