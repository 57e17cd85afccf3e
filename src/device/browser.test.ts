/*
 * Tries out a browser's device services with a simulated network and clock: how downloads are
 * named and given up, how reloads are held back, how long a file input lives and when an upload
 * ends. Tests about time switch to fake timers before the call under test, so that minutes pass at
 * once, and then look at how the call ended. Uploads go in through the app's own request function,
 * down to a simulated XMLHttpRequest.
 */
import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'
import { afterEach, expect, it, vi } from 'vitest'
import { api, request } from '@/utils/request'
import { browser } from './browser'

// The test of the file input waits on real timeouts, which would never fire on a fake clock left
// over from an earlier test.
afterEach(() => void vi.useRealTimers())

it('a file that comes without a name is called as its address says', async () => {
  vi.stubGlobal('fetch', async () => new Response('text'))
  const names: string[] = []
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    names.push(this.download)
  })
  // The slash in the query must not count: the name is the decoded end of the path alone.
  await browser.openFile('/files/7/%E6%8A%A5%E4%BB%B7.pdf?sign=a/b')
  await browser.openFile('https://a.example/7', '合同.pdf')
  expect(names).toEqual(['报价.pdf', '合同.pdf'])
})

it('loads the app anew once for what happens in one moment', () => {
  vi.useFakeTimers()
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {})
  browser.restart()
  browser.restart()
  expect(reload).toHaveBeenCalledTimes(1)
  // It was called off, or got no answer.
  vi.advanceTimersByTime(2000)
  // By now 2000 ms have passed since the first call, more than the 1000 ms within which further
  // calls are dropped.
  browser.restart()
  expect(reload).toHaveBeenCalledTimes(2)
})

it.each([
  ['does not begin', 0, 'failed'],
  ['stands still halfway', 2, 'failed'],
  ['takes minutes', 12, 'shown'],
])('a download that %s is given up only when nothing more comes, so that it can be tried again', async (_, parts, end) => {
  vi.useFakeTimers()
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {})
  vi.stubGlobal('fetch', async (_url: string, { signal }: RequestInit) => {
    // Settles only by failing, on abort: with no parts it is the whole reply, otherwise it breaks
    // the stream off, as a real fetch would.
    const aborted = new Promise<never>((_resolve, fail) => signal!.addEventListener('abort', () => fail(new Error('aborted'))))
    if (!parts) return aborted
    const start = (stream: ReadableStreamDefaultController) => {
      // Twelve parts come at 0 to 220 s and the stream closes at 240 s; two parts end at 20 s, and
      // silence follows.
      for (let part = 0; part < parts; part++) setTimeout(() => stream.enqueue(new Uint8Array(1000)), part * 20_000)
      if (end === 'shown') setTimeout(() => stream.close(), parts * 20_000)
      aborted.catch(fault => stream.error(fault))
    }
    return new Response(new ReadableStream({ start }))
  })
  let ended = ''
  void browser.openFile('/files/7').then(
    () => (ended = 'shown'),
    () => (ended = 'failed'),
  )
  await vi.advanceTimersByTimeAsync(12 * 20_000)
  expect(ended).toBe(end)
})

it('holds the file input while its dialog is open, which WebKit would forget', async () => {
  let input: WeakRef<HTMLInputElement> | undefined
  const click = HTMLInputElement.prototype.click
  // A spy would hold it.
  HTMLInputElement.prototype.click = function () {
    input = new WeakRef(this)
  }
  // Not awaited: without a change or cancel event it never settles.
  void browser.chooseFiles()
  HTMLInputElement.prototype.click = click
  setFlagsFromString('--expose-gc')
  // The flag reaches only contexts made after it was set, so the collector is fetched from a new
  // one.
  const collect = runInNewContext('gc') as () => void
  for (let turn = 0; turn < 3; turn++) {
    // A weak reference keeps its target alive until the current job ends, so each collection needs
    // a fresh turn.
    await new Promise(resolve => setTimeout(resolve, 10))
    collect()
  }
  expect(input?.deref()).toBeDefined()
})

it.each([
  ['arrives, however long it takes', 40, 10_000, 'stored'],
  ['fails when nothing moves any more', 3, 10_000, 'failed'],
  ['arrives although its last two megabytes leave the phone unseen', 1, 100_000, 'stored'],
])('an upload %s', async (_, steps, stepTime, end) => {
  vi.useFakeTimers()
  class Line extends EventTarget {
    upload = new EventTarget()
    status = 0
    responseText = ''
    open() {}
    setRequestHeader() {}
    abort() {
      // The status stays 0 here, which tells this end from an arrival.
      this.dispatchEvent(new Event('loadend'))
    }
    send() {
      const progress = new ProgressEvent('progress', { loaded: stepTime > 30_000 ? 2_000_000 : 0 })
      for (let step = 0; step <= steps; step++) setTimeout(() => this.upload.dispatchEvent(progress), step * stepTime)
      if (end === 'stored') setTimeout(() => this.arrive(), steps * stepTime)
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
  await vi.advanceTimersByTimeAsync(steps * stepTime - 1)
  expect(ended).toBe('')
  // Brings the clock to 60 s in the failing row, 30 s after its last progress event at 30 s.
  await vi.advanceTimersByTimeAsync(30_001)
  expect(ended).toBe(end)
})
