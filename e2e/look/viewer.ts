import { basename } from 'node:path'
import type { Page } from 'playwright-core'
import { topOf } from '../app'
import { flawsOf } from './flaws'

/** Lets a signed-in phone open one form after another, take a picture of its whole length, and tell what is wrong. */
export async function viewer(page: Page) {
  const screen = page.viewportSize()!
  const side = topOf(page).locator('.flow-side').first()
  const calls = new Set<unknown>()
  let errors: string[] = []
  page.on('pageerror', ({ message }) => errors.push(message))
  page.on('console', message => message.type() === 'error' && errors.push(message.text()))
  page.on('request', request => {
    calls.add(request)
    if (request.url().endsWith('/reportError')) errors.push(`reported: ${request.postData()?.slice(0, 300)}`)
  })
  page.on('requestfailed', request => calls.delete(request))
  page.on('requestfinished', request => calls.delete(request))
  page.on('response', async response => {
    if (!response.url().includes('/api/')) return
    const { code = 200, msg } = await response.json().catch(() => ({}))
    if (code !== 200) errors.push(`${basename(response.url())}: ${msg}`)
  })
  await page.emulateMedia({ reducedMotion: 'reduce' })

  /** How much of the form lies below the screen, once no call is on its way and no row is still to be drawn. */
  async function hiddenHeight() {
    let [before, height] = [-1, 0]
    for (let turn = 0; turn < 100 && (calls.size || height !== before); turn++) {
      await page.waitForTimeout(40)
      before = turn ? height : -1
      height = await side.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)
    }
    return height
  }

  return async (address: string, path: string): Promise<string[]> => {
    // A fresh start: no dialog or toast of the last request stays.
    await page.goto('about:blank')
    await page.setViewportSize(screen)
    calls.clear()
    errors = []
    await page.goto(address)
    await page.addStyleTag({ content: '* { content-visibility: visible !important }' })
    const opened = side.locator('.form:not(.form-filling), .form-failed').first()
    if (await opened.waitFor({ state: 'attached', timeout: 15_000 }).catch(() => 'late')) {
      errors.push(`the form did not open: ${(await page.locator('body').innerText()).slice(-100)}`)
    } else {
      await page.setViewportSize({ ...screen, height: screen.height + (await hiddenHeight()) })
      errors.push(...(await side.evaluate(flawsOf)))
    }
    await page.screenshot({ path, scale: 'css', animations: 'disabled' })
    return [...new Set(errors)]
  }
}
