import { defineForm, field } from '@/flow'

/** Goods that a contract manufacturer ships for the company. */
export default defineForm('uf_oem_deliverynote', {})
  .outline({
    supplier: field.text('供应商'),
    customer: field.text('客户'),
    orderno: field.text('订单号'),
    deliverydate: field.date('发货日期'),
  })
  .workflow('8a8ad0205b7a6368015b7ae48c5218fd', 'OEM发货单')
