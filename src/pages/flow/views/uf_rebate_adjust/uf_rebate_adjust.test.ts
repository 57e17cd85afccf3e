import { expect, it } from 'vitest'
import { useComputer } from '@/flow'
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

it('leaves a request that shows no rebate to move to the computer', async () => {
  const { submit, said } = await openLayout(form, 'transfer-review', { main: { title: '返利调整' }, tables: { uf_exportcashs: [] } })
  expect([await submit(), said]).toEqual([false, [useComputer]])
})
