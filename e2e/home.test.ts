/*
 * Tests the home tab and what is reached from it in a real browser: choosing, sorting and opening
 * tools, the to-do badge, news of an update, and serving the app below a path. One started App
 * serves all tests. Some tests check that a result outlives the page, by loading it again or by
 * reading local storage. Failures are ordered in advance for a set number of calls, so each test
 * has to use them up in step with what it taps.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('tools are chosen and put in order, and the home tab follows', async () => {
  // Two failures: one for the first load, one for the retry. The load after coming back to the tab
  // succeeds.
  await app.fail({ kind: '500', name: 'getUserOftenAppList', times: 2 })
  const page = await app.signedIn()
  const top = topOf(page)
  const grid = () => top.locator('.tool-pages .single-icon-name').allInnerTexts()
  await page.getByText('服务繁忙').waitFor()
  // The wait begins together with the tap, so a quick answer isn't missed. It also makes sure that
  // the second failure is used up before the test goes on.
  await Promise.all([page.waitForResponse(/getUserOftenAppList$/), top.getByText('加载失败，点击重试').click()])
  await top.getByText('加载失败，点击重试').waitFor()
  await page.getByRole('navigation').getByText('工作台').click()
  // The home tab asks again when it comes back, so it must have been left.
  await page.locator('.tab-bar .active').getByText('工作台').waitFor()
  await page.getByRole('navigation').getByText('首页').click()
  await top.locator('.tool-pages').waitFor()
  const before = await grid()

  await top.getByRole('button', { name: '全部' }).click()
  await top.getByRole('tab', { name: '业务系统' }).click()
  const exam = top.locator('.add-tool-row').filter({ hasText: '百点考试' })
  await exam.getByRole('button', { name: '添加' }).click()
  await exam.getByRole('button', { name: '移除' }).waitFor()
  // `before` also counts the closing entry 添加常用, which is no tool. With 8 tools it holds 9 names,
  // and 9 is the number of tools once one has been added.
  await top.getByText(`已添加(${before.length})`).waitFor()

  await app.fail({ kind: 'refuse', name: 'getUserOftenAppList', times: 1 })
  await top.getByRole('button', { name: '设置' }).click()
  await top.getByText('加载失败，点击重试').waitFor()
  // Nothing was told, so there is nothing to save.
  await top.getByRole('button', { name: '保存' }).click()
  // That the retry can still be tapped shows that 保存 did not leave the page.
  await top.getByText('加载失败，点击重试').click()
  await top.locator('.drag-sort:not([inert])').waitFor()
  const handle = (await top.locator('.drag-handle').first().boundingBox())!
  // A page that has just come up takes no touch.
  await page.locator('.tap-shield').waitFor({ state: 'detached' })
  await page.mouse.move(handle.x + 20, handle.y + 29)
  await page.mouse.down()
  // A row is 58 pixels high and is gripped at its middle, 29. Two rows further down, the first
  // tool takes the third place. The steps give the list moves to follow on the way.
  await page.mouse.move(handle.x + 20, handle.y + 29 + 2 * 58, { steps: 8 })
  await page.mouse.up()
  // The drag only changed the order of the first three, so the fourth is still `before[3]`.
  await top.getByRole('button', { name: `移除${before[3]}` }).click()
  await back(page)
  await page.getByText('内容还未保存，是否确认返回？').waitFor()
  // Cancelling must keep both changes, since they are saved only afterwards.
  await page.getByRole('button', { name: '取消' }).click()
  await top.getByRole('button', { name: '保存' }).click()
  await top.getByText('全部应用').waitFor()
  await back(page)

  // The gap skips the removed fourth tool. The last of `others` is 添加常用, which is cut off and put
  // back behind the new tool.
  const [first, second, third, , ...others] = before
  expect(await grid()).toEqual([second, third, first, ...others.slice(0, -1), '百点考试', '添加常用'])
  // Shows that the order was really stored and not just kept by the open page.
  await page.reload()
  await top.locator('.tool-pages').waitFor()
  expect((await grid())[2]).toBe(first)
})

test('a tool is dragged beyond what the screen shows', async () => {
  const page = await app.signedIn()
  // At 58 pixels a row, no more than five fit whole into this height.
  await page.setViewportSize({ width: 390, height: 300 })
  await page.goto('#/pages/index/addTool/addToolSetting')
  const rows = topOf(page).locator('.drag-sort:not([inert]) li')
  const handle = (await rows.first().locator('.drag-handle').boundingBox())!
  await page.locator('.tap-shield').waitFor({ state: 'detached' })
  await page.mouse.move(handle.x + 20, handle.y + 29)
  await page.mouse.down()
  // The finger is held near the lower edge and not lifted, so the list has to scroll by itself.
  await page.mouse.move(handle.x + 20, 290, { steps: 4 })
  // The last place is as many rows down as there are others: with 10 rows, 9 times 58 is 522.
  const last = `translateY(${((await rows.count()) - 1) * 58}px)`
  await expect.poll(() => rows.first().evaluate(({ style }) => style.transform)).toBe(last)
  await page.mouse.up()
  // The elements keep their order in the page and only their shift tells the place, so the second
  // one has moved up to the top.
  expect(await rows.nth(1).evaluate(({ style }) => style.transform)).toBe('translateY(0px)')
})

test('a tool opens its page or the system that it stands for, and is remembered; one without either says so', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await page.getByRole('navigation').getByText('工作台').click()
  await top.getByText('全部应用').waitFor()
  await top.getByText('订单查询').click()
  await top.frameLocator('iframe').getByText('周敏，您已登录').waitFor()
  expect(page.url()).not.toMatch(/proof|127\.0\.0\.1/)
  await back(page)
  await top.getByText('常见问题').click()
  await back(page)
  const recent = top.locator('.work-tools').filter({ hasText: '最近使用' }).locator('.single-icon-name')
  // The tool opened last comes first.
  expect(await recent.allInnerTexts()).toEqual(['常见问题', '订单查询'])

  await app.fail({ kind: 'refuse', name: 'getExtendsSysSignInfo', times: 1 })
  await top.getByText('会议室').click()
  await page.getByText('本功能暂不支持手机使用，请登录电脑端办理!').waitFor()
  // Still two: a tool that could not be opened is not remembered.
  expect(await recent.count()).toBe(2)
})

test('the to-do badge follows a request that was just approved', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  // A missing entry reads as 0, so the test first waits for a number above that.
  const count = () => page.evaluate(() => Number(localStorage.getItem('waitHandleBadge')))
  await expect.poll(count).toBeGreaterThan(0)
  const before = await count()
  await top.getByText('待办事项').click()
  await top.getByText('类别').click()
  await top.getByRole('menu').getByRole('button', { name: '需优化流程建议表' }).click()
  const open = top.locator('.request-swipe').filter({ has: page.locator('.request-submit:enabled') })
  const name = (await open.locator('.flow-item-title > span').first().textContent())!
  await top.getByRole('button', { name: '批量', exact: true }).click()
  await top.getByRole('checkbox', { name }).click()
  await top.locator('.title-bar').getByRole('button', { name: '提交' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByText('提交完成！').waitFor()
  await back(page)
  await expect.poll(count).toBe(before - 1)
})

test('a new version is told once; its note can do nothing, and one that must be taken keeps the back key', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  // The record is stored before the page opens, because the page shows what it finds there. Given
  // fields come last and so replace the defaults.
  const announce = async (fields: object) => {
    await page.evaluate(record => localStorage.setItem('updateData', JSON.stringify(record)), {
      version: '2.0.0',
      updateType: 2,
      ...fields,
    })
    await page.evaluate(() => (location.hash = '#/pages/common/update'))
    return top.locator('.update')
  }
  // Each part tries something else: a script when the image fails, a script behind a link, a style
  // that hides everything, and a form that sends elsewhere.
  const note = `<b>更快</b><img src="x" onerror="window.hit=1"><a href="javascript:window.hit=1">链接</a><style>*{display:none}</style><form action="https://a.example"><input></form>`
  const free = await announce({ note, forceupdate: '0', url: 'javascript:window.hit=1' })
  await free.getByText('新版本 V2.0.0').waitFor()
  expect(await free.locator('.rich-text').innerHTML()).toBe('<b>更快</b><img><a>链接</a>')
  await free.getByRole('button', { name: '立即更新' }).click()
  await top.getByText('通知公告').first().waitFor()
  // Any script that ran, from the note or from the `url` behind the button, would have left `hit`
  // on the window.
  expect(await page.evaluate(() => 'hit' in window)).toBe(false)

  const forced = await announce({ forceupdate: '1' })
  await forced.getByText('修复bug，优化用户体验性').waitFor()
  expect(await forced.getByRole('button').allInnerTexts()).toEqual(['立即更新'])
  await page.goBack()
  // Staying put gives no sign to wait for, so the page gets a moment in which it could have left.
  await page.waitForTimeout(300)
  expect(await forced.count()).toBe(1)
})

test('a restart after an update loads the app anew, where the user stood', async () => {
  const phone = await app.phone()
  // The app looks by itself once it has started, however long it takes to sign in: the answer below is for the tap.
  const looked = phone.waitForEvent('response', { predicate: answer => answer.url().endsWith('/getNewVersion'), timeout: 0 })
  const page = await app.signedIn('demo', phone)
  // The answer prepared below is good for one call, and the app's own look at the start would use
  // it up.
  await looked
  const top = topOf(page)
  const check = top.getByRole('button', { name: '检查更新' })
  await page.goto('#/pages/common/FAQ/FAQDetail?key=update')
  await check.waitFor()
  const data = { updateflag: '1', url: 'https://files.example/app', updateType: 1, version: '2.0.0', forceupdate: '1' }
  await page.route('**/getNewVersion', route => route.fulfill({ json: { code: 200, data } }), { times: 1 })
  await check.dispatchEvent('click')
  // A `load` event comes only when the whole document is loaded, not when just the hash changes.
  await Promise.all([page.waitForEvent('load'), top.getByRole('button', { name: '立即重启' }).click()])
  await check.waitFor()
})

test('a company may serve the app below a path', async () => {
  const phone = await app.phone()
  // Signing in is done at the usual address. The phone keeps it after the page is closed, so the
  // new page starts signed in.
  await (await app.signedIn('demo', phone)).close()
  const page = await phone.newPage()
  const missing: string[] = []
  page.on('response', reply => reply.status() >= 400 && missing.push(reply.url()))
  // Stands in for a server that knows the app only below `/app/`: `/app/assets/a.js` is fetched
  // from `/assets/a.js`, while a direct call to `/assets/a.js` gets a 404. A path that ignores
  // where the app lies is thus found out.
  await phone.route(new RegExp(`^${app.origin}/(app|assets|static)/`), async route => {
    const url = route.request().url()
    const moved = url.replace(`${app.origin}/app/`, `${app.origin}/`)
    await (moved === url ? route.fulfill({ status: 404 }) : route.fulfill({ response: await route.fetch({ url: moved }) }))
  })
  await page.goto('/app/')
  for (const [address, pictures, count] of [
    ['index/index', '.home-culture img', 4],
    ['common/FAQ/FAQDetail?key=update', '.faq-article img', 1],
  ] as const) {
    await page.evaluate(hash => (location.hash = hash), `/pages/${address}`)
    // A picture that failed or has not loaded yet has a natural width of 0 and isn't counted.
    const drawn = () => page.locator(pictures).evaluateAll(all => all.filter(picture => (picture as HTMLImageElement).naturalWidth).length)
    await expect.poll(drawn).toBe(count)
  }
  // Covers what the pictures don't, such as scripts and styles that were asked for at the wrong
  // place.
  expect(missing).toEqual([])
})
