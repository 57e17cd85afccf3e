import { type App, topOf } from '../app'
import { quantile } from './quantile'
import { watchScripts } from './scripts'

/** What the customer map adds to the app's scripts, and how it pans over the whole screen with all customers of the largest city. */
export async function storeMap(app: App) {
  const page = await app.signedIn()
  const top = topOf(page)
  // What the home page loads ahead of need is not the map's.
  await page.waitForTimeout(3000)
  const scripts = watchScripts(page)
  await page.evaluate(() => (location.hash = '#/pages/workArea/CRMStore/index2'))
  await top.getByRole('img', { name: '分布图' }).waitFor()
  const kilobytes = scripts.take()

  await top.getByRole('button', { name: '客户地图' }).click()
  const markers = Number(await top.locator('[data-markers]:not([data-markers="0"])').getAttribute('data-markers'))
  await top.getByRole('button', { name: '全屏地图' }).click()
  await top.locator('.full-map').waitFor()
  // Far enough out for all of them to be drawn.
  for (let step = 0; step < 3; step++) {
    await top.getByRole('button', { name: '缩小' }).click()
    await page.waitForTimeout(500)
  }

  await page.evaluate(`
    globalThis.frames_ = []
    const next = time => requestAnimationFrame(then => (frames_.push(then - time), next(then)))
    requestAnimationFrame(next)
  `)
  const pane = top.locator('.leaflet-map-pane')
  const finger = await page.context().newCDPSession(page)
  for (const way of [1, -1, -1, 1, 1, -1]) {
    const before = await pane.getAttribute('style')
    const touch = (type: 'touchStart' | 'touchMove', step: number) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 195 + way * step * 3, y: 420 + way * step * 4 }] })
    await touch('touchStart', 0)
    for (let step = 1; step <= 40; step++) await touch('touchMove', step)
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    if ((await pane.getAttribute('style')) === before) throw new Error('the map did not move')
  }
  const frames = await page.evaluate<number[]>('frames_')
  await page.context().close()
  return { kilobytes, markers, rate: (1000 * frames.length) / frames.reduce((sum, time) => sum + time), slow: quantile(frames, 0.95) }
}
