import { defineForm, field } from '@/flow'

/** An employee's personal information. */
export default defineForm('uf_personal_info', {})
  .outline({ name: field.text('姓名'), content: field.longText('信息内容') })
  .workflow('8a8ad095633f577601634e94674d594f', '个人信息流程')
