import { defineForm, field, showWhen } from '@/flow'

/** The application that a supplier payment without a contract refers to. */
export default defineForm('uf_whtapplyform', {})
  .outline({
    supplier: field.text('供应商'),
    applymoney: field.money('申请金额'),
    usdmoney: field.money('已使用金额'),
    unusedmoney: field.money('未使用金额'),
  })
  .workflow('8a8ad09444859a4a01448602641a0922', '无合同付款申请', {
    // Neither may pass for the amount applied for.
    '*': { doAfterGetData: showWhen('applymoney', Boolean, ['usdmoney', 'unusedmoney']) },
  })
