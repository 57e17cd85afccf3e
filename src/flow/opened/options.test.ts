import { expect, it, vi } from 'vitest'
import { beside, cascade, defineForm, field } from '..'
import { offeredBy } from '../definition/items'
import { openLayout, silence } from '../testing'

const form = defineForm('uf_choices', {
  title: field.text('标题'),
  verdict: field.select('结论', beside('pass')),
  narrowed: field.checks('复核结论', beside('pass')),
  own: field.select('等级', beside('high')),
  closed: field.select('类别', beside('plain')),
}).workflow('workflow', '评审', {
  review: {
    edit: ['title', 'verdict', 'narrowed', 'own'],
    doAfterGetData({ narrowOptions, setOptions }) {
      narrowOptions('narrowed', ['fail'])
      setOptions('own', [{ id: 'low', objname: '低' }])
    },
  },
})
const options = [
  // Ids and texts may have blanks up to the length of their columns.
  { known: 'pass  ', id: 'pass  ', objname: '通过  ' },
  { known: 'high', id: 'high', objname: '高' },
  { known: 'pass', id: 'fail', objname: '不通过' },
]

it('asks once for what stands beside the known options of open choices, and leaves the last word to rules', async () => {
  const optionsBeside = vi.fn<() => object[]>(() => options)
  const { page, edit } = await openLayout(form, 'review', { lookups: { optionsBeside } })
  await edit({ verdict: 'pass' })
  const offered = ['verdict', 'narrowed', 'own'].map(key => offeredBy(page.sheet.item(key)).map(({ id }) => id))
  expect(offered).toEqual([['pass', 'fail'], ['fail'], ['low']])
  expect(optionsBeside.mock.calls).toEqual([[['pass', 'high']]])
})

it('is not held up by options that do not come, and asks for them again', async () => {
  const optionsBeside = vi.fn<() => object[]>(() => {
    throw new Error('refused')
  })
  const { page, edit } = await openLayout(form, 'review', { lookups: { optionsBeside } })
  expect([page.status, page.scheduler.unfinished, page.sheet.item('verdict').list]).toEqual(['ready', [], undefined])
  optionsBeside.mockReturnValue(options)
  await edit({ title: '包装' })
  expect(page.sheet.item('verdict').list).toHaveLength(2)
})

it('offers a tree level by level under a cascade, and whole without one', async () => {
  const places = defineForm('uf_places', {
    province: field.select('省份', 'areas'),
    city: field.select('城市', 'areas'),
    store: field.select('门店', 'stores'),
    origin: field.select('产地', 'areas'),
  }).workflow('workflow', '地点', {
    place: { edit: ['province', 'city', 'store', 'origin'], watchers: { province: cascade('province', ['city', 'store']) } },
  })
  const endpoints = {
    getBusinessSelectCodeInfo: () => ({ areas: [{ id: 'jiangsu' }, { id: 'suzhou', pid: 'jiangsu  ' }], stores: [{ id: 'first' }] }),
    getUnderSelectCodeInfoByPidList: () => ({ jiangsu: [{ id: 'suzhou  ' }] }),
  }
  const { page, edit } = await openLayout(places, 'place', { endpoints })
  const offered = (key: string) => offeredBy(page.sheet.item(key)).map(({ id }) => id)
  expect(['province', 'city', 'store', 'origin'].map(offered)).toEqual([['jiangsu'], [], ['first'], ['jiangsu', 'suzhou']])
  await edit({ province: 'jiangsu' })
  expect(offered('city')).toEqual(['suzhou'])
})

it('asks again for options under a choice that fail to come, and sends nobody to the computer for them', async () => {
  const places = defineForm('uf_places', {
    province: field.select('省份', 'areas'),
    city: field.select('城市', 'areas'),
    note: field.text('备注'),
  }).workflow('workflow', '地点', { place: { edit: ['province', 'city!'], watchers: { province: cascade('province', 'city') } } })
  const main: Record<string, string> = {}
  let fails = true
  const getUnderSelectCodeInfoByPidList = async () => (fails ? Promise.reject(silence) : { jiangsu: [{ id: 'suzhou' }] })
  const { page, edit, submit, said } = await openLayout(places, 'place', { main, endpoints: { getUnderSelectCodeInfoByPidList } })
  await edit({ province: 'jiangsu' })
  expect([await submit(), said]).toEqual([false, ['请选择城市']])
  await edit({ province: '' })
  fails = false
  await page.loadLists()
  expect(offeredBy(page.sheet.item('city'))).toEqual([])
  fails = true
  await edit({ province: 'jiangsu' })
  fails = false
  await page.loadLists()
  expect(offeredBy(page.sheet.item('city'))).toEqual([{ id: 'suzhou' }])

  // Nor is his choice lost when the request is opened anew without them.
  await edit({ city: 'suzhou' })
  fails = true
  main.note = '别人的'
  expect([await submit(), said.at(-1)]).toEqual([false, '表单数据未能完整加载，请稍后再试'])
  fails = false
  expect([await submit(), await submit(), page.sheet.formData.city]).toEqual([false, true, 'suzhou'])
})
