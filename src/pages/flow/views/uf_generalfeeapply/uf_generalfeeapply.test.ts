import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const recording = '8a8acee273fbe6de0173fc57efa6175a'
const meeting = 'meettype citylevel eatperson eatstandard needstay rjzsbz totalfoodfee totalzsfee rentfee needtotalmoney'.split(' ')

it.each([
  ['8a8acee2766efb2d01766f7335c14bc0', ['activityamount']],
  ['8a8acee2766efb2d01766f7355215177', meeting],
  ['office', []],
  ['', []],
])('shows the fields of the budget item %s', async (budgetmemu, keys) => {
  for (const layout of [recording, 'read-only'])
    expect((await openLayout(form, layout, { main: { budgetmemu } })).shown()).toEqual(['budgetmemu', ...keys])
})

it.each([
  [recording, () => '80', { curauditor: 'me', higherlevel: '80' }],
  [recording, () => Promise.reject(new Error('refused')), { curauditor: 'me', higherlevel: '' }],
  ['read-only', () => '80', { curauditor: 'earlier', higherlevel: '60' }],
])('records the approver and his superior at one node: %#', async (layout, higherLevelM, values) => {
  const main = { curauditor: 'earlier', higherlevel: '60', applyamount: '100' }
  const { formData, submit } = await openLayout(form, layout, { main, lookups: { higherLevelM } })
  expect(await submit()).toBe(true)
  expect(formData).toMatchObject(values)
})

it.each([
  ['8a8acee2766efb2d01766f7335c14bc0', true],
  ['office', false],
])('goes without the assumed amount only where that of the budget item shows: %s', async (budgetmemu, passes) => {
  expect(await (await openLayout(form, recording, { main: { budgetmemu, activityamount: '800' } })).submit()).toBe(passes)
})
