import { defineForm, field, isNo, requireWhen } from '@/flow'

/** Who declines must say why. */
const watchSfjs = requireWhen('sfjs', isNo, 'qzyj')

/** Invites a colleague to take up a best practice; he answers, and the initiator answers in turn. */
export default defineForm('uf_zjsjyy', {
  reqman: field.person('发起人'),
  reqdept: field.department('发起人部门'),
  reqorg: field.department('发起人组织'),
  receiver: field.person('接收人'),
  recdept: field.department('接收人部门'),
  recorg: field.department('接收人组织'),
  zjsjty: field.longText('最佳实践提议'),
  fkrq: field.date('接收人在此日期前反馈'),
  sfjs: field.yesNo('接收人是否接收', 'staff'),
  qzyj: field.longText('接收人签字意见'),
  sfjs3: field.yesNo('发起人是否接收', 'staff'),
  qzyj3: field.longText('发起人签字意见'),
  reqdate: field.date('发起日期'),
}).workflow('8a8acee279406e71017940c90f4129f4', '最佳实践邀约流程', {
  // The receiver answers.
  '8a8acee279406e71017940c4d9f22777': { hide: ['sfjs3', 'qzyj3'], edit: ['sfjs!', 'qzyj'], watchers: { sfjs: watchSfjs } },
  // The initiator confirms.
  '8a8acee279406e71017940c521e927b0': { hide: ['reqdate'], edit: ['sfjs3!', 'qzyj3'] },
  '8a8acee279406e71017940c8a16329e8': {},
})
