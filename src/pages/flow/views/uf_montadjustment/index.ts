import { defineForm, field, num, onAnyFailure, type PageOf, plus } from '@/flow'
import type * as lookups from './lookups.server'

const adjustment = defineForm('uf_montadjustment', {
  uf_montadjustment_zb: field.table('调整明细', {
    ysgk: field.department('预算归口'),
    secondmemu: field.select('预算科目'),
    month: field.text('调整月份'),
    ndysfy: field.money('年度预算费用'),
    byjhfy: field.money('本月计划费用'),
    ljsqfy: field.money('累计申请费用'),
    applyquota: field.money('调整金额'),
  }),
})
  .outline()
  .asks<typeof lookups>()

/** The budget and the month's applications may have moved since the rows were filled. */
async function recheckRows({ rows, find, toast }: PageOf<typeof adjustment>) {
  for (const [n, { secondmemu, ysgk, month, ndysfy, byjhfy, applyquota }] of rows('uf_montadjustment_zb').entries()) {
    const [budget] = await onAnyFailure(find.annualBudget(secondmemu, ysgk), [])
    if (budget && num(budget.totaolamount) !== num(ndysfy)) toast(`第${n + 1}行年度预算已经发生变化，请退回至发起人节点。`)

    if (num(applyquota) < 0 && !isNaN(num(byjhfy))) {
      const [applied] = await onAnyFailure(find.appliedInMonth(month, secondmemu, ysgk), [])
      if (applied && num(plus(byjhfy, applyquota)) < num(applied.applyamount))
        toast(`第${n + 1}行该月实际申请值已经发生变化，请退回至发起人节点`)
    }
  }
}

/** Raises or lowers a month's budget, item by item. */
export default adjustment.workflow('8a8ad0de6628dc2c01665197693a10a7', '月度预算调整', { '*': { doAfterGetData: recheckRows } })
