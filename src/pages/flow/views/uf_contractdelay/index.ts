import { defineForm, field } from '@/flow'

/** Extends a contract. */
export default defineForm('uf_contractdelay', {})
  .outline({ contractname: field.text('合同名称'), delaydate: field.date('延期至') })
  .workflow('8a8ad0944f8d8910014fb4e981fb55d9', '合同延期申请')
