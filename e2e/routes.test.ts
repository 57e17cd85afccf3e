/*
 * Opens the page components of the app on a small phone screen and demands that they settle on
 * sound content. One signed-in browser page serves the whole run, and listeners on it gather
 * errors and follow the server calls still open. A route test goes home, then to the route or the
 * way listed for it, takes the steps, and asks flawOf until nothing is wrong; then no error may
 * have been gathered. The last tests have one call refused and demand that the offered retry heals
 * the page. Sharing this state, the tests depend on running one after another.
 */
import { readdirSync } from 'node:fs'
import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, onTestFailed, test } from 'vitest'
import { App, chooseWorkflow, topOf } from './app'

/** Every page file, so that a new page is opened here without a word from its author. */
const routes = readdirSync(new URL('../src/pages', import.meta.url), { recursive: true, encoding: 'utf8' })
  .map(file => file.replaceAll('\\', '/'))
  .filter(file => file.endsWith('.vue') && !/(^|\/)parts\//.test(file))
  .map(file => file.slice(0, -'.vue'.length))

/**
 * The height counts: flawOf reports parts that reach below these 640 pixels.
 */
const lowScreen = { width: 360, height: 640 }
let app: App
let page: Page
let top: Locator
/** What went wrong behind the screen, and the calls that are on their way. */
const faults: string[] = []
/**
 * Holds the request objects themselves, so two calls to one address that are under way together
 * count as two.
 */
const calls = new Set<object>()

// The listeners are attached after the sign-in and stay for the whole run, so errors and calls
// from signing in are not counted.
beforeAll(async () => {
  app = await App.start()
  const phone = await app.phone()
  await phone.grantPermissions(['geolocation'])
  await phone.setGeolocation({ latitude: 32.06, longitude: 118.8 })
  page = await app.signedIn('demo', phone)
  await page.setViewportSize(lowScreen)
  top = topOf(page)
  page.on('pageerror', ({ message }) => faults.push(message))
  page.on('console', line => line.type() === 'error' && faults.push(`${line.text()} ${line.location().url}`))
  page.on('request', call => call.url().includes('/api/') && calls.add(call))
  // A call that fails gets no response; left in the set, it would have flawOf say 'still loading'
  // until the poll gives up.
  page.on('requestfailed', call => calls.delete(call))
  // A refusal can come in the body of an answered call, as a code other than 200; a missing code
  // or a body that is no JSON counts as 200. The call leaves the set last, so once the set is
  // empty, the faults from its answers are recorded.
  page.on('response', async reply => {
    // Skips answers from outside /api/, and late ones to calls that calls.clear() has dropped.
    if (!calls.has(reply.request())) return
    const { code = 200, msg } = await reply.json().catch(() => ({}))
    if (code !== 200) faults.push(`${reply.url()}: ${code} ${msg}`)
    calls.delete(reply.request())
  })
})
// `app` is still undefined if the start failed.
afterAll(() => app?.stop())

/** A tap on the first thing of this selector or text, or whatever else leads on. */
type Step = string | (() => Promise<unknown>)
/** An address to start from, and the steps from there. */
type Way = [address: string, ...Step[]]

/**
 * Changes the hash alone, so the app moves to the page without being loaded anew.
 */
const type = (address: string) => page.evaluate(hash => (location.hash = hash), `/pages/${address}`)
/**
 * Gives a function because the tables are built while the module loads, before beforeAll has set
 * `top`.
 */
const fill = (label: string, text: string) => () => top.getByLabel(label, { exact: true }).fill(text)
/**
 * The address comes first, so slice(1) leaves the steps; common/richText uses that to put its
 * faked answer in place before the form is opened.
 */
const request = (workflow: string): Way => ['flow/flowList?type=1', () => chooseWorkflow(page, workflow), '.flow-item']
const fundReport = request('资金日报')
const longSuggestion = { uf_yhjy: [{ id: 'm', yhnr: '<p>缩短审批环节</p>'.repeat(40) }], uf_yhjy_sub: [] }
const nanjing = 'provinceCode=320000&cityCode=320100'
const customer: Way = ['workArea/CRMStore/index2', '.ranked-customer strong']
/**
 * Ends on resetPwdStepII; the way to resetPwdStepIII spreads it and goes on with the code.
 */
const passwordCode: Way = ['login/resetPwdStepI', () => top.getByPlaceholder('请输入手机号').fill('15434851153'), '"确定"']

/** How the pages are reached that need more than their route. */
const ways: Record<string, Way> = {
  'businessTrip/verifyTable': ['businessTrip/verifyList', '"已发起"', '"核销中"'],
  'common/FAQ/FAQDetail': ['common/FAQ/FAQDetail?key=update'],
  'common/H5': ['workArea/workArea', '"订单查询"'],
  'common/richText': [
    'flow/flowList?type=1',
    () => page.route('**/getBusinessInfo', route => route.fulfill({ json: { code: 200, data: longSuggestion } }), { times: 1 }),
    ...request('需优化流程建议表').slice(1),
    '"查看全文"',
  ],
  'common/update': [
    'index/index',
    () => page.evaluate(() => localStorage.setItem('updateData', '{"version":"2.0.0","updateType":2}')),
    () => type('common/update'),
  ],
  'flow/browser/commonBrowser': ['businessTrip/uf_parties', '[aria-label="出差城市"]'],
  'flow/editTable': [...request('需优化流程建议表'), '[aria-label="编辑第1行"]'],
  'flow/form': request('领导值班记录'),
  'flow/views/uf_zjrb/uf_zjrb_see_item_detail': [...fundReport, 'button.funds-detail'],
  'flow/views/uf_zjrb/uf_zjrb_see_project_detail': [...fundReport, 'th .funds-link'],
  'index/information/infomationDetail': ['index/index', '.information-item'],
  'index/information/information': ['index/index', '.home-culture button'],
  'login/login': ['login/ssoLogin'],
  'login/resetPwdStepII': passwordCode,
  'login/resetPwdStepIII': [...passwordCode, 'text=154****1153', async () => top.getByLabel('验证码').fill(await app.smsCode())],
  'login/scanCodeLogin': [
    'index/index',
    async () => {
      // The link is fetched in a browser context of its own, so closing it leaves the shared page
      // and its session alone.
      const desktop = await (await app.phone()).newPage()
      await desktop.goto('/portal/login')
      const link = await desktop.getByRole('link').getAttribute('href')
      await desktop.context().close()
      await page.goto(link!)
    },
  ],
  'login/ssoLogin': ['login/ssoLogin?ssoToken=unreadable'],
  'mailList/moreChoices/moreChoices': ['mailList/personnelList', '"林浩"', 'text=已选择:1项'],
  'mailList/personnelDetails/personnelDetails': ['mailList/mailList', '"林浩"'],
  'my/attence/attenceDetail': ['my/attence/attence', 'text=更多'],
  'my/collection/collection': [
    ...request('领导值班记录'),
    'role=tab[name="审批"]',
    '"收藏"',
    () => top.getByText('取消收藏').waitFor(),
    () => type('my/collection/collection'),
  ],
  'my/set/editPersonItem': ['my/set/personInfo', 'text=办公电话'],
  'my/set/resetPhoneStepII': ['my/set/resetPhoneStepI', fill('OA密码', 'demo1234'), fill('新手机号', '15400000001'), '"确定"'],
  'workArea/CRMStore/customerInfo': customer,
  'workArea/CRMStore/epidemicSituation': [`workArea/CRMStore/epidemicSituation?${nanjing}`],
  'workArea/CRMStore/search': [`workArea/CRMStore/search?${nanjing}`, () => top.getByPlaceholder('客户名称').fill('建材')],
  'workArea/CRMStore/storeList': [`workArea/CRMStore/storeList?${nanjing}&cityName=南京市`],
  'workArea/CRMStore/storeMap': [`workArea/CRMStore/storeList?${nanjing}`, '[aria-label="全屏地图"]'],
  'workArea/cloudChat/applyChat': ['workArea/cloudChat/index', '"去聊聊"'],
  'workArea/office/contract/contractDetail': ['workArea/office/contract/contract', '.flow-item-title'],
  'workArea/office/electronicSignatrue/signatrueDetail': ['workArea/office/electronicSignatrue/signatrueList', '.signing-row'],
  'workArea/office/safetyManagement/checkTable': ['workArea/office/safetyManagement/safetyManagement', '.card-item'],
  'workArea/office/schedule/scheduleDetail': ['workArea/office/schedule/schedule', '.schedule-card >> text=评论('],
}

/** Pages that are meant to hold nothing, or no more than a picture and these words. */
const bare: Record<string, string> = {
  'flow/flowNotFindPage': '本功能暂不支持手机使用，请登录OA电脑端办理!',
  'index/home': '',
  'login/noAuth': '抱歉，您暂无权限查看!',
  'login/ssoLogin': '正在跳转...',
  'my/set/infoSetting': '',
}

/** Pages of which one section may say that it has nothing. */
const withEmptySection = ['my/accountsAndSecurity/loginDevice', 'my/attence/attence', 'workArea/cloudChat/index']

/** Runs in the browser: what a page shows, beside its title bar and the watermark. */
function contentOf(page: HTMLElement) {
  // Playwright sends the source of contentOf to the browser, so it can use nothing declared
  // outside it. Elements without a box, such as those under display: none, are dropped; ones
  // scrolled out of sight remain.
  const all = (selector: string) => [...page.querySelectorAll<HTMLInputElement>(selector)].filter(found => found.getClientRects().length)
  const fields = all('input, textarea, [contenteditable]')
  // A form of blank fields still shows its placeholders, and so does not count as empty.
  const typed = fields.map(({ value, placeholder }) => value || placeholder)
  const parts = all(':scope > :not(.title-bar, .watermark)').map(({ innerText }) => innerText)
  return {
    text: [...parts, ...typed].join('\n').trim(),
    pictures: all('.page-body :is(iframe, canvas, img)').length,
    instead: all('.empty').map(({ innerText }) => innerText.trim()),
    smallField: fields.some(field => parseFloat(getComputedStyle(field).fontSize) < 16),
    // Whatever scrolls something into view would shift the whole app. Only a sheet waits below the screen to be drawn up.
    sticksOut: all(':scope > :not(.tap-box)').some(part => part.getBoundingClientRect().bottom > innerHeight),
  }
}

/** What is wrong with the page on top, if it is meant to be this one. */
async function flawOf(route: string) {
  // flow/form ends at the address of a particular form. For the rest, a query or the end must
  // follow the route, so my/attence/attence is not taken as reached at my/attence/attenceDetail.
  const opened = route === 'flow/form' ? /#\/pages\/flow\/views\/\w+\/w_/ : new RegExp(`#/pages/${route}(\\?|$)`)
  if (!opened.test(page.url())) return `ended at ${page.url()}`
  // Calls are counted before and after the reading: one that ended in between may have changed the
  // page after its text was taken.
  const loading = calls.size
  const { text, pictures, instead, sticksOut, smallField } = await top.evaluate(contentOf)
  if (loading || calls.size) return 'still loading'
  if (sticksOut) return 'sticks out below the screen'
  if (smallField) return 'has a field that iPhones enlarge at a tap'
  // Bare pages are held to their exact words, and skip the checks for emptiness and bad text
  // below.
  if (route in bare) return text === bare[route] ? '' : `shows "${text}"`
  if (!text && !pictures) return 'empty'
  // Number(true) is 1, so the listed pages may have one empty section; elsewhere a single one is a
  // flaw.
  if (instead.length > Number(withEmptySection.includes(route))) return instead.join()
  // The dot stops at a line break, so the report is the whole line around the find: '合计 NaN 元'
  // rather than 'NaN'.
  return /.*(undefined|NaN|\bnull\b|\[object |Invalid Date|加载失败|加载中).*/.exec(text)?.[0] ?? ''
}

/** Types an address, and waits until the app has taken it and the browser's history is in step. */
async function goTo(address: string) {
  await type(address)
  // A new hash makes a history entry whose state is null, so this waits until the app has written
  // to it.
  await page.waitForFunction(() => history.state?.handed !== undefined)
}

test('the tables above name no page that is gone', () => {
  expect(routes).toEqual(expect.arrayContaining([...Object.keys({ ...ways, ...bare }), ...withEmptySection]))
})

test.each(routes)('%s opens, and shows something', async route => {
  // A failed test may leave errors or open calls behind; both records are emptied so that the next
  // route is judged alone.
  onTestFailed(async () => {
    await page.goto('/')
    await top.waitFor()
    faults.length = 0
    calls.clear()
  })
  // Setting a hash that is already there does nothing; going home first makes the address a
  // change.
  await goTo('index/index')
  const [address, ...steps] = ways[route] ?? [route]
  await goTo(address)
  for (const step of steps) await (typeof step === 'string' ? top.locator(step).first().click() : step())
  await expect.poll(() => flawOf(route)).toBe('')
  // Read after the poll, when the open calls have been answered and their codes noted.
  expect(faults).toEqual([])
})

// These have to stay behind the route tests: a refused call can leave an entry in `faults`, which
// is not read here but must be empty there.
test.each([
  ['flow/browser/organizationBrowser', 'getContactBook'],
  ['index/H5Index', 'getApprovalTodoList'],
  ['index/addTool/addTool', 'listAllAppDetail'],
  ['my/accountsAndSecurity/loginDevice', 'getHistoryDeviceInfo'],
  ['news/otherAppList', 'personalPageList'],
  ['workArea/workArea', 'listAllAppDetail'],
])('%s offers another try when %s fails', async (route, name) => {
  await goTo('index/index')
  // Loading anew empties the app's memory, so data held there from an earlier test cannot stand in
  // for the refused call.
  await page.reload()
  await top.waitFor()
  calls.clear()
  await app.fail({ kind: 'refuse', name })
  await goTo(route)
  await top.getByText('加载失败，点击重试').click()
  await expect.poll(() => flawOf(route)).toBe('')
})
