import { afterAll, beforeAll, expect, test } from 'vitest'
import { encipher } from '../gateway/cipher'
import { readSettings } from '../scripts/settings.mjs'
import { App } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('a forgotten password is set by SMS code; a new phone number needs one, too', async () => {
  const page = await (await app.phone()).newPage()
  const top = page.locator('.page:not(.page-under)')
  const tap = (name: string) => top.getByRole('button', { name, exact: true }).click()
  await page.goto('/')
  await tap('找回密码')
  await top.getByPlaceholder('请输入手机号').fill('1543485115')
  await tap('确定')
  await page.getByText('手机号不正确').waitFor()
  await page.getByRole('dialog').getByRole('button').click()
  await top.getByPlaceholder('请输入手机号').fill('15434851153')
  await tap('确定')
  await top.getByText('154****1153').waitFor()
  await top.getByLabel('验证码').fill(await app.smsCode())
  await top.getByLabel('密码', { exact: true }).fill('newPassword')
  expect(page.url()).not.toMatch(/mobile|userId|154/)
  await tap('确定')

  await top.getByText('您好').waitFor()
  await top.getByPlaceholder('请输入用户名').fill('demo')
  await top.getByPlaceholder('请输入密码').fill('newPassword')
  await tap('登录')
  await page.getByRole('navigation').getByText('我的').click()
  await top.getByText('设置').click()
  await top.getByText('账户与安全').click()
  await top.getByText('修改手机号').click()
  await top.getByLabel('OA密码').fill('newPassword')
  await top.getByLabel('新手机号').fill('15400000001')
  await tap('确定')
  await top.getByText('154****0001').waitFor()
  await app.fail({ kind: '500', name: 'modifyHumresBasicInfo' })
  const code = await app.smsCode()
  await top.getByLabel('验证码').fill(code)
  await page.getByText('服务繁忙').waitFor()
  await top.getByLabel('验证码').fill(code.slice(1))
  await top.getByLabel('验证码').fill(code)
  await top.getByRole('heading', { name: '设置' }).waitFor()
  await top.getByText('154****0001').waitFor()
})

test('the phone confirms a desktop sign-in, which leads into the app; a session without a user changes nothing', async () => {
  const phone = await app.signedIn('clerk')
  const desktop = await (await app.phone()).newPage()
  await desktop.goto('/portal/login')
  const link = await desktop.getByRole('link').getAttribute('href')
  await phone.goto(link!)
  await phone.getByText('登录 客户管理 系统').waitFor()
  expect(phone.url()).not.toContain('tempToken')
  await phone.getByRole('button', { name: '登录', exact: true }).click()
  await phone.getByRole('navigation').getByText('首页').waitFor()

  await desktop.getByRole('link', { name: '进入移动协同办公' }).click()
  await desktop.getByText('Hi 林浩!').waitFor()
  expect(desktop.url()).not.toContain('ssoToken')

  const unknown = encipher(JSON.stringify({ token: 'nobody' }), readSettings().app.production.ssoAesKey)
  const refused = desktop.waitForResponse(reply => reply.url().endsWith('getUserInfo') && reply.status() === 401)
  await desktop.evaluate(hash => (location.hash = hash), `/pages/login/ssoLogin?ssoToken=${btoa(unknown)}&pageType=app`)
  await refused
  await desktop.goto('/')
  await desktop.reload()
  await desktop.getByRole('navigation').getByText('我的').click()
  await desktop.getByText('林浩').waitFor()
})
