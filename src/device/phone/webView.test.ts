import { runInNewContext } from 'node:vm'
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { downloadFile } from '@/utils/files'
import { scriptPhone } from '../scripted'
import { connectWebView, openWebView } from './webView'

const calls: [string, any][] = []
const listeners: Record<string, (event: any) => void> = {}
vi.mock('@capgo/inappbrowser', () => {
  const record = (name: string) => async (options: object) => void calls.push([name, options])
  return {
    InAppBrowser: {
      addListener: async (event: string, listener: () => void) => (listeners[event] = listener),
      ...Object.fromEntries(['openWebView', 'close', 'executeScript'].map(name => [name, record(name)])),
    },
  }
})

beforeAll(connectWebView)
beforeEach(async () => {
  vi.useFakeTimers()
  listeners.closeEvent!({})
  await vi.runAllTimersAsync()
  calls.length = 0
})

/** What a page of this address makes of the script: what it hands on, given messages from itself and from a frame in it. */
function bridged(address: string, script: string) {
  const heard: any[] = []
  const page = {}
  const listen = (_: string, listener: (event: object) => void) => {
    for (const source of [page, {}]) listener({ source, data: { action: 'back' } })
    listener({ source: page, data: 'other' })
  }
  const mobileApp = { postMessage: ({ detail }: any) => heard.push(detail) }
  runInNewContext(`${script};${script}`, { location: new URL(address), window: page, addEventListener: listen, mobileApp })
  return heard
}

const scripts = (): string[] => calls.filter(([name]) => name === 'executeScript').map(([, { code }]) => code)
function bridgeFor(origins: string[]) {
  open('https://oa.example/', origins)
  listeners.browserPageLoaded!({})
  return scripts().at(-1)!
}

it('only pages of known origins are heard, frames in them are not', () => {
  const script = bridgeFor(['https://oa.example', 'https://bi.example:8443', 'http://oa.example'])
  const once = [{ key: expect.any(String), data: { action: 'back' } }]
  expect(bridged('https://oa.example/form', script)).toEqual(once)
  expect(bridged('https://bi.example:8443/', script)).toEqual(once)
  expect(bridged('https://oa.example:8443/', script)).toEqual([])
  expect(bridged('https://elsewhere.example/', script)).toEqual([])
  expect(bridged('http://oa.example/', script)).toEqual([])
  expect(bridged('https://oa.example/', bridgeFor([]))).toEqual([])
})

function open(address: string, origins = ['https://oa.example']) {
  const done: unknown[] = []
  const settings = {
    title: '',
    reload: true,
    origins,
    received: (data: unknown) => done.push(data),
    closed: () => done.push('closed'),
  }
  return { view: openWebView(address, settings), done }
}
const opened = () => calls.filter(([name]) => name === 'openWebView').map(([, { url }]) => url)

it('a message counts with the key of the page on top', async () => {
  const { done } = open('https://oa.example/')
  await vi.runAllTimersAsync()
  listeners.browserPageLoaded!({})
  const key = /key: '(\w+)'/.exec(calls.at(-1)![1].code)![1]
  listeners.messageFromWebview!({ detail: { key: 'guessed', data: 1 } })
  listeners.messageFromWebview!({ action: 'back' })
  listeners.messageFromWebview!({ detail: { key, data: 2 } })
  expect(done).toEqual([2])
})

it('a further page waits until the first has gone, and nobody is told that he closed it', async () => {
  const first = open('https://oa.example/1')
  await vi.runAllTimersAsync()
  listeners.urlChangeEvent!({ url: 'https://oa.example/1b' })
  first.view.close()
  listeners.closeEvent!({})
  const second = open('https://oa.example/2')
  await vi.advanceTimersByTimeAsync(100)
  expect(opened()).toEqual(['https://oa.example/1'])
  await vi.runAllTimersAsync()
  expect(opened()).toEqual(['https://oa.example/1', 'https://oa.example/2'])
  expect([first.view.address, first.done]).toEqual(['https://oa.example/1b', []])
  listeners.closeEvent!({})
  expect(second.done).toEqual(['closed'])
})

/** Runs the scripts that were sent so far in a page of this address. */
function runIn(address: string, window = {}) {
  for (const script of scripts()) runInNewContext(script, { location: new URL(address), window, document, setTimeout })
}

it('a result reaches the function that the page named, but no page that was opened or gone to meanwhile', () => {
  const result = { status: 'success', name: '");alert(1)//' }
  const { view } = open('https://oa.example/')
  view.call('showPicture', result)
  view.close()
  open('https://oa.example/other')
  view.call('showPicture', result)
  const showPicture = vi.fn()
  for (const address of ['https://oa.example/', 'https://elsewhere.example/']) runIn(address, { showPicture })
  expect(showPicture.mock.calls).toEqual([[result]])
})

it('a picture, the wait for it and its failure show over the web page', async () => {
  const notes = () => [...document.querySelectorAll('[id^=app-note]')].map(note => note.textContent)
  const openFile = vi.fn(() => Promise.reject(new Error('404')))
  scriptPhone({ openFile })
  const { view } = open('https://oa.example/')
  downloadFile('https://oa.example/a.png')
  runIn('https://oa.example/')
  expect([openFile.mock.calls.length, notes()]).toEqual([1, ['加载中..']])
  await vi.advanceTimersByTimeAsync(10)
  runIn('https://oa.example/')
  expect(notes()).toEqual(['下载链接错误，无法查看'])
  await vi.advanceTimersByTimeAsync(2000)
  expect(notes()).toEqual([])

  view.close()
  downloadFile('https://oa.example/a.png')
  await vi.dynamicImportSettled()
  expect(openFile).toHaveBeenCalledOnce()
})
