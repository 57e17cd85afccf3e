import { inDays, type Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'
import { each } from '@/flow'
import { monthKeys } from './months'

const year = inDays(0).slice(0, 4)
const [department, province] = [unitId(2), unitId(5)]

/** The same in each month, and more in December. */
const amounts = (monthly: number, more = 0) => ({
  totaolamount: 12 * monthly + more,
  ...each(monthKeys, monthly),
  dece: monthly + more,
})
/** The live budget of an item, a version of it, and last year's. */
const budgets = (of: object, secondmemu: string, monthly: number) =>
  [
    { year, versionid: '' },
    { year, versionid: 'draft' },
    { year: String(Number(year) - 1), versionid: '' },
  ].map(version => ({ ...of, secondmemu, ...version, ...amounts(monthly) }))

const lines = [
  { types: 'hq', province: department, secondmemu: 'office', groupover: '', ...amounts(4000, 1500) },
  { types: 'yx', province, secondmemu: 'promotion', groupover: 20000, ...amounts(30000, 20000) },
  { types: 'ft', province: department, secondmemu: 'rent', groupover: '', ...amounts(9000, 3000) },
]

export const sample: Sample = {
  main: { reason: '年末促销及办公场地扩租，追加12月预算' },
  tables: { uf_yearadjustment_zb: lines },
  // The department has no budget for the second item.
  refused: {
    '8a8ad0de67a0b5170167a6db321d5a8f': { tables: { uf_yearadjustment_zb: [lines[1]!, { ...lines[0], secondmemu: 'promotion' }] } },
  },
  choices: { 'uf_yearadjustment_zb.secondmemu': { office: '办公费', promotion: '门店推广费', rent: '房屋租赁费' } },
  others: {
    uf_yearmanagefee_1_data: budgets({ department }, 'office', 4000),
    uf_yearprovince_data: budgets({ province, groupover: 10000 }, 'promotion', 30000),
    uf_yearmanagefee_2_data: budgets({ department }, 'rent', 9000),
  },
}
