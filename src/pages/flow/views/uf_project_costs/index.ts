import { assumed, defineForm, field, otherThan, showWhen } from '@/flow'
import { costKeys, costs } from './costs'

const withoutCosts = '8a8acee279c619140179c68a269823f6'

/** Every way of cooperating but one comes with an estimate of costs. */
const showAndHide = showWhen('hzfs', otherThan(withoutCosts), costKeys)

// The names of table and workflow stand in for the server's, which we don't know yet.
/** Estimates what the cooperation on a project brings in. */
export default defineForm('uf_project_costs', {
  ...assumed({ projectname: field.text('项目名称') }),
  hzfs: field.select('合作方式'),
  ...costs,
})
  .outline()
  .workflow('project-costs', '项目合作成本测算', { 'cost-estimate': { doAfterGetData: showAndHide } })
