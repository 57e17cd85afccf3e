import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [workshop, assessment] = ['8a8ad09447aec4a60148399b721c7f61', '8a8ad09447aec4a60148399c4d977f82']

it.each([
  [workshop, { edutime1: '2024-03-01', edutime2: '2024-03-04' }, []],
  [workshop, { edutime1: '2024-03-01', edutime2: '2024-03-03' }, ['与部门级培训间隔不足3天!']],
  [assessment, { edutime2: '2024-03-01', assessdate: '2024-03-31' }, []],
  [assessment, { edutime2: '2024-03-01', assessdate: '2024-03-30' }, ['与车间级培训间隔不足30天!']],
])('keeps the dates apart: %s %o', async (layout, main, refusals) => {
  const { submit, said } = await openLayout(form, layout, { main })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
