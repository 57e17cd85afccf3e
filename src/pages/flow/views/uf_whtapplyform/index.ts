import { defineForm, field } from '@/flow'

export default defineForm('uf_whtapplyform', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  supplier: field.text('供应商'),
  reason: field.longText('付款原因'),
  applymoney: field.money('申请金额'),
  usdmoney: field.money('已使用金额'),
  unusedmoney: field.money('未使用金额'),
  attach: field.files('附件'),
}).workflow('8a8ad09444859a4a01448602641a0922', '无合同付款申请', {
  review: {},
})
