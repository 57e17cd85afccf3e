import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { no, yes } from '../shared/staffMarketing'

const answering = '8a8ad094528c6a5e015307a1e3c01ad6'
const checking = '8a8acee278d35eea0178d9c34fb47de2'
const detailing = '8a8acee281d63fa10181d6cc58f121a7'

it.each([
  [answering, yes, no, ['notakeexp!', 'customercode?', 'projectname?', 'jsxz?']],
  [answering, no, '', ['customercode!', 'projectname!', 'jsxz!']],
  [checking, no, no, ['notakeexp']],
  [checking, yes, yes, ['customercode', 'projectname', 'jsxz']],
  [detailing, yes, no, ['notakeexp?', 'customercode?']],
  [detailing, no, yes, ['notakeexp?', 'projectname?', 'jsxz?']],
])('%s follows the answer: %s, then %s', async (layout, stored, istake, expected) => {
  const { shown, edit } = await openLayout(form, layout, { main: { istake: stored } })
  await edit({ istake })
  expect(shown().filter(key => /^(notakeexp|customercode|projectname|jsxz)/.test(key))).toEqual(expected)
})

it.each([
  [answering, '', false, ['请提交全员营销跟进流程后再提交流程!']],
  [checking, '', false, ['请联系业务承接人提交全员营销跟进流程后再提交流程!']],
  [checking, '已送样', true, []],
  ['8a8acee273500fe80173518fef7c60ee', '', true, ['若项目落地成功，请待项目首次出量当月，再发起全员营销介绍报备流程!']],
])('%s with the follow-up "%s"', async (layout, accordingqk, passes, messages) => {
  const main = { istake: yes, customercode: 'c', projectname: 'p', jsxz: 'new', accordingqk }
  const { submit, said, edit, saved } = await openLayout(form, layout, { main })
  await edit({ payattention: '注意' })
  expect([await submit(), said, saved]).toEqual([passes, messages, []])
})
