import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const open = (main: object, lookups = {}) => openLayout(form, '8a8ad0945548e36a0155afdbb2824ba1', { main, lookups })
const plannedProvince = () => [
  { id: 'js', objname: '江苏省区' },
  { id: 'zj', objname: '浙江省区' },
]
const unitOf = () => [{ id: 'own', objname: '华东大区' }]
const fail = () => Promise.reject(silence)

it.each([
  ['2016-12-03', 'js 2017', 'js 2016 12'],
  ['2016-03-31', 'js 2016', 'js 2016 3'],
  ['2016-10-01', 'js 2016', 'js 2016 10'],
])('asks for the budget year, but for the income of the month itself: %s', async (date, ofYear, ofMonth) => {
  const echo =
    (key: string) =>
    (...asked: string[]) => [{ [key]: asked.join(' ') }]
  const figures = { feeRate: echo('rate'), monthIncome: echo('incomebudget'), yearFees: echo('yearfeesum') }
  const { formData } = await open({}, { creationDate: () => date, plannedProvince, ...figures })
  expect(formData).toMatchObject({ creatdate: date, rate: ofYear, yearfeesum: ofYear, incomebudget: ofMonth })
})

it.each([
  ['in the plan', { plannedProvince, unitOf }, 'js'],
  ['not in the plan', { unitOf }, 'own'],
  ['unknown', {}, 'stored'],
  ['of whom the plan could not be asked', { plannedProvince: fail, unitOf }, 'stored'],
])('finds the province of an author %s', async (_, lookups, department) => {
  expect((await open({ department: 'stored' }, lookups)).formData.department).toBe(department)
})

it.each([
  ['2500', '100000', '2.50'],
  ['1', '3', '33.33'],
  ['', '3', '0.00'],
  ['2500', '0', '0'],
  ['2500', '', '0'],
])('submits %s of a stored income of %s as %s percent, though no figure could be had', async (fee1, incomebudget, fees) => {
  const stored = { fee1, incomebudget, creatdate: '2016-07-03', rate: '1', yearfeesum: '9' }
  const { formData, submit } = await open(stored, { creationDate: fail, feeRate: fail, monthIncome: fail, yearFees: fail })
  expect(await submit()).toBe(true)
  expect(formData).toMatchObject({ ...stored, fees })
})
