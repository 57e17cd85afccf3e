import { defineForm, field } from '@/flow'

/** Takes a customer off the credit blacklist. */
export default defineForm('uf_sxhmdtc', {})
  .outline({ custname: field.text('客户名称') })
  .workflow('8a8acee27ca1da8e017ca1dfa4c10249', '授信黑名单退出')
