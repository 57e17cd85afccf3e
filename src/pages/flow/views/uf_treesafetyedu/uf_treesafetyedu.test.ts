import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const assessment = '8a8acee27c535b94017c5397b87111c7'
const company = '8a8ad094476b70c50147752bd59c15ed'
const department = '8a8ad094476b70c50147752fcdb91643'
const workshop = '8a8ad094476b70c50147753227a7169c'

it.each([
  [department, { edutime1: '2024-03-01', edutime2: '2024-03-01' }, []],
  [department, { edutime1: '2024-03-01', edutime2: '2024-02-29' }, ['部门级教育时间需大于等于公司级教育时间!']],
  [workshop, { edutime1: '2024-03-01', edutinme3: '2024-03-15' }, []],
  [workshop, { edutime1: '2024-03-01 09:00', edutinme3: '2024-03-15 08:00' }, ['车间级(三级)安全教育与公司级培训间隔不足14天!']],
  [workshop, { edutime1: '2024-03-01', edutinme3: '' }, []],
  [assessment, { edutime2: '2024-03-02', assessdate: '2024-03-02' }, []],
  [assessment, { edutime2: '2024-03-02', assessdate: '2024-03-01' }, ['安全技能考核日期需要大于部门级教育时间']],
])('keeps the dates apart: %s %o', async (layout, main, refusals) => {
  const { submit, said } = await openLayout(form, layout, { main })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it.each([
  ['2024-03-05', '', ['0']],
  ['2024-03-07', '', ['-2']],
  ['2024-03-02', 3, []],
  ['', 3, ['']],
])('records the days from joining on %s, over %s', async (entertocompany, timespan1, written) => {
  const { submit, saved } = await openLayout(form, company, { main: { entertocompany, edutime1: '2024-03-05', timespan1 } })
  expect([await submit(), saved.flat().map(set => valuesOf(set).timespan1)]).toEqual([true, written])
})
