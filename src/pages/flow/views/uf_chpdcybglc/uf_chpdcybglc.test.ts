import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee272b57a330172bb1d33d706b7', ['盘点差异明细 第2行中检查情况必填']],
  ['8a8acee272b57a330172bb1d33d706b6', []],
])('needs the findings of every line by the type of count: %s', async (inventorytype, refusals) => {
  const tables = {
    uf_chpdcybglcsub: [
      { id: '1', material: '钛白粉', jcqk: '已核对' },
      { id: '2', material: '乳液', jcqk: '' },
    ],
  }
  const { submit, said } = await openLayout(form, 'findings', { main: { inventorytype }, tables })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
