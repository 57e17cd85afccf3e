import { defineForm, field } from '@/flow'

const applicant = ['applier', 'applydate', 'reqdept'] as const
const head = ['biaoti', ...applicant] as const
const need = ['description', 'attach', 'relateflow'] as const
const planned = [...head, 'status', 'begindate', 'duijieren', 'plandate', ...need] as const

/** One requirement for the developers: who takes it, when, and how it ended. */
export default defineForm('uf_developreq', {
  biaoti: field.text('标题'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  reqdept: field.department('需求部门'),
  status: field.select('紧急程度', '8a8ad0a0390e430401392d8677aa2f02'),
  description: field.longText('需求描述'),
  attach: field.files('相关附件'),
  relateflow: field.request('相关流程'),
  zhidingkaifa: field.people('指定开发人员'),
  duijieren: field.person('对接人'),
  begindate: field.date('预计开始日期'),
  plandate: field.date('预计完成日期'),
  finishdate: field.date(' 完成日期'),
  developman: field.person('开发人员'),
  sfwc: field.select('是否完成', '8a8ad0f851ebeb0c0151f07f45510514'),
  finishstatus: field.longText('完成情况'),
}).workflow('8a8ad0944e9438aa014e95a145750809', '开发需求任务单', {
  '8a8ad0944e9438aa014e959c1c5907ac': { show: [...head, 'duijieren', 'status', ...need] },
  '8a8ad0944e9438aa014e959c73e007b8': {
    show: [...head, 'status', ...need, 'zhidingkaifa', 'duijieren', 'plandate', 'finishstatus'],
    edit: ['zhidingkaifa'],
  },
  '8a8ad0944e9438aa014e959d20d907cf': {
    show: [...head, 'status', 'begindate', 'plandate', ...need, 'zhidingkaifa'],
    edit: ['begindate!', 'plandate!'],
  },
  '8a8ad0205b7a6368015b83b257980ae9': { show: [...planned, 'zhidingkaifa'] },
  '8a8ad0944e9438aa014e959e195207e6': {
    show: [...planned, 'developman', 'sfwc', 'finishstatus'],
    edit: ['plandate!', 'sfwc!', 'finishstatus!'],
  },
  '8a8ad0944e9438aa014e959e7ca007f2': {
    show: [...applicant, 'status', 'finishdate', 'duijieren', 'biaoti', ...need, 'zhidingkaifa', 'plandate', 'finishstatus'],
  },
})
