import { defineForm, field } from '@/flow'

/** Freezes a customer. */
export default defineForm('uf_custfreeze', {})
  .outline({ custname: field.text('客户名称') })
  .workflow('8a8acee26b98726f016bbaf0f29d68b4', '客户冻结申请')
  .workflow('8a8acee26b98726f016bbc77713c7bb0', '客户冻结处理')
