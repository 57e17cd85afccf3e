import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, silence } from '@/flow/testing'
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
  const { submit, said } = await openLayout(form, 'receiver-confirms', { main: { jsrflag, ...answers } })
  expect([await submit(), said[0]]).toEqual([!refusal, refusal])
})

it.each([
  ['one is open', ['done', '', 'open'], [['done', 'open']], false],
  ['all are finished', ['done'], [['done']], true],
  ['none is linked', [''], [], true],
  ['the server refuses to tell', ['refused'], [['refused']], true],
])('waits for the hand-overs of arrears: %s', async (_, links, questions, passes) => {
  const asked: string[][] = []
  function unfinishedArrears(ids: string[]) {
    asked.push(ids)
    if (ids.includes('refused')) throw new Error('refused')
    return ids.filter(id => id === 'open').map(requestid => ({ requestid }))
  }
  const tables = { uf_cust_change_item: links.map((linkarrears, n) => ({ id: `row${n}`, linkarrears })) }
  const { submit, said } = await openLayout(form, 'arrears-first', { tables, lookups: { unfinishedArrears } })
  expect([await submit(), asked]).toEqual([passes, questions])
  expect(said).toEqual(passes ? [] : ['请督促原区域经理完成欠款客户交接流程后,再提交本流程!'])
})

it('passes nothing while no reply tells whether they are finished', async () => {
  const tables = { uf_cust_change_item: [{ id: 'row', linkarrears: 'open' }] }
  const { submit } = await openLayout(form, 'arrears-first', { tables, lookups: { unfinishedArrears: () => Promise.reject(silence) } })
  expect(await submit()).toBe(false)
})
