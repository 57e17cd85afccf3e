import { assumed, defineForm, field, fillFrom, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const regularisation = defineForm('uf_hrm_turn', {
  turnman: field.person('转正人'),
  ...assumed({ post: field.post('岗位'), entrydate: field.date('入职日期'), turndate: field.date('转正日期') }),
  result1: field.text('试用期评估结果'),
  result2: field.text('360评估平均分'),
  hrexplain: field.longText('360评估说明'),
  pxcj: field.text('培训成绩'),
  advise: field.select('转正建议'),
  higherlevel2: field.text('审批人上级'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof regularisation>

async function noteSuperior({ formData, userInfo, value }: Page) {
  formData.higherlevel2 = await onAnyFailure(value.higherLevelM2(userInfo.id), formData.higherlevel2)
}

/** Ends an employee's probation, with what other workflows found of him. */
export default regularisation.workflow('8a8ad0a0396cac1d01397079416c06aa', '员工转正申请', {
  '*': { hide: ['higherlevel2'] },
  '8a8ad0a0396cac1d0139705afad00300': {},
  '8a8ad0a0396cac1d01397070b2330638': {},
  '8a8ad0a03970f18f0139710347590050': {
    doAfterGetData: [
      fillFrom(({ formData, find }: Page) => onAnyFailure(find.probationResult(formData.turnman), undefined), 'result1'),
      fillFrom(({ formData, find }: Page) => onAnyFailure(find.assessment(formData.turnman), undefined), ['result2', 'hrexplain']),
    ],
  },
  '8a8ad0a03970f18f01397112235d0208': { doAfterGetData: noteSuperior },
  '8a8ad0a03970f18f01397113c4f70236': {},
  '8a8ad0a03970f18f0139711404710264': {},
  '8a8ad0a03970f18f013971158d240292': {
    doAfterGetData: fillFrom(({ formData, find }: Page) => onAnyFailure(find.feedbackScore(formData.turnman), undefined), 'pxcj'),
  },
  '8a8ad0a03970f18f0139711b2e3e0346': {},
  '8a8ad0a03970f18f0139711ba10d0374': {},
  '8a8ad0a03970f18f0139711bd32903a2': {},
  '8a8ad0a03970f18f0139711c151403d0': {},
  '8a8ad0de67253bec016731e61cac13a7': {},
  '8a8ad0de69fb3c63016a258ed306579f': {},
})
