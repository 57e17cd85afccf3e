/*
 * Drives the list of waiting requests in a real browser: searching, approving, swiping, submitting
 * several at once, and opening forms that another system serves in a frame. One started App serves
 * all tests here. Most tests begin with openList, which signs in, goes to the list by its address
 * and hands back locators and helpers bound to that page. Where a test checks how many requests
 * are left, it compares with a count taken before it acted, so no total is written down. Calls to
 * the server are held back or refused where the order of answer and tap matters.
 */
import type { Locator, Page, Route } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, chooseWorkflow, slowCall, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
// If the start fails, `app` is still unset; the `?.` keeps the teardown from adding a second error
// to the real one.
afterAll(() => app?.stop())

async function openList() {
  const page = await app.signedIn()
  // Only the hash changes, so the app moves to the list without loading the document again.
  await page.evaluate(() => (location.hash = '#/pages/flow/flowList?type=1'))
  const top = topOf(page)
  // The text may match as a part, so one name can stand for several cards. A click on more than
  // one match throws; callers narrow it or take the first.
  const card = (name: string) => top.locator('.flow-item').filter({ hasText: name })
  await top.locator('.flow-item').first().waitFor()
  const choose = (workflow: string) => chooseWorkflow(page, workflow)
  const firstName = async () => (await top.locator('.flow-item-title > span').first().textContent())!
  // Counts from zero, in the order the list has when the tap comes. It ends when the form shows
  // 申请部门, so the caller can use the form at once.
  async function openRequest(n: number) {
    // The list opens one request at a time, and takes no tap for a moment after the last.
    await page.waitForTimeout(1300)
    await top.locator('.flow-item-body').nth(n).click()
    await top.getByText('申请部门').waitFor()
  }
  return { page, top, card, choose, firstName, openRequest }
}
const done = (page: Page) => page.getByText('提交完成！').waitFor()

/**
 * Playwright's own touchscreen can only tap, so a drag is sent through Chrome's debugging
 * protocol. A `touchEnd` must carry no points, which is why they are a rest parameter that may
 * stay empty.
 */
async function fingerOn(page: Page) {
  const finger = await page.context().newCDPSession(page)
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
}
/** Drags a finger to the left. */
async function swipe(page: Page, place: Locator) {
  const { x, y, width } = (await place.boundingBox())!
  const touch = await fingerOn(page)
  await touch('touchStart', { x: x + width, y })
  // Ten moves of 15 pixels each: a title from x = 20 with a width of 200 is touched at 220 and let
  // go at 70.
  for (let step = 1; step <= 10; step++) await touch('touchMove', { x: x + width - step * 15, y })
  await touch('touchEnd')
}

test('a request is found by workflow and word, approved in its form, and gone', async () => {
  const { page, top, card, choose, firstName } = await openList()
  // The number `choose` returns belongs to the chosen filter, so the last line must choose 全部
  // again before it compares.
  const before = await choose('全部')
  await choose('外包流程')
  await top.getByText('流程名称').click()
  await top.getByPlaceholder('搜索流程').fill('外包')
  await page.keyboard.press('Enter')
  await top.getByText('流程最多').waitFor()
  // One person may have asked twice.
  const name = await firstName()
  // Name and minute of arrival together pick out one card. `request` is looked up anew at each
  // use, so the same locator that is tapped now can later prove that the card is gone.
  const [arrived] = /\d{4}-\d\d-\d\d \d\d:\d\d/.exec((await card(name).first().textContent())!)!
  const request = card(name).filter({ hasText: arrived })
  await request.click()
  await top.getByText('申请部门').waitFor()
  await top.getByText('审批', { exact: true }).click()
  await top.getByRole('button', { name: '提交', exact: true }).click()
  await done(page)
  await top.getByText('流程最多').waitFor()
  await request.waitFor({ state: 'detached' })
  expect(await choose('全部')).toBe(before - 1)
})

test('whoever taps 提交 and goes on to the next request is told there what became of the first', async () => {
  const { page, top, choose, firstName, openRequest } = await openList()
  const before = await choose('外包流程')
  const name = await firstName()
  // Makes the answer to the first request come while the second is on screen. The call is caught
  // before the tap, since it could otherwise slip through, and let go only once the other form is
  // open.
  async function submitAndGoOn() {
    await openRequest(0)
    await top.getByText('审批', { exact: true }).click()
    const held = slowCall(page, 'getBusinessInfo')
    await top.getByRole('button', { name: '提交', exact: true }).click()
    const call = await held
    await back(page)
    // The first request is still unsubmitted and keeps place 0, so the next one is at 1.
    await openRequest(1)
    void call.continue()
  }
  await app.fail({ kind: 'refuse', name: 'submitWorkflow' })
  await submitAndGoOn()
  await page.getByText(`“${name}”未提交`).waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await back(page)

  // The refusal was used up by the round before. The refused request is still first in the list,
  // so the same steps now submit it.
  await submitAndGoOn()
  await page.getByText(`“${name}”提交完成！`).waitFor()
  // The message must not take the user away from the request he is reading.
  expect(await top.getByText('申请部门').isVisible()).toBe(true)
  await back(page)
  expect(await choose('外包流程')).toBe(before - 1)
})

test('what is said of a request over which another one lies names it', async () => {
  const { page, top, choose, firstName, openRequest } = await openList()
  const before = await choose('外包流程')
  const name = await firstName()
  await openRequest(1)
  // Taken while the second request is open, so that it can later be laid over the first without
  // going through the list.
  const { hash } = new URL(page.url())
  await back(page)
  await openRequest(0)
  await top.getByText('审批', { exact: true }).click()
  await app.fail({ kind: 'refuse', name: 'submitWorkflow' })
  // The order counts: the refusal leaves the request where it is, and going back uncovers its form
  // for the round that succeeds.
  for (const words of [`“${name}”：服务器拒绝了本次操作`, `“${name}”提交完成！`]) {
    const held = slowCall(page, 'submitWorkflow')
    await top.getByRole('button', { name: '提交', exact: true }).click()
    const call = await held
    // As a link does, or a message that is tapped.
    await page.evaluate(address => (location.hash = address), hash)
    await top.getByText('申请部门').waitFor()
    void call.continue()
    await page.getByText(words).waitFor()
    await back(page)
  }
  expect(await choose('外包流程')).toBe(before - 1)
})

test('hurried fingers submit what they swipe, and open nothing that comes to its place', async () => {
  const { page, top, choose } = await openList()
  await choose('用印申请流程')
  const cards = top.locator('.request-swipe')
  // Read before anything is submitted, because `nth` points to other cards as soon as one leaves.
  const names = await cards.locator('.flow-item-title > span').allTextContents()
  const calls: Route[] = []
  // Neither call is answered here. Both wait in `calls` until the test lets them go one by one.
  await page.route('**/submitWorkflow', route => void calls.push(route))
  for (const card of [cards.nth(0), cards.nth(1)]) {
    // A swipe is made of raw touches and, unlike a click, waits for nothing, so the row must be
    // ready first.
    await card.locator('.request-submit:enabled').waitFor()
    await swipe(page, card.locator('.flow-item-title > span'))
    await card.getByRole('button', { name: '提交' }).click()
  }
  await expect.poll(() => calls.length).toBe(2)

  const count = await cards.count()
  // The waiting box lies over the middle of the list.
  const { x, y } = (await cards.nth(5).boundingBox())!
  // Begun before the answer is let go and checked at every frame, so the tap below falls just as
  // the rows move. With 8 rows before, it ends as soon as 7 are left.
  const moves = page.waitForFunction(before => document.querySelectorAll('.page:not(.page-under) .request-swipe').length < before, count, {
    polling: 'raf',
  })
  await calls[0]!.continue()
  await moves
  // A click on a locator would wait until the card stands still. A tap at a fixed point hits
  // whatever has come there.
  await page.touchscreen.tap(x + 150, y + 30)
  await page.getByText(`“${names[0]}”提交完成！`).waitFor()
  await calls[1]!.continue()
  await page.getByText(`“${names[1]}”提交完成！`).waitFor()
  // Time enough for another request to open.
  await page.waitForTimeout(1000)
  expect(page.url()).toContain('/flow/flowList')
})

test('a double tap does what one tap does', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const browser = await page.context().newCDPSession(page)
  /** Taps twice, and finds what one tap leads to, now and a second later. */
  async function doubleTap(place: Locator, isThere: () => unknown) {
    const { x, y, width } = (await place.boundingBox())!
    // The browser itself taps, a tenth of a second apart: from here the second might come so late that it is one of its own.
    await browser.send('Input.synthesizeTapGesture', { x: x + width / 2, y: y + 2, tapCount: 2, gestureSourceType: 'mouse' })
    // Looking twice matters: the second tap could undo what the first one opened, or open
    // something more a little later.
    await expect.poll(isThere).toBe(true)
    await page.waitForTimeout(1000)
    expect(await isThere()).toBe(true)
  }
  await top.getByText('待办事项').first().waitFor()
  await doubleTap(top.getByText('待办事项').first(), () => page.url().includes('/flow/flowList'))
  await doubleTap(top.getByRole('button', { name: '批量' }), () => top.getByRole('checkbox', { name: '全选' }).isVisible())
  // Whoever knows where to tap next need not wait.
  const whileShielded = page.waitForFunction(() => {
    const button = document.querySelector('.page:not(.page-under) .title-bar-back')
    // Returning nothing keeps the wait going until form, back button and shield are there
    // together.
    if (!location.hash.includes('/flow/views/') || !button || !document.querySelector('.tap-shield')) return
    const { x, y, width, height } = button.getBoundingClientRect()
    // An object counts as true even when `isFree` is false, so a covered button fails the
    // comparison at once instead of running into a timeout.
    return { isFree: button.contains(document.elementFromPoint(x + width / 2, y + height / 2)) }
  })
  await doubleTap(top.locator('.flow-item').first(), () => page.url().includes('/flow/views/'))
  expect(await (await whileShielded).jsonValue()).toEqual({ isFree: true })
})

test('requests without anything to enter are submitted from the list, one by a swipe and several at once', async () => {
  const { page, top, card, choose } = await openList()
  await choose('需优化流程建议表')
  const open = top.locator('.request-swipe').filter({ has: page.locator('.request-submit:enabled') })
  await open.first().waitFor()
  // Reading all texts does not wait for any, hence the wait for the first row above.
  const names = await open.locator('.flow-item-title > span').allTextContents()
  await swipe(page, page.getByText(names[0]!).first())
  // The button lies beside the card, not in it, so the search starts from the card's parent.
  await card(names[0]!).locator('..').getByRole('button', { name: '提交' }).click()
  await done(page)
  await card(names[0]!).waitFor({ state: 'detached' })
  // The list takes no tap on a row that has only just moved up.
  await page.waitForTimeout(600)

  await top.getByRole('button', { name: '批量', exact: true }).click()
  for (const name of names.slice(1, 3)) await top.getByRole('checkbox', { name }).click()
  // Rows have a 提交 of their own; the title bar holds the one for all that are ticked.
  await top.locator('.title-bar').getByRole('button', { name: '提交' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  for (const name of names.slice(1, 3)) await card(name).waitFor({ state: 'detached' })
  expect(await top.getByRole('button', { name: '批量', exact: true }).count()).toBe(1)
})

test('a web form of another system ends through its messages; its address stays out of the address line', async () => {
  const { page, top, card, choose, firstName } = await openList()
  // Looked up at each use, so it serves whichever frame is open at the moment.
  const portal = topOf(page).frameLocator('iframe')
  const open = async (workflow: string) => {
    await choose(workflow)
    const name = await firstName()
    await card(name).click()
    return name
  }
  async function submit() {
    // A frame loses a tap that begins while its page still slides in.
    const frame = await top.locator('iframe').elementHandle()
    await frame!.waitForElementState('stable')
    await portal.getByRole('button', { name: '提交' }).click()
  }

  const sealed = await open('用印申请')
  await portal.getByText('办公门户').waitFor()
  expect(page.url()).not.toMatch(/humresId|127\.0\.0\.1/)
  await submit()
  await done(page)
  await card(sealed).waitFor({ state: 'detached' })

  await page.waitForTimeout(1300)
  const contract = await open('框架协议会签')
  await submit()
  await portal.getByText('提交成功').waitFor()
  // This form stays open with its own message after it is submitted, where the one before closed
  // by itself.
  await top.getByRole('button', { name: '关闭' }).click()
  await top.getByText('流程名称').waitFor()
  expect(await card(contract).count()).toBe(0)

  await open('固定资产盘点')
  await top.getByText('请登录OA电脑端办理').waitFor()
})

test('one press goes back, wherever a web page went by itself', async () => {
  const { page, top, choose } = await openList()
  await choose('用印申请')
  await top.locator('.flow-item').first().click()
  const portal = topOf(page).frameLocator('iframe')
  await portal.getByRole('textbox').click()
  // The link leads to the frame's own address with one more parameter, so following it adds a step
  // to the history that the app did not make.
  await portal.locator('body').evaluate(body => body.insertAdjacentHTML('afterbegin', `<a href="${location.href}&more=1">更多资料</a>`))
  await portal.getByText('更多资料').click()
  // The inserted link is missing from the newly loaded page, which proves that the frame has moved
  // on.
  await portal.getByText('更多资料').waitFor({ state: 'detached' })
  await top.getByRole('button', { name: '关闭' }).click()
  await top.getByText('流程名称').waitFor()
  // Going back in the history takes a moment; a second step before it has ended would not start
  // from the list.
  await page.waitForFunction(() => location.hash.includes('flowList'))
  // One step must leave the list. A step left over from the frame would keep it on screen.
  await page.goBack()
  await top.getByText('流程名称').waitFor({ state: 'detached' })
})
