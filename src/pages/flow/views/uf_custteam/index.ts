import { defineForm, field } from '@/flow'

/** Records the members of a customer's team. */
export default defineForm('uf_custteam', {})
  .outline({ custname: field.customer('客户名称'), member: field.text('团队成员'), position: field.text('岗位') })
  .workflow('8a8ad0de67f319fb0167f919573b5e62', '客户团队申请')
