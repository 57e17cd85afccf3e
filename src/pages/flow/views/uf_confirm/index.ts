import { beside, defineForm, field, fillFrom, onAnyFailure, requireWhen } from '@/flow'
import type * as lookups from './lookups.server'

export const needsSignature = '8a8acee2737a06f201737b14df2b3f20'

const confirmation = defineForm('uf_confirm', {
  departmentopinion: field.select('需求部门/产品部意见', beside(needsSignature)),
  departmentsign: field.text('需求部门/产品部签名'),
  supervisoropinion: field.select('质检主管意见', beside(needsSignature)),
  supervisorsign: field.text('质检主管签名'),
  managdepartopinion: field.select('质检管理部意见', beside(needsSignature)),
  managdepartsign: field.text('质检管理部签名'),
  designeropinion: field.select('设计师意见', beside(needsSignature)),
  designersign: field.text('设计师签名'),
  designdirectoropinion: field.select('设计总监意见', beside(needsSignature)),
  designdirectorsign: field.text('设计总监签名'),
  branddirectoropinion: field.select('品牌总监意见', beside(needsSignature)),
  branddirectorsign: field.text('品牌总监签名'),
  vicepresidentopinion: field.select('品牌副总裁意见', beside(needsSignature)),
  vicepresidentsign: field.text('品牌副总裁签名'),
  approvalstatus: field.select('审批状态'),
  confirmstatus: field.select('确认状态', '8a8acee2737e1d6e01737eb9d16d511e'),
})
  .outline({ productname: field.text('产品名称'), designfile: field.files('设计稿') })
  .asks<typeof lookups>()

/** A node at which one role gives its opinion, and signs for one of them. */
function confirming<Role extends string>(role: Role) {
  const [opinion, sign] = [`${role}opinion`, `${role}sign`] as const
  const rule = requireWhen(opinion, needsSignature, sign)
  return {
    edit: [opinion, sign],
    watchers: { [opinion]: rule } as Record<typeof opinion, typeof rule>,
  }
}

/** Everybody who answers for a design confirms it in turn. */
export default confirmation.workflow('8a8acee27370f1760173757f73272a71', '设计确认', {
  '8a8acee273856a3901738e4b05d2236b': confirming('department'),
  '8a8acee273856a3901738e58ce912726': confirming('supervisor'),
  '8a8acee273856a3901738e5ef7e428d6': confirming('managdepart'),
  '8a8acee273856a3901738e7693232e29': confirming('designer'),
  '8a8acee273856a3901738e7becad2f03': confirming('designdirector'),
  '8a8acee273856a3901738e7fd2c52fed': confirming('branddirector'),
  '8a8acee273856a3901738e8bb2ce31a6': confirming('vicepresident'),
  '8a8acee273856a3901738ee3b0b33f15': {
    doAfterGetData: fillFrom(
      ({ find, formData }) => onAnyFailure(find.confirmationStatus(formData.approvalstatus), undefined),
      'confirmstatus',
    ),
  },
  '8a8acee273856a3901738edbb30e3dce': {},
  '8a8acee273a679500173a93d97834ed0': {},
})
