import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [first, listing, third, reading] = [
  '8a8ad0a039765e1401397bcf28630e1c',
  '8a8ad0a039765e1401397bcf59e30e59',
  '8a8ad0a03d240e14013d297876e225cf',
  '8a8ad0b965dc443a0165dc752017011e',
]
const [board, measured] = ['8a8ad0205af03e28015b0d2c6d5d0f33', '8a8acee272c501bf0172c6b607f04391']
const refused = () => Promise.reject(new Error('refused'))
const open = (layout: string, main: object, lookups = {}) =>
  openLayout(form, layout, { main: { projectname: '滨江花园', area: '900', ...main }, lookups })

it.each([
  [first, {}, 'area uf_productinfo uf_repeatrecord'],
  [first, { reporttype: measured }, 'area! paintquantity uf_productinfo uf_repeatrecord'],
  [third, { suboffice: '8a8ad0a03a97ef48013aa0f353bb6764' }, 'country area uf_productinfo'],
  [listing, { reporttype: board }, 'area cptx uf_productinfo uf_productinfobw uf_projectstage uf_repeatrecord'],
])('shows what the report is about: %s %o', async (layout, main, keys) => {
  const { shown } = await open(layout, main)
  expect(shown().filter(key => !['projectname', 'reporttype', 'suboffice'].includes(key))).toEqual(keys.split(' '))
})

it('empties the area only where it can be entered again', async () => {
  const entering = await open(third, { reporttype: measured })
  expect([entering.formData.area, await entering.submit()]).toEqual(['', false])
  const passing = await open(reading, { reporttype: measured })
  expect([passing.formData.area, await passing.submit(), passing.saved]).toEqual(['900', true, []])
})

it.each([
  ['known, unknown and with markup in their names', () => [{ protype: 'a,gone,b' }], '✓真石漆 ✓&lt;b&gt;保温', true],
  ['none', () => [{ protype: '' }], '', false],
  ['not to be had', refused, '', true],
])('lists the product types and never saves the list: %s', async (_, productTypes, text, visible) => {
  const names: Record<string, string> = { a: '真石漆', b: '<b>保温' }
  const { formData, shown, submit, saved } = await open(listing, {}, { productTypes, optionName: (id: string) => names[id] })
  expect([formData.cptx, shown().includes('cptx'), await submit(), saved]).toEqual([text, visible, true, []])
})
