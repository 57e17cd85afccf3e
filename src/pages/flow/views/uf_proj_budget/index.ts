import { defineForm, field } from '@/flow'

/** A project's budget. */
export default defineForm('uf_proj_budget', {})
  .outline({ projectname: field.text('项目名称'), amount: field.money('预算金额') })
  .workflow('8a8acee279c7d9dd0179ca26d4ff0bfb', '项目预算审批')
