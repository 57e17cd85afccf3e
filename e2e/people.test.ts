/*
 * Chooses people from the address book for three uses: a forwarding group, a field of a form and
 * the forwarding of a request. What is ticked has to survive changes of tab, the search and the
 * way to the list of chosen people. Each use also has its own start: the field begins with the
 * person it holds, forwarding with nobody.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('a forwarding group is made of people, a whole unit and somebody from the search', async () => {
  // His own record, which names his department, does not come at his sign-in: the book asks for it.
  await app.fail({ kind: 'refuse', name: 'getUserInfo' })
  const page = await app.signedIn()
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  await page.getByRole('navigation').getByText('通讯录').click()
  await top.getByText('林浩').waitFor()
  await top.getByRole('tab', { name: '我的分组' }).click()
  await button('创建分组').click()

  await top.getByLabel('分组名称').fill('年终审计')
  await top.getByText('林浩').click()
  await top.getByRole('tab', { name: '组织架构' }).click()
  await top.getByText('审计法务部').click()
  await top.getByText('搜索联系人').click()
  await top.getByRole('searchbox').fill('10001')
  await page.keyboard.press('Enter')
  await top.getByText('陶远山').click()
  await button('确认').click()
  await top.getByText('已选择:3项').click()
  // Three items are eight people: 林浩, 陶远山 and six from the unit.
  await top.getByText('已选择:8人').waitFor()
  await button('移除林浩').click()
  await button('确认').click()
  // Removing 林浩 leaves seven, now counted as seven items: the unit has been resolved into its six
  // people.
  await top.getByText('已选择:7项').waitFor()

  await button('创建').click()
  await button('年终审计').click()
  await top.locator('.forward-members').getByText('陶远山').waitFor()
  expect(await top.locator('.forward-members .contact').count()).toBe(7)

  await page.goto('#/pages/mailList/personnelList')
  await top.getByText('已选择:0项').waitFor()
  await top.getByRole('tab', { name: '我的分组' }).click()
  await top.locator('.forward-tick[aria-label="年终审计"]').click()
  // The group goes out as one entry with its name, not as its seven members. The wait starts
  // before the click, so that the request is not missed.
  const [sent] = await Promise.all([page.waitForRequest(/getAllHumresByOrgId$/), top.getByText('已选择:1项').click()])
  expect(sent.postDataJSON().contactList).toMatchObject([{ groupname: '年终审计' }])
})

test('a form field takes one person; the request is then forwarded to others, of whom none is ticked before', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  await page.goto('#/pages/flow/flowList?type=1')
  await top.getByRole('button', { name: '流程名称' }).click()
  await top.getByRole('searchbox').fill('需优化流程建议表')
  await page.keyboard.press('Enter')
  await top.getByRole('button').filter({ hasText: '需优化流程建议表' }).filter({ hasText: '部门审批' }).first().click()

  const field = button('归属职能组负责人').first()
  // A row below the fold is not drawn: only its text content can be read.
  const before = (await field.textContent())!
  await field.click()
  // The person whom the field already holds must be the one that is ticked.
  await button('已选择:1项 点击查看>').click()
  await top.getByText(before).waitFor()
  await page.goBack()
  await top.getByText('林浩').click()
  await button('确认').click()
  await top.getByText('表单').waitFor()
  // The new person replaces the old one; a field that added him would show both names.
  expect(await field.textContent()).toBe('林浩')

  await top.getByRole('tab', { name: '审批' }).click()
  await button('转发').click()
  // The choice made for the field just before must not carry over to the forwarding.
  await top.getByText('已选择:0项').waitFor()
  await top.getByText('卢志强').click()
  await top.getByLabel('转发意见').fill('请协助核对')
  await button('确认').click()
  await page.getByText('转发成功').waitFor()
  await top.getByText('转发给卢志强：请协助核对').waitFor()
})
