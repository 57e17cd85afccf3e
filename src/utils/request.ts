import { onlyReads } from '@/config/paths'
import { toast } from '@/runtime/dialogs'
import { stay } from '@/runtime/stay'
import { api, type Path } from './api'
import { call, type CallOptions, messageOf, type Reply, sessionToken } from './call'
import { formatDate } from './dates'
import { wait } from './later'
import { loading } from '@/runtime/loading'

export { api, type Reply }

interface Options extends CallOptions {
  /** Show the shared waiting box. */
  showLoading?: boolean
  /** Show the server's message when it refuses. */
  showToast?: boolean
  /** Tell the user nothing at all. */
  quiet?: boolean
  /** Tells him, in place of `toast`. */
  say?: typeof toast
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
  /** The gateway no longer knows this session. Ends when its user has another one; nothing when he has it already. */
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

/** What the user reads of a refusal without words: a button must not seem dead. */
export const unsuccessful = '操作未成功，请稍后再试'

const reportDelay = 10_000
const atOnce = 1000
const moment = 300
/** After a pause the server has closed the connections: the first calls on them fail at once, and WebKit repeats none that posts. */
async function ask(path: string, data: object | FormData, options: CallOptions) {
  const begun = performance.now()
  try {
    return await call(path, data, options)
  } catch (failure) {
    if (!onlyReads(path) || performance.now() - begun > atOnce) throw failure
    await wait(moment)
    return call(path, data, options)
  }
}

/**
 * What was refused for want of a session was not done, so more than reading can be sent again. A decision can't: much may have happened
 * since it was taken.
 */
const canWait = (path: string) => onlyReads(path) || /\/(get|upload)\w*$/.test(path)

/**
 * Calls the gateway. `path` comes from the table `api`. The answer is for whoever is signed in now: when somebody else is by then,
 * or nobody, the call never ends, and nothing is said of it.
 */
export async function request<Data = any>(path: string | Path<Data>, data: object | FormData, options: Options = {}): Promise<Reply<Data>> {
  const { showLoading = true, showToast = true, quiet = false, say = toast, token = sessionToken() } = options
  const tellFailure = (message: string) => (quiet ? () => {} : (closeFailure = say(message)))
  const asker = stay
  const done = showLoading ? loading() : undefined
  const answer = await ask(path, data, { ...options, token }).catch(() => undefined)
  done?.()
  await asker.here

  if (!answer) {
    console.log('请求失败', path)
    setTimeout(tellFailure('请检查网络连接及网络权限是否正常'), 1000)
    throw new RequestFailed(path)
  }
  const { status, reply } = answer
  if (status === 200 && reply) {
    const envelope = { ...reply, code: Number(reply.code), msg: messageOf(reply) } as Reply<Data>
    if (envelope.code !== 200 && showToast && !quiet) say(envelope.msg || unsuccessful)
    return envelope
  }
  console.log('请求异常', path, status)
  if (status === 401) {
    const isBack = listeners.expired?.(token, Number(reply?.code) === 40120)
    // Whoever names a session learns at once that it has ended. All others wait until their user has another one.
    if (token && options.token === undefined) {
      await isBack
      if (token !== sessionToken() && (options.method === 'GET' || canWait(path))) return request(path, data, options)
    }
  }
  if (status === 500) {
    tellFailure('服务繁忙，请稍后再试')
    const report = `错误时间：${formatDate(Date.now(), 'yyyy-MM-dd hh:mm:ss')};接口：${path};报错信息：${messageOf(reply)}`
    if (!quiet) setTimeout(() => listeners.errorReq?.(report, '500错误'), reportDelay)
  } else tellFailure(status === 413 ? '文件过大，服务器无法接收' : '请求异常，请稍后重试')
  throw new RequestFailed(path, status)
}
