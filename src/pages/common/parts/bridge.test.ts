import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ref } from 'vue'
import { scriptPhone } from '@/device/scripted'
import type { WebView, WebViewSettings } from '@/device/types'
import { thisPage } from '@/runtime/page'
import { newPage, type Page, tell } from '@/runtime/stack'
import { useBridge } from './bridge'
import { stampedLines, stampedSize } from './stamp'
import { useWebView } from './webView'

const done = vi.hoisted(() => [] as unknown[][])
vi.mock('@/config', async original => ({
  appConfig: {
    ...(await original<{ appConfig: object }>()).appConfig,
    veltomoaPath: 'https://oa.example/portal',
    webHosts: ['bi.example', 'https://bpm.example:8443'],
    downloadPath: 'http://files.example/download',
  },
}))
vi.mock('@/runtime', async original => ({
  ...(await original<object>()),
  isOnTop: () => true,
  navigateBack: () => done.push(['close']),
  toast: (message: string) => done.push([message]),
  banner: (message: string) => done.push([message]),
  notify: (_: string, notice: object) => done.push(['handled', notice]),
  navigateTo: async (url: string, data: object) => done.push([url, data]),
}))
vi.mock('@/utils/files', async original => ({ ...(await original<object>()), downloadFile: (url: string) => done.push(['file', url]) }))

enableAutoUnmount(afterEach)
beforeEach(() => void (done.length = 0))

function open(query: Record<string, string> = {}): { page: Page; post(data: unknown, origin?: string, source?: object): void } {
  const page = newPage({ route: 'web', query }, {}, { requestid: 'r1' })
  const frame = { contentWindow: { postMessage: (...words: unknown[]) => done.push(['answer', ...words]) } }
  mount({ setup: () => useBridge(page, () => frame as unknown as HTMLIFrameElement), render: () => null })
  const post = (data: unknown, origin = 'https://oa.example', source: any = frame.contentWindow) =>
    dispatchEvent(Object.assign(new Event('message'), { data, origin, source }))
  return { page, post }
}
const handled = ['handled', { requestid: 'r1' }]

test.each([
  ['back', { action: 'back' }, [['close']]],
  ['a submission', { action: 'flowSubmit', msg: 'backFlow' }, [['已退回！'], handled, ['close']]],
  ['the first of several', [{ action: 'flowSubmit' }, { action: 'back' }], [['提交完成！'], handled, ['close']]],
  ['a file', { action: 'downloadFile', msg: 'https://a.example/b.pdf' }, [['file', 'https://a.example/b.pdf']]],
  ['a file that is none', { action: 'downloadFile', msg: 'javascript:alert(1)' }, [['下载链接错误，无法查看']]],
  [
    'a file of the download server',
    { action: 'downloadFile', msg: 'http://files.example/b.pdf' },
    [['file', 'http://files.example/b.pdf']],
  ],
  ['another file over plain http', { action: 'downloadFile', msg: 'http://files.example:81/b.pdf' }, [['下载链接错误，无法查看']]],
  [
    'a further page',
    { action: 'goto3Url', url: 'https://a.example/', title: 't' },
    [['/pages/common/H5?name=t', { url: 'https://a.example/', requestid: undefined }]],
  ],
  ['an unsafe page', { action: 'goto3Url', url: 'http://a.example/', title: 't' }, []],
  [
    'a picture for a foreign storage',
    { action: 'uploadImgToOss', OSSCfg: { host: 'https://a.example', dir: 'd' }, callback: 'shown' },
    [['answer', { callback: 'shown', data: { status: 'failed', url: '', name: '' } }, 'https://oa.example']],
  ],
  [
    'a callback that is more than a name',
    { action: 'uploadImgToOss', OSSCfg: { host: 'https://a.example', dir: 'd' }, callback: 'eval(1)' },
    [],
  ],
  ['anything else', { action: 'toString' }, []],
  ['nothing', undefined, []],
])('the web page posts %s', async (_, message, effects) => {
  open().post(message)
  await flushPromises()
  expect(done).toEqual(effects)
})

test('on a phone the function that the web page named is called with the result', async () => {
  const call = vi.fn()
  const openWebView = vi.fn<(address: string, settings: WebViewSettings) => WebView>(address => ({ address, call, close() {} }))
  scriptPhone({ openWebView })
  const page = newPage({ route: 'web', query: {} }, {})
  const setup = () => useWebView(page, 'https://oa.example/', ref(false))
  mount({ setup, render: () => null }, { global: { provide: { [thisPage]: page } } })
  tell(page, 'show')
  const { received } = openWebView.mock.calls[0]![1]
  received({ action: 'uploadImgToOss', baseCfg: { name: 'front' }, OSSCfg: { host: 'https://a.example', dir: 'd' }, callback: 'shown' })
  await flushPromises()
  expect(call.mock.calls).toEqual([['shown', { status: 'failed', url: '', name: 'front' }]])
})

test('a page of the BPM system stays open; a title is shown', () => {
  const { page, post } = open({ isBPM: '1' })
  post({ action: 'flowSubmit' })
  post({ action: 'setTitle', msg: '任务' })
  expect(done).toEqual([['提交完成！'], handled])
  expect(page.title).toBe('任务')
})

test.each([
  ['https://bi.example', true],
  ['https://bpm.example:8443', true],
  ['https://bpm.example', false],
  ['https://bi.example:8443', false],
  ['https://oa.example:8443', false],
  ['http://oa.example', false],
])('a page of %s is heard: %s', (origin, heard) => {
  open().post({ action: 'back' }, origin)
  expect(done).toEqual(heard ? [['close']] : [])
})

test('nobody else is heard', () => {
  const { post } = open()
  post({ action: 'back' }, 'https://elsewhere.example')
  post({ action: 'back' }, 'null')
  post({ action: 'back' }, undefined, window)
  expect(done).toEqual([])
})

test('how a picture is stamped', () => {
  const sizes = [
    [400, 300],
    [1000, 800],
    [300, 800],
  ].map(([width, height]) => Object.values(stampedSize(width!, height!)))
  expect(sizes).toEqual([
    [400, 300],
    [500, 400],
    [500, 1333],
  ])
  expect(stampedLines(['a', '', 'c'])).toEqual([
    { text: 'c', up: 20 },
    { text: 'a', up: 50 },
  ])
  expect([stampedLines('a').length, stampedLines().length]).toEqual([1, 0])
})
