/*
 * Follows attachments from the file chooser to the stored file, and opens one in a form that can't
 * be edited. The first test works against the app's own back end: it submits without a file, has
 * an upload refused, removes a file, submits too early and at last reads a file back. The second
 * answers the form's calls itself, so that one look-up can stay open for good.
 */
import { readFileSync } from 'node:fs'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, chooseWorkflow, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('a required drawing is uploaded, waited for, and stays with the request', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const button = (name: string) => top.getByRole('button', { name, exact: true })
  async function attach(...names: string[]) {
    const [dialog] = await Promise.all([page.waitForEvent('filechooser'), button('添加附件').click()])
    // Each file's content is made from its name, which lets the download at the end prove that the
    // right file came back.
    await dialog.setFiles(names.map(name => ({ name, mimeType: 'application/pdf', buffer: Buffer.from(`${name}的内容`) })))
  }
  async function submit(told: string) {
    await top.getByRole('tab', { name: '审批' }).click()
    await button('提交').click()
    await page.getByText(told).waitFor()
  }

  await page.evaluate(() => (location.hash = '#/pages/flow/flowList?type=1'))
  await top.locator('.flow-item').first().waitFor()
  await chooseWorkflow(page, '筹建项目变更审批流程')
  // Of its requests only the one that lacks its drawing can't be submitted from the list.
  await top.locator('.request-submit:enabled').first().waitFor({ state: 'attached' })
  // The row is found by what it lacks, an enabled submit button. The click fails if more than one
  // row matches.
  await top
    .locator('.request-swipe', { hasNot: page.locator('.request-submit:enabled') })
    .locator('.flow-item')
    .click()
  await top.getByText('变更内容').waitFor()
  // Kept to open the same request again once it has been submitted and the app is back at the
  // list.
  const address = new URL(page.url()).hash
  await submit('请选择图纸')

  // One failure for two files: the first is refused and the second gets in, to be removed by hand.
  // Neither may turn up in the final list.
  await app.fail({ kind: 'refuse', name: 'uploadAttach', times: 1 })
  await attach('被拒.pdf', '旧版.pdf')
  await button('移除旧版.pdf').click()
  expect(await button('被拒.pdf').count()).toBe(0)

  // The promise runs its function at once, so arrive already opens the gate when the uploads are
  // held below.
  let arrive = () => {}
  const held = new Promise<void>(resolve => (arrive = resolve))
  await page.route('**/uploadAttach', route => held.then(() => route.continue()))
  await attach('平面图.pdf', '立面图.pdf')
  await submit('附件正在上传，请稍候再提交')
  arrive()
  // Submitting has left the approval tab in front, so the file is only awaited in the document,
  // not in view.
  await top.locator('.form-file', { hasText: '立面图.pdf' }).waitFor({ state: 'attached' })
  await submit('提交完成！')

  await top.locator('.flow-item').first().waitFor()
  await page.evaluate(hash => (location.hash = hash), address)
  await button('平面图.pdf').waitFor()
  const drawings = top.locator('.form-files').last()
  // The files stand in the order in which they were chosen.
  expect(await drawings.locator('.form-file').allInnerTexts()).toEqual(['平面图.pdf', '立面图.pdf'])
  const [download] = await Promise.all([page.waitForEvent('download'), button('立面图.pdf').click()])
  expect(readFileSync(await download.path(), 'utf8')).toBe('立面图.pdf的内容')
})

test('where nothing can be entered, an attachment opens while a look-up still fills the form', async () => {
  const page = await app.signedIn()
  const reply = (data: unknown) => ({ json: { code: 200, data } })
  const place = {
    gototype: '1',
    requestid: 'r',
    formpath: '/pages/flow/views/uf_assetreqpurch/w_8a8ad0944c6901a3014c69e5e5573e65',
    formlayoutid: '8a8acee26db8bf9f016dbf34fe892baf',
  }
  await page.route('**/getFlowFormlayoutInfo', route => route.fulfill(reply(place)))
  await page.route('**/getBusinessInfo', async route =>
    route.fulfill(reply({ uf_assetreqpurch: [{ id: 'm', requestid: 'r', attach: 'f' }] })),
  )
  const file = { id: 'f', objname: '报价.pdf', downloadurl: `${app.origin}/quotation.pdf` }
  await page.route('**/getAttachByIds', route => route.fulfill(reply([file])))
  // A handler that does nothing leaves the call unanswered, so the form is still being filled when
  // the file is tapped.
  await page.route('**/getTableRecordsBySql', () => {})
  await page.evaluate(address => (location.hash = address), `${place.formpath}?requestid=r&currentnode=n`)
  // The request for the file's address is proof enough that it opens; its answer doesn't matter
  // here.
  await Promise.all([page.waitForRequest(file.downloadurl), topOf(page).getByRole('button', { name: '报价.pdf' }).click()])
})
