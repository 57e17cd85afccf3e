import type { Page, Route } from 'playwright-core'
import { type App, back, chooseWorkflow, topOf } from '../app'
import { quantile } from './quantile'
import { watchScripts } from './scripts'

const list = '#/pages/flow/flowList?type=1'

async function openList(app: App) {
  const page = await app.signedIn()
  await page.evaluate(address => (location.hash = address), list)
  const top = topOf(page)
  await top.locator('.flow-item').first().waitFor()
  return { page, top }
}

/** Milliseconds from `act` to the frame after the one in which `selector` stands in the page on top. */
const untilShown = (page: Page, act: string, selector: string) =>
  page.evaluate<number>(`new Promise(resolve => {
    const start = performance.now()
    ${act}
    const look = () => requestAnimationFrame(document.querySelector('.page:not(.page-under) ${selector}') ? () => resolve(performance.now() - start) : look)
    look()
  })`)

/** How long the to-do list with all samples takes to the screen, then its choice of workflows, and the scripts that a first and a second form add. */
export async function todoList(app: App) {
  const page = await app.signedIn()
  await page.waitForLoadState('networkidle')
  const scripts = watchScripts(page)
  const runs = { list: [] as number[], filter: [] as number[] }
  for (let run = 0; run < 5; run++) {
    runs.list.push(await untilShown(page, `location.hash = '${list}'`, '.flow-item'))
    await page.waitForTimeout(500)
    const tap = `document.querySelector('.page:not(.page-under) .van-dropdown-menu__item').click()`
    runs.filter.push(await untilShown(page, tap, '.van-dropdown-item__content .van-cell:nth-child(9)'))
    await page.getByText('流程最多').click()
    await back(page)
    await page.waitForTimeout(500)
  }
  await untilShown(page, `location.hash = '${list}'`, '.flow-item')
  const forms: number[] = []
  for (const n of [0, 1]) {
    scripts.take()
    await topOf(page).locator('.flow-item-body').nth(n).click()
    await topOf(page).locator('.form:not(.form-filling)').waitFor()
    forms.push(scripts.take())
    await back(page)
    await page.waitForTimeout(1500)
  }
  await page.context().close()
  return { list: quantile(runs.list), filter: quantile(runs.filter), forms }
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
    await page.locator('.page:not(.page-under)', { hasText: '单号' }).waitFor()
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
