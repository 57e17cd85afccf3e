/*
 * Takes tools of the workbench through their daily use: contracts, talks, schedules, inspections
 * and signing links. Each test begins with openTool, which signs in, opens the tool by its name
 * and notes the requests from then on. The tests act through the page and then compare what it
 * shows, in several cases also what was sent. Refused, delayed or held calls bring about the
 * moments in which a user could act too early or twice. The app is shared, so what one test stores
 * is still there for the next.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, slowCall, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

/** Opens a tool of the workbench, and notes what is sent to the gateway. */
async function openTool(name: string) {
  // Listening starts after the sign-in, so calls that were made before it are not in the list.
  const page = await app.signedIn()
  const calls: { name: string; body: any }[] = []
  page.on('request', call => calls.push({ name: call.url().split('/').at(-1)!, body: call.postData() }))
  await page.getByRole('navigation').getByText('工作台').click()
  const top = topOf(page)
  await top.locator('.work-category').getByText(name, { exact: true }).click()
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  // Bodies are parsed here and not when they are noted, because other requests may have no body or
  // none in JSON.
  const sent = (endpoint: string) => calls.filter(({ name }) => name === endpoint).map(({ body }) => JSON.parse(body))
  return { page, top, button, sent }
}

test('a contract is approved only once it has shown, and once; another is returned', async () => {
  const { page, top, button, sent } = await openTool('合同审批')
  const rows = top.locator('.flow-item-title')
  // The end mark tells that the list is complete; names read earlier could lack some rows.
  await top.getByText('已经到最后.').waitFor()
  const [first, second, ...rest] = await rows.allTextContents()

  // The contract's content fails to load once, so that submitting must be stopped until the retry
  // has brought it.
  await app.fail({ kind: 'refuse', name: 'getContractDetailById', times: 1 })
  await rows.first().click()
  await top.getByRole('tab', { name: '审批' }).click()
  await button('提交').click()
  await page.getByText('合同内容尚未加载，不能提交').waitFor()
  await top.getByRole('tab', { name: '表单' }).click()
  await top.getByText('加载失败，点击重试').click()
  const download = page.waitForEvent('download')
  await top.getByText(`${first}.pdf`).click()
  expect((await download).suggestedFilename()).toBe(`${first}.pdf`)

  await top.getByRole('tab', { name: '审批' }).click()
  expect(await top.locator('.approve-chips button').count()).toBe(7)
  await button('按制度执行').click()
  // The delay keeps the first call on its way while the second click of the double click comes.
  // One record of 提交 below shows that it sent nothing.
  await app.fail({ kind: 'delay', name: 'saveLeaderApprove', times: 1, milliseconds: 400 })
  await button('提交').dblclick()
  await page.getByText('提交完成！').waitFor()

  await app.fail({ kind: 'refuse', name: 'getContractApproveRecordsById', times: 1 })
  await top.getByText(second!).click()
  await top.getByRole('tab', { name: '审批' }).click()
  await button('重新加载').waitFor()
  // While the approval records are missing, the tab offers to load them again but no action.
  expect(await button('转发').count()).toBe(0)
  await button('重新加载').click()
  await top.getByLabel('审批意见').fill('租金偏高')
  await button('退回').click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByText('已退回！').waitFor()

  // The lengths must agree, too: a third call would fail the test, as would one from the attempt
  // before the content had loaded.
  expect(sent('saveLeaderApprove')).toMatchObject([
    { type: '提交', remark: '按制度执行' },
    { type: '退回', remark: '租金偏高' },
  ])
  expect(await rows.allTextContents()).toEqual(rest)
  // After a reload the list comes from the gateway again, so the two contracts are gone there and
  // not just on the screen.
  await page.reload()
  await top.getByText('已经到最后.').waitFor()
  expect(await rows.allTextContents()).toEqual(rest)
})

test('over another contract its user reads what became of the first', async () => {
  const { page, top, button } = await openTool('合同审批')
  const rows = top.locator('.flow-item-title')
  await top.getByText('已经到最后.').waitFor()
  const [name] = await rows.allTextContents()
  // The refusal is used up by the first turn. That contract stays in the list as row 0, and the
  // second turn submits it again with success.
  await app.fail({ kind: 'refuse', name: 'saveLeaderApprove', times: 1 })
  for (const words of ['：服务器拒绝了本次操作', '提交完成！']) {
    await rows.nth(0).click()
    await top.getByRole('tab', { name: '审批' }).click()
    // The call is held from before the click and released once the other contract is open, so that
    // its answer arrives there. The message must therefore name the first contract.
    const held = slowCall(page, 'saveLeaderApprove')
    await button('提交').click()
    const call = await held
    await back(page)
    await rows.nth(1).click()
    await button('提交').waitFor()
    void call.continue()
    await page.getByText(`“${name}”${words}`).waitFor()
    await back(page)
  }
})

test('a talk is reserved at a free time and stands in my list', async () => {
  const { page, top, button, sent } = await openTool('蓝亭')
  const choose = async (label: string, choice: string) => {
    await button(label).click()
    await page.locator('.van-popup').getByRole('button', { name: choice }).click()
  }
  const tutor = await top.locator('.talk-tutor b').first().innerText()
  await button('去聊聊').first().click()
  await button('预约').click()
  await page.getByText('请选择预约日期').first().waitFor()
  await choose('预约日期', '确定')
  await choose('预约时间', '10:00-11:00')
  // A time that is taken is refused at once, and the field goes back to its prompt.
  await page.getByText('该时间段已被预约').waitFor()
  await button('预约时间').getByText('请选择').waitFor()
  await choose('预约时间', '15:00-16:00')
  await choose('校招序列', '职能序列')
  await button('校招序列').getByText('职能序列').waitFor()
  await button('预约').dblclick()
  await page.getByText('预约成功').waitFor()

  await button('我的预约').click()
  expect(await top.locator('.talk').first().textContent()).toMatch(new RegExp(`${tutor}.*已预约.*15:00-16:00`))
  // One entry, although the button was clicked twice.
  expect(sent('submitFlowPavilionRoom')).toMatchObject([{ yydx_name: tutor, syr_name: '周敏' }])
})

test('a schedule is written, commented on and answered', async () => {
  const { page, top, button } = await openTool('工作日程')
  // Nothing is saved before the day's schedule has been read.
  const [day] = await Promise.all([page.waitForResponse(/getMyScheduleByDate$/), button('写日程').click()])
  await day.finished()
  await top.getByLabel('上午日程').fill('年终决算动员')
  await button('提交').click()
  await top.getByRole('tab', { name: '我的日程' }).click()
  const card = top.locator('.van-tab__panel').last().locator('.schedule-card', { hasText: '年终决算动员' })
  await card.getByText('评论(0)').click()
  // The tag must later appear as typed and not be read as markup.
  await top.locator('input:focus').fill('<b>九点开始')
  await page.keyboard.press('Enter')
  await top.locator('.comments-answer').tap()
  await top.getByPlaceholder('回复@周敏').fill('改到')
  // The keyboard has not finished the last word.
  const keyboard = await page.context().newCDPSession(page)
  // The composition is still open when the send button is tapped: 改到 is in the field, 十点 is
  // pending, and 改到十点 must be sent.
  await keyboard.send('Input.imeSetComposition', { text: '十点', selectionStart: 2, selectionEnd: 2 })
  await top.locator('.schedule-send').tap()
  await top.locator('.comments li').getByText('改到十点').waitFor()
  await top.getByText('<b>九点开始').waitFor()
  // It has come to the place of the last tap, whose second one would not be meant for it.
  await page.waitForTimeout(600)
  await button('赞').click()
  await button('取消').waitFor()
  await back(page)
  // The like turned 赞 into 取消 with a count of 1. The comments went from 0 to 1: the answer to the
  // comment is not counted.
  expect(await card.locator('footer').textContent()).toMatch(/取消\(1\).*评论\(1\)/)
})

test("today's inspections load when they are first looked at, and are searched alone", async () => {
  const { page, top, sent } = await openTool('安全管理')
  await top.locator('.card-item').first().waitFor()
  // Opening the tool must not load the list behind the second tab.
  expect(sent('getTodaysInspection')).toEqual([])
  await top.getByRole('tab', { name: '今日巡检' }).click()
  await top.getByText('请输入关键字').click()
  await top.locator('input').fill('叉车')
  await page.keyboard.press('Enter')
  const cards = top.locator('.van-tab__panel').last().locator('.card-item')
  await expect.poll(() => cards.count()).toBe(3)
  await cards.first().click()
  await top.getByText('SB-107').waitFor()
  // A single call with an empty name: the search for 叉车 did not reach the first tab's list.
  expect(sent('getAbnormalThisMonth')).toEqual([{ current: 1, size: 20, name: '' }])
})

test("a dealer's signing link is copied and his message sent again", async () => {
  const { page, top, button } = await openTool('电子签查询')
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await top.getByText('经销商电子签章', { exact: true }).click()
  await top.locator('.signing-row').first().click()
  await button('复制链接').first().click()
  await page.getByText('已成功复制到剪贴板').waitFor()
  // Reading the clipboard back needs the permission that was granted above.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^https:.*\/company\//)
  await button('重发未签短信').click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByText('短信已重新发送').waitFor()
})
