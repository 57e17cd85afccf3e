/*
 * These tests drive the session store together with the page stack, the dialogs and the request
 * layer, on a scripted phone whose `fetch` plays the gateway. That gateway knows a call by the
 * token in its encrypted header and looks it up in `sessions`, so emptying or replacing `sessions`
 * ends or begins a session there. Before each test 'demo' signs in and opens the form over the
 * home page. Timers are fake: delays pass only when a test advances them.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { appConfig } from '@/config'
import { device } from '@/device'
import { scriptPhone } from '@/device/scripted'
import { afterLogin } from '@/pages/login/parts/signIn'
import { dialog, navigateTo, pressBack, reLaunch, storage, topPage } from '@/runtime'
import { start } from '@/runtime/pages'
import { allPages, state } from '@/runtime/stack'
import { aesDecrypt } from '@/utils/cipher'
import { api, onTrouble, request } from '@/utils/request'
import { whileDeciding } from './flow'
import { askToSignIn, begin, decisionsEnd, expired, followOtherTabs, signOut } from './session'
import { useUser } from './user'

/** The file of the next page is on its way as long as the test says. */
const page = vi.hoisted(() => ({ loaded: Promise.resolve() as Promise<void> }))
// `vi.mock` is moved above the imports, so the promise it reads has to come from `vi.hoisted`. A
// test that replaces `page.loaded` holds up the opening of pages.
vi.mock('@/runtime/routes', () => ({ findPage: async () => (await page.loaded, {}) }))

/** Whom the gateway knows by which session, and the calls that it answered. */
let sessions: Record<string, string>
let answered: string[]
let slow: Promise<void>
async function fetch(url: string, init?: RequestInit) {
  // A call waits for the promise that `slow` held when it was sent, and its token is looked up
  // only afterwards. So a test can change `sessions` while the call is on its way.
  await slow
  const { token } = JSON.parse(aesDecrypt(new Headers(init!.headers).get('authorization')!, appConfig.tokenAesKey))
  const name = url.split('/').at(-1)!
  if (!sessions[token]) return new Response(JSON.stringify({ code: 401 }), { status: 401 })
  answered.push(`${token} ${name}`)
  // The plain answer is the id of the session's user, which shows under whose session a call was
  // carried out. The null in the user record is there to be filtered out by `recordOf`.
  return new Response(JSON.stringify({ code: 200, data: name === 'getUserInfo' ? { id: sessions[token], objno: null } : sessions[token] }))
}

const routes = () => state.stack.map(({ route }) => route.replace('pages/', ''))
const signInPage = ['login/login']
beforeAll(() => start(address => (device.credentials.get('token') || address.includes('/login/') ? address : '/pages/login/login')))
beforeEach(async () => {
  vi.useFakeTimers()
  localStorage.clear()
  slow = Promise.resolve()
  scriptPhone({ fetch })
  setActivePinia(createPinia())
  onTrouble({ expired })
  // No session ends twice.
  const first = expect.getState().currentTestName!
  // The token is the name of the test. It has to be known before `afterLogin`, which rejects when
  // the gateway has no record for it.
  sessions = { [first]: 'demo' }
  answered = []
  await afterLogin(first)
  await navigateTo('/pages/form')
})

/**
 * Turns a rejection into the word 'failed', so that several calls can be compared by one
 * `Promise.all`.
 */
const ends = (call: Promise<{ data: unknown }>) =>
  call.then(
    ({ data }) => data,
    () => 'failed',
  )
/** The session ends while these calls are on their way. */
async function endSession() {
  sessions = {}
  const paths = [api.getNotifyNum, api.getApprovalTodoList, api.getVerifyCodeToEditPhone, api.getRoomDetail, api.submitWorkflow]
  const calls = paths.map(path => ends(request(path, {})))
  // The end takes 500 ms of quiet and 2000 ms of reading time. 3000 ms leave another 500 for the
  // sign-in page to open.
  await vi.advanceTimersByTimeAsync(3000)
  // From here on the list shows only what is sent after the end. The calls are returned in an
  // array because an async function would wait for a bare promise, and these are still open.
  answered = []
  return calls
}

it('shows nothing but the sign-in page, and takes its user back to where he was', async () => {
  const form = topPage()
  // The second round works only if the first has reset `leaving` and `ended`.
  for (const token of ['second', 'third']) {
    const calls = await endSession()
    expect([routes(), device.credentials.get('token')]).toEqual([signInPage, ''])
    pressBack()
    expect(routes()).toEqual(signInPage)
    // A new password takes him through other pages.
    await navigateTo('/pages/login/resetPwdStepI')
    await reLaunch('/pages/login/login')

    sessions = { [token]: 'demo' }
    await afterLogin(token)
    // The very same page object is back on top, not a new page at the same address.
    expect([routes(), topPage()]).toEqual([['index/index', 'form'], form])
    // None of them was carried out, so they are sent again. Only a decision is his to repeat.
    expect(await Promise.all(calls)).toEqual(['demo', 'demo', 'demo', 'demo', 'failed'])
    expect(answered.filter(call => call.includes('submit'))).toEqual([])
  }
})

it('leaves nothing of him to anybody else', async () => {
  const goesOn = vi.fn()
  for (const call of await endSession()) void call.then(goesOn)
  // `LOGOUT('is401')` keeps the list of recent tools, so this entry is still there when the clerk
  // comes. It is `begin` that has to clear it, by a full `LOGOUT()`.
  useUser().usedTool({ keyname: 'contractApprove' } as any)
  sessions = { other: 'clerk' }
  await afterLogin('other')
  await vi.advanceTimersByTimeAsync(3000)
  // What he had begun would end in the other's name.
  expect(goesOn).not.toHaveBeenCalled()
  expect(allPages().map(({ route }) => route)).toEqual(['pages/index/index'])
  // What the gateway leaves empty is no text.
  expect([useUser().userInfo, useUser().recentUseAppList]).toEqual([{ id: 'clerk' }, []])
  // Nor when that one signs in a second time.
  void (await endSession())
  // Now the last user and the new one are the same, so `goOn` does release what waited. That must
  // be the clerk's own calls only, as `begin` let go of the earlier `ended` when he first came.
  sessions = { again: 'clerk' }
  await afterLogin('again')
  await vi.advanceTimersByTimeAsync(3000)
  expect(goesOn).not.toHaveBeenCalled()
})

it.each([
  ['waits for him while his session has ended', 'demo', () => askToSignIn(), 2],
  ['ends without a word when somebody else signs in', 'clerk', () => askToSignIn(), 0],
  ['ends without a word when he signs out, whoever comes then', 'demo', () => void signOut(), 0],
])('what a user has begun %s', async (_, next, leave, answers) => {
  let arrives!: () => void
  slow = new Promise(resolve => (arrives = resolve))
  const goesOn = vi.fn()
  void request(api.getNotifyNum, {}).finally(goesOn)
  void dialog({ message: '确认提交？' }).finally(goesOn)
  // The promise of `signOut` tells of calls that `slow` still holds back. Its row drops it with
  // `void`, so that this line does not wait for them.
  await leave()
  slow = Promise.resolve()
  // The last answer comes once the page that follows stands.
  await reLaunch('/pages/login/login')
  // `sessions` still holds the old token, so this answer is a good one. Even so its asker must not
  // hear of it while the sign-in page is open.
  arrives()
  await vi.advanceTimersByTimeAsync(1000)
  expect(goesOn).not.toHaveBeenCalled()
  sessions = { next }
  // After `signOut` the stored user is empty. `begin` then finds no last user, and even 'demo'
  // counts as somebody else; after `askToSignIn` his id is still there and he is recognised.
  begin('next', { id: next })
  await vi.advanceTimersByTimeAsync(1000)
  // Two answers are the request and the dialog, each counted by its `finally`.
  expect(goesOn).toHaveBeenCalledTimes(answers)
})

it('a session that begins while the sign-in page is still loading does not end with the former one', async () => {
  let arrives!: () => void
  page.loaded = new Promise(resolve => (arrives = resolve))
  // Not awaited, because `page.loaded` is still open. The session begins in between, and the
  // `LOGOUT` that `askToSignIn` hands to `putAside` must not run any more, or the new token would
  // be gone.
  const asked = askToSignIn()
  sessions = { new: 'clerk' }
  begin('new', { id: 'clerk' })
  arrives()
  await asked
  expect([device.credentials.get('token'), routes()]).toEqual(['new', ['index/index', 'form']])
})

it.each<[string, string, () => unknown, [number, string[]]]>([
  ['starts anew for somebody else', 'clerk', () => {}, [1, ['index/index', 'form']]],
  ['goes on where its user was', 'demo', () => {}, [0, ['index/index', 'form']]],
  ['brings back what waited for its user', 'demo', () => askToSignIn(), [0, ['index/index', 'form']]],
  [
    'starts anew where only the sign-in page was open',
    'demo',
    () => (useUser().LOGOUT('is401'), reLaunch('/pages/login/login')),
    [1, signInPage],
  ],
  [
    'starts anew where help lies over the sign-in page',
    'demo',
    async () => {
      // The user's id survives this `LOGOUT`, so the record of the other tab matches and `begin`
      // runs. No pages wait aside, `goOn` gives false, and the sign-in page in the stack leads to
      // the restart.
      useUser().LOGOUT('is401')
      await reLaunch('/pages/login/login')
      await navigateTo('/pages/common/FAQ/FAQ')
    },
    [1, [...signInPage, 'common/FAQ/FAQ']],
  ],
])('a session that begins in another tab: this one %s', async (_, id, before, after) => {
  const restart = vi.fn()
  // The restart is only counted. The pages stay as they are, which is why the rows list routes
  // even where it is called once.
  scriptPhone({ fetch, restart })
  await before()
  let arrives!: () => void
  slow = new Promise(resolve => (arrives = resolve))
  // This answer arrives after the other tab has stored its token. `getUserInfo` then finds that
  // the device's token is not the one in its store and leaves the record alone.
  const late = useUser().getUserInfo()
  storage.set('userInfo', { id })
  storage.set('token', 'next')
  arrives()
  await late.catch(() => {})
  followOtherTabs()
  expect([restart.mock.calls.length, routes()]).toEqual(after)
  expect(storage.get('userInfo')).toEqual({ id })
})

it('keeps his pages while nobody knows who has signed in', async () => {
  void (await endSession())
  sessions = {}
  await expect(afterLogin('second')).rejects.toThrow()
  // The home page and the form still wait aside. Had `begin` run without a record, it would have
  // dropped them.
  expect([routes(), state.aside.stack.length]).toEqual([signInPage, 2])
})

it('ends no session for the late answer to a former one, and asks again in the present one', async () => {
  sessions = {}
  // Both go out under the old token and meet a 401 when 'new' is already the present one.
  // `expired` returns nothing for them, so no end is scheduled.
  const late = [api.getNotifyNum, api.submitWorkflow].map(path => ends(request(path, {})))
  sessions = { new: 'demo' }
  begin('new', { id: 'demo' })
  expect(await Promise.all(late)).toEqual(['demo', 'failed'])
  expect(document.body.textContent).toContain('请求异常，请稍后重试')
  // Longer than the 2500 ms after which a wrongly scheduled end would show.
  await vi.advanceTimersByTimeAsync(3000)
  expect([device.credentials.get('token'), routes()]).toEqual(['new', ['index/index', 'form']])
})

const advance = (milliseconds = 500) => vi.advanceTimersByTimeAsync(milliseconds)
/**
 * Closed dialogs may stay in the document with `display: none`, so only a visible one counts.
 */
const shownDialog = () => [...document.querySelectorAll<HTMLElement>('.van-dialog')].find(({ style }) => style.display !== 'none')
async function press(name: string) {
  await advance()
  Array.from(shownDialog()!.querySelectorAll('button'))
    .find(({ textContent }) => textContent === name)!
    .click()
  await advance()
}

// Each row gives what he does and the answer of `decisionsEnd`, first right after that and then
// once the decision has ended. Undefined means that it still waits.
it.each<[string, (end: (hasLeft: boolean) => void) => unknown, (boolean | undefined)[]]>([
  ['waits until it has ended', () => press('等待'), [undefined, true]],
  ['waits by the back key, too', async () => (await advance(), pressBack(), advance()), [undefined, true]],
  ['does not wait', () => press('不等待'), [true, true]],
  [
    'follows a link in place of an answer',
    async () => {
      // `pushState` fires no `popstate` by itself, so the test sends the event.
      history.pushState(null, '', '#/pages/news')
      dispatchEvent(new Event('popstate'))
      await advance()
      expect(routes()).toEqual(['index/index', 'form', 'news'])
    },
    [false, false],
  ],
  ['goes on elsewhere meanwhile', async () => (await press('等待'), navigateTo('/pages/news'), advance()), [false, false]],
  [
    'is asked again when it takes long',
    async () => {
      await press('等待')
      // The 30 seconds of `patience` win the race. `ends` is then undefined, the decision still
      // stands in `deciding`, and the loop asks again.
      await advance(30_000)
      await press('不等待')
    },
    [true, true],
  ],
  [
    'does not wait, but reads what has come while he was asked',
    async end => {
      await advance()
      void dialog({ message: '“付款-张三”未提交' })
      end(false)
      await press('不等待')
    },
    [undefined, true],
  ],
  [
    'is not asked again after a session that ended meanwhile',
    async () => {
      await askToSignIn()
      sessions = { next: 'demo' }
      await afterLogin('next')
      await advance()
      expect(shownDialog()).toBeUndefined()
    },
    [undefined, true],
  ],
  [
    'is needed for it',
    async end => {
      await press('等待')
      void dialog({ message: '“付款-张三”未提交' })
      // He chose to wait, so `ends` is [false] and `decisionsEnd` gives false. In the row where he
      // does not wait, the same outcome is never looked at.
      end(false)
      await press('确定')
    },
    [false, false],
  ],
  [
    'waits on its page, which closes with it',
    async end => {
      await press('等待')
      end(true)
      // Lets `whileDeciding` take the entry out before the page closes. The watcher then finds a
      // size of 0 where it remembered 1, and does not take the closing for a move to another page.
      await Promise.resolve()
      pressBack()
      await advance()
    },
    [true, true],
  ],
  [
    'first reads what became of it',
    async end => {
      await press('等待')
      void dialog({ message: '该流程已经流转' })
      end(true)
      await advance()
    },
    [undefined, true],
  ],
])('whoever leaves for good while his decision is on its way is asked: he %s', async (_, acts, [then, atTheEnd]) => {
  let end!: (hasLeft: boolean) => void
  const decision = new Promise<boolean>(resolve => (end = resolve))
  void whileDeciding([{ requestid: '1', requestname: '付款-张三' }], decision)
  let mayLeave: boolean | undefined
  void decisionsEnd().then(answer => (mayLeave = answer))
  await advance()
  expect(shownDialog()!.textContent).toContain('“付款-张三”正在提交，是否等待？')
  await acts(end)
  expect(mayLeave).toBe(then)
  // Changes nothing in the rows that have already ended the decision, since a promise settles
  // once.
  end(true)
  await advance()
  // A message about the outcome may still be open, and `dialogsAnswered` holds the answer back
  // until it is read.
  if (shownDialog()) await press('确定')
  expect(mayLeave).toBe(atTheEnd)
})

it('whoever waits for two decisions waits for both, also where the page of the first closes with it', async () => {
  const ends: ((hasLeft: boolean) => void)[] = []
  for (const requestid of ['1', '2'])
    void whileDeciding([{ requestid, requestname: `付款${requestid}` }], new Promise<boolean>(resolve => ends.push(resolve)))
  let mayLeave: boolean | undefined
  void decisionsEnd().then(answer => (mayLeave = answer))
  await press('等待')
  // The size falls from 2 to 1, so the closing page only updates `left`. `Promise.all` still waits
  // for the second decision.
  ends[0]!(true)
  await Promise.resolve()
  pressBack()
  await advance()
  expect(mayLeave).toBeUndefined()
  ends[1]!(true)
  await advance()
  expect(mayLeave).toBe(true)
})
