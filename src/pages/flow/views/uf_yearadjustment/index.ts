import { defineForm, field, num, type PageOf, plus } from '@/flow'
import type * as lookups from './lookups.server'
import { amountKeys, months } from './months'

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
type Page = PageOf<typeof adjustment>

/** The update for each type of row; a row of another type changes no budget. */
const updates = { hq: 'setDepartmentBudget', yx: 'setProvinceBudget', ft: 'setSharedBudget' } as const
const budgetRows = ({ rows }: Page) =>
  rows('uf_yearadjustment_zb').flatMap((row, n) =>
    Object.hasOwn(updates, row.types) ? { row, n, update: updates[row.types as keyof typeof updates] } : [],
  )

async function needLiveBudgets(page: Page) {
  const lines = budgetRows(page)
  const counts = await page.valueList(ask => lines.map(({ row }) => ask.liveBudgets(row.types, row.province, row.secondmemu)))
  const line = lines[counts.indexOf('0')]
  if (line) page.refuse(`第${line.n + 1}行的预算科目没有本年度预算，请退回至发起人节点`, 'alert')
}

const writeBudgets = (page: Page) =>
  page.updateList(ask =>
    budgetRows(page).flatMap(({ row, update }) => {
      const { types, province, secondmemu, groupover } = row
      const amounts = Object.fromEntries(amountKeys.map(key => [key, row[key] || null])) as lookups.Amounts
      const supplement = types === 'yx' && num(groupover) ? [ask.addSupplement(province, secondmemu, plus(groupover))] : []
      return [ask[update](province, secondmemu, amounts), ...supplement]
    }),
  )

/** Changes this year's budget of departments and provinces, item by item. */
export default adjustment.workflow('8a8ad0de67a0b5170167a6a4ff342e56', '年度预算调整', {
  '8a8ad0de67a0b5170167a6db321d5a8f': {
    submitBefore: [needLiveBudgets, writeBudgets],
    writes: ['addSupplement'],
    elsewhere: Object.fromEntries(Object.values(updates).map(name => [name, '部门、省区的本年度预算'])),
  },
  '8a8ad0de67a0b5170167a6dbcd435ad8': {},
  '8a8ad0de67a0b5170167bff287b90711': {},
  '8a8ad0de683181f201686e2ac04f787e': {},
  '8a8ad0de683181f201686e3242b57d73': {},
})
