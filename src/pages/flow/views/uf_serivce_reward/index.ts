import { askAnew, defineForm, field, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

export const rewards = { service: '8a8ad094495fe5d101497e76a75c6742', sampling: '8a8ad094495fe5d101497e76a75c6743' }
const repeated = {
  [rewards.service]: '该关联工程项目已申请过项目技术服务奖,请勿重复提交!',
  [rewards.sampling]: '该关联工程项目已申请过样板现场打样服务奖,请勿重复提交!',
}

const reward = defineForm('uf_serivce_reward', {
  project: field.record('关联工程项目'),
  rewardtype: field.select('奖励类型'),
  productamount: field.money('订单产品总金额'),
})
  .outline({ amount: field.money('奖励金额') })
  .asks<typeof lookups>()
type Page = PageOf<typeof reward>

/** The stored total may stand in for an answer that does not come, but not for that of another project. */
async function totalOrders(page: Page) {
  const { formData, find } = page
  const found = await askAnew(page, 'productamount', formData.project && find.orderTotal(formData.project), formData)
  if (found) formData.productamount = found[0]?.totalamount ?? ''
}

async function refuseRepeat({ formData, originalFormData, find, keep, clear, refuse, refuseIf }: Page) {
  // The refusal empties the project: a second tap must not get through for that.
  if (!formData.project) return refuseIf(!!originalFormData.project, '请选择关联工程项目')
  const earlier = await find.sameRewards(formData.project, formData.rewardtype)
  if (!earlier.length) return
  keep(() => clear('project'))
  refuse(repeated[formData.rewardtype] ?? '该关联工程项目已申请过,请勿重复提交!')
}

/** Rewards the technical service on a project, once for each type of reward. */
export default reward.workflow('8a8ad09446b42ecb0146b8650b6d4bfc', '技术服务奖励申请', {
  // The total of the orders alone must not pass for the amount that is granted.
  '*': { doAfterGetData: showWhen('amount', Boolean, 'productamount') },
  any: {},
  reward: {
    task: '选择关联工程项目，合计订单金额',
    edit: ['project'],
    doAfterGetData: totalOrders,
    watchers: { project: totalOrders },
    submitBefore: refuseRepeat,
  },
})
