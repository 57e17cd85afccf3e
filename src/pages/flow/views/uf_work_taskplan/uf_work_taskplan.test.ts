import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const unfinished = '2c91a0302bbcd476012be610f27e0a3a'
it.each([
  [[], []],
  [['finished', ''], []],
  [['finished', unfinished, unfinished], ['任务计划尚未完成，暂时不能提交，请及时跟进！']],
])('closes a plan only when no task is unfinished: %j', async (states, refusals) => {
  const tables = { uf_work_taskplan_sub: states.map((state, n) => ({ id: `task${n}`, state })) }
  const { submit, said } = await openLayout(form, '8a8ad0a03951530a013966b19afa1de2', { main: { reason: '色卡' }, tables })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
