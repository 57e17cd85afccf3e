import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { boardReport } from '.'

it.each([
  [boardReport, 'yitibanid fuliao'],
  ['', 'niziproduct diqiproduct zcqiproduct mianqiproduct zmqiproduct dryremark'],
])('shows the products that the report "%s" is about', async (reporttype, keys) => {
  const { shown } = await openLayout(form, 'products-by-report', { main: { reporttype } })
  expect(shown()).toEqual(['reporttype', ...keys.split(' ')])
})
