import { expect, it } from 'vitest'
import { inDays } from '@gateway/sample'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [inDays(0), true],
  [inDays(1), false],
  ['', false],
])('outsourcing due %s: reason required %s', async (deliverydateyj, required) => {
  const { page } = await openLayout(form, '8a8acee279f33b8e0179f3f39cca0b89', { main: { deliverydateyj } })
  expect(page.sheet.item('yqreason').required).toBe(required)
})

it('hides the history where test cases are given', async () => {
  const { page, formData } = await openLayout(form, '8a8acee27a32de4d017a331cbb5f13b5')
  expect([formData.reqdept, formData.reqdept_name, page.historyHidden]).toEqual(['org', '财务部', true])
})
