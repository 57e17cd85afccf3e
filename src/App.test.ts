/*
 * Checks that dialogs, the line across the top and the action sheet still show the right words
 * after a translating browser has swapped their text nodes for elements. Each test opens
 * something, waits for its text, translates the page and presses a button, then opens the next
 * with other words. That second opening is the proof, as text written into a node no longer in the
 * page would not show.
 */
import { mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { expect, it, vi } from 'vitest'
import App from './App.vue'
import { actionSheet, banner, dialog } from './runtime/dialogs'

/** A browser that translates the page puts elements of its own in the place of each text. */
function translate() {
  // All texts are gathered before any is replaced: a walker standing on a node that was taken out
  // would find nothing after it.
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  const found: Text[] = []
  while (texts.nextNode()) found.push(texts.currentNode as Text)
  for (const text of found.filter(({ data }) => data.trim())) {
    const font = document.createElement('font')
    font.textContent = text.data
    text.replaceWith(font)
  }
}
const shows = (kind: string, text: string) => vi.waitFor(() => expect(document.querySelector(kind)?.textContent).toBe(text))
const press = (button: string) => document.querySelector<HTMLElement>(button)!.click()

it('on a translated page, too, a dialog asks what it is opened for', async () => {
  const first = dialog({ message: '确认删除?', title: '删除', cancel: true })
  await shows('.van-dialog', '删除确认删除?取消确定')
  translate()
  press('.van-dialog__cancel')
  expect(await first).toBe(false)
  const second = dialog({ message: '确认退回?', confirmText: '退回', cancel: '不退回' })
  await shows('.van-dialog', '提示确认退回?不退回退回')
  press('.van-dialog__confirm')
  expect(await second).toBe(true)
})

it('on a translated page, too, a line across the top and a sheet say what they are shown for', async () => {
  mount(App, { global: { plugins: [createPinia()] }, attachTo: document.body })
  banner('提交完成！')
  const first = actionSheet(['拍照', '相册'])
  await shows('.van-notify', '提交完成！')
  await shows('.van-action-sheet', '拍照相册取消')
  translate()
  press('.van-action-sheet__item')
  expect(await first).toBe(0)
  banner('已退回！', 'error')
  void actionSheet(['高德地图', '百度地图'])
  // The first message is still up, so the second joins it on a new line.
  await shows('.van-notify', '提交完成！\n已退回！')
  await shows('.van-action-sheet', '高德地图百度地图取消')
})
