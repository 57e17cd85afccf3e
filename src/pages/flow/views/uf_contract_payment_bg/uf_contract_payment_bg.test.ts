import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [inDays, byProgress] = ['8a8acee275aa84690175abab955c51ec', '8a8acee275aa84690175abab955c51ed']
const days = ['货到现场付款天数', '第二阶段付款天数', '项目竣工验收天数']
const progress = ['第一阶段项目进度(%)', '第二阶段项目进度(%)', '项目竣工验收进度(%)']

it.each([
  [byProgress, inDays, [...progress, ...days]],
  ['', byProgress, [...days, ...progress]],
])('labels the old and the new stages each by their own type: %s, %s', async (oldpaymenttype, newpaymenttype, labels) => {
  const { page } = await openLayout(form, 'any', { main: { oldpaymenttype, newpaymenttype } })
  expect(page.sheet.items.filter(({ key }) => key.endsWith('days')).map(({ label }) => label)).toEqual(labels)
})
