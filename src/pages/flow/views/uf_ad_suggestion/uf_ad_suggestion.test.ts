import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const [adopted, toBeEvaluated] = ['8a8ad09441c756ee0141edabe3186a1a', '8a8ad09441c756ee0141edabe3186a1c']
const rewardedCategory = '8a8acee271725e5e01717cc1d96c7066'
const [signing, filing] = ['8a8ad0a0390e4304013927fd932e0c6b', '8a8ad0f854e188c40154e5eea57a0324']
const open = (layout: string, main: object, script = {}) =>
  openLayout(form, layout, { main: { jynr: '桶盖加印二维码', ...main }, ...script })
const required = (shown: string[]) => shown.filter(key => key.endsWith('!')).join(' ')

it.each([
  ['8a8ad0944d65f4e2014d660f2f320ba9', 'isuse', adopted, 'isreward! reward! zxbm! wcqx!', '500'],
  ['8a8ad0944161912301416227417300ec', 'isneeddept', '8a8ad0944227ea0f01422c78107f1ee6', 'zxbm! zxbmfzr!', '500'],
  [filing, 'jylb', rewardedCategory, 'isreward!', ''],
  [signing, 'isuse', adopted, '', ''],
])('%s offers the choices of %s, and asks for more under one', async (layout, key, option, asked, rewardAfterwards) => {
  const optionsBeside = (options: string[]) => options.flatMap(known => [known, 'other'].map(id => ({ known, id, objname: id })))
  const { shown, edit, formData, page } = await open(layout, { [key]: option, reward: 500 }, { lookups: { optionsBeside } })
  expect(page.sheet.item(key).list?.map(({ id }) => id)).toEqual([option, 'other'])
  expect([required(shown()), formData.reward]).toEqual([asked, '500'])
  await edit({ [key]: 'other' })
  expect([required(shown()), formData.reward]).toEqual(['', rewardAfterwards])
})

it('opens the reward of an adopted suggestion only', async () => {
  const { shown, edit, formData } = await open(signing, { isuse: toBeEvaluated, reward: 500 })
  expect([shown().includes('reward'), formData.reward]).toEqual([true, '500'])
  await edit({ isuse: adopted })
  expect(shown()).toContain('reward?')
})

it.each([
  ['without its quotes', () => "同意'试行'", '同意试行'],
  ['an empty one', () => '', ''],
  ['no text', () => undefined, '原意见'],
  ['no reply', () => Promise.reject(silence), '原意见'],
])('shows the opinion of the responsible department, and never saves it: %s', async (_, getApproveLogByRequestIdAndNodeId, expected) => {
  const endpoints = { getApproveLogByRequestIdAndNodeId }
  const { formData, said, submit, saved } = await open(filing, { gkbmyj: '原意见', isuse: toBeEvaluated }, { endpoints })
  expect([formData.gkbmyj, said]).toEqual([expected, ['该创智建议，陶董签批待评估，请确认归口部门是否已按签批意见执行!']])
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, []])
})

it.each([
  [toBeEvaluated, false, 1, false],
  [toBeEvaluated, true, 1, true],
  [adopted, false, 0, true],
])('asks before passing on what is still to be evaluated: %s, %s', async (isuse, confirms, questions, submitted) => {
  const { submit, said } = await open('8a8ad0a0390e43040139280a37530d25', { isuse }, { confirms })
  expect([await submit(), said.length]).toEqual([submitted, questions])
})
