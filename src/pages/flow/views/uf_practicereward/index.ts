import { defineForm, field, isYes, type PageOf } from '@/flow'

const reward = defineForm('uf_practicereward', {
  practicename: field.text('最佳实践名称'),
  rewardnumber: field.text('奖励申报单号'),
  proposer: field.person('申请人'),
  belongsfactory: field.department('所属职能/工厂'),
  department: field.department('所属部门'),
  storagenumber: field.text('最佳实践编号'),
  associatedprocess: field.record('关联流程', '8a8acee272e64e500172f8a4e8582690'),
  factoryauditor: field.person('工厂管理部审批人'),
  rewardamount: field.money('获奖奖金'),
  rewardnote: field.text('奖项备注'),
  attachment: field.files('附件'),
  depapprover: field.person('部门审批人'),
  isagree: field.yesNo('是否同意', 'staff'),
  appresults: field.text('审批结果'),
})

function watchIsagree({ formData }: PageOf<typeof reward>) {
  formData.appresults = isYes(formData.isagree) ? '' : '不同意'
}

const linked = ['practicename', 'rewardnumber', 'proposer', 'belongsfactory', 'department', 'storagenumber', 'associatedprocess'] as const
const bonus = ['rewardamount', 'rewardnote', 'attachment'] as const
const watchers = { isagree: watchIsagree }

/** The bonus for a best practice. */
export default reward.workflow('8a8acee272e64e500172f8faafb540f8', '最佳实践奖励申报', {
  // Factory management.
  '8a8acee272e64e500172f99330014d24': {
    show: [...linked, 'factoryauditor', ...bonus, 'isagree'],
    edit: ['rewardamount!', 'isagree!'],
    defaults: { factoryauditor: 'currentUser' },
    watchers,
  },
  '8a8acee273040c270173084d1bec5952': { show: [...linked, 'rewardamount', 'attachment', 'rewardnote'] },
  // The department.
  '8a8acee273040c270173087230046877': {
    show: [...linked, ...bonus, 'depapprover', 'isagree'],
    edit: ['isagree!'],
    defaults: { depapprover: 'currentUser' },
    watchers,
  },
  // A further approval, which may change the amount.
  '8a8acee273040c270173087335be6886': { show: [...linked, ...bonus, 'isagree'], edit: ['rewardamount!', 'isagree!'], watchers },
  // The last node.
  '8a8acee273500fe8017350a9835c31f3': { show: [...linked, ...bonus], doAfterGetData: ({ fill }) => fill({ appresults: '同意' }) },
})
