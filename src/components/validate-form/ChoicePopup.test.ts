import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { Popup } from 'vant'
import { afterEach, expect, it, vi } from 'vitest'
import { cascade, defineForm, field } from '@/flow'
import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'
import { openLayout } from '@/flow/testing'
import ChoicePopup from './ChoicePopup.vue'
import ValidateForm from './ValidateForm.vue'

vi.mock('@/runtime', async original => ({ ...(await original<object>()), onHide() {} }))
vi.useFakeTimers({ now: new Date('2026-03-10T14:20:00+08:00'), toFake: ['Date'] })
enableAutoUnmount(afterEach)

async function choose(item: Item, record: Values, ...buttons: string[]) {
  const popup = mount(ChoicePopup, { props: { item, record }, global: { stubs: { teleport: true } } })
  for (const name of buttons) {
    await flushPromises()
    await popup
      .findAll('button')
      .find(button => button.text() === name)!
      .trigger('click')
  }
  // Without pictures the sheet does not slide away.
  popup.getComponent(Popup).vm.$emit('closed')
  return popup.emitted<[Values?]>('done')![0]![0]
}

const time = { key: 'end', label: '结束时间', type: 'time', fieldtype: 'DateTime', after: 'begin' } as const
const date = { ...time, type: 'date', fieldtype: 'Date' } as const

it.each<[string, Item, object, string]>([
  ['the time at which its span starts', time, { begin: '2026-04-02 08:30', end: '' }, '2026-04-02 08:30'],
  ['the day on which its span starts', date, { begin: '2026-04-02' }, '2026-04-02'],
  ['today, while nothing is chosen', date, { begin: '', end: '' }, '2026-03-10'],
  ['what was chosen before', date, { begin: '2026-04-02', end: '2026-04-03' }, '2026-04-03'],
  ['the start that was moved behind it', date, { begin: '2026-04-02', end: '2026-03-11' }, '2026-04-02'],
])('the choice of an end opens at %s', async (_, item, record, chosen) => {
  expect(await choose(item, record, ...(item === time ? ['下一步'] : []), '确定')).toEqual({ end: chosen })
})

const list = [
  { id: 'a', objname: '甲' },
  { id: 'b', objname: '乙' },
]
it.each<[string, Item['type'], string[], string | undefined]>([
  ['another option is taken', 'selector', ['乙'], 'b'],
  ['the ticked one stays when it is tapped to go on with it', 'selector', ['甲'], undefined],
  ['a choice is taken back below the list', 'selector', ['清除'], ''],
  ['several are taken together', 'checkbox', ['乙', '确定'], 'a,b'],
])('%s', async (_, type, buttons, chosen) => {
  const values = await choose({ key: 'kind', label: '类别', type, list }, { kind: 'a', kind_name: '甲' }, ...buttons)
  expect(values?.kind).toBe(chosen)
})

it('of several choices, one that is offered no longer stays until it is taken back, or stood under another option', async () => {
  const form = defineForm('uf_sites', { province: field.select('省份', 'areas'), sites: field.checks('工厂', 'sites') }).workflow(
    'workflow',
    '工厂',
    { one: { edit: ['province', 'sites'], watchers: { province: cascade('province', 'sites') } } },
  )
  const { page, formData, edit } = await openLayout(form, 'one', {
    main: { province: 'p', sites: 'a,old', sites_name: '甲,Resin Co., Ltd' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => ({ p: list, q: list }) },
  })
  const item = () => page.sheet.item('sites')
  expect(await choose(item(), formData, '确定')).toEqual({ sites: 'a,old', sites_name: '甲,Resin Co., Ltd' })
  expect(await choose(item(), formData, 'Resin Co., Ltd', '确定')).toEqual({ sites: 'a', sites_name: '甲' })
  await edit({ province: 'q' })
  expect(await choose(item(), formData, '确定')).toEqual({ sites: 'a', sites_name: '甲' })
})

it('shows the options of a line as they are by now, also when they come or change while it is open', async () => {
  const form = defineForm('uf_sites', {
    lines: field.table('工厂', { area: field.text('地区'), kind: field.select('类别', 'kinds') }),
  }).workflow('workflow', '工厂', {
    one: {
      edit: ['lines.area', 'lines.kind'],
      watchers: { 'lines.area': (page, row) => page.narrowOptions('lines.kind', row.area ? ['b'] : undefined, row) },
    },
  })
  let isRefused = true
  const getBusinessSelectCodeInfo = () => {
    if (isRefused) throw new Error('refused')
    return { kinds: list }
  }
  const { page, formData, edit } = await openLayout(form, 'one', {
    tables: { lines: [{ id: 'line' }] },
    endpoints: { getBusinessSelectCodeInfo },
  })
  isRefused = false
  const props = { items: page.sheet.items, formData, page }
  const view = mount(ValidateForm, { props, global: { stubs: { teleport: true } } })
  await vi.waitFor(() => view.get('[aria-label="类别"]').trigger('click'))
  const offered = () => view.findAll('.choice li').map(option => option.text())
  await vi.waitFor(() => expect(offered()).toEqual(['甲', '乙']))
  await edit({ area: '华东' }, formData.lines[0])
  expect(offered()).toEqual(['乙'])
})
