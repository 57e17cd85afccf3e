import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const department = '8a8ad04579ac14980179c0f36e5723cb'
const company = { suppname: '恒泰', registermoney: '500万元', legalpeople: '王强' }

it.each([
  ['company-details', department, ['registermoney', 'legalpeople']],
  ['8a8acee27c54b723017c59617ddc6b4c', department, ['registermoney', 'legalpeople']],
  ['company-details', 'other', []],
  ['company-details', '', []],
])('shows the particulars of the company for one applying department only: %s, "%s"', async (layout, applydep, particulars) => {
  const { shown } = await openLayout(form, layout, { main: { ...company, applydep } })
  expect(shown()).toEqual(['applydep', 'suppname', ...particulars])
})
