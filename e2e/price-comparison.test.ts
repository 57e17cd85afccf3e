/*
 * Takes a request that compares five offers through its decision: adopt the proposal of one level,
 * change two ticks, submit, and open it again. The prices follow the ticks at once and must be the
 * same after they were stored. The request is picked by its node, since the final rows can be
 * ticked there.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { idFrom } from '../gateway/make/chance'
import { App, chooseWorkflow, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

/** The node at which the final choice is ticked in the grid. */
const deciding = idFrom('uf_stock_ratess', '8a8ad0944107fdbb01410a79a0634621')

test('five offers stand side by side; a level is adopted, a tick changed, and both are stored with their prices', async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  await page.evaluate(() => (location.hash = '#/pages/flow/flowList?type=1'))
  await top.locator('.flow-item').first().waitFor()
  // The unfiltered list is asked for under the same name; the workflowid in the body tells the
  // filtered one apart.
  const listed = page.waitForResponse(response => response.url().endsWith('TodoList') && !!response.request().postDataJSON().workflowid)
  await chooseWorkflow(page, '比价单多对多')
  const requests: { currentnode: string }[] = (await (await listed).json()).data
  // The rows stand in the order of the answer, so the index in the data is also that of the row.
  const place = requests.findIndex(({ currentnode }) => currentnode === deciding)
  await top.locator('.flow-item').nth(place).click()

  const line = (label: string) => top.getByRole('row').filter({ has: page.getByRole('rowheader', { name: label }) })
  // Offers count from 0: the fifth is 4.
  const box = (label: string, offer: number) => line(label).getByRole('checkbox').nth(offer)
  const prices = () => line('选定价').getByRole('cell').allInnerTexts()
  await box('最终选海运', 4).waitFor()
  const address = page.url()
  expect(await top.locator('.across').evaluate(grid => grid.scrollWidth - grid.clientWidth)).toBe(0)
  expect(await box('部长选汽运', 0).isDisabled()).toBe(true)

  await top.getByRole('button', { name: '同意采购员' }).tap()
  await expect.poll(prices).toEqual(['16.20', '17.10', '7.45', '7.50', '12.90'])
  // Ticking sea for the fifth offer moves its price from 12.90 to 12.75. The next tap takes the
  // road tick off the third, whose price goes from 7.45 to 7.60.
  await box('最终选海运', 4).tap()
  await box('最终选汽运', 2).tap()
  const chosen = ['16.20', '17.10', '7.60', '7.50', '12.75']
  await expect.poll(prices).toEqual(chosen)

  await top.getByRole('tab', { name: '审批' }).click()
  await top.getByRole('button', { name: '提交', exact: true }).click()
  await page.getByText('提交完成！').waitFor()

  // Without the blank page between, an address that differs in its hash alone would not load the
  // app anew.
  await page.goto('about:blank')
  await page.goto(address)
  await expect.poll(prices).toEqual(chosen)
  const ticks = (label: string) => Promise.all(chosen.map((_, offer) => box(label, offer).isChecked()))
  expect(await ticks('最终选汽运')).toEqual([false, false, false, false, false])
  expect(await ticks('最终选海运')).toEqual([true, false, false, false, true])
})
