import { defineForm, field } from '@/flow'

/** Records a retail outlet. */
export default defineForm('uf_jnj_terminalnode', {})
  .outline({ storename: field.text('网点名称'), custname: field.customer('客户名称') })
  .workflow('8a8ad0944c305396014c45b9a9c641f2', '终端网点申请')
