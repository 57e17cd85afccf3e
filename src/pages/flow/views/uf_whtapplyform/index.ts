import { date, defineForm, department, files, longText, number, person, text } from '@/flow'

export default defineForm('uf_whtapplyform', {
  flowno: text('单号'),
  applier: person('申请人'),
  applydept: department('申请部门'),
  applydate: date('申请日期'),
  supplier: text('供应商'),
  reason: longText('付款原因'),
  applymoney: number('申请金额'),
  usdmoney: number('已使用金额'),
  unusedmoney: number('未使用金额'),
  attach: files('附件'),
}).workflow('8a8ad09444859a4a01448602641a0922', '无合同付款申请', {
  review: {},
})
