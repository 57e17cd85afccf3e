import { defineForm, field, showBy } from '@/flow'
import { progress, settlement, warranty } from './feeTypes'

/** Claims a progress payment, the settlement payment or the warranty money. */
export default defineForm('uf_jdjszb_apply', {
  feetype: field.select('费用类型'),
  bqbsamount: field.money('本期报审金额'),
  jsbsamount: field.money('结算报审金额'),
  jsamount: field.money('结算金额'),
  zbjamount: field.money('质保金金额'),
  zbq: field.text('质保期'),
  ysdate: field.date('验收日期'),
})
  .outline({ project: field.text('项目名称'), supplier: field.text('施工单位') })
  .workflow('8a8acee279545dac01795470b0bf071a', '进度款/结算款/质保金申请', {
    '*': {
      doAfterGetData: showBy(
        'feetype',
        { [progress]: 'bqbsamount', [settlement]: 'jsbsamount', [warranty]: ['jsamount', 'zbjamount', 'zbq', 'ysdate'] },
        'keep',
      ),
    },
  })
