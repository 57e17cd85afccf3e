import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { Popup } from 'vant'
import { afterEach, expect, it, vi } from 'vitest'
import type { Item } from '@/flow/definition/items'
import ChoicePopup from './ChoicePopup.vue'

vi.mock('@/runtime', () => ({ onHide() {} }))
vi.useFakeTimers({ now: new Date('2026-03-10T14:20:00+08:00'), toFake: ['Date'] })
enableAutoUnmount(afterEach)

const time = { key: 'end', label: '结束时间', type: 'time', fieldtype: 'DateTime', after: 'begin' } as const
const date = { ...time, type: 'date', fieldtype: 'Date' } as const

it.each<[string, Item, object, string]>([
  ['the time at which its span starts', time, { begin: '2026-04-02 08:30', end: '' }, '2026-04-02 08:30'],
  ['the day on which its span starts', date, { begin: '2026-04-02' }, '2026-04-02'],
  ['today, while nothing is chosen', date, { begin: '', end: '' }, '2026-03-10'],
  ['what was chosen before', date, { begin: '2026-04-02', end: '2026-04-03' }, '2026-04-03'],
  ['the start that was moved behind it', date, { begin: '2026-04-02', end: '2026-03-11' }, '2026-04-02'],
])('the choice of an end opens at %s', async (_, item, record, chosen) => {
  const popup = mount(ChoicePopup, { props: { item, record }, global: { stubs: { teleport: true } } })
  const press = async (name: string) => {
    await flushPromises()
    await popup
      .findAll('button')
      .find(button => button.text() === name)!
      .trigger('click')
  }
  if (item === time) await press('下一步')
  await press('确定')
  // Without pictures the sheet does not slide away.
  popup.getComponent(Popup).vm.$emit('closed')
  expect(popup.emitted('done')).toEqual([[{ end: chosen }]])
})
