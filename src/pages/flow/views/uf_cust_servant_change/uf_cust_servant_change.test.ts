import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const main = { custname: 'dealer', newservant: 'somebody' }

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
  const { submit, said } = await openLayout(form, 'arrears-first', { main, tables, lookups: { unfinishedArrears } })
  expect([await submit(), asked]).toEqual([passes, questions])
  expect(said).toEqual(passes ? [] : ['请督促原区域经理完成欠款客户交接流程后,再提交本流程!'])
})

it('passes nothing while no reply tells whether they are finished', async () => {
  const tables = { uf_cust_change_item: [{ id: 'row', linkarrears: 'open' }] }
  const { submit } = await openLayout(form, 'arrears-first', {
    main,
    tables,
    lookups: { unfinishedArrears: () => Promise.reject(silence) },
  })
  expect(await submit()).toBe(false)
})
