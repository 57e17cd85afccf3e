import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, chooseWorkflow } from './app'

let app: App
beforeAll(async () => void (app = await App.start()))
afterAll(() => app.stop())

test('a wrong password is refused in words; a right one lasts until somebody signs in elsewhere', async () => {
  const phone = await app.phone()
  const page = await phone.newPage()
  await page.goto('/')
  await page.getByPlaceholder('请输入用户名').fill('demo')
  await page.getByPlaceholder('请输入密码').fill('wrong')
  await page.getByRole('button', { name: '登录' }).click()
  await page.getByText('用户名或密码错误').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByPlaceholder('请输入密码').fill('demo1234')
  await page.getByRole('button', { name: '登录' }).click()
  const tabs = page.getByRole('navigation')
  for (const tab of ['工作台', '通讯录', '我的', '首页']) await tabs.getByText(tab).click()
  const everything = JSON.stringify(await phone.storageState())
  expect(everything).not.toContain('demo1234')
  await page.close()

  const again = await phone.newPage()
  await again.goto('/')
  await again.getByRole('navigation').getByText('首页').waitFor()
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
  expect(await one.evaluate(() => [localStorage.token, localStorage.deviceId])).toEqual([undefined, undefined])
  await app.signedIn('clerk', phone)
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
  await phone.setOffline(true)
  await row.click()
  await page.getByText('请检查网络连接及网络权限是否正常').waitFor()
  await phone.setOffline(false)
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

  await app.fail({ kind: 'dropBefore', name: 'submitWorkflow' })
  await submit.click()
  await page.getByText('请求异常').waitFor()
  await app.fail({ kind: 'dropAfter', name: 'submitWorkflow' })
  await submit.click()
  await submit.waitFor({ state: 'detached' })
  await page.getByText(name, { exact: true }).waitFor({ state: 'detached' })
  await phone.close()
})
