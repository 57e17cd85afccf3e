import { defineForm, field } from '@/flow'

/** Calls a meeting. */
export default defineForm('uf_admin_meeting', {})
  .outline({ mname: field.text('会议名称'), mbdate: field.date('开始日期'), medate: field.date('结束日期') })
  .workflow('402881822fe31813012fe3840d4b003a', '会议申请')
