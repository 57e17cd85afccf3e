/*
 * Follows messages from the news page to what they tell of: a notice with its attachment, a list
 * of one system's messages, or a page of another system in a frame or in the browser. The first
 * two tests put a single made-up message into the answer to thirdMsgList, so that they can choose
 * its address. The last one reads the sample messages and compares the unread counts before and
 * after, for which its steps must keep their order.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('a link over plain http opens in the browser, not in the app', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const url = 'http://old.example/notice'
  const records = [{ id: '1', appName: '旧系统', title: '停机通知', content: '', pushType: 3, url }]
  await page.route('**/thirdMsgList', route => route.fulfill({ json: { code: 200, data: { records } } }))
  // The route belongs to the context, because the link opens in a new page, which a route of this
  // page would not reach.
  await page.context().route(url, route => route.fulfill({ body: 'notice' }))
  await page.goto('#/pages/news/otherAppNews')
  await top.getByText('停机通知').click()
  const [outside] = await Promise.all([page.context().waitForEvent('page'), top.getByRole('button', { name: '用浏览器打开' }).click()])
  await outside.waitForURL(url)
  expect(await top.locator('iframe').count()).toBe(0)
})

test.each([
  ['a foreign page', 'refused', () => 'https://foreign.example'],
  ['a company page', 'allowed', () => app.origin.replace('localhost', '127.0.0.1')],
])('%s that asks for the position, which the user allowed to the app, is %s', async (_, told, origin) => {
  const phone = await app.phone()
  // The permission is for the app's own origin. A frame of another origin gets the position only
  // if the page around it hands the right on.
  await phone.grantPermissions(['geolocation'], { origin: app.origin })
  await phone.setGeolocation({ latitude: 32.06, longitude: 118.8 })
  // Gives the source of a callback that replaces the page's text by one word, which the test then
  // looks for in the frame.
  const tell = (word: string) => `() => (document.body.textContent = '${word}')`
  const body = `<body><script>navigator.geolocation.getCurrentPosition(${tell('allowed')}, ${tell('refused')})</script>`
  const url = `${origin()}/portal/where`
  await phone.route(`${origin()}/**`, route => route.fulfill({ contentType: 'text/html', body }))
  const page = await app.signedIn('demo', phone)
  const records = [{ id: '1', appName: '门户', title: '签到', content: '', pushType: 3, url }]
  await page.route('**/thirdMsgList', route => route.fulfill({ json: { code: 200, data: { records } } }))
  await page.goto('#/pages/news/otherAppNews')
  await topOf(page).getByText('签到').click()
  await page.frameLocator('iframe').getByText(told).waitFor()
})

test('messages are read, lead to what they tell of, and are chosen by their system', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const unread = async () => Number(await top.locator('.home-news .van-badge').innerText())
  await top.locator('.home-news .van-badge').waitFor()
  const before = await unread()
  await top.getByRole('button', { name: '消息' }).click()
  const notices = top.locator('.news-row').filter({ hasText: '通知公告' })
  const badge = notices.locator('.van-badge')
  const count = Number(await badge.innerText())

  // The first opening still shows the notices, but they cannot be marked as read, so the badge
  // must keep its count. The second opening marks them.
  await app.fail({ kind: 'refuse', name: 'setMessageRead', times: 1 })
  await notices.click()
  await top.locator('.task-item').first().waitFor()
  await back(page)
  expect(await badge.innerText()).toBe(String(count))
  await notices.click()
  await top.locator('.task-item').first().waitFor()
  await top.getByText('关于本月费用报销截止时间的通知').click()
  // Waiting starts before the click, or a quick download could be missed.
  const download = page.waitForEvent('download')
  await top.getByText('费用报销自查清单.pdf').click()
  expect((await download).suggestedFilename()).toBe('费用报销自查清单.pdf')
  await back(page)
  await back(page)
  await badge.waitFor({ state: 'detached' })

  await top.getByText('应用消息').click()
  await top.getByText('会议室预订成功').waitFor()
  await top.getByRole('button', { name: '筛选' }).click()
  await top.locator('.other-app').filter({ hasText: '订单查询' }).click()
  const systems = top.locator('.app-news header')
  await top.getByText('会议室预订成功').waitFor({ state: 'detached' })
  await top.locator('.app-news').last().scrollIntoViewIfNeeded()
  await top.getByText('没有更多了').waitFor()
  // The set folds equal headers into one, so a single message of another system would add a second
  // entry.
  expect([...new Set(await systems.allTextContents())]).toEqual([expect.stringContaining('订单查询')])
  expect(await systems.count()).toBeGreaterThan(10)
  await top.getByText('订单 SO26-30160 已签收').click()
  await top.frameLocator('iframe').getByText('您已登录').waitFor()

  await page.getByRole('button', { name: '关闭' }).click()
  await back(page)
  await back(page)
  // More than the notices must have been read: with 12 unread before and 5 notices, 7 would fail
  // and 6 pass.
  expect(await unread()).toBeLessThan(before - count)
})
