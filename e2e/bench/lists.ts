import type { Route } from 'playwright-core'
import { type App, chooseWorkflow, topOf } from '../app'
import { quantile } from './quantile'

const list = '#/pages/flow/flowList?type=1'

async function openList(app: App) {
  const page = await app.signedIn()
  await page.evaluate(address => (location.hash = address), list)
  const top = topOf(page)
  await top.locator('.flow-item').first().waitFor()
  return { page, top }
}

/** Milliseconds between two frames while a finger moves through so many loaded requests; 19 of 20 are shorter. */
export async function scrolling(app: App, length: number): Promise<number> {
  const { page, top } = await openList(app)
  const row = { requestname: '供应商付款申请', creator: '周敏', requestnode: '财务审核', receivedate: '2026-01-05' }
  const rows = Array.from({ length }, (_, n) => ({ ...row, requestid: String(n) }))
  const flags = rows.map(() => ({ allowflag: '1' }))
  await page.route('**/slideSubmitCheck', route => route.fulfill({ json: { code: 200, data: { list: flags } } }))
  await page.route('**/getApprovalTodoList', route => {
    const { current, size } = route.request().postDataJSON()
    return route.fulfill({ json: { code: 200, data: rows.slice((current - 1) * size, current * size) } })
  })
  await top.getByText('流程最多').click()
  const scrollTo = (place: number) => top.locator('.page-body').evaluate((body, y) => body.scrollTo(0, y), place)
  while ((await top.locator('.flow-item').count()) < length) await scrollTo(1e7)
  await scrollTo(0)

  await page.evaluate(`
    globalThis.frames_ = []
    const next = time => requestAnimationFrame(then => (frames_.push(then - time), next(then)))
    requestAnimationFrame(next)
  `)
  const finger = await page.context().newCDPSession(page)
  await finger.send('Input.synthesizeScrollGesture', { x: 200, y: 600, yDistance: -15_000, speed: 6000, gestureSourceType: 'touch' })
  const frames = await page.evaluate<number[]>('frames_')
  await page.context().close()
  return quantile(frames, 0.95)
}

/** How many answers follow one another between the tap on a request and its filled form, once its code is loaded. */
export async function roundTrips(app: App): Promise<number> {
  const { page, top } = await openList(app)
  await chooseWorkflow(page, '外包流程')
  const open = async () => {
    await top.locator('.flow-item-body').first().click()
    await page.waitForFunction(`document.querySelector('.page:not(.page-under)').innerText.includes('单号')`)
  }
  await open()
  await page.goBack()
  await page.waitForTimeout(1500)
  // Answers are let through in rounds, so that a busy machine adds none.
  const held: Route[] = []
  await page.route('**/api/**', route => void held.push(route))
  const filled = open().then(() => true)
  let rounds = 0
  while (!(await Promise.race([filled, page.waitForTimeout(2000).catch(() => {})]))) {
    if (held.length) rounds++
    await Promise.all(held.splice(0).map(route => route.continue()))
  }
  await page.context().close()
  return rounds
}
