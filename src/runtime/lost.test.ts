import { beforeEach, expect, it, vi } from 'vitest'
import { onRelease, tellLost, untilItComes } from './lost'
import { wishPage } from './pages'

let answer: (now: boolean) => void
let answered: Promise<boolean>
const { said, waitingBox } = vi.hoisted(() => ({ said: [] as string[], waitingBox: { show: vi.fn(), hide: vi.fn() } }))
vi.mock('./dialogs', () => ({
  waitingBox,
  toast: (message: string) => void said.push(message),
  dialog({ message }: { message: string }) {
    said.push(message)
    return (answered = new Promise(resolve => (answer = resolve)))
  },
  dialogsAnswered: () => answered,
}))

const offer = '应用有新版本，重新加载后才能继续。未保存的内容将丢失。'
const badLine = '请检查网络连接及网络权限是否正常'
const indexOf = (script: string) => async () =>
  new Response(`<script src="./assets/${script}">`, { headers: { 'content-type': 'text/html' } })
const missing = async () => new Response('', { status: 404 })
const left = async () => new Response('', { headers: { 'content-type': 'text/javascript' } })
/** What the server answers to the page, and to the main script of this app. */
const serve = (page: (signal: AbortSignal) => Promise<Response>, script: () => Promise<Response>) =>
  vi.stubGlobal('fetch', (url: string, { signal }: { signal: AbortSignal }) => (url.includes('assets') ? script() : page(signal)))

beforeEach(() => {
  vi.useFakeTimers()
  said.length = 0
  document.head.innerHTML = '<script type="none" src="./assets/index-old.js"></script>'
})

it.each([
  ['the line', () => Promise.reject(new TypeError('Failed to fetch')), missing, badLine],
  [
    'a line on which nothing arrives',
    (signal: AbortSignal) => new Promise((_, fail) => signal.addEventListener('abort', fail)),
    missing,
    badLine,
  ],
  ['the line, while the server has the same app', indexOf('index-old.js'), missing, badLine],
  ['the line, while the server has kept the files of this app beside a new one', indexOf('index-new.js'), left, badLine],
  ['a network that first wants a sign-in', async () => new Response('<form>'), missing, badLine],
  ['a release', indexOf('index-new.js'), missing, offer],
  ['a release, on a server that answers with the page for whatever it lacks', indexOf('index-new.js'), indexOf('index-new.js'), offer],
] as const)('tells what is wrong when a script was lost to %s', async (_, page, script, words) => {
  serve(page as typeof missing, script)
  void tellLost()
  await vi.advanceTimersByTimeAsync(6000)
  expect(said).toEqual([words])
  if (words === offer) answer(false)
})

it('offers a new version once for all that is missing, again at a later tap, and starts it only when the user wants it', async () => {
  const startAnew = vi.fn()
  onRelease(startAnew)
  serve(indexOf('index-new.js'), missing)
  await Promise.all([tellLost(), tellLost()])
  answer(false)
  await vi.advanceTimersByTimeAsync(0)
  expect([said, startAnew.mock.calls.length]).toEqual([[offer], 0])
  await tellLost()
  answer(true)
  await vi.advanceTimersByTimeAsync(0)
  expect([said, startAnew.mock.calls.length]).toEqual([[offer, offer], 1])
})

it('what a tap loads shows that it takes its time, is told of once when it is lost, and comes by itself', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  serve(() => Promise.reject(new TypeError('Failed to fetch')), missing)
  let tries = 0
  const load = async () => {
    await new Promise(resolve => setTimeout(resolve, 2000))
    if (++tries < 3) throw new TypeError('Failed to fetch')
    return 'part'
  }
  const part = untilItComes(load, true)
  await vi.advanceTimersByTimeAsync(1000)
  expect([waitingBox.show.mock.calls.length, waitingBox.hide.mock.calls.length]).toEqual([1, 0])
  await vi.advanceTimersByTimeAsync(20_000)
  expect([await part, said, waitingBox.show.mock.calls.length, waitingBox.hide.mock.calls.length]).toEqual(['part', [badLine], 1, 1])
})

it('shows no longer that a part is on its way once its user has gone on elsewhere', async () => {
  vi.clearAllMocks()
  void untilItComes(() => new Promise(() => {}), true)
  await vi.advanceTimersByTimeAsync(1000)
  expect([waitingBox.show.mock.calls.length, waitingBox.hide.mock.calls.length]).toEqual([1, 0])
  wishPage()
  expect(waitingBox.hide).toHaveBeenCalledTimes(1)
})
