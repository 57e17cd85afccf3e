import { afterEach, expect, it, vi } from 'vitest'
import { api, request } from '@/utils/request'
import { browser } from './browser'

afterEach(() => void vi.useRealTimers())

it('a file that comes without a name is called as its address says', async () => {
  vi.stubGlobal('fetch', async () => new Response('text'))
  const names: string[] = []
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    names.push(this.download)
  })
  await browser.openFile('/files/7/%E6%8A%A5%E4%BB%B7.pdf?sign=a/b')
  await browser.openFile('https://a.example/7', '合同.pdf')
  expect(names).toEqual(['报价.pdf', '合同.pdf'])
})

it.each([
  ['arrives, however long it takes', 40, 'stored'],
  ['fails when nothing moves any more', 3, 'failed'],
])('an upload %s', async (_, steps, end) => {
  vi.useFakeTimers()
  class Line extends EventTarget {
    upload = new EventTarget()
    status = 0
    responseText = ''
    open() {}
    setRequestHeader() {}
    abort() {
      this.dispatchEvent(new Event('loadend'))
    }
    send() {
      for (let step = 1; step <= steps; step++) setTimeout(() => this.upload.dispatchEvent(new Event('progress')), step * 10_000)
      if (end === 'stored') setTimeout(() => this.arrive(), steps * 10_000)
    }
    arrive() {
      Object.assign(this, { status: 200, responseText: '{"code":200,"data":"stored"}' })
      this.dispatchEvent(new Event('loadend'))
    }
  }
  vi.stubGlobal('XMLHttpRequest', Line)
  let ended = ''
  const call = request(api.uploadAttach, new FormData(), { quiet: true, showLoading: false })
  void call.then(
    ({ data }) => (ended = data),
    () => (ended = 'failed'),
  )
  await vi.advanceTimersByTimeAsync(steps * 10_000 - 1)
  expect(ended).toBe('')
  await vi.advanceTimersByTimeAsync(30_001)
  expect(ended).toBe(end)
})
