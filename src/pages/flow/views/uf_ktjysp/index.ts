import { defineForm, field } from '@/flow'
import { topicApplicant } from '../shared/improvement'

/** Approves an improvement topic or a lean proposal, with its reward. */
export default defineForm('uf_ktjysp', {
  projectname: field.text('课题名称'),
  gslx: field.select('改善类型', '8a8acee2809d6bdc01809d8251f1025a'),
  flowno: field.text('审批单号'),
  ...topicApplicant,
  dutyman: field.person('课题/提案负责人'),
  dutymandept: field.department('提案负责人车间'),
  bonus: field.money('奖励金额'),
  gsxy: field.integer('改善效益'),
  jadesc: field.longText('结案说明'),
  remark: field.longText('备注'),
  attach: field.files('附件'),
  finishdate: field.date('流程结束时间'),
  isagree: field.tick('是否同意'),
}).workflow('8a8acee271294e6d01712df9c0723308', '课题精益提案审批流程', {
  '*': { hide: ['finishdate'] },
  '8a8acee271294e6d01712aa00f581e2b': {},
  '8a8acee271294e6d01712aab15311e65': {},
  // The last node.
  '8a8acee2725a710f01725e3c7a996dce': { defaults: { finishdate: 'currentDate' } },
  '8a8acee2725f1d6201725f48e02919ef': {},
  '8a8acee2798f1d0901799c798c4f54e4': { hide: ['dutymandept'] },
})
