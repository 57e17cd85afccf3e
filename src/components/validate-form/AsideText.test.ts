import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import type { Item } from '@/flow/definition/items'
import type { Sheet } from '@/flow/opened/sheet'
import AsideText from './AsideText.vue'

const id = '402881e70bc70ed1010bc75e0361000f'
it.each<[Item['type'], value: string, name: string, shown: string]>([
  ['text', '甲<乙', '', '退回前：甲<乙'],
  ['browser', id, '赊销协议', '退回前：赊销协议'],
  ['html', '<p>价格&lt;<b>成本</b></p><p>请&nbsp;核对</p>', '', '退回前：价格<成本 请 核对'],
  ['singleRow', '<a href="/a">门店资料</a>', '', '退回前：门店资料'],
  ['html', '<p><img src="/a.png"></p>', '', ''],
  ['browser', id, '', ''],
  ['uploadFile', `${id},${id}`, '', ''],
])('beside a field of type %s that held "%s" named "%s" stands "%s"', (type, value, name, shown) => {
  const claims = { aside: () => ({ words: '退回前', values: { f: value, f_name: name } }) }
  const props = { item: { key: 'f', label: '', type }, record: {}, sheet: { claims } as unknown as Sheet }
  expect(mount(AsideText, { props }).text()).toBe(shown)
})
