import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { category } from './options'

const explaining = '8a8acee2761755cb017617d03d220bed'
const { home, hotel, storeMaterial } = category
const otherNeed = '8a8acee275f86a350175f8de1da20bc7'
const yes = '8a8acee26d7bc114016d7fac00cd083a'

it.each([
  [storeMaterial, ['uf_zdwldpmbsj']],
  ['', []],
])('the category "%s" shows its table alone', async (xmlb, tables) => {
  const { shown } = await openLayout(form, '8a8acee2761c81a201761d197fa161e8', { main: { xmlb } })
  expect(shown().filter(key => key.startsWith('uf_'))).toEqual(tables)
})

it.each([
  ['an option that needs words', hotel, { uf_cyjdkjsj: [{ id: 'a', jdxq: otherNeed }] }, false],
  ['words in that row only', hotel, { uf_cyjdkjsj: [{ id: 'a', jdxq: otherNeed, jdxqtxt: '泳池' }, { id: 'b' }] }, true],
  ['a table of another category', hotel, { uf_bgkjsjl: [{ id: 'a', tssb: yes }] }, true],
  ['special equipment of a flat', home, { uf_jzgykjsj: [{ id: 'a', tssb: yes }] }, false],
])('asks for explanations: %s', async (_, xmlb, tables, passes) => {
  const { submit } = await openLayout(form, explaining, { main: { xmlb }, tables })
  expect(await submit()).toBe(passes)
})

it('follows the choice of the approver', async () => {
  const { formData, edit, submit } = await openLayout(form, explaining, { main: { xmlb: hotel }, tables: { uf_cyjdkjsj: [{ id: 'a' }] } })
  await edit({ jdxq: otherNeed }, formData.uf_cyjdkjsj[0])
  expect(await submit()).toBe(false)
  await edit({ jdxq: 'rooms' }, formData.uf_cyjdkjsj[0])
  expect(await submit()).toBe(true)
})

it('offers what stands beside the known option of a column', async () => {
  const optionsBeside = (options: string[]) => options.flatMap(known => [known, 'rooms'].map(id => ({ known, id })))
  const { page } = await openLayout(form, explaining, { main: { xmlb: hotel }, lookups: { optionsBeside } })
  expect(page.sheet.item('uf_cyjdkjsj.jdxq').list).toEqual([{ id: otherNeed }, { id: 'rooms' }])
})
