import { currentReviewer, decisive, defineForm, field, type PageOf } from '@/flow'

const adjustment = defineForm('uf_hrm_apply', {
  curauditor: field.person('当前审批人'),
  higherlevel2: field.text('审批人上级'),
  uf_hrm_apply_sub: field.table('调整明细', {
    adjusttype: field.select('调整类型'),
    jobname: field.post('岗位名称'),
    pipjob: field.text('拟设岗位'),
    dept5: field.department('部门'),
    ...decisive({ adjustnum: field.integer('调整人数') }),
  }),
  uf_hrm_apply_sub2: field.table('其他调整', {}),
}).outline()

const newPost = '8a8acee27d373d58017d380a7ed6373c'
type Column = 'jobname' | 'pipjob' | 'dept5'

/** Each row shows one of two columns, by its own type. */
const byType =
  (ofNewPost: Column, otherwise: Column) =>
  ({ rows, show }: PageOf<typeof adjustment>) => {
    for (const row of rows('uf_hrm_apply_sub')) {
      show(ofNewPost, row.adjusttype === newPost, row)
      show(otherwise, row.adjusttype !== newPost, row)
    }
  }

/** Adjusts posts and their headcount. */
export default adjustment.workflow('8a8ad0a03970f18f0139710bb8c90177', '人力资源调整申请', {
  '*': { hide: ['uf_hrm_apply_sub2', 'higherlevel2'] },
  // Each of the two nodes below hides what the other shows.
  any: {},
  'record-auditor': {
    task: '记下当前审核人（明细不显示部门）',
    hide: ['uf_hrm_apply_sub.dept5'],
    doAfterGetData: [byType('pipjob', 'jobname'), currentReviewer('curauditor', 'higherlevel2', 'higherLevelM2')],
  },
  'row-department': { task: '按调整类型查看明细中的部门', hide: ['uf_hrm_apply_sub.jobname'], doAfterGetData: byType('dept5', 'pipjob') },
})
