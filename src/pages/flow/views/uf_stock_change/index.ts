import { defineForm, field } from '@/flow'

/** Changes a purchase. */
export default defineForm('uf_stock_change', {})
  .outline({ orderno: field.text('采购单号'), suppname: field.text('供应商名称'), content: field.longText('变更内容') })
  .workflow('297edff83fad4c74013fbd7f845d6c18', '采购变更')
