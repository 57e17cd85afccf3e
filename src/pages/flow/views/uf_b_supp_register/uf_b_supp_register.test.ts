import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const company = { suppname: '恒泰', registermoney: '500万元', legalpeople: '王强', bigTitle: '供应商注册', tailnote: '附注' }

it.each([
  ['8a8ad04579ac14980179c0f36e5723cb', ['registermoney', 'legalpeople']],
  ['other', []],
  ['', []],
])('shows the particulars of the company for one applying department only: %s', async (applydep, particulars) => {
  const { shown, submit, saved } = await openLayout(form, 'company-details', { main: { ...company, applydep } })
  expect(shown()).toEqual(['applydep', 'suppname', ...particulars])
  expect([await submit(), saved]).toEqual([true, []])
})
