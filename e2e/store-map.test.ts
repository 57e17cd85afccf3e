import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('a salesman finds his city, changes the area, and opens a customer with its stores and its report', async () => {
  const phone = await app.phone()
  await phone.grantPermissions(['geolocation'])
  await phone.setGeolocation({ latitude: 32.06, longitude: 118.8 })
  const page = await app.signedIn('demo', phone)
  const faults: Error[] = []
  page.on('pageerror', fault => faults.push(fault))
  const top = topOf(page)
  const button = (name: string | RegExp) => top.getByRole('button', { name })
  await page.getByRole('navigation').getByText('工作台').click()
  await top.getByText('客户地图').click()
  await top.getByText('集团客户(380)').waitFor()
  expect(await button('选择地区').innerText()).toBe('江苏省 南京市')
  await top.getByRole('img', { name: '分布图' }).getByText('零售1部').waitFor()

  await button('选择地区').click()
  await button('姑苏区').click()
  const rows = top.locator('.ranked-customer')
  await rows.filter({ hasText: '姑苏区' }).first().waitFor()
  await button('网点').last().click()
  await top.locator('.paged-stale').waitFor({ state: 'detached' })
  // Rows that have just come are drawn in the next frame: until then they have no inner text.
  const name = (await rows.first().locator('strong').textContent())!
  const stores = parseInt((await rows.first().getByText('家门店').textContent())!)

  // A name that would be markup stays a name on the map.
  const marked = '<img src=x onerror="throw new Error()">店'
  await page.route('**/getCustStoresByCustId', async route => {
    const reply = await (await route.fetch()).json()
    await route.fulfill({ json: { ...reply, data: reply.data.map((store: object) => ({ ...store, storeName: marked })) } })
  })
  await rows.first().getByText(name).click()
  await top.getByText(`全部网点(${stores})`).waitFor()
  await top.locator('.leaflet-tile-loaded').first().waitFor()
  await top.locator('.store-card').first().click()
  const map = top.getByRole('application', { name: '地图' })
  const { width, height } = (await map.boundingBox())!
  const tapMarker = () => map.click({ position: { x: width / 2, y: height / 2 - 10 } }).then(() => top.getByText('已选门店').isVisible())
  await expect.poll(tapMarker, { interval: 600 }).toBe(true)
  expect(await top.getByRole('tooltip').innerText()).toBe(marked)

  await button('BI报表').click()
  await top.frameLocator('iframe').getByText(name).waitFor()
  await back(page)
  await back(page)
  await top.getByText('苏州市 姑苏区').waitFor()
  expect(faults).toEqual([])
})

test('the sheet over the map takes the height of the whole window, also when the page came while the keyboard was open', async () => {
  const page = await app.signedIn()
  await page.setViewportSize({ width: 390, height: 330 })
  await page.evaluate(() => (location.hash = '/pages/workArea/CRMStore/index'))
  const sheet = async () => (await topOf(page).locator('.tap-box').boundingBox())!.y
  await expect.poll(sheet).toBe(264)
  await page.setViewportSize({ width: 390, height: 800 })
  await expect.poll(sheet).toBe(640)
  await topOf(page).getByRole('button', { name: '展开列表' }).click()
  await expect.poll(sheet).toBe(400)
})
