import { defineForm, field } from '@/flow'

/** Changes a purchase of several materials. */
export default defineForm('uf_stocks_change', {})
  .outline({ orderno: field.text('采购单号'), suppname: field.text('供应商名称'), content: field.longText('变更内容') })
  .workflow('297edff83fad4c74013fae21f58d421a', '多物料采购变更')
