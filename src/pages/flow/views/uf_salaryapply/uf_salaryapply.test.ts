import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const tables = {
  uf_salaryapply_wages: ['1000.1', '2000.2', '', '3人'].map((yfgz, n) => ({ id: `wage${n}`, yfgz, zhrs: 1 })),
  uf_salaryapply_yearend: [3, 4].map(zhrs => ({ id: `bonus${zhrs}`, zhrs })),
}

it.each([
  ['8a8ad094581fd5b40158d7007cad387d', 'uf_salaryapply_wages', 18, { yfgzTotal: '3000.3', zhrsTotal: '4', gjjTotal: '0' }],
  ['', 'uf_salaryapply_yearend', 9, { zhrsyTotal: '7' }],
])('shows the rows and totals of pay type "%s", and saves none', async (paytype, table, count, totals) => {
  const { formData, shown, submit, saved } = await openLayout(form, 'any', { main: { paytype }, tables })
  expect(shown().filter(key => key.startsWith('uf_'))).toEqual([table])
  expect(shown().filter(key => key.endsWith('Total'))).toHaveLength(count)
  expect(formData).toMatchObject(totals)
  expect([await submit(), saved]).toEqual([true, []])
})
