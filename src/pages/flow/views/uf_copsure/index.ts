import { beside, defineForm, field, keysOf, pick, refuseAnswers } from '@/flow'
import { copyTexts, qualityPoints, qualityVerdicts, technicalPoints, technicalVerdicts } from '../shared/packagingCopy'
import { labelNotFeasible, notFeasible } from '../shared/packagingReview'

const review = defineForm('uf_copsure', {
  tracontrol: field.select('国贸部意见', beside(notFeasible)),
  zqbsh: field.select('证券部意见', beside(notFeasible)),
  legalrisk: field.select('法律风险意见', beside(notFeasible)),
  yfbyj: field.select('研发部意见', beside(notFeasible)),
  ...pick(technicalPoints, ...keysOf(technicalVerdicts)),
  ...pick(qualityPoints, ...keysOf(qualityVerdicts)),
  cpqhpupose: field.select('产品企划部意见', beside(notFeasible)),
  centerpo: field.select('中心意见', beside(notFeasible)),
}).outline({ productname: field.text('产品名称'), ...copyTexts })

/** A node that gives these verdicts, each with the option that can't be submitted. */
const judging = <K extends string>(verdicts: Record<K, string>, message: string) => ({
  edit: keysOf(verdicts),
  submitBefore: refuseAnswers(verdicts, message),
})

/** The departments review the texts on a product's package, item by item. */
export default review.workflow('8a8ad0944ae6957f014affcd9d451c83', '包装文案评审', {
  '8a8ad0944b573a24014be38b1da82fea': judging({ tracontrol: notFeasible }, '不可行,请退回发起人!'),
  '8a8ad0944cbfba2c014cc57877570115': judging({ zqbsh: notFeasible }, '不可行，请退回发起人'),
  '8a8ad0944b573a24014be38bbeda3114': judging({ legalrisk: notFeasible }, '不可行,请退回发起!'),
  '8a8ad0944de79247014dea8ce4780fbd': judging({ yfbyj: notFeasible }, '不可行，请退回发起人'),
  '8a8ad0944b573a24014be38c97963174': judging(technicalVerdicts, '不可行,请退回发起人!'),
  '8a8acee281d63fa10181d78e8b433f52': judging(qualityVerdicts, '不可行,请退回发起人!'),
  '8a8acee27f53b720017f6334c4f73052': judging({ safepoint: labelNotFeasible }, '不可行,请退回发起人!'),
  '8a8ad0944b3320fc014b39a21aac53cb': judging({ cpqhpupose: notFeasible }, '不可行，请退回发起人'),
  '8a8ad0944b573a24014be38e14153293': judging({ centerpo: notFeasible }, '不可行，请退回发起人'),
  '8a8ad0944b3320fc014b399eaf6e5366': {},
  '8a8ad0944b573a24014be38d0dd031d4': {},
  '8a8ad0944b573a24014be38d70823233': {},
})
