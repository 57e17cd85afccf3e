import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import { organisedBy } from '../shared/creditSales'
import form from '.'

const answers = {
  endOfLastMonth: () => '20240229',
  unitName: (unit: string) => ({ d: '工程部', p: '浙江' })[unit],
  creditOfDivision: () => 1000,
  cashOfDivision: () => 1500,
  creditOfProvince: () => '800.50',
}
const note = (label: string, used: string, cash: string, debt: string) =>
  `截止20240229前,${label}下的订单实际占用金额:${used}元(包含直销客户);目前${label}现金账户余额:${cash}元(包含直销客户) \r\n` +
  `${label}实际欠款金额:${used}-${cash}=${debt}元\r\n注意:以上金额为实时变化仅作为参考值`
const refused = () => {
  throw new Error('refused')
}

it.each([
  ['a division', organisedBy.division, {}, note('工程部', '1000', '1500', '-500.00')],
  ['a province without accounts', organisedBy.province, {}, note('[工程部浙江]', '800.5', '0', '800.50')],
  ['another type', organisedBy.bigRegion, {}, '原备注'],
  ['a sum that can not be read', organisedBy.division, { cashOfDivision: refused }, '原备注'],
])('notes the arrears of %s', async (_, creditorgtype, lookups, remark) => {
  const main = { creditorgtype, dept: 'd', province: 'p', remark: '原备注', applycreditamount: 1 }
  const { formData, submit } = await openLayout(form, 'arrears-note', { main, lookups: { ...answers, ...lookups } })
  expect([formData.remark, await submit()]).toEqual([remark, true])
})
