import { defineForm, field } from '@/flow'

/** Changes a direct-sales contract. */
export default defineForm('uf_zxhtxg', {})
  .outline({ contractname: field.text('合同名称'), content: field.longText('修改内容') })
  .workflow('8a8acee26ee95e13016eedaba5bf14e7', '直销合同修改申请')
