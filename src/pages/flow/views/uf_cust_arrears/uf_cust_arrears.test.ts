import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

const confirmed = '8a8acee27cdbb9f4017cdf7dd39270b2'

it.each([
  ['', [1, 2], '请点击确认以上交接事项无误后,再提交流程'],
  [confirmed, [1, 2, 3, 4, 5], '交接内容1和2续至少一项为是,否则不能提交流程!'],
  [confirmed, [1, 3, 4, 5], '交接内容3和4续至少一项为是,否则不能提交流程!'],
  [confirmed, [5], '交接内容5,6,7,8,9需全部为是,否则不能提交流程!'],
  [confirmed, [9], '交接内容5,6,7,8,9需全部为是,否则不能提交流程!'],
  [confirmed, [2, 4], undefined],
])('the receiver confirms with "%s" and denies the items %j', async (jsrflag, denied, refusal) => {
  const answers = Object.fromEntries(denied.map(item => [`jsrcheck${item}`, yesNoLists.standard.no]))
  const { submit, said } = await openLayout(form, 'receiver-confirms', { main: { arrears: '86400', jsrflag, ...answers } })
  expect([await submit(), said[0]]).toEqual([!refusal, refusal])
})
