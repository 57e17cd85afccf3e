import { describe, expect, it } from 'vitest'
import { inDays } from '../../../../gateway/sample'
import { openLayout } from '@/flow/testing'
import accountsPayable from './uf_accountspayable'
import leaderRecord from './uf_leaderrecord'
import outsource from './uf_outsource'
import suggestion from './uf_yhjy'

describe('leader on duty', () => {
  const entry = '8a8ad0944fd5406a014ffec684e02c16'
  const log = (situation: string) => ({ tables: { uf_leaderrecord: [{ id: 'm', requestid: 'r', datetime: '2024-01-01', situation }] } })

  it.each([
    ['九个字不能够提交的', ['安全生产情况填写不可少于10个字!']],
    ['十个字就能够提交的了', []],
  ])('%s', async (situation, told) => {
    const { submit, said, saved } = await openLayout(leaderRecord, entry, log(situation))
    expect([await submit(), said]).toEqual([!told.length, told])
    if (!told.length) expect(saved[0]![0]!.columns).toMatchObject([{ id: 'm' }, { ondutypeo: 'me' }])
  })
})

it.each([
  [inDays(0), true],
  [inDays(1), false],
  ['', false],
])('outsourcing due %s: reason required %s', async (deliverydateyj, required) => {
  const tables = { uf_outsource: [{ id: 'm', deliverydateyj }] }
  const { page } = await openLayout(outsource, '8a8acee279f33b8e0179f3f39cca0b89', { tables })
  expect(page.sheet.item('yqreason').required).toBe(required)
})

it('hides the history where test cases are given', async () => {
  const { page, formData } = await openLayout(outsource, '8a8acee27a32de4d017a331cbb5f13b5')
  expect([formData.reqdept, formData.reqdept_name, page.historyHidden]).toEqual(['org', '财务部', true])
})

it('asks for the buyer and his department, and saves nothing else', async () => {
  const { submit, edit, said, saved } = await openLayout(accountsPayable, '8a8ad0204c58b1ee014c68540e400503')
  await submit()
  await edit({ buyer: 'b', buyer_name: '李四' })
  await submit()
  expect(said).toEqual(['请选择采购员', '请选择采购员所属部门'])
  await edit({ buyerdept: 'd', buyerdept_name: '采购部' })
  expect(await submit()).toBe(true)
  expect(saved.map(sets => sets.map(({ columns }) => columns.map(column => Object.keys(column)[1])))).toEqual([
    [['id', 'buyer', 'buyerdept']],
  ])
})

it('wants somebody to answer for every module, and adds his row', async () => {
  const tables = { uf_yhjy: [{ id: 'm', gsmk: 'a,b' }] }
  const { page, submit, edit, formData, said, saved } = await openLayout(suggestion, '8a8acee278555c55017858af214a770e', { tables })
  expect(await submit()).toBe(false)
  expect(said).toEqual(['需优化流程建议表-子表 第1行中归属职能组负责人必填'])
  await edit({ fzr: 'p', fzr_name: '王五' }, formData.uf_yhjy_sub[0])
  await page.addRow('uf_yhjy_sub')
  await edit({ fzr: 'q', fzr_name: '赵六' }, formData.uf_yhjy_sub[1])
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(({ tablename, operatetype }) => tablename + operatetype)).toEqual(['uf_yhjy_subA', 'uf_yhjy_subA'])
})
