import { expect, it } from 'vitest'
import { daysAfter, today } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import accident from '.'
import incident from '../uf_eshsj'

const overdue = '8a8acee2798c7ba001798e05e9c74958'
const action = (id: string, dodate: string, dostatus = 'done') => ({ id, dodate, dostatus, dostatus_name: '原状态' })

it.each([
  ['uf_sg_emergency', accident, '8a8acee27157b545017157cbf39803ef'],
  ['uf_sg_prevention', accident, '8a8acee27157b545017157cbf39803ef'],
  ['uf_sj_emergency', incident, '8a8acee273c77cb60173c877aa886c8c'],
  ['uf_sj_prevention', incident, '8a8acee273c77cb60173c877aa886c8c'],
])('marks and saves the overdue actions of %s', async (table, form, layout) => {
  const yesterday = daysAfter(today(), -1)
  const rows = [
    action('late', yesterday),
    action('due', today()),
    action('undated', ''),
    action('known', yesterday, overdue),
    action('postponed', today(), overdue),
  ]
  const { formData, submit, saved } = await openLayout(form, layout, { main: { place: '车间' }, tables: { [table]: rows } })
  expect(formData[table].map((row: Record<string, string>) => row.dostatus_name)).toEqual(['逾期', '原状态', '', '逾期', ''])
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([
    { id: 'late', dostatus: overdue },
    { id: 'undated', dostatus: '' },
    { id: 'postponed', dostatus: '' },
  ])
})
