import { defineForm, field } from '@/flow'

/** Records a team of the renovation service. */
export default defineForm('uf_qtzteam', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8acee26d582e8d016d5c0ee81a0f0c', '速居团队申请')
