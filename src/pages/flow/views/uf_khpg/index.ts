import { assumed, decisive, defineForm, field, minLength } from '@/flow'
import { showAndHideEle, typeScoreFields, typeScores } from './customerTypes'

// That these columns belong to this table is not confirmed: only its name says so.
const scored = {
  ...assumed({ custname: field.customer('客户名称'), customertype: field.select('客户类型') }),
  ...decisive(typeScoreFields),
  ...assumed({ provinceadvice: field.longText('省区经理评估意见') }),
}

/** Scores a dealer by the criteria of his type; the provincial manager gives his opinion. */
export default defineForm('uf_khpg', scored)
  .outline()
  .workflow('8a8acee26e27be9f016e3569b90f1778', '客户评估')
  .workflow('8a8acee272ff12330172ff7a634010f9', '客户评估申请')
  .layouts({
    any: { doAfterGetData: showAndHideEle },
    'provincial-opinion': {
      task: '省区经理填写评估意见',
      hide: ['customertype', ...typeScores],
      edit: ['provinceadvice'],
      submitBefore: minLength('provinceadvice', 50, '省区经理评估意见不能少于50个字!'),
    },
  })
