import { defineForm, field } from '@/flow'

/** Asks to publish content on the company's website. */
export default defineForm('uf_gwnrfbsq', {
  title: field.text('流程标题'),
  prono: field.text('流程编号'),
  appldate: field.date('申请日期'),
  applicant: field.person('申请人'),
  appldept: field.department('申请部门'),
  sszx: field.department('所属中心'),
  project: field.select('项目', '8a8ad0de646394d60164736cddb912b6'),
  stardate: field.date('开始日期'),
  completiondate: field.date('完成日期'),
  nr: field.richText('申请发布内容及说明'),
  fj1: field.files('附件1'),
  associationprocess: field.request('关联流程'),
  appldept2: field.department('二级部门'),
  qrrq: field.date('发起人确认时间'),
  yqts: field.integer('逾期天数'),
}).workflow('8a8ad0de646394d6016472dce5a001b4', '官网内容发布申请审批流程', {
  '*': { hide: ['appldept2', 'qrrq', 'yqts'] },
  '8a8ad0de646394d6016472d5600e0189': {},
  '8a8ad0f8647f44020164819aff6c1224': {},
  '8a8ad0f86482275c0164831680095c55': {},
})
