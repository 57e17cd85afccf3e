import { defineForm, field, minLength } from '@/flow'
import { showAndHideEle, typeScoreFields, typeScores } from './customerTypes'

// The names of table and workflow stand in for the server's, which we don't know yet.
/** Scores a dealer by the criteria of his type; the provincial manager gives his opinion. */
export default defineForm('uf_dealer_scoring', {
  customertype: field.select('客户类型'),
  ...typeScoreFields,
  provinceadvice: field.longText('省区经理评估意见'),
})
  .outline({ custname: field.customer('客户名称') })
  .workflow('dealer-scoring', '经销商评分', {
    'customer-type': { hide: ['provinceadvice'], doAfterGetData: showAndHideEle },
    'provincial-opinion': {
      hide: ['customertype', ...typeScores],
      edit: ['provinceadvice'],
      submitBefore: minLength('provinceadvice', 50, '省区经理评估意见不能少于50个字!'),
    },
  })
