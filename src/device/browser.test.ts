import { expect, it, vi } from 'vitest'
import { browser } from './browser'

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
