/*
 * Plays through requests that an employee makes for himself: a missing punch, travel, a shared
 * room, a changed ticket, an inspection and an invoice title. One app serves the file, while each
 * test signs in on a page of its own. The helpers tap through pickers and tool menus, and the
 * tests then check either what the screen shows or the body of the request that went out. Locators
 * look the page up anew at each use, so `top` and those built on it stay usable while pages open
 * and close.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

/**
 * `nth` tells apart buttons of the same name, counted from 0. The popup is looked up in the whole
 * page, not within the page on top.
 */
async function choose(page: Page, label: string, option: string, nth = 0) {
  await topOf(page).getByRole('button', { name: label, exact: true }).nth(nth).click()
  await page.locator('.van-popup').getByRole('button', { name: option, exact: true }).click()
  // Waits until the closing popup is gone, or the next call could find two popups, or tap into the
  // old one.
  await page.locator('.van-popup--bottom').waitFor({ state: 'detached' })
}

async function openTool(page: Page, name: string) {
  await page.getByRole('navigation').getByText('工作台').click()
  // The exact match keeps a longer tool name that contains this one from being taken.
  await topOf(page).locator('.work-category').getByText(name, { exact: true }).click()
}

test('a missing punch is replaced from the calendar, and shows there and among the own requests', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await page.getByRole('navigation').getByText('我的').click()
  await top.getByText('考勤日历').click()
  // The last working day lacks the punch of its evening.
  const day = new Date(new Date().toLocaleDateString('en-US', { timeZone: 'Asia/Shanghai' }))
  // Kept before the walk back, to tell whether the calendar has to be turned.
  const month = day.getMonth()
  // Goes back at least one day and passes over Sunday (0) and Saturday (6), both 0 modulo 6. From
  // a Monday this takes three steps, to Friday.
  do day.setDate(day.getDate() - 1)
  while (day.getDay() % 6 === 0)
  // Three days back cross one month's end at most, so one tap is enough: Monday the 2nd of
  // February leads to Friday the 30th of January.
  if (day.getMonth() !== month) await top.locator('.van-calendar__header-action').first().click()
  // Without the exact match, the 1st would also find the 10th or the 21st.
  const cell = top.getByRole('gridcell', { name: String(day.getDate()), exact: true })
  // Matches the day's cell only while it bears the mark, so its disappearance can be awaited
  // further down.
  const marked = cell.and(top.locator('.month-marked'))
  await marked.click()
  await top.getByText('异常原因：漏刷卡').waitFor()
  const afternoon = top.locator('.punch-card').last()
  expect(await afternoon.innerText()).toContain('无记录')

  await afternoon.getByRole('button', { name: '一键补卡' }).click()
  await choose(page, '补卡类型', '忘记打卡')
  await choose(page, '补卡地点', '总部办公楼')
  // The form has two buttons of this name: the first took the reason, this second one takes which
  // punch is missing.
  await choose(page, '补卡类型', '下班卡', 1)
  // The second tap must not spoil the request that the first one sends.
  await top.getByRole('button', { name: '提交' }).dblclick()
  await afternoon.getByText('18:05').waitFor()
  await marked.waitFor({ state: 'detached' })
  expect(await afternoon.innerText()).toContain('补卡审批中')

  await back(page)
  await page.getByRole('navigation').getByText('首页').click()
  await top.getByText('我的流程').click()
  await top.getByText('补卡申请-周敏').click()
  await top.frameLocator('iframe').getByText('签退时间：18:05').waitFor()
  // At least one Chinese character has to follow the colon, so a request without a named current
  // step fails here.
  await top
    .frameLocator('iframe')
    .getByText(/正在审批中，当前节点：\p{Script=Han}/u)
    .waitFor()
})

test('the travel home leads to a booking page, the own standards and a bill', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await top.getByText('商旅平台').click()
  await top.getByRole('button', { name: '酒店', exact: true }).click()
  await page.getByRole('button', { name: '华住酒店' }).click()
  await top.frameLocator('iframe').getByText('周敏，您已登录').waitFor()
  await back(page)

  // Set right before the page is opened, so that its first loading fails and the retry has to
  // bring the table.
  await app.fail({ kind: 'refuse', name: 'getAllStandardByUserno' })
  await top.getByText('我的差标').click()
  await top.getByText('加载失败，点击重试').click()
  await top.getByRole('row', { name: '特大城市 450' }).waitFor()
  await back(page)

  await top.getByText('差旅待办').click()
  await top.locator('.flow-item').first().waitFor()
  // The count is taken after a first item has appeared; on a list still loading, zero would prove
  // nothing.
  expect(await top.locator('.flow-item').filter({ hasText: '付款' }).count()).toBe(0)
  await back(page)

  await top.getByText('报销列表').click()
  await top.getByRole('tab', { name: '已发起' }).click()
  await top.getByText('核销中').click()
  await top.getByText('滴滴用车金额').waitFor()
})

/** Opens a request page of the travel home. */
async function openTravelRequest(name: string) {
  const page = await app.signedIn()
  const top = topOf(page)
  // This inner `name` hides the outer one, which is the request to open.
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  await top.getByText('商旅平台').click()
  await top.getByText(name).click()
  return { page, top, button }
}

test('a shared room is sent by a tap on its button, never by the second half of a double tap in a picker', async () => {
  const { page, top, button } = await openTravelRequest('合住申请')
  // Collects the bodies of submissions from the start, so one sent too early is noticed as well.
  const sent: unknown[] = []
  page.on('request', call => call.url().endsWith('/submitFlowTxr') && sent.push(call.postDataJSON()))
  await button('出差城市').click()
  // The blank behind the word must not keep the search from finding the city.
  await top.getByRole('searchbox').fill('上海 ')
  await page.keyboard.press('Enter')
  await expect.poll(() => top.locator('.browser-row').allInnerTexts()).toEqual(['上海市'])
  await top.getByText('上海').first().click()
  await button('确定').click()
  await button('合住人').click()
  await top.getByText('林浩').click()
  await button('确认').click()
  // Accepts the date that the picker offers.
  for (const date of ['入住日期', '离店日期']) await choose(page, date, '确定')

  // The first round picks a row and confirms it. In the second, the trial click just waits until a
  // row could be tapped and picks nothing, and the picker is cancelled.
  for (const [n, name] of ['确定', '取消'].entries()) {
    await button('关联出差申请单').click()
    await top
      .locator('.paged-row')
      .first()
      .click({ trial: n > 0 })
    // Both taps are made by the page's own clock, which a busy machine stretches for the app, too.
    await button(name).click({ trial: true })
    // Taps the button, then 150 ms later clicks whatever lies at the same point. If the picker has
    // closed by then, that is the form beneath.
    await button(name).evaluate(async (target: HTMLElement) => {
      const { x, y, width, height } = target.getBoundingClientRect()
      const at = { clientX: x + width / 2, clientY: y + height / 2 }
      target.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, ...at }))
      target.click()
      await new Promise(resolve => setTimeout(resolve, 150))
      document.elementFromPoint(at.clientX, at.clientY)!.dispatchEvent(new MouseEvent('click', { bubbles: true }))
    })
    // Passes once the submit button can be reached again, so the check that nothing was sent comes
    // after the picker is gone.
    await button('提交').click({ trial: true })
    expect([await top.getByRole('heading', { level: 1 }).innerText(), sent]).toEqual(['合住申请', []])
  }

  await button('提交').click()
  await page.getByText('提交成功').waitFor()
  // The array must match in length, so exactly one submission went out. Its filled relationflow
  // shows that cancelling kept the earlier choice.
  expect(sent).toMatchObject([
    { partor_name: '林浩', creatormoney: expect.stringMatching(/^\d+/), relationflow: expect.stringMatching(/./) },
  ])
})

test('a changed air ticket needs a linked request, and is sent with it', async () => {
  const { page, top, button } = await openTravelRequest('机票变更')
  await button('机票类型').click()
  await page.locator('.choice li button').first().click()
  await choose(page, '乘机日期', '确定')
  await top.getByLabel('航程').fill('上海—成都')
  await top.getByLabel('变更原因').fill('会议改期')
  // Sent without a linked request on purpose: the form has to refuse in words.
  await button('提交').click()
  await page.getByText('必须至少关联一个').waitFor()
  await button('关联出差申请单').click()
  await top.locator('.paged-row').first().click()
  await button('确定').click()
  // The wait is set up before the tap, or a quick request could slip by unseen.
  const [sent] = await Promise.all([page.waitForRequest(/submitFlowAirchange$/), button('提交').click()])
  expect(sent.postDataJSON()).toMatchObject({ route: '上海—成都', airman_name: '周敏', relationflow: expect.stringMatching(/./) })
  await page.getByText('提交成功').waitFor()
})

test('an inspection goes out with its point and its photo, also after an upload that failed', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  // The file is no real picture; its name and type alone say so.
  async function addPhoto() {
    const [dialog] = await Promise.all([page.waitForEvent('filechooser'), button('添加附件').click()])
    await dialog.setFiles({ name: '灭火器.png', mimeType: 'image/png', buffer: Buffer.from('picture') })
  }
  await openTool(page, '百点巡检')
  await button('检点').click()
  await page.getByText('请先选择工厂和模块').waitFor()
  await choose(page, '所属工厂', '成都工厂')
  await choose(page, '模块', '消防安全')
  await button('检点').click()
  await top.getByText('溶剂库灭火器').click()
  expect(await top.getByRole('heading').innerText()).toBe('检点')
  await button('确定').click()
  await choose(page, '检查结果', '合格')

  await app.fail({ kind: 'refuse', name: 'uploadAttach' })
  // Waits for the refused answer, so the submission below is tried after the upload has failed,
  // not during it.
  await Promise.all([page.waitForResponse(/uploadAttach$/), addPhoto()])
  await button('提交').click()
  await page.getByText('请选择检查照片').waitFor()
  await addPhoto()
  // The file's own button shows that the second upload has arrived.
  await button('灭火器.png').waitFor()
  const [sent] = await Promise.all([page.waitForRequest(/spotChecksSubmit$/), button('提交').click()])
  const body = sent.postDataJSON()
  // The id is compared with checkPhoto of the same body: both fields must name the same upload.
  expect(body).toMatchObject({ point_name: '溶剂库灭火器', checkPhotoFileList: [{ id: body.checkPhoto, name: '灭火器.png' }] })
  await page.getByText('提交成功').waitFor()
})

test("a company's invoice title never shows the account of the one chosen before", async () => {
  const page = await app.signedIn()
  // The second company has no account, so one left over from the first would stay visible.
  const others = [
    { id: 'a', objname: '甲公司', taxno: 'TAX-A', account: '62001' },
    { id: 'b', objname: '乙公司', taxno: 'TAX-B' },
  ]
  await page.route('**/getInvoiceTitles', route => route.fulfill({ json: { code: 200, data: { others } } }))
  await openTool(page, '发票抬头')
  const card = topOf(page).locator('.invoice-title').last()
  await choose(page, '公司名称', '甲公司')
  await card.getByText('62001').waitFor()
  await choose(page, '公司名称', '乙公司')
  // Once the new tax number is there, the card has changed over, and the missing account means
  // something.
  await card.getByText('TAX-B').waitFor()
  expect(await card.innerText()).not.toContain('62001')
})
