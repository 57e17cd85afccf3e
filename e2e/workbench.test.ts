import { afterAll, beforeAll, expect, test } from 'vitest'
import { App, topOf } from './app'

let app: App
beforeAll(async () => (app = await App.start()))
afterAll(() => app?.stop())

test('every tool of the workbench leads to a page that shows something', { timeout: 180_000 }, async () => {
  const page = await app.signedIn()
  const top = topOf(page)
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  page.on('request', request => request.url().endsWith('/reportError') && faults.push(request.postData()!))
  await page.getByRole('navigation').getByText('工作台').click()
  const tools = top.locator('.work-category .single-icon')
  // The app's own few stand there until the gateway's list has come.
  await expect.poll(() => tools.count()).toBeGreaterThan(40)
  const names = await tools.allInnerTexts()

  for (const [n, name] of names.entries()) {
    await tools.nth(n).click()
    await expect.poll(() => page.url(), { message: name }).not.toContain('workArea/workArea')
    const shows = async () => (await top.locator('iframe, .page-body img').count()) || (await top.innerText()).length > name.length + 6
    await expect.poll(shows, { message: name }).toBeTruthy()
    await page.goBack()
    await tools.first().waitFor()
  }
  expect(faults).toEqual([])
})
