import { defineForm, field } from '@/flow'

/** Hands an employee's work over to a colleague. */
export default defineForm('uf_gzjj', { yglx: field.select('员工类型') })
  .outline({ receiver: field.person('接收人'), content: field.longText('交接内容') })
  .workflow('8a8ad09454dce8830154f6281abd451f', '工作交接流程')
