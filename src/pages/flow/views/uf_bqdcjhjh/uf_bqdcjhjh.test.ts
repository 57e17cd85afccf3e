import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'
import { daysAfter, today, yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.staff
const done = { id: 'visit', sfwc: yes, enddate: '2024-05-01', wcqkms: '已拜访' }

it.each([
  ['done and described', {}, true],
  ['unanswered and not described', { sfwc: '', wcqkms: '' }, false],
  ['not done, without an account', { sfwc: no }, false],
  ['not done, with an account', { sfwc: no, enddate: '', wcqkms: '', uncompleted: '客户出差', measures: '下周再约' }, true],
])('asks of each visit what its own answer calls for: %s', async (_, values, passes) => {
  const { formData, edit, submit } = await openLayout(form, 'plan-check', {
    tables: { uf_bqdcjhjh_sub: [done, { ...done, id: 'second' }] },
  })
  await edit(values, formData.uf_bqdcjhjh_sub[1])
  expect(await submit()).toBe(passes)
})

it.each([
  [daysAfter(today(), -30), yes],
  [daysAfter(today(), -31), no],
  [daysAfter(today(), 31), no],
  ['', no],
])('notes whether the check came within 30 days of %s', async (trigdate, zxsftj) => {
  const { submit, saved } = await openLayout(form, 'plan-check', { main: { trigdate }, tables: { uf_bqdcjhjh_sub: [done] } })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', zxsftj }])
})
