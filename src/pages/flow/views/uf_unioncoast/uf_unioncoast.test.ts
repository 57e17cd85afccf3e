import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [withVisits, without] = ['8a8ad0944cca5e8c014cd4c187f8109f', '8a8ad0944cca5e8c014cd46a9bf40857']
const rowsOf = (...amounts: string[]) => ({ uf_safefund: amounts.map((bzjyje, n) => ({ id: `row${n}`, bzjyje })) })

it.each([
  [withVisits, ['29999.99', ''], 0],
  [withVisits, ['30000', '1000'], 1],
  [withVisits, ['1000', '40000'], 2],
  [without, ['40000'], 0],
])('in workflow %s, the amounts %j need the visit of row %i', async (workflowid, amounts, row) => {
  const { submit, said } = await openLayout(form, '8a8ad0944c6e3427014c6eb67700113a', { workflowid, tables: rowsOf(...amounts) })
  expect([await submit(), said]).toEqual([!row, row ? [expect.stringContaining(`第${row}行`)] : []])
})

it.each([true, false])('submits only when the amount is confirmed to be in the opinion: %s', async confirms => {
  const { submit, said } = await openLayout(form, '8a8acee27b70af41017b720f366b4f92', { confirms, tables: rowsOf('8000') })
  expect([await submit(), said]).toEqual([confirms, ['请确认是否在签字栏中体现补助金额了吗?']])
})
