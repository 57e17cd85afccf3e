import { defineForm, field } from '@/flow'

/** The contract of a project. */
export default defineForm('uf_projectcontract', {})
  .outline({ projectname: field.text('项目名称'), customer: field.text('客户名称'), amount: field.money('合同金额') })
  .workflow('8a8acee26b227d4e016b261b349e0b83', '项目合同审批')
