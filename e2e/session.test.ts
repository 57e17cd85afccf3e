/*
 * Tests how sign-in, sign-out, lost connections and slow answers affect what users see and what
 * becomes of their work. A `phone` is a browser context whose tabs share storage and network
 * state; signing the same user in on another one ends his session on the first. Faults come from
 * two sides: app.fail has named calls refused, dropped or delayed, while the routes and the
 * offline switch act in the browser. Most steps rely on order, with a fault or a wait set up
 * before the tap that is to meet it.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, chooseWorkflow, topOf } from './app'

let app: App
beforeAll(async () => void (app = await App.start()))
afterAll(() => app.stop())

test('a wrong password is refused in words; a right one lasts until somebody signs in elsewhere', async () => {
  const phone = await app.phone()
  const page = await phone.newPage()
  const start = await page.goto('/')
  // In the frame of another site, a tap could approve something unseen.
  expect(start!.headers()['content-security-policy']).toContain('frame-ancestors')
  // Keyboards put a blank behind a suggested word.
  await page.getByPlaceholder('请输入用户名').fill('demo ')
  await page.getByPlaceholder('请输入密码').fill('wrong')
  let tries = 0
  // Counts the sign-in calls, to show that the second press of Enter sends none.
  page.on('request', call => void (tries += Number(call.url().includes('/getToken'))))
  // Whoever presses the key again has read of it. Ten wrong passwords lock the account.
  await page.getByPlaceholder('请输入密码').press('Enter')
  const refusal = page.getByText('用户名或密码错误')
  await refusal.waitFor()
  await page.keyboard.press('Enter')
  // The second press has to close the refusal; once it is hidden, the count can be trusted.
  await refusal.waitFor({ state: 'hidden' })
  expect(tries).toBe(1)
  await page.getByPlaceholder('请输入密码').fill('demo1234')
  await page.getByRole('button', { name: '登录' }).click()
  const tabs = page.getByRole('navigation')
  for (const tab of ['工作台', '通讯录', '我的', '首页']) await tabs.getByText(tab).click()
  // Covers the cookies and local storage of the phone, where the password must not be found.
  const everything = JSON.stringify(await phone.storageState())
  expect(everything).not.toContain('demo1234')
  await page.close()

  // A new tab of the same phone starts signed in, from what the browser has stored.
  const again = await phone.newPage()
  await again.goto('/')
  await again.getByRole('navigation').getByText('首页').waitFor()
  // Without a phone given, this is another device. The first one learns of it at its next tap that
  // needs the server.
  await app.signedIn('demo')
  await again.getByRole('navigation').getByText('通讯录').click()
  await again.getByText('您的账号已在其他设备上登录').waitFor()
  await again.getByPlaceholder('请输入用户名').waitFor()
  await phone.close()
})

test('tabs of one browser show the same person', async () => {
  const phone = await app.phone()
  const one = await app.signedIn('demo', phone)
  const other = await phone.newPage()
  await other.goto('/#/pages/my/my')
  await other.getByText('周敏').first().waitFor()
  await one.evaluate(() => (location.hash = '#/pages/my/set/mySetting'))
  await one.getByText('安全退出').click()
  await one.getByText('退出登录').click()
  await one.getByPlaceholder('请输入用户名').waitFor()
  // A missing key reads as undefined, so this proves that the token is removed, not merely blank.
  expect(await one.evaluate(() => localStorage.token)).toBeUndefined()
  // Nobody touches the other tab: it has to follow the sign-out by itself.
  await other.getByPlaceholder('请输入用户名').waitFor()
  await app.signedIn('clerk', phone)
  // The other tab must now show the new user, whose sign-in took place in a third one.
  await other.getByRole('navigation').getByText('我的').click()
  await other.getByText('林浩').first().waitFor()
  await phone.close()
})

const openList = (page: Page) => page.evaluate(() => (location.hash = '#/pages/flow/flowList?type=1'))

test('the app says that the connection is gone, and goes on when it is back', async () => {
  const phone = await app.phone()
  const page = await app.signedIn('demo', phone)
  await openList(page)
  await chooseWorkflow(page, '领导值班记录')
  const row = page.locator('.flow-item').first()
  await row.waitFor()
  // Cuts off the whole context after the list has loaded, so the tap on a row is the first to
  // notice.
  await phone.setOffline(true)
  await row.click()
  await page.getByText('请检查网络连接及网络权限是否正常').waitFor()
  await phone.setOffline(false)
  // The same row must still be there to tap: the failed opening may not cost the user his list.
  await row.click()
  await page.getByText('安全生产情况').waitFor()
  await phone.close()
})

test('an approval whose answers are lost is made once', async () => {
  const phone = await app.phone()
  const page = await app.signedIn('demo', phone)
  await openList(page)
  await chooseWorkflow(page, '领导值班记录')
  const row = page.locator('.flow-item').first()
  // Rows off the screen have no inner text.
  const name = (await row.locator('.flow-item-title > span').first().textContent())!
  await row.click()
  await page.getByRole('tab', { name: '审批' }).click()
  const submit = page.locator('.approve').getByRole('button', { name: '提交', exact: true })
  await submit.waitFor()

  // The first submission is lost before it takes effect, so the form must let the user tap again.
  await app.fail({ kind: 'dropBefore', name: 'submitWorkflow' })
  await submit.click()
  await page.getByText('请求异常').waitFor()
  // This time the answer is lost after the approval is made. The app has to find that out by
  // itself and close the form, without a third tap.
  await app.fail({ kind: 'dropAfter', name: 'submitWorkflow' })
  await submit.click()
  await page.getByText('该流程已经流转').waitFor()
  await submit.waitFor({ state: 'detached' })
  await page.getByText(name, { exact: true }).waitFor({ state: 'detached' })
  await phone.close()
})

test('on a slow line, whoever signs out, loads the app anew or taps too early hears what becomes of his approval', async () => {
  const phone = await app.phone()
  const page = await app.signedIn('demo', phone)
  const top = topOf(page)
  const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).click()
  /** Calls of this name wait from now on; gives what lets them go. */
  async function hold(name: string) {
    // The executor of a promise runs at once, so `release` is set before hold returns it.
    let release!: () => void
    const released = new Promise<void>(resolve => (release = resolve))
    await phone.route(`**/${name}`, async route => {
      await released
      // A request may be gone by the time it is let go, for instance with its page; the error from
      // that is of no interest here.
      await route.continue().catch(() => {})
    })
    return release
  }
  const submit = top.getByRole('button', { name: '提交', exact: true })
  async function openForm() {
    await openList(page)
    await chooseWorkflow(page, '应收应付账款互抵提醒')
    await page.locator('.flow-item').first().click()
    await page.getByRole('tab', { name: '审批' }).click()
  }
  // The form's data is held back, so the tap on submit comes before there is anything to submit.
  const showForm = await hold('getBusinessInfo')
  await openForm()
  await submit.click()
  await back(page)
  // Leaving before the data has come means that the approval never went out, and the user is told
  // so.
  await page.getByText(/“应收应付.*”未提交/).waitFor()
  await answer('确定')
  showForm()
  await back(page)

  const decide = await hold('submitWorkflow')
  // Set up now and awaited after the tap, so the request cannot pass unnoticed.
  const sent = page.waitForRequest(/submitWorkflow$/)
  await openForm()
  await top.getByText('提醒内容').waitFor()
  // Waits until the form is filled, so that this submission really goes out, unlike the first.
  await top.locator('.form-filling').waitFor({ state: 'detached' })
  await submit.click()
  await sent
  const asked: string[] = []
  // Dismissing a question about leaving keeps the page open, so the test can go on with it.
  page.on('dialog', dialog => void dialog.dismiss().then(() => asked.push(dialog.type())))
  await back(page)
  await page.evaluate(() => (location.hash = '#/pages/mailList/mailList'))
  await top.getByText('林浩', { exact: true }).first().click()
  // By the same way as 打电话, for which a computer's browser has a question of its own, which takes all taps that follow.
  await top.getByText('发邮件').click()
  // Moving about in the app and tapping a mail link raise no question, though the submission is
  // still open.
  expect(asked).toEqual([])
  // This close runs the page's unload handlers and does not wait for the result, hence the poll
  // for the question.
  await page.close({ runBeforeUnload: true })
  await expect.poll(() => asked).toEqual(['beforeunload'])
  await page.evaluate(() => (location.hash = '#/pages/my/set/mySetting'))
  await top.getByText('安全退出').click()
  await page.getByText('退出登录').click()
  await page.getByText(/“应收应付.*”正在提交，是否等待？/).waitFor()
  // The held submission is let go after the user has chosen to wait; its success must be told
  // before the login page appears.
  await answer('等待')
  decide()
  await page.getByText(/“应收应付.*”提交完成！/).waitFor()
  await page.getByPlaceholder('请输入用户名').waitFor()
  await phone.close()
})

test('a session that ends costs its user nothing, and shows nothing to anybody else', async () => {
  const phone = await app.phone()
  const page = await app.signedIn('demo', phone)
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  const name = page.getByPlaceholder('请输入用户名')
  // Signs the user in on another device and closes that again, then taps, so the old session is
  // found to be over by a call of the app itself.
  async function endSession(tap: () => Promise<unknown>) {
    await (await app.signedIn('demo')).context().close()
    await tap()
    await page.getByText('您的账号已在其他设备上登录').waitFor()
    await name.waitFor()
  }
  async function signIn(username: string) {
    await name.fill(username)
    await page.getByPlaceholder('请输入密码').fill('demo1234')
    await button('登录').click()
  }
  await openList(page)
  await chooseWorkflow(page, '领导值班记录')
  await page.locator('.flow-item').first().click()
  await page.getByRole('tab', { name: '审批' }).click()
  const opinion = top.getByLabel('审批意见')
  await opinion.fill('已到现场核对')

  await endSession(() => button('收藏').click())
  // Neither the back button nor a typed address may lead past the login page or leave traces of
  // the last user in the text of the page.
  await page.goBack()
  await page.evaluate(() => (location.hash = '#/pages/my/my'))
  await name.waitFor()
  expect(await page.locator('body').ariaSnapshot()).not.toMatch(/领导|核对|周敏/)
  await signIn('demo')
  // The same user finds the opinion he had typed, although his session ended in between.
  expect(await opinion.inputValue()).toBe('已到现场核对')

  // The submission had only read the request: it goes on.
  await endSession(() => button('提交').click())
  // Signing in is enough: the interrupted submission finishes without another tap.
  await signIn('demo')
  await page.getByText('提交完成！').waitFor()

  await endSession(() => page.locator('.flow-item').first().click())
  await signIn('clerk')
  await page.getByRole('navigation').getByText('首页').waitFor()
  // A different user gets a single page, so nothing that his predecessor had open lies beneath it.
  expect(await page.locator('.page').count()).toBe(1)
  await phone.close()
})

/** A link by which another system signs this user on. */
async function linkOf(username: string) {
  // A desktop page shows a link, the user opens it on his phone and confirms, and the desktop then
  // holds a link into the mobile app.
  const desktop = await (await app.phone()).newPage()
  await desktop.goto('/portal/login')
  const owner = await app.signedIn(username)
  await owner.goto((await desktop.getByRole('link').getAttribute('href'))!)
  await owner.getByRole('button', { name: '登录', exact: true }).click()
  const way = await desktop.getByRole('link', { name: '进入移动协同办公' }).getAttribute('href')
  // The redirect is not followed, since its target address is what is wanted.
  const { location } = (await desktop.request.get(way!, { maxRedirects: 0 })).headers()
  await desktop.context().close()
  await owner.context().close()
  // From the # on, the address can be set as a hash in an open page, which is then not loaded
  // anew.
  return location!.slice(location!.indexOf('#'))
}

test('two people use one browser in turns, and a slow gateway has neither meet the other', async () => {
  const phone = await app.phone()
  const page = await app.signedIn('demo', phone)
  const top = topOf(page)
  const go = (address: string) => page.evaluate(hash => (location.hash = hash), address)
  await openList(page)
  await chooseWorkflow(page, '领导值班记录')
  await page.locator('.flow-item').first().click()
  await page.getByRole('tab', { name: '审批' }).click()
  // The three calls take 8 seconds each, long enough for the next user to sign in before they are
  // answered.
  for (const name of ['collectFlow', 'addUserClientId', 'logout']) await app.fail({ kind: 'delay', name, milliseconds: 8000 })
  await top.getByRole('button', { name: '收藏', exact: true }).click()
  const collected = page.waitForResponse(/collectFlow$/)
  await page.getByText('加载中').waitFor()

  await go('#/pages/my/set/mySetting')
  await top.getByText('安全退出').click()
  await page.getByText('退出登录').click()
  // The limit of 5 seconds is shorter than the delay of 8, so the token has to go without waiting
  // for the answer to the sign-out.
  await expect.poll(() => page.evaluate(() => localStorage.token), { timeout: 5000 }).toBeUndefined()
  await page.getByPlaceholder('请输入用户名').fill('clerk')
  await page.getByPlaceholder('请输入密码').fill('demo1234')
  await top.getByRole('button', { name: '登录' }).click()
  await page.getByRole('navigation').getByText('首页').waitFor()
  await collected
  // Gives the app half a second to react to the late answer, which belongs to the user before and
  // must show nothing to this one.
  await page.waitForTimeout(500)
  expect(await page.locator('body').ariaSnapshot()).not.toMatch(/收藏成功|加载中|领导值班/)

  // A link for somebody else asks before it costs him what he is writing.
  await go('#/pages/workArea/office/leaveWord')
  const words = top.getByLabel('标题')
  await words.fill('下周的排班')
  const link = await linkOf('demo')
  // Used twice with the same link: declining must leave the draft alone, accepting changes the
  // user.
  const answer = async (name: string) => {
    await go(link)
    await page.getByText('当前登录的是林浩').waitFor()
    await page.getByRole('dialog').getByRole('button', { name }).click()
  }
  await answer('取消')
  expect(await words.inputValue()).toBe('下周的排班')
  // A second tab with the list of the present user, to see what becomes of it when the user
  // changes.
  const other = await phone.newPage()
  await other.goto('/#/pages/flow/flowList?type=1')
  await other.locator('.flow-item').first().waitFor()
  await page.bringToFront()
  await answer('确定')
  await page.getByText('Hi 周敏!').waitFor()
  // What another tab shows of him goes, too.
  await expect.poll(() => other.url()).toMatch(/index\/index$/)
  // The new user has to remain after the app is loaded anew, not just on the screen.
  await page.reload()
  await page.getByText('Hi 周敏!').waitFor()
  await phone.close()
})

test('what is done in the name of the user waits for his record, and asks for it again', async () => {
  const phone = await app.phone()
  // Set before the sign-in, so that a call for the record made there is refused as well.
  await app.fail({ kind: 'refuse', name: 'getUserInfo', times: 2 })
  const page = await app.signedIn('demo', phone)
  const top = topOf(page)
  await page.evaluate(() => (location.hash = '#/pages/workArea/humanResources/leave'))
  await top.getByText('加载失败，点击重试').waitFor()
  // Without the record there is no button to send a request that would lack its user.
  expect(await top.getByRole('button', { name: '提交' }).count()).toBe(0)
  await app.fail({ kind: 'delay', name: 'getUserInfo', milliseconds: 500 })
  await top.getByText('加载失败，点击重试').click()
  // The value is read once, as soon as the field exists, so the form may not appear before the
  // delayed record has put the name into the title.
  expect(await top.getByLabel('标题').inputValue()).toMatch(/^请假申请-周敏-/)
  await phone.close()
})

test('the contact book, which opens on the department of the user, offers to ask for his record again', async () => {
  const phone = await app.phone()
  // Fails each call for the record until the route is removed, however often the app asks.
  await phone.route('**/getUserInfo', route => route.abort())
  const page = await app.signedIn('demo', phone)
  await page.getByRole('navigation').getByText('通讯录').click()
  const retry = topOf(page).getByText('加载失败，点击重试')
  await retry.waitFor()
  // The way is cleared before the retry, which then has to find the department and the user in it.
  await phone.unrouteAll()
  await retry.click()
  await topOf(page).getByText('周敏', { exact: true }).waitFor()
  await phone.close()
})
