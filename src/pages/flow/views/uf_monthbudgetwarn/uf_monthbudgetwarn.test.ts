import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad0944b3320fc014b334264b72599', '预算已提交', '预算已提交， 请点击月度管理费用审核进行审核！'],
  ['8a8ad0944b3320fc014b334264b72599', null, '， 请点击月度管理费用审核进行审核！'],
  ['8a8ad0944b47d6f2014b484f79830504', '预算已提交', '预算已提交'],
])('points to the review at one node, and saves nothing: %s %s', async (layout, warncontent, text) => {
  const { formData, submit, saved } = await openLayout(form, layout, { main: { warncontent } })
  expect([formData.warncontent, await submit(), saved]).toEqual([text, true, []])
})
