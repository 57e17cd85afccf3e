/*
 * Tests the form of a request in a real browser: what stops a decision, what a reader may see, and
 * how fields fit the screen. Most tests answer the server's calls themselves, so record, rows and
 * flags stand in the test. These answers must be set up before goTo changes the address, because
 * the form asks for them when it opens. Of two answers for the same call the one set up last wins,
 * and tests use this to change what the server says midway. `open` does all this for the
 * suggestion form and records decisions instead of letting them through.
 */
import type { Locator, Page, Route } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, back, chooseWorkflow, slowCall, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

/** A suggestion at the node where its modules, and somebody for each of its rows, are required. */
const suggestion = {
  formpath: '/pages/flow/views/uf_yhjy/w_8a8acee278555c55017858c88fe77f9c',
  formlayoutid: '8a8acee278555c55017858af214a770e',
}
/** Its table has three cells a line, one of them an open amount. */
const volumePlan = {
  formpath: '/pages/flow/views/uf_contract_volume/w_contract-volume',
  formlayoutid: 'volume-plan',
}
/**
 * Its 值班人 is filled in with the user by default, and its 安全生产情况 is a text field that stands open.
 */
const dutyRecord = {
  formpath: '/pages/flow/views/uf_leaderrecord/w_8a8ad0944a70420c014a7b431ed57d5f',
  formlayoutid: '8a8ad0944fd5406a014ffec684e02c16',
}

/** Goes to the address of a request that waits for the user, or doesn't. */
async function goTo(page: Page, form: typeof suggestion, waits = true) {
  // The layout comes with this answer, not with the address, which carries only path, request and
  // node.
  await page.route('**/getFlowFormlayoutInfo', route =>
    route.fulfill({ json: { code: 200, data: { gototype: '1', requestid: 'r', ...form } } }),
  )
  // An empty list means that the request does not wait for this user, though its address can still
  // be opened.
  await page.route('**/getApprovalTodoList', route =>
    route.fulfill({ json: { code: 200, data: waits ? [{ requestid: 'r', currentnode: 'n' }] : [] } }),
  )
  await page.evaluate(address => (location.hash = address), `${form.formpath}?requestid=r&currentnode=n`)
}

/** Opens it with this record; without `flags` its approval records fail to load. `sent` gathers what is decided. */
async function open(main: object, rows: object[] = [], { flags = undefined as object | undefined, waits = true } = {}) {
  const page = await app.signedIn()
  const sent: [string, string][] = []
  // Turned into JSON anew for each call, so a test that changes the returned `data` changes what
  // the form is told next time.
  const data = { uf_yhjy: [{ id: 'm', requestid: 'r', ...main }], uf_yhjy_sub: rows }
  await page.route('**/getBusinessInfo', route => route.fulfill({ json: { code: 200, data } }))
  await page.route('**/getFlowApproveRecords', route =>
    route.fulfill(flags ? { json: { code: 200, data: { records: [], ...flags } } } : { status: 500 }),
  )
  // Decisions are answered here and never reach the server.
  for (const name of ['backFlow', 'submitWorkflow', 'deleteFlow'])
    await page.route(`**/${name}`, route => {
      // Noted before the answer goes out, so `sent` is complete by the time the page can react.
      sent.push([name, route.request().postDataJSON().opinion])
      return route.fulfill({ json: { code: 200 } })
    })
  await goTo(page, suggestion, waits)
  const top = topOf(page)
  await top.getByText('申请单号').waitFor()
  // The buttons belong to the 审批 tab, so it is tapped first, wherever the form was scrolled to.
  async function press(name: string) {
    await top.getByRole('tab', { name: '审批' }).click()
    await top.getByRole('button', { name, exact: true }).click()
  }
  return { page, top, sent, press, data }
}

async function onScreen(page: Page, field: Locator) {
  const box = await field.boundingBox()
  const { width, height } = page.viewportSize()!
  // The whole box must be visible, not just a part, and begin below the top 88 pixels. On a screen
  // 640 high, a field 40 high passes at y = 89 and at 599, but not at 88 or 600. A field that is
  // not drawn has no box and counts as off screen.
  return !!box && box.x >= 0 && box.x + box.width <= width && box.y > 88 && box.y + box.height < height
}

test('a refusal leads to its field, which is marked until it is changed', async () => {
  // The row is complete, so the missing 归属模块 is what the refusal must be about.
  const { page, top, sent, press } = await open({}, [{ id: 'row', fzr: 'p', fzr_name: '周敏' }])
  const marked = top.locator('.form-fault')
  await press('提交')
  await page.getByText('请选择归属模块').waitFor()
  await expect.poll(() => onScreen(page, marked)).toBe(true)
  await marked.getByRole('button', { name: '归属模块' }).click()
  await page.locator('.choice li button').first().click()
  await page.getByRole('button', { name: '确定' }).click()
  await marked.waitFor({ state: 'detached' })
  // The form refused by itself; nothing was sent for the server to judge.
  expect(sent).toEqual([])
})

test('a refusal finds a cell far down a folded table, in a row that is not drawn yet', async () => {
  // Spreading `false` adds nothing, so only the row with index 1900, numbered 1901, lacks its
  // person. The module is given below, or the refusal would stop there first.
  const rows = Array.from({ length: 2000 }, (_, n) => ({ id: `row${n}`, no: n + 1, ...(n !== 1900 && { fzr: 'p', fzr_name: '周敏' }) }))
  const { page, top, press } = await open({ gsmk: 'a', gsmk_name: '采购' }, rows)
  await top.locator('.sub-table-head').click()
  await top.getByRole('tab', { name: '审批' }).click()
  // Drawing row 1901 takes at least 1901 rows in the page, so fewer than 1900 proves that it isn't
  // there yet.
  expect(await top.locator('.sub-row').count()).toBeLessThan(1900)
  await press('提交')
  await page.getByText('第1901行中归属职能组负责人必填').waitFor()
  const row = top.locator('.sub-row', { has: page.locator('.form-fault') })
  await expect.poll(() => onScreen(page, row)).toBe(true)
  expect(await row.innerText()).toContain('第1901行')
  await row.getByLabel('编辑第1901行').click()
  await top.getByRole('heading', { name: '第1901行 · 需优化流程建议表-子表' }).waitFor()
})

test("a colleague's change shows beside what the approver entered; he is led to it, and his opinion stays", async () => {
  const person = { fzr: 'p', fzr_name: '周敏' }
  const { page, top, sent, press, data } = await open({ yhname: '报销太慢' }, [{ id: 'a', ...person }])
  await page.route('**/saveLayoutBusinessInfo', route => route.fulfill({ json: { code: 200 } }))
  await top.getByRole('button', { name: '归属模块' }).click()
  const option = page.locator('.choice li button').first()
  // The options are not set by this test, so the chosen text is remembered for the comparison
  // further down.
  const chosen = await option.innerText()
  await option.click()
  await page.getByRole('button', { name: '确定' }).click()
  await top.getByLabel('审批意见').fill('请尽快处理')

  // The next answer now differs in three ways: a field the approver left alone, one he changed
  // himself, and a second row.
  Object.assign(data.uf_yhjy[0]!, { yhname: '付款太慢', gsmk: 'other', gsmk_name: '法务' })
  data.uf_yhjy_sub.push({ id: 'b', ...person })
  // A handle holds this very element, not whatever matches later. If the page were built anew, the
  // element would be cut off from the document and the check below would fail.
  const history = await top.getByRole('heading', { name: '审批意见' }).elementHandle()
  // This press finds the colleague's changes and stops there, as the empty `sent` shows further
  // down.
  await press('提交')
  await page.getByText('归属模块（他人改为法务）').waitFor()
  await page.getByRole('button', { name: /确定|确认|知道了/ }).click()
  await expect.poll(() => onScreen(page, top.getByText('付款太慢'))).toBe(true)
  expect(await history!.evaluate(heading => heading.isConnected)).toBe(true)
  // The approver's own choice outlasts the colleague's, while the new row is taken over.
  expect([await top.getByRole('button', { name: '归属模块' }).innerText(), await top.locator('.sub-row').count(), sent]).toEqual([
    chosen,
    2,
    [],
  ])
  // He has now been shown the changes, so the same press goes through, with the opinion written
  // before them.
  await press('提交')
  await expect.poll(() => sent).toEqual([['submitWorkflow', '请尽快处理']])
})

test('a request that waits for him at another node by now is opened there, and decided only from there', async () => {
  const { page, sent, press } = await open({ gsmk: 'a', gsmk_name: '采购' }, [{ id: 'a', fzr: 'p', fzr_name: '周敏' }], { flags: {} })
  const records = ['王五', '李四'].map(name => ({ foperateid: name, foperatename: name, logtypename: '提交', fremark: '同意' }))
  // Takes the place of the answer set up in `open`: two approvals have been given meanwhile.
  await page.route('**/getFlowApproveRecords', route => route.fulfill({ json: { code: 200, data: { records } } }))
  // The address still says node `n`, while the list of waiting requests now says `third`.
  await page.route('**/getApprovalTodoList', route =>
    route.fulfill({ json: { code: 200, data: [{ requestid: 'r', currentnode: 'third' }] } }),
  )
  await press('提交')
  await page.getByText('该流程现在由您在另一节点办理').waitFor()
  await page.getByRole('button', { name: /确定|确认|知道了/ }).click()
  expect(sent).toEqual([])
  // The wait begins before the press, or a quick request would be missed.
  const decision = page.waitForRequest('**/submitWorkflow')
  await press('提交')
  expect((await decision).postDataJSON()).toMatchObject({ requestid: 'r', currentNode: 'third' })
})

test('a return asks for its reason, unless the approver wrote one', async () => {
  const untouched = await open({})
  await untouched.press('退回')
  await untouched.page.getByRole('button', { name: '取消' }).click()
  await untouched.press('退回')
  // Without a reason the return can't be confirmed. The cancelled try before it must leave no
  // trace either, so `sent` holds one entry at the end.
  expect(await untouched.page.getByRole('button', { name: '确定' }).isDisabled()).toBe(true)
  await untouched.page.getByLabel('退回原因').fill('请补充合同')
  await untouched.page.getByRole('button', { name: '确定' }).click()
  await expect.poll(() => untouched.sent).toEqual([['backFlow', '请补充合同']])

  const written = await open({})
  await written.top.getByLabel('审批意见').fill('金额有误')
  await written.press('退回')
  // Nothing is filled in here: the opinion already written serves as the reason, and the button is
  // open at once.
  await written.page.getByRole('button', { name: '确定' }).click()
  await expect.poll(() => written.sent).toEqual([['backFlow', '金额有误']])
})

test('markup neither covers the screen nor leads the app away', async () => {
  // With its style intact this box would lie over the entire screen, above everything else.
  const cover = '<div style="position:fixed;inset:0;z-index:9999;background:red">遮盖</div>'
  const { page, top } = await open({ yhnr: `${cover}<img usemap="#m"><map name="m"><area href="https://example.com/"></map>` })
  // Waiting for it to be attached asks only that the text is in the page, not that it can be seen.
  await top.getByText('遮盖').waitFor({ state: 'attached' })
  expect(await top.locator('area').count()).toBe(0)
  expect((await top.getByText('遮盖').boundingBox())!.height).toBeLessThan(page.viewportSize()!.height / 2)
})

test('deleting a request asks first', async () => {
  const { page, sent, press } = await open({}, [], { flags: { showDeleteBtnFlag: '1' } })
  await press('删除')
  await page.getByText('确认删除?').waitFor()
  await page.getByRole('button', { name: '取消' }).click()
  await press('删除')
  await page.getByText('确认删除?').waitFor()
  expect(sent).toEqual([])
  await page.getByRole('button', { name: '确定' }).click()
  await expect.poll(() => sent.map(([name]) => name)).toEqual(['deleteFlow'])
})

test('a question goes with its page when a link opens another, where what becomes of a deletion is said by name', async () => {
  const { page, sent, press } = await open({}, [], { flags: { showDeleteBtnFlag: '1' } })
  // Changes the address under the open question, as a tapped link would, and waits until the other
  // page is really there.
  async function followLink() {
    await page.evaluate(() => (location.hash = '#/pages/my/set/mySetting'))
    await topOf(page).getByText('设置', { exact: true }).waitFor()
  }
  const question = page.getByText('确认删除?')
  await press('删除')
  await question.waitFor()
  await followLink()
  // Hidden covers both cases, a question taken out of the page and one that stays in it unseen.
  await question.waitFor({ state: 'hidden' })
  await back(page)
  expect(sent).toEqual([])

  // The failure comes first, since it leaves the request in place to be deleted in the second
  // round.
  for (const [reply, words] of [
    [{ code: 500, msg: '流程已归档' }, '：流程已归档'],
    [{ code: 200 }, '删除成功！'],
  ] as const) {
    const held = slowCall(page, 'deleteFlow')
    await press('删除')
    await page.getByRole('button', { name: '确定' }).click()
    const call = await held
    await followLink()
    // Answered only after the other page has opened, so the message has to name the request it
    // speaks of.
    await call.fulfill({ json: reply })
    await page.getByText(`“需优化流程建议表”${words}`).waitFor()
    await back(page)
  }
})

// In the first case the request is on the user's list all the same, so the flags outweigh the
// list. In the second no flags arrive, and its absence from the list decides.
test.each([
  ['its flags say so', { flags: { showSubmitBtnFlag: '0', showBackBtnFlag: '0', showDeleteBtnFlag: '0' } }],
  ['its records fail to load', { waits: false }],
])('a request that waits for somebody else is only read when %s', async (_, server) => {
  const { top } = await open({}, [{ id: 'row', fzr: 'p', fzr_name: '周敏' }], server)
  await top.locator('.sub-row').getByText('周敏').waitFor()
  // Polled, because the form may be drawn before it is known what the user may do. The fields are
  // counted only after the buttons have settled.
  await expect.poll(() => top.locator('.approve-buttons button').allInnerTexts()).toEqual(['转发', '收藏'])
  expect(await top.locator('.form-required, .form-input, .sub-table-add, textarea').count()).toBe(0)
})

test('a new row comes into view', async () => {
  const rows = Array.from({ length: 6 }, (_, n) => ({ id: `row${n}`, no: n + 1 }))
  const { page, top } = await open({}, rows)
  await top.getByText('第6行').waitFor({ state: 'attached' })
  const add = top.getByRole('button', { name: '添加一行' })
  // With the button at the lower edge there is little room left, so the new row shows whole only
  // if the page scrolls.
  await add.evaluate(button => button.scrollIntoView({ block: 'end' }))
  await add.click()
  await expect.poll(() => onScreen(page, top.locator('.sub-row', { hasText: '第7行' }))).toBe(true)
})

test('a long text shows whole in its open field, also while it is written and when the page gets narrower', async () => {
  const page = await app.signedIn()
  // Eleven characters twenty times over make 220, enough for several lines.
  const data = { uf_leaderrecord: [{ id: 'm', requestid: 'r', situation: '灌装车间设备运行正常。'.repeat(20) }] }
  await page.route('**/getBusinessInfo', route => route.fulfill({ json: { code: 200, data } }))
  await goTo(page, dutyRecord)
  const text = topOf(page).getByLabel('安全生产情况')
  // The height of text that can't be seen: 300 pixels of text in a field 120 high leave 180
  // hidden.
  const hidden = () => text.evaluate(area => area.scrollHeight - area.clientHeight)
  await expect.poll(hidden).toBe(0)
  await text.press('Control+End')
  // The line break at the end opens an empty last line, which must fit too.
  await page.keyboard.type('\n配料间整洁。\n')
  await expect.poll(hidden).toBe(0)
  // A narrower field breaks the text into more lines although nobody types, so growing on input
  // alone would not do.
  await page.setViewportSize({ width: 320, height: 640 })
  await expect.poll(hidden).toBe(0)
  await text.fill('')
  // An empty field that stays too tall hides nothing, so `hidden` would still be 0. Only its
  // height shows that it shrank again.
  expect((await text.boundingBox())!.height).toBeLessThan(80)
})

test('an open amount shows whole in its cell on a narrow phone', async () => {
  const page = await app.signedIn()
  const data = {
    uf_contract_volume: [{ id: 'm', requestid: 'r', contractname: '外墙涂料直销合同' }],
    uf_contract_quantize: [{ id: 'l', requestid: 'r', amount: '480000' }],
  }
  await page.route('**/getBusinessInfo', route => route.fulfill({ json: { code: 200, data } }))
  await goTo(page, volumePlan)
  const amount = topOf(page).locator('.sub-row').getByText('480,000.00')
  await amount.waitFor()
  await page.setViewportSize({ width: 320, height: 640 })
  const room = async () => {
    const [text, box] = [(await amount.boundingBox())!, (await topOf(page).getByLabel('金额', { exact: true }).boundingBox())!]
    // The gap between the right edges of cell and text: a cell ending at 300 and an amount ending
    // at 290 give 10. An amount that sticks out gives a negative number.
    return box.x + box.width - text.x - text.width
  }
  await expect.poll(room).toBeGreaterThan(5)
})

test('a default that named the user is taken back when he turns out only to read', async () => {
  const page = await app.signedIn()
  const data = { uf_leaderrecord: [{ id: 'm', requestid: 'r', ondutypeo: '', situation: '一切正常' }] }
  await page.route('**/getBusinessInfo', route => route.fulfill({ json: { code: 200, data } }))
  // Resolves with the call itself, still unanswered, so the form stays unsure of the user's rights
  // until the test has seen the default.
  const records = new Promise<Route>(resolve => void page.route('**/getFlowApproveRecords', resolve))
  await goTo(page, dutyRecord)
  const person = topOf(page).locator('.form-field', { hasText: '值班人' })
  await expect.poll(() => person.innerText()).toContain('周敏')
  await (await records).fulfill({ json: { code: 200, data: { records: [], showSubmitBtnFlag: '0' } } })
  await expect.poll(() => person.innerText()).not.toContain('周敏')
})

test('no link chooses the form, the node or the layout with which a request is approved', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await top.getByText('待办事项').first().click()
  await chooseWorkflow(page, '领导值班记录')
  await top.locator('.flow-item-body').first().click()
  await top.getByText('安全生产情况').waitFor()
  const address = new URL(page.url()).hash
  expect(address).not.toContain('layoutid')

  // The dot before `pages` stands for the slash. Path and form are exchanged, while the question
  // mark and all that follows stay, so the link names the same request under another form.
  const otherForm = address.replace(/.pages.*w_\w+/, suggestion.formpath)
  // The other link keeps the form but names a node and a layout that do not belong to the request.
  const otherNode = address.replace(/currentnode=\w+/, `currentnode=n&layoutid=${suggestion.formlayoutid}`)
  for (const link of [otherForm, otherNode]) {
    await page.goto(`/${link}`)
    // Going to an address that differs only in its hash loads nothing, so the reload makes the app
    // start from the link alone.
    await page.reload()
    await top.getByText('安全生产情况').waitFor()
    expect(page.url()).toContain(dutyRecord.formpath)
  }
  await top.getByRole('tab', { name: '审批' }).click()
  const submitted = page.waitForResponse(/submitWorkflow$/)
  await top.getByRole('button', { name: '提交', exact: true }).click()
  // This submission is not answered by the test, so the code shows that the server took what the
  // app sent.
  expect((await (await submitted).json()).code).toBe(200)
})

test('no link opens a request here that the gateway leaves to the computer', async () => {
  const page = await app.signedIn()
  await page.route('**/getFlowFormlayoutInfo', route => route.fulfill({ json: { code: 200, data: { gototype: '-1' } } }))
  // The request does wait for this user, so only the `gototype` above can keep it from opening.
  await page.route('**/getApprovalTodoList', route => route.fulfill({ json: { code: 200, data: [{ requestid: 'r', currentnode: 'n' }] } }))
  // An outline, which shows any layout.
  const outline = '/pages/flow/views/uf_acceptanceconfirm/w_8a8acee2727fd5ce017282274cf21083'
  await page.evaluate(address => (location.hash = address), `${outline}?requestid=r&currentnode=n`)
  await topOf(page).getByText('本功能暂不支持手机使用').waitFor()
})
