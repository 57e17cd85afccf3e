/*
 * Drives the built app in phone-sized browser contexts through signing in, account changes and one
 * office form, and checks what the user sees and what some requests carry. One app with its back
 * end serves all tests, so changes to accounts outlast the test that makes them. After the first
 * test the user demo has the password newPassword, and after the last one clerk has another5678.
 * App.signedIn enters demo1234, so a test that uses it for clerk has to stand before the last one.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { encipher } from '../gateway/accounts/cipher'
import { readSettings } from '../scripts/settings.mjs'
import { App, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
// When the start fails, app is still undefined; the question mark keeps a second error from
// covering the first.
afterAll(() => app?.stop())

test('a forgotten password is set by SMS code; a new phone number needs one, too', async () => {
  const page = await (await app.phone()).newPage()
  // A locator is looked up anew at each use, so this one follows whichever page is on top after
  // every step.
  const top = topOf(page)
  const tap = (name: string) => top.getByRole('button', { name, exact: true }).click()
  await page.goto('/')
  await tap('找回密码')
  // Ten digits, one short of the number entered below, so the dialog has to refuse it before any
  // code is sent.
  await top.getByPlaceholder('请输入手机号').fill('1543485115')
  await tap('确定')
  await page.getByText('手机号不正确').waitFor()
  await page.getByRole('dialog').getByRole('button').click()
  await top.getByPlaceholder('请输入手机号').fill('15434851153')
  await tap('确定')
  // The first three and the last four digits stay readable: 15434851153 is shown as 154****1153.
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
  // The masked number above shows that the code step is open, so the failure ordered here meets
  // the saving of the number and not the sending of the code.
  await app.fail({ kind: '500', name: 'modifyHumresBasicInfo' })
  const code = await app.smsCode()
  // No button follows: the sixth digit alone sends the code.
  await top.getByLabel('验证码').fill(code)
  await page.getByText('服务繁忙').waitFor()
  // The field still holds all six digits after the failure. Going back to five and then to six
  // changes its value, which sends it a second time.
  await top.getByLabel('验证码').fill(code.slice(1))
  await top.getByLabel('验证码').fill(code)
  await top.getByRole('heading', { name: '设置' }).waitFor()
  await top.getByText('154****0001').waitFor()
})

test('the phone confirms a desktop sign-in, which leads into the app; a session without a user changes nothing', async () => {
  const phone = await app.signedIn('clerk')
  // A context of its own shares no storage with the phone, so the desktop starts signed out.
  const desktop = await (await app.phone()).newPage()
  await desktop.goto('/portal/login')
  const link = await desktop.getByRole('link').getAttribute('href')
  await phone.goto(link!)
  await phone.getByText('登录 客户管理 系统').waitFor()
  // By the time the question is on screen, the token from the link must have left the address.
  expect(phone.url()).not.toContain('tempToken')
  await phone.getByRole('button', { name: '登录', exact: true }).click()
  await phone.getByRole('navigation').getByText('首页').waitFor()

  await desktop.getByRole('link', { name: '进入移动协同办公' }).click()
  await desktop.getByText('Hi 林浩!').waitFor()
  expect(desktop.url()).not.toContain('ssoToken')

  // The token is enciphered with the key from the settings, so that it can be read but belongs to
  // no user.
  const unknown = encipher(JSON.stringify({ token: 'nobody' }), readSettings().app.production.ssoAesKey)
  // The app is left before the gateway has refused it.
  await desktop.route('**/getUserInfo', () => {}, { times: 1 })
  // Waiting begins before the address changes; a request sent at once would otherwise be missed.
  // The route above swallows it, so it gets no answer.
  const asked = desktop.waitForRequest(/getUserInfo$/)
  // Changing only the hash keeps the running app and its signed-in session, which this token must
  // not replace.
  await desktop.evaluate(hash => (location.hash = hash), `/pages/login/ssoLogin?ssoToken=${btoa(unknown)}&pageType=app`)
  await asked
  // The route was good for one call, so later calls for the user reach the gateway again. After
  // the reload the app has only what it stored, and that must still lead to 林浩.
  await desktop.goto('/')
  await desktop.reload()
  await desktop.getByRole('navigation').getByText('我的').click()
  await desktop.getByText('林浩').waitFor()
})

test('a site supervision fills in what follows from its project, and is sent when it is complete', async () => {
  const page = await app.signedIn('clerk')
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  // Options are sought in the whole page rather than in the top one, and by their exact name.
  const choose = async (field: string, option: string) => {
    await button(field).click()
    await page.getByRole('button', { name: option, exact: true }).click()
  }
  await page.evaluate(() => (location.hash = '/pages/workArea/office/pzApprove'))
  await choose('项目名称', '科创中心A座')
  // The manager follows from the project by a later answer, hence the polling until the
  // placeholder is gone.
  await expect.poll(() => button('产品经理').innerText()).not.toBe('请选择')
  await choose('分部分项', '地坪工程')
  await choose('工序', '环氧中涂')
  // Another section must empty the step chosen under the first one: 环氧中涂 gives way to the
  // placeholder.
  await choose('分部分项', '内墙涂饰工程')
  await expect.poll(() => button('工序').innerText()).toBe('请选择')
  await choose('工序', '腻子找平')
  await choose('是否关联其他部门', '否')
  for (const field of ['栋号', '其他旁站人员', '部位', '旁站内容']) await top.getByLabel(field, { exact: true }).fill('三')
  // Everything but the photo and the accepting person is filled in, and the photo is asked for
  // first.
  await button('提交').click()
  await page.getByText('请选择施工照片').waitFor()

  // The chooser may open during the click, so both are awaited together; waiting only afterwards
  // could miss the event.
  const [dialog] = await Promise.all([page.waitForEvent('filechooser'), button('添加附件').first().click()])
  await dialog.setFiles({ name: '北立面.png', mimeType: 'image/png', buffer: Buffer.from('picture') })
  await button('北立面.png').waitFor()
  await button('品质管理部验收人员').click()
  await top.getByText('周敏').click()
  await button('确认').click()
  const sent = page.waitForRequest(/sideStation$/)
  await button('提交').click()
  // Only the named fields are compared. The step must be the second choice, 腻子找平.
  expect((await sent).postDataJSON()).toMatchObject({ gx_name: '腻子找平', ysr_name: '周敏', sfwc: '', pznr: '三' })
  await page.getByText('提交成功').waitFor()
  await page.getByRole('navigation').getByText('首页').waitFor()
})

test('a portrait gives way to a picture that shows on every phone, also after a dialog that never told of its end', async () => {
  const page = await app.signedIn('clerk')
  await page.evaluate(() => (location.hash = '/pages/my/set/personInfo'))
  async function choose() {
    const opened = page.waitForEvent('filechooser')
    await topOf(page).getByRole('button', { name: '更换头像' }).click()
    await page.getByRole('button', { name: '从相册选择' }).click()
    return opened
  }
  // This chooser is neither filled nor cancelled. The next call must still be able to open one.
  await choose()
  // The bytes are no picture under either type, so both rounds must end in the same message.
  for (const mimeType of ['image/heic', 'image/png']) {
    await (await choose()).setFiles({ name: '照片', mimeType, buffer: Buffer.from('no picture') })
    await page.getByText('无法显示此图片').waitFor()
    // Without this the second round could take the first round's message for its own.
    await page.getByText('无法显示此图片').waitFor({ state: 'hidden' })
  }
  const stored = page.waitForRequest(/modifyHumresBasicInfo$/)
  // A screenshot is a real PNG that needs no file beside the test.
  await (await choose()).setFiles({ name: '照片.png', mimeType: 'image/png', buffer: await page.screenshot() })
  expect((await stored).postDataJSON()).toMatchObject({ headerUrl: expect.stringContaining('/') })
  await page.getByText('修改成功').waitFor()
})

test('a step that is left while the gateway answers opens no further one', async () => {
  const page = await (await app.phone()).newPage()
  const top = topOf(page)
  await page.goto('/#/pages/login/resetPwdStepI')
  // The handler holds the answer back until the user has returned to the sign-in page, and only
  // then reports success.
  await page.route('**/getSmsCode2E', async route => {
    await top.getByRole('button', { name: '返回' }).click()
    await top.getByPlaceholder('请输入用户名').waitFor()
    await route.fulfill({ json: { code: 200 } })
  })
  await top.getByPlaceholder('请输入手机号').fill('15434851153')
  await Promise.all([page.waitForResponse(/getSmsCode2E$/), top.getByRole('button', { name: '确定' }).click()])
  // Nothing signals that a page did not open, so the late answer gets a second to do its harm.
  await page.waitForTimeout(1000)
  expect(page.url()).toMatch(/login\/login$/)
})

test('a changed password signs out, and only the new one signs in again', async () => {
  const page = await app.signedIn('clerk')
  const top = topOf(page)
  const tap = (name: string) => top.getByRole('button', { name, exact: true }).click()
  await page.getByRole('navigation').getByText('我的').click()
  for (const entry of ['设置', '账户与安全', '修改密码']) await top.getByText(entry).click()
  await top.getByLabel('密码', { exact: true }).fill('demo1234')
  await top.getByLabel('新密码').fill('another5678')
  // One character short of the new password, so the two entries differ.
  await top.getByLabel('确认密码').fill('another567')
  await tap('提交')
  await page.getByText('两次输入的密码不一致').waitFor()
  await top.getByLabel('确认密码').fill('another5678')
  await tap('提交')

  await top.getByPlaceholder('请输入用户名').fill('clerk')
  await top.getByPlaceholder('请输入密码').fill('demo1234')
  await tap('登录')
  await page.getByText('用户名或密码错误').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  // The user name is still in its field after the refusal; only the password is entered again.
  await top.getByPlaceholder('请输入密码').fill('another5678')
  await tap('登录')
  await page.getByRole('navigation').getByText('首页').waitFor()
})
