import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'
import { yesNoLists } from '@/flow'

const [numbering, sealing, reading] = [
  '8a8ad0944236d28a01423be341070a37',
  '8a8ad0944236d28a01423be5a9e80a61',
  '8a8ad0944236d28a01423be3c0f50a42',
]
const [sichuan, fujian] = ['8a8ad0de62f7162f016323e9cb7303b0', '8a8ad0de62f7162f016323e9cb7303af']
const { yes, no } = yesNoLists.standard

it.each([
  [sichuan, yes, '制造的产品独家参与', [{ id: 'main', corporation: '钱语舟', newsignettype: '8a8ad0205065c91801507472f3283f61' }]],
  [fujian, no, '品牌产品参与', [{ id: 'main', corporation: '沈柏川', newsignettype: '8a8ad0de60b0262b0160c3f54c8b3cef' }]],
  ['another', yes, '原文', []],
])('words the letter of %s, and saves signer and seal but no paragraph', async (companyname1, ifone, words, changes) => {
  const { formData, submit, saved } = await openLayout(form, sealing, {
    main: { project: '滨江花园', companyname1, ifone, corporation: '旧法人', note4: '原文' },
  })
  await submit()
  expect(formData.note4).toContain(words)
  expect(saved.flat().map(valuesOf)).toEqual(changes)
})

it('only shows the wording at the other nodes', async () => {
  const { formData, submit, saved } = await openLayout(form, reading, { main: { project: '滨江花园', companyname1: fujian } })
  expect([await submit(), saved, formData.note1]).toEqual([true, [], '<p>是恒澜达涂料股份有限公司全资子公司，基于</p>'])
})

it.each([
  ['free', () => [], true, []],
  ['taken', () => [{ id: 'other' }], false, ['该授权编号已存在，请刷新后提交!']],
  ['not to be checked', () => Promise.reject(new Error('refused')), false, []],
])('passes on only a letter whose number is its own: %s', async (_, otherLetters, passes, refusals) => {
  const { submit, said } = await openLayout(form, numbering, { main: { project: '滨江花园', flowno: 'SQ1' }, lookups: { otherLetters } })
  expect([await submit(), said]).toEqual([passes, refusals])
})
