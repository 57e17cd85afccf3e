import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['two-way-flag', [], 'false', 'true'],
  ['two-way-flag', ['是', '是', ''], 'true', 'false'],
  ['one-way-flag', ['是', '是'], '', 'true'],
  ['one-way-flag', ['是', '否'], 'true', 'true'],
  ['one-way-flag', ['否'], '', ''],
  ['one-way-flag', ['否'], 'true', 'false', '退回'],
  ['one-way-flag', ['否'], '', '', '退回'],
])('%s with the lines %j turns "%s" into "%s"', async (layout, lines, factoryconfig, flag, logtypename = '') => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const tables = { uf_adhesiveapply_sub: lines.map((iffactory, n) => ({ id: `line${n}`, proname: '白乳胶', iffactory })) }
  const { submit, formData } = await openLayout(form, layout, { main: { reason: '试用', factoryconfig }, tables, endpoints })
  expect([await submit(), formData.factoryconfig]).toEqual([true, flag])
})
