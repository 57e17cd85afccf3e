import { defineForm, field } from '@/flow'
import { firstStage, labelStages, lastStage, secondStage } from '../shared/paymentTerms'

/** Records when the payments of a contract fall due. */
export default defineForm('uf_contract_payment', {
  paymenttype: field.select('付款类型'),
  paymentdays: firstStage,
  secondpaymentdays: secondStage,
  completiondays: lastStage,
})
  .outline({ contractname: field.text('合同名称') })
  .workflow('8a8acee275abd1630175abe360f4021b', '合同付款条件申请', {
    '*': { doAfterGetData: labelStages('paymenttype', ['paymentdays', 'secondpaymentdays', 'completiondays']) },
  })
