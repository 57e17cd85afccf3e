import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const uf_hrm_apply_sub = [
  { id: 'a', adjusttype: '8a8acee27d373d58017d380a7ed6373c' },
  { id: 'b', person: 'p', adjusttype: '' },
]

it.each([
  ['record-auditor', ['adjusttype,pipjob', 'adjusttype,jobname']],
  ['row-department', ['adjusttype,dept5', 'adjusttype,pipjob']],
])('lets each row decide its own columns at %s', async (layout, columns) => {
  const { sheet } = (await openLayout(form, layout, { tables: { uf_hrm_apply_sub } })).page
  const shown = (row: object) => sheet.cells('uf_hrm_apply_sub', row).flatMap(({ key, isHidden }) => (isHidden ? [] : key))
  expect(sheet.rows('uf_hrm_apply_sub').map(row => shown(row).join())).toEqual(columns)
})

it.each([
  [(person: string) => `above ${person}`, 'above me'],
  [() => Promise.reject(new Error('refused')), ''],
])('records the auditor, and his superior when the server tells: %#', async (higherLevelM2, higherlevel2) => {
  const main = { curauditor: 'other', higherlevel2: 'stored' }
  const { formData, submit } = await openLayout(form, 'record-auditor', { main, lookups: { higherLevelM2 } })
  expect(formData).toMatchObject({ curauditor: 'me', curauditor_name: '张三', higherlevel2 })
  expect(await submit()).toBe(true)
})
