import { assumed, defineForm, field, otherThan, showWhen } from '@/flow'
import { costKeys, costs } from './costs'

const withoutCosts = '8a8acee279c619140179c68a269823f6'

/** Every way of cooperating but one comes with an estimate of costs. */
const showAndHide = showWhen('hzfs', otherThan(withoutCosts), costKeys)

/** A project's budget: what it costs and brings in. */
export default defineForm('uf_proj_budget', {
  // That the costs belong to this table is not confirmed: only its name says so.
  ...assumed({ projectname: field.text('项目名称'), hzfs: field.select('合作方式'), ...costs }),
})
  .outline({ amount: field.money('预算金额') })
  .workflow('8a8acee279c7d9dd0179ca26d4ff0bfb', '项目预算审批', { '*': { doAfterGetData: showAndHide } })
