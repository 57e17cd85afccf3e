import { defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'
import { monthKeys, months } from './months'

const adjustment = defineForm('uf_yearadjustment', {
  uf_yearadjustment_zb: field.table('调整明细', {
    types: field.select('预算类型', { hq: '部门管理费用', yx: '省区费用', ft: '分摊管理费用' }),
    province: field.department('部门/省区'),
    secondmemu: field.select('预算科目'),
    totaolamount: field.money('调整后全年金额'),
    groupover: field.money('集团追加金额'),
    ...months,
  }),
})
  .outline()
  .asks<typeof lookups>()

/** Each row goes into the budget table of its type; a row of another type changes no budget. */
const writeBudgets = ({ rows, updateList }: PageOf<typeof adjustment>) =>
  updateList(ask =>
    rows('uf_yearadjustment_zb').flatMap(row => {
      const { types, province, secondmemu, groupover } = row
      const amounts = [row.totaolamount, ...monthKeys.map(month => row[month])]
      if (types === 'hq') return ask.setDepartmentBudget(province, secondmemu, ...amounts)
      if (types === 'yx') return ask.setProvinceBudget(province, secondmemu, groupover, ...amounts)
      if (types === 'ft') return ask.setSharedBudget(province, secondmemu, ...amounts)
      return []
    }),
  )

/** Changes this year's budget of departments and provinces, item by item. */
export default adjustment.workflow('8a8ad0de67a0b5170167a6a4ff342e56', '年度预算调整', {
  '8a8ad0de67a0b5170167a6db321d5a8f': {
    submitBefore: writeBudgets,
    writes: ['setDepartmentBudget', 'setProvinceBudget', 'setSharedBudget'],
  },
  '8a8ad0de67a0b5170167a6dbcd435ad8': {},
  '8a8ad0de67a0b5170167bff287b90711': {},
  '8a8ad0de683181f201686e2ac04f787e': {},
  '8a8ad0de683181f201686e3242b57d73': {},
})
