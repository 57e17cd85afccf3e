import { defineForm, field } from '@/flow'
import { topicApplicant } from '../shared/improvement'

/** The bonus for an improvement topic that has been closed. */
export default defineForm('uf_ktjlsb', {
  projectname: field.text('课题名称'),
  flowno: field.text('申报单号'),
  ...topicApplicant,
  dutyman: field.person('负责人'),
  coach: field.person('辅导员'),
  jano: field.record('结案单号', '8a8acee271294e6d01712a516871176d'),
  japroname: field.text('结案课程名称'),
  bonus: field.money('获奖奖金'),
  bonussure: field.money('奖金确认'),
  remark: field.longText('备注'),
  attach: field.files('附件'),
  finishdate: field.date('流程结束时间'),
}).workflow('8a8acee271294e6d01712a6e7e0a1986', '课题奖励申报流程', {
  '*': { hide: ['finishdate'] },
  '8a8acee271294e6d01712a6d196f1962': {},
  '8a8acee271294e6d01712a6d99d41977': {},
  // The bonus is confirmed.
  '8a8acee27138b72f01713ee3ba6f3f19': { edit: ['bonussure!'] },
  // The last node.
  '8a8acee2725a710f01725df316024ef6': { defaults: { finishdate: 'currentDate' } },
})
