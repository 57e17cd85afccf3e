import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['within, by value', ['20/100', '100/100.00'], 0],
  ['a number missing', ['5/', '/-5'], 0],
  ['the first of two above', ['1/1', '100.01/100', '100/20'], 2],
])('moves out no more rebate than there is: %s', async (_, pairs, row) => {
  const rows = pairs.map(pair => pair.split('/')).map(([adjustcash, rebatecash], n) => ({ id: `${n}`, adjustcash, rebatecash }))
  const { submit, said } = await openLayout(form, '8a8ad09445abdf3b0145cef000000000', { tables: { uf_exportcashs: rows } })
  expect([await submit(), said]).toEqual([!row, row ? [`返利调出第${row}行调整额不能大于返利余额!`] : []])
})
