import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const finished = { isfinish: '8a8acee272cc29900172cca05f901021' }
const open = { isfinish: 'open' }
const told = { finishtime: '2024-05-01', example: '走访八家门店' }

it.each([
  [[{ ...finished, ...told }, open], {}, []],
  [[open, finished], {}, ['改进计划 第2行中完成时间必填']],
  [[open, open], { ...finished, finishtime: '2024-05-01' }, ['改进计划 第2行中改进事例必填']],
  [[open, finished], open, []],
])('asks each finished row, and no other, for its time and example: %#', async (rows, entered, refusals) => {
  const tables = { uf_improve_plan_child: rows.map((row, n) => ({ id: `row${n}`, ...row })) }
  const { edit, formData, submit, said } = await openLayout(form, '8a8acee272cc29900172cc7fe2280d21', { tables })
  await edit(entered, formData.uf_improve_plan_child[1])
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
