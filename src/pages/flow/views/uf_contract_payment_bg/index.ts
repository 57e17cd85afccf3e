import { defineForm, field } from '@/flow'
import { firstStage, labelStages, lastStage, secondStage } from '../shared/paymentTerms'

/** Changes when the payments of a contract fall due. */
export default defineForm('uf_contract_payment_bg', {
  oldpaymenttype: field.select('原付款类型'),
  oldpaymentdays: firstStage,
  oldsecondpaymentdays: secondStage,
  oldcompletiondays: lastStage,
  newpaymenttype: field.select('新付款类型'),
  newpaymentdays: firstStage,
  newsecondpaymentdays: secondStage,
  newcompletiondays: lastStage,
})
  .outline({ contractname: field.text('合同名称') })
  .workflow('8a8acee275b1596e0175b16dd8cb060a', '合同付款条件变更', {
    '*': {
      doAfterGetData: [
        labelStages('oldpaymenttype', ['oldpaymentdays', 'oldsecondpaymentdays', 'oldcompletiondays']),
        labelStages('newpaymenttype', ['newpaymentdays', 'newsecondpaymentdays', 'newcompletiondays']),
      ],
    },
  })
