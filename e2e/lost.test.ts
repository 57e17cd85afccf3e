/*
 * Disturbs the loading of assets and checks how a running app copes: it asks again for what was
 * lost, or offers a new version. One started app serves the whole file, while each test lays its
 * own faults over the network with routes that abort calls or answer them differently. A route has
 * to stand before the step it disturbs, and the last test removes its routes before it reloads.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('what the line loses once comes back without a new start, also in browsers that import no lost script a second time', async () => {
  const phone = await app.phone()
  // Stays false through the sign-in, so that the app starts undisturbed and its first assets count
  // as cached.
  let isBad = false
  const lost = new Set<string>()
  // Playwright keeps the browser from taking what it has from its cache.
  const cached = new Set<string>()
  await phone.route(/\/assets\/|\/map\/tiles\//, route => {
    const call = route.request()
    // A script is dropped at each try until its address is cached, other assets once. So an import
    // fails and marks the address as lost; a request of another type for it then gets through and
    // caches it, and from then on scripts pass, too.
    const url = call.url()
    // An import that fails is never made again.
    if (isBad && !cached.has(url) && (call.resourceType() === 'script' || !lost.has(url))) {
      lost.add(url)
      return route.abort()
    }
    cached.add(url)
    return route.continue()
  })
  const page = await app.signedIn('demo', phone)
  const top = topOf(page)
  isBad = true
  const told = page.getByText('请检查网络连接及网络权限是否正常')
  /** The lists of pages, a page and what it needs are lost one after the other. */
  async function tapUntil(tap: () => Promise<unknown>, shows: () => Promise<boolean>) {
    for (let taps = 1; taps < 6; taps++) {
      await tap()
      await expect.poll(async () => (await shows()) || (await told.isVisible())).toBe(true)
      if (await shows()) return taps
      // The old message must be gone, or the next turn would take it for a new failure.
      await told.waitFor({ state: 'hidden' })
    }
    throw new Error('never opens')
  }
  const kind = top.getByRole('button', { name: '请假类型' })
  // Gives each tap another address, n=0, n=1 and so on: setting the same hash again would lead
  // nowhere.
  let times = 0
  const taps = await tapUntil(
    () => page.evaluate(n => (location.hash = `/pages/workArea/humanResources/leave?n=${n}`), times++),
    () => top.getByText('请假类型').isVisible(),
  )
  // One tap would mean that nothing was lost on the way, and the test would prove nothing.
  expect(taps).toBeGreaterThan(1)
  // What a page lacks comes by itself.
  await kind.click()
  const choice = page.getByText('事假', { exact: true })
  await choice.click()
  await kind.getByText('事假').waitFor()

  await tapUntil(
    () => page.evaluate(n => (location.hash = `/pages/workArea/CRMStore/index?n=${n}`), times++),
    () => top.getByRole('application').isVisible(),
  )
  // An image that has not loaded has a naturalWidth of 0.
  const blank = () => top.locator('.leaflet-tile').evaluateAll(all => all.filter(tile => !(tile as HTMLImageElement).naturalWidth).length)
  await expect.poll(async () => (await top.locator('.leaflet-tile').count()) && (await blank())).toBe(0)
  expect([...lost].filter(url => url.includes('/map/')).length).toBeGreaterThan(0)
})

test('the style with which the page begins is asked for again, too', async () => {
  const phone = await app.phone()
  await phone.route(/\/assets\/index-.*\.css/, route => route.abort(), { times: 1 })
  const page = await phone.newPage()
  await page.goto('/')
  const logo = page.locator('.sign-in-logo')
  await expect.poll(async () => (await logo.boundingBox())?.width).toBe(64)
})

test('a release under an open app keeps what is typed until its user wants the new version', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await page.evaluate(() => (location.hash = '/pages/workArea/humanResources/leave'))
  const reason = top.getByPlaceholder('请输入').last()
  await reason.fill('家中有事')
  // The real start page is read before the routes below replace it.
  const index = await (await page.request.get('/')).text()
  await page.route(/\/assets\//, route => route.fulfill({ status: 404 }))
  await page.route(`${app.origin}/`, route =>
    route.fulfill({ contentType: 'text/html', body: index.replaceAll(/assets\/index-[\w-]+/g, 'assets/index-next') }),
  )
  // The random number makes a new address, so that the second call navigates again.
  const open = () => page.evaluate(() => (location.hash = `/pages/my/set/mySetting?${Math.random()}`))
  const offer = page.getByRole('dialog').getByText('应用有新版本')
  await open()
  await offer.waitFor()
  expect(await page.getByText('请检查网络').count()).toBe(0)
  await page.getByRole('button', { name: '稍后' }).click()
  await offer.waitFor({ state: 'hidden' })
  expect(await reason.inputValue()).toBe('家中有事')

  await open()
  await offer.waitFor()
  // The reload needs the real page and assets, so the pretended release ends here.
  await page.unrouteAll()
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: '重新加载' }).click()])
  await top.getByText('请假类型').waitFor()
})
